/*
 * Adds the payload types of these events to the engine's `GlobalEvents`, so that emitters and
 * listeners can be checked against the same argument lists.
 */
import type { ForChair } from '../cannon/seatEvents';

// What the events of the skill bar and the missiles carry.

export type Column = 'missile' | 'lamp';

export interface SeatSkill extends ForChair {
  skillId: number;
}

/** `call` runs when the missile explodes. */
export interface MissileOrder extends SeatSkill {
  call?: () => void;
}

/**
 * The import and exports make this file a module, and only therefore does the block extend the
 * engine's declarations instead of standing in for them.
 */
declare module '@game/engine' {
  // Each value is a tuple of arguments: `SKILL_BAN_USE` is emitted with two,
  // `SKILL_GROUP_START_CD` with one object.
  interface GlobalEvents {
    SKILL_POPUP_MISSILE_LAMP: [{ type?: Column; operation: boolean; firstHide?: boolean }];
    DRAWER_OVER_ENTRANCE: [isOver: boolean];
    SKILL_HIDE_ALL: [{ visible: boolean }];
    SKILL_MISSILENODE_BAN_HIDE: [isKept: boolean];
    SKILL_BAN_USE: [chairId: number, isBanned: boolean];
    SKILL_SET_LEFT_DURATION_VISIBLE: [isShown: boolean];
    SKILL_GROUP_START_CD: [{ group: number }];
    SKILL_FREE_USE_INCREASE: [{ skillId: number; freeTime: number }];
    ONCLICKSKILL: [{ skillId: number }];
    SKILLDURATIONTSHOWDESC: [SeatSkill];
    SKILLDURATIONTDESDORY: [SeatSkill];

    SKILL_MISSILE_READY_PLAYANIM: [MissileOrder];
    SKILL_MISSILE_CANCLE_PLAYANIM: [ForChair];
    CONTINUEMISSILE_NOTIFY_TIME_START: [chairId: number];
    CONTINUEMISSILE_NOTIFY_FIRE: [chairId: number, totalScore: number, bombId: number, score: number];
    CONTINUEMISSILE_NOTIFY_TIME_OVER: [chairId: number];
  }
}
