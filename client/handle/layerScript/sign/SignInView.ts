/*
 * Shows the month's page and runs its two claims, the day's award and the milestone box. The
 * server's page is the only source: claims are checked against the copy in mainInfo, and each turn
 * is given a refresh that asks for a new page. A third request, for the doubled award, starts from
 * a payment when the flag set by SignInAwardView is up.
 */
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { readableTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { TaskState } from '@game/common/data/claims';
import { type Award, buildProto, CmdCode, type SignInPageInfoResp, type SignInResp } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  type ClickEvent,
  events,
  Label,
  Node,
  ProgressBar,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { awardText } from '../Activity/awardText';
import { credit, takeAwards } from '../award/credit';
import { markSigned, SignBase } from './SignBase';
import { SignInDayCell } from './SignInDayCell';

/**
 * Takes its values from TaskState, so the status in the page can be compared with it directly.
 */
enum Month_Status {
  UNFINISHED = TaskState.Unfinished,
  CANGET = TaskState.Collectable,
  GONE = TaskState.Collected,
}

const Day_Title_Type = { ONE: 7, TWO: 15, THREE: 25 };
/**
 * The order gives each milestone its index, which the lists of marks, words, logos and boxes
 * share.
 */
const MILESTONES = Object.values(Day_Title_Type);
/**
 * Positions of the clips in each box's animation.
 */
const Clip = { READY: 0, OPEN: 1 };

/**
 * The day counts as signed even if the reply brings no awards; then only the pop-up is left out.
 */
function signInResp(awards: readonly Award[], reply: SignInResp): void {
  markSigned();
  credit(awards);
  if (awards.length > 0) open(ViewConstantVals.SIGNSUCC, reply);
}

const awardMonthResp = (awards: readonly Award[]) => takeAwards(awards);

/**
 * Closes both the award view and the calendar, so the tip is what remains to tell how much more
 * was received.
 */
function getDoubleAwardResp(awards: readonly Award[]): void {
  credit(awards);
  GameUtil.queryUserScore();
  closeViews(ViewConstantVals.SIGNSUCC, ViewConstantVals.SIGN);
  void readableTip(`签到奖励已翻倍，多得${awards.map(awardText).join('、')}`);
}

/** The month's sign-in: an award for each day, and boxes for 7, 15 and 25 of them. */
export class SignInView extends SignBase {
  lb_month_day = bind(Label);
  progress_day = bind(ProgressBar);
  spr_day_list = bindAll(Sprite);
  spr_frame_day_select = bind(SpriteFrame);
  spr_wz_list = bindAll(Sprite);
  spr_frame_wz_list = bindAll(SpriteFrame);
  spr_day_logo = bind(Sprite);
  spr_frame_day_logo_list = bindAll(SpriteFrame);
  node_box_list = bindAll(Animation);
  spr_box_open = bind(Node);
  days = bindAll(SignInDayCell);

  private mainInfo?: SignInPageInfoResp;
  /**
   * Index of the milestone whose box is shown. It keeps its value if a page names none of the
   * three.
   */
  private curMonthIndex = 0;
  /** The pictures of each milestone before it is reached. A new month begins with them. */
  private unlit: (SpriteFrame | null)[][] = [];

  override onLoad(): void {
    // Has to run before the first page is shown, or lit pictures would be remembered as the unlit
    // ones.
    this.unlit = this.spr_day_list.map((mark, index) => [mark.spriteFrame, this.spr_wz_list[index].spriteFrame]);
    this.listen(CmdCode.SIGN_IN_PAGE_INFO, buildProto.SignInPageInfoResp, this.showPage);
    events.on(ConstantVals.PAY_SUCCESS, this.paySuccess, this);
  }

  override start(): void {
    this.refresh();
  }

  onBtnSignIn({ target }: ClickEvent, day: string): void {
    GameUtil.unMadClick(target);
    // Before a page has come mainInfo is undefined, so no day matches and nothing is sent. Past
    // and future days are refused in the same way.
    if (Number(day) !== this.mainInfo?.dayOfToday || this.mainInfo.todayIsSigned) return;
    void playTurn(this, request(CmdCode.SIGN_IN, buildProto.SignInResp), {
      present: signInResp,
      refresh: () => this.refresh(),
    });
  }

  onBtnMonthAward({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.mainInfo?.receiveLeiJiAwardStatus !== Month_Status.CANGET) return;
    void playTurn(this, request(CmdCode.RECEIVE_LEIJI_AWARD, buildProto.LeiJiSignInAwardReceiveResp), {
      // Opens the box at curMonthIndex, the one the last page has put on display.
      show: () => this.playBoxOpen(),
      present: awardMonthResp,
      refresh: () => this.refresh(),
    });
  }

  onBtnDetail(): void {
    GameUtil.openTopUp();
  }

  onBtnClose(): void {
    PopDataLayer.of(this).close();
  }

  private refresh(): void {
    this.sendLoginMsg(CmdCode.SIGN_IN_PAGE_INFO);
  }

  private showPage(page: SignInPageInfoResp): void {
    this.mainInfo = page;
    // The reply to the sign-in itself may have been lost.
    if (page.todayIsSigned) markSigned();
    this.refreshMonthUI(page);
    this.refreshDayUI(page);
  }

  private refreshDayUI(page: SignInPageInfoResp): void {
    this.days.forEach((cell, index) => cell.show(page, index + 1));
  }

  private playBoxOpen(): Promise<unknown> {
    return this.node_box_list[this.curMonthIndex].perform(Clip.OPEN);
  }

  private refreshMonthUI({
    continueSignInDays: days,
    leijiSignInAwardType,
    receiveLeiJiAwardStatus,
  }: SignInPageInfoResp): void {
    this.lb_month_day.string = `${days}天`;
    // Rounded down to whole hundredths of 25 days: 10 days give 0.4.
    this.progress_day.progress = Math.floor((days / Day_Title_Type.THREE) * 100) / 100;
    MILESTONES.forEach((needed, index) => {
      this.light(index, days >= needed);
      // An award type of 15 selects index 1. This must be settled before the logo and the box are
      // drawn below, as both use it.
      if (needed === leijiSignInAwardType) this.curMonthIndex = index;
    });
    this.spr_day_logo.spriteFrame = this.spr_frame_day_logo_list[this.curMonthIndex];
    this.refreshBox(receiveLeiJiAwardStatus);
  }

  private light(milestone: number, isReached: boolean): void {
    const lit = [this.spr_frame_day_select, this.spr_frame_wz_list[milestone]];
    // Both states are assigned each time, so a page with fewer days puts the first pictures back.
    const [mark, words] = isReached ? lit : this.unlit[milestone];
    this.spr_day_list[milestone].spriteFrame = mark;
    this.spr_wz_list[milestone].spriteFrame = words;
  }

  private refreshBox(status: Month_Status): void {
    this.spr_box_open.active = status === Month_Status.GONE;
    this.node_box_list.forEach((box, index) => {
      // Stops whatever clip an earlier page or an opening has left, before the ready clip may
      // start.
      box.reset();
      box.node.active = index === this.curMonthIndex && status !== Month_Status.GONE;
      if (box.node.active && status === Month_Status.CANGET) box.play(Clip.READY);
    });
  }

  private paySuccess(): void {
    if (!GameUtil.globalDataInfo.isSignInDoubleAward) return;
    // Lowered before the request goes out, so a second payment event can't ask for the double
    // award again.
    GameUtil.globalDataInfo.isSignInDoubleAward = false;
    const double = request(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, buildProto.RechargeDoubleAwardResp);
    // The view itself may still be in another turn, which would drop this one.
    void playTurn(this.days[0], double, { present: getDoubleAwardResp });
  }
}
