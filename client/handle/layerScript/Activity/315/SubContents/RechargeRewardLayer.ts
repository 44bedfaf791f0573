/*
 * Shows a paid page: its pack with awards, price and time until the reset, and the list of its
 * tasks. Each page reply overwrites the stored data, and one instance serves all paid pages, as
 * the main view reuses it. The pack's id and price are kept for the buy button, and the pack's
 * status decides between that button and the tips.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { payWithMoney } from '@game/client/handle/layerScript/coupons/goods';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { type ShangJinLiBao, type ShangJinTask, type ShangJinTaskPageResp } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { BountyPage } from '../BountyPage';
import { FreeRewardItem } from './FreeRewardItem';

const FIRST_PAGE = 2;
const CELL_SCALE = 0.66;
const ICON = '/fish/room/act_Icon/act_315';

/**
 * Puts a comma wherever a multiple of three digits follows up to the end, but not in front: 93000
 * becomes 93,000.
 */
const inThrees = (amount: number): string => `${amount}`.replace(/\B(?=(\d{3})+$)/g, ',');

/** Any page but the first: a pack that gives its awards at once, and unlocks the page's tasks. */
export class RechargeRewardLayer extends BountyPage {
  titleSp = bind(Sprite);
  /** From page 2 on. */
  titleSpfArr = bindAll(SpriteFrame);
  awardNodeArr = bindAll(PropFrameScript);
  statusLab = bind(Label);
  timeLab = bind(Label);
  awardScoreLab = bind(Label);
  buyBtnNode = bind(Node);
  tipsLab = bind(Label);
  taskScoll = bind(List);
  countDown = bind(TimerUtile);

  private _libaoID = '';
  private _price = 0;
  private _taskData: readonly ShangJinTask[] = [];
  private _taskType = 0;

  setData({ wantedType, liBaoItem, taskList }: ShangJinTaskPageResp): void {
    // Page 2 takes frame 0 and page 3 frame 1; a page beyond the frames gets none.
    this.titleSp.spriteFrame = this.titleSpfArr[wantedType - FIRST_PAGE] ?? null;
    if (liBaoItem) this.showPack(liBaoItem);
    this._taskData = taskList;
    this._taskType = wantedType;
    this.taskScoll.numItems = taskList.length;
  }

  renderEvent(row: Node, index: number): void {
    row.component(FreeRewardItem).setListInfo(this._taskData[index], this._taskType);
  }

  onClickBuyGift(): void {
    // Copied now, because a page reply may replace the fields before the purchase callback runs.
    const [cid, price] = [this._libaoID, this._price];
    GameUtil.buyShop(() => payWithMoney(GameUtil.getGiftPackPropInfo(cid)?.name ?? '', price, cid), {
      cid,
      propCount: 1,
      image: ICON,
    });
  }

  private showPack({ status, awards, leftResetSecs, totalReward: beans, tips, libaoId }: ShangJinLiBao): void {
    const isUnlocked = status !== 0;
    this.statusLab.string = isUnlocked ? '已解锁' : '解锁立得';
    this.awardNodeArr.forEach((cell, index) => {
      const award = awards.at(index);
      cell.node.active = award !== undefined;
      if (award) cell.onSetProp(award.id, award.count, CELL_SCALE);
    });
    this.cutDown(leftResetSecs);
    this.awardScoreLab.string = inThrees(PropmultManager.convertNumberByMultRate(beans));
    this.tipsLab.string = tips;
    this.tipsLab.node.active = isUnlocked;
    this.buyBtnNode.active = !isUnlocked;
    this._libaoID = libaoId;
    this._price = GameUtil.getGiftPackPropInfo(libaoId)?.price ?? 0;
    // Reads the id and the price from the fields, so both are stored before this call.
    this.showPrice();
  }

  private showPrice(): void {
    const coupon = this.buyBtnNode.get('lay/q');
    // Hidden first, so the plain price shows no coupon left from another pack.
    coupon.active = false;
    this.buyBtnNode.get('lay/priceLab', Label).string = GameUtil.getIsGiftCharge(this._libaoID)
      ? `${PlatformAPI.instance.conversionMoney(this._price, this._libaoID, coupon)}`
      : `￥${this._price}解锁`;
  }

  private cutDown(seconds: number): void {
    // A new reply restarts the count, so the old one is stopped, and both callbacks are in place
    // before the start.
    this.countDown.stopTimer();
    this.countDown.secondCallBack = left => this.showTime(left);
    this.countDown.timeOverCallBack = () => this.showTime(0);
    this.countDown.startTimerAndRunCall(seconds);
  }

  private showTime(left: number): void {
    // Days, hours, minutes and seconds, each from the remainder of the larger unit: 90,061 seconds
    // give 1, 1, 1 and 1.
    const parts = [left / 86_400, (left % 86_400) / 3600, (left % 3600) / 60, left % 60].map(Math.floor);
    const [days, hours, minutes, seconds] = parts;
    this.timeLab.string = `${days}天${hours}时${minutes}分${seconds}秒后重置`;
  }
}
