/*
 * Gathers the pictures of the event: the common face made by packLook, icons for the three props,
 * and a frame for bonuses under the look path.
 */
import { adjust, BACKDROP_SIZE, icon, rect, sliced, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { threeEyedGod } from '@game/assets/fish/fish/drawings/figures/heaven';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity442';
import { packLook } from '../kit/packLook';
import { lacquer, spark } from '../kit/place';
import * as draw from './drawings';
import { look } from './parts/look';

/**
 * The figure is the portrait of a fish drawing, not one made for this event alone, so changes to
 * threeEyedGod show here too.
 */
const face = packLook(look, {
  title: '凌霄试炼',
  letters: { fill: ['#ffffff', '#fff0a0', '#ffb01a'], edge: '#2c1470' },
  backdrop: draw.heaven(BACKDROP_SIZE),
  ground: draw.terrace(),
  drift: spark('#ffe27a'),
  stuff: lacquer,
  frame: { top: '#8a6cff', bottom: '#43299c', rim: '#ffe27a', edge: '#20105c', ink: '#ffffff' },
  paper: '#f6f0ff',
  figure: portrait(threeEyedGod()),
  sideType: 442,
  token: draw.order(),
});

/**
 * The bonus frame's corner radius of 18 lies within the slice border of 24, so stretching leaves
 * the rounded corners unbent.
 */
export default {
  ...face,
  ...propIcons({
    [props.ORDER.id]: icon(draw.order()),
    [props.JADE.id]: icon(draw.jade()),
    [props.BOX.id]: icon(adjust(draw.box(), { scale: 0.9 })),
  }),
  ...under(`${look}/`, {
    bonus: sliced(rect(92, ['#8a6cff', '#43299c'], { corner: 18, stroke: '#ffe27a', strokeWidth: 3 }), 24),
  }),
};
