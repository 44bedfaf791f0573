/*
 * Lists the steps of a running total and claims their awards. Each row gets the common total
 * together with its own step. Its button comes back as a global event with the step's value, which
 * getAwardReq sends to the server, and the base class then shows the awards and refreshes the page
 * and the red points.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { type Request, request } from '@game/client/util/Components/turn/request';
import {
  buildProto,
  CmdCode,
  type DuanWuLeiChongPageInfoResp,
  type DuanWuReceiveLeiChongRewardResp,
} from '@game/common/proto';
import { bind, events, List, type Node } from '@game/engine';
import { DWConstantVals } from './DuanWuConstanVals';
import { DWSubContent } from './DWSubContent';
import { RechargeGiftItem } from './RechargeGiftItem';

/** Awards along a running total. */
export class RechargeGiftLayer extends DWSubContent<DuanWuLeiChongPageInfoResp> {
  itemScroll = bind(List);

  protected page: PageReply<DuanWuLeiChongPageInfoResp> = {
    cmdCode: CmdCode.DUAN_WU_LEI_CHONG_PAGE_INFO,
    resp: buildProto.DuanWuLeiChongPageInfoResp,
  };

  protected claimOf(stepVal: number): Request<DuanWuReceiveLeiChongRewardResp> {
    return request(
      CmdCode.DUAN_WU_LEI_CHONG_RECEIVE_REWARD,
      buildProto.DuanWuReceiveLeiChongRewardResp,
      buildProto.DuanWuReceiveLeiChongRewardReq,
      { stepVal },
    );
  }

  override onLoad(): void {
    super.onLoad();
    events.on(DWConstantVals.RECHARGEGIFTGETAWARDEVENT, this.getAwardReq, this);
  }

  renderEvent(row: Node, index: number): void {
    const step = this.data?.items.at(index);
    // A step can only have come from this.data, hence the assertion.
    if (step) row.component(RechargeGiftItem).setItemData(this.data!.totalRecharge, step);
  }

  getAwardReq({ stepVal }: { stepVal: number }): void {
    // Nothing more is needed from the reply here, as the base class deals with its awards.
    void this.claim(this.claimOf(stepVal));
  }

  protected initView({ items }: DuanWuLeiChongPageInfoResp): void {
    this.itemScroll.numItems = items.length;
  }
}
