/*
 * Collects the pictures of activity 348: the common event set built from the pond, toad and coin
 * drawings, plus the seat, which the prefab loads by its own name.
 */
import { BACKDROP_SIZE, eventLook, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

export default {
  ...eventLook(look, {
    title: '金蟾转运',
    letters: { fill: ['#ffffff', '#fff0a0', '#ffc21a'], edge: '#06403c' },
    backdrop: draw.pond(BACKDROP_SIZE),
    frame: { top: '#2ab89a', bottom: '#06565c', rim: '#ffd86a', edge: '#04303a', ink: '#ffffff' },
    paper: '#f2fff4',
    figure: draw.toad(),
    token: draw.coin(),
    sideType: 348,
  }),
  ...under(`${look}/`, { seat: draw.seat() }),
};
