import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { inTurn } from '@game/client/util/shorthands';
import { untilShown } from '@game/client/util/untilShown';
import type { Component } from '@game/engine';

/** Shows what a catch has won when its fish has died. A player who has left the room by then is told outside. */
export function onceDead(room: Component, seconds: number, show: () => unknown, tellOutside: () => unknown): void {
  const noteShown = untilShown(room, () => inTurn(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, tellOutside));
  room.scheduleOnce(() => {
    noteShown();
    show();
  }, seconds);
}
