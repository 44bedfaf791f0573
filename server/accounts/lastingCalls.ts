import { CallLasts } from '@game/common/data/calls';
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { CmdCode } from '@game/common/proto';

/** Calls that lead a player to something, or tell what was decided without him, and how long they are of use. */
export const LASTING: Readonly<Record<number, number>> = {
  [CmdCode.FU_DAI_BEGIN]: CallLasts.luckyBag,
  [CmdCode.LABOUR_UNION_BOSS_BEGIN]: CallLasts.clubBoss,
  [CmdCode.LABOUR_UNION_WBOSS_BEGIN]: CallLasts.worldBoss,
  [CmdCode.BING_XUE_PK_REQ]: CallLasts.duel,
  [CmdCode.INVITE_PLAYER_JOIN_TEAM_RESP]: CallLasts.privateRoom,
  [CmdCode.SEND_APPLY_INFO_RESP]: CallLasts.privateRoom,
  [CmdCode.LOGIN_ARENA_REPORT]: HOUR_MS,
  [CmdCode.LABOUR_UNION_RECEIVE_DONATION_PUSH]: DAY_MS,
  [CmdCode.LABOUR_UNION_CHECK_RESULT]: 7 * DAY_MS,
  [CmdCode.LABOUR_UNION_KICK_PUSH]: 7 * DAY_MS,
};

/** A player who is removed from his club isn't called to these any more. */
export const FOR_MEMBERS: readonly number[] = [
  CmdCode.LABOUR_UNION_BOSS_BEGIN,
  CmdCode.LABOUR_UNION_WBOSS_BEGIN,
  CmdCode.LABOUR_UNION_RECEIVE_DONATION_PUSH,
];

/** Calls that only the hall shows, or that lead from there into a room. A player in a room hears them later. */
export const FOR_THE_HALL: readonly number[] = [
  CmdCode.SEND_APPLY_INFO_RESP,
  CmdCode.LABOUR_UNION_CHECK_RESULT,
  CmdCode.LABOUR_UNION_KICK_PUSH,
];
