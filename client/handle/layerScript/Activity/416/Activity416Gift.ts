import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type CmLibao, type YuRenJieLibaoPageRes } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity416SubMsgMap, Activity416ViewEnum } from './Activity416Data';

export class Activity416Gift extends PackPage<YuRenJieLibaoPageRes> {
  /** Holds a slot for each pack. */
  giftList = bind(Node);

  protected page = Activity416SubMsgMap[Activity416ViewEnum.GIFT];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.YRJ_LIBAO_PAGE];

  protected get slots() {
    return this.giftList.children;
  }

  /** The reply tells only what remains. */
  protected packsOf({ libao }: YuRenJieLibaoPageRes): CmLibao[] {
    return libao.map(({ libaoId, dayRemain }) => ({ libaoId, limit: dayRemain, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return `${limit} 次`;
  }

  /** A pack that isn't on sale is seen, but has neither price nor contents. */
  protected override packOf(entry: CmLibao) {
    return super.packOf(entry) ?? buildProto.TicketMallGoodsInfo.create({ price: -1 });
  }

  protected override onPurchase(command: number): void {
    super.onPurchase(command);
    GameUtil.sendQueryThinPackInfo();
  }
}
