/*
 * Ties each tab to the command that asks for its page and to the message type of the reply, and
 * gives lookups into the table of places. The hub and the tab pages read the same map, so a tab's
 * enum value is its number everywhere.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { buildProto, CmdCode } from '@game/common/proto';
import { CITIES, type City, NOWHERE } from './cities';
import { subViews } from './subViews';

export enum Activity432ViewEnum {
  SIGN,
  TOUR,
  LOTTLY,
  TASK,
  GIFT,
  RANK,
}

/**
 * The tour has no command here because its component sends its own request.
 */
export const Activity432SubMsgMap = {
  [Activity432ViewEnum.SIGN]: { cmdCode: CmdCode.LFT_SIGN_PAGE, resp: buildProto.SignPage },
  [Activity432ViewEnum.TOUR]: { cmdCode: LOCAL_PAGE, resp: buildProto.LeFanTianCityPageRes },
  [Activity432ViewEnum.LOTTLY]: { cmdCode: CmdCode.LFT_DRAW_PAGE, resp: buildProto.LeFanTianDrawPageRes },
  [Activity432ViewEnum.TASK]: { cmdCode: CmdCode.LFT_HY_TASK_PAGE, resp: buildProto.LeFanTianHYTaskPageRes },
  [Activity432ViewEnum.GIFT]: { cmdCode: CmdCode.LFT_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [Activity432ViewEnum.RANK]: { cmdCode: CmdCode.LFT_RANK_PAGE, resp: buildProto.ActRankPage },
};

export const Activity432Config = {
  ACTIVITY_CODE: 432,
  HALL_RP: 'ACT_432',
  SubView: subViews,
  Event: { CHANGE_VIEW: 'change_view' },
  /** What is no place has the id -1 and no names. */
  getCityInfoByID: (id: number): City => ({ ...(CITIES[id - 1] ?? NOWHERE) }),
  // The array is a copy, but its entries are those of CITIES.
  getTotalCityInfo: (): City[] => [...CITIES],
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [Activity432Config.Event.CHANGE_VIEW]: [tab: number];
  }
}
