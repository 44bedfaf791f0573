/*
 * Holds what the pages of activity 412 share: the hub's entries, the request and reply type behind
 * each entry, the pictures of the dumplings, and the events that link pages with their pop-ups. A
 * page looks up its own message by its enum entry, and the hub takes the whole map.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { props } from '@game/common/props/activity412';
import { buildProto, CmdCode } from '@game/common/proto';

/** The entries of the hub. */
export enum Activity412ViewEnum {
  /**
   * The order gives the values 0 to 6. They key the map below and travel as the page number of
   * `JUMP_PAGE`, so a new entry in the middle shifts those after it.
   */
  SIGN,
  MAKE,
  EXCHANGE,
  TASK,
  GIFT,
  /** The fireworks. */
  SHENGSHI,
  RANK,
}

/**
 * `satisfies` checks each entry against `PageReply` yet keeps the exact reply type per key, from
 * which the pages gain their typing.
 */
export const Activity412SubMsgMap = {
  [Activity412ViewEnum.SIGN]: { cmdCode: CmdCode.XQYYNYX_SIGN_PAGE, resp: buildProto.YuanXiaoSignPage },
  [Activity412ViewEnum.MAKE]: { cmdCode: CmdCode.XQYYNYX_MAKE_PAGE, resp: buildProto.MakeYuanXiaoPage },
  [Activity412ViewEnum.EXCHANGE]: { cmdCode: CmdCode.XQYYNYX_EXCHANGE_PAGE, resp: buildProto.ExchangeYuanXiaoPage },
  [Activity412ViewEnum.TASK]: { cmdCode: CmdCode.XQYYNYX_TASK_PAGE, resp: buildProto.YuanXiaoTaskPage },
  [Activity412ViewEnum.GIFT]: { cmdCode: CmdCode.XQYYNYX_LIBAO_PAGE, resp: buildProto.YuanXiaoLibaoPage },
  [Activity412ViewEnum.SHENGSHI]: { cmdCode: CmdCode.XQYYNYX_FIRE_PAGE, resp: buildProto.FireYuanXiaoPage },
  [Activity412ViewEnum.RANK]: { cmdCode: CmdCode.XQYYNYX_RANK_PAGE, resp: buildProto.YuanXiaoRankPage },
} satisfies Record<number, PageReply>;

const dumpling = (picture: string, name: string) => ({ url: `fish/activity/412/image/${picture}`, name });

export const Activity412Config = {
  ACTIVITY_CODE: 412,
  /** The picture of each dumpling's name, and the name, by prop id. */
  YuanXiaoPropConfig: {
    [props.RICE_DUMPLING.id]: dumpling('yx_zm', '糯米元宵'),
    [props.BEAN_DUMPLING.id]: dumpling('yx_5', '绿沙元宵'),
    [props.PUMPKIN_DUMPLING.id]: dumpling('yx_3', '南瓜元宵'),
    [props.YAM_DUMPLING.id]: dumpling('yx_4', '紫薯元宵'),
    [props.JUJUBE_DUMPLING.id]: dumpling('yx_hz', '红枣元宵'),
  } as Partial<Record<number, { url: string; name: string }>>,
  event: {
    /** A row of the material chooser was confirmed. */
    SELECT_RES: 'select_res',
    /** The player wants that many dumplings. */
    CHOOSE_COUNT: 'choose_count',
    /** Presses an entry of the hub. */
    JUMP_PAGE: 'yuanxiao_jump_page',
  },
} as const;

/**
 * Ties each event name to its arguments at compile time. The computed keys need the literal types
 * that `as const` gives above.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity412Config.event.SELECT_RES]: [row: number];
    [Activity412Config.event.CHOOSE_COUNT]: [count: number];
    [Activity412Config.event.JUMP_PAGE]: [page: number];
  }
}
