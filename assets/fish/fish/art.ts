import { adjust, type Art, canvas, clip, mix, ownSheet, type Picture, rect, trimmed, under } from '@game/assets/art';
import { RED_FISH } from '@game/common/fish/kinds';
import { bodyNameOf, FISH_PICTURES, glowNameOf, shadowNameOf } from '@game/common/fish/prefabs';
import { canBeStar, SMALL_FRY, speciesOf } from '@game/common/fish/species';
import { goldenToad, octopusKing, pirateCrab } from './drawings/bosses';
import {
  clam,
  crab,
  crocodile,
  goldenTurtle,
  greenTurtle,
  jellyfish,
  lobster,
  shrimp,
  squid,
} from './drawings/creatures';
import { bombFish, chargedBubble, netWheel } from './drawings/frames';
import {
  blueShark,
  blueWhale,
  dolphin,
  gamblerSeal,
  goldenShark,
  goldenWhale,
  seal,
  silverShark,
} from './drawings/hunters';
import { dragon, mermaid, moonGoddess } from './drawings/legends';
import { at, crown, drawing, glints, GOLD, line, oval, type Pose, posed, sized, skinOf } from './drawings/pen';
import {
  angelfish,
  anglerfish,
  butterflyfish,
  clownfish,
  king,
  minnow,
  prizeCarp,
  puffer,
  SUBJECT_LENGTH,
  tang,
} from './drawings/reefFish';
import {
  type Beast,
  beastPart,
  fireLion,
  leaping,
  phoenix,
  waterRhino,
  whiteTiger,
  woodBoar,
} from './drawings/sacredBeasts';
import {
  AIR,
  type BeastPart,
  type Box,
  beastPictureOf,
  type Joint,
  JOINTS,
  LIVES,
  type LivingPart,
  livingPictureOf,
  partGlowOf,
} from './living';
import { shadowBoxOf } from './shadowBox';

const GOLDEN_LIGHT = '#ffe066';
const WATER = '#2f8fd0';
const MOST_WORTH_OF_FRY = 12;
/** Shadows are blurred anyway and a hit's light lies on the sharp body, so both are baked small. */
const SHADOW_SCALE = 0.25;
const HIT_LIGHT = { scale: 0.4, saturate: 0, brightness: 1.7 };
/** Hides the seam of a part that is cut from the whole. */
const SOFT_EDGE = 1.5;

const crowned = ({ size: [width, height], svg }: Picture, x: number, y: number, scale: number, more = '') =>
  drawing([width, Math.max(height, 2 * (38 * scale - y))], svg, crown(x, y, scale, 14), more);

const lowered = ({ size, svg }: Picture, by: number) => drawing(size, at([0, by], svg));

/** The drawing, and the light around a kind that is worth the hunt. */
type Row = [draw: () => Picture, glow?: string];

const DRAWINGS: Record<number, Row> = {
  1: [minnow],
  2: [tang],
  3: [clownfish],
  4: [shrimp],
  5: [angelfish],
  6: [puffer],
  7: [butterflyfish],
  8: [jellyfish, '#f0b8ff'],
  9: [squid],
  10: [crab],
  11: [lobster],
  12: [greenTurtle],
  13: [anglerfish],
  14: [seal],
  15: [dolphin],
  16: [blueShark],
  18: [silverShark, '#d8f0ff'],
  19: [goldenShark, GOLDEN_LIGHT],
  21: [blueWhale, '#a8ecff'],
  23: [mermaid, '#ffc8f4'],
  24: [dragon, GOLDEN_LIGHT],
  27: [goldenTurtle, GOLDEN_LIGHT],
  28: [bombFish, '#ff7a45'],
  29: [netWheel, GOLDEN_LIGHT],
  42: [() => chargedBubble('#2f7dff'), '#7fd6ff'],
  52: [() => chargedBubble('#2fe05a'), '#a8ff8a'],
  62: [() => king(minnow(), 8, 22, [28, -14]), '#ff9a6a'],
  63: [() => king(tang(), 10, 26, [28, -16]), '#ff9a6a'],
  64: [() => king(clownfish(), 10, 28, [30, -18]), '#ff9a6a'],
  65: [() => king(shrimp(), 6, 20, [22, -14]), '#ff9a6a'],
  66: [() => king(angelfish(), 8, 32, [26, -17]), '#ff9a6a'],
  68: [moonGoddess, '#fff3b0'],
  69: [pirateCrab, '#ff9a6a'],
  70: [octopusKing, '#f0a8ff'],
  72: [() => crowned(puffer(GOLD), 17, -33, 0.55, glints([-8, -18, 7], [16, 24, 5])), GOLDEN_LIGHT],
  73: [goldenToad, GOLDEN_LIGHT],
  74: [crocodile, GOLDEN_LIGHT],
  75: [() => lowered(goldenWhale(), 22), GOLDEN_LIGHT],
  77: [clam, '#ffd6f4'],
  89: [prizeCarp, GOLDEN_LIGHT],
  100: [() => gamblerSeal(skinOf('#3f7dff', { belly: '#d8ecff' }), '#3a3050'), '#a8ecff'],
  101: [() => gamblerSeal(GOLD, '#d8203a'), GOLDEN_LIGHT],
  102: [phoenix, '#ffb04a'],
};

/** Small fry fade a little into the water, and a rim of light marks what is worth the hunt: the eye finds the money. */
function litByWorth(body: Picture, worth: number, glow?: string): Picture {
  if (worth <= MOST_WORTH_OF_FRY) return adjust(body, { haze: WATER, glow });
  return adjust(body, { outline: glow && mix(glow, '#ffffff', 0.55), glow });
}

/** The body of one that wears its light only while it is the star of the sea. It leaves the same room for it. */
const unlit = (body: Picture, { size }: Picture): Picture => canvas(size, body);

/** A picture that lies on a body, and its light. */
const partOf = (name: string, picture: Picture): Art => ({
  [name]: trimmed(picture),
  [partGlowOf(name)]: trimmed(adjust(picture, HIT_LIGHT)),
});

/** What the room lays on a body, cut from the same drawing in another pose. */
function livingPartsOf(kind: number, draw: () => Picture, length: number): Art {
  const life = LIVES[kind];
  if (!life) return {};
  const nameOf = (part: LivingPart) => livingPictureOf(kind, part);
  const cut = (pose: Pose, [x, y, width, height]: Box) => {
    const sketch = posed(pose, draw);
    const softBox = adjust(rect([width, height], '#fff'), { at: [x, -y], blur: SOFT_EDGE });
    return sized({ ...clip(sketch, softBox), size: sketch.size }, length);
  };
  return {
    // A fish that is hit doesn't blink, so its lids need no light.
    [nameOf('lids')]: trimmed(cut('blinking', life.lids)),
    ...(life.jaws && partOf(nameOf('jaws'), cut('biting', life.jaws))),
    ...(life.shoulder && partOf(nameOf('paddle'), sized(posed('paddle', draw), length))),
  };
}

/** The kind as it is drawn, without light or haze. */
export const sketchOf = (kind: number): Picture | undefined => DRAWINGS[kind]?.[0]();

/** Also with the fin that the room adds to the body. */
export function portraitOf(kind: number): Picture | undefined {
  if (!(kind in DRAWINGS) || RED_FISH.has(kind)) return undefined;
  const [draw, glow] = DRAWINGS[kind];
  const { size, worth } = speciesOf(kind);
  return litByWorth(sized(draw(), size[0] * AIR), worth, glow);
}

function picturesOf(kind: number, [draw, glow]: Row): Art {
  const { size, worth } = speciesOf(kind);
  const [length] = size;
  const sketch = posed('still', draw);
  const body = sized(sketch, length * AIR);
  const lit = litByWorth(body, worth, glow);
  const shadow = canvas(shadowBoxOf(kind), adjust(body, { scale: 0.9, brightness: 0, blur: 2.5 + length / 90 }));
  return {
    [bodyNameOf(kind)]: canBeStar(speciesOf(kind)) ? unlit(body, lit) : lit,
    [glowNameOf(kind)]: adjust(lit, HIT_LIGHT),
    [shadowNameOf(kind)]: adjust(shadow, { scale: SHADOW_SCALE }),
    ...livingPartsOf(kind, draw, length * AIR),
  };
}

/** A king is as long as his subjects; his cloak comes on top. */
const kingOf = (kind: number, [draw, glow]: Row): Art => {
  const sketch = draw();
  const body = sized(sketch, (speciesOf(kind).size[0] * AIR * sketch.size[0]) / SUBJECT_LENGTH);
  return { [bodyNameOf(kind)]: litByWorth(body, Infinity, glow) };
};

/** By kind: a beast that gallops, and the light around it. */
const BEASTS: Record<number, [draw: () => Beast, glow: string]> = {
  203: [whiteTiger, GOLDEN_LIGHT],
  204: [woodBoar, '#a8ff8a'],
  205: [waterRhino, '#7fd6ff'],
  206: [fireLion, '#ff9a6a'],
};

function beastPicturesOf(kind: number, [draw, glow]: [draw: () => Beast, glow: string]): Art {
  const beast = draw();
  const length = speciesOf(kind).size[0] * AIR;
  const whole = picturesOf(kind, [() => leaping(beast), glow]);
  const picture = (part: BeastPart, from = beast) => sized(beastPart(from, part), length);
  const core = litByWorth(picture('core'), Infinity, glow);
  const parts = [...(Object.keys(JOINTS) as Joint[]), 'trunk' as const];
  return {
    ...whole,
    [beastPictureOf(kind, 'core')]: unlit(picture('core'), core),
    [glowNameOf(kind)]: adjust(core, HIT_LIGHT),
    ...Object.assign({}, ...parts.map(part => partOf(beastPictureOf(kind, part), picture(part)))),
    [beastPictureOf(kind, 'asleep')]: trimmed(picture('asleep', posed('blinking', draw))),
  };
}

const fry = new Set(SMALL_FRY.map(({ kind }) => kind));
const sheets = Object.entries(DRAWINGS).map(([key, row]) => {
  const kind = Number(key);
  return ownSheet(fry.has(kind) ? 'fry' : key, RED_FISH.has(kind) ? kingOf(kind, row) : picturesOf(kind, row));
});
const beasts = Object.entries(BEASTS).map(([key, row]) => ownSheet(key, beastPicturesOf(Number(key), row)));

export default {
  ...under(FISH_PICTURES, Object.assign({}, ...sheets, ...beasts)),
  '/fish/common1/011': drawing([102, 102], line(oval(0, 0, 49.5), '#ff2060', 2.5)),
};
