/*
 * Shows what a payment brought, in one of three forms chosen from the purchase: extras, a prop or
 * a score. From its start until it is destroyed, bShowPayOK is set, and its destruction unlocks
 * the queue of pop-ups. The purchase itself is not added to the client's counts here. Only a use
 * started from the receipt is booked, when takeUseReply gets the answer, and its yield is passed
 * on to the award layer.
 */
import { awardCountText } from '@game/client/util/amountText';
import { GAINS_SHOWN } from '@game/client/util/Components/awards/EventFigure';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Award, Item, LoginServerPackageResp, PayOkResp } from '@game/common/proto';
import { bind, events, Label, Node, Prefab, RichText, Sprite } from '@game/engine';
import type { Gain } from './awardLists';
import { bookUse, requestUse } from './propUse';

type BoughtScore = Pick<PayOkResp, 'score' | 'newHmoney' | 'newNextMember'>;
type BoughtProp = Pick<Item, 'itemId' | 'count' | 'hmoney' | 'nmember'>;

/**
 * Both the bought prop and the extras have isProp true, so `extra` has to be tested first, as
 * start does.
 */
export type Purchase =
  | { isProp: false; extra?: false; data: BoughtScore }
  | { isProp: true; extra?: false; data: BoughtProp }
  | { isProp: true; extra: true; data: readonly Award[] };

/** The receipt of a payment: the score or prop that it bought, or the extras that came with it. */
export class PaySuccessLayerScript extends WebsocketComponent {
  normalAwardNode = bind(Node);
  iconSp = bind(Sprite);
  cntLab = bind(Label);
  vipTipLab = bind(RichText);
  useBtn = bind(Node);
  rechargeMidBtn = bind(Node);
  extraAwardNode = bind(Node);
  extraAwardLay = bind(Node);
  extraAwardItemPre = bind(Prefab);

  /**
   * Set only for a bought prop whose nCanuse is not 0; without it the use button is hidden and
   * onClickUse does nothing.
   */
  private usable?: Gain;
  /**
   * Keeps replies to uses sent from elsewhere from closing the receipt and being booked.
   */
  private hasSentUse = false;

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, this.takeUseReply);
    events.emit(ConstantVals.CANNONBANKRUPTCYHIDE);
  }

  override start(): void {
    PopLayerManger.closeView(Views.MALL);
    // Taken back in onDestroy, so the flag cannot outlast the receipt.
    GameUtil.globalDataInfo.bShowPayOK = true;
    const purchase = PopDataLayer.of(this, Views.PAYSUCCESS).data;
    this.extraAwardNode.active = purchase.extra === true;
    // The extras have a list of their own, so the normal award and the recharge button give way to
    // it.
    this.normalAwardNode.active = this.rechargeMidBtn.active = !purchase.extra;
    if (purchase.extra) this.showExtras(purchase.data);
    else if (purchase.isProp) this.showProp(purchase.data);
    else this.showScore(purchase.data);
    events.emit(GAINS_SHOWN, 'hop');
    MusicManger.playEffectAt('fish/award/bought');
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.bShowPayOK = false;
    // Done on destruction and not in the close button's handler, so the queue goes on however the
    // receipt is closed.
    GameUtil.setPopViewListUnLock();
  }

  onClickUse(): void {
    if (!this.usable) return;
    this.hasSentUse = true;
    requestUse(this, this.usable);
  }

  /** An award would close the mall, so the player is told before what else he has got. */
  onClickRecharge(): void {
    // The entry must be queued before the close, whose unlock lets the queue run on to it. It then
    // opens the page and unlocks the queue itself, or whatever comes later would be held up.
    GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, () => {
      GameUtil.openTopUp();
      GameUtil.setPopViewListDelayUnLock();
    });
    this.onClickClose();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private showExtras(extras: readonly Award[]): void {
    for (const { id, count } of extras) {
      const cell = this.extraAwardLay.addChild(this.extraAwardItemPre.instantiate());
      // The raw count is multiplied by the prop's display rate before the thousands are separated.
      cell.component(PropSlot).show(id, MathUtil.addComma(count * PropmultManager.getPropMultByID(id)));
    }
  }

  private showProp({ itemId, count, hmoney, nmember }: BoughtProp): void {
    void BackpackManager.setSpriteFrameForItemId(this, itemId, this.iconSp);
    this.cntLab.string = `${BackpackManager.getPropNameForId(itemId)} x ${awardCountText(itemId, count)}`;
    this.showNextVip(hmoney, nmember);
    if (BackpackManager.getItemInfoForID(itemId).nCanuse !== 0) this.usable = { id: itemId, cnt: count };
    this.useBtn.active = this.usable !== undefined;
    // The payment's push has fetched the backpack with the prop in it, so only what hangs on the count is refreshed.
    BackpackManager.addBackPackCountAndRefresh(itemId, 0);
  }

  private showScore({ score, newHmoney, newNextMember }: BoughtScore): void {
    const shown = PropmultManager.convertNumberByMultRate(score);
    // A score of 60,000 reads 60,000幸运豆. With a score of 0 the label is left untouched.
    if (score !== 0) this.cntLab.string = `${GameUtil.formatNumberThousands(shown)}幸运豆`;
    this.showNextVip(newHmoney, newNextMember);
  }

  private showNextVip(money: number, level: number): void {
    const platform = PlatformAPI.instance;
    const amount = `<color=#ffe680>${platform.conversionMoney(money)}</c>${platform.getMoneyName()}`;
    // A level of 0 hides the tip. With 24 to pay and level 2 it reads (再充值24元,即可成为vip2), the
    // amount and the level in colour.
    this.vipTipLab.node.active = level > 0;
    this.vipTipLab.string = `(再充值${amount},即可成为<color=#ffb347>vip${level}</c>)`;
  }

  private takeUseReply(reply: LoginServerPackageResp): void {
    if (!this.hasSentUse) return;
    // Any reply after the player's own use closes the receipt, but only one of the right type is
    // booked.
    this.onClickClose();
    if (reply.type !== USE_OPERATION) return;
    // When the reply carries no score, or 0, the prop's own nBean is taken instead.
    const addScore = reply.addScore || BackpackManager.getItemInfoForID(reply.itemid).nBean;
    // The score is refreshed only if there is some to add; the other gains are booked either way.
    const gains = bookUse({ ...reply, addScore }, addScore > 0);
    // An empty yield opens no award layer, as there would be nothing to show.
    if (gains.length > 0) GameUtil.onShowAwardLayer(gains, null, true);
  }
}
