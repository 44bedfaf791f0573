/*
 * Holds what the tabs of activity 445 share: their numbers, the page command and reply type of
 * each, the states of an egg, the sub-views and the names of the events. Pages pick their entry
 * from the map by tab number, and the same number travels with the event that changes the tab. The
 * declaration at the end gives both events typed payloads.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { type Act445DiyEnum, CANNON_PARTS } from '@game/common/data/cannonParts';
import { type Award, buildProto, CmdCode } from '@game/common/proto';

export { Act445DiyEnum } from '@game/common/data/cannonParts';

export enum Activity445ViewEnum {
  SIGN,
  ZHANLING,
  TASK,
  LADDER,
  GIFT,
  EXCHANGE,
  MAKE,
  RANK,
}

/**
 * A page gets its command and its decoder from the same entry, so the two can't drift apart.
 * `MAKE` has -1 and null, as that tab loads no page of its own.
 */
export const Activity445SubMsgMap = {
  [Activity445ViewEnum.SIGN]: { cmdCode: CmdCode.DDDZZ_SIGN_PAGE, resp: buildProto.DddzzSignPageRes },
  [Activity445ViewEnum.ZHANLING]: { cmdCode: CmdCode.DDDZZ_TOKEN_PAGE, resp: buildProto.CmTxz2Info },
  [Activity445ViewEnum.TASK]: { cmdCode: CmdCode.DDDZZ_TASK_PAGE, resp: buildProto.DddzzTaskPageRes },
  [Activity445ViewEnum.LADDER]: { cmdCode: CmdCode.DDDZZ_FLOOR_PAGE, resp: buildProto.DddzzFloorPageRes },
  [Activity445ViewEnum.GIFT]: { cmdCode: CmdCode.DDDZZ_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [Activity445ViewEnum.EXCHANGE]: { cmdCode: CmdCode.DDDZZ_EXCHANGE_PAGE, resp: buildProto.DddzzExchangePageRes },
  [Activity445ViewEnum.MAKE]: { cmdCode: -1, resp: null },
  [Activity445ViewEnum.RANK]: { cmdCode: CmdCode.DDDZZ_RANK_PAGE, resp: buildProto.ActRankPage },
};

/**
 * The numbers index the clips in `Act445EggControl`, so a new state needs its clip at the same
 * place.
 */
export enum Act445EggStateEnum {
  DRAK,
  BRIGHT,
  BREAK,
  DARK_BRIGHT,
}

const resoursePath = 'fish/activity/445/image/';

export const Activity445Config = {
  SubView: viewsIn('fish/activity/445', {
    Rule: typed<string>({ name: 'Activity_445_rule', file: 'Act445Rule' }),
    TOKEN_GIFT: typed<readonly (readonly Award[])[]>({ name: 'Activity_445_token_gift', file: 'Act445TokenGift' }),
    LADDER_TIPS: typed<{ awards: readonly Award[]; tipStr: string } | undefined>({
      name: 'Activity_445_ladder_tips',
      file: 'Act445UpLadderTips',
    }),
    SIGN_TIPS: { name: 'Activity_445_sign_tips', file: 'Act445SignTips' },
  }),
  Event: { CHANGE_VIEW: 'act445_changeView', SET_MASK: 'act445_mask' },
  Prop: { icon: `${resoursePath}key_icon`, name: '金钥匙' },
  ACT_RP_CODE: 'ACT_445',
  resoursePath,

  /** `id` and `cannonID` are -1 unless the part is of that kind. */
  getDiyInfo(kind: Act445DiyEnum, id: number) {
    // Ids count from 1: id 1 is the part at index 0. An id of 0 or one past the end finds nothing
    // and gets the same blank answer as a part of another kind.
    const part = CANNON_PARTS[id - 1];
    if (part?.kind !== kind) return { id: -1, name: '', iconPath: '', namePath: '', cannonID: -1 };
    return { id, name: part.name, iconPath: resoursePath + part.icon, namePath: '', cannonID: part.cannonID };
  },
} as const;

/**
 * The computed keys need the literal types of the event names, which `as const` above keeps.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity445Config.Event.CHANGE_VIEW]: [tab: number];
    [Activity445Config.Event.SET_MASK]: [isShown: boolean];
  }
}
