/*
 * Gathers the figures' pictures into one set: layers and a title for each entry of `FIGURES`,
 * extra parts for the dragon, and white lights that the figures share. It is all put together
 * while the module loads.
 */
import { adjust, type Art, canvas, lettering, ownSheet, type Picture, toneFrom, under } from '@game/assets/art';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { FIGURES } from '../drawings/figures';
import { dragonHead, dragonLink, dragonTail, greatTalon } from '../drawings/figures/dragons';
import { around, spiky } from '../drawings/figures/strokes';
import { drawing, line, oval, shape } from '../drawings/pen';
import { LOOKS } from './looks';
import { FIGURE_PICTURES, pictureOf } from './puppet';
import { puppetArt } from './puppetArt';

const { DRAGON } = FISHNAMETYPE;

/**
 * The kind needs an entry in `LOOKS`; destructuring a missing one throws and stops the whole
 * module from loading.
 */
function titleOf(kind: number): Picture {
  const { motto, colour } = LOOKS[kind];
  return lettering(motto, 84, {
    fill: ['#ffffff', '#fff3b0 0.35', colour],
    edge: toneFrom(colour).edge,
    outline: '#fff',
    shadow: 4,
  });
}

/**
 * `WindingDragon` asks for these four pictures by name in the same folder, so a key renamed here
 * must change there too.
 */
const dragonParts: Art = under(`${FIGURE_PICTURES}${DRAGON}/`, {
  snout: drawing([280, 240], dragonHead()),
  link: drawing([124, 164], dragonLink()),
  talon: drawing([170, 110], greatTalon()),
  tail: drawing([200, 120], dragonTail()),
});

/**
 * Object keys are strings, so without `Number` the test against `DRAGON` would fail. For other
 * kinds the spread of `false` adds nothing.
 */
const figures = Object.entries(FIGURES).map(([key, [draw, token]]) => {
  const kind = Number(key);
  return puppetArt(kind, draw, token, {
    [pictureOf(kind, 'title')]: titleOf(kind),
    ...(kind === DRAGON && dragonParts),
  });
});

/** White, to take the colour of the figure. */
const lights = under(FIGURE_PICTURES, {
  sigil: drawing(
    [240, 240],
    shape(oval(0, 0, 112), { radial: ['#fff0', '#ffffff22 0.7', '#ffffff77'] }, '#fff', 3),
    line(oval(0, 0, 96) + oval(0, 0, 62) + spiky(8, 96, 62), '#fff', 2),
    around(16, shape('M0-110l4 6l-4 6l-4-6Z', '#fff')),
  ),
  rocket: drawing(
    [260, 260],
    around(18, line('M0-64V-112', '#fff', 4) + shape(oval(0, -122, 5), '#fff')),
    around(12, line('M6-22L14-54', '#fff', 4)),
  ),
  arc: canvas(
    [170, 380],
    adjust(
      drawing(
        [150, 360],
        shape('M-60-170C100-110 100 110-60 170C34 90 34-90-60-170Z', { across: ['#fff0', '#fff 0.8'] }),
      ),
      { glow: '#fff' },
    ),
  ),
});

export default Object.assign(ownSheet('lights', lights), ...figures);
