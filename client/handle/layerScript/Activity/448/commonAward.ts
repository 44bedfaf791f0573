import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export const Claim = { SIGN: 1, TASK: 2, PASS: 3 };

export const commonAward = (i1: number, i2 = 0) =>
  request(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmGetAwardsResp, buildProto.CmTwoIntParamReq, { i1, i2 });
