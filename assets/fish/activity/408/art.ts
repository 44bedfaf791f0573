/*
 * Gathers the pictures of the sea voyage event into one table: the pack look, its row in the event
 * centre, the prop icons and the pieces of the page. The shapes come from drawings.ts, while this
 * code gives them names and ids.
 */
import { adjust, icon, type Picture, trimmed, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity408';
import { centreRow } from '../centre/rowArt';
import { packLook } from '../kit/packLook';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Shared by the pack look and the centre row, so both show the same words.
 */
const TITLE = '深海探险';

/**
 * Numbers pictures from 1, not 0, so the three hulls become hull1, hull2 and hull3.
 */
const listed = (name: string, pictures: readonly Picture[]) =>
  Object.fromEntries(pictures.map((picture, index) => [`${name}${index + 1}`, trimmed(picture)]));

/**
 * Taken by position, so tokens() must keep the order small, middle, big, as boxes() must below.
 */
const [small, middle, big] = draw.tokens().map(token => icon(token));
const [smallBox, middleBox, bigBox] = draw.boxes().map(box => icon(box));

/**
 * The parts are spread in turn, so a later one wins if two share a key.
 */
export default {
  ...packLook(look, {
    title: TITLE,
    letters: { fill: ['#ffffff', '#c8f4ff 0.5', '#5ac8f0'], edge: '#0c3a6a' },
    backdrop: null,
    frame: { top: '#3a9ad0', bottom: '#124a80', rim: '#ffe0a0', edge: '#06284c', ink: '#ffffff' },
    paper: '#eefaff',
    figure: draw.captain(),
    sideType: 408,
    token: draw.helm(),
  }),
  ...centreRow(408, adjust(draw.helm(), { scale: 0.34 }), TITLE),
  ...propIcons({
    [props.SMALL_TOKEN.id]: small,
    [props.MIDDLE_TOKEN.id]: middle,
    [props.BIG_TOKEN.id]: big,
    [props.SMALL_TOKEN_PIECE.id]: icon(draw.tokenPiece()),
    [props.HOURGLASS.id]: icon(draw.hourglass()),
    [props.SMALL_BOX.id]: smallBox,
    [props.MIDDLE_BOX.id]: middleBox,
    [props.BIG_BOX.id]: bigBox,
  }),
  ...under(`${look}/`, {
    lanes: draw.seaLanes(),
    ...listed('hull', draw.hulls()),
    ...listed('sail', draw.sails()),
    treasure: draw.treasure(),
    wake: draw.wake(),
    helm: draw.helm(),
    arrow: draw.arrow(),
  }),
};
