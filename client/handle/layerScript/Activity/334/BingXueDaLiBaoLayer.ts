import { type BingXueLiBaoPageResp, CmdCode, type CmLibao } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

export class BingXueDaLiBaoLayer extends PackPage<BingXueLiBaoPageResp> {
  gifts = bind(Node);

  protected page = BingXueSubMsgMap[BingXueSubContentIndex.DaLiBao];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.BING_XUE_LIBAO_PAGE];

  protected get slots() {
    return this.gifts.children;
  }

  protected packsOf({ liBaos }: BingXueLiBaoPageResp) {
    return liBaos.map(({ liBaoId, todayRemain }) => ({ libaoId: liBaoId, limit: todayRemain, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return `${limit} 次`;
  }
}
