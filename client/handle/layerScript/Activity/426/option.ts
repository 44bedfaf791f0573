import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export enum Option {
  CLAIM_DAY = 1,
  BUY_SUPER,
  CLAIM_TASK,
  EXCHANGE,
}

export const option = (opt: Option, params?: number) =>
  request(
    CmdCode.RETENTION_OPT,
    buildProto.RetentionOptRes,
    buildProto.RetentionOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
