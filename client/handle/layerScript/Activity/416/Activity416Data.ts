/*
 * Holds what the pages of event 416 share: the tabs and the message behind each one, the sub-views
 * with their data types, and the calls to the server. Activity416ViewEnum ties these together, as
 * its values key the message map and match the numbers in the red point keys. Claims, picks and
 * exchanges all go through option, whose result a page hands on to be played as a turn.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import {
  buildProto,
  CmdCode,
  type YuRenJieAwardShow,
  type YuRenJieClownAward,
  type YuRenJieClownPageRes,
} from '@game/common/proto';

export { Option } from '@game/common/data/activity416';

/**
 * The values count from 0 in tab order. A new tab also needs an entry in Activity416SubMsgMap and
 * a greater length in Activity416RedType.
 */
export enum Activity416ViewEnum {
  SIGN,
  TASK,
  GUESS,
  MAGIC,
  JOKER,
  GIFT,
  RANK,
}

/**
 * MAGIC and JOKER carry LOCAL_PAGE in place of a server command, and so have no reply type.
 */
export const Activity416SubMsgMap = {
  [Activity416ViewEnum.SIGN]: { cmdCode: CmdCode.YRJ_SIGN_PAGE, resp: buildProto.YuRenJieSignPageRes },
  [Activity416ViewEnum.TASK]: { cmdCode: CmdCode.YRJ_TASK_PAGE, resp: buildProto.YuRenJieTaskPageRes },
  [Activity416ViewEnum.GUESS]: { cmdCode: CmdCode.YRJ_CLOWN_PAGE, resp: buildProto.YuRenJieClownPageRes },
  [Activity416ViewEnum.MAGIC]: { cmdCode: LOCAL_PAGE },
  [Activity416ViewEnum.JOKER]: { cmdCode: LOCAL_PAGE },
  [Activity416ViewEnum.GIFT]: { cmdCode: CmdCode.YRJ_LIBAO_PAGE, resp: buildProto.YuRenJieLibaoPageRes },
  [Activity416ViewEnum.RANK]: { cmdCode: CmdCode.YRJ_RANK_PAGE, resp: buildProto.ActRankPage },
};

export const Activity416SubViewConfig = viewsIn('fish/activity/416/subView', {
  CHIP_EXCHANGE: typed<YuRenJieClownPageRes>({ name: 'ACTIVITY_416_CHIP', file: 'JokerChipExchange' }),
  JOKER_SELECT: typed<readonly YuRenJieClownAward[]>({ name: 'ACTIVITY_416_SELECT', file: 'JokerSelect' }),
  JOKER_RULE: typed<string>({ name: 'ACTIVITY_416_RULE', file: 'JokerRule' }),
  JOKER_PROB: typed<readonly YuRenJieAwardShow[]>({ name: 'ACTIVITY_416_PROB', file: 'JokerProb' }),
  JOKER_PREVIEW: typed<readonly YuRenJieAwardShow[]>({ name: 'ACTIVITY_416_PREVIEW', file: 'JokerPreview' }),
});

export const Activity416Config = {
  ACTIVITY_CODE: 416,
  /** The colours of a tab's title. */
  SELECT_COLOR: '#C42500',
  UNSELECT_COLOR: '#7F0452',
  /** Any page may emit it to turn the hub to a tab. */
  CHANGE_VIEW: 'change_416_view',

  // It only sends the request and returns nothing, so a caller can't wait here for the page.
  requestPageDataByType(type: number): void {
    const body = buildProto.YuRenJieDrawPageReq.encode({ type });
    WebSocketUtil.sendLoginMsg(CmdCode.YRJ_DRAW_PAGE, body);
  },
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    /**
     * The config's "as const" keeps this name a literal type, which a computed key in an interface
     * must have.
     */
    [Activity416Config.CHANGE_VIEW]: [tab: Activity416ViewEnum];
  }
}

/** The keys of the tabs' red points. */
export const Activity416RedType = Array.from({ length: 7 }, (_, tab) => `ACT_416:rp${tab}`);

/**
 * What params means hangs on opt: a day for SIGN, a task's id for TASK, a card's number for PICK
 * and a piece's id for EXCHANGE.
 */
export const option = (opt: number, params: number) =>
  request(CmdCode.YRJ_OPT, buildProto.YuRenJieOptRes, buildProto.YuRenJieOptReq, { opt, params });

/** The event's own sounds, by their names. */
export const playSound = (name: string): void => MusicManger.playEffectAt(`fish/activity/416/${name}`);
