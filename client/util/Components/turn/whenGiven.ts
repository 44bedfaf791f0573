import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { type Component, events } from '@game/engine';

const heldOf = (id: number) =>
  id === ConstantVals.PROPDATA_LUCKYSCORE ? GameUtil.userInfo.serverScore : BackpackManager.getUserItemCount(id);

/**
 * For a form that gives something away. Call it as the turn begins, and use the result as the turn's `onLost`. If the
 * reply is lost, but the next totals show that the gift has been made all the same, `tell` is called. A form that
 * stayed filled in would invite the player to give again.
 */
export function whenGiven(form: Component, { id, count }: Award, tell: () => void): () => void {
  const rest = heldOf(id) - count;
  const watch = {};
  const end = () => events.targetOff(watch);
  let isTold = count === 0;
  form.whenDestroyed(end);
  return () => {
    end();
    const look = () => {
      if (isTold || heldOf(id) > rest) return;
      isTold = true;
      tell();
    };
    events.on(ConstantVals.UPDATEUSERINFO, look, watch);
    // What the player spends later on says nothing about the gift.
    form.scheduleOnce(end, SLOWEST_ANSWER_SECONDS);
  };
}
