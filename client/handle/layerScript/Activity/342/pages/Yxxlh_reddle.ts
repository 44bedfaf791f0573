import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiDengMiPage, XiLeHuiLantern } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { YXXLH_DENG_LONG_STATE as State, YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';
import { showOnly } from '@game/client/util/Components/showOnly';

const LIT: readonly number[] = [State.ANSWER, State.ALREADY_ANSWER];
const CAPTIONS: Partial<Record<number, string>> = {
  [State.ANSWER]: 'click_answer',
  [State.COUNT_DOWN]: 'countdown_unlock',
  [State.LOCK]: 'pend_unlock',
};

const twoDigits = (n: number) => String(n).padStart(2, '0');
const countDownText = (seconds: number) =>
  `${twoDigits(Math.floor(seconds / 60))}分${twoDigits(Math.floor(seconds) % 60)}秒后解锁`;

/** Lanterns with a riddle each, which are lit one after another. */
export class Yxxlh_reddle extends EventPage<XiLeHuiDengMiPage> {
  reddleLayout = bind(Node);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.REDDLE];
  protected override purchases = [];

  private _countDown: { label: Label; seconds: number }[] = [];

  override onDisable(): void {
    this._countDown = [];
    this.unschedule(this.tick);
  }

  clickDenglongCb({ target }: ClickEvent, lanternId: string): void {
    GameUtil.unMadClick(target);
    open(ViewConstantVals.ACTIVITY_342_ANSWER, Number(lanternId));
  }

  protected initView({ itemList }: XiLeHuiDengMiPage): void {
    this._countDown = [];
    itemList.slice(0, this.reddleLayout.children.length).forEach((lantern, index) => {
      this.showLantern(this.reddleLayout.children[index], lantern);
    });
    this.unschedule(this.tick);
    if (this._countDown.length > 0) this.schedule(this.tick, 1);
  }

  private showLantern(slot: Node, { lanternId, status, leftSeconds }: XiLeHuiLantern): void {
    const isLit = LIT.includes(status);
    showOnly(slot.get('bg'), isLit ? 'light' : 'un_light');
    showOnly(slot.get('state'), CAPTIONS[status] ?? 'already_answer');
    if (isLit)
      GameUtil.setButtonClickEvent<Yxxlh_reddle>(slot.component(Button), this, 'clickDenglongCb', `${lanternId}`);
    if (status !== State.COUNT_DOWN) return;
    const label = slot.get('state/countdown_unlock', Label);
    label.string = countDownText(leftSeconds);
    this._countDown.push({ label, seconds: leftSeconds });
  }

  /** Once a lantern is due, the others wait for the server's own count. */
  private tick(): void {
    for (const lantern of this._countDown) {
      lantern.seconds--;
      if (lantern.seconds > 0) {
        lantern.label.string = countDownText(lantern.seconds);
        continue;
      }
      lantern.label.string = '';
      this.unschedule(this.tick);
      this.scheduleOnce(this.refresh, 1);
      return;
    }
  }
}
