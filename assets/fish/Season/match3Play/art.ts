/*
 * Gathers the pictures of the match-three game: six animal tiles, the spark and tray, the temple
 * backdrop, the hero and his opponent, and the lettering. Everything is keyed under the res path,
 * with the two large titles each on a sheet of its own.
 */
import { adjust, circle, glow, layers, lettering, ownSheet, plate, under } from '@game/assets/art';
import { dandy, spearMaster } from '@game/assets/fish/fish/drawings/figures/marsh';
import { whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { tilesOf } from '@game/assets/fish/miniGames/match3/tiles';
import { snowyTemple, treasureBowl } from './drawings';
import { res } from './parts/look';

const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#1a2458', outline: '#ffffff', shadow: 3 };
/**
 * Made once for both of his pictures. The beaten one spreads him into a new object and replaces
 * the head there, so the first keeps its own face.
 */
const boss = dandy();

/**
 * Both pictures of the boss are flipped, so he keeps facing the same way when one replaces the
 * other.
 */
export default under(`${res}/`, {
  ...tilesOf([
    ['bear', '#ffc83a'],
    ['cat-face', '#a05cf0'],
    ['chicken', '#f0485a'],
    ['fox', '#38c8e8'],
    ['frog', '#f4f0ff'],
    ['horse-face', '#48c850'],
  ]),
  spark: layers(glow(56, '#ffb400'), circle(14, '#fffbe0')),
  tray: plate(
    [160, 160],
    { top: '#20285c', bottom: '#10163c', rim: '#e8c070', edge: '#080a24', ink: '#fff' },
    { corner: 22, rim: 5, gloss: 0, foot: 0 },
  ),
  combo: lettering('连击', 44, letters),
  backdrop: snowyTemple(),
  hero: portrait(spearMaster()),
  boss: adjust(portrait(boss), { flip: true }),
  beatenBoss: adjust(portrait({ ...boss, head: whenCaught(boss.head) }), { flip: true, saturate: 0.5 }),
  bowl: treasureBowl(),
  ...ownSheet('bowlTitle', { bowlTitle: lettering('聚宝盆', 80, letters) }),
  ...ownSheet('won', { won: lettering('豹子头林冲', 76, letters) }),
});
