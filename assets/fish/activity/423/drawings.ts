/** A mountain shrine at night, where a light guards an artifact. */

import type { Picture, Size } from '@game/assets/art';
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
const EDGE = '#141640';

const peak = (x: number, rise: number, span: number, colours: string[]): Ink =>
  shape(
    `M${x - span} 330L${x - span * 0.3} ${330 - rise * 0.72}L${x} ${330 - rise}L${x + span * 0.36} ${330 - rise * 0.6}L${x + span} 330Z`,
    colours,
  );

const lantern = (x: number, y: number): Ink =>
  spots({ radial: ['#8ff4ffaa', '#8ff4ff00'] }, [x, y, 80]) +
  at(
    [x, y],
    solid('M-9 28H9V96H-9Z', STONE, EDGE),
    solid('M-22-16H22V28H-22Z', ['#e8ffff', '#6ae0f0'], EDGE, line('M0-16V28M-22 6H22', EDGE, 3)),
    solid('M-38-12Q0-26 38-12L0-46Z', STONE, EDGE),
  );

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
    lantern(-520, 130),
    lantern(30, 150),
    lantern(540, 120),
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
