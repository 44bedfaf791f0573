import { waitForAnswer } from '@game/client/net/waitForAnswer';
import {
  FourSymbolsEventConstants,
  FourSymbolsTag,
} from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsConstants';
import { Season1007Config } from '@game/client/handle/Season/season_1007/Season1007Config';
import { SEASON_ZHANLING_VIP, SeasonNames } from '@game/client/handle/Season/seasonNames';
import { WingMainSubContentIndex } from '@game/client/handle/Game/wing/WingConstanVals';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ANY_PURCHASE, COME_BACK, DAILY_TASKS } from '@game/common/data/jumps';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock, events, type EventsWith } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { PropmultManager } from '../PropmultManager';
import { services } from '../services';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals, type ViewDescriptor } from '../views/ViewConstantVals';
import { getLQShopOpen } from './config';
import { type Door, DOOR_PAGES } from './doors';
import { gameState } from './gameState';
import { offerBeans, openMall, openMallForAny } from './mall';
import { queryGameRoomReCommend } from './queries';
import { affordsRoom, getRoomInfoForName, getRoomUnLock, isInMatch, isRoomLocked, sitsIn } from './rooms';
import { gameBackHall, getIsRoomScene, pushGameBackHallOperation } from './scene';
import { tellLoginServer } from './send';

interface JumpOptions {
  subCode: number;
  /** Go even if the player is there already. */
  force: boolean;
}

/** False when the player has been told that he can't go there. */
type Jump = (options: JumpOptions) => unknown;

/** How long the hall takes to turn to a page, and to turn to one and fetch its rooms. */
const PAGE_TURN_MS = 500;
const ROOM_LIST_MS = 1500;
const FOUR_SYMBOLS_KINDS = ['青', '天'];
const SEASON_AND_MECHA_KINDS = ['赛', '机'];

const toJuniorSeason = toListedRoom('juniorSeason', SeasonNames.AutoEnterSeasonRoom, 0);

/** Positive codes name rooms, negative ones views and pages of the hall. */
const JUMPS = new Map<number, Jump>([
  [0, () => queryGameRoomReCommend(true)],
  [1, toCannonRoom('新')],
  [2, toCannonRoom('百')],
  [3, toCannonRoom('千')],
  [4, toCannonRoom('万')],
  [13, toFourSymbolsRoom('azureDragon', FourSymbolsTag.AzureDragon)],
  [14, toFourSymbolsRoom('roseFinch', FourSymbolsTag.RoseFinch)],
  [15, unlessIn(['B'], enterBossCarnival)],
  [16, toJuniorSeason],
  [17, toListedRoom('seniorSeason', SeasonNames.AutoEnterSeasonRoom, 1)],
  [20, toListedRoom('mecha', ConstantVals.NOTIFY_CLICKMECHA, 0)],
  [-1, () => getLQShopOpen() && open(ViewConstantVals.GIFTLAYER, { type: 'lq' })],
  [-2, toArena],
  [-3, ({ subCode }) => (subCode ? openSeasonPage(subCode) : openMall())],
  [-4, () => open(ViewConstantVals.SIGN)],
  [-7, () => open(ViewConstantVals.ACTIVITY, { type: 102 })],
  [-11, toJuniorSeason],
  [-12, () => open(ViewConstantVals.ACTIVITY)],
  [-15, () => open(ViewConstantVals.SHENQILISTVIEW)],
  [-16, () => open(ViewConstantVals.CANNONSELECT, WingMainSubContentIndex.CANNON)],
  [-17, () => open(ViewConstantVals.CANNONSELECT, WingMainSubContentIndex.WING)],
  [-20, () => open(ViewConstantVals.COMBATPOWERVIEW)],
  [DAILY_TASKS, () => open(ViewConstantVals.TASK)],
  [ANY_PURCHASE, openMallForAny],
  [COME_BACK, tellOfLogin],
]);

/**
 * Sends the player where a task, a notice or a button points. An unknown code leads nowhere. If he can't go there he is
 * told why, and this gives false: what he has pressed must then stay open.
 */
export function gotoRoom(code: number, subCode?: number | null, force?: boolean): boolean {
  return JUMPS.get(code)?.({ subCode: subCode ?? 0, force: force !== undefined }) !== false;
}

/** Enters one of the hall's rooms, by its name or the first character of it. A player who may not keeps his seat. */
export function goToGameRoomByName(name: string): void {
  enterIfAffordable(name.charAt(0), '无法跳转,进入该房间最低需要');
}

export function openArenaView(): void {
  open(ViewConstantVals.ARENAVIEWMAIN);
}

/** Asks to join the lucky-bag game; the reply changes the scene. */
export function gotoQMFD(): void {
  leaveFor(() => {
    tellLoginServer(CmdCode.FU_DAI_JOIN, buildProto.FuDaiUserJoinReq, { isOnHisWay: true });
    waitForAnswer(CmdCode.FU_DAI_JOIN);
  });
}

function open(view: ViewDescriptor, data?: unknown): void {
  void PopLayerManger.popView(view, data);
}

function refuse(str: string): void {
  void ResourceLoadUtil.openTips({ str, closeLoading: true });
}

function tellOfLogin(): false {
  refuse('今日登录已计入!');
  return false;
}

function unlessIn(kinds: string[], go: () => unknown): Jump {
  return ({ force }) => (kinds.some(sitsIn) && !force ? refuse('您当前已在任务房间内!') : go());
}

function turnHallTo(page: string): void {
  events.emit(ConstantVals.HALLROOMITEMCLICK, { type: page });
}

/** Takes the player out of a room by his own wish. A match that he has paid for goes on without him, so he is asked. */
export function leaveFor(go: () => void): void {
  if (!isInMatch()) return go();
  const str = '退出比赛将无法看到名次，比赛奖励将\n自动发放至背包或银行。';
  void ResourceLoadUtil.openTipsTwo({ str, okCall: go });
}

/** Runs the action in the hall: at once, or after the way back from a room. */
export function inHall(action: () => void): void {
  if (!getIsRoomScene()) return action();
  leaveFor(() => {
    pushGameBackHallOperation(action);
    gameBackHall();
  });
}

/** Takes a player out of a room who hasn't asked for it. He hears why as soon as the hall is there. */
export function sendHome(reason: string): void {
  pushGameBackHallOperation(() => void ResourceLoadUtil.openTips({ str: reason }));
  gameBackHall();
}

function onHallPage(page: string, action: () => void): void {
  inHall(() => {
    turnHallTo(page);
    clock.setTimeout(action, PAGE_TURN_MS);
  });
}

function enterIfAffordable(kind: string, refusal: string): boolean {
  const room = getRoomInfoForName(kind);
  if (!room) return false;
  const least = room.holinglowScore;
  // The login refuses a room that is still locked, so nobody is to buy beans for it.
  if (!isRoomLocked(kind) && gameState.userInfo.serverScore < least) {
    offerBeans(least, () => refuse(`${refusal}${PropmultManager.convertNumberByMultRate(least)}幸运豆!`));
    return false;
  }
  services.LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, kind);
  return getRoomUnLock(kind);
}

function toCannonRoom(kind: string): Jump {
  const enter = () => enterIfAffordable(kind, '此房间最低需要携带');
  return unlessIn([kind], () => {
    // A player who would be turned away keeps his seat.
    if (FOUR_SYMBOLS_KINDS.some(sitsIn) && affordsRoom(kind) && getRoomUnLock(kind))
      return onHallPage('classic', enter);
    return enter();
  });
}

/** In the hall the player is shown the door. From a room he goes straight through, or keeps his seat if refused. */
function throughDoor(door: Door, showDoor: () => void): void {
  if (getIsRoomScene()) void services.LoginManger.passDoor(door);
  else showDoor();
}

function toFourSymbolsRoom(door: Door, tag: string): Jump {
  const enter = () => events.emit(FourSymbolsEventConstants.FourSymbolsEnteranRoom, tag);
  return unlessIn([tag.charAt(0)], () => throughDoor(door, () => onHallPage(DOOR_PAGES[door], enter)));
}

function enterBossCarnival(): void {
  const carnival = gameState.globalDataInfo.bossPlayerInfo;
  if (carnival) services.LoginManger.sendGameLgin(carnival.serverId, ConstantVals.GAME_TYPE_BOSSPLAY);
}

/** A season or mecha room, which its page enters on an event once it has its rooms. */
function toListedRoom(door: Door, enterEvent: EventsWith<[roomIndex: number]>, roomIndex: number): Jump {
  const showDoor = () => {
    PopLayerManger.closeView(ViewConstantVals.SEASON_1_ENTRANCE);
    clock.setTimeout(() => turnHallTo(DOOR_PAGES[door]), PAGE_TURN_MS);
    clock.setTimeout(() => events.emit(enterEvent, roomIndex), ROOM_LIST_MS);
  };
  return unlessIn(SEASON_AND_MECHA_KINDS, () => throughDoor(door, showDoor));
}

function toArena({ force }: JumpOptions): void {
  if (!getIsRoomScene()) return turnHallTo('arena');
  if (gameState.gameType === ConstantVals.GAME_TYPE_ARENA && !force) return refuse('您已在竞技场!');
  inHall(() => {
    PopLayerManger.closeView(ViewConstantVals.TASK);
    openArenaView();
  });
}

function openSeasonPage(subCode: number): void {
  const { TOKEN, GIFT, SKY } = Season1007Config.SubViewConfig;
  const isSeason1007 = gameState.globalDataInfo.seasonResp?.seasonId === 1007;
  const pages = isSeason1007 ? [TOKEN, GIFT, SKY] : [SEASON_ZHANLING_VIP];
  if (pages[subCode - 1]) open(pages[subCode - 1]);
}
