/*
 * Collects the art of activity 216: the event's common look, the icon of its reset card and the
 * two states of the wish pouch.
 */
import { adjust, BACKDROP_SIZE, eventLook, icon, layers, plate, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity216';
import { night, star, starFairy, wishPouch } from './drawings';

/**
 * At 0.24 the star measures about 52 by 50, which leaves a margin on the 62 by 82 card.
 */
const resetCard = layers(plate([62, 82], 'purple', { corner: 10 }), adjust(star(), { scale: 0.24, at: [0, 2] }));

/**
 * tree_wish is the fresh pouch and tree_wish1 the faded one.
 */
export default {
  ...eventLook('fish/activity/216', {
    title: '许愿树',
    letters: { fill: ['#ffffff', '#fff0a0', '#ffb43c'], edge: '#3a1a8a' },
    backdrop: night(BACKDROP_SIZE),
    frame: { top: '#8f74ea', bottom: '#43309e', rim: '#ffd8f4', edge: '#1e1458', ink: '#ffffff' },
    paper: '#fff6ee',
    figure: starFairy(),
    sideType: 216,
    token: star(),
  }),
  ...propIcons({ [props.RESET_CARD.id]: icon(adjust(resetCard, { rotate: 10 })) }),
  ...under('/fish/activity/216/', { tree_wish: wishPouch(true), tree_wish1: wishPouch(false) }),
};
