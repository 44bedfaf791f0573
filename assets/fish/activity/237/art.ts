/*
 * Hands stageLook the look of activity 237, using one drawings module for host, scene and token so
 * that they match.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/237', {
  title: '投资计划',
  letters: { fill: ['#fffde0', '#ffe66a', '#f0a81c'], edge: '#0c4a30' },
  frame: { top: '#4cc488', bottom: '#146a4c', rim: '#ffe68a', edge: '#083a28', ink: '#ffffff' },
  paper: '#f6fbe6',
  sideType: 237,
  host: draw.saver,
  scene: draw.glasshouse(SCENE_SIZE),
  token: draw.bank(),
});
