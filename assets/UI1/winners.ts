import { adjust, type Art, oneByOne, type Picture, trimmed } from '@game/assets/art';
import { sketchOf } from '@game/assets/fish/fish/art';
import { FIGURES } from '@game/assets/fish/fish/drawings/figures';
import { posed } from '@game/assets/fish/fish/drawings/pen';
import { bullKing, fireChild } from '@game/assets/fish/game/cannonExtra/drawings';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { FISHNAMETYPE, RED_FISH } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';

const { CHANGE, YUDI, ALLSCREENBOMFISH, GOLDFROG, LUCKYCARP, ARMEDCRAB, LANDGOD, DRILLINGBIT, QBT } = FISHNAMETYPE;
/** The bosses of the private instance. */
const BOSSES: Readonly<Record<number, () => Picture>> = { 9001: fireChild, 9002: bullKing };
/** Whose catch ends in a show of its own. */
const CAUGHT = [
  ...RED_FISH.keys(),
  ALLSCREENBOMFISH,
  GOLDFROG,
  LUCKYCARP,
  ARMEDCRAB,
  LANDGOD,
  DRILLINGBIT,
  106,
  107,
  QBT,
  ...Object.keys(BOSSES).map(Number),
];
/** These kinds give freely, so they keep their countenance when they are caught. */
const GIVING = [CHANGE, YUDI];

const WIDEST = 390;
const TALLEST = 284;

/**
 * As large as the middle of the show, with a pale line and a dark light around it, so that it stands out from any
 * setting. A figure's square is mostly empty above one that lies rather than stands, so its height goes by the kind's.
 */
function heroic(kind: number): Picture {
  const sketch = BOSSES[kind]?.() ?? sketchOf(kind);
  const { size, svg } = sketch ?? portrait(FIGURES[kind][0]());
  const [length, height] = sketch?.size ?? speciesOf(kind).size;
  const tallest = size[0] * Math.min(1, height / length);
  const scale = Math.min(WIDEST / size[0], TALLEST / tallest);
  return trimmed(adjust({ size, svg }, { scale, outline: '#fffbe0', glow: '#1c0430' }));
}

const pictures = (kinds: number[]): Art => Object.fromEntries(kinds.map(kind => [`winners/${kind}`, heroic(kind)]));

/** Each loads by itself, when its show begins. */
export const winners: Art = oneByOne({ ...posed('dazed', () => pictures(CAUGHT)), ...pictures(GIVING) });
