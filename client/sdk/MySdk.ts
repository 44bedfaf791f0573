import { host, log } from '@game/engine';
import { md5Upper } from '@game/common/md5';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getValForKey, onGetShareOpen } from '@game/client/util/gameutil/config';
import { gameState } from '@game/client/util/gameutil/gameState';
import type { UserInfo } from '@game/client/util/records/UserInfo';
import { services } from '@game/client/util/services';
import { refreshAddresses, storeStartAddresses } from './addresses';
import { HostQuestions } from './HostQuestions';
import type { AccountCard, GiftVerdict, OrderValues } from './HostSdk';
import { readPackageConfig } from './packageConfig';
import { orderQuery } from './pay/order';
import { closeOrderTip, handleHostResult, handOrderToHost, startPurchase } from './pay/purchase';
import { drawShareGift, followUpShare } from './sharing';
import { checkVersion } from './versionCheck';

/** The game's title, by logo type. */
const TITLES = ['海韵星港', '珊瑚竞技', '深蓝猎场', '浪花炮台', '星辰渔港', '潮声奇遇', '贝壳物语', '碧波游侠'];
const QZONE_MONEY_GIFT_ID = 6601;
const BRIEF_TIP = { time: 2, isShielding: false };

type TipOptions = NonNullable<Parameters<typeof ResourceLoadUtil.openTipsSml>[1]>;

const guestAccount = () => services.AccountManger.getGuestAccount();

/** The bridge to the host: identity, payment, sharing, addresses and device services, each with a default. */
export class MySdk extends HostQuestions {
  private static _ins: MySdk | undefined;

  static get ins(): MySdk {
    return (this._ins ??= new MySdk());
  }

  /** Lets one process play another host: the next read of `ins` looks for the host object again. */
  static reset(): void {
    this._ins = undefined;
  }

  readonly oneLoingType = 1;
  readonly tpWXLoginType = 6;
  readonly tpH5LoginType = 7;
  readonly dontRegType = 8;
  readonly yybLoginType = 9;
  readonly bdLoginType = 10;
  readonly vivoLoginType = 11;
  readonly klLoginType = 12;
  readonly wxAndFastLoginType = 13;
  readonly samsungLoginType = 14;

  private constructor() {
    super();
    host.globals.callBackMethod = (name: string) => {
      if (name === 'logout') this.onBackLoginScene();
    };
  }

  // Start-up

  init(): void {
    ConstantVals.SERVERDES = this.getServerType();
    ConstantVals.version = this.getControlVersion();
    storeStartAddresses(this);
    this.getInitUrl();
    this.initMoeyConversionInfo();
    this.getLocalLoginAd();
  }

  /** Asks where the servers are now. Nothing waits for the answer. */
  getInitUrl(): void {
    if (this.sdk) void refreshAddresses(this);
  }

  getNativeControlVersionAndUpdate = () => checkVersion(this.getSpreadId());

  initMoeyConversionInfo(): void {
    PlatformAPI.instance.initMoneyConversion();
  }

  getLocalLoginAd(): void {
    if (host.globals.l__localLoginAd__ === true) ConstantVals.localHallAdClose = true;
  }

  getApplicationName(): string | null {
    if (!this.sdk?.getApplicationName) return '';
    return this.sdk.getApplicationName() ?? TITLES[this.getLogoType()] ?? null;
  }

  getAppSkin = () => /\/([\w-]+)\//.exec(ConstantVals.remoteVersionUrl)?.[1] ?? '';

  getActivityIconUrl = () => `${getValForKey(ConstantVals.WWWCDN)}/shop_icon`;

  // Identity and login

  /** The channel's id of the player; empty when the player backed out of the channel's login. */
  askUUID(channel = getValForKey(ConstantVals.WWWPAY)): Promise<string | undefined> {
    return new Promise(resolve => {
      if (!this.sdk?.getUUID) return resolve(guestAccount());
      this.sdk.getUUID(channel, id => resolve(id === 'guestLogin' ? guestAccount() : id));
    });
  }

  /** Never settles without an id, so that the login simply doesn't go on. */
  getUUID(channel?: string): Promise<string> {
    return new Promise(resolve => void this.askUUID(channel).then(id => id && resolve(id)));
  }

  getWXUUID(): Promise<string | undefined> {
    return new Promise(resolve => {
      if (!this.sdk?.getWXUUID) return resolve(guestAccount());
      this.sdk.getWXUUID(getValForKey(ConstantVals.WWWPAY), resolve);
    });
  }

  hasWeChat = () => this.sdk?.getWXUUID !== undefined;

  getMachineID = () => (this.sdk?.getMachineID ? md5Upper(this.sdk.getMachineID()) : '');

  /** A text with "official" in it leaves the verification to the client. */
  async getThirdRealNameStr(): Promise<string> {
    if (!this.sdk?.getThirdRealName) return '{official:1}';
    return (await this.sdk.getThirdRealName()) || JSON.stringify({ age: 120 });
  }

  getThirdUserInfo(): Promise<Record<string, unknown> | null> {
    return new Promise(resolve => (this.sdk?.getThirdUserInfo ? this.sdk.getThirdUserInfo(resolve) : resolve(null)));
  }

  getMuHeAddLoginBtn(onClick: (result: unknown) => void): boolean {
    this.sdk?.getMuHeAddLoginBtn?.(onClick);
    return this.sdk?.getMuHeAddLoginBtn !== undefined;
  }

  getLogout(): void {
    if (!this.sdk?.getLogout) return;
    void ResourceLoadUtil.openTipsSml('注销成功!', BRIEF_TIP);
    this.sdk.getLogout();
  }

  updateRoleInfo(user: UserInfo): unknown {
    return this.sdk?.updateRoleInfo?.({
      roleId: user.dwUserID,
      roleName: user.szNickName,
      roleLevel: user.level,
      apiUrl: getValForKey(ConstantVals.WWWAPI),
      payUrl: getValForKey(ConstantVals.WWWPAY),
    });
  }

  onBackLoginScene(): void {
    services.GameUtil.loginOut();
  }

  getIsPopAccountSaveImg = (call: (card?: AccountCard) => void) =>
    this.sdk?.getIsPopAccountSaveImg?.({ userId: gameState.userInfo.dwUserID, call }) ?? false;

  // Payment

  /** Starts a purchase. The goods come later, as pushes of the server. */
  pay = (...order: OrderValues) => startPurchase(this, order);
  callSdkPay = (...order: OrderValues) => handOrderToHost(this, order);
  payCallbackUrl = handleHostResult;
  payCallback2 = closeOrderTip;
  getPayOteherParm = orderQuery;
  getChargeTypeArray = () => readPackageConfig().ChargeArray ?? [];

  /** Asks the host to deliver what was paid for and never arrived. */
  replenishment(): void {
    this.sdk?.getSDKReplenishment?.(delivered => {
      if (delivered) void ResourceLoadUtil.openTipsSml('请注意查收', BRIEF_TIP);
    });
  }

  // Sharing

  /** Whether the server offers it, and there is a host to do it. */
  canShare(): boolean {
    return onGetShareOpen() && this.sdk?.getThirdshare !== undefined;
  }

  getThirdshare(
    imageURL: string,
    image: string | object,
    description: string,
    shareurl: string,
    title: string,
    sharetype: number | string,
    kind?: string,
  ): void {
    // Without a host to share through, the player passes on by himself what the game has saved for him.
    if (!this.sdk?.getThirdshare) return followUpShare(kind);
    this.sdk.getThirdshare({ imageURL, image, description, shareurl, title, sharetype: `${sharetype}` }, result => {
      log.info('分享结果:', result);
      followUpShare(kind);
    });
  }

  /** The reward is claimed when the game returns to the foreground. */
  shareGift(relief = false): void {
    if (!this.sdk?.getThirdSdkShare) return;
    this.sdk.getThirdshare?.(drawShareGift(), result => {
      if (result === 0) gameState.globalDataInfo[relief ? 'bHlperGlodShareReturn' : 'bShareReturn'] = true;
    });
  }

  qzoneShare(onResult: (result: number) => void): void {
    this.sdk?.getThirdshare?.({ ...drawShareGift(), sharetype: 0 }, onResult);
  }

  getShareRoomID(): Promise<string> {
    return new Promise(resolve => (this.sdk?.getShareRoomID ? this.sdk.getShareRoomID(resolve) : resolve('-1')));
  }

  copyStr(text: string, { pos, addNode }: Pick<TipOptions, 'pos' | 'addNode'> = {}): void {
    if (!this.sdk?.getClipboardData) return;
    this.sdk.getClipboardData(text);
    void ResourceLoadUtil.openTipsSml('复制成功', { ...BRIEF_TIP, pos, addNode });
  }

  // QQ zone

  getQzoneGiftMoneyId = async () => Number(await this.getQzoneGiftId()) === QZONE_MONEY_GIFT_ID;

  async qzoneCheckGiftId(): Promise<GiftVerdict | null> {
    const giftId = await this.getQzoneGiftId();
    return (await this.sdk?.getGiftExchange?.(`${giftId}`)) || null;
  }

  qzoneAddIconToDeskTop(onAdded: () => void): void {
    this.sdk?.getQQAddShortcut?.({ action: null, title: null, icon: null, url: null }, result => {
      if (result === 0) onAdded();
    });
  }
}
