/*
 * Supplies the pictures of the welfare page by passing its colours, backdrop, figure and token to
 * the common event set.
 */
import { BACKDROP_SIZE, eventLook } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

export default eventLook(look, {
  title: '新手福利',
  letters: { fill: ['#ffffff', '#fff0a0', '#ffb02e'], edge: '#0a5a74' },
  backdrop: draw.lagoon(BACKDROP_SIZE),
  frame: { top: '#3fd4c0', bottom: '#12889c', rim: '#fff4c8', edge: '#084454', ink: '#ffffff' },
  paper: '#f4fff4',
  figure: draw.seahorse(),
  sideType: 450,
  token: draw.luckyCoin(),
});
