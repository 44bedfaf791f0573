/*
 * Shows how many days, hours and minutes an offer has left, one digit to a label, and opens the
 * mall on a click. The end time comes with the activity's reply, and a timer works the digits out
 * again every second against the server's clock, so the countdown doesn't drift with the device's
 * time.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { addZeor } from '@game/client/util/math/amounts';
import { serverNow } from '@game/client/util/math/serverTime';
import { PropId } from '@game/common/data/props';
import { bind, Label } from '@game/engine';
import { type ActivityReply, CentrePage } from '../centre/CentrePage';

/**
 * Takes the first two elements that addZeor gives, so the labels have room for two digits.
 */
function showDigits(value: number, first: Label, second: Label): void {
  [first.string, second.string] = addZeor(value);
}

/** An offer on beans, with the time that is left of it. */
export class Activity25 extends CentrePage {
  dayLab1 = bind(Label);
  dayLab2 = bind(Label);
  hourLab1 = bind(Label);
  hourLab2 = bind(Label);
  minLab1 = bind(Label);
  minLab2 = bind(Label);

  /**
   * Stays 0 until fill is called, which counts as long past and leaves the labels untouched.
   */
  private endTime = 0;

  override fill({ endTime }: ActivityReply): void {
    this.endTime = endTime;
  }

  override onLoad(): void {
    // Called once directly, because the timer first fires after a second.
    this.showTimeLeft();
    this.schedule(this.showTimeLeft, 1);
  }

  onClickGo(): void {
    GameUtil.openMallFor(PropId.SCORE);
  }

  private showTimeLeft(): void {
    // Rounded down to whole minutes: 1563 minutes left are 1 day, 2 hours (26 % 24) and 3 minutes.
    const minutes = Math.floor((this.endTime - serverNow()) / 60_000);
    // Turns negative as soon as the end has passed, and the labels then keep their last digits.
    if (minutes < 0) return;
    showDigits(Math.floor(minutes / (24 * 60)), this.dayLab1, this.dayLab2);
    showDigits(Math.floor(minutes / 60) % 24, this.hourLab1, this.hourLab2);
    showDigits(minutes % 60, this.minLab1, this.minLab2);
  }
}
