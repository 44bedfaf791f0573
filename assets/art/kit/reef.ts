/** What grows on a sea floor. Every growth stands on the lower edge of its picture. */

import { adjust, type Adjustments } from './adjust';
import { alpha, mix, paint, type Paint } from './paint';
import { svg, type Picture, type Size } from './Picture';

/**
 * Joins the pieces in index order into one string of SVG. Later pieces are painted over earlier
 * ones, so the order of drawing decides what stands in front.
 */
const times = (count: number, draw: (index: number) => string): string =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * A gradient ink needs its definition in the same picture, so the markup goes in ahead of the
 * path; for a plain colour it is empty.
 */
function fill(outline: string, ink: Paint): string {
  const { url, markup } = paint(ink);
  return `${markup}<path d="${outline}" fill="${url}"/>`;
}

/**
 * A gradient ink spans the bounding box of the whole course. A course that is one straight upright
 * or level line has a box without area, where SVG paints no gradient, so give it a plain colour.
 */
function stroke(course: string, ink: Paint, width: number): string {
  const { url, markup } = paint(ink);
  return `${markup}<path d="${course}" fill="none" stroke="${url}" stroke-width="${width}" stroke-linecap="round"/>`;
}

/**
 * Two half arcs, since SVG drops an arc that ends where it began.
 */
const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/**
 * Mixing reads just red, green and blue, so apply `alpha` last: an opacity put in here would be
 * lost.
 */
const paler = (color: string, share = 0.45) => mix(color, '#ffffff', share);
const darker = (color: string, share = 0.45) => mix(color, '#0a1648', share);

/** Thick arms that fork, pale at their tips. */
function staghorn(color: string): string {
  // One path for all arms, so that the gradient runs over the whole bush and the half-transparent
  // highlight does not double where arms meet.
  const arms =
    'M100 200V128M100 170C70 160 52 140 54 100V62M54 118C34 112 24 96 26 70M100 140C134 132 146 108 144 66V44M144 100C166 96 176 78 174 56M100 132C98 100 88 84 90 40M90 84C76 78 74 66 74 54';
  // The dark line is 23 wide and the coloured one 18, which leaves a rim of 2.5 on either side.
  return (
    stroke(arms, darker(color, 0.35), 23) +
    stroke(arms, [paler(color, 0.35), color, darker(color, 0.2)], 18) +
    `<g transform="translate(-4 -2)">${stroke(arms, alpha(paler(color, 0.7), 0.5), 4)}</g>`
  );
}

/** A net of fine veins in one plane. */
function seaFan(color: string): string {
  // Tips fan out from the root at 100, 196, up to 0.595 radians to either side. The middle one,
  // index 7, has angle 0 and reach 151.2, so it ends at 100.0, 44.8.
  const tips = Array.from({ length: 15 }, (_, index) => {
    const [angle, reach] = [(index - 7) * 0.085, 160 + 14 * Math.sin(index * 0.8)];
    return [100 + reach * Math.sin(angle), 196 - reach * Math.cos(angle)].map(part => part.toFixed(1));
  });
  const veins = tips.map(([x, y]) => `M100 196L${x} ${y}`).join('');
  const nets = times(6, index => {
    // The factors 0.56 and 0.83 are the sine and cosine of the outermost vein's angle, so each net
    // ends on the outer veins. The longest reach, 141, stays below the shortest vein, about 146.
    const reach = 46 + index * 19;
    const [x, y] = [reach * 0.56, 196 - reach * 0.83];
    return `M${100 - x} ${y}Q100 ${196 - reach * 1.16} ${100 + x} ${y}`;
  });
  return (
    fill(`M100 198L${tips.map(tip => tip.join(' ')).join('L')}Z`, [alpha(color, 0.7), alpha(darker(color), 0.6)]) +
    stroke(veins + nets, [paler(color), color], 3.4) +
    stroke('M100 200V150', darker(color, 0.3), 11)
  );
}

/** Chimneys with dark mouths. */
const sponge = (color: string): string =>
  times(5, index => {
    // Both lists need one entry per tube. The last tube, at 88, is the shortest and stands in
    // front.
    const [x, top] = [[24, 66, 112, 150, 88][index], [96, 44, 70, 112, 120][index]];
    const tube = `M${x} 200C${x + 4} 160 ${x - 4} 130 ${x - 3} ${top}H${x + 35}C${x + 36} 130 ${x + 28} 160 ${x + 32} 200Z`;
    return (
      fill(tube, { across: [paler(color), color, darker(color, 0.3)] }) +
      fill(oval(x + 16, top, 19, 9), paler(color, 0.6)) +
      fill(oval(x + 16, top + 1, 13, 5.5), darker(color, 0.75))
    );
  });

/** A dome with the windings of a brain. */
const brainCoral = (color: string): string =>
  fill('M6 200C-2 120 50 84 100 84S202 120 194 200Z', { radial: [paler(color, 0.3), color, darker(color, 0.4)] }) +
  stroke(
    'M28 180q14-22 4-42t22-28M52 188q20-18 6-40t28-40M84 190q-12-24 8-40t2-52M112 190q22-20 4-44t12-44M142 188q-8-24 8-38t-14-42M170 184q6-24-8-38',
    alpha(darker(color, 0.6), 0.5),
    6,
  ) +
  fill(oval(72, 104, 30, 9), alpha('#ffffff', 0.25));

/** A bush of soft arms with bright tips. */
function anemone(color: string): string {
  const arm = (index: number) => {
    const lean = (index - 6) * 15;
    // Arms get shorter away from index 6, and odd ones by 16 more: index 6 tops out at 84, index 7
    // at 109, index 8 at 102.
    const top = 84 + Math.abs(index - 6) * 9 + (index % 2) * 16;
    const bend = 100 + lean * 0.3;
    const tip: [number, number] = [100 + lean, top];
    return (
      stroke(
        `M${100 + lean * 0.5} 196C${bend} 160 ${tip[0] + 12} 130 ${tip[0]} ${tip[1]}`,
        [paler(color, 0.3), darker(color, 0.2)],
        13,
      ) + fill(oval(...tip, 8), paler(color, 0.75))
    );
  };
  // The mound comes last to hide the roots, which lie between 55 and 145.
  return times(13, arm) + fill('M44 200q0-26 56-26t56 26Z', darker(color, 0.3));
}

/** Shelves on a stem. */
const plateCoral = (color: string): string =>
  stroke('M100 200Q88 150 104 84', darker(color, 0.4), 22) +
  times(3, index => {
    // From the bottom up: the lowest shelf has y 188 and half width 92, the highest 104 and 52.
    const [y, half] = [188 - index * 42, 92 - index * 20];
    const x = 100 + (index % 2 ? 14 : -6);
    return (
      fill(
        `M${x - half} ${y - 20}Q${x - 12} ${y + 6} ${x - 12} ${y + 34}h26Q${x + 16} ${y + 4} ${x + half} ${y - 20}Z`,
        darker(color, 0.45),
      ) + fill(oval(x, y - 20, half, 13), { across: [paler(color), color, darker(color, 0.2)] })
    );
  });

/**
 * Order matters: the seascape picks growths by index, so moving or adding one changes which corals
 * its beds show.
 */
const GROWTHS = { staghorn, seaFan, sponge, brainCoral, anemone, plateCoral };
export type Growth = keyof typeof GROWTHS;
export const growths = Object.keys(GROWTHS) as Growth[];

/**
 * Growths are drawn in a box of 200, so size 190 gives a scale of 0.95. A `scale` in `how`
 * replaces that and makes `size` ineffective.
 */
export const coral = (kind: Growth, size: number, color: string, how?: Adjustments): Picture =>
  adjust(svg(200, GROWTHS[kind](color)), { scale: size / 200, ...how });

/** A boulder, lit from above. */
export const boulder = (size: Size, color: string, how?: Adjustments): Picture =>
  adjust(
    svg(
      [200, 120],
      fill('M2 120C0 70 30 50 52 44C66 12 118 4 142 30C180 34 200 70 198 120Z', [
        paler(color, 0.35),
        `${color} 0.4`,
        darker(color, 0.5),
      ]) +
        stroke('M14 76Q28 52 54 50Q74 18 110 18', alpha('#ffffff', 0.28), 6) +
        stroke('M60 70q26 6 34 28M142 52q-6 26 14 40', alpha(darker(color, 0.7), 0.4), 4),
    ),
    { scale: [size[0] / 200, size[1] / 120], ...how },
  );
