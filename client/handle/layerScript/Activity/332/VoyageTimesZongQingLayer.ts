/*
 * Shows the treasure tools on the hub's first tab and sends the request that uses one. Its page
 * reply serves two readers: the hub takes the time, rules and red points, and this page takes the
 * zongQing list. The remaining methods give the base class the request and the texts for a missing
 * tool or a reached daily limit.
 */
import type { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type VoyageTimesMainPageInfoResp } from '@game/common/proto';
import { PeelPage, REWARDS } from '../314/PeelPage';
import { VoyageTimesSubContentIndex, VoyageTimesSubMsgMap } from './VoyageTimesConstanVals';
import { VoyageTimesFestivalMainLayer } from './VoyageTimesFestivalMainLayer';

/** Tools that find treasure. */
export class VoyageTimesZongQingLayer extends PeelPage<VoyageTimesMainPageInfoResp> {
  protected page = VoyageTimesSubMsgMap[VoyageTimesSubContentIndex.ZongQing];

  override setData(main: VoyageTimesMainPageInfoResp, hub?: ActivityMsgBaseLayerComponent): void {
    // The hub is optional and of a general type, so it is checked before the reply is passed on.
    // While another tab is chosen, the hub reads this reply by itself instead.
    if (hub instanceof VoyageTimesFestivalMainLayer) hub.setData(main);
    super.setData(main, hub);
  }

  protected treatsOf({ zongQing }: VoyageTimesMainPageInfoResp) {
    return zongQing;
  }

  protected openOne(itemId: number) {
    return request(
      CmdCode.VOYAGE_TIMES_ZONG_QING_PEEL_ZONG_ZI,
      buildProto.VoyageTimesZongQingPeelZongZiResp,
      buildProto.VoyageTimesZongQingPeelZongZiReq,
      { itemId },
      REWARDS,
    );
  }

  protected noneLeft(name: string) {
    return `亲，您身上没有${name}哦~快去渔场打鱼吧，打鱼会掉落哦~`;
  }

  protected limitReached(name: string) {
    return `亲，您今日已达使用${name}的上限了哦~你可以选择使用其他的寻宝道具或明日再来。`;
  }
}
