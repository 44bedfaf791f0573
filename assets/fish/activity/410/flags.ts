/** The flags of the teams, in a few strokes each. The box is 60 by 40, from the top left. */

import { clip, emblem, layers, type Picture, rect, svg } from '@game/assets/art';

/**
 * A flag is kept as a function that returns the SVG markup of its cloth, without frame or rounded
 * corners.
 */
type Draw = () => string;

const WIDTH = 60;
const HEIGHT = 40;

/**
 * The helpers return plain strings, so a flag is built by joining them: what comes later is
 * painted over what came before.
 */
const box = (x: number, y: number, width: number, height: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${colour}"/>`;
/**
 * Without a place it lies in the middle of the flag.
 */
const disc = (colour: string, x = 30, y = 20, r = 7) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;
const shape = (course: string, colour: string) => `<path d="${course}" fill="${colour}"/>`;

/** Stripes from the top, or from the left. A colour that comes twice is twice as wide. */
const rows = (...colours: string[]) =>
  colours
    .map((colour, i) => box(0, (i * HEIGHT) / colours.length, WIDTH, HEIGHT / colours.length + 0.3, colour))
    .join('');
/**
 * Each stripe is 0.3 wider than its share, so no thin gap shows between neighbours. With three
 * colours they start at 0, 20 and 40 and are 20.3 wide; what the last one has too much is cut off
 * in `flag`.
 */
const columns = (...colours: string[]) =>
  colours
    .map((colour, i) => box((i * WIDTH) / colours.length, 0, WIDTH / colours.length + 0.3, HEIGHT, colour))
    .join('');

/**
 * A star with five points, the first one straight up.
 */
function star(colour: string, x = 30, y = 20, r = 7): string {
  // Ten corners, 36 degrees apart, take the full radius and 0.4 of it in turn. At the default
  // place the first corner is 30 13.
  const corners = Array.from({ length: 10 }, (_, i) => {
    const radius = i % 2 ? r * 0.4 : r;
    return `${(x + radius * Math.sin((i * Math.PI) / 5)).toFixed(1)} ${(y - radius * Math.cos((i * Math.PI) / 5)).toFixed(1)}`;
  });
  return shape(`M${corners.join('L')}Z`, colour);
}

/**
 * Only the upright bar can be moved, through `x`; the level bar stays at half height. With x = 22
 * the cross stands nearer the left edge.
 */
const cross = (colour: string, width: number, x = 30) =>
  box(x - width / 2, 0, width, HEIGHT, colour) + box(0, 20 - width / 2, WIDTH, width, colour);

/**
 * The white shield comes first, so the marks lie on it.
 */
const shield = (...marks: string[]) => shape('M23 12H37V21Q37 29 30 31Q23 29 23 21Z', '#fff') + marks.join('');

/**
 * The key becomes the file name under `country/`. Shapes may run over the edge of the cloth,
 * because `flag` cuts them.
 */
const FLAGS: Readonly<Record<string, Draw>> = {
  // Nine teeth, each 4.44 high, fill the height of 40. They reach from 18 to 24.
  kte: () =>
    rows('#8a1538') + shape(`M0 0H18${Array.from({ length: 9 }, () => 'l6 2.22l-6 2.22').join('')}H0Z`, '#fff'),
  bx: () => rows('#009b3a') + shape('M30 4L55 20L30 36L5 20Z', '#ffdf00') + disc('#002776', 30, 20, 8),
  bls: () => columns('#1a1a1a', '#fdda24', '#ef3340'),
  fg: () => columns('#0055a4', '#fff', '#ef4135'),
  agt: () => rows('#74acdf', '#fff', '#74acdf') + disc('#f6b40e', 30, 20, 5),
  ygl: () => rows('#fff') + cross('#ce1124', 8),
  // The doubled yellow is 20 high between two reds of 10.
  xby: () => rows('#c60b1e', '#ffc400', '#ffc400', '#c60b1e') + box(15, 15, 7, 10, '#ad1519'),
  // Two parts of five are green, so the seam lies at 24, where both discs have their middle.
  pty: () => columns('#006600', '#006600', '#f00', '#f00', '#f00') + disc('#ffe000', 24) + disc('#f00', 24, 20, 4),
  mxg: () => columns('#006847', '#fff', '#ce1126') + disc('#8c5a2a', 30, 20, 5),
  hl: () => rows('#ae1c28', '#fff', '#21468b'),
  dm: () => rows('#c8102e') + cross('#fff', 6, 22),
  dg: () => rows('#1a1a1a', '#dd0000', '#ffce00'),
  // Nine stripes of 4.44 each; the white corner of 22.2 ends with the fifth.
  wlg: () =>
    rows('#fff', '#0038a8', '#fff', '#0038a8', '#fff', '#0038a8', '#fff', '#0038a8', '#fff') +
    box(0, 0, 24, 22.2, '#fff') +
    disc('#fcd116', 12, 11, 6),
  rs: () => rows('#d52b1e') + box(26, 9, 8, 22, '#fff') + box(19, 16, 22, 8, '#fff'),
  // The corner is as high as four of the seven stripes, about 22.8, and holds three rows of three
  // stars.
  mg: () =>
    rows('#b22234', '#fff', '#b22234', '#fff', '#b22234', '#fff', '#b22234') +
    box(0, 0, 27, 22.8, '#3c3b6e') +
    [5, 13, 21].map(x => [5, 11, 17].map(y => star('#fff', x, y + 0.5, 2.6)).join('')).join(''),
  kldy: () =>
    rows('#ff0000', '#fff', '#171796') +
    shield(...[0, 1, 2, 3, 4, 5, 6, 7].map(i => box(23 + (i % 2) * 7, 12 + Math.floor(i / 2) * 4, 3.5, 4, '#f00'))),
  snje: () => columns('#00853f', '#fdef42', '#e31b23') + star('#00853f'),
  yl: () => rows('#239f40', '#fff', '#da0000') + shape('M30 14Q36 20 30 26Q24 20 30 14Z', '#da0000'),
  rb: () => rows('#fff') + disc('#bc002d', 30, 20, 11),
  // The smaller star in the ground's colour leaves only the outline of the larger one.
  mlg: () => rows('#c1272d') + star('#006233', 30, 20, 10) + star('#c1272d', 30, 20, 5),
  sewy: () => rows('#c6363c', '#0c4076', '#fff') + shape('M15 10H27V20Q27 27 21 29Q15 27 15 20Z', '#c6363c'),
  bl: () => rows('#fff', '#dc143c'),
  // The blue path covers the lower half of the red disc. Its two half circles of radius 5, one
  // rising on the right and one sinking on the left, make the curved seam.
  hg: () =>
    rows('#fff') +
    disc('#cd2e3a', 30, 20, 10) +
    shape('M20 20A10 10 0 0 0 40 20A5 5 0 0 0 30 20A5 5 0 0 1 20 20Z', '#0047a0') +
    [
      [9, 8],
      [45, 8],
      [9, 28],
      [45, 28],
    ]
      .map(([x, y]) => box(x, y, 7, 1.6, '#222') + box(x, y + 2.6, 7, 1.6, '#222'))
      .join(''),
  // The second white disc is moved 3 to the right and passes the red one's edge, 39.4 against 38.
  // What remains of the red is a crescent open to the right.
  tns: () =>
    rows('#e70013') +
    disc('#fff', 30, 20, 11) +
    disc('#e70013', 30, 20, 8) +
    disc('#fff', 33, 20, 6.4) +
    star('#e70013', 33, 20, 4.4),
  eml: () => columns('#007a5e', '#ce1126', '#fcd116') + star('#fcd116'),
  // White comes twice, so it is 30 wide between two reds of 15.
  jnd: () =>
    columns('#f00', '#fff', '#fff', '#f00') +
    shape('M30 9L33 14L37 13L36 19L41 18L38 25H31V31H29V25H22L19 18L24 19L23 13L27 14Z', '#f00'),
  egde: () =>
    rows('#ffdd00', '#ffdd00', '#034ea2', '#ed1c24') + disc('#7a4a1c', 30, 19, 6) + disc('#8fd0f0', 30, 19, 4),
  st: () => rows('#006c35') + box(14, 26, 32, 2, '#fff') + box(18, 12, 24, 7, '#fff') + box(20, 14.5, 20, 2, '#006c35'),
  jn: () => rows('#ce1126', '#fcd116', '#006b3f') + star('#1a1a1a'),
  gsdlj: () => rows('#002b7f', '#fff', '#ce1126', '#ce1126', '#fff', '#002b7f'),
  wes: () => rows('#fff', '#00ad36'),
  // The red bars are 2 wide over white ones of 4, which leaves a white edge of 1 on each side.
  adly: () =>
    rows('#012169') +
    box(0, 8, 28, 4, '#fff') +
    box(12, 0, 4, 20, '#fff') +
    box(0, 9, 28, 2, '#e4002b') +
    box(13, 0, 2, 20, '#e4002b') +
    star('#fff', 14, 30, 5) +
    star('#fff', 45, 8, 3.4) +
    star('#fff', 38, 18, 3.4) +
    star('#fff', 52, 17, 3.4) +
    star('#fff', 45, 32, 3.4),
};

/**
 * Turns the markup into a finished picture. An unknown name would fail here, since the entry is
 * called at once.
 */
function flag(name: string): Picture {
  const cloth = svg([WIDTH, HEIGHT], FLAGS[name]());
  // Light at the top, shade at the bottom and a dark border. It is laid on after the clip, so the
  // border keeps its full width.
  const line = rect([WIDTH, HEIGHT], ['#ffffff44', '#ffffff00 0.5', '#00000022'], {
    corner: 7,
    stroke: '#2a3a5a',
    strokeWidth: 2,
  });
  // One flag needs an emblem that the string helpers can't draw. For the others this is false, and
  // `layers` gets it as an empty place.
  const dragon = name === 'wes' && emblem('spiked-dragon-head', 30, { fill: '#c8102e', edge: '#7a0818' });
  return layers(clip(layers(cloth, dragon), rect([WIDTH, HEIGHT], '#fff', { corner: 7 })), line);
}

/**
 * Drawn once, when the module loads, with the keys of FLAGS.
 */
export const flags = Object.fromEntries(Object.keys(FLAGS).map(name => [name, flag(name)]));
