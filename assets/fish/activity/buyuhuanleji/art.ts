/*
 * Sets the event's title, letters, colours and pictures on top of the joyful look that activity
 * 309 also uses, with the cormorant drawn as a portrait.
 */
import { eventLook } from '@game/assets/art';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { joyful } from '../309/parts/look';
import * as draw from './drawings';

export default eventLook(joyful, {
  title: '捕鱼欢乐季',
  letters: { fill: ['#ffffff', '#ffe680', '#ffab1c'], edge: '#0a4a7a' },
  backdrop: draw.harbour(),
  frame: { top: '#2fb0d8', bottom: '#14608a', rim: '#fff2b8', edge: '#083a5a', ink: '#ffffff' },
  paper: '#f4fbf4',
  figure: portrait(draw.cormorant()),
  token: draw.coin(),
});
