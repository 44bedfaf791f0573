/*
 * Draws the pictures of the first screen: the logo, the swimmers, the icons and the parts of the
 * login forms. Small helpers make the shapes that occur more than once, under() gives the results
 * their paths, and the last step joins them with the loading pictures on one sheet. Other code
 * asks for these pictures by path, so the keys matter as much as the drawings.
 */
import { adjust, alpha, bubble, canvas, captioned, circle, emblem, emoji, fromTable, glow } from '@game/assets/art';
import { layers, lettering, ownSheet, path, plate, type Point, rect, sliced, sparkle, under } from '@game/assets/art';
import { greenTurtle } from '@game/assets/fish/fish/drawings/creatures';
import { blueWhale, dolphin } from '@game/assets/fish/fish/drawings/hunters';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { angelfish, clownfish, prizeCarp, puffer, tang } from '@game/assets/fish/fish/drawings/reefFish';
import { loadingPictures } from '@game/assets/fish/loading/pictures';

/**
 * Its characters are paired with LETTERS by index, so a title of another length needs as many
 * entries there.
 */
const TITLE = '深海捕鱼';
/**
 * A stop is a colour with an optional place between 0 and 1. ICE has its stops at the same places,
 * so both halves of the title shade alike.
 */
const GOLD = ['#fffbd8', '#ffe680 0.35', '#ffb62e 0.7', '#f07f12'];
const ICE = ['#ffffff', '#d8f8ff 0.35', '#6fd8ff 0.7', '#2b9bf0'];

/** The title's characters dance: size, place and tilt of each. */
const LETTERS: [size: number, at: Point, rotate: number][] = [
  [116, [-168, -4], 8],
  [122, [-60, 6], 3],
  [136, [58, 4], -3],
  [146, [180, 2], -5],
];

/**
 * Draws the whole title once, with an ink chosen by the character's index. The drop is subtracted
 * because y grows upwards: with a drop of 7 the second character moves from y 6 to -1. The ink is
 * spread last and could replace the size-independent options before it.
 */
const titleIn = (ink: (index: number) => Parameters<typeof lettering>[2], drop = 0) =>
  layers(
    ...LETTERS.map(([size, [x, y], rotate], index) =>
      lettering(TITLE[index], size, { rotate, at: [x, y - drop], ...ink(index) }),
    ),
  );

const coin = (size: number, at: Point, rotate: number) => emoji('coin', size, { at, rotate, shadow: true });

/**
 * Layers go from back to front. The title is drawn twice: first in dark blue, 7 lower and with a
 * white outline, which gives it depth, then in colour on top. Indexes 0 and 1 get ICE, 2 and 3 get
 * GOLD. The dolphin and the trident come before both, so the characters overlap them.
 */
const logo = canvas(
  [720, 270],
  glow([720, 270], '#bff4ff', { opacity: 0.55 }),
  emblem('trident', 150, { tone: 'gold', rotate: 112, at: [272, 22], shadow: true }),
  sized(dolphin(), 176, { rotate: 48, at: [-266, 34], outline: '#ffffff', shadow: true }),
  adjust(
    titleIn(() => ({ fill: '#06306b', edge: '#06306b' }), 7),
    { outline: '#ffffff', shadow: 6 },
  ),
  titleIn(index => (index < 2 ? { fill: ICE, edge: '#0b3a78' } : { fill: GOLD, edge: '#7a2f00' })),
  coin(46, [-196, -92], 20),
  coin(34, [-232, -76], -10),
  coin(42, [196, -96], -20),
  emoji('gem-stone', 40, { at: [240, -84], rotate: -18, shadow: true }),
  adjust(
    layers(
      plate([310, 40], 'red', { corner: 20 }),
      lettering('一炮入海 · 满载而归', 24, { tone: 'paper', edge: '#8a1214', at: [0, 2] }),
    ),
    { at: [0, -98] },
  ),
  sparkle(44, '#ffffff', { at: [104, 62] }),
  sparkle(30, '#ffffff', { at: [-118, 48] }),
);

/** Heads point to the right, as a swimming picture needs them. */
const SWIMMERS = {
  clown: sized(clownfish(), 72),
  rose: sized(angelfish(), 60),
  sardine: sized(tang(), 42),
  puffer: sized(puffer(), 64),
  turtle: sized(greenTurtle(), 88),
  // A far silhouette: baked at half its size.
  whale: sized(blueWhale(), 130, { tint: '#1273b8', blur: 0.8 }),
  koi: sized(prizeCarp(), 80),
};

/**
 * Keys become picture names, so player is found as icon-player; the values are emoji names.
 * Renaming a key breaks the buttons that ask for it.
 */
const ICONS = {
  notice: 'loudspeaker',
  service: 'headphone',
  settings: 'gear',
  logout: 'door',
  repair: 'hammer-and-wrench',
  player: 'identification-card',
  key: 'key',
  chat: 'speech-balloon',
  penguin: 'penguin',
  paw: 'paw-prints',
  phone: 'mobile-phone',
  signUp: 'memo',
  globe: 'globe-with-meridians',
};

/**
 * Shared by the arrows and the eye, so that the small form controls match.
 */
const INK = '#a67c45';
/**
 * The path's y grows downwards, so its corner at 17 is the lowest point and the unturned arrow
 * points down; 180 makes it point up.
 */
const arrow = (rotate: number) => path([30, 22], 'M4 5 L15 17 L26 5', 'none', { stroke: INK, strokeWidth: 5, rotate });
/**
 * An outline with a pupil. The closed eye reuses it with a slanting bar across, so both states
 * keep the same shape.
 */
const eye = layers(
  path([36, 24], 'M2 12 Q18 -6 34 12 Q18 30 2 12 Z', 'none', { stroke: INK, strokeWidth: 3 }),
  circle(11, INK),
);

/**
 * Prefixes add up: koi within swimmer- ends as /fish/new_login/swimmer-koi, which is how LivingSea
 * builds its frame names. The start button's glow is larger than its plate, so the picture reaches
 * well beyond the visible button.
 */
const firstScreen = under('/fish/new_login/', {
  logo,
  ...under('swimmer-', SWIMMERS),
  ...under(
    'icon-',
    fromTable(ICONS, name => emoji(name, 52, { shadow: true })),
  ),
  // Blurred anyway: baked at half its size, so that it doesn't make its whole sheet taller.
  beam: path([75, 310], 'M27 0 H48 L70 310 H5 Z', [alpha('#ffffff', 0.6), alpha('#ffffff', 0)], { blur: 4.5 }),
  bubble: bubble(32),
  board: sliced(
    rect(64, [alpha('#0d376c', 0.92), alpha('#04204a', 0.92)], { corner: 22, stroke: '#4f9fd4', strokeWidth: 2 }),
    24,
  ),
  shade: rect([64, 95], [alpha('#031634', 0), `${alpha('#031634', 0.8)} 0.24`, `${alpha('#031634', 0.9)} 0.48`]),
  start: layers(
    glow([420, 150], '#ffe680', { opacity: 0.6 }),
    plate([340, 96], 'gold', { corner: 48, foot: 7, rim: 4 }),
  ),
  arrowDown: arrow(0),
  arrowUp: arrow(180),
  eyeOpen: eye,
  eyeClosed: layers(eye, rect([38, 4], INK, { rotate: 35, corner: 2 })),
  age: layers(
    plate([66, 76], 'gold', { corner: 12 }),
    lettering('18+', 30, { edge: '#7a3b00', at: [0, 13] }),
    lettering('适龄提示', 14, { fill: '#7a3b00', edge: 'none', at: [0, -17] }),
  ),
  huoqu: captioned('获取验证码', [140, 52], 'blue'),
  chongxinhuoqu2: captioned('重新获取', [140, 52], 'blue'),
  qzoneMark: captioned('空间版', [120, 40], 'gold'),
  qzoneLicence: lettering('本游戏仅供休闲娱乐，虚拟道具不能兑换现金', 16),
});

/**
 * The loading pictures are spread last and would win if a path occurred in both.
 */
export default ownSheet('firstScreen', { ...firstScreen, ...loadingPictures });
