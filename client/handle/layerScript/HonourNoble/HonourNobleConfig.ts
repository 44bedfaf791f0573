/*
 * Holds what the noble pages share: the tab numbers, the request and reply type behind each tab,
 * the popups with their data types, and the session's state. Claims and exchanges all travel under
 * the one command NOBLE_OPT, so option takes a reply as its own only if it repeats the same opt.
 * The declaration at the end types the argument of the red point event.
 */
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { request } from '@game/client/util/Components/turn/request';
import { sessionState } from '@game/client/util/sessionState';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { NobleOpt } from '@game/common/data/nobles';
import { buildProto, CmdCode, type NobleLevelPrivilege, type NobleWelfarePageRes } from '@game/common/proto';

/**
 * Counted from 0 in this order. The numbers key HonourNobleSubMsgMap and are what HonourNobleMain
 * gives to changeView, so a member put in the middle shifts those after it.
 */
export enum HonourNobleSubViewEnum {
  WELFARE,
  GIFT,
  MEDAL_EX,
  SCORE_EX,
}

/**
 * The exchange tabs have LOCAL_PAGE in place of a command, because HonourNobleEx sends its own
 * page request with the shelf it wants.
 */
export const HonourNobleSubMsgMap = {
  [HonourNobleSubViewEnum.WELFARE]: { cmdCode: CmdCode.NOBLE_WELFARE_PAGE, resp: buildProto.NobleWelfarePageRes },
  [HonourNobleSubViewEnum.GIFT]: { cmdCode: CmdCode.NOBLE_LIBAO_PAGE_NEW, resp: buildProto.NobleLibaoPageRes },
  [HonourNobleSubViewEnum.MEDAL_EX]: { cmdCode: LOCAL_PAGE, resp: buildProto.NobleExchangePageRes },
  [HonourNobleSubViewEnum.SCORE_EX]: { cmdCode: LOCAL_PAGE, resp: buildProto.NobleExchangePageRes },
};

/**
 * DESC and RULE share one name and differ in file and data type.
 */
export const HonourNobleConfig = {
  SubView: viewsIn('fish/HonourNoble', {
    CARD: typed<NobleWelfarePageRes>({ name: 'NOBLE_CARD', file: 'nobleCard' }),
    DESC: typed<{ data: readonly NobleLevelPrivilege[] }>({ name: 'NOBLE_DESC', file: 'nobleDesc' }),
    RULE: typed<string>({ name: 'NOBLE_DESC', file: 'nobleRule' }),
    GAME_NOTIFY: { name: 'NOBLE_GAME_NOTIFY', file: 'noble_online_game' },
    ROOM_NOTIFY: { name: 'NOBLE_ROOM_NOTIFY', file: 'noble_online_room' },
  }),
  fontConfig: {
    CARD: { descColor: '#ffef98', descSize: 36, paramColor: '#ffff00', paramSize: 36 },
    WELFARE: { descColor: '#7B2C11', descSize: 36, paramColor: '#F5007F', paramSize: 36 },
  },
  Event: { NOBLE_RP: 'noble_redpoint' } as const,
  Value: sessionState(() => ({
    /** The welfare page has already offered the rank cards. */
    cardPopState: false,
  })),
};

/** A claim or an exchange of the noble centre. */
export const option = (opt: NobleOpt, param?: number) =>
  request(
    CmdCode.NOBLE_OPT,
    buildProto.NobleOptRes,
    buildProto.NobleOptReq,
    { opt, param },
    { isOwn: reply => reply.opt === opt },
  );

declare module '@game/engine' {
  interface GlobalEvents {
    noble_redpoint: [isRed: boolean];
  }
}
