/*
 * Draws the club's pictures: the look of its windows, a prop icon, and three folders of parts,
 * function icons and level rewards. Small helpers give the tiles one shape, and tables of words
 * become lettering pictures by key. Some tiles are built once and placed in two folders under
 * different names, so both places show the same drawing.
 */
import {
  adjust,
  BACKDROP_SIZE,
  canvas,
  colors,
  disc,
  emblem,
  emoji,
  eventLook,
  fromTable,
  layers,
  lettering,
  path,
  type Picture,
  plate,
  rect,
  sliced,
  type Tone,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { seaGod } from '@game/assets/fish/fish/drawings/figures/champions';
import { lionKing } from '@game/assets/fish/fish/drawings/figures/monsters';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { props } from '@game/common/props/club';
import { badge, captain, crest, harbour, portrait } from './drawings';

/**
 * One wood tone for the window frame, the tabs and the edge of the title's letters.
 */
const MAHOGANY: Tone = { top: '#b5653a', bottom: '#5e2a1c', rim: '#ffd98a', edge: '#35150c', ink: '#ffffff' };
/** The captain's coat: titles on light paper. */
const NAVY = '#1c3474';
/**
 * The order counts: the place in this list gives the badge its number and its file name. Bronze
 * becomes hz_1 and red hz_5, so a tone put in the middle would shift the ones after it.
 */
const BADGE_TONES = [tones.bronze, tones.teal, tones.blue, tones.purple, tones.red];

/**
 * The plate of 88 on a canvas of 96 leaves 4 free on each side. The picture sits 2 off the centre
 * and has a shadow.
 */
const tile = (tone: ToneName, picture: Picture) =>
  canvas(96, plate(88, tone, { corner: 22, rim: 3, gloss: 0.12 }), adjust(picture, { at: [0, 2], shadow: 1.5 }));
/**
 * Glyphs are 66 wide on the plate of 88, while the portraits below take 86 and nearly fill it.
 */
const thing = (glyph: string) => emoji(glyph, 66);

/**
 * This and the next three are shared by the function icons and the level rewards, so a change
 * shows in both.
 */
const mall = tile('pink', thing('convenience-store'));
const fishery = tile('blue', thing('fishing-pole'));
const beast = tile('red', portrait(lionKing(), 86));
const worldBoss = tile('purple', portrait(seaGod(), 86));

/**
 * The keys are picture names, and the values are the words drawn on them. These get navy letters
 * with a white edge, for light paper.
 */
const TITLES = {
  top_wz_mrqd: '每日签到',
  top_wz_zsyc: '专属渔场',
  top_wz_gxdsc: '贡献度商城',
  top_wz_boss: '圣兽之战',
  top_wz_fh: '俱乐部红利',
  top_wz_jlbrw: '俱乐部任务',
  wz_jlblt: '俱乐部聊天',
  wz_worldboss: '世界BOSS',
};
/**
 * Words for buttons, in white with the edge of the "go" tone, a little smaller than the titles.
 */
const WORDS = {
  btn_wz_wqd: '去签到',
  btn_wz_jryc: '进入渔场',
  btn_wz_jrsc: '进入商城',
  btn_wz_jrzc: '进入战场',
  btn_wz_ckjl: '查看奖励',
  btn_wz_ckrw: '查看任务',
  btn_wz_chat: '去聊天',
  btn_wz_zhaohuan: '召唤',
};

/**
 * A ticket with a notch in each side. On the right the curve leaves x = 74 at y = 18, is pulled
 * toward 66 and returns at y = 30, so the notch is 4 deep at its middle.
 */
const SLIP = 'M6 4H74V18Q66 24 74 30V44H6V30Q14 24 6 18Z';
/**
 * Takes a stroke and no fill, so the open path stays a bare angle.
 */
const chevron = (data: string) => path([28, 20], data, 'none', { stroke: colors.ink, strokeWidth: 4 });

/**
 * The parts are spread into one object, where a later key would replace an equal earlier one. The
 * folder prefixes keep the names apart, so short keys such as "beast" need to be unique only
 * within their own folder.
 */
export default {
  ...eventLook('fish/club', {
    title: '俱乐部',
    letters: { fill: ['#fffbe0', '#ffd65a', '#f08c0a'], edge: MAHOGANY.edge },
    backdrop: harbour(BACKDROP_SIZE),
    frame: MAHOGANY,
    paper: '#fdf0d2',
    figure: captain(),
    token: crest(),
  }),
  ...propIcons({ [props.STONE.id]: shiny(emoji('crystal-ball', 86, { hue: 60 })) }),
  ...under('fish/club/res/', {
    board: sliced(rect(96, ['#1c2a58', '#101838'], { corner: 20, stroke: '#e0a94e', strokeWidth: 3 }), 24),
    tab: plate([120, 64], MAHOGANY, { corner: 18, rim: 3 }),
    tabChosen: plate([120, 64], 'gold', { corner: 18, rim: 3 }),
    down: chevron('M4 5L14 15L24 5'),
    up: chevron('M4 15L14 5L24 15'),
    arrow: path([52, 44], 'M3 14H26V3L49 22L26 41V30H3Z', [tones.go.top, tones.go.bottom], { stroke: tones.go.edge }),
    activity: emoji('fire', 72),
    members: emblem('three-friends', 48, { tone: 'blue' }),
    pencil: emoji('pencil', 40),
    horn: emoji('megaphone', 96),
    ticket: adjust(
      layers(
        path([80, 48], SLIP, [tones.teal.top, tones.teal.bottom], { stroke: tones.teal.edge }),
        adjust(crest(), { scale: 0.36 }),
      ),
      { rotate: 12 },
    ),
    chairman: layers(
      plate([56, 26], 'red', { foot: 1 }),
      lettering('会长', 18, { fill: colors.white, edge: tones.red.edge }),
    ),
    face: emoji('smiling-face-with-smiling-eyes', 50),
    beast: portrait(lionKing(), 250),
    voice: layers(disc(54, 'blue'), emoji('studio-microphone', 34, { at: [0, 2] })),
  }),
  ...under('fish/club/tc_club_jlbfl/', {
    img_mrqd: tile('go', thing('spiral-calendar')),
    img_zsyc: fishery,
    img_gxdsc: mall,
    img_boss: beast,
    img_fh: tile('orange', thing('money-bag')),
    img_jlbrw: tile('silver', thing('scroll')),
    img_chat: tile('teal', thing('speech-balloon')),
    img_worldboss: worldBoss,
    ...fromTable(TITLES, text => lettering(text, 28, { fill: NAVY, edge: '#ffffff' })),
    ...fromTable(WORDS, text => lettering(text, 25, { fill: colors.white, edge: tones.go.edge })),
  }),
  ...under('fish/club/tc_club_level/', {
    a_club: tile('navy', sized(crest(), 66)),
    b_gxdsc: mall,
    c_zsyc: fishery,
    d_bossdz: beast,
    e_bossdz: worldBoss,
    ...Object.fromEntries(BADGE_TONES.map((tone, index) => [`hz_${index + 1}`, badge(index + 1, tone)])),
  }),
};
