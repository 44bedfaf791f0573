/*
 * Gathers the festival's pictures into one table keyed by asset path. The shared pack look comes
 * first, then the two prop icons, then this activity's own drawings under its path prefix.
 */
import { adjust, BACKDROP_SIZE, icon, lettering, medallion, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/activity446';
import { packLook } from '../kit/packLook';
import { confetti, sailcloth } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * Spreads are merged in order, so a later entry replaces an earlier one with the same key. The
 * cakes become cake0 to cake5 by their index, with cake0 being the lowest tier, and guests()
 * brings its own keys, which turn into file names as they are.
 */
export default {
  ...packLook(look, {
    title: '周年狂欢节',
    letters: { fill: ['#fff8b8', '#ffb820', '#f4562a'], edge: '#7a1c10' },
    backdrop: draw.fairground(BACKDROP_SIZE),
    ground: draw.cakeFront(),
    drift: confetti('#ff5a8a', '#ffd23c', '#22bfb4'),
    stuff: sailcloth,
    frame: { top: '#22bfb4', bottom: '#0b6f8c', rim: '#fff0a0', edge: '#06384e', ink: '#ffffff' },
    paper: '#fffaea',
    figure: draw.baker(),
    token: draw.cheerStick(),
  }),
  ...propIcons({
    [props.CHEER.id]: icon(adjust(draw.cheerStick(), { scale: 0.8 })),
    [props.CAKE.id]: icon(adjust(draw.cakeTicket(), { scale: 0.85 })),
  }),
  ...under(`${look}/`, {
    exp: medallion(lettering('经验', 30), 80, 'teal'),
    heart: draw.heart(),
    spotlight: draw.spotlight(),
    pedestal: draw.pedestal(),
    ...draw.guests(),
    hall: draw.hall(),
    crowd0: draw.crowd(0),
    crowd1: draw.crowd(1),
    counters: draw.counters(),
    trolley: draw.trolley(),
    finger: draw.finger(),
    ...Object.fromEntries(draw.cakes().map((cake, tier) => [`cake${tier}`, cake])),
    crumb: draw.crumb(),
    pointer: draw.pointer(),
    plainCell: sliced(rect(92, ['#fffdf4', '#ffe2a8'], { corner: 14, stroke: '#e0a050', strokeWidth: 3 }), 20),
    specialCell: sliced(rect(92, ['#ffb0e0', '#c23ce0'], { corner: 14, stroke: '#fff6c4', strokeWidth: 3 }), 20),
  }),
};
