import { adjust, type Art, canvas, mix, ownSheet, type Picture, under } from '@game/assets/art';
import { RED_FISH } from '@game/common/fish/kinds';
import { bodyNameOf, FISH_PICTURES, glowNameOf, shadowNameOf } from '@game/common/fish/prefabs';
import { SMALL_FRY, speciesOf } from '@game/common/fish/species';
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
import { at, crown, drawing, glints, GOLD, line, oval, sized, skinOf } from './drawings/pen';
import { angelfish, anglerfish, butterflyfish, clownfish, minnow, prizeCarp, puffer, tang } from './drawings/reefFish';
import { fireLion, phoenix, waterRhino, whiteTiger, woodBoar } from './drawings/sacredBeasts';
import { shadowBoxOf } from './shadowBox';

const GOLDEN_LIGHT = '#ffe066';
const RED = skinOf('#ff3b3b', { back: '#d80f2a', belly: '#ffc4a0', fin: '#ffc21a', edge: '#600814' });
/** A drawing has a little air around its body. */
const AIR = 1.04;
const WATER = '#2f8fd0';
const MOST_WORTH_OF_FRY = 12;
/** Shadows are blurred anyway and a hit's light lies on the sharp body, so both are baked small. */
const SHADOW_SCALE = 0.25;
const HIT_LIGHT = { scale: 0.4, saturate: 0, brightness: 1.7 };

const crowned = ({ size: [width, height], svg }: Picture, x: number, y: number, scale: number, more = '') =>
  drawing([width, Math.max(height, 2 * (38 * scale - y))], svg, crown(x, y, scale, 14), more);

const lowered = ({ size, svg }: Picture, by: number) => drawing(size, at([0, by], svg));

/** By kind: the drawing, and the light around a kind that is worth the hunt. */
const DRAWINGS: Record<number, [Picture, glow?: string]> = {
  1: [minnow()],
  2: [tang()],
  3: [clownfish()],
  4: [shrimp()],
  5: [angelfish()],
  6: [puffer()],
  7: [butterflyfish()],
  8: [jellyfish(), '#f0b8ff'],
  9: [squid()],
  10: [crab()],
  11: [lobster()],
  12: [greenTurtle()],
  13: [anglerfish()],
  14: [seal()],
  15: [dolphin()],
  16: [blueShark()],
  18: [silverShark(), '#d8f0ff'],
  19: [goldenShark(), GOLDEN_LIGHT],
  21: [blueWhale(), '#a8ecff'],
  23: [mermaid(), '#ffc8f4'],
  24: [dragon(), GOLDEN_LIGHT],
  27: [goldenTurtle(), GOLDEN_LIGHT],
  28: [bombFish(), '#ff7a45'],
  29: [netWheel(), GOLDEN_LIGHT],
  42: [chargedBubble('#2f7dff'), '#7fd6ff'],
  52: [chargedBubble('#2fe05a'), '#a8ff8a'],
  62: [crowned(minnow(RED), 24, -17, 0.7), '#ff9a6a'],
  63: [crowned(tang(RED), 24, -18, 0.7), '#ff9a6a'],
  64: [crowned(clownfish(RED), 28, -20, 0.7), '#ff9a6a'],
  65: [crowned(shrimp(RED), 20, -18, 0.65), '#ff9a6a'],
  66: [crowned(angelfish(RED), 26, -22, 0.65), '#ff9a6a'],
  68: [moonGoddess(), '#fff3b0'],
  69: [pirateCrab(), '#ff9a6a'],
  70: [octopusKing(), '#f0a8ff'],
  72: [crowned(puffer(GOLD), 17, -33, 0.55, glints([-8, -18, 7], [16, 24, 5])), GOLDEN_LIGHT],
  73: [goldenToad(), GOLDEN_LIGHT],
  74: [crocodile(), GOLDEN_LIGHT],
  75: [lowered(goldenWhale(), 22), GOLDEN_LIGHT],
  77: [clam(), '#ffd6f4'],
  89: [prizeCarp(), GOLDEN_LIGHT],
  100: [gamblerSeal(skinOf('#3f7dff', { belly: '#d8ecff' }), '#3a3050'), '#a8ecff'],
  101: [gamblerSeal(GOLD, '#d8203a'), GOLDEN_LIGHT],
  102: [phoenix(), '#ffb04a'],
  203: [whiteTiger(), GOLDEN_LIGHT],
  204: [woodBoar(), '#a8ff8a'],
  205: [waterRhino(), '#7fd6ff'],
  206: [fireLion(), '#ff9a6a'],
};

/** Small fry fade a little into the water, and a rim of light marks what is worth the hunt: the eye finds the money. */
function litByWorth(body: Picture, worth: number, glow?: string): Picture {
  if (worth <= MOST_WORTH_OF_FRY) return adjust(body, { haze: WATER, glow });
  return adjust(body, { outline: glow && mix(glow, '#ffffff', 0.55), glow });
}

function picturesOf(kind: number, [sketch, glow]: [Picture, string?]): Art {
  const { size, worth } = speciesOf(kind);
  const [length] = size;
  const body = sized(sketch, length * AIR);
  const lit = litByWorth(body, worth, glow);
  if (RED_FISH.has(kind)) return { [bodyNameOf(kind)]: lit };
  const shadow = canvas(shadowBoxOf(kind), adjust(body, { scale: 0.9, brightness: 0, blur: 2.5 + length / 90 }));
  return {
    [bodyNameOf(kind)]: lit,
    [glowNameOf(kind)]: adjust(lit, HIT_LIGHT),
    [shadowNameOf(kind)]: adjust(shadow, { scale: SHADOW_SCALE }),
  };
}

const fry = new Set(SMALL_FRY.map(({ kind }) => kind));
const sheets = Object.entries(DRAWINGS).map(([key, row]) => {
  const kind = Number(key);
  return ownSheet(fry.has(kind) ? 'fry' : key, picturesOf(kind, row));
});

export default {
  ...under(FISH_PICTURES, Object.assign({}, ...sheets)),
  '/fish/common1/011': drawing([102, 102], line(oval(0, 0, 49.5), '#ff2060', 2.5)),
};
