import { FISHNAMETYPE, GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import { Circle } from './Circle';
import { CIRCLE_ROWS } from './circleRows';
import { FishBox } from './FishBox';
import { FishInfoConfig } from './FishInfoConfig';

const GREEN_TO_BLUE = -10;

/** The focus circle comes last: a locked fish is tested against it alone. */
const BOXES = new Map(
  Object.entries(CIRCLE_ROWS).map(([name, rows]) => {
    const circles = [...rows, FishInfoConfig.focusCircleOf(name)].map(row => new Circle(...row));
    return [name, new FishBox(name, circles)];
  }),
);

function rowNameOf(kind: number): string {
  if (GREEN_FISH.has(kind)) return `fish${kind + GREEN_TO_BLUE}`;
  if (ONE_ALL_FISH.has(kind)) return 'fish29';
  if (kind === FISHNAMETYPE.MERMAID || kind === 24) return 'fish24_1';
  return `fish${RED_FISH.get(kind) ?? kind}`;
}

/** The collision boxes of all kinds. Every fish of a kind shares one, so nobody moves its circles. */
export class FishPhybox {
  static getFishBoxForFishType(kind: number): FishBox | null {
    return BOXES.get(rowNameOf(kind)) ?? null;
  }
}
