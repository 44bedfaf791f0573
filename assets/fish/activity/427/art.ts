/*
 * Gathers the pictures of the league event into one record, keyed by picture path. Shared colours
 * and small builders come first, and the export joins their results with the shapes from drawings.
 * The event's own keys sit under the look prefix, by which the pages name their sprites, so a key
 * renamed here must be renamed there too.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  circle,
  clip,
  emblem,
  emoji,
  eventIcon,
  eventLook,
  icon,
  layers,
  lettering,
  medallion,
  numbered,
  oneByOne,
  ownSheet,
  type Picture,
  rect,
  sliced,
  type Tone,
  tones,
  under,
} from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { layersOf, portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/league';
import { netPocket } from '../kit/netPocket';
import * as draw from './drawings';
import { look, SUPPLY_TABS } from './parts/look';

const FRAME: Tone = { top: '#8a68e8', bottom: '#3a2490', rim: '#ffe2a0', edge: '#1e1058', ink: '#ffffff' };
const LETTERS = { fill: ['#fffbe0', '#ffd860', '#ff9a3a'], edge: '#3a1880' };

/**
 * The position is the stage number: stage/N names the stage whose sign is badge/N, so the order
 * must match the badges.
 */
const STAGES = ['未入阶', '金丹', '元婴', '化神', '大乘', '金仙'];
/**
 * First the name lettered for goodsName/N, then the emoji drawn for goods/N.
 */
const SHOP_GOODS = [
  ['每日福利', 'red-envelope'],
  ['聚气礼包', 'amphora'],
  ['凝神礼包', 'crystal-ball'],
  ['飞升礼包', 'dragon'],
];

const words = (text: string, size: number) => lettering(text, size, LETTERS);
/**
 * The margins stay fixed while the rest grows with side: 128 gives a canvas of 148 by 158 and
 * letters of 38.4, and 170 gives 190 by 200 and letters of 51.
 */
const door = (sign: Picture, text: string, side = 128) =>
  canvas(
    [side + 20, side + 30],
    adjust(medallion(sign, side, 'purple'), { at: [0, 12] }),
    adjust(words(text, side * 0.3), { at: [0, -side * 0.42] }),
  );

/**
 * The index keeps the figures' names apart, because the export merges these sheets into one
 * object, where an equal key would replace an earlier one.
 */
const roles = draw.ASSISTANTS.map((figure, index) => ownSheet(`role${index}`, layersOf(`role/${index}`, figure)));

/**
 * The portrait is cut to a circle of 80 on a disc of 84, so a ring 2 wide shows around it.
 */
const avatar = (index: number) =>
  layers(
    circle(84, [FRAME.rim, FRAME.top], { stroke: FRAME.bottom, strokeWidth: 3 }),
    clip(canvas(80, adjust(portrait(draw.ASSISTANTS[index]), { scale: 0.55, at: [0, -28] })), circle(80, '#fff')),
  );

/**
 * The tab and chosenTab pictures share words and size and differ only in colour, so choosing a tab
 * does not shift its letters. The slice of 20 on night exceeds its corner of 18, which keeps the
 * rounding out of the stretched middle.
 */
export default {
  ...eventLook(look, {
    title: '修仙联赛',
    letters: LETTERS,
    backdrop: draw.peaks(BACKDROP_SIZE),
    frame: FRAME,
    paper: '#f4eeff',
    figure: portrait(draw.ASSISTANTS[0]),
    token: draw.jadeDisc(),
  }),
  ...propIcons({
    [props.JADE.id]: icon(draw.jadeDisc()),
    [props.WRIT.id]: icon(draw.writ()),
    [props.BALL.id]: icon(draw.kickBall()),
    [props.SUPPLY_EXP.id]: icon(draw.expGourd()),
  }),
  ...under(`${look}/`, {
    ...oneByOne({
      'resources/common/entrance/icon_90_z': icon(draw.expGourd()),
      'resources/common/propicon/icon_465': icon(draw.trialSeal()),
      battleIcon: eventIcon({ title: '争霸榜', letters: LETTERS, frame: FRAME, figure: draw.crossedSwords() }, 88),
    }),
    'door/assistant': door(avatar(1), '助理'),
    'door/merit': door(draw.badge(4), '战阶'),
    'door/trials': door(draw.trialSeal(), '试炼'),
    'door/supply': door(draw.expGourd(), '补给'),
    'door/shop': door(emoji('money-bag', 96), '商店'),
    'door/battle': door(draw.crossedSwords(), '争霸', 170),
    terrace: draw.terrace(),
    ...Object.assign({}, ...roles),
    ...under('avatar/', numbered(0, 2, avatar)),
    ...under('badge/', numbered(0, 5, draw.badge)),
    ...under(
      'stage/',
      numbered(0, 5, stage => words(STAGES[stage], 36)),
    ),
    ...under(
      'goodsName/',
      numbered(0, 3, index => words(SHOP_GOODS[index][0], 28)),
    ),
    ...under(
      'goods/',
      numbered(0, 3, index => emoji(SHOP_GOODS[index][1], 104)),
    ),
    ...under(
      'tab/',
      numbered(0, 5, index => lettering(SUPPLY_TABS[index], 27, { fill: '#e8dcff', edge: FRAME.edge })),
    ),
    ...under(
      'chosenTab/',
      numbered(0, 5, index => lettering(SUPPLY_TABS[index], 27, { fill: '#ffffff', edge: tones.gold.ink })),
    ),
    throne: draw.throne(),
    nobody: layers(circle(64, '#5a1828'), emblem('meditation', 46, { fill: '#c88a90', edge: '#5a1828' })),
    crown: emoji('crown', 56),
    battleTitle: words('联赛争霸', 58),
    assistantTitle: words('联赛助理', 52),
    night: sliced(rect(64, ['#3a2490ee', '#22125eee'], { corner: 18, stroke: '#b8a0ff' }), 20),
    pitch: clip(draw.pitch(), rect([570, 296], '#fff', { corner: 18 })),
    line: rect(12, '#ffd040', { corner: 0 }),
    ball: draw.kickBall(),
    keeper: adjust(draw.keeper(), { scale: 0.5 }),
    netPocket: netPocket(14, 38),
    writ: draw.writ(),
    poolCell: layers(
      rect(84, ['#ff7a5c', '#c62a22'], { corner: 14, stroke: '#ffe680', strokeWidth: 4 }),
      words('奖池', 32),
    ),
  }),
};
