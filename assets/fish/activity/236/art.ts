/*
 * Hands stageLook the look of activity 236: title, colours, side type, the host as a function, and
 * a scene and token already drawn.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

export default stageLook('fish/activity/236', {
  title: '海神馈赠',
  letters: { fill: ['#ffffff', '#b8f6ff', '#4ad0f0'], edge: '#0a2a6a' },
  frame: { top: '#2aa6cc', bottom: '#0e3f86', rim: '#ffe08a', edge: '#06204e', ink: '#ffffff' },
  paper: '#eefaff',
  sideType: 236,
  host: draw.chancellor,
  scene: draw.hall(SCENE_SIZE),
  token: draw.shellToken(),
});
