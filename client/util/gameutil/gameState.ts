import type * as Proto from '@game/common/proto';
import { ConstantVals, CURRROMMTYPE } from '../ConstantVals';
import { GlobalDataInfo } from '../records/GlobalDataInfo';
import type { RoomInfo } from '../records/RoomInfo';
import type { ServerType } from '../records/ServerType';
import { UserInfo } from '../records/UserInfo';

export interface LevelRow {
  level: number | string;
  /** The experience that this level takes. */
  xp: number | string;
  title: string;
}

/**
 * What the client knows for the whole run. Features reach it as `GameUtil`, which is this same object with the shared
 * operations added; only the modules that `GameUtil` is built on import it from here.
 */
export class GameState {
  /** The last login's account and password, for logging in again and signing web requests. Never stored or logged. */
  lastLoginAccount: string | null = null;
  lastLoginPassword: string | null = null;
  /** Replaced by every login. */
  userInfo = new UserInfo();
  /** Replaced whenever the login scene loads. */
  globalDataInfo = new GlobalDataInfo();

  // ---- What the login server has told
  kvMap = new Map<string, string | number>();
  serverTypeList: ServerType[] = [];
  /** The room of each room type. */
  roomInfoMap = new Map<number, RoomInfo>();
  levelArray: LevelRow[] = [];
  /** Lock priority by fish kind. */
  fishLockSort = new Map<number, number>();
  cannonSkinList: Proto.CannonSkinListResp | null = null;
  cannonSkillList: Proto.SkillListResp | null = null;
  everyDayBuyProp: Proto.EveryDayBuyProp | null = null;
  /** The icons of the hall's right side. */
  _activityIconList: Proto.LoginServerSideIcon[] = [];

  // ---- The room
  /** The first character of the room's name, which tells its kind; null in the hall. */
  _gameRoomName: string | null = null;
  _gameRoomFullName = '';
  gameType = ConstantVals.GAME_TYPE_NORMAL;
  _currRoomType = CURRROMMTYPE.HALL;
  _bgSprites = [1, 2, 3, 4, 5].map(number => `/fish/bg/bg${number}`);
  _bgIndex = 0;
  /** Enter the recommended room when the server names it. */
  _goToRoom = false;

  // ---- Decisions that one view hands to the next
  /** 1 makes the hall open the dragon treasure; the backpack sets 2. */
  _inDOVA = 0;
  /** Show the pay result after the room's next withdrawal. */
  _isPay = false;
  /** Keep the room's bank closed on the next bank reply. */
  _bPayBankQuery = false;
  _bFastJoinClub = false;
  _bClubOpen = false;
  _bClubManageOpen = false;
  _bClubMemberChange = false;
  _bClubId = -1;
  _bClickBackLogin = false;
  /** When the welcome scene started, until analytics has been told. */
  _nStartTime = 0;
  _bSendALDData = false;
  _bShowSmlTips = false;

  /** Another name for the same object. Write `GameUtil.userInfo`, without it. */
  get instance(): this {
    return this;
  }
}

export const gameState = new GameState();
