/*
 * Builds the login and registration requests and sends them over the login socket. A login first
 * leaves its credentials on the manager, and afterwards its account type, so that the reply
 * handler can save them and a later call can repeat the login. A registration leaves only a
 * passport id there; its callers set the account and password themselves, which the login after
 * the reply depends on.
 */
import { log } from '@game/engine';
import { md5Upper } from '@game/common/md5';
import { buildProto, CmdCode } from '@game/common/proto';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { services } from '@game/client/util/services';
import type { LoginManger } from '../LoginManger';

/**
 * Travels only inside the JSON of `extParams`. When it is absent, `JSON.stringify` drops both
 * keys.
 */
export interface RealNameData {
  realName: string;
  idcard: string;
}

/** WeChat tells no machine apart, so the account stands in for it. */
export const machineIdFor = (account: string) => (GameUtil.bWXApp() ? account : GameUtil.getMachineId());

export function login(
  manager: LoginManger,
  account: string,
  password: string,
  accountType: number,
  identity?: RealNameData,
): void {
  // Both are kept as given, not hashed: `loginAgain` passes them through the login once more, and
  // a stored digest would then be hashed twice.
  manager.account = account;
  manager.password = password;
  const { version, channelId } = ConstantVals;
  const { ConnectionManger, LoginUtil } = services;
  // Fields with `|| null` send null for an empty passport id or a flag that is off, rather than an
  // empty text or false.
  const request = buildProto.LoginServerLoginMobileReq.encode({
    szMachineID: machineIdFor(account),
    szPassword: md5Upper(password),
    szAccounts: account,
    passortId: manager._passportID || null,
    gameid: ConstantVals.GAMEID,
    version,
    channel: channelId,
    dwPlazaVersion: 1,
    isConnection: 2,
    machineType: GameUtil.getMachineType(),
    configkey: `${version}_${channelId}`,
    resourceVersion: ConstantVals.resourceVersion,
    extParams: describeClient(identity),
    isReturn: ConnectionManger.instance.isConnectioningLogin || null,
    isUnasked: LoginUtil.instance.defatulLogin || null,
    deviceId: GameUtil.getWindowId(),
  });
  WebSocketUtil.sendLoginMsg(CmdCode.LOGINSERVER_LOGIN_BYPHONE, request);
  // `onLoggedIn` saves this type with the account, and `loginAgain` reuses it.
  manager.lastAccountType = accountType;
  // The status is asked for only from the login scene, and the login doesn't wait for it.
  if (GameUtil.getIsLoginScene()) void manager.queryServerStatus();
  manager.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.CLICKLOGIN);
}

/** Logs in with the account of the last login or registration, when there was one. */
export function loginAgain(manager: LoginManger, identity?: RealNameData): void {
  // Only null counts as no earlier login; an empty text would still be sent.
  const { account, password, lastAccountType } = manager;
  if (account !== null && password !== null) manager.login2(account, password, lastAccountType, identity);
}

export function register(
  manager: LoginManger,
  account: string,
  password: string,
  nickName: string,
  passportId?: string | null,
): void {
  // One digest fills both password fields of the request.
  const digest = md5Upper(password);
  const request = buildProto.LoginServerRegistReq.encode({
    szMachineID: machineIdFor(account),
    szLogonPass: digest,
    szInsurePass: digest,
    wFaceID: 1,
    cbGender: 1,
    cbRegType: 1,
    szAccounts: account,
    szNickName: nickName,
    localTime: '1111',
    version: ConstantVals.version,
    machineType: Number(GameUtil.getMachineType()),
    szSpreader: ConstantVals.channelId,
    szPassPortID: passportId || null,
  });
  // Without a passport id the manager keeps the one it had, and the next login sends that.
  if (passportId) manager.passportID = passportId;
  WebSocketUtil.sendLoginMsg(CmdCode.LOGINSERVER_REGIST, request);
}

/** The host is asked here and may throw; the login goes on without the description then. */
function describeClient(identity?: RealNameData): string | null {
  // The description is built as a whole, so if one of the host's answers throws, the real name and
  // id card are left out of the request too.
  try {
    return JSON.stringify({
      appName: MySdk.ins.getApplicationName(),
      firstCharge: 'v3',
      hotVersion: ConstantVals.hotVersion,
      appSkin: MySdk.ins.getAppSkin(),
      remoteUrl: ConstantVals.remoteVersionUrl,
      md5: ConstantVals.FIELMD5,
      realName: identity?.realName,
      idcard: identity?.idcard,
    });
  } catch (error) {
    log.error('extParams:', error);
    return null;
  }
}
