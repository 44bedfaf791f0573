/*
 * Draws the pictures for the crab that arms the cannons: the crab, a halo for each cannon, the
 * wheel that picks one and a small badge. The cannon table drives both halos and wheel pictures,
 * so its two entries stay in step across them. The shared folder prefix then turns the picture
 * names into the paths that the parts ask for.
 */
import { adjust, canvas, fromTable, lettering, oneByOne, ownSheet, plate, type Tone, under } from '@game/assets/art';
import { armedCrab } from '@game/assets/fish/fish/drawings/figures/curios';
import {
  around,
  ball,
  bolt,
  chip,
  darker,
  flame,
  gilded,
  GILT,
  piece,
  spiky,
  STEEL,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';

const OLIVE: Tone = { top: '#7aa858', bottom: '#34582c', edge: '#14280e', rim: '#ffd86a', ink: '#ffffff' };

/**
 * The keys become picture names: `power` yields both `power` and `aura_power`. Each name needs
 * three characters, because the halo reads `name[0]` to `name[2]`, and each colour needs six hex
 * digits, because the halo appends two more for opacity.
 */
const CANNONS = {
  power: { colour: '#ff6a2a', name: '能量炮', sign: bolt(0, 14, 0.5) },
  free: { colour: '#2ac8f0', name: '免费炮', sign: written('免', 0, 14, 32, '#fff') },
};

const gun = (colour: string, sign: Ink) =>
  drawing(
    [140, 150],
    flame(0, -50, 0.6, 0, colour),
    bothSides(piece('M24-6L58-26L52 14L64 40H24Z', STEEL)),
    piece('M-17-44H17L23 8H-23Z', colour, line('M-22-18H22', GILT, 6)),
    gilded('M-23-54H23V-40H-23Z'),
    gilded(oval(0, 14, 36)),
    piece(oval(0, 14, 27), darker(colour, 0.2)),
    sign,
  );

/** Reads from any side, since the upper seat shows its lower half. */
const aura = (colour: string, name: string) =>
  drawing(
    [340, 340],
    shape(oval(0, 0, 160), {
      radial: [`${colour}00 0.3`, `${colour}aa 0.72`, `${darker(colour)}ee 0.74`, darker(colour)],
    }),
    line(oval(0, 0, 160), GILT, 5) + line(oval(0, 0, 118), '#ffffffcc', 3),
    around(
      4,
      times(3, i => at([0, 0, 1, (i - 1) * 16], written(name[i], 0, -139, 32, '#fff'))) +
        at([0, 0, 1, 45], at([0, -139], chip(spiky(5, 14, 6), GILT))),
    ),
  );

/**
 * The stripes start 29 apart, from -136 to 125, and lean 10 to the left, so they stay inside the
 * bar from -150 to 150. At -112 the bar ends at -96, just clear of the window's border.
 */
const hazard = (y: number) =>
  shape(`M-150 ${y}H150v16H-150Z`, GILT, '#14280e') +
  times(10, i => shape(`M${-136 + i * 29} ${y}h12l-10 16h-12Z`, '#14280e'));

/**
 * The pane in the casing is 294 by 184; the wheel's mask, 286 by 180, lies within it, so change
 * the two together.
 */
export default under('fish/game/specialPlay/armedCrab/res/', {
  ...oneByOne({
    crab: portrait(armedCrab()),
    ...under(
      'aura_',
      fromTable(CANNONS, ({ colour, name }) => aura(colour, name)),
    ),
  }),
  ...ownSheet('crabWheel', {
    casing: canvas(
      [400, 270],
      plate([384, 256], OLIVE, { corner: 30, rim: 5, foot: 6, gloss: 0.08 }),
      drawing(
        [384, 256],
        shape('M-147-92H147V92H-147Z', { radial: ['#1c5a9a', '#061430'] }, '#14280e', 6),
        hazard(-112) + hazard(95),
        bothSides(ball(170, -92, 7, STEEL), ball(170, 88, 7, STEEL), gilded('M184-20L144 0L184 20Z')),
      ),
    ),
    ...fromTable(CANNONS, ({ colour, name, sign }) =>
      canvas(
        [140, 180],
        adjust(gun(colour, sign), { at: [0, 10] }),
        lettering(name, 34, { tone: 'gold', at: [0, -64] }),
      ),
    ),
    spacer: drawing([50, 50], chip(spiky(5, 22, 10), GILT)),
  }),
  badge: plate([80, 54], OLIVE, { corner: 16, rim: 3, foot: 3 }),
});
