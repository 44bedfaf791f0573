import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';

/** Credits and shows at once what a claim has brought whose reply also tells the score that the player has now. */
export function showAwardsWithScore(awards: readonly Award[], score: number): void {
  GameUtil.showAward(awards, true);
  BackpackManager.refreshHallAllScore(score);
}
