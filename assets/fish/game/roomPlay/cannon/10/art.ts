/*
 * Draws the pictures of the god of wealth game: the event look under `look`, and the tiles, card
 * back, heart and winning title under `res`. The larger figures come from the drawings module,
 * while the plain boxes are made here.
 */
import { emoji, eventLook, lettering, ownSheet, plate, rect, under } from '@game/assets/art';
import { tilesOf } from '@game/assets/fish/miniGames/match3/tiles';
import * as draw from './drawings';
import { look, res } from './parts/look';

/**
 * Shared by the title and the `won` lettering, which adds its own outline and shadow on top.
 */
const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#7a0c1c' };
const god = draw.godOfWealth();

/**
 * `blink` is 2 larger each way than `box`, so its white border frames the cell, and at 76 by 73 it
 * matches the canvas of the card back.
 */
export default {
  ...eventLook(look, {
    title: '欢喜财神',
    letters,
    backdrop: draw.treasury(),
    frame: { top: '#a01424', bottom: '#5a0818', rim: '#ffd86a', edge: '#34040f', ink: '#ffffff' },
    paper: '#fff5dc',
    figure: god,
    token: draw.goldIngot(),
  }),
  ...under(`${res}/`, {
    ...tilesOf([
      ['coin', '#f0485a'],
      ['red-envelope', '#ffd84a'],
      ['gem-stone', '#a05cf0'],
      ['peach', '#48c850'],
      ['money-bag', '#38a8f0'],
      ['red-paper-lantern', '#f4f0ff'],
    ]),
    box: rect([74, 71], '#00000038', { corner: 14 }),
    blink: rect([76, 73], '#ffffff88', { corner: 14, stroke: '#ffffff', strokeWidth: 5 }),
    back: draw.cardBack(),
    heart: emoji('red-heart', 54, { outline: '#ffffff' }),
    well: plate(
      [120, 120],
      { top: '#34040f', bottom: '#4a0a18', rim: '#c8862c', edge: '#200208', ink: '#fff' },
      { corner: 18, gloss: 0, foot: 0 },
    ),
    ...ownSheet('won', { won: lettering('财源广进', 80, { ...letters, outline: '#ffffff', shadow: 3 }) }),
  }),
};
