import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

/** Signing has the options 1 to 3. */
export const Option = { CLAIM_PASS: 4, CLAIM_TASK: 5, EXCHANGE: 6 };

export const option = (opt: number, params = 0) =>
  request(
    CmdCode.DDDZZ_OPT,
    buildProto.DddzzOptRes,
    buildProto.DddzzOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
