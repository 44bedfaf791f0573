/*
 * Offers a single pack for a limited time, with or without an opening animation. onLoad decides
 * which from the data the view was opened with, and asks for the page by the matching command.
 * Both replies go to mainResp, which stores the page, fills in price, awards and countdown, and
 * then either starts the throwing of coins or shows the main view directly. The view closes when
 * the time runs out or the pack is bought.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews } from '@game/client/util/shorthands';
import type { QueueFlags } from '@game/client/util/views/DestroyUnLockPopViewList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type ZhunYunPageResp } from '@game/common/proto';
import { act, type Action, Animation, bind, ease, events, Label, Layout, Node, Skeleton } from '@game/engine';

const TYPE = 348;
const BADGE_AT = { x: -346, y: 206 };

/** The pack that turns the luck of a player who ran out of beans. When the hall opens it, a toad brings its contents. */
export class Activity348Main extends WebsocketComponent {
  p_awardNode = bind(Node);
  p_allGetScore = bind(Label);
  p_oldPrice = bind(Label);
  p_buyBtn = bind(Node);
  p_leftTime = bind(Label);
  p_goldFrogNode = bind(Animation);
  p_mainNode = bind(Node);
  p_goldFrogAward = bind(Layout);
  p_goldNode = bind(Node);
  p_goldForgSk = bind(Skeleton);

  private readonly _goldJumpT = 1;
  private readonly _moveT = 0.5;
  private readonly _showT = 0.3;
  private readonly _goldPos = { x: 0, y: 258 };
  private _data: ZhunYunPageResp | null = null;
  private _showAnim = false;
  private timer!: TimerUtile;

  override onLoad(): void {
    // Object() turns missing data into an empty object, so the flag can be read even when the view
    // was opened without any.
    const flags: QueueFlags = Object(PopDataLayer.of(this).data);
    this._showAnim = Boolean(flags.unLockPopViewAdList);
    this.p_goldFrogNode.node.active = this._showAnim;
    // The toad and the main view exclude each other: one of them is visible from the start.
    this.p_mainNode.active = !this._showAnim;
    this.timer = this.node.addComponent(TimerUtile);
    this.timer.secondCallBack = seconds => this.showTime(seconds);
    // Running out of time just closes the view, whereas a purchase goes through `finish`, which
    // also notifies listeners.
    this.timer.timeOverCallBack = () => this.onClickClose();
    whenBought(this, this.finish);
    this.listen(CmdCode.ZHUAN_YUN_JIN_CHAN_PAGE, buildProto.ZhunYunPageResp, this.mainResp);
    this.listen(CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT, buildProto.ZhunYunPageResp, this.mainResp);
    // One of the two commands is sent, but both are listened for, since the reply comes under the
    // command that was asked.
    this.sendLoginMsg(this._showAnim ? CmdCode.ZHUAN_YUN_JIN_CHAN_ALERT : CmdCode.ZHUAN_YUN_JIN_CHAN_PAGE);
    GameUtil.globalDataInfo.isPopLuckyGoldFrog = false;
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_348);
  }

  private finish(): void {
    // Sent before closing and carries the activity's number, so that listeners can tell which icon
    // is meant.
    events.emit(ConstantVals.ACTIVITYICON_TIMEDOWN, TYPE);
    this.onClickClose();
  }

  private mainResp(page: ZhunYunPageResp): void {
    // Stored before setData runs, because playGoldAnim reads the awards from it.
    this._data = page;
    this.setData(page);
    if (!page.liBaoId) return;
    void GameUtil.addShenQiBonusInfoViewV2(this, {
      childNode: this.p_mainNode,
      dj: page.liBaoId,
      viewType: SQConstanVals.viewType.ZYJC,
      pos: BADGE_AT,
    });
  }

  private setData({ liBaoId, awards, oldPrice, leftSeconds }: ZhunYunPageResp): void {
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    // Without a known pack the bean total and the buy button stay as they are. Awards, old price
    // and time are still drawn from the page.
    if (pack) {
      const beans = GameUtil.getAwardAllScore(pack.awards);
      this.p_allGetScore.string = getNumStrToInteger(beans * PropmultManager.MultRate);
      GameUtil.setBuyPackgeGiftBtn(this.p_buyBtn, liBaoId, {
        currentBuyCnt: 0,
        maxBuyCnt: 1,
        img: SPECIALSHOPICONPATH.jinchan,
      });
    }
    GameUtil.setAwardIconPrefixComponent(this.p_awardNode.children, awards, { showPropName: true });
    this.p_oldPrice.string = `原价:${oldPrice}${GameUtil.getPackMoneyName()}`;
    this.showTime(leftSeconds);
    // A page can arrive more than once, so the running countdown is stopped before a new one
    // starts from the latest seconds.
    this.timer.stopTimer();
    this.timer.startTimer(leftSeconds);
    // The animation needs at least one award and runs once. A later page finds _showAnim off and
    // goes straight to the main view.
    if (this.p_goldFrogNode.node.active && this._showAnim && awards.length > 0) this.playGoldAnim(awards.length);
    else this.showView();
  }

  private showTime(seconds: number): void {
    this.p_leftTime.string = `结束倒计时:${converCutDownToDHMS(seconds)}`;
  }

  /** The toad throws one coin for each award, which lands in its place. */
  private playGoldAnim(count: number): void {
    // With fewer cells than awards, there are only as many coins as cells.
    const cells = this.p_goldFrogAward.node.children.slice(0, count);
    this._showAnim = false;
    GameUtil.setAwardIconPrefixComponent(cells, this._data?.awards ?? [], { showPropName: true });
    // Computes the places right away, since throwTo reads each cell's position further down in
    // this same call.
    this.p_goldFrogAward.updateLayout();
    // The places stay when the cells are hidden.
    this.p_goldFrogAward.enabled = false;
    for (const cell of cells) cell.active = false;
    // The throws follow one another, each lasting 1 s for the jump and 0.5 s for the flight. Three
    // coins and the closing pause take 3 × 1.5 + 0.3 = 4.8 s.
    this.p_goldNode.run(
      act.sequence(...cells.flatMap(cell => this.throwTo(cell)), act.delay(this._showT), this.ending()),
    );
  }

  private throwTo(cell: Node): Action[] {
    // moveTo works in local coordinates, so the cell's world position is converted first. This
    // happens while the sequence is built, before the first coin flies.
    const target = this.p_goldFrogNode.node.fromWorld(cell.worldPosition);
    const jump = () => {
      this.p_goldNode.opacity = 255;
      this.p_goldFrogNode.play();
      this.p_goldForgSk.setAnimation(0, 'gold', false);
    };
    const land = () => {
      cell.active = true;
      // Puts the coin back at its start, unseen, ready for the next throw. `jump` makes it visible
      // again.
      Object.assign(this.p_goldNode, { position: this._goldPos, opacity: 0 });
    };
    const flight = act.moveTo(this._moveT, target, ease.rateInOut(0.5));
    return [act.call(jump), act.delay(this._goldJumpT), flight, act.call(land)];
  }

  private ending(): Action {
    return act.call(() => this.showView());
  }

  private showView(): void {
    // Reached at the end of the animation or directly from setData. Running it twice does no harm,
    // as it sets fixed states.
    this.p_mainNode.active = true;
    this.p_goldFrogNode.node.active = false;
  }
}
