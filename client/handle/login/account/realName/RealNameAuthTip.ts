/*
 * Shows a notice about verifying the name and decides by its code what follows. start reads the
 * data handed to the pop-up and begins the countdown, which ends in onCloseView just as closing by
 * hand does. Both ways out close the notice first and then lead to the real-name form, to guest
 * play or nowhere; the required code leads to the form either way.
 */
import { isInHall } from '@game/client/util/shorthands';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Label, Node } from '@game/engine';
import { startClosingCountDown } from '../../gates/closingCountDown';
import { EnterType, goOnAsGuest } from './guestPlay';

export interface TipData {
  code?: number;
  msg?: string;
  countDown?: number;
}

/** Any other code only advises. */
const BEFORE_PAYING = 0;
const REQUIRED = 2;

/** Tells the player that he must, or should, verify his name. */
export class RealNameAuthTip extends ResourceKeepComponent {
  label = bind(Label);
  countDownNode = bind(Node);

  private _code = BEFORE_PAYING;

  override start(): void {
    events.emit(ConstantVals.HALLFORBIDDENBGEVENT);
    const {
      code = BEFORE_PAYING,
      msg = '',
      countDown = 0,
    } = PopDataLayer.of(this, ViewConstantVals.REALNAMETIP).data ?? {};
    this._code = code;
    // The back key would close it without what follows.
    if (code !== BEFORE_PAYING) banBackKey(this);
    this.label.string = msg;
    startClosingCountDown(this, this.countDownNode, countDown, () => this.onCloseView());
  }

  onClickGo(): void {
    this.close();
    if (this._code === REQUIRED) return demandVerification();
    // Without data, closing the form later does nothing more; with the advised type, closing it
    // leads to guest play.
    const data = this._code === BEFORE_PAYING ? undefined : { enterType: EnterType.advised };
    void PopLayerManger.popView(ViewConstantVals.REALNAME, data);
  }

  onCloseView(): void {
    this.close();
    if (this._code === REQUIRED) demandVerification();
    else if (this._code !== BEFORE_PAYING) goOnAsGuest();
  }

  private close(): void {
    // Drops this component's timers, so that none can call onCloseView after the player has
    // already chosen.
    this.unscheduleAll();
    PopDataLayer.of(this).close();
  }
}

/** A room doesn't ask, so from there the player goes to the hall first. */
function demandVerification(): void {
  if (isInHall() || GameUtil.getIsLoginScene())
    return void PopLayerManger.popView(ViewConstantVals.REALNAME, { enterType: EnterType.required });
  // This view doesn't outlive the change of scene, so the demand is left in the global data; an
  // accepted verdict in RealNameForm clears it.
  GameUtil.globalDataInfo.sShowRealNameLayerEnterType = EnterType.required;
  GameUtil.gameBackHall();
}
