import { canBeStar, sinkOf, speciesOf } from '@game/common/fish/species';
import { DESIGN, type Node } from '@game/engine';
import { layers } from '../../layers';
import type { Fish } from '../Fish';

const LOOK_SECONDS = 0.2;
/** The star is chosen once it is this far inside the view, and stays the star until it is this far outside. */
const INSIDE = 40;
const OUTSIDE = 90;

/**
 * Shows the eye where to look: only the dearest creature in sight has a rim of light. Until it has left, the other giants
 * swim a plane deeper.
 */
export class Limelight {
  private star: Fish | null = null;
  private untilLook = 0;

  follow(school: readonly Fish[], dt: number): void {
    this.untilLook -= dt;
    if (this.untilLook > 0) return;
    this.untilLook = LOOK_SECONDS;
    const giants = school.filter(({ swimDepth, isDie }) => swimDepth && !isDie);
    this.star = dearestOf(giants, this.star);
    const water = layers.background()?.water ?? 0;
    for (const fish of giants) {
      const isStar = fish === this.star;
      const isWanted = isAimedAt(fish);
      const staysNear = isStar || isWanted || !this.star;
      fish.swimDepth?.moveTo({ depth: staysNear ? 0 : sinkOf(speciesOf(fish.fishType)), isStar, isWanted, water });
    }
  }
}

/** The present star gives way only to a dearer one. */
function dearestOf(giants: readonly Fish[], star: Fish | null): Fish | null {
  const lasts = star && giants.includes(star) && isInView(star.node, OUTSIDE);
  const risen = giants.filter(fish => canBeStar(speciesOf(fish.fishType)) && isInView(fish.node, -INSIDE));
  return risen.reduce((best, fish) => (best && fameOf(fish) <= fameOf(best) ? best : fish), lasts ? star : null);
}

/** The ship that the whole room fires at, under a bar of its own, comes before anything that swims by. */
const fameOf = (fish: Fish): number => (fish.isBigBoss() ? Infinity : speciesOf(fish.fishType).worth);

const isInView = ({ x, y }: Node, margin: number): boolean =>
  x > -margin && y > -margin && x < DESIGN.width + margin && y < DESIGN.height + margin;

/** By a lock or a missile of either seat. */
const isAimedAt = (fish: Fish): boolean => !!fish.getFishFocuseNode()?.children.length;
