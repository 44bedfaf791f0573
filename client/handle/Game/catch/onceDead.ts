import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { inTurn } from '@game/client/util/shorthands';
import type { Component } from '@game/engine';

/** Shows what a catch has won when its fish has died. Whoever leaves the room before is told where he comes to. */
export function onceDead(room: Component, seconds: number, show: () => unknown, tellOutside: () => unknown): void {
  const session = GameUtil.globalDataInfo;
  let isDue = true;
  room.scheduleOnce(() => {
    isDue = false;
    show();
  }, seconds);
  room.whenDestroyed(() => {
    if (isDue && session === GameUtil.globalDataInfo) inTurn(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, tellOutside);
  });
}
