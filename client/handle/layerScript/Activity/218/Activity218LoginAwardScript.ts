/*
 * Draws a three-day login gift as a ring of day slots, with one button for the day in front.
 * Showing a phase stores it, and both showing and turning end in the same redraw, which reads the
 * stored phase and rewrites the slots, the button and its caption. The click handlers change
 * nothing here: they emit events and leave the turning and the claiming to whoever listens.
 * Turning has no effect until a phase has been shown.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ThreefoldStatus } from '@game/common/data/centre';
import type { ThreefoldLogin, ThreefoldLoginDay } from '@game/common/proto';
import { bind, bindAll, Button, clamp, events, Label, Node, Sprite } from '@game/engine';
import { type CaptionLook, showCaption } from './phases';

const DAYS = 3;
const greyed = (text: string): CaptionLook => [text, 0x666666, 0xf6f6f6];

/**
 * A status that is neither claimable nor claimed falls through to grey, where only the words tell
 * a day gone by from one that can't be claimed yet.
 */
function captionOf(status: number, isPast: boolean): CaptionLook {
  if (status === ThreefoldStatus.CLAIMABLE) return ['领取奖励', 0xf57f00, 0xfffdf7];
  if (status === ThreefoldStatus.CLAIMED) return greyed('已领取');
  return greyed(isPast ? '已过期' : '领取奖励');
}

/** The three days of the login gift, as a carousel. The button is for the day in front. */
export class Activity218LoginAwardScript extends ResourceKeepComponent {
  awardNodeArr = bindAll(Node);
  getAwardBtn = bind(Button);
  btnLab = bind(Label);
  /** The day in front. */
  rotation = 0;

  private phase?: ThreefoldLogin;

  get today(): number | undefined {
    return this.phase?.dayIndex;
  }

  get firstDay(): ThreefoldLoginDay | undefined {
    return this.phase?.awardList[this.rotation];
  }

  /** Begins with today, unless told otherwise. */
  show(phase: ThreefoldLogin, rotation = clamp(phase.dayIndex, 1, DAYS) - 1): void {
    this.phase = phase;
    this.onDealLoginAwardDataByIndex(rotation);
  }

  turn(steps: number): void {
    // DAYS is added first because % keeps the sign: one step back from 0 gives (0 - 1 + 3) % 3 =
    // 2.
    this.onDealLoginAwardDataByIndex((this.rotation + steps + DAYS) % DAYS);
  }

  onClickJiaoBtn(_event: unknown, type: string): void {
    events.emit(ConstantVals.ACTIVITY218LOGINJIAOBTNCLICK, { type });
  }

  onClickGetBtn(): void {
    events.emit(ConstantVals.ACTIVITY218LOGINGETBTNCLICK);
  }

  private onDealLoginAwardDataByIndex(rotation: number): void {
    if (!this.phase || this.phase.awardList.length < DAYS) return;
    const { awardList, timeLeftMinutes, dayIndex } = this.phase;
    this.rotation = rotation;
    this.awardNodeArr.forEach((slot, place) => {
      // The slots stay in place and the days move through them: at rotation 2, places 0, 1 and 2
      // show days 3, 1 and 2.
      const day = (rotation + place) % DAYS;
      slot.get('dayLab', Label).string = `第${day + 1}天`;
      slot.get('iconCnt', Label).string = awardCountText(awardList[day].itemId, awardList[day].itemCount);
      void BackpackManager.setSpriteFrameForItemId(this, awardList[day].itemId, slot.get('iconSp', Sprite));
    });
    // Minutes above 0 mean that the phase hasn't opened, which overrules whatever status the day
    // itself carries.
    const status = timeLeftMinutes > 0 ? ThreefoldStatus.CLOSED : awardList[rotation].awardStatus;
    this.getAwardBtn.interactable = status === ThreefoldStatus.CLAIMABLE;
    // The rotation counts from 0 and dayIndex from 1: on day 2, rotation 0 is past (1 < 2) and
    // rotation 1 is not.
    showCaption(this.btnLab, captionOf(status, rotation + 1 < dayIndex));
  }
}
