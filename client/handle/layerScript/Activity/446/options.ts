/*
 * Builds the two requests by which event 446 sends its actions: one with an option type alone, one
 * with parameters as well. An answer belongs to a request when it repeats the option type.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export { NullOption, ParamOption } from '@game/common/data/activity446';

export const nullOption = (optType: number) =>
  request(
    CmdCode.KHZNQ_NULL_OPT_REQ,
    buildProto.CmGetAwardsResp,
    buildProto.KhznqNullOptReq,
    { optType },
    { isOwn: ({ i1 }) => i1 === optType },
  );

export const paramOption = (optType: number, p1: number, p2?: number) =>
  request(
    CmdCode.KHZNQ_PARAM_OPT_REQ,
    buildProto.TwoIntAwards,
    buildProto.KhznqParamOptReq,
    { optType, p1, p2 },
    { isOwn: ({ type }) => type === optType },
  );
