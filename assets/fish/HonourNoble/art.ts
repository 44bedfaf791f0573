import { emblem, medallion, under } from '@game/assets/art';

/** By rank. */
const BADGES = [
  ['grey', 'person'],
  ['teal', 'chess-knight'],
  ['blue', 'fleur-de-lys'],
  ['purple', 'chess-rook'],
  ['pink', 'queen-crown'],
  ['orange', 'crown'],
  ['red', 'imperial-crown'],
] as const;

export default under(
  'fish/HonourNoble/image/',
  Object.fromEntries(
    BADGES.map(([tone, glyph], rank) => [`icon${rank}`, medallion(emblem(glyph, 44, { tone: 'gold' }), 72, tone)]),
  ),
);
