/*
 * Draws the pictures for the VIP gift view and its entrance button, keyed by the paths under which
 * the prefabs ask for them.
 */
import {
  emblem,
  emoji,
  layers,
  lettering,
  medallion,
  numbered,
  ownSheet,
  sideButton,
  sparkle,
  under,
} from '@game/assets/art';

const FOLDER = 'fish/vipDailyGift/res/';
/**
 * The position in this list becomes the number in the picture name, plan0 to plan4. The plan row
 * lists those numbers by hand, so a sixth mark needs a sixth entry there.
 */
const PLAN_MARKS = [
  ['blue', 'star'],
  ['teal', 'tropical-fish'],
  ['orange', 'fire'],
  ['purple', 'money-bag'],
  ['red', 'gem-stone'],
] as const;

export default {
  ...ownSheet(
    'entrance',
    under(FOLDER, {
      entrance: sideButton(
        layers(emoji('wrapped-gift', 36, { hue: 230 }), emoji('crown', 24, { at: [-8, 16], rotate: 18 })),
        ' ',
        'pink',
      ),
    }),
  ),
  ...under(FOLDER, {
    crest: layers(
      emblem('feathered-wing', 110, { tone: 'gold', at: [66, -4] }),
      emblem('feathered-wing', 110, { tone: 'gold', at: [-66, -4], flip: true }),
      medallion('crown', 128, 'purple'),
      sparkle(30, '#fff', { at: [44, 50] }),
    ),
    tooLow: lettering('VIP等级不足', 22, { edge: '#4b5563' }),
    blank: lettering(' ', 22),
  }),
  ...under(
    `${FOLDER}plan`,
    numbered(0, PLAN_MARKS.length - 1, mark => medallion(PLAN_MARKS[mark][1], 76, PLAN_MARKS[mark][0])),
  ),
};
