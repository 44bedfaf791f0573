/*
 * Assembles the event's pictures: eventLook makes the common set from the colours, backdrop,
 * figure and token given here, and the chest is added beside it.
 */
import { BACKDROP_SIZE, eventLook, under } from '@game/assets/art';
import { wingedNian } from '@game/assets/fish/fish/drawings/figures/monsters';
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as draw from './drawings';
import { look } from './parts/look';

const face = eventLook(look, {
  title: '年兽追击战',
  letters: { fill: ['#fffbe0', '#ffc84a', '#ff6a1c'], edge: '#3a0c4a' },
  backdrop: draw.newYearsEve(BACKDROP_SIZE),
  frame: { top: '#7a58d8', bottom: '#3c2290', rim: '#ffb860', edge: '#1c0c50', ink: '#ffffff' },
  paper: '#fff3e2',
  figure: portrait(shrunk(wingedNian(), 0.95)),
  short: '年兽追击',
  sideType: 338,
  token: draw.firecrackers(),
});

/**
 * The chest comes last, under the path by which the main view's gift button asks for it.
 */
export default {
  ...face,
  ...under(`${look}/`, { chest: draw.chest() }),
};
