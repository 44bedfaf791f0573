/*
 * Builds the pictures of the treasure event in two groups: the common event look, made from a
 * title, colours and a few drawings, and the event's own pictures under `res2/`. The layouts reach
 * the second group by path through `RES`, so a key renamed here must be renamed there too.
 */
import {
  adjust,
  BACKDROP_SIZE,
  emoji,
  eventLook,
  icon,
  layers,
  lettering,
  medallion,
  numbered,
  plate,
  rect,
  type Tone,
  tones,
  under,
  captioned,
} from '@game/assets/art';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { gate, palace, pearl } from './drawings';
import { CELL, TREASURE } from './parts/measures';

/**
 * The three ring colours share a dark edge and white ink, so a cell differs from the next level's
 * just in its face and rim.
 */
const deep = (top: string, bottom: string, rim: string): Tone => ({
  top,
  bottom,
  rim,
  edge: '#04204a',
  ink: '#ffffff',
});
/**
 * Drawn at `CELL`, the size of the ring's buttons and of `light`, so a light covers a cell
 * exactly.
 */
const cell = (tone: Tone) => plate(CELL, tone, { corner: 18, rim: 3, gloss: 0.14 });
const MEDAL_TONES = ['gold', 'silver', 'bronze'] as const;

/**
 * The inner groups put their prefix before a number: place 1 becomes `No1` in gold, and level 3
 * becomes `level3` with the crown.
 */
export default {
  ...eventLook(TREASURE, {
    title: '龙宫夺宝',
    letters: { fill: ['#fffbd8', '#ffd23c', '#f7901c'], edge: '#8a1214' },
    backdrop: palace(BACKDROP_SIZE),
    frame: { top: '#12606e', bottom: '#082f4c', rim: '#ffd65a', edge: '#04204a', ink: '#ffffff' },
    paper: '#f0fbf4',
    figure: dragon(),
    token: pearl(),
  }),
  ...under(`${TREASURE}/res2/`, {
    greenItem: cell(deep('#35b878', '#14684a', '#a8f0c4')),
    blueItem: cell(deep('#3c96e8', '#174a9c', '#b4e0ff')),
    purpleItem: cell(deep('#9a6ae8', '#46249c', '#dcc8ff')),
    yellowItem: cell(tones.gold),
    jb_xy: captioned('幸运', [58, 28], 'red'),
    jb_sb: captioned('双倍', [58, 28], 'orange'),
    light: layers(
      rect(CELL, '#ffffff44', { corner: 18 }),
      rect(CELL, 'none', { corner: 18, stroke: '#fffbd8', strokeWidth: 7, glow: '#ffd23c' }),
    ),
    rule: icon('scroll'),
    rank: icon('trophy'),
    record: icon('open-book'),
    ...under(
      'No',
      numbered(1, 3, place => medallion(lettering(`${place}`, 26), 44, MEDAL_TONES[place - 1])),
    ),
    ...under(
      'level',
      numbered(1, 3, level => emoji(['spiral-shell', 'gem-stone', 'crown'][level - 1], 96)),
    ),
    congratulations: lettering('恭喜获得', 72, { tone: 'gold', shadow: 4 }),
    dragon: adjust(dragon(), { scale: 0.8 }),
    gate: gate(),
  }),
};
