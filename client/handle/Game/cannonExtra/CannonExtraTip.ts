import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { bind, clock, Label } from '@game/engine';
import { isDialogUp } from '@game/client/util/tips/ModalTip';
import { topView } from '@game/client/util/views/viewStack';
import { layers } from '../layers';

/** A prize or a special play's table that lies over the offer would hide the fight, too. */
const isCovered = () => Boolean(topView() || isDialogUp() || layers.cannons()?.m_pBottomCannon?.trigger.isHeld);

/** Offers the boss instance, and enters it unless the player says no in time. */
export class CannonExtraTip extends WebsocketComponent {
  countDownTime = bind(Label);
  tipStr = bind(Label);

  /** By the engine's clock. After that the server refuses. */
  endsAt = Infinity;
  private _countDownTime = 5;
  private isAnswered = false;

  set TipStr(text: string) {
    this.tipStr.string = text;
  }

  set AutoEnterTime(seconds: number) {
    this._countDownTime = seconds;
  }

  set CountDownTime(seconds: number) {
    this.countDownTime.string = String(seconds);
  }

  override onLoad(): void {
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.secondCallBack = seconds => (this.CountDownTime = seconds);
    timer.timeOverCallBack = () => {
      const isInTime = clock.elapsed() < this.endsAt;
      if (isInTime && isCovered()) return timer.startTimerAndRunCall(this._countDownTime);
      this.CountDownTime = 0;
      // A player who looked away for longer has missed the offer, and would only be refused.
      this.answer(isInTime ? CannonBossOption.ENTER : CannonBossOption.LEAVE);
    };
    timer.startTimerAndRunCall(this._countDownTime);
  }

  clickBtnCb(_event: unknown, option: string): void {
    this.answer(parseInt(option, 10));
  }

  /** Only the first answer counts, be it a button's or the count-down's. */
  private answer(opt: number): void {
    if (this.isAnswered) return;
    this.isAnswered = true;
    if (opt !== CannonBossOption.LEAVE) this.sendGameMsg(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt });
    this.scheduleOnce(() => this.node.destroy());
  }
}
