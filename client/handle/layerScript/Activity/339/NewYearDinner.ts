/*
 * Shows the dinner of New Year's Eve and keeps its total and its remaining time current. Each
 * reply passes through `showDinner`, which compares the total with the last one, floats up the
 * gain and redraws the view. While time is left, `chuXiSchedule` ticks once a second, counts down
 * between replies and now and then asks for a new page, which sets the countdown right again. The
 * hub extends this class and decides through `isAtDinner` and `showChuXiNode` whether and how the
 * dinner appears.
 */
import { ActivityMsgBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { Stopwatch } from '@game/client/util/math/Stopwatch';
import { waitText } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { buildProto, CmdCode, type YingDaNianDinnerPage } from '@game/common/proto';
import {
  act,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Label,
  Node,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import {
  Activity339SubBgMap,
  Activity339SubContentIndex,
  Activity339ViewConstanVals as Config,
} from './Activity339ConstanVals';
import { awardRequest } from './awardRequest';
import { setDlInfo } from './lanterns';

/** Seconds between two looks at the total. */
const QUERY_EVERY = 6;
const CLICK_GUARD_SECONDS = 0.1;

/** The part of the hub that serves the dinner of New Year's Eve. What is won there grows while the view is open. */
export abstract class NewYearDinner extends ActivityMsgBaseLayerComponent {
  p_chuXiNode = bind(Node);
  p_chuXiBg = bind(Sprite);
  p_chuXidlNodeAry = bindAll(Node);
  p_chuXibtnSpf = bindAll(SpriteFrame);
  p_chuXiScore = bind(Label);
  p_chuXiTime = bind(RichText);
  p_chuxiBtn = bindAll(Button);
  p_chuXiRenNodeAry = bindAll(Node);
  p_chuxiGetScoreLb = bind(Label);
  p_dlSpf = bindAll(SpriteFrame);
  /** The event's time on the main view, and the dinner's here. */
  p_time = bind(Label);

  protected _chuXiData?: YingDaNianDinnerPage;
  /** The total of the last reply; 0 shows no gain with the next. */
  protected _chuXiLastScore = 0;

  private readonly _chuXiDay = Config.ChuXiAwardType;
  /**
   * The heights at which the gain label starts and ends.
   */
  private readonly _chuXiLastScoreMovePos = [197, 248];
  /**
   * Seconds left, as told by the last reply and lowered by the ticks since.
   */
  private _chuXiLastTime = 0;
  private readonly watch = new Stopwatch();
  private _chuXiQueryScoreTime = 0;

  protected abstract readonly isAtDinner: boolean;
  protected abstract showChuXiNode(): void;

  /** A seat, or the red packet in a lantern. */
  onClickChuXiCf(_event: ClickEvent, awardType: string): void {
    if (!this.getAutoBanClick({ banClickInterval: CLICK_GUARD_SECONDS })) void this.claimAtDinner(Number(awardType));
  }

  protected listenToDinner(): void {
    this.listen(CmdCode.YING_DA_NIAN_DINNER_PAGE, buildProto.YingDaNianDinnerPage, this.showDinner);
  }

  private async claimAtDinner(awardType: number): Promise<void> {
    events.emit(Config.banClick, true);
    // The turn's refresh asks for the dinner again, so a seat just taken shows up through
    // `showDinner`.
    await playTurn(this, awardRequest(this._chuXiDay, awardType), {
      refresh: () => this.sendLoginMsg(CmdCode.YING_DA_NIAN_DINNER_PAGE),
    });
    events.emit(Config.banClick, false);
  }

  private showDinner(page: YingDaNianDinnerPage): void {
    this._chuXiData = page;
    // An answer can come after the player has stepped back to the lanterns.
    if (!this.isAtDinner) return;
    const gain = page.totalGetScore - this._chuXiLastScore;
    // From 1,000 to 1,300 floats up +300. The first reply after entering has 0 to compare with and
    // shows nothing, and neither does an unchanged total.
    if (this._chuXiLastScore !== 0 && gain > 0) this.playChuXiGetScoreAnim(gain);
    this._chuXiLastScore = page.totalGetScore;
    this.showChuXiNode();
    this.setChuXiInfo(page);
  }

  private setChuXiInfo(page: YingDaNianDinnerPage): void {
    if (!this.p_chuXiBg.spriteFrame)
      void this.loadSpriteFrame(Activity339SubBgMap[Activity339SubContentIndex.ChuXi], this.p_chuXiBg);
    // A fresh page restarts the count to the next query and the countdown, so time already run
    // isn't taken off twice.
    this._chuXiQueryScoreTime = 0;
    this._chuXiLastTime = page.leftSeconds;
    this.watch.restart();
    this.p_time.string = page.dinnerTimeDesc;
    this.p_chuXiScore.string = GameUtil.formatNumberThousands(
      PropmultManager.convertNumberByMultRate(page.totalGetScore),
    );
    setDlInfo(this.p_chuXidlNodeAry, this.p_dlSpf, this.p_chuXibtnSpf, page.itemList);
    this.p_chuxiBtn.forEach(({ node }, seat) => {
      // `userStatus` counts seats from 1: 2 puts the player on seat index 1 and hides that button.
      // With 0 no index matches, and the seats stay on offer.
      const isTaken = seat === page.userStatus - 1;
      node.active = !isTaken;
      this.p_chuXiRenNodeAry[seat].active = isTaken;
    });
    const hasTime = this._chuXiLastTime > 0;
    this.p_chuXiTime.node.parent!.active = hasTime;
    if (!hasTime) return;
    this.showTimeLeft();
    this.schedule(this.chuXiSchedule, 1);
  }

  /**
   * Kept as one function value, because `unschedule` has to be given the same one as `schedule`.
   */
  private readonly chuXiSchedule = (): void => {
    // Time that has dropped below zero still shows as 0 for one tick. The next tick ends the
    // countdown and asks a last time for the final state.
    if (this._chuXiLastTime < 0) {
      this.unschedule(this.chuXiSchedule);
      this.askWhileShown();
      return;
    }
    // Six ticks only count and the seventh asks, unless a reply has reset the count before.
    if (++this._chuXiQueryScoreTime > QUERY_EVERY) {
      this._chuXiQueryScoreTime = 0;
      this.askWhileShown();
    }
    // Takes off the time really measured since the last lap, so late ticks don't make the
    // countdown lag.
    this._chuXiLastTime -= this.watch.lap();
    this.showTimeLeft();
  };

  private showTimeLeft(): void {
    const time = waitText(Math.max(0, Math.round(this._chuXiLastTime)));
    this.p_chuXiTime.string = ` <color=#ffffff>${time}</c><color=#ffe190>后结束</c>`;
  }

  private askWhileShown(): void {
    // Back at the lanterns the dinner's node is hidden, and a tick that still runs sends nothing.
    if (this.p_chuXiNode.active) this.sendLoginMsg(CmdCode.YING_DA_NIAN_DINNER_PAGE);
  }

  private playChuXiGetScoreAnim(gain: number): void {
    const { node } = this.p_chuxiGetScoreLb;
    const [from, to] = this._chuXiLastScoreMovePos;
    this.p_chuxiGetScoreLb.string = `+${PropmultManager.convertNumberByMultRate(gain)}`;
    // The last run left the label faded out and at its upper end, so both are put back first.
    node.opacity = 255;
    node.y = from;
    node.run(
      act.sequence(
        act.moveTo(1, { x: node.x, y: to }),
        act.fadeOut(1),
        act.call(() => (this.p_chuxiGetScoreLb.string = '')),
      ),
      'gain',
    );
  }
}
