import type { NamedComponents } from '@game/engine';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type * as Proto from '@game/common/proto';
import {
  type AddScoreAnim,
  type AdIcon,
  type AdPage,
  type AwardItem,
  type BossInfo,
  type MessageConfig,
  type MonthCardUse,
  newLuckyBagState,
  type PendingPurchase,
  type PopViewEntry,
  type ServiceSwitches,
} from './sessionShapes';

/** What features share during one session. The login scene starts a new record, so never keep a reference to it. */
export class GlobalDataInfo {
  // ---- Views and pop-ups
  /** The open views, in order of opening. */
  _sCurrLayerName: ViewDescriptor[] = [];
  sCurrPopViewName = '';
  /** Switches the back key off. */
  bNotClosePopView = false;
  popViewList: PopViewEntry[] = [];
  popViewAdList: PopViewEntry[] = [];
  _popViewListLock = false;
  _popViewAdListLock = false;

  // ---- Guides and unlocks
  bNewPlayerGuide = false;
  /** The step of the new-player guide. */
  nNewPlayerGuideTypeID = -1;
  /** The level at which that guide is skipped. */
  nJumpNewPlayerGuideLv = 6;
  _newPlayerGuideVersionResp: Proto.Newbie3GuideStatus | null = null;
  _newPlayerGuideResp: Proto.Newbie2MainGuidesResp | null = null;
  _newPlayerGuide3Resp: Proto.Newbie3GuideInfo | null = null;
  _moduleGuideList: Proto.Newbie2ModuleGuidesResp | null = null;
  _propGuideList: Proto.Newbie2PropsInfoResp | null = null;
  nModuleGuideID = 0;
  bShowModuleGuideLayer = false;
  mainGuideTaskID = 0;
  bGuideFishExit = false;
  accountFirstLoing = false;
  unlockResp: Proto.ModuleUnlockResp | null = null;
  /** Unlocked modules that wait to be announced. */
  _unlockPool: number[] = [];
  /** True once the hall has found the room open. */
  bLockBaiPaoRoom = false;
  bLockQianPaoRoom = false;
  bLockWanPaoRoom = false;

  // ---- What is on screen, for the guides to point at
  bShowMissile = false;
  bShowMissileList = false;
  bShowLowLamp = false;
  bShowSeniorLamp = false;
  bShowLampList = false;
  bGameOnlineCountDownEnd = false;
  bShowGameActivityList = false;
  bPrizePoolBtnVisible = false;
  bShowHallAct = true;
  bGameJDRPOpen = false;
  bShowComposeLayer = false;
  bActivityLayerShow = false;

  // ---- In a room
  /** The seats, by chair. */
  siteDownRespInfo = new Map<number, Proto.GameServerEnterRoomResp>();
  /** The room's server clock, in seconds. */
  timerSyncer: NamedComponents['PingView'] | null = null;
  _skillListResp: Proto.SkillListResp | null = null;
  /** A formation is being laid out; nobody fires. */
  bFishArrayIng = false;
  /** Fish kinds that aren't mirrored when they swim to the left. */
  rightOutFish = new Set<number>();
  /** The z-order of the fish kinds that the server ranks. */
  fishZIndex: Record<number, number | undefined> = {};
  bossTalkConfig: Proto.FishMessageResp | null = null;
  newTalkConfig = new Map<number, Proto.FishMessageInfo[]>();
  /** The room's bosses, by fish kind. */
  bossInfo = new Map<number, BossInfo>();
  bigBossInfo = new Map<number, BossInfo>();
  /** What a shot costs in berserk mode, as a multiple. */
  scoreRate = 1;
  /** The world boss's target group. */
  enterRoomIndex = 0;
  AwardPoolScore = 1_200_000;
  AiShenRate = 0;
  isContinueMissileRun = false;
  /** The bank queries on their way from a room that want only the carried score. */
  openScoreQueries = 0;
  bGetGameServerGiveUp = false;
  FirstClickReduceMult = false;
  _iAddScoreAnimId = 0;
  _addScoreAnimList: AddScoreAnim[] = [];
  _redPackRespArr: Proto.GameServerRedPackInfoResp[] = [];

  // ---- Between hall and rooms
  /** A room login went out a moment ago. */
  bSendGameLgin = false;
  currentIdPowerBossId = 0;
  commendRoomResp: Proto.RecommendRoomResp | null = null;
  richManGameRoomReCommend = false;
  /** The page that the hall reopens. */
  hallSelectModelName = '';
  /** What the hall runs once it has loaded, last first. */
  gameToHallOperation: (() => unknown)[] = [];
  /** The view that the hall opens once it has loaded. */
  _backHallOpenActStr: ViewDescriptor = { name: '', path: '' };
  seasonResp: Proto.SeasonRoomInfoResp | null = null;
  godWarRoomInfoResp: Proto.GodFightRoomInfoResp | null = null;
  bossPlayerInfo: Proto.KuangHuanRoomInfoResp | null = null;
  arenaInfo: Proto.LoginArenaStatusResp | null = null;
  matchData: Proto.LoginServerMatchTypeDetailResp | null = null;
  enrollServerId = 0;
  privateHouseInformation: { roomNumber: number | string; cannon: string; remainTime: number } | null = null;
  _dragonTreasureFreeResp: Proto.DuoBaoGetFreeCountInfoResp | null = null;
  nShowGameDragonTreasureLv = 0;
  bShowHallDragonTreasure = false;
  bDOVARunDraw = false;
  _qmfdInfo = newLuckyBagState();

  // ---- Activities, red points and adverts
  leftRightActResp: Record<'left' | 'right', Proto.LoginServerSideIconsResp | null> = { left: null, right: null };
  leftActShowInGame: Proto.LoginServerSideIcon[] = [];
  /** Activity ids by type. */
  leftActTypeId = new Map<number, number>();
  /** The activity types that are grouped under the gift icon and the free-coin icon. */
  leftGiftGroupList = new Set([347, 349, 350]);
  leftFreeCoinList = new Set<number>();
  /** Stand-in activity types of the icon groups. */
  groupActId = { czlb: -100, zshd: -101, freeIcon: -102 };
  _actRedInfo = new Map<number | string, boolean>();
  _actClickInfo = new Map<number, boolean>();
  /** Red points that a first click has dismissed. */
  alreadyClickActMap = new Map<string, boolean>();
  reqNewRPActType = '';
  newYearRD = false;
  bFirstAct315 = true;
  adIconInfo: AdIcon[] = [];
  _ADURL: AdPage[][] = [];
  ADINDEX: number | null = null;
  messageConfig: MessageConfig = {};
  isPopLuckyGoldFrog = false;
  QQLOpen = false;
  luckComponentPropId = { simMoney: 100546, redPack: 100545 };
  isSignInDoubleAward = false;
  nSevenDayGiftIndex = -1;
  bShowTomorrowSevenDayGift = false;
  bFirstInSevenDayGift = false;
  backLoginShowAdList = { NEWUSERGIFT: false, XINSHOUFULI: false, XINSHOUTOMORROW: false, FIRSTCHARGE: false };
  isChairman = false;
  bClubChatIsRuning = false;

  // ---- Purchases
  /** The packs of the ticket mall, by id. */
  chagreConfigInfo = new Map<string, Proto.TicketMallGoodsInfo>();
  giftBuyTempInfo: PendingPurchase | null = null;
  giftBuySpecialTempInfo: PendingPurchase | null = null;
  /** -2 no payment, 0 started, 1 the host reported success, -1 the server confirmed it or the host reported failure. */
  sdkPaySuccessReturn = -2;
  /** "payOk" once the current payment's result was shown. */
  sPaySuccGetFlag = '';
  /** Orders that were handed to the host, and whose goods are still to come. */
  ordersUnderWay = 0;
  /** When the last order was handed over, as long as the host has said nothing about it. */
  orderedAt = -Infinity;
  bGetTipsSmlPayOK = false;
  bShowPayOK = false;
  bShowMallOrderTip = false;
  isQzoneOneMoney = false;
  weChatGameIosPayIsClose = true;
  weChatGameIosPayServiceIsClose = true;
  monthUseData: MonthCardUse[] | null = null;
  /** The player left for an outside payment page. */
  _bGameExit = false;

  // ---- Account, real name, sharing and service
  /** The account was logged in elsewhere: nothing is sent any more. */
  bLoginOther = false;
  /** The hall is entered from the login, not from a room. */
  hallBackLogin = true;
  isLoginGoHall = true;
  /** The first lasts while the alert shows; the second stays for the real-name view. */
  _realNameAlertResp: Proto.RealNameAlertResp | null = null;
  _realNameAlertResp1: Proto.RealNameAlertResp | null = null;
  _realNameAlertSpecialQuery = false;
  sShowRealNameLayerEnterType = '';
  /** -2 until the server has told. */
  nRealNameOpenCode = -2;
  realNameAwardInfo = '';
  sAuthConfigStr = '';
  usePropByBindPhone = '';
  bFirstInGameForMb = true;
  bShowShareGiftLayer = false;
  _shareGiftAward: AwardItem[] = [];
  /** Lists joined by semicolons. */
  shareGiftTitleStr = '';
  shareGiftUrlStr = '';
  bShareReturn = false;
  bHlperGlodShareReturn = false;
  serviceOpenHttpStr: ServiceSwitches | null = null;

  get unlockPool(): number[] {
    return this._unlockPool;
  }

  pushUnlockPool(moduleId: number): void {
    this._unlockPool.push(moduleId);
  }

  removeUnlockPool(): void {
    this._unlockPool.shift();
  }

  clearUnlockPool(): void {
    this._unlockPool.length = 0;
  }

  getADURL(): AdPage[][] {
    return this._ADURL;
  }

  pushADURL(pages: AdPage[]): void {
    this._ADURL.push(pages);
  }

  getActRedPoint(): Map<number | string, boolean> {
    return this._actRedInfo;
  }

  clearActRedPoint(): void {
    this._actRedInfo.clear();
  }

  getActClickInfo(): Map<number, boolean> {
    return this._actClickInfo;
  }

  clearActClickInfo(): void {
    this._actClickInfo.clear();
  }

  /** The live list, oldest first. */
  getRedPackData(): Proto.GameServerRedPackInfoResp[] {
    return this._redPackRespArr;
  }

  setRedPackData(redPack: Proto.GameServerRedPackInfoResp): void {
    this._redPackRespArr.push(redPack);
  }
}
