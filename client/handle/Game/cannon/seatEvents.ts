import type { Node, Point } from '@game/engine';

// What the seats' events carry.

export interface ForChair {
  chairId: number;
}

/** CALL_CANNON_SET_USERINFO. What is left out stays as it is shown. */
export interface PanelInfo extends ForChair {
  head?: number;
  faceIcon?: string;
  nickName?: string;
  /** In the server's units. */
  score?: number;
  vip?: number;
  exp?: number;
  iconBorderType?: number;
}

/** What a panel is given to show. Here the score is in display units. */
export interface PanelValues extends Omit<PanelInfo, 'chairId'> {
  /** Of the experience bar, when it is full. */
  progressLength?: number;
}

/** CONTINUOUSFIRE and STOPFIRE. For the latter it matters whether `isAutoFire` is there at all. */
export interface FireOrder extends Partial<Point> {
  isAutoFire?: boolean;
  isLocking?: boolean;
  normalFire?: boolean;
}

/** CALLFIRE: a shot of the other player, its start as that player sees it. */
export interface PushedShot extends ForChair, Point {
  radian: number;
  bulletId: number;
}

/** CALL_SET_CANNON_FIRE_BAN */
export interface FireBan extends Partial<ForChair> {
  status: boolean;
  name?: string;
}

/** CALL_CHANGE_FIRE_SPEED */
export interface FireSpeedNotice {
  isQuickBullet?: boolean;
  /** A slow-down: 1 doubles the interval. */
  ratioTime?: number;
}

/** CALL_SET_LOCK_FISH */
export interface FishLock extends ForChair {
  lockFishId: number;
  fish?: { isValid: boolean; node: Node } | null;
}

/** CANNONCHANGEMULTIPLE */
export interface MultipleNotice extends ForChair {
  level: number;
  /** In display units. */
  cannonmultiple: number;
  cannonStage?: number;
}

/** CALL_CANNON_CHANGE_CANNON */
export interface CannonChange extends ForChair, Partial<Omit<MultipleNotice, 'chairId'>> {
  /** A kind or a skin id. */
  type?: number | string;
}

/** CALL_ADD_OR_REDUCE_MULTIPLE */
export interface MultipleStep {
  addORReduce: boolean;
  levelUpChangeCannon?: boolean;
}

/** PAOTAI_SHOW_SKILL_BTN */
export interface SkillButtonState extends Partial<ForChair> {
  isShow: boolean;
  cannonType: number;
}
