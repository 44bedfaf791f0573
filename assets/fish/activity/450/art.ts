import { BACKDROP_SIZE, eventLook } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

export default eventLook(look, {
  title: '新手福利',
  letters: { fill: ['#ffffff', '#fff0a0', '#ffb02e'], edge: '#b0304a' },
  backdrop: draw.beach(BACKDROP_SIZE),
  frame: { top: '#ff9a78', bottom: '#e8584e', rim: '#fff4c8', edge: '#7a1c24', ink: '#ffffff' },
  paper: '#fffaec',
  figure: draw.seahorse(),
  sideType: 450,
  token: draw.luckyCoin(),
});
