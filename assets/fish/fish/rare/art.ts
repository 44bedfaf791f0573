/*
 * Draws the pictures for the rare fish and their shows, and exports them as one map from picture
 * path to picture. Small helpers make the repeated kinds of picture, such as gold lettering, cards
 * and whirls, and the map at the end gathers their results under path prefixes. Components ask for
 * these pictures by string, so a changed key or prefix has to be changed there too.
 */
import {
  adjust,
  type Art,
  canvas,
  emoji,
  layers,
  lettering,
  oneByOne,
  ownSheet,
  type Picture,
  plate,
  rect,
  sliced,
  tones,
  under,
} from '@game/assets/art';
import {
  _bigTipsFish,
  _godWarBossTipsFish,
  _newFishTips,
  _seasonBossTipsFish,
  _simplyTipsFish,
} from '@game/client/handle/Game/fishKinds/tips/tipKinds';
import { speciesOf } from '@game/common/fish/species';
import { pirateShip } from '../drawings/figures/curios';
import { monkeyKing } from '../drawings/figures/heaven';
import { roseFinchInProfile } from '../drawings/figures/monsters';
import { around, fluffy, folds, gilded, GILT, piece, RED, SNOW } from '../drawings/figures/strokes';
import { pearlDragon } from '../drawings/figures/dragons';
import { at, drawing, line, oval, shape, times } from '../drawings/pen';
import { portrait } from '../species/puppetArt';
import { RARE_ART } from './places';

const gold = (text: string, size: number) => lettering(text, size, { tone: 'gold', shadow: 3 });
/**
 * Each key is the prefix followed by the kind, and the text is the species' own name. A kind
 * listed twice does no harm, since the second entry replaces an equal one.
 */
const named = (prefix: string, kinds: Iterable<number>): Art =>
  Object.fromEntries([...kinds].map(kind => [prefix + kind, gold(speciesOf(kind).name, 58)]));
const hint = (text: string) => lettering(text, 26, { fill: '#ffffff', edge: '#5a0a0c' });

/**
 * The plate is 6 smaller than the canvas both ways, which leaves 3 of air on each side. The glyph
 * sits off the middle by default; a card without a bag passes [0, 0].
 */
const card = (tone: keyof typeof tones, glyph: string, at: readonly [number, number] = [0, 18]): Picture =>
  canvas(
    [140, 192],
    plate([134, 186], { ...tones[tone], rim: '#fff3c4' }, { corner: 16, rim: 5, foot: 4, gloss: 0.12 }),
    emoji(glyph, 84, { at, shadow: true }),
  );

/** For the bag on a card: its coins drop out. */
const tear = drawing(
  [100, 100],
  shape('M0-33L-2-21L8-13L5-2L16 6L15 19H-15L-6 7L-11-2L-2-12L-7-21Z', '#6a2c0c', '#3c1626'),
  times(4, i => gilded(oval(11 * i - 17, i % 2 ? 15 : 25, 7.5))),
);

/**
 * The fade is made by appending `00` as alpha, so `colour` has to be a six-digit hex value:
 * `#b070ff` becomes `#b070ff00`. A colour name or a short hex would give an invalid colour.
 */
const whirl = (colour: string, arms: number) =>
  drawing(
    [400, 400],
    around(arms, shape('M0-30C70-60 150-20 170 90C130 10 70-24 0-14Z', { across: [colour, `${colour}00`] })),
  );

/**
 * White strokes go down first and the coloured ones over them, so a light edge stays visible on
 * any sea: 9 under 3.4 leaves 2.8 on either side of the ring, 10 under 5 leaves 2.5 beside each
 * tick. Here too `colour` must be six-digit hex, because alpha is appended to it.
 */
const sight = (colour: string) =>
  drawing(
    [130, 130],
    line(oval(0, 0, 46), '#fff', 9) + around(4, line('M0-60V-34', '#fff', 10)),
    shape(oval(0, 0, 46), { radial: [`${colour}00 0.5`, `${colour}66`] }, colour, 3.4),
    around(4, line('M0-60V-34', colour, 5) + line('M18-20A27 27 0 0 1 26-7', '#fff', 3)),
  );

/**
 * The four folds start at x = -96, -34, 28 and 90. The gilt line repeats the upper and lower edges
 * of the outline moved 4 inward, so a change to the outline needs the same change there.
 */
const cloak = drawing(
  [300, 200],
  piece(
    'M-146-70C-80-110-30-40 40-74C90-96 120-80 146-60C120-10 150 30 134 80C70 50 30 110-40 76C-80 58-110 84-140 74C-120 20-156-20-146-70Z',
    RED,
    times(4, i => folds(`M${-96 + i * 62}-80q24 70-6 170`, RED, 4)),
    line('M-146-66C-80-106-30-36 40-70C90-92 120-76 146-56M134 76C70 46 30 106-40 72C-80 54-110 80-140 70', GILT, 8),
  ),
);

/**
 * `under` puts its prefix before the keys inside it, so `banner` is found at `RARE_ART` followed
 * by `banner`. The bubble is sliced at 21, just past its corner radius of 20, which keeps the
 * rounded corners out of the stretched middle.
 */
const art: Art = {
  ...oneByOne({
    ...named('fish/game/bonusFishTips/name_fishType_', _newFishTips),
    ...under('fish/game/bonusFishTips/tips_fishType_', {
      71: hint('击沉海盗船，夺取宝藏'),
      89: hint('奖励越打越多'),
      112: hint('捕获爱神，倍数惊喜'),
    }),
    ...named('fish/fishTips/newSimplyTips/fishNames/name_', [
      ..._simplyTipsFish,
      ..._bigTipsFish,
      ..._seasonBossTipsFish,
      ..._godWarBossTipsFish,
      104,
      106,
      107,
      110,
      155,
    ]),
    'fish/texiao/prizejinfish/bossfish71pic': adjust(portrait(pirateShip()), { scale: 0.45 }),
  }),
  ...under(RARE_ART, {
    ...oneByOne({
      banner: rect([640, 70], { across: ['#fff0', '#ffffffe6 0.22', '#ffffffe6 0.78', '#fff0'] }),
      bubble: sliced(rect([70, 44], ['#ffffff', '#e4f2ff'], { corner: 20, stroke: '#2a5a9a', strokeWidth: 2.5 }), 21),
      marker: sight('#ff4a3c'),
      shield: drawing(
        [200, 200],
        shape(oval(0, 0, 96), { radial: ['#ffd23c00 0.6', '#ffd23c88'] }, '#fff3a0', 2),
        line('M-66-44A80 80 0 0 1-20-77', '#fff', 5),
      ),
      azureDragon: portrait(pearlDragon()),
      finchInFlight: adjust(drawing([300, 240], roseFinchInProfile()), { scale: 1.5 }),
    }),
    ...ownSheet('blackHole', {
      core: drawing(
        [400, 400],
        shape(oval(0, 0, 196), { radial: ['#020008', '#020008 0.26', '#f0c8ff 0.3', '#5a20c0dd 0.42', '#20086000'] }),
      ),
      outerWhirl: whirl('#b070ff', 7),
      innerWhirl: adjust(whirl('#8fe6ff', 5), { scale: 0.7 }),
    }),
    ...ownSheet('cards', {
      cardBack: card('purple', 'tropical-fish', [0, 0]),
      cardAdd: card('red', 'money-bag'),
      cardSub: layers(card('blue', 'money-bag'), tear),
      cardZero: card('grey', 'bomb', [0, 0]),
      cardTitle: gold('幸运翻牌', 64),
    }),
    ...ownSheet('monkeyKing', {
      monkeyTitle: gold('大圣施法', 96),
      ding: gold('定', 220),
      cloak,
      monkey: adjust(portrait(monkeyKing()), { scale: 0.62 }),
      smoke: drawing(
        [180, 160],
        at([-30, 18], piece(fluffy(8, 42), '#e0d8f0')),
        at([34, 20], piece(fluffy(8, 38), '#e0d8f0')),
        at([0, -12], piece(fluffy(9, 52), SNOW)),
      ),
    }),
  }),
};

export default art;
