/*
 * Builds the request for a turn of activity 426; a reply counts as its answer only if it repeats
 * the same `opt`.
 */
import { request } from '@game/client/util/Components/turn/request';
import { Option } from '@game/common/data/activity426';
import { buildProto, CmdCode } from '@game/common/proto';

export const option = (opt: Option, params?: number) =>
  request(
    CmdCode.RETENTION_OPT,
    buildProto.RetentionOptRes,
    buildProto.RetentionOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
