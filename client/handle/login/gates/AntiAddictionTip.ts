import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Label, Node } from '@game/engine';
import { LoginManger } from '../LoginManger';
import { startClosingCountDown } from './closingCountDown';

export interface AntiAddictionData {
  /** Why the tip was opened, which decides what follows it. */
  code?: number;
  msg?: string | null;
  /** Seconds until it closes by itself; 0 for never. */
  countDown?: number;
  /** Shown where there is no message. */
  errCode?: number;
}

/** What follows the tip, by its code. After any other code, play simply goes on. */
const SEQUELS: Partial<Record<number, () => void>> = {
  [-2]: () => GameUtil.getIsLoginScene() || endPlay(),
  [-1]: playAsGuest,
  1: endPlay,
  4: endPlay,
};

/** Tells the player that play is limited or refused. */
export class AntiAddictionTip extends ResourceKeepComponent {
  tipLab = bind(Label);
  countDownNode = bind(Node);

  private _code = 0;
  private _errCode?: number;

  override start(): void {
    events.emit(ConstantVals.HALLFORBIDDENBGEVENT, false);
    const {
      code = 0,
      msg,
      countDown = 0,
      errCode,
    } = PopDataLayer.of(this, ViewConstantVals.ANTIADDICTIONTIP).data ?? {};
    this._code = code;
    // The back key would close it without what follows.
    if (code in SEQUELS) banBackKey(this);
    this._errCode = errCode;
    this.tipLab.string = msg ?? (this._errCode ? `错误码:${this._errCode}` : '出现异常');
    startClosingCountDown(this, this.countDownNode, countDown, () => this.onClickCloseBtn());
  }

  onClickSureBtn(): void {
    this.onClickCloseBtn();
  }

  onClickCloseBtn(): void {
    this.unscheduleAll();
    PopDataLayer.of(this).close();
    SEQUELS[this._code]?.();
  }
}

function endPlay(): void {
  WebSocketUtil.getWebSocketUil().closeConnection();
  GameUtil.gotoScene(ConstantVals.LONGINSCENENAME);
}

function playAsGuest(): void {
  GameUtil.globalDataInfo._realNameAlertResp = null;
  LoginManger.startFirstPop();
}
