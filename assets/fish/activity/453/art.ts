/*
 * Collects the pictures of activity 453 into one map from path to picture: the shared event set,
 * the pearl's prop icon, and the three wheel parts.
 */
import { adjust, BACKDROP_SIZE, eventLook, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity453';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The wheel parts are filed under the same `look` prefix from which the main view builds its
 * sprite paths. With later spreads, an equal key would replace an earlier one.
 */
export default {
  ...eventLook(look, {
    title: '龙宫转盘',
    letters: { fill: ['#ffffff', '#c8f4ff', '#5ac0ff'], edge: '#14286c' },
    backdrop: draw.palace(BACKDROP_SIZE),
    frame: { top: '#3f84e8', bottom: '#1c3ea8', rim: '#9ff0ff', edge: '#0a1a5c', ink: '#ffffff' },
    paper: '#eefaff',
    figure: draw.prince(),
    token: draw.bluePearl(),
  }),
  ...propIcons({ [props.PEARL.id]: icon(adjust(draw.bluePearl(), { scale: 0.86 })) }),
  ...under(`${look}/`, { wheel: draw.wheel(), shadow: draw.shadow(), pointer: draw.pointer() }),
};
