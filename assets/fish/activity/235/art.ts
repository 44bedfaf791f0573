/*
 * Hands stageLook the look of activity 235. The host is passed uncalled, while scene and token are
 * drawn at once.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/235', {
  title: '开运福袋',
  letters: { fill: ['#fffbe0', '#ffe27a', '#ffb02e'], edge: '#8a1a1c' },
  frame: { top: '#f0604c', bottom: '#a81e2c', rim: '#ffd98a', edge: '#640c1a', ink: '#ffffff' },
  paper: '#fff6e4',
  sideType: 235,
  host: draw.magpie,
  scene: draw.moonGate(SCENE_SIZE),
  token: draw.bag(),
});
