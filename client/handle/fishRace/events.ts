import { selfNamed } from '@game/client/util/constants/selfNamed';
import type { SaiYuBetBegin, SaiYuSendAwardResp, SaiYuSitDownResp } from '@game/common/proto';

/** The events that tie the race's scene together. A fish in them is its index, from 0. */
export const RaceEvent = selfNamed(
  'NOTIFY_STARTBET',
  'NOTIFY_STOPBET',
  'NOTIFY_STARTLIGHT',
  'NOTIFY_STARTMOVE',
  'NOTIFY_JUNMPTO_POS',
  'NOTIFY_RESETGAMESTATUS',
  'NOTIFY_EXISTBETINFO',
  'NOTIFY_OPEN_SKILL_USE',
  'NOTIFY_BANBET',
  'NOTIFY_SENDBET',
  'NOTIFY_SELECT_BET_LEVET',
  'NOTIFY_CHANGESHOW_SCORE_DIAMOD',
  'NOTIFY_SELECT_SKILL_TYPE',
  'NOTIFY_SKILL_CHANGESPEED',
  'NOTIFY_AWARDPOOLWAR',
  'NOTIFY_LOCKBETBLOCK',
  'NOTIFY_SHOWBETVIEW',
  'NOTIFY_PLAYAWARDANIM',
  'NOTIFY_PLAYSCOREANIMATION',
  'NOTIFY_UPDATEHISTORY',
  'NOTIFY_VISIBLEHISTORY',
  'NOTIFY_VISIBLEREADME',
);

/** Both times are the server's, in milliseconds. */
export interface BetStart {
  resp: SaiYuBetBegin | SaiYuSitDownResp;
  betEndAt: number;
  now: number;
}

declare module '@game/engine' {
  interface GlobalEvents {
    NOTIFY_STARTBET: [start: BetStart];
    NOTIFY_JUNMPTO_POS: [seconds: number];
    /** The server has told its whole state: whatever still runs of an earlier stage ends. */
    NOTIFY_EXISTBETINFO: [state: SaiYuSitDownResp];
    NOTIFY_OPEN_SKILL_USE: [isOpen: boolean];
    NOTIFY_BANBET: [isOpen: boolean];
    NOTIFY_SENDBET: [fish: number];
    NOTIFY_SELECT_BET_LEVET: [level: { type: number }];
    NOTIFY_SELECT_SKILL_TYPE: [skill: number];
    NOTIFY_SKILL_CHANGESPEED: [fish: number, amount: number];
    NOTIFY_AWARDPOOLWAR: [isRunning: boolean, push?: SaiYuBetBegin];
    NOTIFY_LOCKBETBLOCK: [isLocked: boolean, fish?: number];
    NOTIFY_SHOWBETVIEW: [toggles?: boolean, then?: () => void];
    NOTIFY_PLAYSCOREANIMATION: [push: SaiYuSendAwardResp];
    NOTIFY_UPDATEHISTORY: [winner: number];
    NOTIFY_VISIBLEHISTORY: [isShown: boolean];
    NOTIFY_VISIBLEREADME: [isShown: boolean];
  }
}
