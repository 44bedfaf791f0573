import type { ConstantVals } from '@game/client/util/ConstantVals';
import type { CannonSkinBuffResp } from '@game/common/proto';
import type { Node, Point } from '@game/engine';
import type { CannonStateEnum } from './CannonData';
import type { ReliefState } from './relief/CannonBankRuptcyView';

// What the seats' events carry.

export interface ForChair {
  chairId: number;
}

/** What is left out stays as it is shown. */
export interface PanelInfo extends ForChair {
  head?: number;
  faceIcon?: string;
  nickName?: string;
  /** The score, in the server's units. */
  score?: number;
  vip?: number;
  exp?: number;
  iconBorderType?: number;
}

/** What a panel is given to show. Here the score is in display units. */
export interface PanelValues extends Omit<PanelInfo, 'chairId'> {
  /** The length of the experience bar when it is full. */
  progressLength?: number;
}

/** For STOPFIRE it matters whether `isAutoFire` is there at all. */
export interface FireOrder extends Partial<Point> {
  /** The finger under which the seat fires. Lifting it stops the fire of no other. */
  finger?: number;
  isAutoFire?: boolean;
  isLocking?: boolean;
  normalFire?: boolean;
}

/** A shot of the other player, its start as that player sees it. */
export interface PushedShot extends ForChair, Point {
  radian: number;
  bulletId: number;
}

export interface FireBan extends Partial<ForChair> {
  status: boolean;
  name?: string;
}

export interface FireSpeedNotice {
  isQuickBullet?: boolean;
  /** A slow-down: 1 doubles the interval. */
  ratioTime?: number;
}

export interface FishLock extends ForChair {
  lockFishId: number;
  fish?: { isValid: boolean; node: Node } | null;
}

export interface MultipleNotice extends ForChair {
  level: number;
  /** The multiple, in display units. */
  cannonmultiple: number;
  cannonStage?: number;
}

export interface CannonChange extends ForChair, Partial<Omit<MultipleNotice, 'chairId'>> {
  /** A kind or a skin id. */
  type?: number | string;
}

export interface MultipleStep {
  addORReduce: boolean;
  levelUpChangeCannon?: boolean;
}

export interface SkillButtonState extends Partial<ForChair> {
  isShow: boolean;
  cannonType: number;
}

declare module '@game/engine' {
  interface GlobalEvents {
    // Who sits, and what the seat shows
    [ConstantVals.NOTIFY_CREATECANNONSUCESS]: [kind: number, chairId: number];
    CALL_CANNON_DESTORY: [ForChair];
    OTHER_CHAIR_FREE: [{ value: boolean }];
    CALL_CANNON_SET_USERINFO: [PanelInfo];
    NOTIFYPLAYCANNONSCOREANIM: [chairId: number, animationId: number];
    CANNON_HIDE: [chairId: number, isHidden?: boolean];
    ADDCOUNTDOWNNODE: [isRemoval?: boolean];
    NOTIFY_BANKRUPTCY: [isBankrupt: boolean];
    SETCANNONBANKRUPTCYTIME: [ReliefState];

    // Aiming and firing
    GAME_CUSTOM_TOUCH_END: [Point];
    CONTINUOUSFIRE: [order?: FireOrder];
    STOPFIRE: [order?: FireOrder];
    CALLFIRE: [PushedShot];
    CALL_SET_CANNON_FIRE_BAN: [FireBan];
    CALL_CHANGE_FIRE_SPEED: [ForChair & FireSpeedNotice];
    CALL_SET_LOCK_FISH: [FishLock];
    CALL_CANNON_ROTATION: [ForChair & { point: Point }];
    CALL_CANNON_ROTATION_ANGL: [ForChair & { angl: number }];
    CALL_CHANGE_LOCKING_SKILL_STATUS: [ForChair & { status: boolean }];

    // The multiple and the skin
    CALL_ADD_OR_REDUCE_MULTIPLE: [MultipleStep];
    CANNONCHANGEMULTIPLE: [MultipleNotice];
    CALL_SET_CANNON_MULITPLE_BAN: [isBanned: boolean];
    CANNON_EXTRA_HIDE_MULT_BTN: [chairId: number, isShown?: boolean];
    CALL_CANNON_CHANGE_CANNON: [CannonChange];
    CALL_SET_CANNON_SKIN_BAN: [isBanned: boolean];
    CALL_WING_CHANGE_WING: [ForChair & { type?: string | number | null }];
    ADD_CANNON_SKIN_BUFF: [CannonSkinBuffResp];
    SHOW_CANNON_SKIN_BUFF: [buff?: { isshow: boolean; buffid: number }];
    PAOTAI_SELECT_SHOW_DESC: [{ pos: Point; skillId: number }];
    PAOTAI_SELECT_SHOW_BUFF: [{ pos: Point; buffdesc: string }];

    // Skills and special weapons
    CHANGE_SKILL_STATUS: [{ skillId: number | string; isInUse: boolean }];
    SKILL_TIME_OVER_STOPSKILL: [ForChair & { skillId: number | string }];
    PAOTAI_SHOW_SKILL_BTN: [SkillButtonState];
    PAOTAI_STATE_DESC: [state: CannonStateEnum, isBottom: boolean];
    PAOTAI_ENERGY_REFRESH: [state?: { energyValue?: number }];
    PAOTAI_IS_PLAY_ANIMATE: [{ isPlayAnimate: boolean }];
    PAOTAI_SKILL_YHNL_HIDECANNON: [chairId: number, isHidden?: boolean];
    CONTINUEMISSILE_NOTIFY_OTHER_STANDUP: [chairId: number];
    DRILLINGFISHOVER: [chairId: number];
    ARMEDCRAB_NOTIFY_TIME_START: [chairId: number, isFree?: boolean];
    ARMEDCRAB_NOTIFY_TIME_OVER: [chairId: number];
    ARMEDCRAB_NOTIFY_FREE_NODE: [holder: Node, chairId: number];
    ARMEDCRAB_NOTIFY_LEFT_RIGHT_BTN: [add: Node | null, reduce: Node | null, chairId: number];
  }
}
