/*
 * Supplies PeelPage with what is particular to the dumplings: the page request, the request to
 * peel one, and two texts. REWARDS makes that request read its awards from the reply's rewards
 * field.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type DuanWuZongQingPageResp } from '@game/common/proto';
import { DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { PeelPage, REWARDS } from './PeelPage';

/** Rice dumplings that fish have dropped. */
export class ZongQingLayer extends PeelPage<DuanWuZongQingPageResp> {
  protected page = DWSubMsgMap[DWSubContentIndex.ZongQing];

  protected treatsOf(data: DuanWuZongQingPageResp) {
    // The reply itself already has the list and the points that PeelPage reads.
    return data;
  }

  protected openOne(itemId: number) {
    return request(
      CmdCode.DUAN_WU_ZONG_QING_PEEL_ZONG_ZI2,
      buildProto.DuanWuZongQingPeelZongZiResp,
      buildProto.DuanWuZongQingPeelZongZiReq,
      { itemId },
      REWARDS,
    );
  }

  protected noneLeft(name: string) {
    // The name arrives with its colour markup, so the text has to be shown as rich text.
    return `亲，您身上没有${name}哦~快去渔场打鱼吧，打鱼会掉落粽子哦~`;
  }

  protected limitReached(name: string) {
    return `亲，您今日已达剥${name}的上限了哦~你可以选择去剥其他的粽子或明日再来剥${name}。`;
  }
}
