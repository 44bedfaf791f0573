import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';

/** Credits a task's awards and shows them without waiting for the pop-up queue. */
export function presentAtOnce(awards: readonly Award[]): void {
  for (const { id, count } of awards) BackpackManager.addBackPackCountAndRefresh(id, count);
  GameUtil.onShowAwardLayerByTooolItem(awards);
}
