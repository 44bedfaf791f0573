/*
 * Composes the game's sound effects as scores, keyed by the name of each sound. Every entry hands
 * layers of notes to `effect`, which joins them, measures the length up to the end of the last
 * note, and takes volume and reverb from the loudness word. Layers start together unless `after`
 * delays them by some seconds. `varied` marks a score so that its plays differ slightly; entries
 * with a tune mostly go without it. The groups serve the reader only, as the export merges them
 * into one flat object.
 */
import {
  babble,
  bomb,
  bubble,
  bubbles,
  chime,
  clinks,
  coins,
  countUp,
  drumRoll,
  effect,
  fanfare,
  finale,
  gong,
  pluck,
  roar,
  shot,
  siren,
  thump,
  thunder,
  tick,
  varied,
  wheel,
  whoosh,
  zap,
} from '../families';
import * as on from '../instruments';
import { after, glide, phrase } from '../notation';

/**
 * Opening and closing mirror each other: two bubbles step up from 480 to 720, or down from 620 to
 * 420. `sendpao` alone is "constant", the quietest level at -29.5 and without reverb, because
 * shots repeat so often. `addCannon` carries a tune and so is not varied.
 */
const controls = {
  button: varied(effect('soft', tick(1300), bubble(640, 0.4))),
  button_open: varied(effect('soft', bubble(480), after(0.06, bubble(720)))),
  button_close: varied(effect('soft', bubble(620), after(0.06, bubble(420)))),
  updownpao: varied(effect('soft', tick(980), after(0.06, tick(1460)))),
  addCannon: effect('plain', tick(520), after(0.05, chime("1 5 1'"))),
  sendpao: varied(effect('constant', shot())),
};

/**
 * The two numbers of `coins` are how many and how far apart, so sixteen at 0.04 begin within 0.6
 * seconds. In `challengWin` the horns' top note is the eighth sign and starts at 7 * 0.11 = 0.77;
 * the bells answer one step later, at 0.88.
 */
const rewards = {
  /** Three coins that climb. The game plays it higher for a catch that is worth more. */
  deadfishcoin: effect('bright', bubble(420, 0.5), after(0.03, clinks("3' 5' 1''"))),
  coinluoru: varied(effect('soft', coins(6, 0.045))),
  yiduijinbi: varied(effect('plain', coins(16, 0.04))),
  coinGet: varied(effect('soft', coins(2, 0.07))),
  reciveRedPack: effect('plain', pluck("5 6 1' 3'"), after(0.2, clinks("1' 3' 5' 1'' 3'' 5''"))),
  dropeffect: effect('plain', chime("3 5 1' 3'")),
  lowGodLights: effect('plain', whoosh(500, 2600, 0.7), after(0.2, chime("1 2 3 5 6 1'"))),
  challengWin: effect('loud', fanfare("5, 1 3 5 - 3 5 1' - -"), after(0.88, chime("1' 5' 3''"))),
  ShanHaiLevelUp: effect('loud', gong(196), pluck("1 2 3 5 6 1' 2' 3' 5'")),
};

/** The four great calls. Each has its own melody, and lasts as long as its picture: a run sounds while the number counts. */
const calls = {
  /** "Rich in one stroke": horns strike with the title. */
  baofule: effect(
    'great',
    drumRoll(3),
    after(0.32, [...gong(131), ...fanfare("1' - 5 6 1' 2' 3' 2' 3' 5' -", 0, 0.16)]),
    after(0.5, countUp(1.6)),
    after(2.1, finale("1 3 5 1'", 1.3)),
  ),
  /** "Excellent": light feet, and a laugh at the end. */
  veryGood: effect(
    'great',
    pluck("1 2 3 5 6 1' 2' 3'", 0.04),
    after(0.32, thump(170)),
    after(0.45, [...countUp(0.9), ...phrase(on.steelDrum, "3' 3' 5' 3' 2' 1'", { step: 0.15, gain: 0.4 })]),
    after(1.35, [...finale("5 1' 3'", 0.9), ...chime("5' 3' 5'", 0.12)]),
  ),
  /** A blessing in three helpings, each a step higher. */
  zhuanfanle: effect(
    'great',
    gong(196),
    after(0.55, chime("1 3 5 1'", 0.1)),
    after(1, fanfare('1 3 5 - 6', 0, 0.12)),
    after(1.6, [...fanfare("3 5 1' 2' 3' 5' - -", 0, 0.125), ...countUp(1)]),
    after(2.6, finale("1 5 1' 3'", 1.3)),
  ),
  /** A march for the new level; the awards spring up over its last notes. */
  playerLevelUp: effect(
    'loud',
    fanfare("5 5 1' - 5 1' 3' - - - -", 0, 0.12),
    after(0.55, pluck("1' 2' 3' 5' 6' 1''", 0.14)),
    after(1.45, [...phrase(on.brass, "5' - - - -", { step: 0.15, gain: 0.3 }), ...chime("1' 3' 5' 1''", 0.08)]),
  ),
};

/**
 * A wheel ticks nine times per second of its length on average, with widening gaps. `wheel(3)` has
 * 27 ticks: the first gap is about 0.06 seconds, the last about 0.24, and the final tick falls
 * near 2.42. Keys that begin with a digit and go on with letters need their quotes. Since "449" is
 * an integer key, JavaScript lists it ahead of the others when the object is enumerated.
 */
const wheels = {
  zhuanpan: effect('plain', wheel(3)),
  beauty_specal_play: effect('plain', wheel(2), pluck('1 3 5')),
  table_stop: effect('plain', thump(260), chime('5')),
  lottery1: varied(effect('soft', tick(990))),
  lottery2: effect('plain', chime("1 3 5 1' 5 1'"), after(0.25, coins(5))),
  '448UpFloor': effect('plain', whoosh(300, 1500, 0.5), pluck("1 3 5 1'", 0.1)),
  '448Lottery': effect('plain', wheel(1.5)),
  '448OpenDk': effect('plain', thump(240), after(0.1, chime("5 1' 3'"))),
  '449': effect('plain', bubbles(3, 400), after(0.15, chime("6 1' 2'"))),
};

/**
 * In `waves` the second surge enters at 1.2, halfway through the first, so the sound swells
 * without a break. The three bombs take the three branches of `bomb`: size 1 splashes, 2 scatters
 * splinters and 3 booms, and their loudness rises along with them. In `bosswarstart` the seventh
 * drum beat starts at 0.66, which leaves a short gap before gong and horns at 0.8.
 */
const sea = {
  waves: effect(
    'plain',
    glide(on.surf, 260, 1100, 2.4),
    after(1.2, glide(on.surf, 1300, 300, 2.6)),
    after(1, bubbles(9, 240)),
  ),
  yujing: effect('bright', siren(3, 392)),
  /** A horn from the deep. */
  bosstips: effect('loud', gong(110), drumRoll(2), after(0.25, fanfare('6, 3 - - 6, 3 - 6 - -', 0, 0.13))),
  bosswarstart: effect('loud', drumRoll(7), after(0.8, gong(110)), after(0.8, fanfare('6, - 3 - 6 - - -'))),
  bosswarOh: effect('plain', babble('man', 'glad', '1 5 - - -'), babble('boy', 'glad', '1 3 - - -')),
  shipJJ: effect('plain', fanfare('5, - - . 5, - - - -', 0, 0.16)),
  bom_b1: effect('bright', bomb(1)),
  bom_b2: effect('loud', bomb(2)),
  bom_b3: effect('great', bomb(3)),
  crystalFish: effect('plain', chime("1' 6 3' 2' 5'", 0.05)),
  lineFish: effect('plain', zap(5)),
};

/**
 * Each cry is given as a speaker, a mood and a tune, and all share the "plain" level, so these
 * three alone tell them apart. `nizhuanqianle` also drops coins after 0.4 seconds.
 */
const voices = {
  boybaoyuan: effect('plain', babble('boy', 'sad', '5 3 3 1 -')),
  boychengzan: effect('plain', babble('boy', 'glad', '1 3 5 -')),
  boyhujiu: effect('plain', babble('boy', 'sad', '6 5 . 6 5 -')),
  girlbaoyuan: effect('plain', babble('girl', 'sad', '3 5 2 1 -')),
  girlchengzan: effect('plain', babble('girl', 'glad', '2 3 6 -')),
  girlhujiu: effect('plain', babble('girl', 'sad', '5 6 . 5 6 -')),
  nitailihaile: effect('plain', babble('girl', 'glad', '1 5 3 5 6 -')),
  nizhuanqianle: effect('plain', babble('boy', 'glad', '1 5 3 6 -'), after(0.4, coins(3))),
  fangguowoba: effect('plain', babble('boy', 'sad', '5 5 2 3 -')),
  tiannawobeibule: effect('plain', babble('girl', 'sad', '6 3 . 2 5 2 1')),
  duozaishuiliyebuanquan: effect('plain', babble('man', 'sad', '2 5 2 3 . 2 5 3 1')),
  duolaiduoquhaishi: effect('plain', babble('boy', 'sad', '2 3 2 5 . 3 2 1 -')),
  biedawo: effect('plain', babble('girl', 'sad', '3 5 2 -')),
};

/**
 * From `fish8die` to `fish14die` the bubbles sink from 420 to 240 Hz and grow from three to five,
 * so a higher number sounds bigger. `fish23die` and `fish23die1` end in the same coins but open
 * with a roar or a voice; the pair for 68 does likewise with a bomb.
 */
const catches = {
  fish8die: effect('plain', bubbles(3, 420), babble('girl', 'sad', '6 3')),
  fish9die: effect('plain', bubbles(4, 360), babble('boy', 'sad', '5 2')),
  fish10die: effect('plain', bubbles(4, 300), babble('boy', 'sad', '3 5 1')),
  fish14die: effect('plain', bubbles(5, 240), babble('man', 'sad', '5 1 -')),
  fish23start: effect('plain', roar(110), bubbles(6, 200)),
  fish23die: effect('loud', roar(130, 0.8), after(0.4, coins(9))),
  fish23die1: effect('loud', babble('giant', 'sad', '5 3 1 - -'), after(0.4, coins(9))),
  fish68die: effect('loud', roar(160, 0.7), after(0.3, bomb(1))),
  fish68die1: effect('loud', babble('man', 'sad', '6 5 2 - -'), after(0.4, bomb(1))),
  fish75die: effect('loud', bomb(1), after(0.15, chime("1 3 5 6 1'"))),
  fish76die: effect('loud', bomb(2), after(0.2, coins(12))),
  fish104die: effect('loud', roar(90), gong(130), after(0.5, coins(12))),
};

/**
 * Where a short whoosh leads to a blow, the blow lands before the whoosh ends, so that no hole
 * opens between them: in `zsxtzhanfu` the bomb comes at 0.28 of 0.35 seconds. Each spark of a
 * `zap` starts 130 Hz lower than the one before, so six start from 1500 down to 850, and all fall
 * to 300.
 */
const skills = {
  lock_on: effect('soft', chime("5 1'", 0.08)),
  IceEffect: effect('plain', whoosh(4200, 1400, 0.9), chime("3' 1' 6 5' 2' 6'", 0.08)),
  skillFast: effect('plain', whoosh(300, 3000, 0.5), pluck("1 3 5 1' 3'", 0.045)),
  challengAtk: effect('plain', whoosh(2200, 500, 0.2), after(0.14, thump(210))),
  lingguangjijia: effect('loud', whoosh(200, 3200, 0.8), after(0.6, zap(6))),
  juwuzhili: effect('loud', drumRoll(4), after(0.4, roar(80, 1.2))),
  jwzl_stage2: effect('great', roar(70), after(0.4, bomb(3))),
  haiguyouhun: effect('loud', whoosh(900, 250, 1.4), chime('6 3 2 6,', 0.24)),
  hgyh_stage2: effect('loud', whoosh(250, 1400, 0.8), after(0.6, bomb(2))),
  leishenzhiguang: effect('great', zap(4), after(0.3, thunder())),
  yunhainulong: effect('loud', whoosh(300, 1200, 1.3), roar(120, 1.4)),
  dayuhaitang: effect('loud', bubbles(10, 260), pluck("6, 1 2 3 5 6 1' 2'", 0.09)),
  qitiandasheng: effect('loud', whoosh(600, 2600, 0.4), after(0.3, fanfare("6 1' 6 3' - -")), gong(220)),
  donghuangtaiyi: effect('loud', gong(123), after(0.3, fanfare('6, 2 3 6 - -', 0, 0.16))),
  dhtyzhong: effect('loud', gong(147)),
  dhty_sound1: effect('loud', gong(165), whoosh(300, 1800, 1)),
  dhty_sound2: effect('great', gong(110), after(0.2, bomb(3))),
  huanxicaishen: effect('loud', gong(262), fanfare("5 6 5 1' - -"), after(0.4, coins(10))),
  hxcsyuanbao: effect('plain', thump(300), coins(7)),
  zhanshenxingtian: effect('loud', drumRoll(6), after(0.6, babble('giant', 'glad', '1 5 - -'))),
  zsxtzhanfu: effect('loud', whoosh(2600, 400, 0.35), after(0.28, bomb(1))),
  zsxt_stage2: effect('great', whoosh(2600, 300, 0.5), after(0.4, bomb(3))),
  nezha: effect('loud', whoosh(400, 2400, 0.7), after(0.2, fanfare("3 5 6 2' - -"))),
  qiubitejineng: effect('plain', pluck("1 3 5 1' 3' 5'"), after(0.3, chime("5 1'"))),
  qiubitexuli: effect('loud', whoosh(300, 2800, 0.8), after(0.7, bomb(1)), after(0.7, chime("1' 3' 5'"))),
  zr_fire: effect('plain', whoosh(250, 900, 0.6), thump(170)),
  zr_hit: effect('plain', bomb(1), tick(400)),
  zr_talk: effect('plain', babble('giant', 'glad', '3 3 5 . 6 5 -')),
  tslj_bomb: effect('loud', zap(2), after(0.12, bomb(2))),
  tslj_talk: effect('plain', babble('man', 'glad', '5 2 3 . 5 6 -')),
};

/**
 * Later groups win: a name that stands in two groups would silently keep only the later score, so
 * names must be unique across all of them.
 */
export const sounds = { ...controls, ...rewards, ...calls, ...wheels, ...sea, ...voices, ...catches, ...skills };
