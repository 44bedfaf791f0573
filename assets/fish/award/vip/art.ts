/*
 * Draws the pictures of the VIP level-up screen. Track and fill share one canvas size and one base
 * diameter, so the fill lies exactly on the track.
 */
import { canvas, circle, emoji, lettering, path, under } from '@game/assets/art';

const DIAMETER = 384;
/**
 * The circle grows with its stroke: 40 gives 424, 5 gives 389.
 */
const ring = (stroke: string, strokeWidth: number) => circle(DIAMETER + strokeWidth, 'none', { stroke, strokeWidth });

export default under('fish/award/vip/', {
  track: canvas(440, circle(DIAMETER, { radial: ['#8a54e0', '#2f1770'] }), ring('#e8a828', 40), ring('#1a0c40', 30)),
  fill: canvas(440, ring('#f7a01c', 26), ring('#ffe680', 16), ring('#fffbe0', 5)),
  crown: emoji('crown', 120, { glow: '#ffe680' }),
  title: lettering('VIP等级提升', 60, { tone: 'gold', shadow: 3 }),
  arrow: path([28, 30], 'M14 1L27 16H19V29H9V16H1Z', ['#8be95a', '#2ba644'], { stroke: '#0e5a22', strokeWidth: 1.5 }),
});
