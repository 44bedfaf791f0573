import { SEASON_ZHANLING_VIP } from '@game/client/handle/Season/seasonNames';
import { GameUtil } from '@game/client/util/GameUtil';
import { sessionState } from '@game/client/util/sessionState';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { ClaimStatus } from '@game/common/data/claims';
import { weeksOf } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';
import type { PushZhanLingLevelUp, SeasonTaskQuickCostResp, SeasonWeekUnlock } from '@game/common/proto';

/** The tabs of the season's centre. */
export enum SeasonOneActEnum {
  SEASON_ZHANLIN,
  SEASON_RANK,
  SEASON_EXCHANGE,
  SEASON_GIFT,
  SEASON_CHALLENGE,
  /** The three-kingdoms adventure. */
  SEASON_SGQY,
  /** The camps' merit war. */
  SEASON_ZHSG,
  /** The camps' melee. */
  SEASON_SGLD,
  /** The plum tree. */
  SEASON_WMZK,
}

/** The lists of tasks. */
export enum SeasonChallengeType {
  DAY,
  WEEK,
  SEASON,
}

export enum SeasonChallengeTaskState {
  GET = ClaimStatus.CLAIMABLE,
  UN_GET = ClaimStatus.UNFINISHED,
  ALREADY_GET = ClaimStatus.CLAIMED,
}

export { SeasonChallengeWeekTaskState } from '@game/common/data/seasonCentre';

export { SeasonPlumState } from '@game/common/data/seasonPlays';

/** `LOGIN_GAMEROOM_TIMES` counts the season's plays that were opened since the login. */
const session = sessionState(() => ({ SEASON_OPEN_TIME: '', LOGIN_GAMEROOM_TIMES: 0 }));

export const SeasonActConfig = {
  SEASON_ZHANLING_VIP,
  ...viewsIn('fish/Season/season_1/subview', {
    SEASON_ZHANLING_LEVEL: { file: 'season_ZhanLing_Level', name: 'SEASON_1_ZHANLING_LEVEL' },
    SEASON_CHALLENGE_FINISH: typed<SeasonTaskQuickCostResp>('season_Challenge_Finish'),
    SEASON_CHALLENGE_LOCK: typed<SeasonWeekUnlock>('season_Challenge_Lock'),
    SEASON_ZHANGLING_UPLV: typed<PushZhanLingLevelUp | undefined>({
      file: 'season_ZhanLing_UpLvView',
      name: 'season_ZhanLing_UpLvView',
      isBanner: true,
      stacks: true,
    }),
  }),
  ...viewsIn('fish/Season/season_1', {
    SEASON_NEW_TASK: { file: 'season_New_Task', name: 'season_New_Task' },
    SEASON_USE_PROP_TIPS: 'seasonPropUseTips',
  }),

  /** The red-point keys of the whole centre, its pass and its tasks. */
  ACTIVITY_CODE: 'Season',
  SEASON_ZHANLING_RP: 'ACT_4080',
  SEASON_CHALLENGE_RP: 'ACT_4082',

  /** By season: the wing that the exchange shop shows first. */
  SEASON_EXCHANGE_CONFIG: {
    1006: { title: 'fish/Season/season_1006/wingName', wingID: 22 },
    6: { title: 'fish/Season/season_6/image/wingName', wingID: 29 },
  } as Partial<Record<number, { title: string; wingID: number }>>,

  /** When the running season ends, as its last page said, or else the hall. */
  get SEASON_OPEN_TIME(): string {
    return session.SEASON_OPEN_TIME || (GameUtil.globalDataInfo.seasonResp?.end ?? '');
  },
  set SEASON_OPEN_TIME(end: string) {
    session.SEASON_OPEN_TIME = end;
  },
  get LOGIN_GAMEROOM_TIMES(): number {
    return session.LOGIN_GAMEROOM_TIMES;
  },
  set LOGIN_GAMEROOM_TIMES(times: number) {
    session.LOGIN_GAMEROOM_TIMES = times;
  },
  get getSeasonWeekLength(): number {
    return weeksOf(GameUtil.globalDataInfo.seasonResp?.seasonId ?? 0);
  },
};

/** The pass level that was seen last, and whether it was taken from a page since the pass was shown. */
export const SeasonActValue = sessionState(() => ({ currentLevel: 0, isInitCurrentLv: false }));

export const SeasonOneEvent = {
  SEASON_ACT_REDPOINT_CHANGE: 'season_act_redpoint_change',
  QUICK_FINISH_CHALLENGE: 'quick_finish_challenge',
  /** Says whether the tasks show a list below their page, from which the centre's close button leads back. */
  BACK_SEASON_CHALLENGE: 'back_season_challenge',
  REQUEST_SEASON_CHALLENGE: 'request_season_challenge',
  ZHANLING_LEVEL_UP: 'zhanling_level_up',
  CHANGE_ACT_PAGE: 'change_act_page',
  /** With true, the backpack has changed too. */
  UPDATE_ASSETS: 'update_assets',
} as const;

/** A claim that brings one of these invites the player into the season's rooms. */
export const SeasonUsePropList = [props.HORN.id, props.DRUM.id];

/** By tab: the red-point key that its first click settles. */
export const Activity406RedType = ['ACT_406:rp0', 'ACT_406:rp1', 'ACT_406:rp2', 'ACT_406:rp3', 'ACT_406:rp4'];

/** These red points are on while any part of the season has something to claim. */
export const SeasonRedPointNameConfig = ['Season', 'SeasonHallRpMax', 'SeasonHallRpMin'];

declare module '@game/engine' {
  interface GlobalEvents {
    [SeasonOneEvent.SEASON_ACT_REDPOINT_CHANGE]: [dot: { type: SeasonOneActEnum; state: boolean }];
    [SeasonOneEvent.QUICK_FINISH_CHALLENGE]: [option: number];
    [SeasonOneEvent.BACK_SEASON_CHALLENGE]: [isBelow: boolean];
    [SeasonOneEvent.REQUEST_SEASON_CHALLENGE]: [page?: SeasonChallengeType];
    [SeasonOneEvent.ZHANLING_LEVEL_UP]: [PushZhanLingLevelUp];
    [SeasonOneEvent.CHANGE_ACT_PAGE]: [tab: SeasonOneActEnum];
    [SeasonOneEvent.UPDATE_ASSETS]: [withBackpack?: boolean];
  }
}
