/*
 * Builds the table of pictures for activity 418, keyed by the paths that its views use as sprite
 * frames. The general event look comes from packLook, the token's prop icon from propIcons, and
 * the pictures special to this activity are put under the look folder. The drawings themselves
 * come from the drawings module.
 */
import { adjust, BACKDROP_SIZE, fromTable, icon, numbered, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity418';
import { packLook } from '../kit/packLook';
import { beach, petal, timber } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The keys of STONES and POINTERS become picture names, so box1 here is a path stone. The nine
 * chests have a box folder of their own and do not collide with it.
 */
export default {
  ...packLook(look, {
    title: '环岛寻宝',
    letters: { fill: ['#ffffff', '#fff08a 0.5', '#ffb02c'], edge: '#0c5a5a' },
    backdrop: draw.bay(BACKDROP_SIZE),
    ground: beach([draw.box(5), 84, 70]),
    drift: petal('#ff9ab4'),
    stuff: timber,
    frame: { top: '#3ad0b0', bottom: '#0e7a88', rim: '#d8fff0', edge: '#06404a', ink: '#ffffff' },
    paper: '#f0fbe8',
    figure: draw.explorer(),
    sideType: 418,
    token: draw.token(),
  }),
  ...propIcons({ [props.TOKEN.id]: icon(draw.token()) }),
  ...under(`${look}/`, {
    icon_lingpai: icon(draw.token()),
    role: draw.boardPiece(),
    island: draw.island(),
    ring: draw.ring(),
    wheel: draw.wheel(),
    burst: draw.burst(),
    chosenCard: draw.cardGround(['#fff6c8', '#ffd86a', '#ffb03c'], '#c8700a'),
    card: draw.cardGround(['#f4fff8', '#c8f0dc', '#98dcc4'], '#2a9a8a'),
    ...fromTable(draw.STONES, draw.stone),
    ...fromTable(draw.POINTERS, draw.pointer),
  }),
  ...under(
    `${look}/box/`,
    numbered(1, 9, number => adjust(draw.box(number), { scale: 0.9 })),
  ),
};
