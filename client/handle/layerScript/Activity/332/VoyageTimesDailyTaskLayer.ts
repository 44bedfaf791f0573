/*
 * Reuses the daily task page of activity 314 with this activity's page message. The base class
 * supplies the task id, and claimOf wraps it in the request that claims that task's reward.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';
import { DailyTaskLayer } from '../314/DailyTaskLayer';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';

export class VoyageTimesDailyTaskLayer extends DailyTaskLayer {
  protected override page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.dailyTask];

  protected override claimOf(taskId: number) {
    return request(
      CmdCode.VOYAGE_TIMES_DAILY_TASK_RECEIVE_REWARD,
      buildProto.VoyageTimesReceiveTaskRewardResp,
      buildProto.VoyageTimesReceiveTaskRewardReq,
      { taskId },
    );
  }
}
