/*
 * Describes the backdrops as data and has `seascape` paint them. A mood gives the colours of the
 * water, some landmarks and a seed, and may add light, weed, coral hue and scenery made of
 * finished pictures. The table's keys become the picture names under `/fish/bg/`, so renaming a
 * key renames a picture. The helper, the lanterns and the festival mood are constants that are
 * used while the module loads, so they have to stand above the table that needs them.
 */
import { emoji, fromTable, glow, layers, adjust, seascape, under, type Mood, type Point } from '@game/assets/art';

/** A thing on the sea floor, with a light of its own. */
const lit = (name: string, size: number, at: Point, light: string, hue = 0) =>
  adjust(layers(glow(size * 2.4, light, { opacity: 0.5 }), emoji(name, size, { hue })), { at });

/**
 * The index picks the height: 0 and 3, the outer pair at x -520 and 520, get 215, while 1 and 2,
 * the inner pair, get 270. The row is therefore symmetric. A lantern of 96 has a glow of 96 * 2.4
 * = 230.4 behind it.
 */
const lanterns = [-520, -410, 410, 520].map((x, index) =>
  lit('red-paper-lantern', 96, [x, index % 3 ? 270 : 215], '#ffb347'),
);
/**
 * Kept apart from the table because its lanterns are computed. It enters the table under
 * `newyear_bg`.
 */
const festival: Mood = {
  water: ['#ff9a5c', '#e0453f', '#96203a', '#470f2c'],
  light: '#ffe9a8',
  weed: '#f2b134',
  coralHue: 15,
  landmarks: [
    ['pagoda', 330, [-250, -70]],
    ['japanese-bridge', 300, [230, -130]],
  ],
  scenery: lanterns,
  seed: 88,
};

/**
 * The water colours go from the lightest to the darkest. A landmark is a name, a size, a position
 * and, for some, a fourth number, such as the 8 of the manta ray. Optional fields may be left out,
 * as in `LoginBackground`, which has just water, landmarks and a seed. No two moods share a seed,
 * so give a new one a number of its own. Scenery takes pictures rather than names, hence the calls
 * of `lit` and `glow`.
 */
const MOODS: Record<string, Mood> = {
  LoginBackground: {
    water: ['#7fe3f2', '#2aa3d8', '#0f63a8', '#0a3a78'],
    landmarks: [
      ['manta-ray', 170, [330, 70], 8],
      ['ancient-ruins', 240, [-270, -110]],
    ],
    seed: 3,
  },
  bg1: { water: ['#56d3ea', '#1b8cc9', '#0d5597', '#082b5e'], landmarks: [['manta-ray', 150, [260, 60], 20]], seed: 1 },
  bg2: {
    water: ['#7cf0d2', '#1fb0b0', '#0b7286', '#063a52'],
    light: '#f4ffd0',
    weed: '#7ed957',
    coralHue: -30,
    landmarks: [
      ['galleon', 380, [170, -70], 14],
      ['anchor', 130, [-280, -150], -20],
    ],
    scenery: [lit('amphora', 70, [-190, -220], '#9ff5d8')],
    seed: 2,
  },
  bg3: {
    water: ['#7fb2ff', '#3f6fd8', '#27409c', '#121c56'],
    light: '#dfeaff',
    weed: '#3fc7d4',
    coralHue: 200,
    landmarks: [
      ['greek-temple', 340, [0, -70]],
      ['ancient-columns', 200, [-310, -120], 6],
      ['ionic-column', 170, [300, -140], -12],
    ],
    seed: 13,
  },
  bg4: {
    water: ['#b08cf5', '#6a4bd0', '#3a2a8f', '#170f48'],
    light: '#ffd9fb',
    weed: '#e66fd0',
    coralHue: 260,
    landmarks: [
      ['crystal-cluster', 270, [-230, -100]],
      ['crystal-growth', 220, [250, -120]],
    ],
    scenery: [lit('gem-stone', 44, [-150, -225], '#7ff0ff'), lit('gem-stone', 36, [190, -230], '#ff9df0', 100)],
    seed: 4,
  },
  bg5: {
    water: ['#ffd79a', '#3fb2c4', '#14689c', '#0a2f60'],
    light: '#fff0b8',
    coralHue: -15,
    landmarks: [
      ['pagoda', 360, [0, -50]],
      ['pagoda', 220, [-270, -120]],
      ['pagoda', 220, [270, -120]],
    ],
    scenery: [lit('oyster', 70, [0, -225], '#fff0b8')],
    seed: 5,
  },
  bg6: {
    water: ['#9af5b8', '#23ad8a', '#0c6b66', '#04323c'],
    light: '#eaffd0',
    weed: '#a8e84f',
    coralHue: 90,
    landmarks: [
      ['sea-dragon', 400, [130, 10]],
      ['shinto-shrine', 220, [-270, -120]],
    ],
    seed: 6,
  },
  bg7: {
    water: ['#ffe1c2', '#e58fb4', '#7a5cc0', '#2c2a74'],
    light: '#fffbe0',
    weed: '#ffc46b',
    coralHue: -45,
    landmarks: [['heaven-gate', 340, [0, -50]]],
    seed: 7,
  },
  bgExtra: {
    water: ['#2b7fa8', '#134a78', '#0a2850', '#030f28'],
    light: '#7ffcf0',
    weed: '#1fe0c0',
    coralHue: 150,
    landmarks: [
      ['kraken-tentacle', 380, [-230, -60]],
      ['giant-squid', 280, [280, 30], -20],
    ],
    scenery: [lit('jellyfish', 54, [-420, 120], '#7ffcf0', -90), lit('jellyfish', 40, [450, 170], '#ff9df0')],
    seed: 8,
  },
  season1: {
    water: ['#b4f5e0', '#3cc0c0', '#1a7fa0', '#0b4066'],
    weed: '#ff9ec7',
    coralHue: -60,
    landmarks: [['japanese-bridge', 320, [0, -110]]],
    seed: 21,
  },
  season2: {
    water: ['#6ff0ff', '#14aee8', '#0a66c0', '#073480'],
    light: '#fffbd0',
    landmarks: [['whale-tail', 300, [200, -80]]],
    seed: 22,
  },
  season3: {
    water: ['#ffd98a', '#d98f52', '#7a4f5c', '#2e2445'],
    weed: '#ff8a3c',
    landmarks: [['mayan-pyramid', 360, [-60, -70]]],
    seed: 23,
  },
  season4: {
    water: ['#dff8ff', '#74bfea', '#3674b8', '#17346e'],
    weed: '#a8ecff',
    coralHue: 175,
    landmarks: [['frozen-block', 260, [120, -110]]],
    seed: 24,
  },
  season5: {
    water: ['#6a7ce8', '#3a3fa8', '#221f6c', '#0c0a34'],
    light: '#ffe9a8',
    weed: '#8f7bff',
    coralHue: 230,
    landmarks: [['crystal-shrine', 330, [0, -70]]],
    seed: 25,
  },
  season_cj: {
    water: ['#86ecdc', '#25a5c0', '#12639a', '#092f5e'],
    landmarks: [['trophy-cup', 300, [0, -70]]],
    seed: 26,
  },
  season_gj: {
    water: ['#e0a8ff', '#8a4fd8', '#4a2a9a', '#1e1250'],
    light: '#ffe680',
    weed: '#ffc94a',
    landmarks: [['laurels-trophy', 320, [0, -60]]],
    seed: 27,
  },
  godWarBg_AD: {
    water: ['#a8f0e6', '#4a8fb8', '#27477c', '#101c3e'],
    weed: '#8fd8ff',
    coralHue: 170,
    landmarks: [['drakkar', 380, [60, -60], 8]],
    seed: 31,
  },
  godWarBg_ZS: {
    water: ['#ffeaa0', '#8f8fd0', '#45479a', '#1a1a4e'],
    weed: '#ffd65a',
    landmarks: [['greek-temple', 380, [0, -50]]],
    scenery: [lit('high-voltage', 90, [-400, 190], '#ffe680'), lit('high-voltage', 70, [420, 150], '#ffe680')],
    seed: 32,
  },
  bg_bossWar_1: {
    water: ['#5a4a8c', '#5c2f6a', '#7a2340', '#2a0a1e'],
    light: '#ffb27a',
    weed: '#ff6a3c',
    coralHue: -20,
    landmarks: [
      ['volcano', 380, [-170, -60]],
      ['volcano', 240, [240, -130]],
    ],
    scenery: [glow([900, 240], '#ff6a1f', { at: [0, -250], opacity: 0.75 })],
    seed: 41,
  },
  bg_worldboss_1: {
    water: ['#4ab8b0', '#1f6684', '#1c3060', '#0c0f30'],
    light: '#c8ffe0',
    weed: '#9a6bff',
    coralHue: 240,
    landmarks: [
      ['dinosaur-bones', 380, [60, -100]],
      ['ship-wreck', 220, [-300, -130]],
    ],
    seed: 42,
  },
  newyear_bg: festival,
};

/**
 * `fromTable` hands the moods to `seascape` and keeps their keys, and `under` puts the folder in
 * front, so `bg1` ends up as `/fish/bg/bg1`. The northern sea lies in another folder, so its path
 * is written in full and cannot collide with a key from the table.
 */
export default {
  ...under('/fish/bg/', fromTable(MOODS, seascape)),
  '/fish/northSea/bg': seascape({
    water: ['#c4f4ff', '#4fb0dc', '#1f609f', '#0c2a5a'],
    weed: '#bff1ff',
    coralHue: 170,
    landmarks: [
      ['crystal-growth', 300, [-220, -90]],
      ['whale-tail', 240, [260, -110]],
    ],
    seed: 51,
  }),
};
