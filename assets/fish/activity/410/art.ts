/*
 * Gathers the pictures of event 410 into one map, which is the default export. The shapes come
 * from `./drawings` and `./flags`; here they get their colours, sizes and file names. Views then
 * ask for a picture by its path, as the breakthrough panel does with `${look}/player/ka1` and
 * `${look}/burst`. A key renamed here must therefore be renamed in the views too.
 */
import { adjust, BACKDROP_SIZE, glow, icon, layers, lettering, ownSheet, rays, under } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { FootBallErConfig } from '@game/client/handle/layerScript/Activity/410/cardConfig';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { props } from '@game/common/props/activity410';
import { netPocket } from '../kit/netPocket';
import { packLook } from '../kit/packLook';
import { confetti, meadow } from '../kit/place';
import * as draw from './drawings';
import { flags } from './flags';
import { look } from './parts/look';

const { ssr, s, a, b, universal } = draw.GRADES;
/**
 * The config is grouped, and a group may be undefined. `?? []` turns such a group into nothing, so
 * that `namesIn` can read `name` and `icon` from what is left.
 */
const positions = Object.values(FootBallErConfig).flatMap(row => row ?? []);
/**
 * Draws the name of every position in the colours of one grade. The file name is the prefix plus
 * the position's icon, so 'ka1_' and an icon 'zf' give 'ka1_zf'. Two positions with the same icon
 * would share a key, and the later one would win.
 */
const namesIn = (prefix: string, grade: typeof s) => {
  const names = positions.map(({ name, icon: file }) => [prefix + file, draw.nameImage(name, grade)]);
  return ownSheet(prefix, Object.fromEntries(names));
};

/**
 * The words shown after a shot, over a dark glow that keeps bright letters readable on any ground.
 */
const verdict = (text: string, fill: string[], edge: string) =>
  layers(
    glow([420, 130], '#0a2a5a', { opacity: 0.5 }),
    lettering(text, 66, { fill, edge, outline: '#fff', shadow: 4 }),
  );

/**
 * All parts are spread into one object, so a later part replaces an earlier one with the same key.
 * The order of grades in the player files is SSR, S, A, B: ka0 to ka3 are their large cards, and
 * ka4 is the universal one.
 */
export default {
  ...packLook(look, {
    title: '星光球场',
    letters: { fill: ['#ffffff', '#fff3a0 0.4', '#ffc21a'], edge: '#0c4a6a' },
    backdrop: draw.stadium(BACKDROP_SIZE),
    ground: meadow('#4cb050', [], [draw.ball(), 130, 60]),
    drift: confetti('#ff5a5a', '#ffffff', '#5ac8f0'),
    frame: { top: '#ff7a5a', bottom: '#c8283a', rim: '#ffe9c0', edge: '#6a0c1c', ink: '#ffffff' },
    paper: '#f4fff0',
    figure: portrait(FIGURES[FISHNAMETYPE.WORLDCUP][0]()),
    token: draw.goldenBall(),
  }),
  ...propIcons({
    [props.SCOUT_CARD.id]: icon(draw.scoutCard()),
    [props.GOLD_SCOUT_CARD.id]: icon(draw.goldScoutCard()),
    [props.GOLDEN_BALL.id]: icon(adjust(draw.goldenBall(), { scale: 0.92 })),
    [props.CHALLENGE.id]: icon(draw.challengeLetter()),
  }),
  ...under(`${look}/player/`, {
    h03: draw.smallGround(ssr),
    h3: draw.smallGround(s),
    zi3: draw.smallGround(a),
    lv3: draw.smallGround(b),
    h0: draw.smallBox(ssr),
    h1: draw.smallBox(s),
    zi1: draw.smallBox(a),
    lv1: draw.smallBox(b),
    univer: draw.universalBox(),
    none: draw.emptyBox(),
    yinying: draw.chosenMark('#c85a0a'),
    yinying2: draw.chosenMark('#5a1aa0'),
    yinying3: draw.chosenMark('#0c6a3a'),
    SSR: draw.qualityMark('SSR', ssr),
    S: draw.qualityMark('S', s),
    A: draw.qualityMark('A', a),
    B: draw.qualityMark('B', b),
    ...ownSheet('players', draw.players),
    ...namesIn('ka1_', s),
    ...namesIn('ka2_', a),
    ...namesIn('ka3_', b),
    ka4_name: draw.nameImage('万能卡', universal),
    ka0: draw.largeCard(ssr),
    ka1: draw.largeCard(s),
    ka2: draw.largeCard(a),
    ka3: draw.largeCard(b),
    ka4: draw.universalCard(),
  }),
  ...ownSheet('flags', under(`${look}/country/`, flags)),
  ...under(`${look}/`, {
    pitch: draw.pitch([520, 470]),
    ground: draw.penaltyGround([760, 484]),
    kicker: adjust(draw.kicker(), { scale: 0.62 }),
    keeper: draw.keeper(),
    netPocket: netPocket(15, 50),
    ball: draw.ball(),
    arrow: draw.arrow(),
    szl: verdict('射中了！', ['#ffffff', '#ffe27a', '#ff9a1c'], '#7a3004'),
    jzl: verdict('被接住了！', ['#ffffff', '#c8ecff', '#5aa8f0'], '#0c3a7a'),
    dpl: verdict('打偏了！', ['#ffffff', '#e0e0f0', '#9a9ab8'], '#3a3a5a'),
    chest_lv: draw.chest('lv'),
    chest_zi: draw.chest('zi'),
    lid_lv: draw.lid('lv'),
    lid_zi: draw.lid('zi'),
    burst: layers(glow(260, '#ffe680'), rays(250, '#fffbe0', { opacity: 0.8 })),
  }),
};
