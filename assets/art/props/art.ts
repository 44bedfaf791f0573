import { adjust, emblem, emoji, glow, icon, layers, path, plate, rect, sparkle, tones, under } from '@game/assets/art';
import type { Picture, ToneName } from '@game/assets/art';
import { PropId } from '@game/common/data/props';

const shiny = (picture: Picture) => icon(layers(picture, sparkle(26, '#fff', { at: [26, 26] })));

const card = (tone: ToneName, glyph: string, text: string) =>
  icon(
    adjust(layers(plate([84, 62], tone, { corner: 10 }), emoji(glyph, 42, { at: [0, 5], shadow: 1.5 })), {
      rotate: 10,
      at: [0, 4],
    }),
    text,
  );

function missile(tone: ToneName, glyph = 'star'): Picture {
  const { rim, top, bottom, edge } = tones[tone];
  const metal = { across: [bottom, `${rim} 0.3`, `${top} 0.5`, bottom] };
  const size = [60, 96] as const;
  const shell = layers(
    path(size, 'M19 62 5 78V93L30 83 55 93V78L41 62Z', [top, bottom], { stroke: edge }),
    path(size, 'M30 2C54 20 54 52 41 80H19C6 52 6 20 30 2Z', metal, { stroke: edge }),
    path(
      size,
      'M30 2Q42 11 46 26 30 32 14 26 18 11 30 2Z',
      { across: ['#c22', '#ff9a9a 0.35', '#b11'] },
      { stroke: edge },
    ),
    rect([28, 8], metal, { corner: 3, stroke: edge, at: [0, -31] }),
    emoji(glyph, 26, { at: [0, -2], outline: edge }),
  );
  return icon(adjust(shell, { rotate: -40 }));
}

const lamp = (tone: ToneName) => shiny(emblem('magic-lamp', 88, { tone }));

const fury = (color: string, hue: number, text: string) =>
  icon(layers(glow(90, color), emoji('high-voltage', 84, { hue, outline: '#ffffff' })), text);

const coin = (x: number, y: number) => emoji('coin', 56, { at: [x, y], outline: '#b9690c' });

export default under('/fish/bag/icon/', {
  [PropId.SCORE]: shiny(layers(coin(-17, -13), coin(17, -13), coin(0, 13))),
  '-2': icon('military-medal'),
  '-4': icon('glowing-star'),
  Icon_99: icon('wrapped-gift'),
  [PropId.DIAMOND]: shiny(emoji('gem-stone', 92, { hue: -75, saturate: 1.3, brightness: 1.1 })),
  [PropId.TICKET]: icon(emoji('admission-tickets', 84, { rotate: 12 })),
  [PropId.SPAR]: shiny(emblem('crystal-cluster', 86, { tone: 'purple' })),
  [PropId.HOUSE_CARD]: card('teal', 'house', '房卡'),
  [PropId.HAMMER]: icon('hammer'),
  [PropId.TREASURE_CARD]: card('purple', 'crown', '夺宝'),
  [PropId.MATCH_CARD]: card('blue', 'trophy', '参赛'),
  [PropId.MONTH_CARD]: card('orange', 'crescent-moon', '月卡'),
  [PropId.TRIAL_MONTH_CARD]: card('silver', 'crescent-moon', '体验'),
  [PropId.WEEK_CARD]: card('go', 'spiral-calendar', '周卡'),
  [PropId.LOCK]: icon('bullseye'),
  [PropId.FREEZE]: icon(emoji('snowflake', 82, { outline: '#ffffff' })),
  [PropId.QUICK_BULLET]: icon('rocket'),
  [PropId.LAMP]: lamp('gold'),
  [PropId.ADVANCED_LAMP]: lamp('purple'),
  [PropId.BRASS_MISSILE]: missile('bronze'),
  [PropId.SILVER_MISSILE]: missile('silver'),
  [PropId.GOLD_MISSILE]: missile('gold'),
  [PropId.PLATINUM_MISSILE]: missile('blue', 'gem-stone'),
  [PropId.NUCLEAR_MISSILE]: missile('navy', 'radioactive'),
  [PropId.ROSEFINCH_MISSILE]: missile('red', 'fire'),
  [PropId.CRYSTAL]: card('pink', 'gem-stone', '礼券'),
  [PropId.GIFT_COUPON]: card('red', 'wrapped-gift', '礼券'),
  [PropId.DOUBLE_LASER]: fury('#ff9d2e', 0, 'x2'),
  [PropId.LUCKY_CHEST]: shiny(emblem('chest', 86, { tone: 'orange' })),
  [PropId.FOURFOLD_LASER]: fury('#c06bff', 250, 'x4'),
});
