/*
 * Supplies the pictures of the lottery: its event look, the icons of its token and token pack, its
 * row in the activity centre, the stage pieces and the mall pictures of the two packs. The shapes
 * come from `drawings`, and the token is drawn both for the event look and for the bag icon, so
 * the two match.
 */
import { BACKDROP_SIZE, emoji, eventLook, icon, oneByOne, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/bigAwardLottery';
import { centreRow } from '../centre/rowArt';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The 28 slice margin is wider than the corner radius of 20, so the rounding keeps its shape when
 * the cell is stretched.
 */
const cell = (fill: string[], stroke: string) =>
  sliced(rect([104, 104], fill, { corner: 20, stroke, strokeWidth: 3 }), 28);

/**
 * `light` has translucent fills, as it marks a prize cell rather than replacing it.
 */
export default {
  ...eventLook(look, {
    title: '幸运大奖',
    letters: { fill: ['#ffffff', '#fff3a0', '#ffb42a'], edge: '#5a0a50' },
    backdrop: draw.theatre(BACKDROP_SIZE),
    frame: { top: '#5a4cf0', bottom: '#2a1488', rim: '#ffd86a', edge: '#140650', ink: '#ffffff' },
    paper: '#eae6ff',
    figure: draw.showman(),
    token: draw.token(),
    sideType: 318,
  }),
  ...propIcons({ [props.TOKEN.id]: icon(draw.token()), [props.TOKEN_PACK.id]: icon(draw.pouch()) }),
  ...centreRow(318, emoji('admission-tickets', 48), '幸运大奖'),
  ...under(`${look}/`, {
    podium: draw.podium(),
    cell: cell(['#6a5cf8', '#2c1a94'], '#a8a0ff'),
    light: cell(['#fff6a844', '#ffd23c33'], '#fff08a'),
  }),
  ...oneByOne(under('/fish/common3/mall/', { hslb: draw.pouch(), hshhlb: draw.sack() })),
};
