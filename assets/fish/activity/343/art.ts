/*
 * Gathers the event's pictures into one map from asset name to drawing. Most keys start with the
 * `look` folder, which the views use to build the same names, while the prop icon is keyed by the
 * id of `props.CARP`. The drawing calls run as the map is built, so it holds finished pictures.
 */
import { adjust, BACKDROP_SIZE, eventLook, icon, numbered, path, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { tones } from '@game/assets/theme/tokens';
import { props } from '@game/common/props/activity343';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Spreads merge in order, so a later key would replace an equal earlier one. `chuji` and `gaoji`
 * must stay as they are, because the task view builds its icon paths from them.
 */
export default {
  ...eventLook(look, {
    title: '鲤鱼跃龙门',
    letters: { fill: ['#ffffff', '#ffe680 0.5', '#ff9a3c'], edge: '#0c3a7a' },
    backdrop: draw.dragonGate(BACKDROP_SIZE),
    frame: { top: '#38b8d8', bottom: '#14609c', rim: '#ffe69a', edge: '#0a2c5c', ink: '#ffffff' },
    paper: '#f4fbff',
    figure: draw.leapingKoi(),
    token: draw.charm(),
  }),
  ...propIcons({ [props.CARP.id]: icon(adjust(draw.charm(), { scale: 0.9 })) }),
  ...under(`${look}/`, {
    koi: draw.koi(),
    splash: draw.splash(),
    dragon: dragon(),
    arrow: path([34, 20], 'M2 1L17 18L32 1', tones.navy.bottom, { stroke: tones.navy.rim, strokeWidth: 2 }),
  }),
  ...under(`${look}/box/`, numbered(1, 5, draw.box)),
  ...under(`${look}/icon/`, { chuji: draw.basket(false), gaoji: draw.basket(true) }),
};
