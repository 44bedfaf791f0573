/*
 * Reuses the recharge gift page of activity 314 with this activity's messages. A reward is claimed
 * by the value of its step, not by its place in the list, so the order of rows doesn't matter to
 * the request.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';
import { RechargeGiftLayer } from '../314/RechargeGiftLayer';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';

export class VoyageTimesRechargeGiftLayer extends RechargeGiftLayer {
  protected override page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.rechargeGift];

  protected override claimOf(stepVal: number) {
    return request(
      CmdCode.VOYAGE_TIMES_LEI_CHONG_RECEIVE_REWARD,
      buildProto.VoyageTimesReceiveLeiChongRewardResp,
      buildProto.VoyageTimesReceiveLeiChongRewardReq,
      { stepVal },
    );
  }
}
