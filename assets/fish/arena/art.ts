/*
 * Draws the pictures of the arena and returns them as one object keyed by sprite path. The helper
 * under puts a folder in front of the short names, and the results are spread together, so a later
 * entry replaces an earlier one with the same path. The views refer to these paths as plain
 * strings, so a key can't be renamed here alone.
 */
import {
  adjust,
  BACKDROP_SIZE,
  disc,
  eventLook,
  layers,
  lettering,
  numbered,
  ownSheet,
  path,
  plate,
  rect,
  sliced,
  star,
  under,
} from '@game/assets/art';
import { tones } from '@game/assets/theme/tokens';
import { amphitheatre, buckler, crossedArms, gladiator } from './drawings';

/**
 * Used for the event look as well as for the plaque in the game, so a change of colour shows in
 * both.
 */
const frame = { top: '#d8483c', bottom: '#7a1622', rim: '#ffd27a', edge: '#3c0810', ink: '#ffffff' };
const MEDALS = ['gold', 'silver', 'bronze'] as const;
const shout = (text: string, size: number) => lettering(text, size, { tone: 'gold', outline: '#7a1622', shadow: 4 });
/**
 * Places count from 1 and the list from 0: place 1 takes gold, while place 4 finds no entry and
 * falls back to navy.
 */
const medal = (place: number) =>
  layers(
    disc(46, MEDALS[place - 1] ?? 'navy'),
    lettering(`${place}`, 26, { fill: '#ffffff', edge: '#3c0810', at: [0, 1] }),
  );

/**
 * Numbered medals end up as "fish/arena/indexRes/icon_1" and so on, the form that the lobby builds
 * from a place. The row, track and fill are sliced with a margin equal to or above their corner
 * radius, so the corners keep their shape when a view stretches them.
 */
export default {
  ...eventLook('fish/arena', {
    title: '竞技场',
    letters: { fill: ['#fffbe0', '#ffd23c', '#f08c0a'], edge: '#6a1018' },
    backdrop: amphitheatre(BACKDROP_SIZE),
    frame,
    paper: '#3a1220',
    figure: gladiator(),
    token: buckler(),
  }),
  ...under('fish/arena/indexRes/', {
    ...under('icon_', numbered(1, 5, medal)),
    row: sliced(rect(48, ['#7a2c38', '#5a1e2c'], { corner: 12, stroke: '#ffd27a44', strokeWidth: 1.5 }), 14),
    wz_bmcs: lettering('报名参赛', 34, { fill: '#ffffff', edge: tones.go.edge }),
  }),
  'fish/common1/btn_common207x70_yellow': plate([207, 70], 'gold'),
  ...ownSheet(
    'room',
    under('fish/arena/game/', {
      plaque: plate([120, 70], frame, { corner: 16, opacity: 0.92 }),
      track: sliced(rect([24, 60], '#2a0a14dd', { corner: 11, stroke: '#ffd27a', strokeWidth: 2 }), 11),
      fill: sliced(rect([16, 40], { across: ['#fff3a0', '#ffb01c'] }, { corner: 7 }), 7),
      pointer: path([20, 18], 'M1 1L19 9L1 17Z', '#ffe680', { stroke: '#7a3b00' }),
      shield: adjust(buckler(), { scale: 0.5 }),
    }),
  ),
  ...under('fish/arena/show/', {
    arms: crossedArms(),
    start: shout('挑战开始', 96),
    end: shout('挑战结束', 96),
    record: lettering('新纪录！', 34, { fill: ['#ffffff', '#ffe680'], edge: '#d01c2c', rotate: 12 }),
    star: star(84, ['#fff8c0', '#ffc21a', '#f08c0a'], { stroke: '#8a4504', strokeWidth: 3 }),
    rise: path([20, 24], 'M10 1L19 12H14V23H6V12H1Z', '#8be95a', { stroke: '#0e5a22' }),
  }),
};
