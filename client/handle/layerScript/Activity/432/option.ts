import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

export const Option = { GO_TYPE: 1, START: 2, SIGN: 3, TASK: 4, DRAW: 5 };

export const option = (opt: number, params: number) =>
  request(
    CmdCode.LFT_OPT,
    buildProto.LeFanTianOptRes,
    buildProto.LeFanTianOptReq,
    { opt, params },
    { isOwn: reply => reply.opt === opt },
  );
