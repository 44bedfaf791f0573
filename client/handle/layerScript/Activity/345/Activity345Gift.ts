/*
 * Lists packs that open once the player has enough points, with the time left until they refresh.
 * The page's reply carries the packs, the balance and the seconds, and initView pairs the packs
 * with the slots by position. showSlot then decides between three looks: locked, on sale or sold
 * out.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import {
  buildProto,
  CmdCode,
  type DaTanXian3WuZiResp,
  type DaTanXianGoodsPack,
  type TicketMallGoodsInfo,
} from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';

const { xiaridazuozhan0, xiaridazuozhan1, xiaridazuozhan2, xiaridazuozhan3 } = SPECIALSHOPICONPATH;
/**
 * Indexed by slot, so the order has to match that of p_giftNodeAry.
 */
const PICTURES = [xiaridazuozhan0, xiaridazuozhan1, xiaridazuozhan2, xiaridazuozhan3];

/** The expedition's packs, which the player's merits unlock. */
export class Activity345Gift extends EventPage<DaTanXian3WuZiResp> {
  p_giftNodeAry = bindAll(Node);
  p_timeLb = bind(Label);

  protected page = { cmdCode: CmdCode.DA_TAN_XIAN_WU_ZI, resp: buildProto.DaTanXian3WuZiResp };

  protected initView({ leftRefreshSeconds, liBaoList, myPoint }: DaTanXian3WuZiResp): void {
    // Zero still counts as time left. A negative value gives the text that there are no more
    // refreshes.
    this.countDown(
      leftRefreshSeconds,
      left => (this.p_timeLb.string = left < 0 ? '不再刷新' : waitText(left, 'h时%m分')),
    );
    this.p_giftNodeAry.forEach((slot, index) => {
      const entry = liBaoList.at(index);
      // A slot without an entry, or whose pack is unknown, is hidden instead of drawn.
      const pack = entry && GameUtil.getGiftPackPropInfo(entry.liBaoId);
      slot.active = Boolean(pack);
      if (pack) this.showSlot(index, pack, entry, myPoint);
    });
  }

  private showSlot(
    index: number,
    { cid, awards }: TicketMallGoodsInfo,
    { leftBuyCount, unlockPoint }: DaTanXianGoodsPack,
    myPoint: number,
  ): void {
    const slot = this.p_giftNodeAry[index];
    const [buyBtn, unlockBtn, ygm] = ['buyBtn', 'unlockBtn', 'ygm'].map(name => slot.get(name));
    // Reaching the threshold exactly is enough: with an unlockPoint of 500, 500 points unlock the
    // pack and 499 do not.
    const isUnlocked = myPoint >= unlockPoint;
    GameUtil.setAwardIconComponent(slot.get('bg').children, awards);
    buyBtn.get('label', Label).string = `剩余${leftBuyCount}次`;
    ygm.active = false;
    // The page gives only the purchases left, so they are turned into a count out of one: 3 left
    // becomes 0 of 1, and 0 left becomes 1 of 1.
    GameUtil.setBuyPackgeGiftBtn(buyBtn, cid, {
      currentBuyCnt: leftBuyCount > 0 ? 0 : 1,
      maxBuyCnt: 1,
      ygm,
      img: PICTURES[index],
    });
    // Set after the helper has handled the button, so that a locked pack stays without one
    // whatever the helper did.
    buyBtn.active = isUnlocked && leftBuyCount > 0;
    unlockBtn.active = !isUnlocked;
    GameUtil.setButtonGray(unlockBtn.component(Sprite), true);
    unlockBtn.get('ly/score', Label).string = `${unlockPoint}`;
  }
}
