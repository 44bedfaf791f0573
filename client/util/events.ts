import type * as Proto from '@game/common/proto';
import type { ConstantVals } from './ConstantVals';

/** An activity's red point has changed. Types and group ids arrive as numbers or as texts. */
export interface RedPointChange {
  type: number | string;
  rp: boolean;
}

/** A step of the new-player guide (`desc`, `taskID`) or of a module guide (`tipStr`, `propGuideInfo`). */
export interface GuideStep {
  guideID: number;
  desc?: string;
  taskID?: number | null;
  bGameTask?: boolean;
  tipStr?: string;
  propGuideInfo?: Proto.Newbie2PropGuide;
}

declare module '@game/engine' {
  interface GlobalEvents {
    RECONNECT_RUN: [count: number, fromClose?: boolean];
    SERVER_ERROR: [Proto.ErrorMsg];
    UPDATEMATHLISTVIEWINFO: [{ score: number; greenDiamond: number; card: number }];
    NOTIFY_BOSSPLAYREFRESH: [Proto.KuangHuanRoomInfoResp];
    SEASON_NOTIFYROOMREFRESHINFO: [Proto.SeasonRoomInfoResp];
    [ConstantVals.SEASON_ACT_SCOREUPDATE]: [score: number | string];

    // Activity icons and red points, in the hall and in the room
    [ConstantVals.ACTIVITYICON_TIMEDOWN]: [type: number];
    OPENACTIVITYBYTYPE: [type: number];
    CHANGEACTRP: [RedPointChange];
    SENDACTIVITYRP: [{ rp: boolean }];
    HALLMALLREDPACKFLAGEVENT: [{ visible: boolean }];
    NOTIFY_REDPOINTREFRESH: [key: string, isOn: boolean];

    // Guides
    HALLGUIDETYPE: [GuideStep];
    MODULEGUIDEEVENT: [GuideStep];
    GETSJLQGUIDE: [GuideStep];
    JUMP_MODULEGUIDE: [skip: boolean];
  }
}
