import { FISHNAMETYPE, GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import { Circle } from './Circle';
import { CIRCLE_ROWS } from './circleRows';
import { FishBox } from './FishBox';
import { FishInfoConfig } from './FishInfoConfig';

const GREEN_TO_BLUE = -10;

/** Made when a fish of the kind first swims: a player meets few of the hundreds. */
const boxes = new Map<string, FishBox>();

/** The focus circle comes last: a locked fish is tested against it alone. */
function makeBox(name: string): FishBox {
  const rows = [...CIRCLE_ROWS[name], FishInfoConfig.focusCircleOf(name)];
  return new FishBox(
    name,
    rows.map(row => new Circle(...row)),
  );
}

function rowNameOf(kind: number): string {
  if (GREEN_FISH.has(kind)) return `fish${kind + GREEN_TO_BLUE}`;
  if (ONE_ALL_FISH.has(kind)) return 'fish29';
  if (kind === FISHNAMETYPE.MERMAID || kind === 24) return 'fish24_1';
  return `fish${RED_FISH.get(kind) ?? kind}`;
}

/** The collision boxes of all kinds. Every fish of a kind shares one, so nobody moves its circles. */
export class FishPhybox {
  static getFishBoxForFishType(kind: number): FishBox | null {
    const name = rowNameOf(kind);
    if (!(name in CIRCLE_ROWS)) return null;
    if (!boxes.has(name)) boxes.set(name, makeBox(name));
    return boxes.get(name)!;
  }
}
