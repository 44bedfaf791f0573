import { ask, isInHall, isInRoom } from '@game/client/util/shorthands';
import { events, host, log } from '@game/engine';
import { buildProto, CmdCode } from '@game/common/proto';
import type {
  LoginServerLoginResp,
  LuaVersionMap,
  ModuleUnlockResp,
  RedPointItem,
  RedPointResp,
} from '@game/common/proto';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ResManager } from '@game/client/res/ResManager';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ALL_ACTIVITIES } from '@game/client/util/gameutil/activities';
import { GameUtil } from '@game/client/util/GameUtil';
import { UserInfo } from '@game/client/util/records/UserInfo';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { AccountManger } from '../AccountManger';
import type { LoginManger } from '../LoginManger';
import { holdForOffline } from './holdForOffline';
import { push, signal, type Push } from './push';

const SCRIPT_VERSIONS: LuaVersionMap[] = [
  { key: 'actVersion', value: '20180117' },
  { key: 'indianaVersion', value: '20160101' },
];
const SEASON_SOURCES = ['ACT_4080', 'ACT_4082', 'Season'];
const SEASON_RED_POINTS = ['Season', 'SeasonHallRpMax', 'SeasonHallRpMin'];

/** The answers to a registration, to a login, and to the queries that follow a login. */
export const loginReplies: Push[] = [
  signal(CmdCode.LOGINSERVER_REGIST, (_, manager) => onRegistered(manager)),
  push(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginResp, onLoggedIn),
  push(CmdCode.FROZEN_ALERT, buildProto.HallLoginFrozenResp, reply => {
    ResourceLoadUtil.closeLoadLayer();
    void PopLayerManger.popView(ViewConstantVals.ACCOUNTFREEZE, reply);
  }),
  push(CmdCode.TICKET_MALL_QUERY_ARR, buildProto.TicketMallQueryGoodsNewResp, ({ infoList }) => {
    for (const goods of infoList) GameUtil.globalDataInfo.chagreConfigInfo.set(goods.cid, goods);
    events.emit(ConstantVals.NOTIFY_TICKETMALLQUERY);
  }),
  push(CmdCode.MODULE_UNLOCK_INFO_QUERY, buildProto.ModuleUnlockResp, storeUnlocks),
  push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, storeRedPoints),
  // Connecting again is the connection manager's business.
  signal(MessageUtil.ERRORCODE, () => log.info('网络连接异常')),
  signal(MessageUtil.DOUBTCODE, tellOfDoubt),
];

/** The signal is repeated each second, and so is the tip. The net-cut view says more. */
function tellOfDoubt(): void {
  if (ConnectionManger.instance.getReConnectPopIsExist()) return;
  void ResourceLoadUtil.openTipsSml('网络不稳定，请稍候', { time: 1.2, isShielding: false });
}

function onRegistered(manager: LoginManger): void {
  const { account, password } = manager;
  if (account === null || password === null) return;
  const isGuest = account === GameUtil.getMachineId();
  manager.login2(account, password, isGuest ? AccountManger.GUESTACCOUNT : AccountManger.ACCOUNTLOGIN);
}

function onLoggedIn(reply: LoginServerLoginResp, manager: LoginManger): void {
  const { account, password } = manager;
  const { chairId, chairIdOther, combatPowerValue, userQQLScore, isFirstLogin } = GameUtil.userInfo;
  GameUtil.userInfo = UserInfo.fromLogin(reply);
  // This may be the late answer to an attempt that was given up, while the player is seated again. He keeps his chair.
  if (isInRoom()) Object.assign(GameUtil.userInfo, { chairId, chairIdOther });
  // The hall and its games ask for these two only as they open, and check rooms and prices by them.
  if (isInHall() || isInRoom()) Object.assign(GameUtil.userInfo, { combatPowerValue, userQQLScore });
  // To the server, a login after a lost line isn't the day's first. The sign-in may still be waiting for its turn.
  if (isInHall() || isInRoom()) GameUtil.userInfo.isFirstLogin ||= isFirstLogin;
  GameUtil.noteLogIn();
  GameUtil.lastLoginAccount = account;
  GameUtil.lastLoginPassword = password;
  GameUtil.setValForKey('i_-4', JSON.stringify({ id: -4 }));
  MySdk.ins.updateRoleInfo(GameUtil.userInfo);
  events.emit(manager.LOGINSTATE);
  events.emit(ConstantVals.LOGINSCUESS);

  if (account !== null && password !== null) {
    AccountManger.putAccount(account, password, reply.szNickName, manager.lastAccountType, wayInOf(manager));
  }
  manager._thirdLoginName = null;
  sendFirstQueries();
  holdForOffline();
  ResManager.Instance.isOpenRelease = GameUtil.isOpenRes();
  manager.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.RESPLOGIN);
}

/** The way in that is saved with the account. A player who is back after a lost line has chosen no other. */
function wayInOf({ account, _thirdLoginName }: LoginManger): string | null | undefined {
  if (_thirdLoginName || !(isInHall() || isInRoom())) return _thirdLoginName;
  return AccountManger.getLocalStorageAccounts().find(saved => saved.account === account)?.thirdLoginName;
}

function sendFirstQueries(): void {
  GameUtil.sendQueryTicketMall();
  GameUtil.globalDataInfo.clearActRedPoint();
  WebSocketUtil.sendLoginMsg(
    CmdCode.LOGIN_SERVER_SEND_LUA_VERSION,
    buildProto.LoginServerGetLuaVersionReq.encode({ versions: SCRIPT_VERSIONS }),
  );
  WebSocketUtil.sendLoginMsg(
    CmdCode.WECLIENT_APPLET_LOGIN,
    buildProto.GetLoginAwardReq.encode({ loginFrom: MySdk.ins.getClienType() }),
  );
  GameUtil.sendNewRedPointReq();
  if (isInHall() || isInRoom()) ask(CmdCode.HAS_POPED_PAY_OK_WIN);
  ConnectionManger.instance.resetIsQueryServerMaintain();
  ask(
    CmdCode.MODULE_UNLOCK_INFO_QUERY,
    CmdCode.NEWBIE3_GUIDE_OPEN,
    CmdCode.NEWBIE2_MODULE_INFO,
    CmdCode.NEWBIE2_PROPS_INFO,
  );
}

function storeUnlocks(reply: ModuleUnlockResp): void {
  GameUtil.globalDataInfo.unlockResp = reply;
  const { dwUserID } = GameUtil.userInfo;
  for (const { moduleId, needVal } of reply.unlockInfo) {
    host.storage.setItem(`unlockLimit_${dwUserID}_${moduleId}`, `${needVal}`);
  }
  for (const moduleId of reply.moduleIdList) host.storage.setItem(`${dwUserID}_${moduleId}`, 'true');
  events.emit(ConstantVals.HALL_UNLOCK_REFRESH);
}

function storeRedPoints({ redpoints }: RedPointResp): void {
  for (const point of redpoints) {
    if (point.type.includes('ACT_')) storeActivityRedPoint(point);
    RedPointManager.setNodeVisibleByKey(point.type, point.red);
  }
  if (!redpoints.some(({ type }) => SEASON_SOURCES.includes(type))) return;
  // The server names only the sources that have changed, so all of them are looked at.
  const isRed = SEASON_SOURCES.some(key => RedPointManager.getRedPointByKey(key));
  for (const key of SEASON_RED_POINTS) RedPointManager.setNodeVisibleByKey(key, isRed);
}

function storeActivityRedPoint({ type, red }: RedPointItem): void {
  if (red && type.includes('ACT_101') && GameUtil.getFeatureShow(ConstantVals.game_notify_limitsatch)) {
    events.emit(ConstantVals.GAME_NOTIFY_ADD_ICON, { name: ConstantVals.GAME_NOTIFY_ICON_LIMIT });
  }
  const key = type.split('_')[1];
  // A whole activity goes by its number, one of its pages by a text such as "334:rp1".
  const known = GameUtil.globalDataInfo.getActRedPoint();
  const isNews = Boolean(known.get(Number(key) || key)) !== red;
  known.set(Number(key) || key, red);
  // `reqNewRPActType` still names the last question when the server tells of a change by itself.
  if (isNews || GameUtil.globalDataInfo.reqNewRPActType !== `${ALL_ACTIVITIES}`)
    events.emit(ConstantVals.CHANGEACTRP, { type: key, rp: red });
  else events.emit(ConstantVals.NOTIFY_OPERATION_ACTICON_REDPOINT, key, red);
}
