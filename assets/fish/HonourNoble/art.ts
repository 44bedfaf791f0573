/*
 * Makes the pictures of the noble ranks' views and exports them as one map from path to drawing.
 * The rank tables are turned into name and picture pairs first, then into objects placed under the
 * folder, some of them grouped into sheets of their own. Most rank pictures take their tone from
 * BADGES, so a rank's badge, name and title match.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  circle,
  emblem,
  emoji,
  icon,
  layers,
  lettering,
  medallion,
  ownSheet,
  plate,
  rect,
  sliced,
  under,
} from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { HEADS } from '@game/common/data/heads';
import { NO_HEAD, NOBLE_HEADS, NOBLE_NAMES } from '@game/common/data/nobles';
import { props } from '@game/common/props/nobles';
import { king, knight, throneHall, viscount } from './drawings';

const FOLDER = 'fish/HonourNoble/image/';

/** By rank. */
const BADGES = [
  ['grey', 'chess-pawn'],
  ['teal', 'chess-knight'],
  ['blue', 'fleur-de-lys'],
  ['purple', 'chess-rook'],
  ['pink', 'queen-crown'],
  ['orange', 'crown'],
  ['red', 'imperial-crown'],
] as const;

/**
 * The index is the rank, so the first entry becomes "icon0". Inserting a badge in the middle would
 * renumber those after it.
 */
const badges = BADGES.map(([tone, glyph], rank) => [
  `icon${rank}`,
  medallion(emblem(glyph, 44, { tone: 'gold' }), 72, tone),
]);
const names = BADGES.map(([tone], rank) => [`lv${rank}`, lettering(NOBLE_NAMES[rank], 30, { tone })]);
/**
 * The slice drops rank 0 after the names are made, so the rest keep their numbers and the first
 * one left is "title_lv1".
 */
const titles = BADGES.map(([tone], rank) => [
  `title_lv${rank}`,
  lettering(`${NOBLE_NAMES[rank]}特权`, 28, { tone }),
]).slice(1);
/**
 * NO_HEAD stands for no picture and is filtered out before HEADS is read.
 */
const heads = NOBLE_HEADS.filter(id => id !== NO_HEAD).map(id => [`head_${id}`, medallion(HEADS[id][0], 96, 'purple')]);

/**
 * Makes four pictures per tab, so "goods" yields goodsIcon, goodsIconChosen, goodsTitle and
 * goodsTitleChosen. The unchosen icon is paler, and the chosen title gets a brown edge.
 */
const optionTab = (name: string, text: string, glyph: string) => ({
  [`${name}Icon`]: emoji(glyph, 34, { saturate: 0.4 }),
  [`${name}IconChosen`]: emoji(glyph, 34),
  [`${name}Title`]: lettering(text, 24),
  [`${name}TitleChosen`]: lettering(text, 24, { edge: '#7a3b00' }),
});

/**
 * A gold-rimmed plate that can be stretched. The rectangle leaves 4 free at each side of the
 * canvas, so its corners of 26 end at 30, within the 36 kept by the slicing.
 */
const gilded = (fill: string[]) =>
  sliced(canvas(100, rect(92, fill, { corner: 26, stroke: '#ffd866', strokeWidth: 5 })), 36);

/**
 * Everything is spread into one object, so a repeated key would silently replace the earlier
 * picture.
 */
export default {
  ...propIcons({
    [props.HONOUR_MEDAL.id]: shiny(emoji('military-medal', 76)),
    [props.NOBLE_SCORE.id]: icon(medallion(emblem('fleur-de-lys', 44, { tone: 'gold' }), 76, 'purple')),
  }),
  ...ownSheet('badges', under(FOLDER, Object.fromEntries(badges))),
  ...ownSheet('names', under(FOLDER, Object.fromEntries(names))),
  ...ownSheet('heads', under(FOLDER, Object.fromEntries(heads))),
  ...ownSheet(
    'abroad',
    under(FOLDER, {
      velvet: gilded(['#7a44d0', '#3a1a7a']),
      headRing: circle(78, 'none', { stroke: '#ffd866', strokeWidth: 6 }),
      leftWing: emblem('feathered-wing', 96, { tone: 'gold', flip: true }),
      rightWing: emblem('feathered-wing', 96, { tone: 'gold' }),
      unlocked: emoji('unlocked', 38),
      locked: emoji('locked', 38),
    }),
  ),
  ...under(FOLDER, {
    ...Object.fromEntries(titles),
    ...optionTab('goods', '道具', 'gem-stone'),
    ...optionTab('packs', '礼包', 'wrapped-gift'),
    title: layers(
      lettering('荣耀贵族', 42, { tone: 'gold', shadow: 3 }),
      emoji('crown', 34, { at: [-82, 26], rotate: 24 }),
    ),
    cardTitle: lettering('即刻晋升贵族', 46, { tone: 'gold', shadow: 3 }),
    ribbon: plate([160, 40], 'red', { corner: 14, foot: 2 }),
    superGift: emoji('wrapped-gift', 72, { glow: '#ffe680' }),
    hall: throneHall(BACKDROP_SIZE),
    king: adjust(king(), { scale: 0.78 }),
    knight: adjust(knight(), { scale: 0.85 }),
    viscount: adjust(viscount(), { scale: 0.85 }),
  }),
};
