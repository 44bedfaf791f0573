/** A mountain shrine at night, where a light guards an artifact. */

import type { Picture, Size } from '@game/assets/art';
import { fluffy } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const STONE = ['#8a9ad8', '#4a56a0', '#2a2f6a'];
/**
 * The guardian appends 88 to this text to get a half-transparent line, #14164088, so it must stay
 * a six-digit hex colour.
 */
const EDGE = '#141640';

/**
 * Draws a mountain standing on y = 330 with uneven shoulders, at 72% of the rise on the left and
 * 60% on the right. For x 480, rise 430 and span 380, the top is at y -100, the left shoulder at
 * (366, 20.4) and the right one at (616.8, 72).
 */
const peak = (x: number, rise: number, span: number, colours: string[]): Ink =>
  shape(
    `M${x - span} 330L${x - span * 0.3} ${330 - rise * 0.72}L${x} ${330 - rise}L${x + span * 0.36} ${330 - rise * 0.6}L${x + span} 330Z`,
    colours,
  );

/**
 * The glow is painted first so that it stays behind the post, and the roof last so that its eaves
 * cover the top of the lamp.
 */
const lantern = (x: number, y: number): Ink =>
  spots({ radial: ['#8ff4ffaa', '#8ff4ff00'] }, [x, y, 80]) +
  at(
    [x, y],
    solid('M-9 28H9V96H-9Z', STONE, EDGE),
    solid('M-22-16H22V28H-22Z', ['#e8ffff', '#6ae0f0'], EDGE, line('M0-16V28M-22 6H22', EDGE, 3)),
    solid('M-38-12Q0-26 38-12L0-46Z', STONE, EDGE),
  );

/** A stone lion with light in its eyes, on its pedestal. */
const guardian = (): Ink =>
  solid('M-52 74H52V104H-52Z', STONE, EDGE, line('M-40 89H40', '#8ff4ff88', 3)) +
  solid('M-36 76Q-50 14-26-8H26Q50 14 36 76Z', STONE, EDGE, line('M-12 30V76M12 30V76', `${EDGE}88`, 3)) +
  bothSides(solid(oval(20, 72, 15, 10), STONE, EDGE)) +
  at([0, -30], solid(fluffy(11, 48, 44), STONE, EDGE)) +
  bothSides(solid('M16-58Q24-80 40-74Q44-58 32-46Z', STONE, EDGE)) +
  solid('M0-62C26-62 36-44 34-26C32-4 18 4 0 4C-18 4-32-4-34-26C-36-44-26-62 0-62Z', ['#b8c4f0', '#6a76c0'], EDGE) +
  spots({ radial: ['#8ff4ffcc', '#8ff4ff00'] }, [-14, -34, 17], [14, -34, 17]) +
  bothSides(spots('#eaffff', [14, -34, 6]), line('M6-46Q16-50 26-42', EDGE, 4)) +
  solid('M-9-24Q0-29 9-24Q7-15 0-14Q-7-15-9-24Z', [EDGE, EDGE], EDGE) +
  line('M-14-8Q-7 0 0-8Q7 0 14-8', EDGE, 3.4) +
  gem(0, 20, 10, '#8ff4ff');

/**
 * Each row holds a crystal's x, height and tilt. The sides rise to 70% of the height before
 * closing to a point, so the one of 124 has its shoulders at 86.8. The join with an empty text is
 * needed because an array turned into text by itself would put commas between the shapes.
 */
const crystals = (): Ink =>
  spots({ radial: ['#c79aff99', '#c79aff00'] }, [0, -40, 110]) +
  [
    [-44, 70, -24],
    [46, 80, 22],
    [-14, 124, -6],
    [20, 100, 10],
  ]
    .map(([x, height, tilt]) =>
      at(
        [x, 6, 1, tilt],
        solid(
          `M-17 0L-20 ${-height * 0.7}L0 ${-height}L20 ${-height * 0.7}L17 0Z`,
          { across: ['#f0e0ff', '#b488ff 0.5', '#6a3ad0'] },
          EDGE,
        ),
      ),
    )
    .join('');

/** The gate to the mountain's top. */
const gate = (): Ink =>
  solid('M-64 0V-120H-48V0ZM48 0V-120H64V0Z', ['#e06a8a', '#8a2a6a'], EDGE) +
  solid('M-74-92H74V-78H-74Z', ['#e06a8a', '#8a2a6a'], EDGE) +
  solid('M-104-118Q0-100 104-118L114-142Q0-118-114-142Z', ['#8a9ad8', '#3a3f8a'], EDGE) +
  gem(0, -100, 9, '#ffd86a');

/**
 * Sky and ground stretch with the size, but the peaks, gate, lanterns, guardians and crystals keep
 * fixed places. The guardians at x -486 and -14 stand 236 to either side of -250, where the light
 * is centred and where the gift page puts the altar; move these together. The stars wrap within
 * the top 300 units and are painted before the peaks, so the ridges hide those behind them.
 */
export const shrine = ([width, height]: Size): Picture => {
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#14123c', '#35317e 0.55', '#6a4a9a']),
    spots({ radial: ['#fffbe0', '#ffe9b8 0.5', '#ffe9b800'] }, [-250, -120, 190]),
    times(40, i => spots('#ffffffaa', [((i * 397) % width) - x, ((i * 211) % 300) - y, 1 + (i % 3) * 0.7])),
    peak(-560, 380, 330, ['#5a56b0', '#3a3480']),
    peak(-60, 300, 330, ['#4f4aa2', '#353078']),
    peak(480, 430, 380, ['#5a56b0', '#3a3480']),
    peak(190, 210, 300, ['#3e3a88', '#2a2664']),
    shape(`M${-x} 226Q0 190 ${x} 226V${y}H${-x}Z`, ['#2e2b6c', '#16143c']),
    at([420, 214], gate()),
    lantern(296, 126),
    lantern(544, 126),
    shape(`M${-x} 250Q-260 214 60 248T${x} 236V${y}H${-x}Z`, ['#4a3f96', '#1c1848'], '#6a5cc0', 3),
    at([-486, 168, 1.05], guardian()),
    at([-14, 168, 1.05], guardian()),
    at([-640, 300, 1.1], crystals()),
    at([196, 306, 0.8], crystals()),
    at([640, 310, 1.2], crystals()),
    glints([-420, -200, 9], [120, -230, 7], [420, -140, 9]),
  );
};

/** The steps that the artifact floats over. */
export const altar = (): Picture =>
  drawing(
    [350, 130],
    times(3, i => solid(oval(0, 26 - i * 20, 166 - i * 34, 32 - i * 5), STONE, EDGE)),
    line(oval(0, -14, 74, 14), '#8ff4ff', 4),
    bothSides(gem(118, 26, 9, '#8ff4ff')),
  );
