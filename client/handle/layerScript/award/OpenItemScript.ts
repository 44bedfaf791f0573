/*
 * Fills a list from the view's data and shows the one button that nUse picks, each leading on in
 * its own way. Get passes the same props to another view, while use sends a request for the first
 * prop and leaves the list open until onUsed hears the answer. Its yield goes to AwardShowManager,
 * which is then asked to show it; confirming asks it for the props to be used, and closing clears
 * it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode, type LoginServerPackageResp } from '@game/common/proto';
import { bind, events, Node, Prefab } from '@game/engine';
import { showItemInfo } from '../bag/ItemInfoLayerScript';
import { PropFrameScript } from '../bag/PropFrameScript';
import type { Gain } from './awardLists';
import { AwardShowManager } from './AwardShowManager';
import { endStartUpGift } from './endStartUpGift';
import { bookUse, needsBoundPhone, sendUse, wearGrantedSkin } from './propUse';

export interface OpenedPackage {
  /** The button that is shown: 0 get, 1 use, 2 confirm. */
  nUse: number;
  items: readonly Gain[];
  bSevenGift?: boolean;
}

/**
 * Four props still go into less5Lay; a fifth moves the whole list to more5Lay.
 */
const MOST_IN_SMALL_LIST = 4;

/** Lists the props of a package, to be taken, used or just acknowledged. */
export class OpenItemScript extends WebsocketComponent {
  less5Scro = bind(Node);
  less5Lay = bind(Node);
  more5Scro = bind(Node);
  more5Lay = bind(Node);
  itemPre = bind(Prefab);
  infoPre = bind(Prefab);
  getBtn = bind(Node);
  useBtn = bind(Node);
  sureBtn = bind(Node);

  private items: Gain[] = [];
  /**
   * Set by the player's own use, so that replies to uses sent from elsewhere neither close the
   * list nor get booked.
   */
  private isUseSent = false;

  override onLoad(): void {
    events.on(ConstantVals.HIDEBAGPROPINFO, ({ id }) => showItemInfo(this.node, this.infoPre, id), this);
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, this.onUsed);
  }

  override start(): void {
    const { nUse = 0, items = [], bSevenGift = false } = this.view.data ?? {};
    // Bound to the destruction and not to a button, so it happens however the list is closed.
    if (bSevenGift) this.whenDestroyed(endStartUpGift);
    // The position in this array is the value of nUse, so the order must stay get, use, confirm.
    [this.getBtn, this.useBtn, this.sureBtn].forEach((button, mode) => (button.active = mode === nUse));
    // Sorts copies and leaves the opener's list as it was. The order matters beyond the display,
    // as onClickUse takes the first.
    this.items = GameUtil.propSortByQuality(items.map(({ id, cnt }) => ({ id, cnt })));
    const isFew = items.length <= MOST_IN_SMALL_LIST;
    this.less5Scro.active = isFew;
    this.more5Scro.active = !isFew;
    for (const { id, cnt } of this.items) {
      const cell = (isFew ? this.less5Lay : this.more5Lay)
        .addChild(this.itemPre.instantiate())
        .component(PropFrameScript);
      cell.bGet = true;
      cell.onSetProp(id, cnt, 1, true);
    }
    events.emit(ConstantVals.HASOPENAWARDPANEL, { bUse: true });
    // Whoever heard that a panel is open must also hear that it is gone, whichever way it goes.
    this.whenDestroyed(() => events.emit(ConstantVals.HASOPENAWARDPANEL, { bUse: false }));
  }

  onClickGet(): void {
    open(ViewConstantVals.AWARDANI, this.items);
    this.view.close();
  }

  onClickUse(): void {
    const [first] = this.items;
    if (!first) return;
    // Nothing is sent and isUseSent stays false; the list stays open for another try.
    if (needsBoundPhone(first.id)) return open(ViewConstantVals.BINDINGPHONE);
    this.isUseSent = true;
    sendUse(this, first);
  }

  onClickSure(): void {
    this.view.close();
    AwardShowManager.showUseAwardTips();
  }

  onClickClose(): void {
    this.view.close();
    // Unlike confirming, closing gives up the props that are still waiting.
    AwardShowManager.clearArray();
  }

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.OPENITEM);
  }

  private onUsed(reply: LoginServerPackageResp): void {
    if (!this.isUseSent) return;
    if (reply.type === USE_OPERATION) {
      // The gains must be handed over before showSureAwardTips is called below. A reply of another
      // type books nothing, but closes the list all the same.
      for (const { id, cnt } of bookUse(reply, true)) AwardShowManager.setSureArray(id, cnt);
      wearGrantedSkin(this, reply.itemid);
    }
    this.view.close();
    AwardShowManager.showSureAwardTips();
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    HIDEBAGPROPINFO: [{ id: number }];
  }
}
