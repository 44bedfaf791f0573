/*
 * Gathers the pictures of activity 433 into one table keyed by path. The shared event look gets
 * its colours and main figures, the two props get icons under their ids, and the remaining
 * drawings go under the activity's folder, where the pages find them by name.
 */
import { BACKDROP_SIZE, eventLook, icon, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity433';
import { spark, wood } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Keys such as "wok" or "platter" are repeated as strings in the pages, so renaming one here
 * leaves a sprite there without its picture.
 */
export default {
  ...eventLook(look, {
    title: '八爪外卖铺',
    letters: { fill: ['#fffdf0', '#ffd0a0', '#ff7a5c'], edge: '#5a1440' },
    backdrop: draw.market(BACKDROP_SIZE),
    ground: draw.counter(),
    drift: spark('#ffc87a'),
    stuff: wood,
    frame: { top: '#c85a9c', bottom: '#6e2470', rim: '#ffe0c0', edge: '#38103e', ink: '#ffffff' },
    paper: '#fff4ee',
    figure: draw.octopus(),
    short: '外卖铺',
    sideType: 433,
    token: draw.voucher(),
  }),
  ...propIcons({ [props.VOUCHER.id]: icon(draw.voucher()), [props.POINT.id]: icon(draw.point()) }),
  ...under(`${look}/`, {
    cook: draw.cook(),
    wok: draw.wok(),
    stove: draw.stove(),
    dish: draw.dish(),
    box: draw.box(),
    platter: draw.platter(),
    kitchen: draw.kitchen(),
    garland: draw.garland(),
  }),
};
