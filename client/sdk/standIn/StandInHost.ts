import { appState, host } from '@game/engine';
import { settings } from '@game/client/settings';
import type { AccountCard, HostSdk, ShareData } from '../HostSdk';
import { readOrderReply } from '../pay/orderReply';
import { Utils } from '../script/Utils';

type Answer<T> = (value: T) => void;

export interface StandInOptions {
  /** Chooses the login views: 1 to 4 and 6 to 14. */
  loginType: number;
  serverType: string;
  isQzone: boolean;
  /** The channel's id of the player; empty plays a player who backs out of the channel's login. */
  userId: string;
  /** What the channel knows of the player's real name, as JSON. */
  realName: string;
  /** Lets the player choose between the pay types before the order is placed. */
  asksPayType: boolean;
  /** The gift link by which the player came to QQ zone, and the host's verdict on it; 0 lets the claim through. */
  giftId: number;
  giftCode: number | string;
  /** A temporary account that the hall is to show. */
  accountCard?: AccountCard;
  installsPackages: boolean;
}

const DEFAULTS: Omit<StandInOptions, 'loginType'> = {
  serverType: 'A',
  isQzone: false,
  userId: 'stand-in-player',
  realName: JSON.stringify({ official: 1 }),
  asksPayType: false,
  giftId: 0,
  giftCode: 0,
  installsPackages: true,
};

/** Plays a channel's host for tests and developers. Its orders go to the stand-in server, which takes them as paid. */
export class StandInHost implements HostSdk {
  readonly options: StandInOptions;
  /** What the game has shared, oldest first. */
  readonly shares: ShareData[] = [];
  /** The paths of the pictures put into the album, and of the packages handed to the installer. */
  readonly album: string[] = [];
  readonly installed: string[] = [];

  constructor(options: Partial<StandInOptions> = {}) {
    this.options = { ...DEFAULTS, loginType: settings.standInLoginType, ...options };
  }

  /** Must come before the game first asks for its host. */
  static install(options?: Partial<StandInOptions>): StandInHost {
    const standIn = new StandInHost(options);
    host.globals.MySdk = standIn;
    return standIn;
  }

  getLoginUrl = () => settings.serverUrl;
  getWwwApiUrl = () => settings.apiUrl;
  getWwwPayUrl = () => settings.payUrl;
  getServerType = () => this.options.serverType;
  getLoginType = () => this.options.loginType;
  getLoginConfig = () => ({ loginType: { wx: true } });
  getAccountFix = () => 'NQ';
  getApplicationName = () => null;
  isShowAgreement = () => true;
  isQzone = () => this.options.isQzone;
  getUUID = (_channel: unknown, answer: Answer<string>) => answer(this.options.userId);
  getWXUUID = (_payUrl: unknown, answer: Answer<string>) => answer(this.options.userId && `wx-${this.options.userId}`);
  getThirdRealName = async () => this.options.realName;
  getOpenUrl = (url: string) => host.openUrl(url);
  getClipboardData = (text: string) => void host.copyText(text);
  getSharedPreferences = (file: string, key: string) => host.storage.getItem(`${file}/${key}`);
  setSharedPreferences = (file: string, key: string, value: string) => host.storage.setItem(`${file}/${key}`, value);
  getThirdSdkShare = () => {};
  getGiftID = async () => this.options.giftId;
  getGiftExchange = async () => ({ code: this.options.giftCode });
  getQQAddShortcut = (_shortcut: unknown, answer: Answer<number>) => answer(0);
  getCheckbInstall = () => this.options.installsPackages;
  getInstallApp = (path: string) => void this.installed.push(path);
  getIsPopAccountSaveImg: HostSdk['getIsPopAccountSaveImg'] = ({ call }) => call(this.options.accountCard);

  saveImgToSdCard: HostSdk['saveImgToSdCard'] = ({ imgPath, sucess }) => {
    this.album.push(imgPath);
    sucess();
  };

  /** A share leaves for another app and comes back, and it is the return that claims its reward. */
  getThirdshare(data: ShareData, answer: Answer<number>): void {
    this.shares.push(data);
    appState.hidden = true;
    answer(0);
    appState.hidden = false;
  }

  pay: HostSdk['pay'] = async (userid, objName, price, spreadid, qiangGouIndex, query, urlPix, onResult, onDone) => {
    if (this.options.asksPayType && !query.includes('&payType=')) {
      const order = { userid, objName, price, spreadid, qiangGouIndex, otherOrderParams: query, urlPix };
      return onResult(JSON.stringify({ popViewName: 'PAYSELECTTYPEVIEW', ...order }));
    }
    const text = await Utils.getOrder(userid, price, spreadid, qiangGouIndex, query, urlPix || settings.payUrl);
    const { orderid, msg } = readOrderReply(text);
    onResult(orderid ? JSON.stringify({ payResult: { status: 1 } }) : msg);
    onDone();
  };
}
