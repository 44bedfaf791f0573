/*
 * Collects the pictures of the trigram screen into one map: the common event look first, then the
 * wheels, frames and ornaments under the same path.
 */
import { eventLook, under } from '@game/assets/art';
import { zhugeLiang } from '@game/assets/fish/fish/drawings/figures/kingdoms';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as draw from './drawings';
import { look, SETS } from './parts/look';

/**
 * The screen builds these keys from an index. The frames follow the order of SETS, so frame1 takes
 * the second set's colour, and wheel0 to wheel2 follow the screen's wheels from left to right.
 */
export default {
  ...eventLook(look, {
    title: '八卦天机',
    letters: { fill: ['#f0ffff', '#8ff0ff', '#3a9af0'], edge: '#10164a' },
    backdrop: draw.maze(),
    frame: { top: '#4a5ac8', bottom: '#1c2468', rim: '#ffe680', edge: '#0a0e38', ink: '#ffffff' },
    paper: '#eef4ff',
    figure: portrait(zhugeLiang()),
    token: draw.token(),
  }),
  ...under(`${look}/`, {
    ...Object.fromEntries(SETS.map(({ colour }, index) => [`frame${index}`, draw.frame(colour)])),
    wheel0: draw.wheel('#e8902a'),
    wheel1: draw.wheel('#3a8ae8'),
    wheel2: draw.wheel('#9a4ae8'),
    hub: draw.hub(),
    pointer: draw.pointer(),
    ring: draw.ring(),
    dragon: draw.dragon(),
  }),
};
