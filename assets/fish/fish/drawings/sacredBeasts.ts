/** The phoenix that drops fine fire, and the four beasts that drop elements. */

import { adjust, type Picture } from '@game/assets/art';
import { BEAST_PLACE, BEAST_SIZE, type BeastPart, type Joint, JOINTS } from '../living';
import { cheeks, eyes, mouth } from './figures/faces';
import { HAUNCH, hoofed, LITHE, pawed, SHOULDER, STOUT } from './figures/limbs';
import {
  around,
  blossom,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  SNOW,
  spiky,
} from './figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  oval,
  paddle,
  scales,
  shape,
  spots,
  times,
} from './pen';

/**
 * Shared by several beasts for bellies, muzzles, tusks and horns, so a new tone shows on all of
 * them.
 */
const CREAM = '#fff2d8';

/** The parts of a beast that gallops. The legs hang from their hips, and the head is drawn from the middle of its face. */
export interface Beast {
  /**
   * Drawn with its root at the origin, since beastPart moves that point to the joint and turns the
   * tail about it.
   */
  tail: Ink;
  /**
   * Serves both the near and the far side, so it must not carry anything that belongs to one side
   * alone.
   */
  hindLeg: Ink;
  foreLeg: Ink;
  /**
   * The one part in the beast's own coordinates: it is neither moved to a joint nor tilted.
   */
  trunk: Ink;
  /**
   * Reduced to 0.9 when it is placed, so it is drawn slightly larger than it appears.
   */
  head: Ink;
}

/** One part by itself, at its place: the legs hang straight, for the room to swing. */
export function beastPart(beast: Beast, part: BeastPart, tilt = 0): Picture {
  // Gives a part the full canvas and the common placement of the beast, so that separate parts fit
  // together when laid over each other without further offsets.
  const inBeast = (ink: Ink) => drawing(BEAST_SIZE, at(BEAST_PLACE, ink));
  // The ink is turned about its own origin and then moved to the joint, which is why a leg swings
  // from the hip and not around the middle of the picture.
  const hung = (joint: Joint, ink: Ink, scale = 1) =>
    inBeast(at([JOINTS[joint][0], JOINTS[joint][1], scale, tilt], ink));
  const inShade = (picture: Picture) => adjust(picture, { brightness: 0.84 });
  switch (part) {
    case 'trunk':
      return inBeast(beast.trunk);
    case 'core':
      // Both pieces already carry the beast's placement, so they are joined without inBeast, which
      // would apply it a second time. The head comes last and overlaps the neck, and any tilt
      // passed in is ignored.
      return drawing(BEAST_SIZE, beastPart(beast, 'trunk').svg, beastPart(beast, 'head').svg);
    case 'tail':
      return hung(part, beast.tail);
    case 'head':
    case 'asleep':
      // Both names lead to the same head at the same joint; a sleeping face has to come from the
      // ink in the beast that was passed in. The joint is named outright instead of using the
      // part.
      return hung('head', beast.head, 0.9);
    case 'nearHind':
      return hung(part, beast.hindLeg);
    case 'nearFore':
      return hung(part, beast.foreLeg);
    case 'farHind':
      // The far legs reuse the near ones at joints of their own, and the darker tone sets them
      // back.
      return inShade(hung(part, beast.hindLeg));
    case 'farFore':
      return inShade(hung(part, beast.foreLeg));
  }
}

/** The whole beast in mid-leap. */
export function leaping(beast: Beast): Picture {
  // The third entry of a joint is its tilt in the leap. Parts drawn for the room leave it out and
  // hang at 0.
  const part = (joint: Joint) => beastPart(beast, joint, JOINTS[joint][2]).svg;
  // Painted from far to near: the trunk covers the tops of the far legs, while the near legs and
  // the head lie over the trunk.
  return drawing(
    BEAST_SIZE,
    part('tail') + part('farHind') + part('farFore') + beastPart(beast, 'trunk').svg,
    part('nearHind') + part('nearFore') + part('head'),
  );
}

/** Clad in gold: its element is metal. */
export function whiteTiger(): Beast {
  const stripe = '#3a4060';
  // A pair of stripes that come in from both sides and leave the middle free. For y 14 the left
  // one runs from x -24 to -8 and the right one from 24 to 8, starting 6 higher.
  const bands = (y: number) => line(`M-24 ${y}q10 8 16 0M24 ${y - 6}q-8 10-16 4`, stripe, 5);
  // The outline serves twice, as the plate and as its bright inner rim. The jewel is added after
  // the finished plate, so it lies on top of it.
  const plate = (outline: string, jewel: Ink) => gilded(outline, line(outline, '#fff3a0', 5)) + jewel;
  // The leg plates follow the paws in the markup and cover the fur at the hip. The five body
  // stripes stand 21 apart, from x -66 to 18. In the head, the ears and ruffs come before the face
  // so that it covers their inner ends. Eyes, muzzle and fangs are shifted 3 to the right, which
  // turns the face slightly forward.
  return {
    tail:
      rod('M8 4C-22 8-40-14-28-38C-22-54-36-66-46-58', SNOW, 15) +
      line('M-14-2l-4 12M-32-14l-12 4M-33-34l-12-4', stripe, 5) +
      gilded('M-40-68L-64-60L-56-48L-66-40L-42-46Z'),
    hindLeg:
      pawed(HAUNCH, SNOW, GILT, bands(0), bands(14)) +
      plate('M-24-8C-24-34 24-36 26-8Q0 8-24-8Z', gem(1, -16, 6, '#35c8ff')),
    foreLeg:
      pawed(SHOULDER, SNOW, GILT, bands(8), bands(22)) +
      plate('M-22-2L-26-30Q0-46 26-28L22 0Q0 14-22-2Z', gem(0, -16, 7, '#ff3d5e')),
    trunk: piece(
      LITHE,
      SNOW,
      shape('M-60 50C-30 20 0 30 30 36Q70 40 100 20V70H-60Z', CREAM),
      times(5, i => shape(`M${-66 + i * 21}-56q-2 34 9 56q2-28 7-56Z`, stripe)),
      line('M34-50Q22 0 40 56', GILT, 14),
    ),
    head: inks(
      bothSides(
        piece(oval(38, -44, 18), SNOW, spots('#ffb8c0', [38, -41, 10])),
        piece('M44-12L76-2L62 8L78 20L60 25L64 42L30 42Z', SNOW),
      ),
      piece(
        'M-54-4C-56-62 56-62 54-4C60 36 34 52 0 52C-34 52-60 36-54-4Z',
        SNOW,
        bothSides(shape('M60-12L40-3L60 2ZM62 10L42 14L58 24ZM22-60L20-40L34-54Z', stripe)),
      ),
      line('M-10-42H14M-7-32H11M-13-22H17M2-42V-22', '#e8960c', 4.4),
      at([3, 1, 1.12], eyes({ eyes: 'fierce', iris: '#2a9af0', brows: stripe }, 22)),
      chip(oval(3, 27, 25, 18), CREAM),
      at([3, 30, 1.1], mouth('fangs')),
      chip('M-7 13H13Q11 24 3 25Q-5 24-7 13Z', '#ff7a8a'),
    ),
  };
}

/** Overgrown with leaves: its element is wood. */
export function woodBoar(): Beast {
  const [coat, bark] = ['#a8683a', '#5a3420'];
  // The stem is at the origin and the tip points up, so a tilt swings the leaf about its stem: -90
  // would lay it towards the tail.
  const leaf = (x: number, y: number, tilt: number, scale = 1.3, colour = '#5ad03c') =>
    at([x, y, scale, tilt], piece('M0 2Q-16-14 0-32Q16-14 0 2Z', colour, folds('M0 0V-24', colour)));
  // The seven leaves along the back form a low arch: y is -30 at the first, -42 at the fourth and
  // about -30 again at the last, while the tilt eases from -42 to -24. They are painted before the
  // body, which hides their stems. The tusks are mirrored inside a group that is shifted by 3, so
  // they stay even about the snout and not about the head.
  return {
    tail: rod('M8 2C-24 6-34-18-20-24S-22-46-40-34', '#6a9a3a', 7) + leaf(-40, -34, -58, 1) + leaf(-26, -6, -110, 0.8),
    hindLeg: hoofed(HAUNCH, coat, bark, line('M-14-14Q2-24 16-12M-14 0Q2-10 16 2', '#ffe0a8aa', 5)),
    foreLeg: hoofed(SHOULDER, coat, bark, line('M-12-10Q2-18 14-8M-10 4Q2-4 12 6', '#ffe0a8aa', 5)),
    trunk: inks(
      times(7, i => leaf(-84 + i * 22, -30 - 12 * Math.sin(i / 1.9), -42 + i * 3, 1.5, i % 2 ? '#7ae04a' : '#2fb04a')),
      piece(
        STOUT,
        coat,
        shape('M-90 60C-40 26 40 30 100 30V70H-90Z', '#e8b888'),
        times(3, i => line(`M-88 ${-16 + i * 15}Q-30 ${-32 + i * 16} 34 ${-18 + i * 14}`, '#ffe0a8aa', 6)),
      ),
      rod('M-66-42Q-40 0-52 46', '#4a9a2f', 6),
      blossom(-52, -6, 13, '#ff9ad0') + leaf(-48, 26, 70, 0.9) + leaf(-58, -22, -80, 0.8),
    ),
    head: inks(
      around(5, leaf(0, -44, 0, 1.3, '#2fb04a'), 84),
      bothSides(piece('M22-36L64-62L56-12Z', coat, shape('M34-34L56-50L51-24Z', '#ffb8a8'))),
      piece(
        'M-56 0C-56-60 56-60 56 0C62 38 30 52 0 52C-30 52-62 38-56 0Z',
        coat,
        shape(oval(2, 46, 46, 26), '#d89a68'),
      ),
      leaf(2, -30, 24, 0.9, '#7ae04a') + leaf(2, -30, -24, 0.9, '#7ae04a'),
      at([3, -9, 1.12], eyes({ eyes: 'fierce', iris: '#3ac04a', brows: bark }, 23)),
      at([3, 0], bothSides(piece('M18 42C44 48 58 26 48-2Q40 22 18 24Z', CREAM, folds('M30 40Q46 30 46 14', CREAM)))),
      piece(oval(3, 23, 26, 19), '#ff9a8a', shape(oval(-6, 22, 5, 7), '#7a1028'), shape(oval(12, 22, 5, 7), '#7a1028')),
    ),
  };
}

/** Mailed in its own hide, with the tide at its feet: its element is water. */
export function waterRhino(): Beast {
  const [coat, mail] = ['#5aa8f0', '#2a6ac8'];
  // A drop with its tip upwards, so the tilt tells where it flies: -60 throws it up and towards
  // the tail.
  const splash = (x: number, y: number, scale: number, tilt: number) =>
    at([x, y, scale, tilt], piece('M0 16C-20 16-18-6 0-34C18-6 20 16 0 16Z', '#5af0f0'));
  // The foot and its three nails stand at fixed heights from 50 down, whatever outline is given,
  // so a leg outline has to reach that far for the two to join.
  const toes = (outline: string) =>
    piece(outline, coat, folds('M-20 18Q0 28 18 18M-14 32Q0 38 14 32', coat, 4)) +
    piece('M-17 50H17L22 74Q0 80-20 74Z', coat, spots(SNOW, [-12, 74, 7], [2, 76, 7], [15, 74, 7]));
  // The same outline is filled and then stroked in a lighter tone for the rim, so the two cannot
  // drift apart.
  const plate = (outline: string) => piece(outline, mail, line(outline, '#8ae0ff', 6), spots('#bff4ff88', [0, -18, 5]));
  // The mail on the body gets its bright line only at the front and rear edges, by a separate
  // path, because a stroke around the whole shape would also run along the top and bottom. The
  // horns are painted after the eyes, and the small upper one after the large one, so it stands in
  // front.
  return {
    tail: rod('M8 2Q-20 4-26-18', coat, 10) + splash(-28, -30, 0.9, -20) + splash(-42, -18, 0.6, -60),
    hindLeg: toes(HAUNCH) + plate('M-25-2C-28-36 26-38 27-4Q0 14-25-2Z'),
    foreLeg: toes(SHOULDER) + plate('M-23 2C-28-38 28-40 24 2Q0 16-23 2Z'),
    trunk: inks(
      piece(
        STOUT,
        coat,
        shape('M-90 62C-40 32 40 34 100 34V70H-90Z', '#c8ecff'),
        shape('M-60-60H0Q16 0-4 40Q-36 48-60 34Q-44-10-60-60Z', mail),
        line('M-60-60Q-44-10-60 34M0-60Q16 0-4 40', '#8ae0ff', 6),
        line('M-46-14q9-12 18 0t18 0t14 0M-46 6q9-12 18 0t18 0t14 0', '#e0faff', 4.4),
      ),
    ),
    head: inks(
      bothSides(piece('M26-34Q30-74 56-66Q66-40 44-18Z', coat, shape('M37-34Q40-60 52-57Q54-42 44-28Z', '#ffb8c0'))),
      piece(
        'M-50-8C-50-62 50-62 50-8C66 34 42 58 2 58C-38 58-64 34-50-8Z',
        coat,
        shape(oval(3, 44, 50, 28), '#a8dcff'),
        shape('M-60-60H60V-30Q2-8-60-30Z', mail),
        line('M-60-30Q2-8 60-30', '#8ae0ff', 5),
      ),
      at([3, -4, 1.1], eyes({ eyes: 'keen', iris: '#1a50c0', brows: '#14387a' }, 28), cheeks(40, 20)),
      piece('M-17 26Q-14-26 14-76Q16-22 23 26Q3 38-17 26Z', CREAM, line('M-18 16Q3 26 24 16M-13-6Q3 2 20-6', GILT, 6)),
      piece('M-8-24Q-4-40 4-48Q10-36 12-24Q2-18-8-24Z', CREAM),
      spots('#14387a', [-24, 38, 4], [30, 38, 4]) + at([3, 45], mouth('smirk')),
    ),
  };
}

/** Aflame from mane to paws: its element is fire. */
export function fireLion(): Beast {
  const [coat, mane] = ['#ffb22e', '#f0442a'];
  // Two flames are laid down before the leg and seem to lick out from behind it, while a third is
  // handed over as a mark on the leg itself.
  const burning = (outline: string) =>
    flame(-18, 52, 0.8, -64) +
    flame(-12, 40, 0.6, -40) +
    pawed(outline, coat, CREAM, flame(0, 2, 0.62, -20, '#ff7a2a'));
  // The mane is built from the outside in: a ring of eleven flames, a spiky disc, the ears, and
  // then the face that covers the middle. The four flames on the back alternate between orange and
  // the mane's red, and the body painted after them hides their roots.
  return {
    tail: rod('M8 4C-24 8-38-14-26-36', coat, 11) + flame(-24, -48, 1.25, -14) + flame(-36, -38, 0.8, -50, '#ff8a1c'),
    hindLeg: burning(HAUNCH),
    foreLeg: burning(SHOULDER),
    trunk: inks(
      times(4, i => flame(-74 + i * 24, -34, 0.8, -52, i % 2 ? '#ff8a1c' : mane)),
      piece(LITHE, coat, shape('M-60 50C-30 20 0 30 30 36Q70 40 100 20V70H-60Z', CREAM)),
    ),
    head: inks(
      around(11, flame(0, -64, 1.05, 14, '#ff7a1c')),
      piece(spiky(13, 76, 58), mane, around(13, folds('M0-48V-68', mane))),
      bothSides(piece(oval(37, -38, 15), coat, spots('#ff8a6a', [37, -36, 8]))),
      piece('M-50-2C-52-56 52-56 50-2C54 34 30 50 0 50C-30 50-54 34-50-2Z', coat),
      at([3, -1, 1.12], eyes({ eyes: 'fierce', iris: '#e8380a', brows: '#8a2a0a' }, 21)),
      chip(oval(3, 27, 26, 19), CREAM),
      at([3, 30, 1.1], mouth('fangs')),
      chip('M-7 13H13Q11 24 3 25Q-5 24-7 13Z', '#7a1028'),
      flame(2, -32, 0.5),
    ),
  };
}

/** In full flight, its train of fire-eyed feathers behind it. */
export function phoenix(): Picture {
  const [plumage, ember, sun] = ['#ff7a24', '#f0382a', '#ffd23c'];
  // The quill and the eyed feather at its end are placed separately, so x and y must stay near the
  // last point of the course: the first one ends at (-104, 26) and its feather stands at (-112,
  // 22). An untilted feather points up; -70 lays it back along the train.
  const train = (course: string, x: number, y: number, tilt: number, scale = 1) =>
    rod(course, ember, 6) +
    at(
      [x, y, scale, tilt],
      piece('M0 20C-26 14-24-16 0-52C24-16 26 14 0 20Z', ember, folds('M0 14V-44M0 6L-14-10M0 6L14-10', ember)),
      chip('M0 13C-15 9-14-10 0-30C14-10 15 9 0 13Z', sun),
      gem(0, 0, 6.5, '#35c8ff'),
    );
  // From the shoulder at the origin: the quills of the wing's tip are the longest, and each bends back.
  const quills = (count: number, length: number, from: number, spread: number, colour: string) =>
    times(count, i => {
      // Each quill is 8.5 percent of the full length shorter than the one before: of seven at 138,
      // the last measures about 68. From the thirteenth on the reach would turn negative and the
      // feather would flip over.
      const reach = length * (1 - i * 0.085);
      // The roots creep back by 3 and down by 1.5 while the tilt falls by the spread, so the seven
      // long quills fan from 14 to -70 degrees. Shorter ones are painted later and overlap the
      // longer.
      return at(
        [-i * 3, i * 1.5, 1, from - i * spread],
        piece(
          `M-9 6C-16 ${-reach * 0.5}-16 ${-reach * 0.8}-22 ${-reach}C4 ${-reach * 0.86} 15 ${-reach * 0.4} 9 6Z`,
          colour,
          folds(`M0 0Q2 ${-reach * 0.5}-15 ${-reach * 0.9}`, colour),
        ),
      );
    });
  // Lays three rows over each other, long to short, and covers their roots with the shoulder. It
  // needs three colours in that order; the second also colours the shoulder.
  const pinion = (x: number, y: number, scale: number, tilt: number, colours: readonly string[]) =>
    at(
      [x, y, scale, tilt],
      quills(7, 138, 14, 14, colours[0]),
      quills(6, 92, 12, 16, colours[1]),
      quills(4, 52, 8, 20, colours[2]),
      piece('M-26 14C-30-8-6-26 14-18C26-10 20 14 4 20Q-14 24-26 14Z', colours[1]),
    );
  // The far wing goes first, smaller and in darker colours, and stays in every pose. Only the near
  // wing passes through paddle, which leaves it out of the still, blinking and biting poses and
  // makes it the one visible part in the paddle pose, so it can beat by itself.
  return drawing(
    [340, 250],
    pinion(66, 6, 0.8, 34, [darker(ember), darker(plumage), darker(sun)]),
    train('M-14 36C-50 14-76 14-104 26', -112, 22, -70, 0.9) +
      train('M-14 46C-44 84-64 96-84 96', -96, 102, -102, 0.82) +
      train('M-14 42C-60 38-84 70-116 62', -126, 62, -94, 1.02),
    piece(
      'M-34 42C-8 22 20 28 48 14C74 2 74-20 84-36C96-54 126-48 128-26C128-10 114-6 108 8C98 44 60 64 18 58C-2 56-22 52-34 42Z',
      plumage,
      scales(-30, 84, 140, 12, '#c8300a88'),
      line('M-4 62Q78 62 114-8', sun, 14),
    ),
    paddle(pinion(24, 28, 1, 0, [ember, plumage, sun])),
    times(4, i =>
      at(
        [98, -44, 1, -92 + i * 26],
        rod('M0 4Q-8-14-1-30', ember, 3),
        chip('M0-24Q-9-36 0-50Q9-36 0-24Z', sun),
        spots('#35c8ff', [0, -36, 3]),
      ),
    ),
    piece('M121-38C136-38 145-30 146-16C138-20 130-20 122-18Z', GILT, line('M123-26Q136-26 144-18', '#8a4504', 1.8)),
    shape('M92-26C100-42 116-42 126-30C116-18 102-16 92-26Z', sun, ember, 2),
    eye(109, -29, 7.5),
    line('M98-37Q110-46 123-36', ember, 4.4),
    glints([-70, -30, 10], [-20, 92, 8], [120, -84, 8], [134, 34, 7]),
  );
}
