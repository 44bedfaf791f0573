/*
 * Wraps the optional host object in functions with fixed fallbacks, so callers need not know
 * whether a shell is present or which calls it offers. The functions are arrow fields, bound to
 * their instance, so they can be passed around on their own. Only the sdk object is stored, not
 * its answers, so a host may answer differently from one call to the next.
 */
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { installedHostSdk, type HostSdk, type LoginConfig } from './HostSdk';

/**
 * Reads and writes must name the same file, or a stored value would not be found again.
 */
const PREFERENCES_FILE = 'nq';

/** The plain half of the host bridge: each row asks the host one thing and names the answer of a bare browser. */
export class HostQuestions {
  /** Taken once: a host object that is installed later is never seen. */
  readonly sdk: HostSdk | null = installedHostSdk();

  // Start-up and addresses
  getLoginUrl = () => this.sdk?.getLoginUrl() ?? null;
  /**
   * HostSdk requires this call and the address calls of every host, so only sdk itself is guarded.
   * The calls from HostOffers are optional and need a second ?. before their parentheses.
   */
  getServerType = () => this.sdk?.getServerType() ?? 'A';
  getWwwApiUrl = () => this.sdk?.getWwwApiUrl() ?? null;
  getWwwPayUrl = () => this.sdk?.getWwwPayUrl() ?? null;
  /**
   * With || an empty version from the host gives way to ConstantVals.version too; ?? would keep
   * it.
   */
  getControlVersion = () => this.sdk?.getControlVersion?.() || ConstantVals.version;
  getIsNative = () => this.sdk?.getIsNative?.() ?? null;
  getDeviceModel = () => this.sdk?.getDeviceModel?.() ?? null;
  closeInitLoading = () => this.sdk?.closeLoadingLayer?.();
  getIsDeug = () => this.sdk?.isDeBug?.() || false;

  // Identity and login
  getLoginType = () => this.sdk?.getLoginType?.() ?? 4;
  /**
   * Here ?? matters: a spread id of 0 from the host is kept, and only null or undefined falls back
   * to channelId.
   */
  getSpreadId = () => this.sdk?.getSpreadId?.() ?? ConstantVals.channelId;
  getClienType = () => this.sdk?.getClienType?.() ?? 3;
  getAccountFix = () => this.sdk?.getAccountFix?.() ?? '';
  /**
   * A constant that the host has no say in, like getDefaultUserAgreementCheck below.
   */
  getNickNameFix = () => 'NQ';
  /**
   * A host may answer with a number: 0 becomes false, and so does a missing answer.
   */
  getThirdToOfficial = (asked = '') => Boolean(this.sdk?.getThirdToOfficial?.(asked));
  getIsNeedTouristLogin = () => this.sdk?.isNeedTouristLogin?.() ?? false;
  getLoginBtns = () => this.sdk?.getLoginBtns?.() ?? [];
  getLoginConfig = (): LoginConfig => this.sdk?.getLoginConfig?.() ?? {};
  getCustomeBtnImgPath = () => this.sdk?.getCustomeBtnImgPath?.() ?? null;
  getNavigation = () => this.sdk?.getNavigation?.() ?? 0;
  getIsTopbuzz = () => this.sdk?.getIsTopbuzz?.() ?? false;
  getIsSmallGame = () => this.sdk?.getIsSmallGame?.() ?? false;

  // Agreement
  isShowAgreement = () => this.sdk?.isShowAgreement?.() ?? false;
  getpopUserAgreement = () => this.sdk?.getpopUserAgreement?.() || false;
  getDefaultUserAgreementCheck = () => false;
  getIsHideAgreementCheckBox = () => this.sdk?.getIsHideAgreementCheckBox?.() ?? false;

  // Branding
  getLogoType = () => this.sdk?.getLogoType?.() ?? 0;
  getLogoUrl = () => this.sdk?.getLogoUrl?.() ?? null;

  // Payment
  getPipPayViewPrefab = (chargeType: number) => this.sdk?.getPipPayViewPrefab?.(chargeType) || false;

  // QQ zone
  getIsQzone = () => this.sdk?.isQzone?.() ?? false;
  qzoneOpenUrl = (url: string) => this.sdk?.getOpenUrl?.(url);
  /**
   * The fallback stands outside the await, so it also covers a promise that gives undefined. A
   * rejection is passed on to the caller.
   */
  getQzoneGiftId = async () => (await this.sdk?.getGiftID?.()) ?? 0;
  getQzoneUserInfo = async () => (await this.sdk?.getVipLevel?.()) || null;
  /**
   * Missing user info gives level 1, while a reported level of 0 stays 0.
   */
  getQzonVipLevel = async () => (await this.getQzoneUserInfo())?.level ?? 1;

  // Device and services
  pasteStr = () => this.sdk?.pasteStr?.() ?? '123456';
  /**
   * Has no default, so callers must be ready for both null and undefined.
   */
  getSharedPreferences = (key: string) => this.sdk?.getSharedPreferences?.(PREFERENCES_FILE, key);
  setSharedPreferences = (key: string, value: string) => this.sdk?.setSharedPreferences?.(PREFERENCES_FILE, key, value);
  wxCallPhone = (number: string) => this.sdk?.getThirdSdkCallPhone?.(number);
  wxService = () => this.sdk?.getThirdSdkService?.();
  wxKeepScreenOn = () => this.sdk?.getSetKeepScreenOn?.();
  getServicePhone = () => this.sdk?.getServicePhone?.() || settings.servicePhone;
  getHide800Service = () => this.sdk?.getHide800Service?.() || false;
  getHideCallPhoneService = () => this.sdk?.getHideCallPhoneService?.() || false;
  getHideLoginServiceBtn = () => this.sdk?.getHideLoginServiceBtn?.() || false;
  bWifi = () => this.sdk?.bWifi?.() ?? false;
  getBatteryValue = () => this.sdk?.getBatteryValue?.() ?? 50;
  /**
   * False also stands for a host that returns nothing, so it doesn't prove that no save was
   * started. Without a host neither callback runs.
   */
  saveAccountImgToPhotos = (imgPath: string, sucess: () => void, failed: () => void) =>
    this.sdk?.saveImgToSdCard?.({ imgPath, sucess, failed }) ?? false;
  getCheckbInstall = () => this.sdk?.getCheckbInstall?.() ?? false;
  getInstallApp = (path: string) => this.sdk?.getInstallApp?.(path);
  getRecordClipStart = (report: (result: unknown) => void) => this.sdk?.getRecordClipStart?.(report);
  getRecordClipStop = () => this.sdk?.getRecordClipStop?.();
  getIsRecordClipbtn = () => this.sdk?.getIsRecordClipbtn?.() ?? false;
  /**
   * The pair becomes an object with one field: the key "step" with the value 2 reaches the host as
   * { step: 2 }.
   */
  aldSendEvent = (event: string, key: string, value: unknown) => this.sdk?.aldSendEvent?.(event, { [key]: value });
  getTDSDKData = (a: unknown, b?: unknown, c?: unknown) => this.sdk?.getTDData?.(a, b, c);
  endGame = () => this.sdk?.endGame?.();
}
