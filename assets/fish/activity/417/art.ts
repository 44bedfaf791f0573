/*
 * Builds the activity's picture table from its colours and drawings. `eventLook` makes the common
 * set, and `under` adds the burst below the same path prefix; being spread last, it would win over
 * an equal key.
 */
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { BACKDROP_SIZE, eventLook, under } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '贵享礼包',
    letters: { fill: ['#ffffff', '#ffe680', '#ffb0dc'], edge: '#3c1274' },
    backdrop: draw.hoard(BACKDROP_SIZE),
    frame: { top: '#9a5ae8', bottom: '#4a1c9c', rim: '#ffd86a', edge: '#240a5a', ink: '#ffffff' },
    paper: '#fbf0ff',
    figure: portrait(shrunk(draw.whelp(), 0.96)),
    sideType: 417,
    token: draw.gift(),
  }),
  ...under(`${look}/`, { burst: draw.burst() }),
};
