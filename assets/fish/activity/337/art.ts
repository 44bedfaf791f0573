/*
 * Passes the event's title, colours and drawings to eventLook, with the sky made to the size of
 * the backdrop.
 */
import { BACKDROP_SIZE, eventLook } from '@game/assets/art';
import * as draw from './drawings';
import { look } from './parts/look';

export default eventLook(look, {
  title: '新版下载',
  letters: { fill: ['#ffffff', '#c8e4ff', '#7aa8ff'], edge: '#2a1f7a' },
  backdrop: draw.starrySky(BACKDROP_SIZE),
  frame: { top: '#8a7cf5', bottom: '#3b2fa8', rim: '#c8e4ff', edge: '#1a1460', ink: '#ffffff' },
  paper: '#f2f4ff',
  figure: draw.rocket(),
  sideType: 337,
  token: draw.comet(),
});
