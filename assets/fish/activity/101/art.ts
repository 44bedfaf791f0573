/*
 * Gathers the texts, colours and drawings that give activity 101 its look.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

/**
 * `host` is passed as a function, while the scene and token are already drawn here.
 */
export default stageLook('fish/activity/101', {
  title: '限时抢购',
  letters: { fill: ['#ffffff', '#fff07a', '#ffb41c'], edge: '#8a1a1c' },
  frame: { top: '#ff9a3c', bottom: '#d8481c', rim: '#fff0a0', edge: '#7a1c0c', ink: '#ffffff' },
  paper: '#fff8e6',
  sideType: 101,
  host: draw.hopper,
  scene: draw.street(SCENE_SIZE),
  token: draw.clock(),
});
