import { type Request, request } from '@game/client/util/Components/turn/request';
import { buildProto, type CodeAndMessageResp } from '@game/common/proto';

/** Claiming, giving up and resetting are asked and answered alike. */
export const wishRequest = (cmd: number, wishType: number): Request<CodeAndMessageResp> =>
  request(cmd, buildProto.CodeAndMessageResp, buildProto.UserWishReq, { wishType });
