/*
 * Shows the scouts' packs by turning the event's own reply into the pack records that the shared
 * pack page works with. Each row gets the same picture.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { type CmLibao, type WorldCup22LiBaoPage } from '@game/common/proto';
import { PackRowPage } from '../kit/PackRowPage';
import { WorldCupSubContentIndex, WorldCupSubMsgMap } from './Activity410data';

/** The scouts' packs. */
export class Activity410ScoutGift extends PackRowPage<WorldCup22LiBaoPage> {
  protected page = WorldCupSubMsgMap[WorldCupSubContentIndex.SCOUT_GIFT];

  /** The reply only tells what is left for today. */
  protected packsOf({ itemList }: WorldCup22LiBaoPage): CmLibao[] {
    // Nothing bought is ever reported, so bought stays 0 and limit already means what is left, not
    // a daily total.
    return itemList.map(({ liBaoId, todayRemainCount }) => ({ libaoId: liBaoId, limit: todayRemainCount, bought: 0 }));
  }

  /**
   * Prints the remainder alone, since bought holds no real number to set beside it.
   */
  protected limitText({ limit }: CmLibao) {
    return String(limit);
  }

  protected override pictureOf() {
    return SPECIALSHOPICONPATH.xiguaCjGift;
  }
}
