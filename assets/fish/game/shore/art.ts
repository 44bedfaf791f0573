/** What lies on the floor of each room, whatever the sea above it: the higher the stakes, the richer. */

import {
  adjust,
  canvas,
  clip,
  emblem,
  emoji,
  type Layer,
  oneByOne,
  type Picture,
  rect,
  type Stone,
  under,
} from '@game/assets/art';
import { cluster, column, gear, pagoda } from '@game/assets/art/backgrounds/masonry';
import { boulder, coral } from '@game/assets/art/kit/reef';
import { chest } from '@game/assets/art/props/chest';
import {
  drawing,
  GILDING,
  glints,
  GOLD,
  line,
  oval,
  shape,
  shell,
  skinOf,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const SIZE = [440, 230] as const;
/**
 * Positions given as `at` count upwards from the picture's middle, so the floor is its bottom
 * edge, -115. Path data counts downwards, which is why heights appear there with a minus.
 */
const FLOOR = -SIZE[1] / 2;

/** Stands on the floor: `x` is its middle. */
const standing = (picture: Picture, size: number, x: number, rotate = 0, sunk = 4): Picture => {
  // `size` is the longer side after scaling, whichever side that is.
  const scale = size / Math.max(...picture.size);
  // Half the scaled height lifts the foot onto the floor, and `sunk` pushes it in. The barrel, 104
  // high and scaled to 86, with `sunk` 10, gets y = -115 + 43 - 10 = -82. The turn is not counted
  // in, so a tilted thing may need a different `sunk`.
  return adjust(picture, { scale, at: [x, FLOOR + (picture.size[1] * scale) / 2 - sunk], rotate });
};
/**
 * Half the size would set a square picture exactly on the floor; 0.42 sinks it by 8 percent, about
 * 5 for the shell of 62. `up` lifts it, for instance onto a hoard or a column.
 */
const thing = (name: string, size: number, x: number, rotate = 0, up = 0): Picture =>
  adjust(emoji(name, size), { at: [x, FLOOR + size * 0.42 + up], rotate });

/** A heap of coins whose ridge is `height` above the floor. */
function hoard(x: number, width: number, height: number): Picture {
  // One coin for each 190 square units keeps the density alike in small and large hoards: 250 by
  // 46 gives 61 coins.
  const count = Math.round((width * height) / 190);
  const coin = (i: number) => {
    // Since 61 and 100 share no divisor, the first hundred coins take a hundred different places
    // across the width before any repeats. In a hoard 250 wide, coin 0 lies at -125 and coin 1 at
    // 27.5.
    const along = (((i * 61) % 100) / 100 - 0.5) * width;
    // `along` stays within half the width, so the cosine never turns negative. That matters, as a
    // negative number to the power 1.3 would be NaN.
    const ridge = height * Math.cos((along / width) * Math.PI) ** 1.3;
    // Coin 0 lies right on the ridge and later ones ever lower under it, which fills the heap from
    // top to bottom.
    const up = ridge * (1 - i / count);
    return (
      shape(oval(along, -up, 11, 7.5), GILDING, GOLD.edge, 1.5) + shape(oval(along, -up - 1.5, 6, 3.4), '#fff3a066')
    );
  };
  // Both ends reach 8 below the zero line and the peak is at `height` above it.
  const mound = `M${-width / 2} 8C${-width * 0.3} ${-height * 0.3} ${-width * 0.2} ${-height} 0 ${-height}S${width * 0.3} ${-height * 0.3} ${width / 2} 8Z`;
  // The solid mound shows between the coins, so gaps in the scatter still look like gold.
  const heap = drawing(
    SIZE,
    shape(mound, ['#ffd84a', '#c86a08']),
    times(count, coin),
    glints([-width * 0.2, -height * 0.7, 9], [width * 0.16, -height * 0.5, 7]),
  );
  // The drawing's zero line is set 6 above the floor, so the mound's ends, 8 below that line, dip
  // 2 under it.
  return adjust(heap, { at: [x, FLOOR + 6] });
}

/** A piece of a sunken place in full colour. */
const stones = (...inks: string[]): Picture => adjust(drawing(SIZE, ...inks), { at: [0, FLOOR] });

/**
 * The first four colours run from the brightest to the deepest. `lamp` becomes the glow, and the
 * default is a warm yellow.
 */
const stone = (lit: string, face: string, shade: string, deep: string, lamp = '#ffe27a'): Stone => ({
  lit,
  face,
  shade,
  deep,
  glow: lamp,
});
const MARBLE = stone('#ffffff', '#d8e4f8', '#8fa4d0', '#4a5c94');
const LACQUER = stone('#ffd65a', '#e8443c', '#9a1c34', '#4a0c28');
const JADE = stone('#d8ffe6', '#3fd09a', '#12806a', '#0a4a48');
const AMETHYST = stone('#ffe0ff', '#c07aff', '#6a34c8', '#341a80', '#ff9df0');
const AQUAMARINE = stone('#e6ffff', '#5ad8ff', '#1c7ad0', '#123a8a', '#7ff0ff');
const STEEL = stone('#f0f8ff', '#9ab4d0', '#50688c', '#26344e', '#ffb84a');

const IRON = skinOf('#7a8494');
const OAK = skinOf('#a8642c');
const ROYAL = skinOf('#8a4ae0');
const CRIMSON = skinOf('#d8343c');

/**
 * Each hoop is drawn twice, 9 wide in the edge colour and then 5 wide in the lighter one, which
 * leaves a rim of 2 on either side.
 */
const barrel = (): Picture =>
  drawing(
    [84, 104],
    shell(
      'M-30-48H30Q48 0 30 48H-30Q-48 0-30-48Z',
      OAK,
      line('M-14-50Q-22 0-14 50M14-50Q22 0 14 50', `${OAK.edge}66`, 2.4),
    ),
    [-30, 28]
      .map(
        y => line(`M-38 ${y}Q0 ${y + 10} 38 ${y}`, IRON.edge, 9) + line(`M-38 ${y}Q0 ${y + 10} 38 ${y}`, IRON.flank, 5),
      )
      .join(''),
  );

/** Its foot goes down into the sand. */
const shore = (...things: Layer[]): Picture =>
  clip(canvas(SIZE, ...things), rect(SIZE, ['#fff', '#fff 0.93', '#fff0']));
/**
 * The boulder's foot ends 6 below the floor, so that no gap shows under it.
 */
const rock = (width: number, height: number, x: number, color = '#5f7ea8'): Picture =>
  boulder([width, height], color, { at: [x, FLOOR + height / 2 - 6] });

/**
 * Layers are listed from back to front, so a chest named after a hoard stands before it. A
 * negative last argument of `standing` raises instead of sinking: the palace chest gets -18 and
 * rests 18 up, on its coins. `shore` fades the lowest 7 percent, about 16 units, so keep details
 * above that.
 */
const SHORES: Record<string, Picture> = {
  // The newcomers' finds
  shells: shore(
    rock(150, 66, -110),
    coral('anemone', 96, '#ff8fb8', { at: [-130, FLOOR + 84] }),
    rock(120, 46, 96, '#7a8fb0'),
    thing('spiral-shell', 62, -32, 12),
    thing('star', 44, 46, 18),
    thing('oyster', 60, 124, -6, 8),
  ),
  // A wreck and its gold
  wreck: shore(
    emblem('anchor', 150, { fill: ['#a8bcd0', '#4a5c78'], edge: '#22304a', at: [-140, FLOOR + 62], rotate: 24 }),
    standing(barrel(), 86, -58, -16, 10),
    hoard(30, 250, 46),
    standing(chest(OAK, 1), 112, 20, 6),
    thing('amphora', 74, 128, 58),
  ),
  // Crystals that shine by themselves
  crystals: shore(
    stones(cluster(-110, 0, 0.56, AMETHYST)),
    stones(cluster(130, 0, 0.36, AQUAMARINE)),
    hoard(20, 300, 50),
    standing(chest(IRON, 2), 118, 22, -5),
    thing('gem-stone', 42, -64, -16),
    thing('gem-stone', 34, 104, 20),
  ),
  // The gate of a palace, and all that lay behind it
  palace: shore(
    stones(pagoda(-140, 0, 0.42, 2, LACQUER) + pagoda(150, 0, 0.34, 2, LACQUER)),
    hoard(0, 400, 84),
    standing(chest(ROYAL, 3), 132, 6, 0, -18),
    thing('crown', 56, -86, -18, 22),
    thing('trophy', 62, 94, 16, 16),
    thing('gem-stone', 40, -142, 12),
    thing('ring', 42, 148, -20),
  ),
  // The dragon king's jade
  jade: shore(
    stones(pagoda(-130, 0, 0.42, 2, JADE) + column(120, -150, 4, JADE, 26) + column(176, -90, 4, JADE, 26, true)),
    hoard(10, 300, 54),
    standing(chest(IRON, 2), 112, 40, 5),
    thing('oyster', 72, -60, -8, 10),
  ),
  // Where the fire bird was hatched
  nest: shore(
    stones(column(-150, -170, 4, LACQUER, 30) + column(160, -120, 4, LACQUER, 30, true)),
    thing('fire', 84, -150, 0, 166),
    hoard(0, 340, 66),
    standing(chest(CRIMSON, 3), 120, 52, 8, -6),
    thing('egg', 70, -54, -14, 26),
    thing('feather', 70, -96, 20, 30),
  ),
  // The arms of the gods
  arms: shore(
    stones(column(-150, -160, 4, MARBLE, 34) + column(150, -96, 4, MARBLE, 34, true)),
    hoard(0, 300, 52),
    thing('crossed-swords', 112, -64, 0, 18),
    thing('shield', 92, 40, 14, 14),
    thing('trident-emblem', 76, 110, 18, 10),
  ),
  // The season's prizes
  prizes: shore(
    hoard(0, 320, 58),
    thing('trophy', 112, -54, -10, 26),
    thing('sports-medal', 72, 34, 14, 22),
    standing(chest(ROYAL, 2), 108, 112, 8),
    thing('military-medal', 58, -130, -16),
  ),
  // What the giants of steel have lost
  scrap: shore(
    stones(gear(-120, -58, 62, STEEL) + gear(-30, -26, 34, STEEL)),
    rock(150, 50, 120, '#56687f'),
    thing('satellite-antenna', 96, 126, 12, 26),
    thing('nut-and-bolt', 58, 34, -20),
    thing('battery', 56, 70, 24),
    thing('gear', 52, -176, 10),
  ),
  // The fair's stalls
  fair: shore(
    thing('circus-tent', 150, -104, -4),
    hoard(40, 280, 56),
    thing('drum', 78, 16, -8, 18),
    thing('wrapped-gift', 72, 92, 10, 10),
    thing('carousel-horse', 96, 156, 6, 4),
  ),
};

/**
 * The keys become the last part of the picture paths, so renaming one also changes the path under
 * which it is loaded.
 */
export default oneByOne(under('/fish/game/shore/', SHORES));
