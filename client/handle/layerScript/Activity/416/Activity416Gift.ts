import { buildProto, type CmLibao, type YuRenJieLibaoPageRes } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity416SubMsgMap, Activity416ViewEnum } from './Activity416Data';

export class Activity416Gift extends PackPage<YuRenJieLibaoPageRes> {
  /** Holds a slot for each pack. */
  giftList = bind(Node);

  protected page = Activity416SubMsgMap[Activity416ViewEnum.GIFT];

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
}
