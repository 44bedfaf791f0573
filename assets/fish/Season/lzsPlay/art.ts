/*
 * Draws the pictures of the bead game: beads, a ball whole and sprung open, lamps, the line and
 * ring that mark a choice, the monk and the lettering. One bead drawing serves as bead, ball and
 * lamp, so a change to it shows in all three. The keys become file names under the res path that
 * the page uses.
 */
import { adjust, glow, layers, lettering, ownSheet, type Picture, rect, under } from '@game/assets/art';
import { tattooedMonk } from '@game/assets/fish/fish/drawings/figures/outlaws';
import { around, chip, folds, GILT, piece } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, gem, glints, type Ink, line, oval, shape } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { res } from './parts/look';

const letters = { fill: ['#fffbe0', '#ffd23c', '#f7901c'], edge: '#4a1a08', outline: '#ffffff', shadow: 3 };

/**
 * A petal ends 40 from the centre, which keeps the flower inside the gilt ring of radius 50.
 */
const lotus = (colour: string): Ink => around(8, chip('M0-4C-13-16-9-32 0-40C9-32 13-16 0-4Z', colour));

/**
 * The shadow is painted first, 8 lower and 2 larger than the ball, so it peeks out beneath.
 */
const bead = (wood: string, petals: string): Picture =>
  drawing(
    [156, 156],
    shape(oval(0, 8, 72), '#1a080055'),
    piece(oval(0, 0, 70), wood, folds('M-60-20Q0-44 60-20M-64 14Q0-10 64 14M-52 44Q0 24 52 44', wood, 4)),
    line(oval(0, 0, 50), GILT, 5),
    lotus(petals),
    gem(0, 0, 11, '#ff4a3c'),
    glints([-36, -40, 12]),
  );

/** The ball whose upper half has sprung away. */
const openBall = (): Picture =>
  drawing(
    [170, 190],
    shape(oval(0, -10, 84), { radial: ['#fff6c8', '#ffd23c00'] }),
    at([0, -52], piece('M-58 6C-56-46 56-46 58 6Q0-14-58 6Z', '#e8a02a', lotus('#ffe680'))),
    piece('M-68 14Q0 40 68 14C66 90-66 90-68 14Z', '#b8541c', line('M-66 24Q0 50 66 24', GILT, 6)),
  );

/**
 * A lamp is the bead at 0.34, about 53 of its 156 wide, which fits the page's spacing of 62. The
 * ring's radius of 80 clears the bead's 70.
 */
export default under(`${res}/`, {
  bead: bead('#a8502a', '#ffc85a'),
  ball: bead('#e8902a', '#fff0a8'),
  openBall: openBall(),
  lamp: adjust(bead('#a8502a', '#ffc85a'), { scale: 0.34 }),
  line: layers(rect([26, 125], '#ffd23c', { corner: 13, opacity: 0.45 }), rect([10, 125], '#fffbe0', { corner: 5 })),
  ring: layers(glow(210, '#ffd23c'), drawing([180, 180], line(oval(0, 0, 80), '#fff6b0', 8))),
  monk: portrait(tattooedMonk()),
  title: lettering('点击佛珠，连珠成线', 46, letters),
  total: lettering('总倍数', 40, letters),
  ...ownSheet('won', { won: lettering('倒拔垂杨柳', 76, letters) }),
});
