/*
 * Draws five full and five empty task chests, plus the emblem used for the weekly pass.
 */
import { adjust, emoji, layers, medallion, numbered, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';

const BOXES = [
  ['#c9803f', 1],
  ['#4fbf6a', 1],
  ['#3f9bf0', 2],
  ['#a45cf0', 3],
  ['#f0503f', 3],
] as const;
/**
 * Shared by full and empty chests so that a pair matches in size, from 0.5 for box 0 to 0.68 for
 * box 4.
 */
const sizeOf = (box: number) => ({ scale: 0.5 + 0.045 * box });

export default {
  ...under(
    'fish/task/res/box',
    numbered(0, 4, box => adjust(chest(skinOf(BOXES[box][0]), BOXES[box][1]), sizeOf(box))),
  ),
  ...under(
    'fish/task/res/emptyBox',
    numbered(0, 4, box => adjust(chest(skinOf('#a8a8b0'), 0), { ...sizeOf(box), saturate: 0 })),
  ),
  'fish/common3/mall/haiwangling': layers(
    medallion(emoji('trident-emblem', 84), 132, 'purple'),
    emoji('crown', 56, { at: [0, 62] }),
  ),
};
