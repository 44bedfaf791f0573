/*
 * Lets the player choose a side and an amount and sends the stake. The view first shows the state
 * handed over by its opener, then asks the server for a newer one; each answer replaces the state
 * and redraws the panels, slider, marks and count-down. A stake is followed by the same question,
 * so what is shown afterwards comes from the server. When the state is no longer that of blessing,
 * or the time runs out, the view gives way to the match.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Round } from '@game/common/data/activity431';
import { blessingsFor } from '@game/common/data/crickets';
import { buildProto, CmdCode, type JqczFightStateResp } from '@game/common/proto';
import { act, bind, bindAll, type ClickEvent, events, Label, Node } from '@game/engine';
import { Activity431Config } from './Act431Data';
import { Activity431BlessedFighter } from './Activity431BlessedFighter';

const { ViewConfig } = Activity431Config;

const [LEFT, RIGHT] = [0, 1];
/**
 * Half a second to fade out and half a second to return, without end.
 */
const BLINK = act.forever(act.sequence(act.fadeTo(0.5, 0), act.fadeTo(0.5, 255)));
const BLINKING = 'blink';

/** Stakes blessings on one of the two fighters of a fight that is about to begin. */
export class Activity431Blessing extends WebsocketComponent {
  /** The left one and the right one. */
  panels = bindAll(Activity431BlessedFighter);
  marks = bindAll(Node);
  p_slide = bind(SlidePlus);
  p_useNode = bind(AwardIconComponent);
  p_blessingNumNode = bind(AwardIconComponent);
  p_yjGetNode = bind(AwardIconComponent);
  /** Covers the blessing button until a side is chosen. */
  p_banBtn = bind(Node);
  p_time = bind(Label);

  /**
   * Handed over by the opener in onLoad, before anything reads it, and replaced whole by later
   * answers.
   */
  private state!: JqczFightStateResp;
  private recordId = 0;
  /**
   * Zero is the left side, so the tests for a missing choice compare with undefined.
   */
  private side?: number;
  /** The player has already blessed that side. */
  private isLocked = false;
  private count = 0;

  override onLoad(): void {
    const { data, recordId } = PopDataLayer.of(this, ViewConfig.BLESSING).data;
    this.state = data;
    this.recordId = recordId;
    this.listen(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.JqczFightStateResp, state => {
      // The count-down's end leads on to the match. An answer can't always do so: one to a check opens no view.
      if (state.roundState !== Round.BLESSING) return this.countDown(0);
      this.state = state;
      this.refreshInfo();
    });
    events.on(SlidePlus.SLIDE_CHANGE_EVENT, this.onCount, this);
  }

  override start(): void {
    // Drawn from the opener's data at once, so the view is not blank while the answer is on its
    // way.
    this.refreshInfo();
    this.askState();
  }

  /**
   * The side comes from the button as text, "0" or "1". Once the player has blessed a side,
   * further choices change nothing.
   */
  onSelect(_event: ClickEvent, side: string): void {
    this.p_banBtn.active = false;
    if (this.isLocked) return;
    this.side = Number(side);
    this.showMarks();
    // The expected gain depends on the side, so it is worked out again for the same count.
    this.onCount(this.count);
  }

  /**
   * Checks the side first, then the stock, and sends only if both hold. Without a side it falls
   * back on the reminder of onOpBtn.
   */
  onBlessing(): void {
    const { side, count, recordId } = this;
    if (side === undefined) return this.onOpBtn();
    if (count > this.held) return this.tell(`${BackpackManager.getPropNameForId(this.state.blessItem?.id ?? 0)}不足`);
    const order = { recordId, lr: side, count };
    const bless = request(CmdCode.JQCZ_CUZHI_FIGHT_BLESS, buildProto.CmGetAwardsResp, buildProto.JqczBlessReq, order);
    void playTurn(this, bless, {
      refresh: () => {
        // Cleared before the new state is asked for, so the slider returns to zero when the answer
        // redraws it.
        this.count = 0;
        this.askState();
      },
    });
  }

  onOpBtn(): void {
    if (this.side === undefined) this.tell('请先选要祝福的玩家!');
  }

  onAdd(): void {
    open(ViewConfig.TRIALS);
    // Closes directly and not through onClose, which would open the match on top of the trials.
    PopDataLayer.of(this).close();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
    open(ViewConfig.MATCH);
  }

  private get held(): number {
    return this.state.blessItem?.count ?? 0;
  }

  private tell(str: string): void {
    open(ViewConfig.TIPS, { str, cancel: false });
  }

  private askState(): void {
    const order = { param: this.recordId };
    this.sendLoginMsg(CmdCode.JQCZ_CUZHI_FIGHT_STATE, buildProto.CmOneIntParamReq, order);
  }

  private refreshInfo(): void {
    const { fighters, blessItem, leftSeconds } = this.state;
    // The side on which the player's own stake is above zero, or -1 if there is none. With stakes
    // of 0 and 5 this is 1, so the right side is chosen and locked.
    const blessed = fighters.findIndex(({ myBless }) => myBless > 0);
    this.isLocked = blessed >= 0;
    if (this.isLocked) this.side = blessed;
    this.p_banBtn.active = this.side === undefined;
    this.showMarks();
    this.countDown(leftSeconds);
    this.panels.forEach((panel, side) => panel.show(fighters[side], fighters[side]?.rate[side] ?? 0));
    this.p_useNode.setIcon(blessItem?.id, blessItem?.count);
    this.p_slide.MaxValue = this.held;
    // The count is capped by the stock just read: 10 chosen with 6 held becomes 6.
    this.p_slide.SlideProgressValue(Math.min(this.count, this.held));
  }

  /** While no side is chosen, both marks ask for it. */
  private showMarks(): void {
    this.marks.forEach((mark, side) => {
      // An earlier blink is stopped and the opacity restored first, as the fade may have been cut
      // off halfway and a second one must not run beside it.
      mark.stopAction(BLINKING);
      mark.opacity = 255;
      mark.active = this.side === undefined || this.side === side;
      if (this.side === undefined) mark.run(BLINK, BLINKING);
    });
  }

  private onCount(count: number): void {
    this.count = count;
    const { fighters, blessItem } = this.state;
    const rate = fighters[this.side === LEFT ? LEFT : RIGHT]?.rate[1] ?? 0;
    // Shows the stake against the stock, as 5/20.
    this.p_blessingNumNode.setIconCustomCount(blessItem?.id, `${count}/${this.held}`);
    this.p_yjGetNode.setIconCustomCount(blessItem?.id, `x${blessingsFor(count, rate)}`);
  }

  private countDown(seconds: number): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    // Each answer starts the count anew, so the run before it is ended first.
    timer.stopTimer();
    timer.secondCallBack = left => (this.p_time.string = `距离比赛开始:${converCutDownToDHMS(left)}`);
    // Reaching zero closes this view and opens the match; the listener in onLoad uses this by
    // counting down from 0.
    timer.timeOverCallBack = () => this.onClose();
    timer.startTimerAndRunCall(seconds);
  }
}
