/*
 * Draws prizes from a ring, either once or as often as the server allows, and shows the result
 * with a running light. A draw is a claim of the `lottery` type; its reply passes through
 * `runLight` before the awards are presented. The page reply fills the wish bar, the counts and
 * the ring's cells.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { CmdCode, type YouMingAwardResp, type YouMingTanBaoPageResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, ProgressBar, Sprite } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { EventPage } from '../kit/EventPage';
import {
  claimOf,
  YouMiingShengDiSubMsgMap,
  YouMingShengDiCustomEvent,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

const STEP_SECONDS = 0.05;
/**
 * These go out as the `aid` of the claim and tell a single draw from drawing all.
 */
const [ONE, ALL] = [0, -1];
const { Lottery, Gift } = YouMingShengDiSubContentIndex;

/** A ring of prizes, around which a light runs to the one that was drawn. */
export class YouMingLottery extends EventPage<YouMingTanBaoPageResp> {
  p_ligthNode = bindAll(Node);
  p_progress = bind(ProgressBar);
  p_myCount = bind(Label);
  p_lotteryOneLb = bind(Label);
  _itemNodeAry = bindAll(Node);

  protected page = YouMiingShengDiSubMsgMap[Lottery];
  protected override afterTurn = [CmdCode.YOU_MING_TAN_BAO_PAGE, CmdCode.YOU_MING_MAIN_PAGE];
  protected override present = GameUtil.GetReward;

  onOneClick(): void {
    this.draw(ONE);
  }

  onAllClick(): void {
    this.draw(ALL);
  }

  onClickAdd(): void {
    // The page does not switch tabs itself: `YouMingMain` names this event as its
    // `switchTagEventName`.
    events.emit(YouMingShengDiCustomEvent.SwitchToTag, Gift);
  }

  protected initView({ wishValue, maxWishValue, userProps, drawNeedCount, itemList }: YouMingTanBaoPageResp): void {
    this.p_progress.progress = wishValue / maxWishValue;
    this.p_myCount.string = `${userProps}`;
    this.p_lotteryOneLb.string = `x${drawNeedCount}`;
    // The list is cut to the number of cells, so a longer one cannot reach past the ring.
    itemList.slice(0, this._itemNodeAry.length).forEach(({ id, count }, cell) => {
      const [item] = this._itemNodeAry[cell].children;
      void BackpackManager.setSpriteFrameForItemId(this, id, item.get('sp', Sprite), true);
      item.get('name', Label).string = awardText({ id, count });
    });
  }

  private draw(aid: number): void {
    // The hub's mask is the shield during the turn; without a hub or a mask the turn runs with
    // none.
    const shield = this.node.getComponentInParents(EventHub)?.maskNode ?? undefined;
    void this.playAndAsk(claimOf(YouMingAwardGetType.lottery, aid), { shield, show: reply => this.runLight(reply) });
  }

  /** The light shows the first of many draws. */
  private runLight({ tbIndexList }: YouMingAwardResp): Promise<void> | undefined {
    // The remainder gives the cell, so 103 and 3 both light cell 3.
    const index = tbIndexList[0] % 100;
    // An empty `tbIndexList` makes the index NaN, which finds no cell, so the light is skipped, as
    // it is for an index past the ring.
    if (!this._itemNodeAry[index]) return undefined;
    return AnimationUtil.instance.playCircleAnim([{ index }], this._itemNodeAry, this.p_ligthNode, STEP_SECONDS, {
      dragDt: 0,
    });
  }
}
