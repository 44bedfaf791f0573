import { emoji, layers, lettering, sparkle, adjust, type Picture, under } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { skinOf } from '@game/assets/fish/fish/drawings/pen';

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
const hero = (glyph: string | Picture, treasure: string) =>
  layers(
    adjust(typeof glyph === 'string' ? emoji(glyph, 200) : glyph, { at: [0, 10] }),
    ...HEAP.map(at => emoji(treasure, 58, { at, shadow: 2 })),
    ...GLINTS.map(at => adjust(sparkle(44, '#ffffff'), { at })),
  );

const packs = under('/fish/gifts/packs/', {
  yuan: lettering('¥', 34, { tone: 'gold' }),
  exp: lettering('经验', 30, { tone: 'gold' }),
  claimed: lettering('已领取', 30, { tone: 'go', rotate: 12, shadow: 2 }),
  autoFire: layers(emoji('bullseye', 64, { shadow: 2 }), lettering('自动', 24, { tone: 'gold', at: [0, 14] })),
  clock: emoji('alarm-clock', 60, { shadow: 2 }),
  goodLuck: hero('red-envelope', 'coin'),
  firstCharge: hero(adjust(chest(skinOf('#e23a3c'), 3), { scale: 1.6 }), 'coin'),
  weekCard: hero('glowing-star', 'coin'),
  monthCard: hero('crescent-moon', 'gem-stone'),
  newcomer: hero('sailboat', 'coin'),
  treasure: hero('desert-island', 'gem-stone'),
  claimToday: lettering('宝藏已经送达', 48, { tone: 'gold' }),
  claimTomorrow: lettering('明日登录即领', 48, { tone: 'gold' }),
  sale: hero('shopping-bags', 'coin'),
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
