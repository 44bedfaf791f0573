import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { SeasonChallengeWeekTaskState as WeekState } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode, type SeasonWeekTaskPage, type SeasonWeekUnlock } from '@game/common/proto';
import { log } from '@game/engine';

/** Whether a week can be shown. A locked one can only be unlocked in its turn, by the view that is opened for it. */
export function isWeekOpen(page: SeasonWeekTaskPage, tab: number, lock: ViewDescriptor<SeasonWeekUnlock>): boolean {
  if (page.stateList[tab] !== WeekState.LOCK) return true;
  if (tab === page.week) open(lock, page.unlock[tab]);
  else log.info('不能跨周解锁');
  return false;
}

/** Claims what a whole week's tasks pay in the end. */
export const weekAward = (week: number) =>
  request(
    CmdCode.SEASON_TASK_WEEK_AWARD,
    buildProto.SeasonGetWeekFinalAwardResp,
    buildProto.SeasonGetWeekFinalAwardReq,
    { week },
  );

/** Groups count from 1. */
export const taskAward = (group: number, taskId: number) =>
  request(CmdCode.SEASON_TASK_GET_AWARD, buildProto.SeasonTaskAwardResp, buildProto.SeasonTaskAwardReq, {
    group,
    taskId,
  });
