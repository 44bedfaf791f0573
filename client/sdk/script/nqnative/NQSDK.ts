/*
 * Puts the game's questions to the shell and turns its text answers into numbers, flags and ids.
 * Simple questions are answered within the call; logins and photos first install a global
 * callback, then call the shell and wait. An order goes to the pay host first, and only its id
 * lets the shell's payment begin. A channel login also stores prefixes and the kind of login,
 * which later calls read, so it has to come before them.
 */
import { clock, host } from '@game/engine';
import { parseJson } from '@game/common/parseJson';
import { settings } from '@game/client/settings';
import type { ShareData } from '../../HostSdk';
import { nativeShell } from '../../NativeShell';
import { readPackageConfig } from '../../packageConfig';
import { CheckLianYun } from '../CheckLianYun';
import { Constans } from '../Constans';
import { readOrderReply } from '../../pay/orderReply';
import { Utils } from '../Utils';
import {
  askShell,
  callShell,
  isAndroid,
  setLoginCallback,
  setTakePhotoCallback,
  setWxLoginCallback,
} from './shellCalls';

const LoginType = { dontReg: 8, vivo: 11, wxAndFast: 13 };
/** Leaves the real-name check to the game. */
const OFFICIAL = JSON.stringify({ official: 1 });
/** From this package on, a fast login on the vivo channel brings real-name data too. */
const FAST_LOGIN_HAS_REAL_NAME = 3420;
const SHARE_MS = 5000;
const PAY_MESSAGE_MS = 1000;

interface ChannelLogin {
  userUid?: string;
  accountPreFix?: string;
  nickPreFix?: string;
}

const exists = (path?: string) => Boolean(path && nativeShell()?.fileExists(path));
const isTurnedOfficial = () => CheckLianYun.instance.thirdToOfficialLogin === 1;

/** Talks to the Android or iOS shell of our own packages. */
export class NQSDK {
  /** When set, it overrides the spread id of the shell. */
  spreadId: number | undefined;
  /** The kind of login last asked of the channel. */
  fastLogin = '';
  logintypes: 'yk' | 'wx' | undefined;
  ACCOUNT_FIX = Constans.ACC_PREFIX;
  NICK_FIX = Constans.NICK_PREFIX;

  readonly getIsAndroid = isAndroid;

  getControlVersion(): string {
    return readPackageConfig().ControlVersion ?? settings.version;
  }

  getSpreadId(): number {
    // An override of 0 counts too, while an empty answer gives way to the build's channel. The two
    // shells are asked under differently spelt names.
    return this.spreadId ?? Number(askShell(['getSpeadId'], ['getSpreadId']) || Constans.SPERDID);
  }

  getLoginType(): number {
    const type = Number(askShell(['getLoginType']) || Constans.LGOINTYPE);
    // Type 4 is kept on Android only; elsewhere it becomes 8.
    return type === 4 && !isAndroid() ? LoginType.dontReg : type;
  }

  /** Whether the login is our own, not a channel's. */
  getbGWLogin = () => this.isOfficial('getbGWLogin');
  getbGWPay = () => this.isOfficial('getbGWPay');

  getLogoUrl = () => usablePicture(askShell(['getLogoUrl']));
  getCustomeBtnImgPath = () => usablePicture(askShell(['getCustomeBtnImgPath']));

  /** The channel's id of the player, or else the device's; empty when there is none. */
  async getSdkUid(_unread: unknown, kindOrUrl = ''): Promise<string> {
    // Only a clear false leads to the channel. Undefined, as for type 11 without an answer, still
    // takes the device's id.
    if (this.getbGWLogin() === false) return this.loginToChannel(kindOrUrl);
    this.logintypes = 'yk';
    return askShell(['getUUID']);
  }

  async getSdkUidWX(): Promise<string | undefined> {
    this.logintypes = 'wx';
    // The callback must stand before the call, in case the shell answers at once. All such
    // requests share one global name, so only one can wait at a time.
    const answer = setWxLoginCallback();
    callShell(['getWxUUid', '1'], ['getWxUUid:', '1']);
    return parseJson<{ unionid?: string }>(await answer)?.unionid;
  }

  /** The shells report no result, so every share counts as done after a while. They take 1 for "none". */
  getThirdshare(data: ShareData, onDone: (result: number) => void): void {
    // Object.keys counts the characters of a text as well as the fields of an object, so either
    // kind becomes 1 when empty.
    const image = Object.keys(data.image ?? '').length > 0 ? data.image : 1;
    const text = JSON.stringify({
      image,
      imageURL: data.imageURL || image,
      shareurl: data.shareurl || 1,
      description: data.description || 1,
      title: data.title || 1,
      sharetype: data.sharetype ? `${data.sharetype}` : 1,
    });
    callShell(['wxShare', text], ['wechatShare:', text]);
    clock.setTimeout(() => onDone(0), SHARE_MS);
  }

  getDIYPhotoPath(folder: string, name: string, onPath: (path: string) => void): void {
    void takePhoto('openCamera', folder, name).then(onPath);
  }

  getSelectPhotoPath(folder: string, name: string, onPath: (path: string) => void): void {
    void takePhoto('selectPhotoFromGallery', folder, name).then(onPath);
  }

  async getThirdRealNames(): Promise<string> {
    if (isTurnedOfficial() || askShell(['getThirdRealName']) !== 'true') return OFFICIAL;
    const isOldPackage = Number(this.getControlVersion().replaceAll('.', '')) < FAST_LOGIN_HAS_REAL_NAME;
    if (isOldPackage && this.getLoginType() === LoginType.vivo && this.fastLogin === 'fast') return OFFICIAL;
    return String(host.globals.thirdUserInfoResult ?? OFFICIAL);
  }

  getLoginBtns(): string[] {
    const buttons = askShell(['getLoginCustomBtns'])
      .split('!')
      .filter(text => exists(parseJson<{ resPath?: string }>(text)?.resPath));
    // One mention of "account" in any button keeps the whole list, not just that button.
    return isTurnedOfficial() && buttons.join().includes('account') ? buttons : [];
  }

  /** Places the order with the pay host and hands it to the channel's payment, which only Android has. */
  async getNqH5SDKPay(
    userId: number,
    _unread: unknown,
    amount: number,
    spreadId: number | string,
    activeType: number,
    query: string,
    payData: Record<string, unknown>,
    baseUrl: string,
    channelId: number | string,
    _alsoUnread: unknown,
    onMessage: (message?: string) => void,
  ): Promise<void> {
    const text = await Utils.gwGetOrder(userId, amount, spreadId, activeType, query, channelId, baseUrl);
    const { orderid, msg } = readOrderReply(text);
    // Set before the id is checked, so that the player gets the message of a refused order as
    // well.
    clock.setTimeout(() => onMessage(msg), PAY_MESSAGE_MS);
    if (!orderid) return;
    // This changes the caller's object, and must happen before it is turned into text for the
    // shell.
    payData.orderId = orderid;
    if (isAndroid()) callShell(['getThirdPay', JSON.stringify(payData)]);
  }

  /**
   * A plain "true" or "false" from the shell decides. Otherwise types 8 and 13 give true and the
   * others undefined, so false always comes from the shell itself.
   */
  private isOfficial(method: string): boolean | undefined {
    const answer = askShell([method]);
    if (answer === 'true' || answer === 'false') return answer === 'true';
    return [LoginType.dontReg, LoginType.wxAndFast].includes(this.getLoginType()) || undefined;
  }

  private async loginToChannel(kindOrUrl: string): Promise<string> {
    const answer = setLoginCallback();
    const isUrl = kindOrUrl.startsWith('http');
    if (isAndroid() && !isUrl) this.fastLogin = kindOrUrl;
    // For an address, Android is called without an argument and the last kind of login stays as it
    // was; iOS gets the text in both cases.
    callShell(isUrl ? ['getThirdlogin'] : ['getThirdlogin', kindOrUrl], ['getThirdlogin:', kindOrUrl]);

    const login = parseJson<ChannelLogin>(await answer);
    // Without an id the login has failed: the result is empty and both prefixes stay unchanged.
    if (!login?.userUid) return '';
    this.ACCOUNT_FIX = login.accountPreFix ?? this.ACCOUNT_FIX;
    this.NICK_FIX = login.nickPreFix ?? this.NICK_FIX;
    return login.userUid;
  }
}

/**
 * Web addresses pass unchecked; any other path must be a file the shell has, or the game gets no
 * picture.
 */
function usablePicture(path: string): string | undefined {
  return path.startsWith('http') || exists(path) ? path : undefined;
}

async function takePhoto(method: string, picPath: string, picName: string): Promise<string> {
  const path = setTakePhotoCallback();
  // Android takes folder and name as two arguments, iOS as one JSON text. An empty answer is
  // reported as "fail".
  callShell([method, picPath, picName], [`${method}:`, JSON.stringify({ picPath, picName })]);
  return (await path) || 'fail';
}
