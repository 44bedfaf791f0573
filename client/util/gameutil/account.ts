import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { settings } from '@game/client/settings';
import { host } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { RedPointManager } from '../redpoint/RedPointManager';
import { services } from '../services';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals } from '../views/ViewConstantVals';
import { getValForKey } from './config';
import { bWXApp } from './device';
import { gameState } from './gameState';
import { gotoScene } from './scene';

const MACHINE_TYPES = {
  qzone: { iPhone: '6', other: '5' },
  wechat: { iPhone: '3', other: '4' },
  native: { iPhone: '9', other: '10' },
  browser: { iPhone: '7', other: '8' },
};

/** The key in local storage. */
const LOGGED_OUT = 'loggedOut';

function hostKind(): keyof typeof MACHINE_TYPES {
  if (MySdk.ins.getIsQzone()) return 'qzone';
  if (bWXApp()) return 'wechat';
  return host.device.native ? 'native' : 'browser';
}

/** The code by which registration and login name this kind of device. */
export function getMachineType(): string {
  const { os, shell, userAgent } = host.device;
  const isIPhone = shell === 'mobileBrowser' ? userAgent.includes('iPhone') : os === 'ios';
  return MACHINE_TYPES[hostKind()][isIPhone ? 'iPhone' : 'other'];
}

function logInWithHostId(id: string | undefined, loginName?: string): void {
  if (id) services.LoginManger.threeLogin(id, MySdk.ins.getAccountFix(), MySdk.ins.getNickNameFix(), id, loginName);
}

/** The start button: logs in with the host's user id where it has one, else as a guest. */
export async function fastLogin(): Promise<void> {
  const sdk = MySdk.ins;
  sdk.aldSendEvent('clickStartGameBtn', 'clickStartGame', '1');
  await ResourceLoadUtil.openLoadLayer();
  const hostKnowsUser = [2, 4, sdk.tpWXLoginType, sdk.dontRegType].includes(sdk.getLoginType());
  if (hostKnowsUser) logInWithHostId(await sdk.getUUID());
  else services.LoginManger.guestLogin();
}

export async function wxLogin(loginName?: string): Promise<void> {
  const sdk = MySdk.ins;
  await ResourceLoadUtil.openLoadLayer();
  const offersWeChat = [4, sdk.tpWXLoginType, sdk.dontRegType, sdk.wxAndFastLoginType].includes(sdk.getLoginType());
  if (offersWeChat) logInWithHostId(await sdk.getWXUUID(), loginName);
  else ResourceLoadUtil.closeLoadLayer();
}

/**
 * Whether the player has logged out by himself, in this run or an earlier one, and not in again. Somebody else may have
 * the device by now, so nothing logs in by itself until then.
 */
export const hasLoggedOut = () => host.storage.getItem(LOGGED_OUT) !== null;

export function noteLogIn(): void {
  host.storage.removeItem(LOGGED_OUT);
}

/** Ends the session and leaves for the login scene, where a `thrownOut` player may be logged in without a touch. */
export function loginOut({ dontLoading = false, thrownOut = false } = {}): void {
  if (!thrownOut) {
    services.LoginManger.account = null;
    host.storage.setItem(LOGGED_OUT, '1');
  }
  WebSocketUtil.getWebSocketUil().closeConnection();
  RedPointManager.clearMapData();
  gameState.roomInfoMap.clear();
  gameState._activityIconList = [];
  gameState._gameRoomName = null;
  gameState._gameRoomFullName = '';
  gameState._inDOVA = 0;
  gotoScene(ConstantVals.LONGINSCENENAME, dontLoading);
}

/** Takes the host's socket address, unless its address service has named a newer one already. */
export function setRemoteWebSockUrl(): void {
  if (WebSocketUtil.WEBSOCKETURL !== settings.serverUrl) return;
  const address = MySdk.ins.getLoginUrl();
  if (address) WebSocketUtil.WEBSOCKETURL = address;
}

/** Remembers that the player left for an outside payment page. */
export function setGameExit(hasLeft: boolean): void {
  gameState.globalDataInfo._bGameExit = hasLeft;
}

export function getGameExit(): boolean {
  return gameState.globalDataInfo._bGameExit;
}

/** True when the prop may not be used before the real-name check, which this then opens. */
export function onCheckRealNameAuth(propId: number | string): boolean {
  const gatedIds: string[] = getValForKey('usePropByAuth').match(/\d+/g) ?? [];
  if (gameState.userInfo.bRealNameAuth || !gatedIds.includes(String(propId))) return false;
  void PopLayerManger.popView(ViewConstantVals.REALNAME);
  return true;
}
