/*
 * Serves as the host object that the game finds in the globals. Fixed values come from the build,
 * and the rest is passed on to one shell bridge, whose promises are turned into the callbacks the
 * game expects. The bridge is kept because a channel login changes the account prefix that is read
 * later.
 */
import { host } from '@game/engine';
import type { HostSdk, ShareData } from '../HostSdk';
import { CheckLianYun } from './CheckLianYun';
import { Constans } from './Constans';
import { getSdk } from './SDKFactory';

/** The host object of our own packages: it answers the game from the build's constants and from the shell. */
export class SDKProduct implements HostSdk {
  private readonly _shell = getSdk();

  static bindWindos(): void {
    host.globals.MySdk = new SDKProduct();
  }

  getLoginUrl = () => Constans.LOGINURL;
  getServerType = () => Constans.SERVERTYPE;
  getWwwApiUrl = () => Constans.WWWAPIURL;
  getWwwPayUrl = () => Constans.WWWPAYURL;
  getIsNative = () => Number(host.device.native);
  getControlVersion = () => this._shell.getControlVersion();
  getSpreadId = () => this._shell.getSpreadId();
  getLoginType = () => this._shell.getLoginType();
  /**
   * Read this after the login: until then it is the build's prefix, even if the channel brings its
   * own.
   */
  getAccountFix = () => this._shell.ACCOUNT_FIX;
  getLogoUrl = () => this._shell.getLogoUrl();
  getCustomeBtnImgPath = () => this._shell.getCustomeBtnImgPath();
  getLoginBtns = () => this._shell.getLoginBtns();
  getThirdRealName = () => this._shell.getThirdRealNames();
  getThirdToOfficial = () => CheckLianYun.instance.thirdToOfficialLogin;
  getThirdshare = (data: ShareData, answer: (result: number) => void) => this._shell.getThirdshare(data, answer);

  getUUID(channel: string | undefined, answer: (id: string) => void): void {
    // The shell's id comes later, while a browser gets its fixed one before this call returns.
    if (host.device.native) void this._shell.getSdkUid(null, channel).then(answer);
    else answer('guestLogin');
  }

  getWXUUID(_payUrl: string | undefined, answer: (id?: string) => void): void {
    void this._shell.getSdkUidWX().then(answer);
  }

  pay: HostSdk['pay'] = (userid, objName, price, spreadid, activeType, query, urlPix, onResult, onDone) => {
    // The bridge adds the order id to this object before it goes to the channel, so it must be a
    // fresh one for each order.
    const payData = { userid, objName, price };
    const baseUrl = urlPix || Constans.WWWPAYURL;
    void this._shell
      .getNqH5SDKPay(
        userid,
        objName,
        price,
        spreadid,
        activeType,
        query,
        payData,
        baseUrl,
        this.getSpreadId(),
        null,
        onResult,
      )
      .then(onDone);
  };
}
