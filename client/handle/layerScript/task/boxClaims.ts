/*
 * Sends the claim and passes it to playTurn together with what follows it. The awards in the reply
 * go to takeAwards and its userScore to the hall's score display. The caller brings its own
 * refresh, since boxes and milestones stand on different pages. The event declarations extend the
 * engine's interface, so the names and arguments of these events are type-checked.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { type Award, buildProto, CmdCode, type HallTaskActAwardResp } from '@game/common/proto';
import type { Component } from '@game/engine';
import { takeAwards } from '../award/credit';

/** Claims a box of the day or a milestone of the week. */
export function sendGetActivityAward(
  owner: Component,
  body: { activity: number; isWeek?: number },
  refresh: () => void,
): void {
  const { HALL_TASK_ACTIVITY_AWARD } = CmdCode;
  const claim = request(
    HALL_TASK_ACTIVITY_AWARD,
    buildProto.HallTaskActAwardResp,
    buildProto.HallTaskActAwardReq,
    body,
  );
  void playTurn(owner, claim, { present: reciveHallTaskActivityAward, refresh });
}

function reciveHallTaskActivityAward(awards: readonly Award[], { userScore }: HallTaskActAwardResp): void {
  takeAwards(awards, true);
  BackpackManager.refreshHallAllScore(userScore);
}

declare module '@game/engine' {
  interface GlobalEvents {
    TASKGETTASKAWARD: [taskId: number];
    TASKBOXSHINE: [threshold: number];
    TASKSHOWHIDEAWARDTIPS: [isShown: boolean];
  }
}
