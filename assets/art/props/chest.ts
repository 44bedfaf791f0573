/*
 * Draws a treasure chest whose coins, gems and glints all grow with one number, `riches`.
 */
import type { Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  drawing,
  gem,
  GILDING,
  glints,
  GOLD,
  line,
  shape,
  oval,
  shell,
  type Skin,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const JEWELS = ['#ff3d5e', '#35c8ff', '#5fe06a'];

/** The finer the chest, the more it overflows: `riches` goes from 0, an empty one, to 3. What is `inside` lies on them. */
export function chest(skin: Skin, riches: number, inside?: Picture): Picture {
  // Fixed steps and remainders scatter the coins the same way on each run. With `riches` 3, coin 4
  // lies at x -38 + 116 % 77 = 1 and y -5 - 28 % 18 = -15. With `riches` 0 the second remainder
  // would be NaN, but then no coin is asked for.
  const coin = (i: number) =>
    shape(oval(-38 + ((i * 29) % 77), -5 - ((i * 7) % (6 * riches)), 10, 8), GILDING, GOLD.edge, 1.6);
  const strap = (x: number) => gilded(`M${x} 2h13v48h-13Z`);
  // Painted from back to front: the body comes after the hoard and hides its lower part.
  return drawing(
    [132, 124],
    shell('M-50 0L-54-34Q-52-54-30-54H30Q52-54 54-34L50 0Z', skin),
    shape('M-42-2L-45-32Q-44-45-28-45H28Q44-45 45-32L42-2Z', [skin.edge, '#ffb400']),
    times(5 * riches, coin),
    times(riches, i => gem((i - (riches - 1) / 2) * 28, -10 - 5 * riches + (i % 2 ? -8 : 0), 8, JEWELS[i])),
    inside?.svg,
    shell('M-53 2H53L50 44Q49 52 40 52H-40Q-49 52-50 44Z', skin, line('M-52 20H52M-52 36H52', `${skin.edge}44`)),
    strap(-40) + strap(27),
    gilded('M-56-3H56V9H-56Z'),
    gilded('M-13 2H13V22Q0 36-13 22Z'),
    gem(0, 15, 6.5, JEWELS[Math.max(0, riches - 1)]),
    glints([-48, -44, 4 * riches], [50, -20, 3 * riches]),
  );
}
