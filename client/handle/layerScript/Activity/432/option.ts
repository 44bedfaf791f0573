/*
 * Sends an operation of the event with its one number, and takes as its answer only a reply that
 * repeats the same opt.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export { Option } from '@game/common/data/activity432';

export const option = (opt: number, params: number) =>
  request(
    CmdCode.LFT_OPT,
    buildProto.LeFanTianOptRes,
    buildProto.LeFanTianOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
