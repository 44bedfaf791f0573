import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';

/** Counts what the server has granted. */
export function credit(awards: readonly Award[]): void {
  for (const { id, count } of awards) BackpackManager.addBackPackCountAndRefresh(id, count);
}

/** The same, and shows it at once. With `bLock`, closing the pop-up lets the queue go on. */
export function takeAwards(awards: readonly Award[], bLock = false): void {
  credit(awards);
  GameUtil.onShowAwardLayer(
    awards.map(({ id, count }) => ({ id, cnt: count })),
    null,
    bLock,
  );
}
