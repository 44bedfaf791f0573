/*
 * Gathers the pictures of activity 327: its row in the centre, the themed event look built from
 * the drawings beside it, and two card backgrounds.
 */
import { BACKDROP_SIZE, eventLook, rect, sliced, under } from '@game/assets/art';
import { centreRow } from '../centre/rowArt';
import { market, shopkeeper, shoppingBag } from './drawings';
import { look } from './parts/look';

/**
 * The 20 wide slice border is larger than the corner of 16 plus half the stroke, so corners keep
 * their shape when the card is stretched to a shop tile or a cart row.
 */
const card = (top: string, bottom: string, stroke: string) =>
  sliced(rect(96, [top, bottom], { corner: 16, stroke, strokeWidth: 3 }), 20);

export default {
  ...centreRow(327, 'shopping-bags', '满减狂欢'),
  ...eventLook(look, {
    title: '满减狂欢',
    letters: { fill: ['#ffffff', '#fff0a0 0.5', '#ffc21a'], edge: '#8a0c3c' },
    backdrop: market(BACKDROP_SIZE),
    frame: { top: '#ff5a7a', bottom: '#b0124c', rim: '#ffd86a', edge: '#4a0628', ink: '#ffffff' },
    paper: '#fff1ea',
    figure: shopkeeper(),
    token: shoppingBag(),
    sideType: 327,
  }),
  ...under(`${look}/res/`, {
    goods: card('#ffffff', '#ffe3d4', '#ff9aa8'),
    inCart: card('#fffbe0', '#ffe08a', '#f0a020'),
  }),
};
