/**
 * What has sunk to the floor of each sea, painted in the water's own colours and lit from above. The origin is the
 * backdrop's middle and y points down. The feet stand in the haze, below 200.
 */

import { adjust, type Adjustments, alpha, mix, type Picture, type Ruin } from '@game/assets/art';
import { coral, type Growth } from '@game/assets/art/kit/reef';
import { dragon } from '@game/assets/fish/fish/drawings/legends';
import { blueWhale } from '@game/assets/fish/fish/drawings/hunters';
import { phoenix } from '@game/assets/fish/fish/drawings/sacredBeasts';
import { at, bothSides, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';
import { block, box, cluster, column, gear, halo, pagoda, prism, roof, storey } from './masonry';

/** The dragon king's palace between its towers. */
export const dragonPalace: Ruin = stone =>
  bothSides(pagoda(-330, 196, 0.66, 3, stone)) +
  pagoda(0, 204, 1.02, 4, stone) +
  shape('M-66 204H66L130 262H-130Z', [stone.lit, stone.face]) +
  line(
    times(5, i => `M${-74 - i * 12} ${212 + i * 10}H${74 + i * 12}`),
    alpha(stone.deep, 0.35),
    2,
  );

/** A temple of six columns, of which time has taken two. */
const greekTemple: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The dark hall and its glow go first, so that the columns stand before them. The columns are 70
  // apart from -175 to 175. The fifth, at 105, is the worn one, and the beam breaks off at 92,
  // just before it. The others have their tops at -44 and their slabs at -54, exactly where the
  // beam ends (-84 + 30). The three steps come last and hide the feet.
  return (
    shape(box(-186, -50, 372, 240), [deep, shade]) +
    halo(0, 90, 130, glow, 0.55) +
    times(6, i => column(-175 + i * 70, i === 4 ? 60 : -44, 190, stone, 32, i === 4)) +
    block(-208, -84, 300, 30, stone) +
    shape('M92-84h34l-10 12l8 10l-20 8h-12Z', [face, shade]) +
    shape('M-222-84L0-176L70-146L64-130L92-120L86-104L110-84Z', [lit, face]) +
    shape('M-168-92L0-160L56-136L50-122L74-114L78-92Z', [shade, face]) +
    halo(-22, -116, 26, lit, 0.5) +
    shape('M130 166l56-26l30 30l-40 26Z', [lit, shade]) +
    block(-226, 190, 452, 16, stone) +
    block(-250, 204, 500, 18, stone) +
    block(-276, 220, 552, 22, stone)
  );
};

/**
 * Stands outside the temple, whose lowest step reaches 276 to either side. The left pair carries a
 * beam, the right column is broken, and the last one is drawn upright around its own origin and
 * then laid down by a turn of 78.
 */
const colonnade: Ruin = stone =>
  column(-420, 10, 214, stone, 36) +
  column(-342, 10, 214, stone, 36) +
  block(-450, -26, 140, 28, stone) +
  column(356, 84, 220, stone, 36, true) +
  at([470, 206, 1, 78], column(0, -110, 60, stone, 34, true));

/** The drowned city of columns. */
export const drownedCity: Ruin = stone => colonnade(stone) + greekTemple(stone);

/** A cave's mouth, full of crystals that shine by themselves. */
export const crystalCave: Ruin = stone => {
  const { face, shade, deep, glow } = stone;
  const vault =
    'M-480 240C-500 40-400-150-220-196C-60-236 150-226 280-168C430-100 490 60 470 240H380C400 100 340-30 230-88C120-140-80-150-180-104C-320-40-400 90-380 240Z';
  // The back wall goes first and the vault over its rim. The nine stalactites hang from x -280 to
  // 264, and the sine lifts the middle ones with the arch: the first starts near -80, the fifth
  // near -124. Their lengths, 34 plus a remainder of 44, look random but are the same at each
  // drawing: 34, 71, 64, 57 and so on. The crystals come last, in the foreground.
  return (
    shape('M-390 240C-400 60-300-80-170-110C-60-150 130-140 230-90C350-20 400 120 380 240Z', {
      radial: [alpha(glow, 0.5), alpha(shade, 0.7), deep],
    }) +
    shape(vault, [face, shade, deep]) +
    times(
      9,
      i =>
        `<g transform="translate(${-280 + i * 68} ${-62 - 62 * Math.sin((i + 1) * 0.3)})">${shape(`M-12-8L0 ${34 + ((i * 37) % 44)}L12-8Z`, [shade, face])}</g>`,
    ) +
    cluster(-220, 216, 0.86, stone) +
    cluster(216, 220, 0.74, stone) +
    cluster(10, 204, 0.5, stone)
  );
};

/** A galleon that lies on its side with a hole in its hull. */
export const galleonWreck: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The downs and ups of the torn hem add up to zero (-14 + 20 - 24 + 12 - 10 + 16), so the last
  // curve returns to the height of the yard. Change one and another must make up for it. The hem
  // is 90 long whatever the width, so a sail about 100 wide hangs straight, while the one of 150
  // draws in on its left.
  const sail = (x: number, y: number, width: number, height: number): Ink =>
    shape(
      `M${x - width / 2} ${y}H${x + width / 2}q16 ${height * 0.5} -4 ${height}l-16 -14l-12 20l-20 -24l-14 12l-18 -10l-10 16q12 ${-height * 0.5} -8 ${-height}Z`,
      [alpha(lit, 0.85), alpha(face, 0.55)],
    ) + line(`M${x - width / 2 - 10} ${y}H${x + width / 2 + 10}`, shade, 7);
  // The foot at 60 is below the deck. It stays hidden because the hull is painted after the masts.
  const mast = (x: number, top: number, width = 11): Ink =>
    line(`M${x} 60V${top}`, shade, width) + line(`M${x - 3} 60V${top}`, lit, 2);
  // Path data for a frame of the hull. The six stand at x -30 to 90, within the hole, and have to
  // be painted after the hole and its glow to show in front of the light.
  const rib = (i: number) => `M${-30 + i * 24} 40q-12 44 4 84`;
  // The ship is drawn upright, and `at` then leans it by 9, so the coordinates below are the
  // ship's own. Rigging, masts and sails come before the hull that covers their lower ends. The
  // fourth porthole, at x 26, is skipped because it would float in the middle of the hole.
  return at(
    [30, 96, 1.12, 9],
    line('M-170-190L-250 20M-170-190L20 10M20-240L-120 20M20-240L180 10M176-130L300-30', alpha(face, 0.7), 2),
    mast(-170, -190) + mast(20, -240, 13) + mast(176, -130),
    sail(-170, -172, 106, 78),
    sail(20, -214, 110, 66) + sail(20, -116, 150, 92),
    sail(176, -108, 92, 70),
    shape(box(2, -262, 38, 20), [lit, shade]),
    line('M270 34L380-40', shade, 12),
    shape('M-300-54H-196L-184 22H230L252 6H318Q300 120 206 168H-214Q-284 110-300-54Z', [
      mix(face, lit, 0.45),
      `${face} 0.5`,
      shade,
    ]),
    line('M-292 12H-186M-284 56H306M-268 96H286M-240 132H250', alpha(deep, 0.45), 3),
    shape('M-46 30L-14 44L12 28L48 50L92 36L78 92L94 128L36 122L6 142L-30 118L-56 126L-40 78Z', deep),
    halo(20, 100, 74, glow, 0.9),
    line(times(6, rib), face, 7),
    line('M-300-54H-196L-184 22H230L252 6H318', lit, 6),
    times(3, i => shape(box(-284 + i * 28, -32, 17, 22), [glow, alpha(glow, 0.4)])),
    times(6, i =>
      i === 3 ? '' : shape(box(-160 + i * 62, 66, 20, 18), deep) + line(`M${-160 + i * 62} 64h20`, lit, 2),
    ),
  );
};

/** The mountain whose fire no water puts out. */
export const volcanoes: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The smoke goes before the mountain, which hides its lower end. The remainder of 90 throws the
  // puffs left and right in turn (-45, 2, -41, 6), while they grow from 26 to 68 and fade from
  // 0.28 to 0.10. With more than ten puffs the opacity would turn negative. The lava follows one
  // path twice, first wide and faint as its glow, then narrow and bright, so the two paths must
  // stay equal.
  const cone = (x: number, foot: number, scale: number): Ink =>
    at(
      [x, foot, scale],
      halo(0, -290, 190, glow, 0.85),
      times(7, i =>
        shape(oval(((i * 47) % 90) - 45, -330 - i * 30, 26 + i * 7), alpha(mix(face, glow, 0.25), 0.28 - i * 0.03)),
      ),
      shape('M-330 30C-220-10-150-120-84-272L-50-262L-20-276L24-264L60-280L84-268C140-130 210-20 330 30Z', [
        lit,
        face,
        shade,
      ]),
      shape('M30-266L60-280L84-268C140-130 210-20 330 30H90C90-80 60-180 30-266Z', alpha(deep, 0.55)),
      shape('M-84-272L-50-262L-20-276L24-264L60-280L84-268Q0-238-84-272Z', ['#fff3b0', glow]),
      line('M-34-262C-44-200-10-170-30-110S-76-40-70 30M20-260C30-190 6-150 34-90S70-20 66 30', alpha(glow, 0.5), 22),
      line('M-34-262C-44-200-10-170-30-110S-76-40-70 30M20-260C30-190 6-150 34-90S70-20 66 30', '#ffe27a', 7),
      line('M-70-230C-100-150-140-90-190-40M100-200C130-140 160-80 220-20', alpha(deep, 0.3), 6),
    );
  // The far, small cone comes first: its left foot reaches to about x 125, and the large one
  // spreads to about 253 and covers it.
  return cone(330, 216, 0.62) + cone(-90, 222, 1.04);
};

/** A pyramid of nine steps with a lamp in its shrine. */
export const pyramid: Ruin = stone =>
  times(2, i => at([i ? 380 : -400, 210, 0.42], steps(stone))) + at([0, 216, 1], steps(stone));

/**
 * `pyramid` may stand above this constant, since it reads it when called and not while the module
 * loads. The seven tiers are 44 high at intervals of 42, and the overlap of 2 keeps gaps from
 * showing. They widen by 72, from 180 to 612. The lines of the stairs grow by 1.8 on either side
 * for 16 down, which follows the slanted edges of the ramp. The shrine, 58 high from -330, stands
 * exactly on the upper tier at -272.
 */
const steps: Ruin = stone =>
  halo(0, -310, 150, stone.glow, 0.7) +
  storey(0, -330, 110, 58, stone, 3) +
  block(-70, -344, 140, 18, stone) +
  times(7, i => block(-90 - i * 36, -272 + i * 42, 180 + i * 72, 44, stone)) +
  shape('M-32-272H32L66 24H-66Z', [stone.lit, stone.face]) +
  line(
    times(18, i => `M${-34 - i * 1.8} ${-262 + i * 16}H${34 + i * 1.8}`),
    alpha(stone.deep, 0.35),
    2.5,
  );

/** A town of canals, with its bridge. */
export const waterTown: Ruin = stone => {
  const { lit, face, shade, deep } = stone;
  // Built from the ground up: floors are 84 apart and 90 high, so they overlap by 6. The next
  // floor covers the upper part of the roof below, whose eaves stick out at the sides. A floor is
  // 26 narrower than the one under it, so a house 170 wide has a third floor of 118.
  const house = (x: number, width: number, floors: number): Ink =>
    times(
      floors,
      i =>
        storey(x, 130 - i * 84, width - i * 26, 90, stone, 4) + roof(x, 132 - i * 84, width + 40 - i * 26, 38, stone),
    );
  // The bridge comes after the houses and so stands in front of them. The posts of the railing
  // follow its curve by a square: the middle one starts at 52, and the outermost, five places
  // away, at 52 + 25 * 4.2 = 157. Changing the arch means fitting that factor again.
  return (
    house(-350, 190, 2) +
    house(370, 170, 3) +
    house(-520, 130, 1) +
    shape('M-262 230C-200 90-100 60 0 60S200 90 262 230H170C150 150 80 118 0 118S-150 150-170 230Z', [
      lit,
      face,
      shade,
    ]) +
    shape('M-170 230C-150 150-80 118 0 118S150 150 170 230H150C130 168 70 138 0 138S-130 168-150 230Z', deep) +
    line('M-262 206C-196 74-100 40 0 40S196 74 262 206', lit, 6) +
    line(
      times(11, i => `M${-200 + i * 40} ${(52 + (i - 5) ** 2 * 4.2).toFixed()}v24`),
      lit,
      5,
    )
  );
};

/** Spires of ice around a frozen door. */
export const frozenKeep: Ruin = stone =>
  cluster(-360, 214, 0.7, stone) +
  cluster(370, 216, 0.8, stone) +
  times(5, i => prism(-140 + i * 70, 226, 76, 200 + 130 * Math.sin(((i + 1) * Math.PI) / 6), (i - 2) * 3, stone)) +
  shape('M-46 226V110Q0 56 46 110V226Z', [stone.glow, alpha(stone.glow, 0.35)]);

/** The keep under drifting floes. */
export const iceSea: Ruin = stone => {
  // Hangs from y -322. The first three steps add up to the full `depth`, and the next two climb
  // back by half of it before the path closes. A floe of depth 120 reaches down to -202.
  const floe = (x: number, width: number, depth: number): Ink =>
    shape(
      `M${x - width / 2}-322h${width}l${-width * 0.14} ${depth * 0.5}l${-width * 0.2} ${depth * 0.14}l${-width * 0.1} ${depth * 0.36}l${-width * 0.2} ${-depth * 0.3}l${-width * 0.22} ${-depth * 0.2}Z`,
      [alpha('#ffffff', 0.75), alpha(stone.lit, 0.25)],
    );
  // The floes go first, so the spires of the keep stand in front of them.
  return floe(-440, 330, 120) + floe(120, 260, 90) + floe(520, 300, 150) + frozenKeep(stone);
};

/** The gate to the sky, with the moon behind it. */
export const skyGate: Ruin = stone => {
  const { lit, face, glow } = stone;
  // `join('')` is needed because an array added to a string would put commas between the columns.
  // Their slabs rise to -84 and so tuck under the beam, which ends at -80. The lower roof's ridge
  // at -168 meets the foot of the upper beam at -166, so the two tiers leave no gap. The clouds,
  // alternating between 222 and 234, come last and veil the feet at 214.
  return (
    halo(0, -40, 280, glow, 0.6) +
    shape(oval(0, -40, 130), [alpha('#ffffff', 0.75), alpha(glow, 0.35)]) +
    bothSides(pagoda(-420, 206, 0.6, 3, stone)) +
    [-190, -96, 96, 190].map(x => column(x, -74, 214, stone, x % 2 ? 30 : 36)).join('') +
    block(-236, -112, 472, 32, stone) +
    roof(0, -112, 520, 56, stone) +
    block(-110, -196, 220, 30, stone) +
    roof(0, -194, 330, 50, stone) +
    shape('M-46-128H46V-76H-46Z', [lit, face]) +
    times(7, i => shape(oval(-300 + i * 100, 222 + (i % 2) * 12, 96, 26), alpha(lit, 0.35)))
  );
};

/** The arena of the season: two rows of arches and the victor's cup. */
export const arena: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // Centres the row on x 0 by starting the wall at half its length to the left. Eleven arches of
  // 84 give a wall of 924, from -462 to 462.
  const arches = (y: number, count: number, width: number, height: number): Ink =>
    block((-count * width) / 2, y, count * width, height, stone) +
    times(count, i => {
      // An opening takes 0.6 of its place, so the offset of 0.2 leaves equal pillars on both
      // sides. The first of eleven starts at (0 - 5.5 + 0.2) * 84 = -445.2.
      const x = (i - count / 2 + 0.2) * width;
      // The sides go up half the height, and the curve rises by half the height of its control
      // point, a quarter more. In a wall 116 high the opening is therefore 87 high.
      const arch = `M${x} ${y + height}v${-height * 0.5}q${width * 0.3} ${-height * 0.5} ${width * 0.6} 0v${height * 0.5}Z`;
      return shape(arch, [deep, shade]);
    });
  const banner = (x: number): Ink =>
    line(`M${x} 60V-150`, shade, 6) + shape(`M${x + 3}-148h58l-14 22l14 22h-58Z`, [glow, alpha(glow, 0.5)]);
  // The banners go first, because the upper wall hides the poles from -20 down. That wall ends at
  // 96 and the lower one starts at 94, so no seam shows. The cup stands at 30, the top of its
  // plinth, and both lie over the arches.
  return (
    [-420, -250, 210, 380].map(banner).join('') +
    arches(-20, 11, 84, 116) +
    arches(94, 13, 84, 136) +
    halo(0, -80, 190, glow, 0.8) +
    shape('M-84-186H84C84-90 52-42 16-34V6H48V30H-48V6H-16V-34C-52-42-84-90-84-186Z', {
      across: [lit, glow, face, shade],
    }) +
    line('M-84-166C-136-170-132-96-62-84M84-166C136-170 132-96 62-84', mix(glow, face, 0.4), 13) +
    block(-90, 30, 180, 60, stone)
  );
};

/** A longship among standing stones. */
export const longship: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The carved signs are measured from the top and reach down to 132 below it. A stone must
  // therefore be taller than that, or they run past its foot; the shortest here is 140.
  const menhir = (x: number, height: number, tilt: number): Ink =>
    at(
      [x, 226, 1, tilt],
      shape(`M-34 0L-28 ${-height + 22}Q0 ${-height - 20} 28 ${-height + 14}L36 0Z`, { across: [lit, face, shade] }),
      line(
        `M-10 ${-height + 40}v44M-10 ${-height + 54}l18 -12M8 ${-height + 96}v36M8 ${-height + 112}l-16 12`,
        glow,
        4,
      ),
    );
  // The stones stay outside the turned group, so the ship's tilt of -6 does not move them. The
  // mast and sail come before the hull, which covers the mast's foot at 60. The eight shields are
  // 56 apart from -196 to 196, symmetric about the mast, with bosses that alternate between the
  // two bright colours.
  return (
    menhir(-470, 190, -5) +
    menhir(-380, 140, 6) +
    menhir(430, 210, 4) +
    menhir(520, 150, -8) +
    at(
      [20, 96, 1.1, -6],
      line('M0 60V-230', shade, 13),
      line('M0-226L-270-20M0-226L280-30', alpha(face, 0.7), 2.4),
      shape('M-150-196H150Q178-100 136-10L100-26L70 0L30-22L0 6L-40-18L-80-2L-130-20Q-170-100-150-196Z', [
        alpha(lit, 0.9),
        alpha(face, 0.75),
      ]),
      times(3, i =>
        shape(`M${-104 + i * 84}-196h44q16 90 0 172l-40-4q14-84-4-168Z`, alpha(mix(shade, glow, 0.12), 0.6)),
      ),
      line('M-162-196H162', deep, 10),
      shape(
        'M-300-60C-290 20-260 120-150 136H150C260 120 300 20 306-70C330-96 352-92 366-78C362-112 322-128 298-108C276-92 280-40 240 20H-240C-280-10-276-80-300-104C-330-110-346-90-340-66C-326-82-306-80-300-60Z',
        [lit, `${mix(face, lit, 0.5)} 0.5`, shade],
      ),
      line('M-236 56H238M-214 90H214', alpha(deep, 0.5), 3),
      times(
        8,
        i =>
          shape(oval(-196 + i * 56, 26, 26), [face, shade]) +
          line(oval(-196 + i * 56, 26, 24), lit, 4) +
          shape(oval(-196 + i * 56, 26, 7), i % 2 ? glow : lit),
      ),
    )
  );
};

/** The temple on its mountain, over clouds of light. */
export const olympus: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  const spark = (x: number, y: number, scale: number): Ink =>
    at([x, y, scale], halo(0, 0, 90, glow, 0.6), shape('M14-90L-30 8H-4L-18 92L34-20H6L26-90Z', ['#ffffff', glow]));
  // The temple comes last, on top of the mountain. At a scale of 0.84 its lowest step reaches 276
  // * 0.84 = 232 to either side, just within the plateau, which ends at 240. A larger scale would
  // make it overhang.
  return (
    spark(-400, -120, 1) +
    spark(430, -150, 0.8) +
    halo(0, -70, 330, glow, 0.5) +
    shape('M-560 250L-440 150L-400 160L-310 84L-240 96H240L320 74L400 166L450 150L570 250Z', [lit, face, shade]) +
    shape('M60 96H240L320 74L400 166L450 150L570 250H190Z', alpha(deep, 0.35)) +
    at([0, -84, 0.84], greekTemple(stone))
  );
};

/** What is left of something larger than any ship. */
export const leviathanBones: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The upper ends are 62 apart and the feet 58, so the ribs lean a little differently from one to
  // the next. The feet stay at 230 while the bend gets lower towards the tail. The first runs from
  // (-90, 30) to (40, 230), the seventh from (282, 60) to (388, 230).
  const rib = (i: number): string =>
    `M${-90 + i * 62} ${30 + i * 5}C${-130 + i * 62} ${-150 + i * 14} ${20 + i * 58} ${-190 + i * 22} ${40 + i * 58} 230`;
  const bone = [lit, mix(face, lit, 0.4), shade];
  // The ribs are stroked three times along the same path, at 22, 14 and 4, which gives a dark
  // edge, a body and a highlight; the widths have to shrink in this order. The skull comes last
  // and covers the front end of the spine.
  return (
    line('M-200 40C-60-20 180 0 330 90S520 200 600 196', shade, 34) +
    line('M-200 34C-60-26 180-6 330 84S520 194 600 190', lit, 8) +
    line(times(7, rib), shade, 22) +
    line(times(7, rib), face, 14) +
    line(times(7, rib), alpha(lit, 0.8), 4) +
    at(
      [-310, 96, 1.2],
      shape('M80-84C124-130 176-128 204-172C204-104 164-58 112-44Z', bone),
      shape(
        'M110 10C70 70-20 96-120 92L-196 70L-186 46L-168 66L-152 44L-132 68L-112 46L-90 70L-68 48L-44 66L-20 44L10 50C50 40 70 20 84 0Z',
        [face, shade],
      ),
      shape(
        'M130-20C110-90 40-120-40-104C-100-92-180-60-214-10L-206 18L-180 12L-172 38L-154 10L-136 34L-118 8L-98 32L-80 6L-58 30L-40 4L-16 26L4 0C50 16 100 20 130-20Z',
        bone,
      ),
      shape('M-12-62Q18-92 56-66Q48-26 14-28Q-14-34-12-62Z', deep) + halo(20, -54, 26, glow, 1),
      shape('M-192-14l34-16l-10 26Z', deep),
      line('M-170-48Q-90-104 0-96', alpha(lit, 0.9), 6),
    )
  );
};

/** Arms that reach for a ship's masts out of the dark. */
export const krakenDeep: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The course is drawn three times: a dark edge, a narrower body moved up and to the left for the
  // light, and the suckers. Those are a dashed line whose marks are just 0.1 long. An arm 46 wide
  // has suckers 13.8 across with gaps of about 28.5, so they scale with the arm.
  const arm = (course: string, width: number): Ink =>
    line(course, shade, width) +
    at([-width / 7, -width / 9], line(course, face, width * 0.62)) +
    `<g stroke-dasharray="0.1 ${width * 0.62}">${line(course, alpha(lit, 0.85), width * 0.3)}</g>`;
  // The wreck comes before the arms, so that they can close in front of it, and the body covers
  // what crosses the middle. One eye is drawn at x 44 and mirrored; its pupil sits at 42, which
  // makes both eyes look inwards.
  return (
    halo(20, 60, 300, glow, 0.3) +
    at([300, 70, 0.6], galleonWreck(stone)) +
    arm('M-560 260C-560 60-380 40-400-90C-410-170-500-170-490-110', 46) +
    arm('M-180 270C-260 60-60 20-120-130C-150-200-230-170-196-120', 56) +
    arm('M170 270C80 110 250 40 190-90C160-160 90-140 110-96', 44) +
    arm('M590 270C640 90 460 40 520-100C550-160 610-140 590-100', 50) +
    shape('M-90 270C-130 120-80 40 0 40S130 120 90 270Z', [face, shade, deep]) +
    bothSides(halo(44, 150, 44, glow, 1) + shape(oval(44, 150, 20, 13), glow) + shape(oval(42, 150, 5, 12), deep))
  );
};

/** A giant of steel, sunk to its chest, with its reactor still alight. */
export const steelGiant: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // Measured up from a ground line at 220. The four windows keep their spacing of 34 and end 126
  // below the top, so a tower must be at least that high. The lamp sits 46 above the roof, at the
  // tip of its mast.
  const tower = (x: number, height: number): Ink =>
    block(x - 30, 220 - height, 60, height, stone) +
    times(4, i => shape(box(x - 18, 236 - height + i * 34, 36, 8), glow)) +
    line(`M${x} ${220 - height}v-44`, shade, 5) +
    halo(x, 174 - height, 20, glow, 1);
  // Painted from back to front: machinery, shoulders, chest, reactor, neck, head. The neck has to
  // come before the head, whose jaw covers its top. The rings of the reactor have radii of 12, 23
  // and 34 and fade from 0.9 to 0.4, so they stay inside the dark disc of 44. What is mirrored by
  // `bothSides` is written for the right half.
  return (
    gear(-470, 150, 84, stone) +
    gear(-370, 214, 52, stone) +
    gear(480, 170, 100, stone) +
    tower(-560, 230) +
    tower(390, 170) +
    tower(590, 250) +
    bothSides(
      shape('M120 0C210-40 310 0 316 100L300 250H150L110 80Z', [lit, face, shade]) +
        line('M140 40C200 10 270 30 290 100', alpha(lit, 0.9), 6) +
        shape(oval(222, 96, 36), deep) +
        line(oval(222, 96, 36), lit, 5) +
        shape(oval(222, 96, 16), alpha(glow, 0.7)),
    ) +
    shape('M-150 10H150L176 250H-176Z', [face, shade, deep]) +
    bothSides(line('M30 40H128L140 150', alpha(deep, 0.6), 4)) +
    halo(0, 120, 110, glow, 0.6) +
    shape(oval(0, 120, 44), deep) +
    times(3, i => line(oval(0, 120, 12 + i * 11), alpha(glow, 0.9 - i * 0.25), 4)) +
    line(oval(0, 120, 50), lit, 8) +
    shape('M-40 0H40V24H-40Z', deep) +
    shape('M-84-20L-98-110Q-92-180 0-190Q92-180 98-110L84-20L40 8H-40Z', [lit, face, shade]) +
    shape('M-14-112V-206Q0-236 14-206V-112Z', [lit, face]) +
    shape('M-74-112H74L62-70H-62Z', deep) +
    bothSides(
      shape('M16-102H62L54-80H22Z', ['#ffffff', glow]) +
        halo(40, -90, 44, glow, 0.7) +
        shape(oval(104, -92, 22, 30), [lit, shade]) +
        line('M112-112V-190', shade, 6) +
        halo(112, -194, 18, glow, 1),
    ) +
    line('M-30-30H30M-24-16H24', deep, 4)
  );
};

/** A fair whose lamps still burn: the wheel, the tents and their garlands. */
export const sunkenFair: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The point with number `i` of `count` on a circle around the origin, as two strings with one
  // decimal. The count starts at the right and, as y points down, goes clockwise: `turn(3, 12,
  // 206)` is `0.0` and `206.0`, the lowest point.
  const turn = (i: number, count: number, r: number) =>
    [r * Math.cos((2 * Math.PI * i) / count), r * Math.sin((2 * Math.PI * i) / count)].map(part => part.toFixed(1));
  // The canopy ends at -86 and the wall begins at -90, so painting the canopy later hides the
  // joint. Stripes of 28 at intervals of 56 leave equal bands between them.
  const tent = (x: number, scale: number): Ink =>
    at(
      [x, 226, scale],
      halo(0, -70, 160, glow, 0.4),
      shape(box(-110, -90, 220, 96), [face, shade]),
      times(4, i => shape(box(-110 + i * 56, -90, 28, 96), alpha(lit, 0.55))),
      shape('M-34 6V-60Q0-96 34-60V6Z', [glow, alpha(glow, 0.5)]),
      shape('M0-220C-20-150-70-110-140-86H140C70-110 20-150 0-220Z', [lit, face]),
      shape('M0-220C-8-150-30-110-56-86H0ZM0-220C20-150 70-110 140-86H60C40-120 10-160 0-220Z', alpha(deep, 0.35)),
      line('M0-220v-34', shade, 5) + shape('M2-254l44 14l-44 14Z', glow),
    );
  // The wheel turns around (-40, -30), a point repeated in the legs, rims, spokes, cabins and hub;
  // move them together. The legs come first, behind the wheel.
  return (
    halo(-40, -30, 330, glow, 0.35) +
    line('M-40-30L-150 240M-40-30L70 240', shade, 16) +
    line(oval(-40, -30, 206) + oval(-40, -30, 180), face, 7) +
    at(
      [-40, -30],
      line(
        times(12, i => `M0 0L${turn(i, 12, 206).join(' ')}`),
        alpha(face, 0.8),
        4,
      ),
    ) +
    times(12, i => {
      // `turn` gives strings for use in paths, so they are made numbers again before the
      // arithmetic.
      const [x, y] = turn(i, 12, 206).map(Number);
      // The hub's position is added by hand, and no angle is passed, so the cabins hang upright
      // wherever they are on the rim.
      return at(
        [x - 40, y - 30],
        halo(0, 16, 34, glow, 0.7),
        shape('M-17 8H17L12 32H-12Z', [glow, shade]),
        line('M-20 8Q0-16 20 8', lit, 6),
      );
    }) +
    shape(oval(-40, -30, 24), [lit, shade]) +
    tent(-430, 0.9) +
    tent(300, 1.1) +
    tent(530, 0.7) +
    times(2, side => {
      // The garlands start above the left tent and the tent at 300, and both run inwards.
      const from = side ? 300 : -430;
      // Nine lamps at intervals of 34 span 272. The sine is zero at both ends and 1 at the fifth
      // lamp, so the string starts and ends at -16 and sags to 44. The 8 is the number of gaps and
      // must stay one less than the lamps.
      return times(9, i =>
        shape(oval(from + (side ? -1 : 1) * i * 34, -16 + 60 * Math.sin((i * Math.PI) / 8), 6), glow),
      );
    })
  );
};

/** One of the game's own creatures, so large and so far away that only its shape is left. */
const giant = (creature: Picture, length: number, how: Adjustments): Ink =>
  adjust(creature, { scale: length / creature.size[0], blur: 1.4, ...how }).svg;

/** A mother and her calf pass over a ridge. */
export const whales: Ruin = ({ lit, face, shade }) =>
  shape('M-620 250C-480 120-380 160-280 130S-80 190 60 176S300 90 420 130S600 190 660 250Z', [face, shade]) +
  giant(blueWhale(), 520, { tint: mix(face, lit, 0.3), opacity: 0.5, at: [70, 50], rotate: 6 }) +
  giant(blueWhale(), 190, { tint: lit, opacity: 0.5, at: [-330, -30], rotate: 12 });

/** The azure dragon circles over its palace. */
export const dragonsLair: Ruin = stone =>
  at([0, 20, 0.9], dragonPalace(stone)) +
  giant(dragon(), 760, { tint: stone.face, opacity: 0.5, at: [0, 40], rotate: -8 });

/** The fire bird rises before the gate to the sky. */
export const phoenixGate: Ruin = stone =>
  skyGate(stone) + giant(phoenix(), 330, { tint: mix(stone.glow, stone.lit, 0.35), opacity: 0.42, at: [0, 50] });

/** A ship that the ice has caught. */
export const iceboundWreck: Ruin = stone => iceSea(stone) + at([-20, 30, 0.86], galleonWreck(stone));

/** Corals as high as houses. */
export const coralForest: Ruin = ({ lit, face, shade, glow }) => {
  // Half the size in the position keeps corals of different sizes on one base line: a size of 300
  // gives -66, one of 400 gives -16. `near` moves the colour towards the shade, and those right of
  // the middle are flipped for variety.
  const giantCoral = (kind: Growth, size: number, x: number, near: number): Ink =>
    coral(kind, size, mix(mix(face, lit, 0.34), shade, near), { at: [x, size / 2 - 216], flip: x > 0 }).svg;
  // Painted from far to near, so the pale corals come first and the darker ones overlap them.
  // Place a new one by its `near`.
  return (
    halo(0, 80, 340, glow, 0.22) +
    giantCoral('staghorn', 300, -330, 0) +
    giantCoral('seaFan', 270, 350, 0) +
    giantCoral('sponge', 230, 130, 0.1) +
    giantCoral('staghorn', 400, -60, 0.25) +
    giantCoral('plateCoral', 220, -240, 0.4) +
    giantCoral('seaFan', 190, -430, 0.5) +
    giantCoral('staghorn', 260, 270, 0.45) +
    giantCoral('brainCoral', 210, 80, 0.55) +
    giantCoral('anemone', 170, 420, 0.6)
  );
};

/** The mermaids' city of shells and spires. */
export const mermaidPalace: Ruin = stone => {
  const { lit, face, shade, deep, glow } = stone;
  // The dome's height follows from the width, not from `height`: the pearl floats 1.95 widths
  // above the wall. For `spire(-178, 216, 72, 190)` the wall ends at 26 and the pearl is at
  // -114.4, so a wider spire also grows taller.
  const spire = (x: number, foot: number, width: number, height: number): Ink =>
    storey(x, foot - height, width, height, stone, 2) +
    shape(
      `M${x - width * 0.74} ${foot - height}C${x - width * 0.9} ${foot - height - width} ${x - width * 0.1} ${foot - height - width} ${x} ${foot - height - width * 1.9}C${x + width * 0.1} ${foot - height - width} ${x + width * 0.9} ${foot - height - width} ${x + width * 0.74} ${foot - height}Z`,
      { across: [lit, face, shade] },
    ) +
    halo(x, foot - height - width * 1.95, 22, glow, 1) +
    shape(oval(x, foot - height - width * 1.95, 6), glow);
  // The outer spires vary by remainders, not by chance: widths of 52, 60, 68 and 52, heights of
  // 110, 157, 134 and 111. The great dome reaches 2 below the top of the hall, which closes the
  // joint. The door must stay last, since the broad wall from 164 to 234 would otherwise cover its
  // lower part.
  return (
    halo(0, 20, 330, glow, 0.4) +
    [-380, -270, 280, 390].map((x, i) => spire(x, 220, 52 + (i % 3) * 8, 110 + ((i * 47) % 70))).join('') +
    spire(-178, 216, 72, 190) +
    spire(178, 216, 72, 190) +
    storey(0, 60, 270, 160, stone, 5) +
    block(-236, 164, 472, 70, stone) +
    shape('M-160 62C-190-60-90-150 0-170C90-150 190-60 160 62Z', { across: [lit, face, shade] }) +
    line(
      'M0 60V-168M-50 60C-70-40-40-120 0-168M50 60C70-40 40-120 0-168M-104 60C-130-40-80-120 0-168M104 60C130-40 80-120 0-168',
      alpha(deep, 0.35),
      5,
    ) +
    halo(0, -182, 40, glow, 1) +
    shape(oval(0, -182, 11), ['#ffffff', glow]) +
    shape('M-40 220V176Q0 126 40 176V220Z', ['#ffffff', glow])
  );
};

/** Two places at the sides, for a sea whose middle lies behind a view. */
export const aside =
  (left: Ruin, right: Ruin): Ruin =>
  stone =>
    at([-440, 90, 0.56], left(stone)) + at([440, 90, 0.56], right(stone));
