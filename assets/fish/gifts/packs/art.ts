import { emoji, layers, lettering, sparkle, adjust, under } from '@game/assets/art';

type Place = [x: number, y: number];

const HEAP: Place[] = [
  [-70, -62],
  [70, -62],
  [-96, -86],
  [96, -86],
  [-52, -92],
  [52, -92],
  [0, -98],
];
const GLINTS: Place[] = [
  [-92, 70],
  [98, 40],
];

/** A glyph that stands in a heap of treasure. */
const hero = (glyph: string, treasure: string) =>
  layers(
    emoji(glyph, 200, { at: [0, 10] }),
    ...HEAP.map(at => emoji(treasure, 58, { at, shadow: 2 })),
    ...GLINTS.map(at => adjust(sparkle(44, '#ffffff'), { at })),
  );

const packs = under('/fish/gifts/packs/', {
  yuan: lettering('¥', 34, { tone: 'gold' }),
  exp: lettering('经验', 30, { tone: 'gold' }),
  claimed: lettering('已领取', 30, { tone: 'go', rotate: 12, shadow: 2 }),
  clock: emoji('alarm-clock', 60, { shadow: 2 }),
  goodLuck: hero('red-envelope', 'coin'),
  seaGod: hero('trident-emblem', 'gem-stone'),
  daily: hero('shortcake', 'coin'),
});

export default {
  ...packs,
  ...under('/fish/payGift/', {
    'assistance/res/libao1': hero('purse', 'coin'),
    'assistance/res/libao2': hero('money-bag', 'coin'),
    'assistance/res/libao3': hero('crown', 'gem-stone'),
    'bankruptcy/res/06': hero('ring-buoy', 'coin'),
  }),
};
