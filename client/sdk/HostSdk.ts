import { host } from '@game/engine';

type Answer<T> = (value: T) => void;

export interface ShareData {
  imageURL?: string;
  image?: string | object;
  description?: string;
  shareurl?: string;
  title?: string;
  sharetype?: string | number;
}

export interface RoleInfo {
  roleId: number;
  roleName: string;
  roleLevel: number;
  apiUrl: string | undefined;
  payUrl: string | undefined;
}

export interface LoginConfig {
  loginType?: { wx?: boolean };
}

/** What the account card shows. */
export interface AccountCard {
  account: string;
  pwd: string;
  /** The page from which the app is downloaded. */
  popupAccount: string;
}

/** The answer of QQ zone's gift exchange; any code but 0 refuses. */
export interface GiftVerdict {
  code?: number | string;
}

/** The seven values of a purchase, in the order in which they travel from the buying view to the host. */
export type OrderValues = [
  userid: number,
  objName: string,
  price: number,
  spreadid: number | string,
  qiangGouIndex: number,
  otherOrderParams: string,
  urlPix: string | undefined,
];

/** What a host may offer beyond its addresses and its payment. */
interface HostOffers {
  getControlVersion(): string;
  getIsNative(): number;
  getDeviceModel(): string;
  closeLoadingLayer(): void;
  isDeBug(): boolean;

  getLoginType(): number;
  getSpreadId(): number;
  getClienType(): number;
  getAccountFix(): string;
  getUUID(channel: string | undefined, answer: Answer<string | undefined>): void;
  getWXUUID(payUrl: string | undefined, answer: Answer<string | undefined>): void;
  getMachineID(): string;
  getThirdRealName(): Promise<string | undefined>;
  getThirdUserInfo(answer: Answer<Record<string, unknown> | null>): void;
  getThirdToOfficial(asked: string): boolean | number;
  isNeedTouristLogin(): boolean;
  getLoginBtns(): string[];
  getLoginConfig(): LoginConfig;
  getCustomeBtnImgPath(): string | undefined;
  getMuHeAddLoginBtn(onClick: Answer<unknown>): void;
  getLogout(): void;
  updateRoleInfo(role: RoleInfo): unknown;
  getNavigation(): number;
  getIsTopbuzz(): boolean;
  getIsSmallGame(): boolean;

  isShowAgreement(): boolean;
  getpopUserAgreement(): boolean;
  getIsHideAgreementCheckBox(): boolean;

  getLogoType(): number;
  getLogoUrl(): string | undefined;
  getApplicationName(): string | null | undefined;

  getPipPayViewPrefab(chargeType: number): unknown;
  getSDKReplenishment(answer: Answer<unknown>): void;

  getThirdshare(data: ShareData, answer: Answer<number>): void;
  /** Never called: offering it says that shares earn their gift on this host. */
  getThirdSdkShare(): void;
  getShareRoomID(answer: Answer<string>): void;

  isQzone(): boolean;
  getOpenUrl(url: string): void;
  getGiftID(): Promise<number | string>;
  getGiftExchange(giftId: string): Promise<GiftVerdict | null | undefined>;
  getVipLevel(): Promise<{ level: number } | null | undefined>;
  getQQAddShortcut(shortcut: Record<'action' | 'title' | 'icon' | 'url', null>, answer: Answer<number>): void;

  /** Writes the clipboard, despite its name. */
  getClipboardData(text: string): void;
  pasteStr(): string;
  getSharedPreferences(file: string, key: string): string | null | undefined;
  setSharedPreferences(file: string, key: string, value: string): void;
  getThirdSdkCallPhone(number: string): void;
  getThirdSdkService(): void;
  getSetKeepScreenOn(): void;
  getServicePhone(): string;
  getHide800Service(): boolean;
  getHideCallPhoneService(): boolean;
  getHideLoginServiceBtn(): boolean;
  bWifi(): boolean;
  getBatteryValue(): number;
  getIsPopAccountSaveImg(request: { userId: number; call: Answer<AccountCard | undefined> }): boolean | void;
  saveImgToSdCard(request: { imgPath: string; sucess(): void; failed(): void }): boolean | void;
  getCheckbInstall(): boolean;
  getInstallApp(path: string): void;
  getRecordClipStart(report: Answer<unknown>): void;
  getRecordClipStop(): void;
  getIsRecordClipbtn(): boolean;
  aldSendEvent(event: string, fields: Record<string, unknown>): void;
  getTDData(a: unknown, b: unknown, c: unknown): void;
  endGame(): void;
}

/** The object that a shell installs as the global `MySdk` before the game starts. */
export interface HostSdk extends Partial<HostOffers> {
  getLoginUrl(): string | null;
  getServerType(): string;
  getWwwApiUrl(): string | null;
  getWwwPayUrl(): string | null;
  pay(...order: [...OrderValues, onResult: (text?: string) => void, onDone: () => void]): void;
}

/** What takes an order: a host, or the stand-in for one. */
export type Till = Pick<HostSdk, 'pay'>;

export function installedHostSdk(): HostSdk | null {
  return (host.globals.MySdk as HostSdk | undefined) ?? null;
}
