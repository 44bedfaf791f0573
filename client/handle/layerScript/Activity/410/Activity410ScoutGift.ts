import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode, type CmLibao, type WorldCup22LiBaoPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { WorldCupSubContentIndex, WorldCupSubMsgMap } from './Activity410data';

/** The scouts' packs. */
export class Activity410ScoutGift extends PackPage<WorldCup22LiBaoPage> {
  gifts = bind(Node);

  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.SCOUT_GIFT];
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];
  protected override afterPurchase = [CmdCode.WORLD_CUP22_LI_BAO_PAGE, CmdCode.WORLD_CUP22_PAGE];

  protected get slots() {
    return this.gifts.children;
  }

  /** The reply only tells what is left for today. */
  protected packsOf({ itemList }: WorldCup22LiBaoPage): CmLibao[] {
    return itemList.map(({ liBaoId, todayRemainCount }) => ({ libaoId: liBaoId, limit: todayRemainCount, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return String(limit);
  }

  protected override pictureOf() {
    return SPECIALSHOPICONPATH.xiguaCjGift;
  }
}
