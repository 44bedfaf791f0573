/*
 * Draws the pictures of the hall: scenic cards for the posters, lower tiles for the columns,
 * heroes to stand on them, and small pieces such as the top bar, the shelf and the pearl. Tables
 * map names to drawings, and the export puts a path before each name. The hall asks for tiles and
 * heroes by paths built from a tone or a mode, so a key renamed here must be renamed there too.
 */
import {
  adjust,
  alpha,
  bubble,
  canvas,
  circle,
  emoji,
  framed,
  fromTable,
  glow,
  layers,
  oneByOne,
  ownSheet,
  path,
  type Picture,
  plate,
  rays,
  rect,
  type Size,
  sliced,
  sparkle,
  type ToneName,
  tones,
  under,
} from '@game/assets/art';
import { goldenToad, octopusKing, pirateCrab } from '@game/assets/fish/fish/drawings/bosses';
import { blueWhale, goldenShark } from '@game/assets/fish/fish/drawings/hunters';
import { duckFencer } from '@game/assets/fish/fish/drawings/figures/kingdoms';
import { flameMecha } from '@game/assets/fish/fish/drawings/figures/monsters';
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { clownfish, minnow, tang } from '@game/assets/fish/fish/drawings/reefFish';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { TILE_SIZE } from './tiles';

/**
 * The hill paths in card spell out the same 188 and 344, so size and paths must change together.
 */
const CARD: Size = [188, 344];
/** As high as the hall stretches one. */
const TILE: Size = [TILE_SIZE[0], 167];

/** A window into a sea of that tone: light from above, hills below, and what grows on them. */
function card(tone: ToneName, ornament: string): Picture {
  const { edge, bottom } = tones[tone];
  // Path data counts from the top left corner with y downward, while the at of the other layers
  // counts from the middle with y upward. A hill that starts at 186 in the path is thus at 172 -
  // 186 = -14 in the measure of the bubbles.
  const hills = (data: string, fill: string[]) => path(CARD, data, fill);
  // Later layers cover earlier ones: light at the back, then the ornaments, whose feet the nearer
  // hills hide, and the bubbles and sparkle in front.
  const scenery = canvas(
    CARD,
    rays(400, '#ffffff', { at: [0, 70], opacity: 0.3 }),
    glow(230, '#ffffff', { at: [0, 70], opacity: 0.55 }),
    emoji(ornament, 54, { at: [-64, 2] }),
    emoji(ornament, 40, { at: [68, -2], flip: true }),
    hills('M0 186Q46 168 96 184T188 178V344H0Z', [bottom, edge]),
    hills('M0 204Q60 216 110 202T188 206V344H0Z', [alpha(edge, 0.35), alpha(edge, 0.7)]),
    adjust(bubble(18), { at: [-66, 128] }),
    adjust(bubble(11), { at: [-52, 148] }),
    adjust(bubble(14), { at: [68, 104] }),
    adjust(sparkle(26), { at: [60, 142] }),
  );
  return framed(scenery, tone, 26);
}

/** A lower window, whose middle gives way: three tiles in a column are a third less high than two. */
function tile(tone: ToneName, ...ornament: Picture[]): Picture {
  const { edge, bottom } = tones[tone];
  // As in card, the numbers 214 and 167 are written out in the paths, so the hills have to be
  // redrawn if the tile's size changes.
  const hills = (data: string, fill: string[]) => path(TILE, data, fill);
  const scenery = canvas(
    TILE,
    rays(300, '#ffffff', { at: [-56, 30], opacity: 0.28 }),
    glow(190, '#ffffff', { at: [-56, 10], opacity: 0.6 }),
    hills('M0 136Q50 118 104 132T214 126V167H0Z', [bottom, edge]),
    hills('M0 150Q70 158 124 146T214 150V167H0Z', [alpha(edge, 0.35), alpha(edge, 0.7)]),
    ...ornament,
    adjust(bubble(14), { at: [88, 56] }),
    adjust(bubble(9), { at: [74, 66] }),
    adjust(sparkle(22), { at: [-90, 58] }),
  );
  // The four margins keep the rim and the ends of the scene from being stretched when a column
  // gives the tile another height; only what lies between them gives way.
  return sliced(framed(scenery, tone, 22), [30, 44, 30, 58]);
}

/**
 * Each key is both a tone and the last part of a picture's name: teal with the herb becomes
 * card-teal.
 */
const ORNAMENTS = {
  teal: 'herb',
  blue: 'coral',
  purple: 'spiral-shell',
  orange: 'gem-stone',
  red: 'fire',
  navy: 'gear',
};

/**
 * A string names an emoji, drawn at 144; a picture is taken at the size it was given. Both get the
 * same white outline and shadow, so drawn figures and emoji look alike side by side.
 */
const hero = (glyph: string | Picture) =>
  canvas(170, adjust(typeof glyph === 'string' ? emoji(glyph, 144) : glyph, { outline: '#ffffff', shadow: 4 }));

/**
 * The hall's classic, arena and bossPlay entries build their picture's name from the mode, as in
 * hero-classic, and the emblem of the four-symbols rooms asks for hero-fourSymbols. Those keys
 * must therefore match the names used there.
 */
const HEROES = {
  xinshou: sized(clownfish(), 150, { rotate: 10 }),
  baipao: sized(goldenShark(), 160, { rotate: 24, at: [3, 0] }),
  qianpao: sized(goldenToad(), 166),
  wanpao: sized(octopusKing(), 160),
  mecha: sized(portrait(shrunk(flameMecha(), 0.96)), 160),
  classic: sized(blueWhale(), 160, { rotate: 12 }),
  arena: sized(portrait(duckFencer()), 166),
  bossPlay: sized(pirateCrab(), 162),
  fourSymbols: sized(dragon(), 204, { rotate: 40 }),
};
const SMALL_GAMES = { saiyu: sized(tang(), 150), shuiguoji: 'slot-machine' };
/**
 * These go through oneByOne instead of a shared sheet, so each stays a picture of its own.
 */
const ELSEWHERE = { download: 'rocket', birthday: 'birthday-cake' };

const edgeLight = (y: number) => rect([1386, 2], { across: ['#7fd6ff00', '#7fd6ffcc', '#7fd6ff00'] }, { at: [0, y] });

/**
 * Only four tones are needed: the hall's small entries are blue, purple, orange and red, and the
 * navy one for the camps asks for no tile picture.
 */
const tiles = {
  blue: tile('blue'),
  purple: tile('purple'),
  orange: tile('orange', emoji('gem-stone', 36, { at: [82, -60] })),
  red: tile('red'),
};
/**
 * Object.entries gives its keys as plain strings, hence the cast back to a tone name; the pairs
 * become an object again in the export.
 */
const cards = Object.entries(ORNAMENTS).map(([tone, glyph]) => [tone, card(tone as ToneName, glyph)]);

/**
 * The prefixes add up from the outside in: the teal card ends as /fish/room/res/card-teal, and the
 * mecha as /fish/room/res/hero-mecha.
 */
export default under('/fish/room/res/', {
  ...ownSheet('cards', {
    ...under('card-', Object.fromEntries(cards)),
    ...under('tile-', tiles),
  }),
  ...under('hero-', {
    ...ownSheet('heroes', fromTable(HEROES, hero)),
    ...ownSheet('smallGames', fromTable(SMALL_GAMES, hero)),
    ...oneByOne(fromTable(ELSEWHERE, hero)),
  }),
  matches: emoji('1st-place-medal', 60, { shadow: true }),
  personal: emoji('house-with-garden', 60, { shadow: true }),
  shoalFish: sized(minnow(), 44, { flip: true, tint: '#1b6fb0' }),
  topBar: canvas([1386, 66], rect([1386, 66], ['#062a5ce6', '#0d4f8fb3']), edgeLight(-32)),
  floor: rect([64, 120], ['#03173800', '#031738cc 0.55', '#031738f2']),
  shelf: plate([120, 66], 'navy', { corner: 28, gloss: 0.1, opacity: 0.92 }),
  tag: plate([64, 34], 'orange', { corner: 14, foot: 2 }),
  headGround: circle(78, { radial: ['#bfe9ff', '#3f9ee0'] }),
  pearl: layers(
    glow(150, '#ffe680', { opacity: 0.7 }),
    circle(92, { radial: ['#fff8d6', '#ffc93c 0.75', '#e08a12'] }, { stroke: '#fff3c0', strokeWidth: 3 }),
  ),
});
