/*
 * Hands stageLook the words, colours and drawings of activity 233, with the scene drawn at the
 * size that stageLook's own module exports.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/233', {
  title: '收集大战',
  letters: { fill: ['#fffbe0', '#ffe08a', '#f0a83c'], edge: '#0c3c44' },
  frame: { top: '#2f9c98', bottom: '#0f4c5a', rim: '#f4c46a', edge: '#062c36', ink: '#ffffff' },
  paper: '#f2fbf0',
  sideType: 233,
  host: draw.diver,
  scene: draw.kelpForest(SCENE_SIZE),
  token: draw.finds(),
});
