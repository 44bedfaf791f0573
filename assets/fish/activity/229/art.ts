/*
 * Draws the pictures of activity 229 and gathers them under one resource path. The frame's colours
 * also supply the title's lettering.
 */
import { adjust, emoji, plate, tones, under } from '@game/assets/art';
import { figure, titleLetters } from '../centre/pageArt';
import { litFrame } from '../centre/frameArt';

/**
 * The bottom colour is used twice, so changing it alters both frame and title.
 */
const FRAME = { top: '#ffa63c', bottom: '#c93c1b', rim: '#ffe6b0', edge: '#7a2a08', ink: '#ffffff' };

/**
 * Both tags have the same size and corner, so one can replace the other without a shift.
 */
export default under('/fish/activity/229/res/', {
  frame: litFrame(
    [1000, 560],
    FRAME,
    [-380, 150],
    emoji('balloon', 64, { at: [330, 228], rotate: -14 }),
    emoji('confetti-ball', 56, { at: [262, 232], rotate: 12 }),
  ),
  title: titleLetters('任务大派送', FRAME.bottom, 72, 2),
  float: adjust(figure(189, 280), { outline: '#ffffff', shadow: 5 }),
  parcel: emoji('wrapped-gift', 84, { shadow: 3 }),
  tag: plate([120, 56], 'paper', { corner: 18 }),
  tagChosen: plate([120, 56], { ...tones.red, top: '#e2402f', bottom: '#8f1218' }, { corner: 18 }),
});
