import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { INSTANCE_OFFER_MS } from '@game/common/data/bossInstance';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { bind, clock, Label } from '@game/engine';
import { layers } from '../layers';

/** The offer has been on its way here, and the answer must still arrive in time. */
const TRAVEL_MS = 1000;

/** Offers the boss instance, and enters it unless the player says no in time. */
export class CannonExtraTip extends WebsocketComponent {
  countDownTime = bind(Label);
  tipStr = bind(Label);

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
    const endsAt = clock.elapsed() + INSTANCE_OFFER_MS - TRAVEL_MS;
    const timer = this.node.getOrAddComponent(TimerUtile);
    timer.secondCallBack = seconds => (this.CountDownTime = seconds);
    timer.timeOverCallBack = () => {
      this.CountDownTime = 0;
      // Who looked away for longer has missed it, and would only be refused. A special play's table would hide the fight.
      const isFree = !layers.cannons()?.m_pBottomCannon?.trigger.isHeld;
      this.answer(isFree && clock.elapsed() < endsAt ? CannonBossOption.ENTER : CannonBossOption.LEAVE);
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
