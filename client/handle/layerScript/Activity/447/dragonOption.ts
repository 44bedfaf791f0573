import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { Activity447Config } from './Activity447Data';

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
