/*
 * Holds what the pages of event 433 share: which command and reply type belong to each tab, the
 * event's names, and the request behind its operations. A page looks up its entry by tab and sends
 * its turns through option. Tabs are changed by a global event that carries the tab's number.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { request } from '@game/client/util/Components/turn/request';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { Option } from '@game/common/data/activity433';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Node } from '@game/engine';

/**
 * The values run from 0 to 5 and travel as the number in CHANGE_VIEW, so a tab inserted in the
 * middle shifts those after it.
 */
export enum Activity433ViewEnum {
  SIGN,
  LOTTLY,
  TASK,
  GIFT,
  EXCHANGE,
  RANK,
}

export const Activity433SubMsgMap = {
  [Activity433ViewEnum.SIGN]: { cmdCode: CmdCode.MY_SHOP_SIGN_PAGE, resp: buildProto.MyShopDayWelfarePageRes },
  [Activity433ViewEnum.LOTTLY]: { cmdCode: CmdCode.MY_SHOP_SHOP_PAGE, resp: buildProto.MyShopShopPageRes },
  [Activity433ViewEnum.TASK]: { cmdCode: CmdCode.MY_SHOP_TASK_PAGE, resp: buildProto.MyShopTaskPageRes },
  [Activity433ViewEnum.GIFT]: { cmdCode: CmdCode.MY_SHOP_LIBAO_PAGE, resp: buildProto.LibaoPage },
  [Activity433ViewEnum.EXCHANGE]: { cmdCode: CmdCode.MY_SHOP_EXCHANGE_PAGE, resp: buildProto.MyShopExchangePageRes },
  [Activity433ViewEnum.RANK]: { cmdCode: CmdCode.MY_SHOP_RANK_PAGE, resp: buildProto.ActRankPage },
};

export const Activity433Config = {
  ACTIVITY_CODE: 433,
  HALL_RP: 'ACT_433',
  CHANGE_VIEW: 'change_433_view',
  SubView: viewsIn('fish/activity/433', {
    RULE: typed<string>({ name: 'act433Rule', file: 'rule' }),
  }),
  OPT: Option,
} as const;

/**
 * The computed key needs a literal type, which the "as const" on the config provides.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [Activity433Config.CHANGE_VIEW]: [tab: number];
  }
}

/**
 * Sign-in, draws, boxes, tasks and wings share this command, so a reply counts as the answer only
 * if it repeats opt.
 */
export const option = (opt: number, params: number) =>
  request(
    CmdCode.MY_SHOP_OPT,
    buildProto.MyShopOptRes,
    buildProto.MyShopOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt, awardsOf: reply => reply.award },
  );

/** Says something on the page, and leaves it free to be touched. */
export function hint(page: Node, text: string, y = 200): void {
  void ResourceLoadUtil.openTipsSml(text, { time: 2, isShielding: false, addNode: page, pos: { x: 0, y } });
}
