/*
 * Fits the bazaar's packs into the slots of PackRowPage: it puts them in the order of the slots
 * and supplies each slot's limit text, picture and price. The page's command, the unit of the
 * count and whether the price names its money come from the edition that a subclass provides.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { CmLibao, TicketMallGoodsInfo, XunGuaLibaoResp } from '@game/common/proto';
import { chestOf } from '../kit/PackPage';
import { PackRowPage } from '../kit/PackRowPage';
import { PackSlot } from '../kit/rows/PackSlot';
import { BazaarPage, type Edition } from './Edition';

/** Which of the packs each slot sells: the large one stands first. */
export const PACK_OF_SLOT = [2, 0, 1];

export abstract class BazaarGift extends PackRowPage<XunGuaLibaoResp> {
  protected abstract readonly edition: Edition;

  protected get page() {
    return this.edition.subMsgMap[BazaarPage.GIFT];
  }

  protected packsOf({ libaoList }: XunGuaLibaoResp): CmLibao[] {
    // Slot 0 gets libaoList[2], slot 1 gets [0] and slot 2 gets [1]. A pack that the reply lacks
    // becomes id 0 with a limit of 0, so there are three entries even for an empty list.
    return PACK_OF_SLOT.map(pack => libaoList.at(pack)).map(pack => ({
      libaoId: Number(pack?.liBaoId ?? 0),
      limit: pack?.leftCount ?? 0,
      bought: 0,
    }));
  }

  protected limitText({ limit }: CmLibao) {
    return `${limit}${this.edition.countUnit}`;
  }

  protected override pictureOf(slot: number) {
    // Uses the same order as packsOf, so that each picture stays with its pack.
    return chestOf(PACK_OF_SLOT[slot]);
  }

  protected override showSlot(slot: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    super.showSlot(slot, pack, entry);
    const unit = this.edition.namesMoney ? GameUtil.getPackMoneyName() : '';
    this.slots[slot].component(PackSlot).buyBtn.setBtnTitle(`${pack.price}${unit}`);
  }
}
