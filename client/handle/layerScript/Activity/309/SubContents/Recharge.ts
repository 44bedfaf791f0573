/*
 * Pays rewards for steps of money charged, and sells one special offer. The steps come from the
 * shared record and are sorted again whenever the total, the list or a claim changes them. The
 * offer is drawn by three watchers, and its purchase passes two checks, for the end of the event
 * and for VIP standing, before any payment starts.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DkhOfferAward } from '@game/common/proto';
import { bind, Button, Label, Layout, List, Node, Prefab, Sprite } from '@game/engine';
import { DF2020SubContent } from '../DF2020ConstantVals';
import { type ChargeStep, DF2020SharedData } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { fillCells } from './awardCell';
import { ChargeStepRow } from './ChargeStepRow';
import { FestivalPage } from './FestivalPage';

const { data: shared } = DF2020SharedData;

/** Rewards for money charged during the event, and an offer to VIP players. */
export class Recharge extends FestivalPage {
  itemList = bind(List);
  teHuiNode = bind(Node);
  teHuiAwardsContainerNode = bind(Node);
  awardItemPrefab = bind(Prefab);

  protected page = DF2020SubContent.Recharge;

  private data: ChargeStep[] = [];
  /**
   * Replaced by the shared total in showSteps, before the rows are given it.
   */
  private rechargeMoney = -1;
  private _propId = 100441;

  override onLoad(): void {
    DF2020SharedData.watch('boughtTeHui', isBought => this.showWhetherBought(isBought), this, true);
    DF2020SharedData.watch('teHuiPropId', propId => this.showOffer(propId), this, true);
    DF2020SharedData.watch('teHuiAwardList', awards => this.showOfferAwards(awards), this, true);
    DF2020SharedData.watchGroup(['rechargeTotalMoney', 'rechargeRewardDatas'], () => this.showSteps(), this, true);
  }

  renderEvent(row: Node, index: number): void {
    const step = this.data[index];
    // The callback holds the step itself, so a later sort doesn't change what the tap claims.
    row.component(ChargeStepRow).setData(step, this.rechargeMoney, this.awardItemPrefab, () => this.collect(step));
  }

  onClickBuy(): void {
    if (DF2020Utils.checkIsActivityEnd(shared.actLeftTimeInMins)) return tell('活动已结束!');
    // An order of 0 counts as no VIP. Such a player is asked to become one, and the purchase isn't
    // begun.
    if (GameUtil.userInfo.newUserMemberOrder === 0) return this.inviteToVip();
    const { teHuiPropCode: cid, teHuiPropPrice: price, teHuiPropDesc: propName } = shared;
    // Payment is handed over as a callback, so buyShop decides when it runs. The offer's code and
    // its prop id are separate values, and both are needed.
    GameUtil.buyShop(() => DF2020Utils.Pay(price, propName, cid, String(this._propId)), {
      cid,
      propName,
      propCount: 1,
      propId: this._propId,
      callBack: () => closeViews(ViewConstantVals.FIRSTRECHARGE),
    });
  }

  private inviteToVip(): void {
    void ResourceLoadUtil.openTipsTwo({
      str: '您不是VIP玩家, 是否成为尊贵的VIP玩家?',
      okCall: () => GameUtil.openTopUp({ offersFirstCharge: true }),
    });
  }

  private collect(step: ChargeStep): void {
    const claim = request(
      CmdCode.DKH_DAILY_CHARGE_AWARD,
      buildProto.DkhChargeAwardResp,
      buildProto.DkhChargeAwardReq,
      { price: step.money },
      { awardsOf: () => step.reward },
    );
    this.take(claim, () => {
      // A payment may have brought new steps since.
      for (const it of this.data) if (it.money === step.money) it.state = TaskState.Collected;
      // Sorting again moves the collected step to its new place and redraws the rows.
      this.showSteps();
    });
  }

  private showSteps(): void {
    // The total is copied before the list's count is set, because renderEvent hands it to each
    // row.
    this.rechargeMoney = shared.rechargeTotalMoney;
    this.data = DF2020Utils.SortByState(shared.rechargeRewardDatas);
    this.itemList.numItems = this.data.length;
  }

  private showWhetherBought(isBought: boolean): void {
    const button = this.teHuiNode.get('buyTeHuiBtn', Button);
    button.interactable = !isBought;
    button.node.get('bought').active = isBought;
    button.node.get('buyNow').active = !isBought;
  }

  private showOffer(propId: number): void {
    // Kept for onClickBuy, so that the purchase names the same prop that is on show.
    this._propId = propId;
    this.teHuiNode.get('nameLabel', Label).string = BackpackManager.getPropNameForId(propId);
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.teHuiNode.get('icon', Sprite));
  }

  private showOfferAwards(awards: readonly DkhOfferAward[]): void {
    const container = this.teHuiAwardsContainerNode;
    fillCells(container.children, awards, (cell, { propId, minCount, maxCount, probable }) => {
      void BackpackManager.setSpriteFrameForItemId(this, propId, cell.get('icon', Sprite));
      DF2020Utils.ShowItemPannel(cell.get('bg'), propId);
      cell.get('nameLabel', Label).string = BackpackManager.getPropNameForId(propId);
      // A fixed count is written once: 3 to 3 gives one text, and 2 to 5 gives two texts joined by
      // a dash.
      const counts = [...new Set([minCount, maxCount])].map(count => awardCountText(propId, count));
      cell.get('countLabel', Label).string = counts.join('-');
      cell.get('maybeTip').active = probable === 1;
    });
    // Two awards get the narrower padding of 66, and any other number gets 126.
    container.component(Layout).padding = [awards.length === 2 ? 66 : 126, 0];
  }
}
