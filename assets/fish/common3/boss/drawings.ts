/** The demons of the cave, each a beast in a person's clothes. */

import {
  cheeks,
  eyes,
  face,
  type Features,
  locks,
  mouth,
  tresses,
  bun,
  hairpin,
} from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  darker,
  type Figure,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  JADE,
  moods,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  armour,
  bareChest,
  cape,
  foldingFan,
  gown,
  leafPoint,
  person,
  robe,
  shaft,
  spear,
  streamer,
  tunic,
} from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  crown,
  gem,
  type Ink,
  line,
  moved,
  oval,
  PUPIL,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The boar's tusks, the bull's horns and the bone lady's skull and staff share this colour.
 */
const BONE = '#f4eedc';

/**
 * The eyes are drawn about 0 0, and callers move them to their height on the face. The gap follows
 * the width of the head: the toad's broad one takes 32, the snake's narrow one 20.
 */
const glare = (iris: string, brows: string, kind: Features['eyes'] = 'fierce', gap = 23): Ink =>
  eyes({ eyes: kind, iris, brows }, gap);
/**
 * The path describes the right ear, and bothSides adds its mirror image. Its foot reaches into the
 * head, so wolf and fox list the ears before the head, which then covers the join.
 */
const pointedEars = (coat: string, inner: string): Ink =>
  bothSides(piece('M14-40L54-86L58-14Z', coat, shape('M30-38L50-66L52-28Z', inner)));
/**
 * y grows downwards, so a larger value sits lower on the face: 15 for the wolf, 13 for the bear.
 * The fox shrinks the finished nose to 0.7, which scales its height as well, so its 28 ends up at
 * 19.6.
 */
const nose = (y: number): Ink => at([0, y], chip('M-9-4H9Q8 7 0 8Q-8 7-9-4Z', '#3a2a40'));
/**
 * A head with tufts of fur that stick out to x 72 on either cheek. The marks are painted on the
 * coat, under whatever the caller lists after the head.
 */
const ruffedHead = (coat: string, ...marks: Ink[]): Ink =>
  piece(
    'M0-48C36-48 50-28 52-8L72 10L56 16L62 30Q30 50 0 50Q-30 50-62 30L-56 16L-72 10L-52-8C-50-28-36-48 0-48Z',
    coat,
    ...marks,
  );

/**
 * The parts of a head are painted in the order of the list. Here the ears and the mane come before
 * the face, which hides their roots, and the snout comes last, over the face and the inner ends of
 * the tusks.
 */
function boar(): Figure {
  const hide = '#b8745a';
  // The club is drawn about 0 0 with most of it above. Its top is a quadratic curve with the
  // control point at -112, and such a curve goes just halfway there from its ends at -76, so the
  // club is highest at -94.
  return person({
    outfit: bareChest(hide, '#5a9a3a', WOOD),
    skin: hide,
    girth: 1.3,
    holds:
      piece('M-6 24L-20-76Q0-112 20-76L6 24Z', WOOD, folds('M-6-80V-30M8-66V-44', WOOD)) +
      bothSides(chip('M18-74l14-4l-14 14ZM14-48l14 0l-16 11Z', STEEL)),
    head: [
      bothSides(piece('M30-36Q70-74 80-30Q62-34 54-10Z', hide)),
      piece('M-22-40L-24-70L-10-58L0-82L10-58L24-70L22-40Z', '#4a2a28'),
      piece(oval(0, 0, 60, 50), hide),
      at([0, -10], glare('#e8a020', '#4a2a28')),
      at([0, 35], mouth('stern')),
      bothSides(piece('M20 38Q50 38 48 2Q40 22 22 24Z', BONE)),
      piece(oval(0, 16, 23, 15), '#f0a098', bothSides(spots('#6a2a28', [9, 17, 4.5]))),
    ],
  });
}

/**
 * The head is much wider than it is high, which is why the eyes stand further apart than on the
 * other demons. The mouth is a pair in moods: a grin with the tongue out, and a round open mouth
 * for the hurt head that the boss art makes with whenCaught.
 */
function toad(): Figure {
  const hide = '#6ac04a';
  return person({
    outfit: robe('#e8a020', '#7a3b00', RED),
    skin: hide,
    girth: 1.45,
    holds: shaft('#3cc060', -90, 70) + piece('M-50-84Q0-140 50-84Q26-94 0-84Q-26-94-50-84Z', '#3cc060'),
    carries: gilded(oval(0, -12, 18), shape('M-5-17h10v10h-10Z', '#7a3b00')),
    head: [
      bothSides(piece(oval(32, -30, 24), hide)),
      piece(
        'M-74 14C-74-42 74-42 74 14C74 58-74 58-74 14Z',
        hide,
        shape(oval(0, 50, 66, 28), '#f4f6b8'),
        bothSides(spots('#3a8a2a', [56, 0, 6], [44, -8, 3.4], [64, 12, 3])),
      ),
      at([0, -32], glare('#e0401a', '#2a5a1a', 'sly', 32)),
      moods(
        line('M-54 16Q0 40 54 16', '#2a4a1a', 4) + piece('M8 28Q10 58 24 54Q34 48 26 25Z', '#ff6a8a'),
        shape(oval(0, 26, 30, 14), '#7a1028'),
      ),
      bothSides(spots('#2a4a1a', [8, 4, 2.4])),
      crown(0, -26, 0.6),
    ],
  });
}

/**
 * The wings belong to the back, so they end up in the body's picture rather than the arm's. The
 * rod along a wing repeats the points 20 4, 84 -70 and 144 -34 of the wing's upper edge; move one
 * and the other must follow, or the bone leaves the skin.
 */
function bat(): Figure {
  const fur = '#7a5aa8';
  return person({
    outfit: tunic('#3a2a5a', '#24183c', RED),
    skin: fur,
    girth: 0.9,
    back: [
      bothSides(
        piece(
          'M20 4L84-70L144-34Q126-14 138 26Q110 14 100 56Q78 34 56 70Q44 46 20 50Z',
          '#a83a7a',
          folds('M84-70L138 26M84-70L100 56M84-70L56 70', '#a83a7a', 3),
        ),
        rod('M20 4L84-70L144-34', darker(fur), 6),
      ),
    ],
    holds: flame(0, -26, 0.9, 0, '#b04bff'),
    head: [
      bothSides(piece('M12-34Q30-100 66-98Q80-50 46-8Z', fur, shape('M28-34Q38-76 60-84Q66-50 44-22Z', '#ff9ac0'))),
      piece(oval(0, 0, 52, 44), fur, shape('M-52-14Q-20-24 0 0Q20-24 52-14V50H-52Z', paler(fur, 0.55))),
      glare('#ff2040', '#24183c'),
      chip('M0 6L8 18H-8Z', '#ff7a9a'),
      at([0, 26], mouth('fangs')),
    ],
  });
}

/**
 * The scar must come after the eyes to lie over them. Its line from -34 -32 to -16 8 passes close
 * to -23 -8, which is where the left eye sits with the default gap of 23 and a height of -8, so
 * moving the eyes means moving the scar.
 */
function wolf(): Figure {
  const fur = '#8a9ab8';
  return person({
    outfit: armour('#5a6a88', '#1c6ee0', STEEL),
    skin: fur,
    back: [
      piece('M-30 60C-90 90-140 50-128-20C-110 0-104 4-96 0C-90 30-60 30-30 36Z', fur, spots(SNOW, [-128, -10, 26])),
    ],
    holds:
      rod('M0 20V-10', '#5a2a30', 7) +
      piece('M-8-14C-10-60 0-96 30-116C36-76 24-40 10-14Z', STEEL, folds('M0-16Q4-70 26-106', STEEL)) +
      gilded('M-18-18H20V-9H-18Z'),
    head: [
      pointedEars(fur, '#4a4a68'),
      ruffedHead(fur, shape('M-72 14Q-24 0 0-20Q24 0 72 14V60H-72Z', SNOW)),
      at([0, -8], glare('#ffd21f', '#2a3050')),
      line('M-34-32L-16 8M-32-18l8-4M-24 2l8-4', '#c83a4a', 2.6),
      at([0, 28], mouth('fangs')),
      nose(15),
    ],
  });
}

function spider(): Figure {
  const [shell, hair] = ['#5a2a78', '#2a1840'];
  // Four legs for the right side, each running from the body over a knee to the foot. Mirrored by
  // bothSides they make eight.
  const legs = ['M20 0L76-74L120-50', 'M20 10L104-30L138 14', 'M20 24L106 22L134 80', 'M20 40L88 66L102 122'];
  // The web in her hand is one path around 0 -38: eight spokes of length 30, 45 degrees apart, and
  // two rings of radius 11 and 22, so the spokes stand out 8 beyond the outer ring. For i 2 the
  // cosine is a tiny fraction instead of 0 and may print with an exponent, which SVG paths accept.
  return person({
    outfit: gown(
      '#c8288a',
      shell,
      GILT,
      line('M0 30V110M0 30L-60 104M0 30L50 104M-24 60Q0 70 20 60M-44 84Q0 100 36 84', '#ffffff99', 1.6),
    ),
    back: [bothSides(...legs.map(leg => rod(leg, shell, 9)))],
    holds: line(
      times(8, i => `M0-38l${30 * Math.cos((i * Math.PI) / 4)} ${30 * Math.sin((i * Math.PI) / 4)}`) +
        oval(0, -38, 11) +
        oval(0, -38, 22),
      '#fff',
      2,
    ),
    head: [
      bothSides(bun(42, -46, 22, hair), gem(46, -50, 6, '#ff2a6a')),
      face({ hair, fringe: 'bangs', eyes: 'proud', iris: '#c8288a', mouth: 'lips', skin: '#f6e0f0' }),
      bothSides(gem(11, -36, 5, '#ff2a6a'), gem(26, -31, 3.6, '#ff2a6a')),
    ],
  });
}

function snake(): Figure {
  // One path serves both the thick body and the pale marks on it, so they can't drift apart. It
  // starts at 0 30, which the trunk covers because it is painted later.
  const coil = 'M0 30C50 70 70 112 0 114C-70 116-100 100-104 60C-106 36-122 30-130 44';
  return person({
    outfit: {
      trunk:
        rod(coil, JADE, 34) +
        `<g stroke-dasharray="2 16">${line(coil, '#e8ffb0', 16)}</g>` +
        piece('M-27-8H27L30 46Q0 56-30 46Z', '#0c8a6a', line('M-16-8L0 18L16-8M-32 42Q0 52 32 42', GILT, 6)),
      // A function like the sleeves that person expects, but it ignores any arguments and draws
      // the same arm whenever it is called.
      sleeve: () => rod('M28 8Q46 32 66 26', JADE, 14),
    },
    skin: JADE,
    holds: spear('#0c6a5a', leafPoint('#c8ff6a'), '#a24bff'),
    head: [
      piece(
        'M0-62C70-62 92-10 62 30Q40 56 0 60Q-40 56-62 30C-92-10-70-62 0-62Z',
        '#0c8a6a',
        bothSides(spots('#e8ffb0', [60, -10, 10]), spots(PUPIL, [60, -10, 4])),
      ),
      piece(
        'M-44-10C-44-54 44-54 44-10C44 20 24 40 0 40C-24 40-44 20-44-10Z',
        JADE,
        shape(oval(0, 38, 30, 18), '#e8ffb0'),
      ),
      at([0, -6], glare('#ffd21f', '#0a4a3a', 'sly', 20)),
      line('M0 30V52l-7 10M0 52l7 10', RED, 3.4),
      at([0, 20], mouth('fangs')),
      gem(0, -32, 7, RED),
    ],
  });
}

/**
 * The beads come first, so the head lies over them. Seven balls run from x -48 to 48 in steps of
 * 16, and the sine makes the string sag: the outer ones sit at y 46 and the middle one, i 3, at
 * 64, below the chin at 54. The white mark on the brow is a crescent between two arcs with the
 * same ends, of radius 15 and 22.
 */
function bear(): Figure {
  const fur = '#4a4258';
  return person({
    outfit: robe('#d8303a', GILT, GILT, line('M-50 20H50M-50 62H50M-20-8V20M18 20V62M-14 62V100', '#ffd86a', 2.6)),
    skin: fur,
    girth: 1.5,
    holds: spear('#2a2438', leafPoint(STEEL), '#2a2438'),
    head: [
      times(7, i => ball(-48 + i * 16, 46 + 18 * Math.sin((i * Math.PI) / 6), 9, WOOD)),
      bothSides(piece(oval(48, -42, 21), fur, spots('#a88a98', [47, -40, 10]))),
      piece(
        oval(0, 0, 66, 54),
        fur,
        shape(oval(0, 26, 32, 26), '#d8b890'),
        shape('M-14-44A15 15 0 0 0 14-44A22 22 0 0 1-14-44Z', SNOW),
      ),
      at([0, -8], glare('#ff8a1c', '#d8b890', 'fierce', 26)),
      at([0, 30], mouth('fangs')),
      nose(13),
    ],
  });
}

/**
 * Hair is painted in two steps: the tresses and the bun before the skull, so they fall behind it,
 * and the locks after it, so they frame the face. The eyes are dark sockets with a pair in moods,
 * a glowing dot for the usual face and a cross for the hurt one.
 */
function boneLady(): Figure {
  const ghostFire = '#35d8f5';
  return person({
    outfit: gown('#e8e4f8', '#4a3a78', '#8a6ad8', line('M0 40V84M-16 50H16M-20 62H20M-16 74H16', '#8a6ad8', 4)),
    skin: BONE,
    back: [streamer('#8a6ad8'), flame(-112, -70, 0.7, 0, ghostFire), flame(116, -56, 0.6, 0, ghostFire)],
    holds: rod('M0 70V-76', BONE, 7) + bothSides(ball(6, -80, 8, BONE)) + flame(0, -100, 0.7, 0, ghostFire),
    head: [
      tresses(SNOW) + bun(0, -62, 24, SNOW) + hairpin(ghostFire),
      piece(
        'M-46-6C-46-56 46-56 46-6Q46 20 26 26V42H-26V26Q-46 20-46-6Z',
        BONE,
        line('M-26 30H26M-13 24V42M0 24V42M13 24V42', '#6a6080', 1.8),
      ),
      bothSides(
        shape('M8 2Q14-16 36-12C40 16 12 20 8 2Z', PUPIL),
        moods(spots(ghostFire, [22, 1, 5.5]), line('M17-4l10 10m0-10l-10 10', ghostFire, 3)),
      ),
      shape('M0 10L5 20H-5Z', PUPIL),
      locks('M-51 10C-64-68 64-68 51 10C44-16 18-18 0-36C-18-18-44-16-51 10Z', SNOW),
      gem(0, -40, 7, '#8a6ad8'),
    ],
  });
}

function fox(): Figure {
  const fur = '#ff9a4a';
  // A single tail standing upright with its root at 0 0, so that copies can be turned about that
  // point. The white spot must come before the smaller pink one, which would vanish beneath it.
  const tail = piece(
    'M0 0C-30-40-26-100 0-138C26-100 30-40 0 0Z',
    '#ffc890',
    spots(SNOW, [0, -132, 34]),
    spots('#ff5a8a', [0, -146, 22]),
  );
  // The nine tails are moved down to y 40 as a whole after they are fanned out, which puts their
  // common root behind the trunk.
  return person({
    outfit: gown('#e0284a', '#fff0f4', GILT),
    skin: fur,
    back: [at([0, 40], around(9, tail, 200))],
    holds: foldingFan('#ff8ab8'),
    head: [
      pointedEars(fur, '#fff0e0'),
      ruffedHead(fur, shape('M-72 6Q-30-4 0 20Q30-4 72 6V60H-72Z', SNOW)),
      at([0, -4], glare('#e0284a', '#a8301a', 'proud'), cheeks(38, 20)),
      flame(0, -28, 0.32, 0, RED),
      at([0, 32], mouth('smirk')),
      moved('scale(0.7)', nose(28)),
    ],
  });
}

function bull(): Figure {
  const hide = '#a8483a';
  // The gilt edge repeats the outer curve of the blade from 38 -120 to 38 -52, so both must change
  // together. The gem comes last at y -86, halfway between the inner corners of the blades at -100
  // and -72, and covers the place where they meet the shaft.
  const axe =
    shaft('#3a2030', -112) +
    bothSides(piece('M4-100Q24-100 38-120Q58-84 38-52Q24-72 4-72Z', STEEL, line('M38-120Q58-84 38-52', GILT, 8))) +
    gem(0, -86, 7, RED);
  // The horns and ears come before the head, which covers their roots, and the nose ring comes
  // after the muzzle and the mouth, so it hangs in front of both. The two flames belong to the
  // back, behind the legs, so they are part of the body's picture.
  return person({
    outfit: armour('#3a3050', RED),
    skin: hide,
    girth: 1.35,
    back: [cape('#b8142e'), flame(-96, 104, 1.1, -10), flame(100, 104, 1, 10)],
    holds: axe,
    head: [
      bothSides(
        piece('M34-42Q74-42 70-98Q116-34 48-14Z', BONE, line('M54-46L62-14', GILT, 8)),
        piece(oval(64, 2, 17, 9), hide),
      ),
      piece(oval(0, -2, 54, 48), hide),
      at([0, -40], piece(fluffy(7, 26, 14), '#3a2030')),
      at([0, -10], glare('#ffd21f', '#24101c')),
      piece(oval(0, 28, 40, 23), '#e8a890', bothSides(spots('#5a2020', [15, 20, 5]))),
      at([0, 38], mouth('stern')),
      rod('M-11 22C-22 52 22 52 11 22', GILT, 4),
      gem(0, -42, 8, RED),
    ],
  });
}

/** In the order of `CAVE_BOSSES`. */
export const DEMONS = [boar, toad, bat, wolf, spider, snake, bear, boneLady, fox, bull];
