import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export const NullOption = { HELP: 1, CLAIM_PASS: 2 };
export const ParamOption = { DRAW: 1, CLAIM_TASK: 2, SIGN: 3, RECHARGE: 4, STACK_CAKE: 5 };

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
