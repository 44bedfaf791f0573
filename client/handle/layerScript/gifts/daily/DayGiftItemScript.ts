import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { DailyGiftItem } from '@game/common/proto';
import { bind, Button, Label, Node, Sprite } from '@game/engine';
import { buyPack } from '../buyPack';

/** A daily pack. It shows one of three: a green button that buys, a yellow one that tells of VIP, or the bought mark. */
export class DayGiftItemScript extends ResourceKeepComponent {
  icon = bind(Sprite);
  title = bind(Label);
  desc = bind(Label);
  buyBtn = bind(Button);
  /** The price in money, beside `buyText`. */
  money = bind(Label);
  buyText = bind(Label);
  ticketIcon = bind(Node);
  vipBtn = bind(Node);
  vipText = bind(Label);
  boughtMark = bind(Node);

  /** 1 for a pack that can be bought now. */
  btnSatus = 0;
  private pack?: DailyGiftItem;

  show(pack: DailyGiftItem, vip: number, isBought: boolean): void {
    this.pack = pack;
    this.title.string = pack.name;
    this.desc.string = pack.desc;
    void BackpackManager.setSpriteFrameForItemId(this, pack.propId, this.icon);
    this.boughtMark.active = isBought;
    this.btnSatus = Number(!isBought && vip >= pack.vip);
    this.buyBtn.node.active = this.btnSatus === 1;
    this.vipBtn.active = !isBought && vip < pack.vip;
    this.ticketIcon.active = GameUtil.getIsGiftCharge(pack.id);
    this.money.string = this.ticketIcon.active
      ? ''
      : PlatformAPI.instance.conversionMoneyAddMoneyName(pack.price, pack.id);
    this.buyText.string = this.ticketIcon.active ? String(pack.price) : '购买';
    this.vipText.string = `VIP${pack.vip}购买`;
  }

  onClickBuy(): void {
    if (!this.pack) return;
    const { id: cid, name, price: money, propId } = this.pack;
    void GameUtil.onDealBtnStatus(this.buyBtn);
    buyPack(ViewConstantVals.DAYGIFT, { cid, title: name, propName: name, money, propId });
  }

  onClickVip(): void {
    if (!this.pack) return;
    const { id: cid, price, vip: needVip, totalNeedCharge: needCharge } = this.pack;
    // The tip names the pack by its price in money.
    open(ViewConstantVals.DAYGIFTTIP, { price: GameUtil.getPriceInMoney({ cid, price }), needVip, needCharge });
  }
}
