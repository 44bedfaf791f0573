/*
 * Draws the centre's pages that have their own play, along with their claim buttons, step icons
 * and prop icons, as one map from asset path to picture. Rows in the first table become list pages
 * through boardArt, and rows in the second become posters through posterArt. Two variants, for
 * types 17 and 106, are drawn under paths of their own or renamed, so that they sit beside the
 * ordinary pictures of those types.
 */
import { type Art, canvas, captioned, emoji, ownSheet, plate, rect, sliced, under, unplated } from '@game/assets/art';
import { colors, icon, layers, type ToneName } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { anglerfish, clownfish } from '@game/assets/fish/fish/drawings/reefFish';
import { goldenShark } from '@game/assets/fish/fish/drawings/hunters';
import { at, drawing } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/activity217';
import { ANIMALS, molehill } from '../../224/game/drawings';
import { CLAIM_SIZE } from '../measures';
import { boardArt, heroIcon, type Look, type Poster, posterArt, stamp } from '../pageArt';

/** The rarest of those that rise from the holes. */
const moleKing = () => drawing([270, 250], at([0, -8], ANIMALS[ANIMALS.length - 1]), at([0, 92, 0.94, 12], molehill));

/** The pages with a play of their own, by activity type. */
const BOARDS: Record<number, Look> = {
  7: ['累计充值', '#d9452e', 97, 'money-bag', 'coin'],
  8: ['每日充值', '#e07a1c', 170, 'sun', 'coin'],
  16: ['VIP福利', '#6a3cc0', 91, 'crown', 'gem-stone'],
  17: ['每日鱼分', '#1690c8', goldenShark, 'fishing-pole', 'tropical-fish'],
  116: ['鱼类收集', '#139a94', clownfish, 'open-book', 'fish'],
  117: ['天天领豆', '#58a82c', 129, 'spiral-calendar', 'coin'],
  207: ['登录有礼', '#e0609c', 114, 'wrapped-gift', 'cherry-blossom'],
  210: ['红包雨', '#c8202e', 210, 'red-envelope', 'red-envelope'],
  212: ['充值签到', '#2f62c8', 216, 'tear-off-calendar', 'glowing-star'],
  227: ['鱼分累计', '#33479e', anglerfish, 'trophy', 'star'],
};

/**
 * These rows begin with a scene, which the rows above lack, so a row can't move between the tables
 * unchanged. Keep each type in one table only: both write the same button and band paths, and the
 * poster would win.
 */
const POSTERS: Record<number, Poster> = {
  105: ['fair', '节日礼包', '#e2472f', 213, 'party-popper', 'balloon'],
  106: ['palace', '龙宫夺宝', '#1a6fb8', 201, 'crystal-ball', 'gem-stone'],
  111: ['heaven', '礼包码', '#8a55d8', 112, 'admission-tickets', 'wrapped-gift'],
  208: ['fair', '千鱼大礼', '#0f9fb0', 94, 'package', 'tropical-fish'],
  209: ['fair', '炫炮有礼', '#3b4fa8', 95, 'camera-with-flash', 'sparkles'],
  217: ['reef', '海底寻宝', '#0e7f8c', 191, 'world-map', 'spiral-shell'],
  224: ['meadow', '敲敲乐', '#7aa824', moleKing, 'hammer', 'collision'],
  229: ['town', '大派送', '#e88a1a', 189, 'delivery-truck', 'wrapped-gift'],
};

/**
 * Draws type 17 with the title, colour and hero of 227, and keeps only the two list buttons. They
 * are renamed with _qq below, because the row for 17 already fills the plain paths. The keys must
 * match what boardArt returns, or these are undefined.
 */
const { '/fish/activity/res/normal_17': normal17, '/fish/activity/res/select_17': select17 } = boardArt(
  17,
  BOARDS[227],
);
/**
 * The type here is a string with a slash, so the page lands in /fish/activity/106/settled/poster/,
 * apart from the poster of 106 itself.
 */
const settled = posterArt('106/settled', ['palace', '夺宝不停', '#31467e', 76, 'sports-medal', 'star']);

/**
 * The slice margin of 20 must stay above the corner radius of 18, so that stretching affects only
 * the straight middle and not the rounded corners.
 */
const waveGround = (fill: string[], stroke: string) =>
  sliced(rect(64, fill, { corner: 18, stroke, strokeWidth: 3 }), 20);
/**
 * A glyph of 56 on a plate of 76 leaves about 10 free on each side.
 */
const box = (tone: ToneName, glyph: string) =>
  layers(plate(76, tone, { corner: 22 }), emoji(glyph, 56, { shadow: 2, at: [0, 3] }));

/**
 * Later sources win where paths are equal, so the tables' pictures would replace a literal entry
 * of the same path. From the settled poster, the filter lets through only the paths with /poster/;
 * its two buttons come in separately, as normal1_106 and select1_106.
 */
export default Object.assign(
  {
    ...under('/fish/activity/res/', {
      normal_17_qq: normal17,
      select_17_qq: select17,
      normal1_106: settled['/fish/activity/res/normal_106/settled'],
      select1_106: settled['/fish/activity/res/select_106/settled'],
    }),
    ...Object.fromEntries(Object.entries(settled).filter(([path]) => path.includes('/poster/'))),
    ...ownSheet(
      'claims',
      under('/fish/activity/', {
        'commonRes/act17_btn-lq01': captioned('领取', CLAIM_SIZE, 'go'),
        'commonRes/act17_btn-lq02': unplated('未达成', CLAIM_SIZE, 'picture'),
        'commonRes/act17_btn-ylq': canvas(CLAIM_SIZE, stamp('已领取', colors.bad)),
        '208/lq': captioned('领取大礼', [220, 72], 'go'),
        '208/wdc': unplated('未达成', [220, 72], 'picture'),
        '208/ylq': unplated('已领取', [220, 72], 'picture'),
        '116/box1': box('silver', 'wrapped-gift'),
        '116/box2': box('gold', 'wrapped-gift'),
        '116/box3': box('grey', 'package'),
        '210/t1': waveGround(['#eceff2', '#cdd3da'], '#aab2bc'),
        '210/t2': waveGround(['#fdfbff', '#e4defa'], '#b8aaf0'),
        '210/t3': waveGround(['#fff8d0', '#ffd76a'], '#ff9a1c'),
        '210/s1': waveGround(['#c6ccd4', '#dfe3e8'], '#aab2bc'),
        '210/s2': waveGround(['#d8ceff', '#f2eeff'], '#b8aaf0'),
        '210/s3': waveGround(['#fff0c0', '#ffffff'], '#ff9a1c'),
        '210/packet': emoji('red-envelope', 48, { rotate: 12, shadow: 2 }),
      }),
    ),
    ...ownSheet(
      'steps',
      under('/fish/activity/centre/steps/', {
        pay: icon('credit-card', '', 124),
        makeUp: icon('tear-off-calendar', '', 124),
        prize: icon('trophy', '', 124),
        clock: icon('alarm-clock', '', 124),
        fish: icon('fishing-pole', '', 124),
        packet: icon('red-envelope', '', 124),
      }),
    ),
    ...propIcons({
      [props.PEARL.id]: shiny(emoji('crystal-ball', 80)),
      [props.CONCH.id]: icon('spiral-shell'),
      [props.CORAL.id]: icon('coral'),
      [props.STARFISH.id]: icon(emoji('star', 80, { hue: -32, rotate: 14 })),
    }),
  },
  ...Object.entries(BOARDS).map(([type, look]) => boardArt(type, look)),
  ...Object.entries(POSTERS).map(([type, look]) => posterArt(type, look)),
  ...[224, 229].map(type => {
    // Drops the scene, since heroIcon expects the title first: 224 goes from 'meadow', '敲敲乐', … to
    // '敲敲乐', '#7aa824', and so on. The last glyph stays in the list but heroIcon doesn't read it.
    const [, ...look] = POSTERS[type];
    // Gives these two types a side icon in addition to their button in the centre's list, with the
    // same hero and thing as on the poster.
    return heroIcon(type, look);
  }),
) as Art;
