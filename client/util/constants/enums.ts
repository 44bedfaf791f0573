import { ClaimStatus, TaskState } from '@game/common/data/claims';

export { PassState as BATTLEPASSENUM, TaskState } from '@game/common/data/claims';

/** Modules that the login server unlocks as the player levels up. */
export { ModuleId as UNLOCK_NEW_MODEL_ENUM } from '@game/common/data/rooms';

/** Kinds of queued pop-ups; the lower runs first. */
export enum POPVIEW_MESSAGE_LIST_ENUM {
  BINDPHONE = 1,
  SCOREPAY = 2,
  PROPPAY = 3,
  AWARDANIM = 4,
  EXTRAGET = 5,
  LEVELUP = 6,
  VIPLEVELUP = 7,
  UNLOCK = 8,
  REDPACK = 9,
  HAPPYBIRTHDAY = 10,
  MONTHCARD = 11,
  EXPERIENCEMONTHCARD = 12,
  WEEKMONTHCARD = 13,
  SIGN = 14,
  FIRSTPAY = 15,
  AD = 16,
  BIGAD = 17,
  REDPACKCOMINGAD = 18,
  RICHMANAD = 19,
  PROMOTIONAL_ACTIVITIES = 20,
  XINSHOUFULI = 21,
  XINSHOUTOMORROWAWARD = 22,
  CALLBACKACT = 23,
  /** What the player has asked for himself, or can't go on without. It keeps its turn, but no contest holds it back. */
  AWAITED = 24,
  NOTHING = 100,
}

export { MODULEGUIDE_LIST } from '@game/common/data/guides';

/** What the world boss is doing. */
export enum WORLD_BOSS_STATUS {
  APPEAR = 0,
  RUN = 1,
  HIT = 2,
  SKILL1 = 3,
  SKILL2 = 4,
  DIS_APPEAR = 5,
  DEAD = 6,
}

export { WORLD_BOSS_SKILL } from '@game/common/data/worldBoss';

/** Activities whose advert the hall queues at start. */
export enum ACTIVITYNAME {
  RICHMAN = 240,
  REDPACKCOMING = 300,
  NEZHA = 335,
  YOUMING = 336,
  PACKAGEDOWNLOAD = 337,
}

/** Festivals whose advert the hall queues at start. */
export enum ACTIVITYADNAME {
  NIANSHOU = 338,
  GUOXINNIAN = 339,
  BAOZHUYINGXINCHUN = 341,
  YUANXIAO = 342,
  XIAJIDAZUOZHAN = 345,
  XQYYNYX = 412,
  FUTUJNHUA = 419,
  DUANWU23 = 422,
  JINQIUCUZHI = 431,
  JIAJIELFT = 432,
  SHUANGDAN = 445,
  ZHOUNIANQING = 446,
  XINNINAHUODONG2023 = 447,
  CCYYH = 448,
}

/** State of a task as activities receive it: claimable, unfinished, claimed. */
export enum GameTaskCommonState {
  KLJ = ClaimStatus.CLAIMABLE,
  WWC = ClaimStatus.UNFINISHED,
  YLJ = ClaimStatus.CLAIMED,
}

/** State of a sign-in day: still to come, claimable, claimed. */
export enum SignComponentState {
  WWC = TaskState.Unfinished,
  LKJ = TaskState.Collectable,
  YLJ = TaskState.Collected,
}

/** Why all fish stand still. */
export enum PauseFishRunType {
  FROZEN = 1,
  WING = 2,
  PEEL = 3,
  MONKEY_SKILL = 4,
  CANNONSKILL = 5,
}

/** Jump codes that callers name. `SUITABLE` is for what any room serves, and finds one where the beans last a while. */
export enum GoToRoomId {
  SUITABLE = 0,
  WAN = 4,
}

/** Pages of the mall. */
export enum MALLVIEWNAME {
  Recommon = 0,
  Score = 1,
  Prop = 2,
  Vip = 3,
  Gift = 4,
}

/** Things that award lists show like props. */
export enum VirtualProp {
  Active = -4,
}

/** Category of the room that the player is in. */
export enum CURRROMMTYPE {
  HALL = '0',
  XINSHOU = '1',
  BAIPAO = '2',
  QIANPAO = '3',
  WANPAO = '4',
  MATCH = '5',
  ARENA = '6',
  PERSONAL = '7',
  ZHUANSHU = '8',
  CLUBBOSS = '9',
  WORLDBOSS = '10',
  QMFD = '11',
  QINGLONG = '13',
  ZHUQUE = '14',
  JIJIA = '20',
  NORTHSEASMONSTER = '21',
}

/** Light effects of a bomb fish. */
export enum BOMLIGHTEFFECT {
  B1 = 'b1',
  B2 = 'b2',
  B3 = 'b3',
  B4 = 'b4',
}

/** Tags of the log lines that go to the server. */
export enum SENDSERVERLOG {
  PAYSUCCESSRECOMMEND = 0,
  LANDFISHVIEW = 1,
}
