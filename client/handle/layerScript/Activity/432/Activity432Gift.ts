/*
 * Fills the gift tab through the shared pack page and adds the bean count to a slot that has a
 * label for it. One index picks both the slot and the entry of infos, so the two must keep the
 * same order.
 */
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { type CmLibao, type TicketMallGoodsInfo } from '@game/common/proto';
import { Label } from '@game/engine';
import { chestOf } from '../kit/PackPage';
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';

/** Four packs, of which the first two tell how many beans they bring. */
export class Activity432Gift extends RemainingPackPage {
  protected page = Activity432SubMsgMap[Activity432ViewEnum.GIFT];

  /**
   * With 1 bought of 3 the text reads 限购1/3.
   */
  protected override limitText({ limit, bought }: CmLibao) {
    return `限购${bought}/${limit}`;
  }

  protected override showSlot(index: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    super.showSlot(index, pack, entry);
    const label = this.slots[index].find('send/layout/count')?.component(Label);
    // Missing data counts as an empty list of awards.
    const beans = GameUtil.getLuckBeanCountByAwardArray(this.data?.infos[index].extra ?? []);
    if (label) label.string = `${amountText(beans)}豆`;
  }

  protected override buy({ libaoId }: CmLibao, slot: number): void {
    GameUtil.buyTicketPackage(libaoId, chestOf(slot));
  }
}
