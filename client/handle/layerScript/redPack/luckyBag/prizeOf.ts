import { type Award, score } from '@game/common/data/props';
import type { GameServerGrabRedPackInfoResp } from '@game/common/proto';

const WON = 1;

/** What a grab has won. A win that names nothing counts as a miss. */
export function prizeOf(result: GameServerGrabRedPackInfoResp): Award | undefined {
  if (result.state !== WON) return undefined;
  return result.score === 0 ? result.toolItem[0] : score(result.score);
}
