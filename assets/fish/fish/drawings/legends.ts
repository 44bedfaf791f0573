/** The figures of legend, which are worth most. */

import type { Picture } from '@game/assets/art';
import { face, flesh, hairpin, locks, SKINS, tresses } from './figures/faces';
import {
  at,
  bothFlanks,
  bothSides,
  crown,
  drawing,
  eye,
  fan,
  fierceEye,
  fin,
  gem,
  glints,
  GOLD,
  isAgape,
  limb,
  line,
  oval,
  scales,
  shape,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

/** Gliding after the pearl in her hand. Her face and her hair are those of the figures from tales. */
export function mermaid(): Picture {
  // All four optional colours are given, so none of the mixes that skinOf derives from the flank
  // survive here. The edge also outlines the shell on her breast, so a change to it reaches beyond
  // the tail.
  const tail = skinOf('#ff7ac0', { back: '#c848d8', belly: '#ffe0f4', fin: '#4fe6e0', edge: '#4a1a70' });
  const hair = '#ffb83a';
  // Spreading the tail's skin and replacing its fin colour keeps the dark edge, so the pale veils
  // still match the tail's outline.
  const veil = (outline: string) => fin(outline, { ...tail, fin: '#8ff2ff' });
  // Later arguments paint over earlier ones, so the order is the depth: the hair comes before the
  // body and streams behind it, and the fingers come after the pearl and close over it. The seven
  // gems hide the seam between scales and skin. They step 7 down from (101, -12) to about (100,
  // 30), and at a radius of 4.8 neighbours overlap, so the girdle has no gaps. The five petals of
  // the flower turn by 72 degrees each, which closes the circle.
  return drawing(
    [472, 190],
    veil('M-110 2C-140-20-150-66-196-84C-188-62-204-50-226-46C-206-30-206-12-190 0C-170 8-140 8-110 2Z'),
    fin(
      'M-106 2C-130-6-160 6-190 0C-206 10-214 26-232 34C-212 44-210 64-220 84C-180 80-140 48-106 2Z',
      tail,
      fan(-104, 0, 150, 40),
    ),
    locks(
      'M170-58C130-84 96-54 66-66C44-74 30-60 10-66C20-48 36-46 44-42C30-34 16-36 2-42C14-14 46-12 66-14C54-2 40 0 28-2C56 22 110 12 140 0Z',
      hair,
      'M150-52C120-54 90-42 40-54M146-34C110-28 80-32 36-36M140-16C110-6 84-6 56-4',
    ),
    veil('M30 14C20 44-4 62-34 66C-22 50-16 34-14 18Z'),
    trunk(
      'M104-8C70-34 34-32 4-18C-30-2-60-12-110-2L-108 8C-60 16-30 26 6 28C50 34 84 40 112 26Q122 8 104-8Z',
      tail,
      scales(-104, 110, 80, 13, '#ffffff88'),
      line('M-108 4C-60 2-30 12 6 8S70 0 108 8', '#ffffff55', 8),
    ),
    veil('M94 30C84 56 60 70 34 70C44 54 52 40 60 28Z'),
    flesh('M100-8C112-22 132-34 148-32L158-6C150 8 134 18 116 28Q100 12 100-8Z', SKINS.fair),
    times(7, i => gem(101 + 3 * Math.sin(i), -12 + i * 7, 4.8, i % 2 ? '#fff0fa' : '#8ff2ff')),
    solid('M122-28C138-40 154-32 158-20C158-4 146 8 130 8C120-2 118-16 122-28Z', ['#b8fff8', '#2fc8d8'], tail.edge) +
      line('M138 6L128-26M138 6L142-32M138 6L154-24', '#ffffff99', 1.8),
    limb('M152-14C168 10 186 20 208 14', '#ffdcc0', '#a85a48', 10.5),
    shape(oval(219, 2, 13), { radial: ['#fff', '#e8faff 0.5', '#9fdcf8'] }, '#6aa8d8', 2) + spots('#fff', [214, -3, 4]),
    flesh(oval(209, 13, 7.5, 6), SKINS.fair),
    at(
      [166, -44, 0.74, 8],
      tresses(hair),
      face({ hair, fringe: 'swept', eyes: 'lashes', iris: '#18a8b8', mouth: 'laugh' }),
      crown(2, -44, 0.95),
      at(
        [40, -34],
        times(5, i => at([0, 0, 0.8, i * 72], shape('M0 0L-8-12L0-22L8-12Z', '#ff6aa8', '#a81858', 2))),
      ),
      spots('#ffe680', [40, -34, 4]),
    ),
    glints([-160, -50, 11], [-150, 30, 8], [20, -4, 9], [230, -14, 7], [64, 16, 6]),
  );
}

/**
 * The pose is read while the markup is built, so open jaws or starry eyes need this call to run
 * inside posed. A picture that is already drawn does not change with the pose.
 */
export function dragon(): Picture {
  // A copy of the gold skin with a red fin colour; GOLD itself is shared with other drawings and
  // must stay as it is.
  const flame = { ...GOLD, fin: '#ff4530' };
  // The middle of the winding body from neck to tail. It is stroked 17 lower as the pale belly
  // stripe, among the trunk's marks, so the clip cuts off whatever would leave the body.
  const spine = 'M170 0C130-34 96-30 66-2C40 22 14 14-10-4C-40-24-66-6-96 2';
  // Drawn around its own hip so that one piece of markup can be placed twice. Both legs are laid
  // down before the trunk, which covers their upper ends.
  const leg =
    fin('M-8 4L-26 10L-16 16L-24 26L-4 24Z', flame) +
    trunk('M-14-8C-16 8-18 18-8 26L2 40L18 38L10 26C4 18 12 8 14-6Z', GOLD) +
    limb('M10 36l16-5M10 37l15 6M8 38l6 12', '#fff', GOLD.edge, 3.6);
  // Position and tilt of each back fin, from the neck to the tail. The tilt follows the slope of
  // the body: at x 58 the back falls towards the tail and the fin turns by -36, at x 4 it rises
  // again and the fin turns by 28. A fin is 30 long and the steps are 24 to 28, so neighbours
  // overlap. They are painted before the trunk, which hides their roots.
  const crest = [
    [136, -34, 22],
    [110, -38, 0],
    [84, -30, -26],
    [58, -12, -36],
    [30, -3, -6],
    [4, -11, 28],
    [-22, -24, 16],
    [-48, -23, -8],
    [-72, -16, -18],
  ];
  // The head has coordinates of its own, enlarged by 1.26 and shifted by -60, so x 200 in it lands
  // at 192 in the picture. The lower jaw turns about the head's origin, some 200 units away, and
  // so a turn of 12 degrees alone would drop it far too low; the shift of -20 makes up for that.
  // The point (202, 22) ends near (199, 44) when agape and at (202, 25) when shut. The mouth's
  // dark lining changes with the same test and must keep filling the gap.
  return drawing(
    [484, 184],
    bothFlanks(
      fin(
        'M-88 2C-104-34-136-62-186-66C-168-54-166-46-166-40C-182-42-196-38-208-28C-190-26-182-20-178-14C-194-12-206-6-216 2Z',
        flame,
        fan(-84, 2, 150, 40),
      ),
    ),
    shape('M-90 0C-112-22-140-30-166-24L-150-12L-180 0L-150 12L-166 24C-140 30-112 22-90 0Z', {
      across: [GOLD.belly, GOLD.flank],
    }),
    crest.map(([x, y, tilt]) => at([x, y, 1, tilt], fin('M14 6C10-8-2-18-16-20C-10-10-12-2-14 6Z', flame))).join(''),
    at([60, 18], leg) + at([-34, 0], leg),
    trunk(
      'M172-24C130-54 90-46 56-15C38 1 20-3 0-17C-34-38-66-17-102-4L-100 8C-66 6-42-4-20 11C10 32 44 40 80 14C104-6 130 2 160 26Z',
      GOLD,
      scales(-100, 170, 110, 11, '#d9700a99'),
      at([0, 17], line(spine, GOLD.belly, 9)),
    ),
    at(
      [-60, 2, 1.26],
      fin(
        'M178-32C160-52 140-54 116-56L134-40L104-34L128-20L98-8L126-2L108 16L134 14L120 36L146 28L150 46C166 38 174 30 182 18Z',
        flame,
        fan(182, -4, 90, 30),
      ),
      fin('M174-24C160-36 150-36 138-34L148-22L132-14L148-6L138 8L156 6L158 20C168 16 174 10 180 2Z', {
        ...flame,
        fin: '#ffb02a',
      }),
      limb('M182-28C178-46 166-58 148-64M172-46L176-62M160-56L146-50', '#fff3d0', GOLD.edge, 5.5),
      limb('M194-28C196-44 206-54 198-66M199-48L210-56', '#fff3d0', GOLD.edge, 4.6),
      shape(isAgape() ? 'M176 4L228 2L218 42L180 42Z' : 'M180 4L230 2L222 28L184 24Z', '#8a1030'),
      shape(oval(202, 17, 16, 4.6), '#ff7a8a'),
      at(
        isAgape() ? [6, -20, 1, 12] : [0, 3],
        shape('M172 28L164 48L178 38L182 54L192 38L200 48L202 30Z', '#ffb02a', GOLD.edge),
        trunk('M170 14C186 16 204 24 222 20C222 34 190 38 166 26Z', GOLD),
        teeth(196, 22, 3, 8, -7),
      ),
      teeth(194, 5, 4, 8, 8, -0.4),
      trunk(
        'M158-8C158-32 184-38 200-24C206-18 210-18 216-24C234-28 240-4 229 4C212 9 198 4 186 10C178 26 158 18 158-8Z',
        GOLD,
        line('M214 1Q204-6 198-2', '#e8860a', 2.4),
      ),
      shape('M174-26Q190-36 206-20Q192-24 178-18Z', flame.fin, GOLD.edge, 1.6),
      fierceEye(189, -13, 9, GOLD.edge, '#fff8c8'),
      spots(GOLD.edge, [226, -14, 2.8]) + spots('#ff7a5a88', [174, 2, 6]),
      limb('M222-4C238 18 226 46 204 50M218-22C228-42 216-50 222-62', '#fff3d0', GOLD.edge, 1.8),
    ),
    glints([96, -24, 11], [14, 8, 8], [-56, -10, 8], [-150, -40, 9]),
  );
}

/** She floats before the full moon with the jade rabbit in her arms. */
export function moonGoddess(): Picture {
  // Drawn around its own middle, so position and size come from the caller. Both clouds are
  // painted after the robe and cover its hem.
  const cloud = (x: number, y: number, scale: number) =>
    at(
      [x, y, scale],
      solid(
        'M-44 14C-62 12-58-12-40-8C-38-28-12-28-6-16C4-32 32-26 32-8C54-14 60 14 40 16C20 26-24 24-44 14Z',
        ['#fff', '#e6dcff'],
        '#8a78d0',
        line('M-18 4q4-12 14-6t-4 12M18 6q8-8 14 0', '#b8a8f0'),
      ),
    );
  // Strokes one course three times: the dark edge at about 11.5, the colour at 8 and a thin sheen
  // of 2.4 on top.
  const silk = (course: string, colour: string) => limb(course, colour, '#8a2a70', 8) + line(course, '#ffffff66', 2.4);
  // The order of painting puts the rabbit in her arms: one sleeve comes before it and the other
  // after. Hair and hairpins are mirrored inside the head's own group, where x 0 is the middle of
  // the face; mirrored outside it, they would land on the far side of the picture's centre. The
  // rabbit's eyes sit at -2 and 9, off its own centre, which turns its face a little to the right,
  // and they blink with the pose.
  return drawing(
    [256, 240],
    solid(
      oval(14, -18, 98),
      ['#fffde0', '#ffe27a'],
      '#e8a820',
      spots('#f5c84a77', [-50, -50, 16], [84, -40, 12], [-56, 10, 9], [66, -84, 8], [84, 20, 14]),
      line(oval(14, -18, 90), '#ffffff88', 4),
    ),
    silk('M30-4C-16-60-50 0-84-26S-112-56-120-78', '#ff9ad0') +
      silk('M34 10C-10 0-44 40-78 16S-112 4-122 28', '#8fe8ff'),
    solid(
      'M6 6H50C58 30 70 52 66 82C30 98-30 96-88 66C-50 62-12 44 6 6Z',
      ['#fff', '#ffd0ea 0.45', '#f56fb0'],
      '#8a2a70',
      line('M14 30C4 56-18 70-48 72M28 30C24 60 12 78-6 84M42 30C46 56 44 76 38 90', '#ffffffbb', 2.6),
      line('M68 80C30 96-30 94-90 64', '#ffd23c', 7),
    ),
    solid('M4-14H52L52 18Q28 26 4 18Z', ['#fff', '#ffc8e4'], '#8a2a70', line('M14-16L28 8L42-16', '#e0305a', 5)),
    line('M4 17Q28 25 52 17', '#e0305a', 7) + gem(28, 21, 5, '#2fd09a'),
    at(
      [24, -46, 0.82],
      tresses('#3a2a5a'),
      bothSides(locks('M18-44C14-84 50-96 54-68C56-50 40-42 26-40Z', '#3a2a5a', 'M28-48Q30-74 46-74')),
      face({ hair: '#3a2a5a', fringe: 'parted', eyes: 'lashes', iris: '#7a4ad8', mouth: 'lips' }),
      bothSides(hairpin('#ff7ab8')),
      crown(0, -48, 0.8),
      spots('#e0305a', [3, -22, 3.4]),
    ),
    solid('M10 4C20 24 34 28 50 26L54 40C30 48 6 34-2 12Z', ['#fff', '#ffd0e8'], '#8a2a70'),
    at(
      [66, 12, 1.05],
      solid(
        'M-8-16C-18-36-12-48-6-46C0-44 2-28 2-18C8-32 18-42 22-36C26-28 14-18 10-12Z',
        ['#fff', '#f0e8ff'],
        '#7a68b0',
      ),
      solid(oval(-4, 14, 19, 16), ['#fff', '#e0d8f8'], '#7a68b0') +
        solid(oval(3, -6, 15, 13), ['#fff', '#f0e8ff'], '#7a68b0'),
      eye(-2, -7, 3.6, '#ff9ab8') + eye(9, -7, 3.6, '#ff9ab8') + spots('#ff7a9a', [4, -1, 1.8]),
    ),
    solid('M52 2C64 20 60 36 46 40C38 42 34 34 38 28C44 22 44 12 42 2Z', ['#fff', '#ffd0e8'], '#8a2a70'),
    cloud(-50, 80, 1.05) + cloud(58, 88, 1.2),
    glints([-46, -84, 10], [108, -66, 9], [-96, -2, 8]),
  );
}
