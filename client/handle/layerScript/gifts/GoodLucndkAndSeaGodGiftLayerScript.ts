/*
 * Shows one discounted pack and sells it. On load it asks the server about the activity whose id
 * the opener passed in, and the answer fills the award slots and both prices. The same answer
 * stores the pack's id and price, which the two pay methods need, so a click before it does
 * nothing. Both pay methods share one purchase path and differ only in the names and the picture
 * they hand to it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import { countsOf } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LoginServerQueryDaliyActivityResp } from '@game/common/proto';
import { bind, bindAll, Label, Sprite, SpriteFrame } from '@game/engine';
import { buyPack, type PackOffer } from './buyPack';

const { kaiyunfudai, haishenkuizeng } = SPECIALSHOPICONPATH;

/** One pack with its old and its present price: the good-luck pack or the sea god's gift. */
export class GoodLucndkAndSeaGodGiftLayerScript extends WebsocketComponent {
  slots = bindAll(PropSlot);
  oldPrice = bind(Label);
  price = bind(Label);
  moneySigns = bindAll(Sprite);
  ticketFrame = bind(SpriteFrame);

  /**
   * Empty until the server has answered; `pay` relies on that to refuse an early click.
   */
  private pack?: Pick<PackOffer, 'cid' | 'money'>;

  override onLoad(): void {
    const { id } = PopDataLayer.of(this, ViewConstantVals.GOODLUCKGIFTLAYERSCRIPT).data;
    this.listen(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityResp, page => {
      // The hall's entrances ask with the same command.
      if (page.activitiId === id) this.show(page);
    });
    this.sendLoginMsg(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityReq, {
      activeid: id,
    });
  }

  payGoodLuck(): void {
    this.pay({ title: '开运礼包', propName: '开运福袋', image: kaiyunfudai });
  }

  paySeaGod(): void {
    this.pay({ title: '海神馈赠', propName: '海神馈赠', image: haishenkuizeng });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  /**
   * The names come from the button and the id and price from the server, so the two parts together
   * make a full offer.
   */
  private pay(names: Omit<PackOffer, 'cid' | 'money'>): void {
    if (!this.pack) return;
    GameUtil.setGameExit(true);
    buyPack(PopDataLayer.of(this).pathData, { ...this.pack, ...names });
  }

  private show({ singleAward, totalVal: money, longVal, shareUrl: cid }: LoginServerQueryDaliyActivityResp): void {
    this.pack = { cid, money };
    const awards = countsOf(singleAward);
    // With 2 awards and 4 slots, the slots at 2 and 3 are switched off. Awards beyond the last
    // slot are not shown.
    this.slots.forEach((slot, index) => {
      slot.node.active = index < awards.length;
      if (!slot.node.active) return;
      const [id, count] = awards[index];
      slot.show(id, `${BackpackManager.getPropNameForId(id)}x${awardCountText(id, count)}`);
    });
    // `longVal` has to be turned into a number for the conversion, while `totalVal` is passed on
    // as it comes.
    this.oldPrice.string = String(PlatformAPI.instance.conversionMoney(Number(longVal), cid, null, true));
    this.price.string = String(PlatformAPI.instance.conversionMoney(money, cid));
    for (const sign of this.moneySigns) GameUtil.converMoneyImage(cid, sign, this.ticketFrame);
  }
}
