/*
 * Pairs prop ids with their backpack icons. The small helpers here cover pairs of props that
 * differ just in colour or text, while the shared shapes come from `looks`. The finished table
 * goes through `propIcons`, which files it under the icon folder.
 */
import { adjust, emblem, emoji, fromTable, glow, icon, layers, type ToneName } from '@game/assets/art';
import { PropId } from '@game/common/data/props';
import { card, missile, MISSILE_LOOKS, propIcons, shiny } from './looks';

const lamp = (tone: ToneName) => shiny(emblem('magic-lamp', 88, { tone }));

/**
 * The glow is the first layer, so it lies behind the bolt. `hue` turns the emoji's own colour: 0
 * leaves it as it is for x2, and 250 shifts it for x4 to go with the purple glow.
 */
const fury = (color: string, hue: number, text: string) =>
  icon(layers(glow(90, color), emoji('high-voltage', 84, { hue, outline: '#ffffff' })), text);

const coin = (x: number, y: number) => emoji('coin', 56, { at: [x, y] });

/**
 * The missiles are spread in from `MISSILE_LOOKS`, so one added to that table gets its icon
 * without an entry here. Object keys arrive as strings, hence `Number(id)`.
 */
export default propIcons({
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
  ...fromTable(MISSILE_LOOKS, (_, id) => icon(adjust(missile(Number(id)), { rotate: -40, at: [3, 4] }))),
  [PropId.CRYSTAL]: card('pink', 'gem-stone', '礼券'),
  [PropId.GIFT_COUPON]: card('red', 'wrapped-gift', '礼券'),
  [PropId.DOUBLE_LASER]: fury('#ff9d2e', 0, 'x2'),
  [PropId.LUCKY_CHEST]: shiny(emblem('chest', 86, { tone: 'orange' })),
  [PropId.FOURFOLD_LASER]: fury('#c06bff', 250, 'x4'),
});
