/*
 * Builds the claim request that the festival's sign and task pages share, told apart by i1.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export { Claim } from '@game/common/data/activity448';

export const commonAward = (i1: number, i2 = 0) =>
  request(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmGetAwardsResp, buildProto.CmTwoIntParamReq, { i1, i2 });
