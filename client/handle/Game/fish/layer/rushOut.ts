import { MathUtil } from '@game/client/util/MathUtil';
import { act, WORLD_CENTRE } from '@game/engine';
import type { Fish } from '../Fish';
import { exitPoint } from '../path/exitPoint';

const RUSH_SECONDS = 2;
const MARGIN = 200;

/** Takes a fish off its path and sends it across the centre and out at the far side. */
export function rushOut(fish: Fish, onGone: () => void): void {
  const { node } = fish;
  fish.operationAllFishRuning(true);
  node.stopAllActions();
  const heading = MathUtil.getCannoHdAngl(node.position, WORLD_CENTRE, true);
  node.angle = -heading;
  node.run(act.sequence(act.moveTo(RUSH_SECONDS, exitPoint(node.position, heading, MARGIN)), act.call(onGone)));
}
