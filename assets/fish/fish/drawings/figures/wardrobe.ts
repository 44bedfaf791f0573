/** Bodies, what flutters behind them, and what carries them. The neck is at the origin and the feet are at y 100. */

import { alpha } from '@game/assets/art';
import { at, bothSides, eye, gem, type Ink, line, moved, oval, scales, shape, spots, times } from '../pen';
import { flesh, SKINS } from './faces';
import {
  around,
  ball,
  chip,
  darker,
  edgeOf,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  JADE,
  mirrored,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
} from './strokes';

/** Clothes, with the arm that goes with them. */
export interface Outfit {
  /** Apart, so that they can stride; under a robe they don't show. */
  legs?: Record<'standing' | 'lunging', Ink>;
  /**
   * Drawn after the legs, so it has to hang low enough to hide where they begin, at about y 58. It
   * is stretched sideways by the wearer's girth.
   */
  trunk: Ink;
  /** Over the knees of one who sits. */
  lap?: Ink;
  /**
   * Drawn once for the side where x is positive. person mirrors the result for the other arm and
   * lays the fist over its end, so it should finish close to HAND.
   */
  sleeve(skin: string): Ink;
}

/**
 * Runs from the shoulder at (30, 10) to (66, 26), which is under 5 units from the middle of HAND.
 * The fist has a radius of 9.5, so it covers the end of the arm.
 */
const ARM = 'M30 10Q46 32 66 26';
/**
 * The x is multiplied by 1 or -1 for the two sides, while y is shared. Moving this point means
 * moving the end of ARM, the cuffs and the mouth of the wide sleeve along with it.
 */
const HAND = [70, 24] as const;

/**
 * Returns a function because an outfit's sleeve is called later, by person. The colours are fixed
 * here, so the wearer's skin plays no part.
 */
const wideSleeve = (colour: string, trim: string) => () =>
  piece(
    'M24-2C42 2 52 14 66 12C72 34 68 56 56 66C40 56 26 36 24-2Z',
    colour,
    line('M66 8C72 34 68 56 56 68', trim, 11),
    folds('M36 18Q42 40 52 52', colour),
  );

/**
 * The toe points right. The shaft spans x 11 to 33, so its middle, 22, sits under the ankle of the
 * standing leg.
 */
const boot = (colour: string) => piece('M11 82H33L34 92Q46 94 44 104H12Z', colour, line('M10 103H46', '#fff', 4));

/**
 * The standing pair is one leg and its mirror image, so the toes turn outwards. In the lunge both
 * toes point right: the trailing leg is drawn first and lies behind. The front boot is shifted by
 * 28 so that its shaft, centred on 22, meets the shin ending at x 50.
 */
const legs = (trousers: string, boots: string) => ({
  standing: bothSides(rod('M15 58L22 84', trousers, 19), boot(boots)),
  lunging:
    rod('M-10 60L-34 70L-58 86', trousers, 19) +
    at([-52, 5, 0.94, 24], boot(boots)) +
    rod('M12 60L46 62L50 84', trousers, 20) +
    at([28, 1], boot(boots)),
});

/**
 * y is the height of the knot and the tails hang from it: at the usual 42 they end at 80, with the
 * gilt ball on 43. A garment with a higher waist passes a smaller y, as gown does with 33.
 */
const sash = (colour: string, y = 42) =>
  chip(`M-4 ${y}L-13 ${y + 38}L-3 ${y + 33}L1 ${y + 8}L7 ${y + 36}L16 ${y + 38}L5 ${y}Z`, colour) +
  ball(0, y + 1, 6, GILT);

/**
 * It has no legs, so just the tips of two dark shoes show. They are drawn before the cloth, whose
 * hem covers their upper part. The pattern goes on beneath the collar, trim and belt, which stay
 * unbroken over it. The lap for a seated wearer repeats the colours and the sash, 8 lower, but not
 * the pattern.
 */
export const robe = (colour: string, trim: string, belt: string, ...pattern: Ink[]): Outfit => ({
  trunk:
    bothSides(piece(oval(20, 99, 15, 7), '#3a3050')) +
    piece(
      'M-28-8H28C38 20 44 60 52 92Q0 104-52 92C-44 60-38 20-28-8Z',
      colour,
      ...pattern,
      shape('M-14-8L0 16L14-8Z', '#fff') + line('M-18-8L2 20M18-8L-12 38', trim, 7),
      folds('M-22 52L-28 92M22 52L28 92', colour) +
        line('M-54 89Q0 101 54 89', trim, 10) +
        line('M-42 41Q0 47 42 41', belt, 11),
    ) +
    sash(belt),
  lap:
    bothSides(piece(oval(26, 106, 15, 7), '#3a3050')) +
    piece(
      'M-44 52C-68 56-66 76-54 84L-50 102Q-28 110-6 102L0 84L6 102Q28 110 50 102L54 84C66 76 68 56 44 52Q0 62-44 52Z',
      colour,
      folds('M-30 66Q-34 82-28 98M30 66Q34 82 28 98M-10 70L0 84L10 70', colour),
      line('M-52 99Q-28 107-4 99M4 99Q28 107 52 99', trim, 8),
    ) +
    at([0, 8], sash(belt)),
  sleeve: wideSleeve(colour, trim),
});

/**
 * The skirt trails to the left as far as x -94, so unlike the robe it is not symmetrical. The
 * bodice comes second and hides the top edge of the skirt, and the sash then covers the waist. The
 * neckline is painted in SKINS.fair whatever skin the wearer has. There is no lap, so on a throne
 * the skirt stays as it is.
 */
export const gown = (skirt: string, bodice: string, belt: string, ...pattern: Ink[]): Outfit => ({
  trunk:
    piece(
      'M-23 26H23C40 54 60 80 56 100C10 114-50 112-94 92C-52 84-32 58-23 26Z',
      skirt,
      shape('M-6 30H10L34 112H-30Z', alpha('#fff', 0.45)),
      folds('M-14 44Q-26 84-56 100M16 44Q34 76 40 104', skirt),
      ...pattern,
      line('M58 98C10 112-50 110-96 90', belt, 7),
    ) +
    piece(
      'M-25-8H25L25 34Q0 40-25 34Z',
      bodice,
      shape('M-13-8L0 14L13-8Z', SKINS.fair),
      line('M-15-8L0 16L15-8', belt, 4),
      line('M-26 31Q0 37 26 31', belt, 9),
    ) +
    sash(belt, 33),
  sleeve: wideSleeve(bodice, skirt),
});

/**
 * The trunk is layered from the hips up: the thigh plates and the cloth between them, then the
 * breastplate over their top edges, then the belt over its lower edge, and the ornaments last.
 * Changing the order would bare the joins. The scale pattern is turned by -90 degrees about (0,
 * 16).
 */
export const armour = (plates: string, cloth: string, trim = GILT): Outfit => ({
  legs: legs(cloth, darker(plates, 0.45)),
  trunk: inks(
    bothSides(
      piece(
        'M2 40H34L48 74Q30 84 8 80Z',
        plates,
        folds('M4 54H42M6 66H46M18 42L22 80M28 42L36 78', plates),
        line('M48 73Q30 83 6 79', trim, 7),
      ),
    ),
    piece('M-11 42H11L13 80L0 90L-13 80Z', cloth),
    piece(
      'M-32-8H32Q40 20 32 44H-32Q-40 20-32-8Z',
      plates,
      at([0, 16, 1, -90], scales(-30, 30, 80, 10, alpha(edgeOf(plates), 0.4))),
    ),
    piece('M-35 37Q0 43 35 37V48Q0 54-35 48Z', cloth),
    piece(oval(0, 20, 12), trim) + gem(0, 20, 6, cloth) + ball(0, 46, 7, trim),
  ),
  // The shoulder plate comes last because the arm begins at (30, 10), beneath it.
  sleeve: () =>
    rod(ARM, cloth, 17) +
    rod('M54 28L63 27', trim, 17) +
    piece('M20 0C34-12 58-2 58 18Q40 26 24 18Z', plates, line('M60 17Q40 25 22 17', trim, 7)),
});

/**
 * The hem falls to y 68 at the sides while the legs start at 58, so the overlap leaves no gap at
 * the hips. The pattern lies over the collar but under the belt.
 */
export const tunic = (colour: string, trousers: string, belt: string, ...pattern: Ink[]): Outfit => ({
  legs: legs(trousers, '#3a3050'),
  trunk: piece(
    'M-29-8H29C36 16 36 44 42 68Q0 78-42 68C-36 44-36 16-29-8Z',
    colour,
    line('M-16-8L0 14M16-8L-10 36', paler(colour, 0.7), 6),
    ...pattern,
    line('M-40 43Q0 49 40 43', belt, 11),
  ),
  // The cuff is as wide as the sleeve, 18, and takes the same paler shade as the collar.
  sleeve: () => rod(ARM, colour, 18) + rod('M58 28L62 27', paler(colour, 0.7), 18),
});

/** A strong man's chest over a kilt. */
export const bareChest = (skin: string, kilt: string, belt: string, ...over: Ink[]): Outfit => ({
  legs: legs(darker(kilt, 0.4), '#3a3050'),
  trunk: inks(
    flesh(
      'M-36-8H36Q42 18 28 46H-28Q-42 18-36-8Z',
      skin,
      folds('M-26 16Q-12 25 0 15Q12 25 26 16M0 4V40M-10 30H10', skin),
    ),
    piece(
      'M-31 42H31L46 74L28 70L20 82L4 73L-12 83L-24 71L-46 75Z',
      kilt,
      folds('M-28 54l10 6M-8 58l8 8M24 54l-10 7M32 64l-8 2', kilt, 4),
    ),
    rod('M-29 44Q0 50 29 44', belt, 8) + ball(0, 47, 8, GILT),
    ...over,
  ),
  // The muscle is laid over the top of the arm and the wristband over its end. The skin is the one
  // given to bareChest, so the caller must pass the same colour to person or the fists won't
  // match.
  sleeve: () => rod(ARM, skin, 19) + flesh(oval(37, 11, 15, 14), skin) + rod('M57 28L62 27', belt, 18),
});

/** Where a rider's neck is, and how much smaller he is than one on foot. */
const SADDLE = [-18, -12, 0.8] as const;
/**
 * Offset and scale for the mount together with ASTRIDE. The near leg is placed in the mount's
 * space, not the rider's, so it keeps its position against the saddle and isn't shrunk to 0.8.
 */
const MOUNT = [-7, 6, 0.94] as const;
/** The rider's near leg, in the stirrup. */
const ASTRIDE =
  rod('M8 48L20 66L10 84', '#3a3050', 14) +
  piece('M2 82H20L30 92Q30 98 24 98H2Z', '#3a3050', line('M0 98H30', GILT, 5));

/**
 * What person needs to assemble a figure. Everything is drawn in the space of one on foot, with
 * the neck at the origin; person applies the lean, the saddle and the girth, so the parts given
 * here must not allow for them.
 */
export interface Person {
  /**
   * Its lap is used on a throne alone, and its legs are left out on a mount.
   */
  outfit: Outfit;
  /** From the middle of the face. */
  head: Ink[];
  /**
   * Colours the fists and is handed to the sleeve. Faces and bare chests are painted beforehand by
   * the caller, in whatever skin the caller chose for them.
   */
  skin?: string;
  /** How much broader than others the body is. */
  girth?: number;
  /** In the hand that swings, and in the other: upright, with the grip at the origin. */
  holds?: Ink;
  /**
   * Drawn with the body, in front of the trunk, and tilted by -10 degrees, the mirror of the 10
   * given to the thing in the other hand.
   */
  carries?: Ink;
  /**
   * Leans or shrinks with the rider or fighter, unlike the throne, which is drawn behind it and
   * stays put.
   */
  back?: Ink[];
  /** Behind the feet, and in front of the legs. */
  standsOn?: Ink;
  /**
   * Covers the legs and trunk but not the other arm. It is neither shrunk nor widened, and a
   * lunging figure doesn't draw it.
   */
  rides?: Ink;
  /** A mount carries a smaller rider, and a throne one who sits. */
  mount?: Ink;
  /**
   * Goes behind everything else at full size, and its presence is also what brings out the
   * outfit's lap.
   */
  throne?: Ink;
  /**
   * Picks the striding legs and tips the upper parts forward. It takes precedence over the mount's
   * placing, and the mount, the lap and whatever is ridden are not drawn, so it suits figures on
   * foot.
   */
  isLunging?: boolean;
}

/**
 * Builds the figure as four layers: back, body, head and the arm that swings. The swinging arm is
 * kept out of the body so that it can be handled apart, while the other arm is part of the body.
 * Each layer applies the same placement through upper, which is what keeps them joined.
 */
export function person({
  outfit,
  head,
  skin = SKINS.fair,
  girth = 1,
  holds = '',
  carries = '',
  back = [],
  standsOn,
  rides,
  mount,
  throne,
  isLunging = false,
}: Person): Figure {
  // How far the shoulders move out for a broad body. With a girth of 1.2 it is 5.2, close to the
  // 5.6 by which a trunk edge at x 28 moves, so the arms stay attached without being stretched
  // themselves.
  const reach = (girth - 1) * 26;
  // The thing is drawn first and the fist over it, so the grip looks held. side is 1 or -1 and
  // sets both the position and the direction of the tilt. With empty hands the fist is still
  // drawn.
  const hand = (side: number, thing: Ink) =>
    at([side * (HAND[0] + reach), HAND[1], 1, side * 10], thing, flesh(oval(0, 0, 9.5), skin));
  // Moved out by reach before any mirroring, so the mirrored copy moves out by the same amount the
  // other way.
  const sleeve = at([reach, 0], outfit.sleeve(skin));
  // Falls back to nothing for a rider, whose visible leg is ASTRIDE, and for outfits such as the
  // robe that define no legs.
  const legs = (!mount && outfit.legs?.[isLunging ? 'lunging' : 'standing']) || '';
  // The lunge turns everything by 11 degrees about (0, 70), near the hips, which carries the neck
  // about 13 to the right. A rider is placed by SADDLE instead: his hand at (70, 24) lands on (38,
  // 7.2). Any new part above the hips must go through here, or it will come away from the body.
  const upper = (...all: Ink[]) => {
    if (isLunging) return moved('rotate(11 0 70)', ...all);
    return mount ? at(SADDLE, ...all) : inks(...all);
  };
  // Stretches x alone about the middle line, so the height, the neck and the feet stay level.
  // Heads and hands don't pass through it and keep their shape.
  const widened = (ink: Ink) => moved(`scale(${girth} 1)`, ink);
  // In the body the order is depth. Standing, the legs and trunk go down first, then what is
  // ridden, the mount with the rider's near leg, the lap, and last the arm that carries. In a
  // lunge the legs are widened but not tipped, so the feet stay on the ground while the trunk
  // leans. The head is drawn about the middle of the face, which sits 44 above the neck.
  return {
    back: inks(throne, upper(...back)),
    body: isLunging
      ? inks(standsOn, widened(legs), upper(widened(outfit.trunk), mirrored(sleeve), hand(-1, carries)))
      : inks(
          standsOn,
          upper(widened(legs + outfit.trunk)),
          rides,
          mount && at(MOUNT, mount, ASTRIDE),
          throne && outfit.lap && widened(outfit.lap),
          upper(mirrored(sleeve), hand(-1, carries)),
        ),
    head: upper(at([0, -44], ...head)),
    arm: upper(sleeve + hand(1, holds)),
  };
}

// Behind the figure

export const cape = (colour: string): Ink =>
  piece(
    'M26-6H-26C-60-6-84 20-132 14C-122 30-116 36-126 56C-108 56-102 66-106 86C-70 74-30 100 46 88Z',
    colour,
    folds('M-36 8Q-70 36-112 36M-36 30Q-60 60-96 68', colour, 3),
  );

/** The silk that floats about an immortal. */
export const streamer = (colour: string): Ink =>
  rod('M112 84C70 84 128 30 92-20C76-44 70-70 40-84Q0-104-40-84C-80-64-66-24-92-4C-126 20-84 56-132 76', colour, 8);

/**
 * Centred 8 above the middle of the face. The colour is faint in the middle, strengthens until
 * three quarters of the way out and ends in a paler rim, so the head stands clear against it.
 */
export const halo = (colour: string, r = 74): Ink =>
  shape(
    oval(0, -52, r),
    { radial: [alpha(colour, 0.1), `${alpha(colour, 0.45)} 0.75`, paler(colour)] },
    paler(colour, 0.6),
    3,
  );

/**
 * The root is at the origin and the tip is up to the right, at about (96, -74), so a caller places
 * it by its joint.
 */
export const wing = (colour: string): Ink =>
  piece(
    'M0 0C10-40 50-70 96-74C98-58 90-48 80-42C92-38 84-22 68-18C76-10 66 2 50 0C52 12 36 18 26 12C20 22 4 16 0 0Z',
    colour,
    folds('M80-42Q50-36 30-20M68-18Q44-18 26-8M50 0Q34-4 20 0', colour),
  );

/**
 * The root sits at x 34, just outside most trunks, so the tips reach about 130 on either side.
 */
export const wings = (colour: string): Ink => bothSides(at([34, 18], wing(colour)));

/** A general's pennants, spread behind his shoulders. */
export const pennants = (colour: string): Ink =>
  bothSides(
    ...[42, 70].map(tilt =>
      at(
        [0, 24, 1, tilt],
        piece('M0-124L44-84L0-66Z', colour, line('M0-124L44-84L0-66', GILT, 6)),
        rod('M0 0V-126', WOOD, 3),
        ball(0, -128, 4, GILT),
      ),
    ),
  );

/**
 * The gilt line repeats the outline without closing it, so the frame has no bar along the bottom;
 * change the two paths together. The step comes last and covers the foot of the back and of the
 * arms.
 */
export const throne = (colour: string, jewel = JADE): Ink =>
  piece(
    'M-62 104V-40C-84-60-74-92-48-86C-40-112-18-108 0-132C18-108 40-112 48-86C74-92 84-60 62-40V104Z',
    colour,
    line('M-62 104V-40C-84-60-74-92-48-86C-40-112-18-108 0-132C18-108 40-112 48-86C74-92 84-60 62-40V104', GILT, 16),
  ) +
  gem(0, -112, 8, jewel) +
  bothSides(
    gem(60, -66, 7, jewel),
    piece('M52 44H98Q110 44 108 56L98 62V112H62V62H52Z', GILT, folds('M72 66V108M88 66V108', GILT)),
    ball(102, 48, 9, colour),
  ) +
  piece('M-92 104H92L98 120H-98Z', colour, line('M-96 117H96', GILT, 6));

// Under the figure

export const cloud = (colour = SNOW): Ink =>
  piece(
    'M-70 124C-88 126-108 118-122 102C-104 108-94 106-84 100C-78 84-56 84-48 92C-34 78 34 78 46 92C62 80 84 90 82 104C102 108 96 130 74 128C62 140 40 138 32 132C16 144-16 144-28 132C-42 140-62 136-70 124Z',
    colour,
    folds('M-62 116q-2-14 12-12t2 12M50 120q-4-14 10-14t4 12M-14 124q12 8 26 0', colour, 2.6),
  );

/**
 * In the ripple line each t mirrors the curve before it, so crests and troughs alternate: five
 * arcs of 28 run from x -80 to 60.
 */
export const surf = (colour = '#35b8f5'): Ink =>
  piece(
    'M-112 128C-122 96-100 68-74 76C-62 82-66 96-78 94C-78 108-50 102-30 98H50C70 100 76 88 88 90C104 96 102 120 90 130Q0 146-112 128Z',
    colour,
    line('M-114 104C-108 76-84 70-68 84M58 100Q86 84 98 100', '#fff', 8),
    line('M-80 122q14-10 28 0t28 0t28 0t28 0t28 0', '#ffffff99', 3),
  ) +
  ball(-60, 70, 4, SNOW) +
  ball(104, 80, 4, SNOW);

/**
 * The petals share a root at y 140 and are squashed after being spread. An upright one, 54 tall,
 * becomes 43 and ends at about y 97, just around the feet.
 */
export const lotus = (colour: string): Ink =>
  piece(oval(0, 122, 96, 17), '#3cc060') +
  at([0, 140], moved('scale(1.7 0.8)', around(7, piece('M0 0C-20-16-14-42 0-54C14-42 20-16 0 0Z', colour), 150)));

/**
 * The nearer logs are lower and longer: they run from -78 to 78 at y 102, from -86 to 84 at 113
 * and from -94 to 90 at 124.
 */
export const raft = (): Ink =>
  times(3, i => rod(`M${-78 - i * 8} ${102 + i * 11}H${78 + i * 6}`, i % 2 ? '#8cc84a' : '#a8d860', 10)) +
  bothSides(rod('M54 97L60 129', WOOD, 4));

/**
 * The top is drawn over the rock and hides its straight upper edge. It spans y 89 to 115, so feet
 * at y 100 stand within it.
 */
export const crag = (colour: string, top: string): Ink =>
  piece(
    'M-84 102L-66 124L-40 128L-20 144L14 136L34 142L60 124L84 102Z',
    colour,
    folds('M-48 106L-40 128M8 110L14 136M52 106L34 140', colour),
  ) + piece(oval(0, 102, 86, 13), top);

/**
 * The upper edge waves about y 94, a little above the soles, so the feet overlap the cloth.
 */
export const carpet = (colour: string): Ink =>
  piece(
    'M-84 92Q-40 104 0 94T88 92L104 120Q60 110 10 126T-110 116Z',
    colour,
    line('M-80 100Q-40 110 0 101T84 98L92 112Q56 104 8 118T-94 112Z', GILT, 3),
  ) + bothSides(ball(106, 122, 6, GILT));

/** A mount in full gallop. */
export const steed = (coat: string, mane: string, saddle: string): Ink => {
  // The two legs on the far side are darker and drawn before the body, which hides where they join
  // it.
  const far = darker(coat, 0.2);
  // Drawn about its own middle, so that it turns in place and can be set at the end of any leg.
  const hoof = (x: number, y: number, tilt: number) => at([x, y, 1, tilt], piece('M-9-7H9L12 9H-12Z', '#3a3050'));
  // Painted from far to near: tail and far legs, barrel, near legs, saddle, rein, neck mane and
  // head. The near legs overlap the barrel in the same coat so that they read as one body, and the
  // saddle then covers their tops. The head has its own space at (110, 14), so it can be moved as
  // a whole, though the rein and the neck mane must then follow.
  return inks(
    piece(
      'M-74 66C-96 36-124 44-144 72C-130 68-134 78-146 90C-128 86-126 94-134 106C-106 106-92 92-72 84Z',
      mane,
      folds('M-78 70Q-104 56-128 74M-78 78Q-104 78-120 94', mane),
    ),
    rod('M-52 96L-34 116L-50 130', far, 13) + hoof(-54, 134, 34),
    rod('M66 88L98 84L104 106', far, 13) + hoof(105, 112, -6),
    piece(
      'M-84 72C-86 44-50 40-14 46C20 50 46 42 60 20C70 4 90-4 108 4L116 34C102 48 100 62 92 80C78 104 40 106 8 98C-14 94-30 100-50 108C-78 106-84 92-84 72Z',
      coat,
    ),
    piece('M-82 66C-84 96-92 104-110 112L-124 120L-118 132C-96 128-76 122-62 108C-46 98-42 84-46 70Z', coat) +
      hoof(-125, 129, 62),
    piece('M50 74C54 98 70 100 90 104L108 122L120 114C110 96 96 86 82 78Z', coat) + hoof(118, 123, -40),
    piece('M-44 46Q-10 56 28 46L34 78Q-6 92-46 80Z', saddle, line('M32 76Q-6 90-46 78', GILT, 7)),
    rod('M40 46Q64 70 94 64', saddle, 5) + ball(66, 62, 5, GILT),
    piece(
      'M104-14C78-30 50-10 38 22C48 16 52 20 50 32C60 22 66 24 66 36C74 22 82 14 94 8Z',
      mane,
      folds('M96-8Q66-6 52 18M98 0Q78 6 68 22', mane),
    ),
    at(
      [110, 14, 1.06],
      piece('M-14-12L-16-38L2-22Z', coat, shape('M-11-16L-12-30L-3-21Z', '#ffb8a8')),
      piece(
        'M-22 4C-24-22 6-30 18-14C30-4 44 8 42 20C40 32 26 34 16 28C2 26-20 24-22 4Z',
        coat,
        shape(oval(36, 20, 15, 17), paler(coat, 0.45)),
      ),
      line('M10-20L16 27M-16 14Q0 18 14 12', saddle, 4),
      piece('M-20-8C-16-28 0-32 10-24Q2-18 4-10Q-8-14-20-8Z', mane),
      eye(3, -2, 7.5),
      spots(edgeOf(coat), [33, 14, 2.4]) + line('M38 25q-6 3-12 0', edgeOf(coat), 2),
    ),
  );
};

// In the hand

export const shaft = (colour: string, top = -104, bottom = 78): Ink =>
  rod(`M0 ${bottom}V${top}`, colour, 6) + ball(0, bottom, 5, GILT);

/**
 * The grip runs from y 18 to -12, so a fist at the origin closes round its middle. The guard
 * follows the blade and covers its foot.
 */
export const sword = (blade: string, jewel = RED): Ink =>
  rod('M0 18V-12', '#5a2a30', 6) +
  ball(0, 20, 5.5, GILT) +
  piece('M-9-16V-100L0-120L9-100V-16Z', blade, folds('M0-18V-112', blade)) +
  gilded('M-20-22Q0-12 20-22L15-10H-15Z') +
  gem(0, -14, 4.5, jewel);

/**
 * y is where the knot sits; the threads hang 27 below it.
 */
export const tassel = (y: number, colour = RED): Ink =>
  at([0, y], piece('M-5 0H5L15 24L6 19L0 27L-6 19L-15 24Z', colour), ball(0, 0, 6, GILT));

/**
 * The point must have its base at its own origin, which is set on the top of the shaft at y -104.
 * The tuft is tied 2 lower and drawn last, to hide the joint.
 */
export const spear = (pole: string, point: Ink, tuft = RED): Ink =>
  shaft(pole) + at([0, -104], point) + tassel(-102, tuft);

/**
 * Stands on the origin and rises 56, so on a spear the tip is at y -160.
 */
export const leafPoint = (colour: string): Ink => piece('M0 0L-12-18L0-56L12-18Z', colour, folds('M0-4V-48', colour));

/**
 * The gold disc has a radius of 36 and the face 29, which leaves a rim of 7. A device is drawn in
 * the same space, so its middle is (0, 8) and not the origin.
 */
export const shield = (colour: string, ...device: Ink[]): Ink =>
  gilded(oval(0, 8, 36)) + piece(oval(0, 8, 29), colour, ...device);

/**
 * The ribs meet at the origin, where the fist is. The pattern goes over them, and the wooden guard
 * covers the place where they converge.
 */
export const foldingFan = (colour: string, ...pattern: Ink[]): Ink =>
  piece('M0 0L-38-42Q6-84 50-34Z', colour, folds('M0 0L-22-60M0 0L-4-66M0 0L16-64M0 0L34-52', colour), ...pattern) +
  chip('M0 4L-14-16Q2-28 18-12Z', WOOD);

/**
 * x and y place the middle of the fruit, and scale applies to the leaves and lines as well.
 */
export const peach = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece(
      'M0 18C-30 18-24-12 2-24C22-10 30 18 0 18Z',
      '#ff8aa0',
      spots('#fff0c8aa', [-4, 16, 14]),
      folds('M2-22Q10 0 2 16', RED),
    ),
    bothSides(chip('M0 18Q14 8 26 18Q12 28 0 18Z', '#3cc060')),
  );
