import { closeViews, isInHall, isInRoom, isInScene } from '@game/client/util/shorthands';
import { clock, escapeMarkup, events } from '@game/engine';
import { md5Upper } from '@game/common/md5';
import { buildProto, CmdCode } from '@game/common/proto';
import type { FuDaiUserJoinResp, LoginServerLoginResp, PrivApplyInfoResp } from '@game/common/proto';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { playerAsked } from '@game/client/util/playerAsked';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';
import { machineIdFor } from './loginRequests';
import { push, type Push } from './push';

const ENTRY_GUARD_SECONDS = 2;

const VIEW_PAGE_OF_ROOM = new Map([
  [ConstantVals.GAME_TYPE_CLUB_FISHERIES, 'club'],
  [ConstantVals.GAME_TYPE_BOSS_WAR, 'club'],
  [ConstantVals.GAME_TYPE_WORLD_BOSS, 'club'],
  [ConstantVals.GAME_TYPE_ARENA, 'arena'],
  [ConstantVals.GAME_TYPE_PRIVATE_HOUSE, 'personal'],
]);
/** The hall's pages that are views. The player comes back to one only from a room to which it leads. */
const VIEW_PAGES = new Set(['smallGame', ...VIEW_PAGE_OF_ROOM.values()]);

interface RoomEntry {
  serverId: number;
  gameType?: number | null;
  /** The page of the hall to which the player returns from the room. Without one, it is the page that he came from. */
  hallPage?: string;
  /** A bare kind such as "百" is checked against the player's level. A caller with a whole name has checked already. */
  roomKind?: string | null;
  isLittleGame?: boolean | null;
  onLocked?: () => void;
}

/** The lists of rooms, and what moves the player into a room or out of it. */
export const roomPushes: Push[] = [
  push(CmdCode.GAMEROOMTYPE, buildProto.LoginServerGameRoomTypeListResp, ({ loginServerGameRoomTypeItem: types }) => {
    GameUtil.serverTypeList = types;
  }),
  push(CmdCode.GAMEROOMTYPE_LIST, buildProto.LoginServerGetGameRoomResp, list => {
    for (const room of list.loginServerGameServerRoom) GameUtil.setRoomInfo(list.gameRoomTypeId, room);
    events.emit(ConstantVals.REFRESH_ROOM_EVENT);
  }),
  push(CmdCode.GAMESERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginResp, onRoomLoggedIn),
  push(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp, onApplicationAnswered),
  push(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinResp, onLuckyBagJoined),
  push(CmdCode.KICK_OFFLINE, buildProto.CodeAndMessageResp, ({ message }) => {
    const leave = () => GameUtil.gameBackHall();
    void ResourceLoadUtil.openTips({ str: message, okCall: leave, cannel: leave });
  }),
];

export function sendGameLgin(manager: LoginManger, entry: RoomEntry): void {
  const { bSendGameLgin, unlockResp } = GameUtil.globalDataInfo;
  if (bSendGameLgin || !unlockResp) return;
  if (GameUtil.isRoomLocked(entry.roomKind ?? '')) {
    void ResourceLoadUtil.openTips({ str: `${entry.roomKind}炮房尚未解锁,请解锁后再来`, closeLoading: true });
    return entry.onLocked?.();
  }
  const isMatch = (entry.gameType ?? GameUtil.gameType) === ConstantVals.GAME_TYPE_MATCH;
  if (isMatch) logIntoRoom(manager, entry);
  else GameUtil.leaveFor(() => logIntoRoom(manager, entry));
}

function logIntoRoom(manager: LoginManger, entry: RoomEntry): void {
  GameUtil.globalDataInfo.bSendGameLgin = true;
  manager.scheduleOnce(liftEntryGuard, ENTRY_GUARD_SECONDS);
  GameUtil.gameType = entry.gameType ?? GameUtil.gameType;
  GameUtil.globalDataInfo.hallSelectModelName = entry.hallPage ?? pageLeftFor(entry);
  // The socket holds the login back until the server has confirmed this close.
  WebSocketUtil.closeGameSocket();
  const cmd = entry.isLittleGame ? CmdCode.LITTLE_GAME_LOGIN : CmdCode.GAMESERVER_LOGIN_BYPHONE;
  // On a slow line the way into a room takes eight seconds, and another tap would begin it anew. In the hall nobody
  // needs to have tapped just now, since it may have had to turn to the room's page first. A reconnection needs no wait
  // layer, and comes only from a room.
  if (playerAsked() || isInHall()) waitForAnswer(cmd, () => briefTip('当前网络存在延迟,请重试!'));
  WebSocketUtil.sendGameMsg(cmd, roomLoginRequest(manager, entry.serverId));
  manager._lastServerid = entry.serverId;
}

function pageLeftFor({ isLittleGame }: RoomEntry): string {
  const page = GameUtil.globalDataInfo.hallSelectModelName;
  const ownPage = isLittleGame ? 'smallGame' : VIEW_PAGE_OF_ROOM.get(GameUtil.gameType);
  return VIEW_PAGES.has(page) && page !== ownPage ? '' : page;
}

/**
 * After a lost line: back into the room that the player still sees, even if he was on his way to another. The login to
 * the other room has given up his seat, though its answer never came.
 */
export function returnToRoom(manager: LoginManger): void {
  logIntoRoom(manager, manager.stay ?? { serverId: manager._lastServerid });
}

/** Gives the player his seat back when another room has refused him, as after a lost line. False if he has none. */
export function returnToSeat({ stay, _lastServerid }: LoginManger): boolean {
  if (!isInRoom() || !stay || stay.serverId === _lastServerid) return false;
  // The refusal may have ended a reconnection, which must first let go of its lock.
  clock.setTimeout(() => WebSocketUtil.getWebSocketUil().reportLoss());
  return true;
}

export function liftEntryGuard(): void {
  GameUtil.globalDataInfo.bSendGameLgin = false;
}

function roomLoginRequest({ account, password }: LoginManger, gameServerId: number): Uint8Array {
  return buildProto.LoginServerLoginReq.encode({
    channel: ConstantVals.channelId,
    version: ConstantVals.version,
    szAccounts: account,
    szPassword: md5Upper(password ?? ''),
    szMachineID: machineIdFor(account ?? ''),
    loginServerId: GameUtil.userInfo.loginServerId,
    gameServerId,
    powerBossId: GameUtil.globalDataInfo.currentIdPowerBossId,
  });
}

function onRoomLoggedIn({ gameRoomName }: LoginServerLoginResp, manager: LoginManger): void {
  const hallPage = GameUtil.globalDataInfo.hallSelectModelName;
  manager.stay = { serverId: manager._lastServerid, gameType: GameUtil.gameType, hallPage };
  WebSocketUtil.setGameConnection(true);
  events.emit(ConstantVals.LOGINGAMESCUESS);
  const connection = ConnectionManger.instance;
  if (connection.isConnectioningGame || (isInRoom() && connection.netDutdownConnectionGame)) {
    // The reconnection sits down again by itself.
    connection.netDutdownConnectionGame = false;
    return;
  }
  // The player has left for somewhere else meanwhile.
  if (WebSocketUtil.getWebSocketUil().isLeaving) return;
  WebSocketUtil.sendGameMsg(CmdCode.NEWBIE2_GAME_TASK_INFO);
  GameUtil._gameRoomName = gameRoomName.charAt(0);
  GameUtil._gameRoomFullName = gameRoomName;
  const sounds = PlatformAPI.instance.isReleaseCache() ? undefined : preloadEffectSounds;
  // From the room's scene the player may go on to the next room at once.
  events.once(ConstantVals.SCENE_LOADED + ConstantVals.GAMESCENENAME, liftEntryGuard);
  GameUtil.gotoScene(ConstantVals.GAMESCENENAME, false, sounds);
}

const preloadEffectSounds = () => ResourceLoadUtil.preloadAudioDir('sound/effect/');

function onApplicationAnswered({ isAgree, serverId, ownerName }: PrivApplyInfoResp, manager: LoginManger): void {
  if (!isAgree) {
    const ritchStr = `玩家<color=#00FFFF>${escapeMarkup(ownerName)}</c>拒绝您申请进入，您无法再次申请进入此房间`;
    return void ResourceLoadUtil.openTips({ str: '', ritchStr });
  }
  GameUtil.globalDataInfo.privateHouseInformation = null;
  manager.sendGameLgin(serverId, ConstantVals.GAME_TYPE_PRIVATE_HOUSE);
}

function onLuckyBagJoined({ leftTimeSeconds }: FuDaiUserJoinResp): void {
  if (isInScene(ConstantVals.QMFDSCENE)) return;
  closeViews(ViewConstantVals.QMFDSTARTTIPS);
  if (leftTimeSeconds <= 0) return void ResourceLoadUtil.openTips({ str: '活动未开启,请耐心等待!' });
  // A small game holds the game socket, too.
  if (!isInHall()) WebSocketUtil.closeGameSocket();
  GameUtil.gotoScene(ConstantVals.QMFDSCENE);
}
