/*
 * Sends one numbered operation with its parameter, 0 unless given, and counts as its own the reply
 * with the same opt.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export { Option } from '@game/common/data/activity445';

export const option = (opt: number, params = 0) =>
  request(
    CmdCode.DDDZZ_OPT,
    buildProto.DddzzOptRes,
    buildProto.DddzzOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
