/*
 * Draws the lanterns by their state, opens the riddle of a lit one, and counts down for those that
 * are waiting. The waits are taken from the page once, and the text is worked out from the page's
 * age. When a countdown ends, a refresh is scheduled, so the new state comes from the server and
 * isn't set here.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiDengMiPage, XiLeHuiLantern } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { YXXLH_DENG_LONG_STATE as State, YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';
import { showOnly } from '@game/client/util/Components/showOnly';

const LIT: readonly number[] = [State.ANSWER, State.ALREADY_ANSWER];
/**
 * A state without an entry here falls back to the 'already_answer' caption in showLantern.
 */
const CAPTIONS: Partial<Record<number, string>> = {
  [State.ANSWER]: 'click_answer',
  [State.COUNT_DOWN]: 'countdown_unlock',
  [State.LOCK]: 'pend_unlock',
};

const twoDigits = (n: number) => String(n).padStart(2, '0');
/**
 * Minutes aren't split into hours: 125 seconds read 02分05秒, and 3700 read 61分40秒.
 */
const countDownText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}分${twoDigits(Math.floor(seconds) % 60)}秒后解锁`;

/** Lanterns with a riddle each, which are lit one after another. */
export class Yxxlh_reddle extends EventPage<XiLeHuiDengMiPage> {
  reddleLayout = bind(Node);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.REDDLE];

  clickDenglongCb({ target }: ClickEvent, lanternId: string): void {
    GameUtil.unMadClick(target);
    // The id went through the button as a string, and the answer view takes a number.
    open(ViewConstantVals.ACTIVITY_342_ANSWER, Number(lanternId));
  }

  protected initView({ itemList }: XiLeHuiDengMiPage): void {
    const slots = this.reddleLayout.children;
    const lanterns = itemList.slice(0, slots.length);
    lanterns.forEach((lantern, index) => this.showLantern(slots[index], lantern));
    // Lanterns that don't wait get 0 and aren't filtered out, because the index must still point
    // at the right slot.
    const waits = lanterns.map(({ status, leftSeconds }) => (status === State.COUNT_DOWN ? leftSeconds : 0));
    const show = () => waits.forEach((seconds, index) => seconds > 0 && this.showWait(slots[index], seconds));
    // Once a lantern is due, the others wait for the server's own count.
    this.countWaits(waits, show, () => this.scheduleOnce(this.refresh, 1));
  }

  private showLantern(slot: Node, { lanternId, status }: XiLeHuiLantern): void {
    const isLit = LIT.includes(status);
    showOnly(slot.get('bg'), isLit ? 'light' : 'un_light');
    showOnly(slot.get('state'), CAPTIONS[status] ?? 'already_answer');
    // Only a lit lantern is given a handler, as the others have no riddle to open yet.
    if (isLit)
      GameUtil.setButtonClickEvent<Yxxlh_reddle>(slot.component(Button), this, 'clickDenglongCb', `${lanternId}`);
  }

  private showWait(slot: Node, seconds: number): void {
    // The page's own number never changes, so its age is taken off each time: 90 with an age of 30
    // shows 01分00秒. From 0 on the text is empty.
    const left = seconds - this.age;
    slot.get('state/countdown_unlock', Label).string = left > 0 ? countDownText(left) : '';
  }
}
