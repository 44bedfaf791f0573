/*
 * Draws the pictures that the gift pages load by path and exports them as one map. `hero` makes
 * most of them by layering a glyph, a heap of treasure and two sparkles, while maidenVoyage builds
 * a ship from the same two lists of places. `under` sets the path in front of the keys, once for
 * each of the two groups.
 */
import { emoji, layers, lettering, sparkle, adjust, type Picture, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { cadet } from '@game/assets/fish/activity/247/drawings';
import { drawing, gem, line, shape, skinOf, solid } from '@game/assets/fish/fish/drawings/pen';

type Place = [x: number, y: number];

/**
 * Places around the foot of the glyph, with y growing upwards. maidenVoyage spreads and lowers
 * them to suit the hull: [-70, -62] becomes [-77, -94].
 */
const HEAP: Place[] = [
  [-70, -62],
  [70, -62],
  [-96, -86],
  [96, -86],
  [-52, -92],
  [52, -92],
  [0, -98],
];
/**
 * maidenVoyage moves these outwards and up, clear of the sails: [-92, 70] becomes [-110.4, 110].
 */
const GLINTS: Place[] = [
  [-92, 70],
  [98, 40],
];

/** A glyph that stands in a heap of treasure. */
const hero = (glyph: string | Picture, treasure: string) =>
  layers(
    adjust(typeof glyph === 'string' ? emoji(glyph, 200) : glyph, { at: [0, 10] }),
    ...HEAP.map(at => emoji(treasure, 58, { at, shadow: 2 })),
    ...GLINTS.map(at => adjust(sparkle(44, '#ffffff'), { at })),
  );

const CREAM = ['#ffffff', '#ffe9bd'];
/**
 * In path coordinates y grows downwards, unlike in HEAP, so the rim at 44 lies above the keel at
 * 116.
 */
const HULL = 'M-124 44Q0 76 124 44Q112 104 76 116H-76Q-112 104-124 44Z';

/** The penguin chick sets sail for the first time. */
const maidenVoyage = (): Picture =>
  layers(
    drawing(
      [270, 300],
      line('M-6-138V70', '#8a4f1c', 9),
      solid(
        'M8-132Q104-70 112 30Q60 44 8 34Z',
        CREAM,
        '#7a441c',
        shape('M8-66Q60-58 92-42L104-8Q60-22 8-26Z', '#ff7a6c'),
      ),
      solid('M-18-112Q-96-52-104 24Q-60 38-18 30Z', CREAM, '#7a441c'),
      solid('M-6-146L-50-134L-6-120Z', ['#ff8f7c', '#e0302e'], '#7a1c14'),
    ),
    adjust(cadet(), { scale: 0.66, at: [0, 2] }),
    drawing(
      [270, 300],
      solid(HULL, ['#ff8f6c', '#c8302e'], '#7a1c14', line('M-124 58Q0 92 124 58', '#fff0d8', 12)),
      gem(0, 96, 9, '#ffc21a'),
    ),
    ...HEAP.map(([x, y]) => emoji('coin', 52, { at: [x * 1.1, y - 32], shadow: 2 })),
    ...GLINTS.map(([x, y]) => adjust(sparkle(44, '#ffffff'), { at: [x * 1.2, y + 40] })),
  );

/**
 * Pages ask for these pictures by strings, some of them put together from parts, such as
 * `${card}Card`. Renaming a key therefore means changing those strings as well.
 */
const packs = under('/fish/gifts/packs/', {
  yuan: lettering('¥', 34, { tone: 'gold' }),
  exp: lettering('经验', 30, { tone: 'gold' }),
  claimed: lettering('已领取', 30, { tone: 'go', rotate: 12, shadow: 2 }),
  clock: emoji('alarm-clock', 60, { shadow: 2 }),
  goodLuck: hero('red-envelope', 'coin'),
  firstCharge: hero(adjust(chest(skinOf('#e23a3c'), 3), { scale: 1.6 }), 'coin'),
  weekCard: hero('glowing-star', 'coin'),
  monthCard: hero('crescent-moon', 'gem-stone'),
  newcomer: maidenVoyage(),
  treasure: hero('desert-island', 'gem-stone'),
  claimToday: lettering('宝藏已经送达', 48, { tone: 'gold' }),
  claimTomorrow: lettering('明日登录即领', 48, { tone: 'gold' }),
  sale: hero('shopping-bags', 'coin'),
});

/**
 * The second group serves paths outside the packs folder, and its keys hold the rest of the path,
 * slashes included.
 */
export default {
  ...packs,
  ...under('/fish/payGift/', {
    'assistance/res/libao1': hero('purse', 'coin'),
    'assistance/res/libao2': hero('money-bag', 'coin'),
    'assistance/res/libao3': hero('crown', 'gem-stone'),
    'bankruptcy/res/06': hero('ring-buoy', 'coin'),
  }),
};
