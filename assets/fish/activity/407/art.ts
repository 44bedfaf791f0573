/*
 * Builds the pass event's pictures through stageLook. The host is handed over as a function, while
 * scene and token are finished pictures.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/407', {
  title: '通行证',
  letters: { fill: ['#ffffff', '#fff0b8', '#ffc84a'], edge: '#1a2460' },
  frame: { top: '#4a70d8', bottom: '#22348c', rim: '#ffe4a0', edge: '#10184e', ink: '#ffffff' },
  paper: '#f4f4ff',
  sideType: 407,
  host: draw.conductor,
  scene: draw.station(SCENE_SIZE),
  token: draw.pass(),
});
