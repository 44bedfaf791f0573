/*
 * Offers gift packs in fixed slots, with a countdown for the offer above them. initView fills the
 * labels, awards and buy button of each slot in the order of libaoList, and a tap finds its pack
 * by the same index, so the slot numbers given to the buttons must agree with that order.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { DuanWuLiBaoPageInfoResp } from '@game/common/proto';
import { bind, bindAll, Button, Label, Node } from '@game/engine';
import { buyListedPack } from '../../gifts/buyListedPack';
import { DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { DWSubContent } from './DWSubContent';

export class GiftBagLayer extends DWSubContent<DuanWuLiBaoPageInfoResp> {
  cutDownTimeLab = bind(Label);
  /** By slot, as are all lists here. */
  nameLabArr = bindAll(Label);
  leftCntLabArr = bindAll(Label);
  awardNodeArr = bindAll(Node);
  priceLabArr = bindAll(Button);

  protected page: PageReply<DuanWuLiBaoPageInfoResp> = DWSubMsgMap[DWSubContentIndex.giftBag];
  protected picture: string = SPECIALSHOPICONPATH.zongzi;

  onClickRechargeGiftBag(_event: unknown, slot: string): void {
    const pack = this.data?.libaoList.at(Number(slot));
    if (pack) buyListedPack(String(pack.liBaoId), this.picture);
  }

  protected initView({ leftMins, libaoList }: DuanWuLiBaoPageInfoResp): void {
    const timeText = (minutes: number) => `${Math.floor(minutes / 60)}小时${minutes % 60}分`;
    // 125 minutes give 2 hours and 5 minutes, and there are no days: 1500 minutes show as 25
    // hours. Below 0 a notice that nothing refreshes any more takes the place of the time.
    countMinutes(this.cutDownTimeLab, leftMins, minutes => (minutes < 0 ? '不再刷新' : timeText(minutes)));
    libaoList.forEach(({ liBaoId, name, canBuyCount, awards }, slot) => {
      const button = this.priceLabArr[slot];
      this.nameLabArr[slot].string = name;
      this.leftCntLabArr[slot].string = String(canBuyCount);
      GameUtil.setAwardIconComponent(this.awardNodeArr[slot].children, awards);
      GameUtil.setTicketBtnInfo(button.node, liBaoId, undefined, false);
      // Set after setTicketBtnInfo, so the remaining count has the last word on whether the button
      // can be pressed.
      button.interactable = canBuyCount > 0;
    });
  }
}
