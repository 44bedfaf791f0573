/*
 * Maps picture names to drawings for the event: its common look, the icon of the die as a prop,
 * and the pictures under dafuweng, which is the folder that pictureOf points into. The board
 * pictures are worked out by level from the islands, while the others come from the drawings and
 * from emoji. The screens ask for a picture by name alone, so a key changed here must change in
 * them too.
 */
import {
  adjust,
  canvas,
  emoji,
  eventLook,
  glow,
  icon,
  layers,
  lettering,
  numbered,
  ownSheet,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { BOARDS } from '@game/common/data/diceBoards';
import { props } from '@game/common/props/activity240';
import * as draw from './drawings';
import { archipelago, boardGround, roadTile, smallIsland } from './islands';
import { look } from './parts/look';

/**
 * Each level gives three pictures. Only the ground counts from one: level 0 yields mapBg/map_1bg,
 * but road0 and island0.
 */
const byBoard = BOARDS.flatMap((_, level) => [
  [`mapBg/map_${level + 1}bg`, boardGround(level)],
  [`road${level}`, roadTile(level)],
  [`island${level}`, smallIsland(level)],
]);

/**
 * Stands for the clearance award. It is filed as island5, the number after the last of the five
 * islands, so that lists of goals can treat it as one more stop.
 */
const hoard = canvas(
  [190, 160],
  glow(160, '#ffe680'),
  emoji('money-bag', 66, { at: [-54, -22], rotate: 10, shadow: 2 }),
  emoji('gem-stone', 50, { at: [56, -28], rotate: -14, shadow: 2 }),
  emoji('trophy', 116, { at: [0, 8], shadow: 3 }),
);

export default {
  ...eventLook(look, {
    title: '掷骰闯岛',
    letters: { fill: ['#fffbe0', '#ffd23c', '#ff9a1c'], edge: '#48208a' },
    backdrop: archipelago(),
    frame: { top: '#9a62e8', bottom: '#54249c', rim: '#ffe08a', edge: '#28104e', ink: '#ffffff' },
    paper: '#fff6e0',
    figure: draw.tycoon(),
    sideType: 240,
    token: draw.die(5),
  }),
  ...propIcons({ [props.DIE.id]: icon(sized(draw.die(5), 74, { rotate: 12 })) }),
  ...under(`${look}/dafuweng/`, {
    ...Object.fromEntries(byBoard),
    island5: hoard,
    atlas: draw.atlas(),
    piece: sized(draw.tycoon(), 86, { outline: '#ffffff', shadow: 3 }),
    pennant: draw.pennant(),
    lockTile: layers(
      draw.slab(['#c8a0ff', '#7a3fd0'], '#48208a', '#28104e'),
      emoji('locked', 42, { at: [0, 6], outline: '#ffffff' }),
    ),
    awardTile: draw.pedestal(),
    chest: draw.chest(false),
    chestOpen: draw.chest(true),
    star: emoji('star', 44, { glow: '#fff3a0' }),
    unlocked: emoji('unlocked', 72, { glow: '#fff3a0' }),
    ...under('face', numbered(1, 6, draw.die)),
    ...under(
      'points',
      numbered(1, 6, points => lettering(`${points}步`, 64, { tone: 'red', outline: '#ffffff', shadow: 3 })),
    ),
    ...ownSheet('sad', { sad: adjust(draw.tycoon(true), { scale: 0.62 }) }),
  }),
};
