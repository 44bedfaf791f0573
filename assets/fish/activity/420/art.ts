/*
 * Gathers the pictures of event 420 under their paths: the common set that `eventLook` makes from
 * colours and drawings, the goods by number, and the plate and badge of an offer.
 */
import { BACKDROP_SIZE, circle, eventLook, layers, numbered, plate, star, under } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * `draw.goods` knows tiers 0 to 3; a number beyond them finds no list to spread and throws.
 */
export default {
  ...eventLook(look, {
    title: '多充多送',
    letters: { fill: ['#fffdf0', '#ffe27a', '#ff9a2c'], edge: '#6a0c24' },
    backdrop: draw.vault(BACKDROP_SIZE),
    frame: { top: '#e0506a', bottom: '#8a1838', rim: '#ffe08a', edge: '#4a0c20', ink: '#ffffff' },
    paper: '#fff4e0',
    figure: draw.piglet(),
    sideType: 420,
    token: draw.bean(),
  }),
  ...under(`${look}/goods`, numbered(0, 3, draw.goods)),
  ...under(`${look}/`, {
    offer: plate(
      [206, 346],
      { top: '#fffaf0', bottom: '#ffdf9a', rim: '#ffd65a', edge: '#8a1838', ink: '#6a0c24' },
      { corner: 24, foot: 6 },
    ),
    bonus: layers(
      star(104, ['#ff8a9a', '#d02044'], { points: 14, stroke: '#fff3c0', strokeWidth: 3 }),
      circle(70, '#ffffff22'),
    ),
  }),
};
