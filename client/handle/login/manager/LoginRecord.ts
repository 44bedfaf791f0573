import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { hasLoggedOut } from '@game/client/util/gameutil/account';

/** What the login manager remembers for the whole run. */
export abstract class LoginRecord extends ResourceKeepComponent {
  /** The account of the last login or registration. */
  _account: string | null = null;
  /** The password as it was entered. It is only ever kept in memory. */
  _password: string | null = null;
  _lastAccountType = -1;
  /** The game server of the last room login. */
  _lastServerid = -1;
  /** The room that has let the player in last, and the page of the hall to which he returns. */
  stay?: { serverId: number; gameType: number; hallPage: string };
  /** Which of the host's logins made the account; the next login reply saves and clears it. */
  _thirdLoginName: string | null = null;
  /** Goes with every login request while it isn't empty. */
  _passportID: string | null = null;
  /** The one automatic login of this run is still to come. */
  _isFirstLogin = true;
  _qzoneFirstGift = true;
  readonly _qzoneFastReLoginMaxNum = 5;
  _qzoneAutoLoginCurrentNum = 0;
  /** The chain of first pop-ups has been started in this login. */
  _bShowFirstPop = false;
  _bOnGetRealNameAlertResp = false;

  get account(): string | null {
    return this._account;
  }
  set account(value) {
    this._account = value;
  }

  get password(): string | null {
    return this._password;
  }
  set password(value) {
    this._password = value;
  }

  get lastAccount(): string | null {
    return this._account;
  }

  get lastPswd(): string | null {
    return this._password;
  }

  get lastAccountType(): number {
    return this._lastAccountType;
  }
  set lastAccountType(value) {
    this._lastAccountType = value;
  }

  get lastServerid(): number {
    return this._lastServerid;
  }

  set passportID(id: string | null) {
    this._passportID = id;
  }

  get isFirstLogin(): boolean {
    return this._isFirstLogin && !hasLoggedOut();
  }
  set isFirstLogin(value) {
    this._isFirstLogin = value;
  }

  get qzoneFirstGift(): boolean {
    return this._qzoneFirstGift;
  }
  set qzoneFirstGift(value) {
    this._qzoneFirstGift = value;
  }

  get qzoneAutoLoginMaxNum(): number {
    return this._qzoneFastReLoginMaxNum;
  }

  get qzoneAutoLoginCurrentNum(): number {
    return this._qzoneAutoLoginCurrentNum;
  }
  set qzoneAutoLoginCurrentNum(value) {
    this._qzoneAutoLoginCurrentNum = value;
  }

  get bShowFirstPop(): boolean {
    return this._bShowFirstPop;
  }
  set bShowFirstPop(value) {
    this._bShowFirstPop = value;
  }
}
