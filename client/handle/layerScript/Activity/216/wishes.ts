import { type Request, request } from '@game/client/util/Components/turn/request';
import { buildProto, type CodeAndMessageResp } from '@game/common/proto';

/** The `code` of a reply that has done what was asked. */
export const DONE = 1;

/** Claiming, giving up and resetting are asked and answered alike. */
export const wishRequest = (cmd: number, wishType: number): Request<CodeAndMessageResp> =>
  request(cmd, buildProto.CodeAndMessageResp, buildProto.UserWishReq, { wishType });
