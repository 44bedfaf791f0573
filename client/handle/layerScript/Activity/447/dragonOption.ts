import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { Activity447Config } from './Activity447Data';

/** Tell that a player may have more than before. The event's own packs have a command of their own. */
export const PURCHASES = [
  CmdCode.TICKET_MALL_EXCHANGE,
  CmdCode.GAMEPAYOK,
  CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD,
  CmdCode.DRAGON_BUY_LIBAO,
];

/** Asks for one of the `OPTID447`. */
export const dragonOption = (opt: number, params = 0) =>
  request(
    CmdCode.DRAGON_OPT,
    buildProto.DragonNewYearOptRes,
    buildProto.DragonNewYearOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );

/** Opens the view of a play by its type, which counts from 1. */
export function openPlay(type: number): void {
  const view = Object.values(Activity447Config.SubView.PlayerMethod)[type - 1];
  if (view) open(view);
}
