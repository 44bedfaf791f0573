/*
 * Gathers the texts, colours and drawings that give activity 113 its look.
 */
import { SCENE_SIZE, stageLook } from '../kit/stageLook';
import * as draw from './drawings';

/**
 * `host` is passed as a function, while the scene and token are already drawn here.
 */
export default stageLook('fish/activity/113', {
  title: '每日特供',
  letters: { fill: ['#ffffff', '#ffe4f0', '#ff9ac0'], edge: '#8a1e4c' },
  frame: { top: '#ff9cc0', bottom: '#e0588c', rim: '#fff0f6', edge: '#8a2450', ink: '#ffffff' },
  paper: '#fff4f4',
  sideType: 113,
  host: draw.baker,
  scene: draw.shop(SCENE_SIZE),
  token: draw.slice(),
});
