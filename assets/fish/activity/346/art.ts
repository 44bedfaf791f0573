/*
 * Hands the title, colours and drawings of activity 346 to stageLook, with the treasury drawn at
 * the stage's own scene size.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/346', {
  title: '首充礼包',
  letters: { fill: ['#fffbe0', '#ffdf6a', '#ff9a2a'], edge: '#4a0e6a' },
  frame: { top: '#a45cf0', bottom: '#5a22a8', rim: '#ffd66a', edge: '#2c0a5a', ink: '#ffffff' },
  paper: '#faf2ff',
  sideType: 346,
  short: '首充',
  host: draw.keeper,
  scene: draw.treasury(SCENE_SIZE),
  token: draw.keyToken(),
});
