/*
 * Draws the pictures of the quiz, its result and its prize wheel, and files them under one
 * resource folder, where the layouts find them by key. The wheel is made of one sector turned
 * eight times. The rim and the lights take their bulb positions from the same helper, so the lit
 * bulbs fall exactly on the unlit ones when both pictures share a centre.
 */
import {
  adjust,
  canvas,
  circle,
  disc,
  emoji,
  glow,
  layers,
  lettering,
  path,
  plate,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { figure, titleLetters } from '../activity/centre/pageArt';
import { litFrame } from '../activity/centre/frameArt';

const FRAME = { top: '#8f7bf0', bottom: '#3a2a9a', rim: '#ddd0ff', edge: '#201260', ink: '#ffffff' };
const WHEEL = 470;
const SECTORS = [0, 1, 2, 3, 4, 5, 6, 7];
/**
 * Sixteen angles in radians, 22.5 degrees apart, which makes a full turn without repeating the
 * first.
 */
const BULBS = Array.from({ length: 16 }, (_, index) => (index * Math.PI) / 8);

/** The first sector, to the right of the top. */
const wedge = (fill: string[]) => {
  const radius = WHEEL / 2;
  // The sector ends 45 degrees from the top, where sine and cosine are equal: 235 * 0.707 is about
  // 166, so the arc stops near (401, 69). Eight such sectors close the circle; another number of
  // sectors needs another end point.
  const reach = radius * Math.SQRT1_2;
  return path(WHEEL, `M${radius} ${radius}V0A${radius} ${radius} 0 0 1 ${radius + reach} ${radius - reach}Z`, fill, {
    stroke: '#e8a83c',
  });
};

/**
 * Radius 253 lies in the band between the wheel's edge, about 239, and the rim's, 273. `draw` is
 * called anew for each bulb.
 */
const bulbs = (draw: () => ReturnType<typeof circle>) =>
  BULBS.map(angle => adjust(draw(), { at: [253 * Math.cos(angle), 253 * Math.sin(angle)] }));

export default under('/fish/FishTest/res/', {
  frame: litFrame(
    [1000, 560],
    FRAME,
    [-350, 120],
    emoji('white-question-mark', 70, { at: [-450, 210], rotate: 18, opacity: 0.7 }),
    emoji('light-bulb', 62, { at: [-252, 190], rotate: -16 }),
  ),
  title: titleLetters('捕鱼试炼', FRAME.bottom, 72, 2),
  sage: adjust(figure(188, 250), { outline: '#ffffff', shadow: 4 }),
  slate: sliced(
    layers(
      plate(120, 'bronze', { corner: 22, gloss: 0 }),
      rect(98, ['#1f6f62', '#12493f'], { corner: 12, at: [0, 2] }),
    ),
    40,
  ),
  wrong: emoji('cross-mark', 46, { outline: '#ffffff' }),
  passed: layers(
    emoji('trophy', 190, { shadow: 4, at: [0, 50] }),
    lettering('全部答对', 72, { tone: 'gold', shadow: 4, at: [0, -80] }),
  ),
  failed: layers(
    emoji('books', 170, { shadow: 4, at: [0, 50] }),
    lettering('再接再厉', 72, { tone: 'silver', shadow: 4, at: [0, -80] }),
  ),
  wheelTitle: titleLetters('幸运转盘', FRAME.bottom, 60, 4),
  rim: canvas(
    570,
    circle(546, [FRAME.top, FRAME.bottom], { stroke: '#ffd75a', strokeWidth: 7, shadow: 5 }),
    ...bulbs(() => circle(16, '#c9a24a')),
  ),
  lights: canvas(570, ...bulbs(() => layers(glow(46), circle(16, '#ffffff')))),
  wheel: canvas(
    WHEEL + 8,
    ...SECTORS.map(index =>
      adjust(wedge(index % 2 ? ['#ffe9a8', '#ffc94a'] : ['#fffdf4', '#ffeccc']), { rotate: 45 * index }),
    ),
    circle(WHEEL + 6, 'none', { stroke: '#ffd75a', strokeWidth: 7 }),
  ),
  pointer: canvas(
    [150, 220],
    path([50, 60], 'M25 2L48 58H2Z', ['#ff8a7a', '#e23a3c'], { stroke: '#8a1214', at: [0, 76] }),
    disc(128, 'red'),
    lettering('抽奖', 44, { edge: '#8a1214', at: [0, 3] }),
  ),
});
