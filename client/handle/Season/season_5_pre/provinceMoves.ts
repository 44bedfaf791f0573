/*
 * Builds a move in the province war without sending it; a reply belongs to it when it names the
 * same kind of move.
 */
import { request } from '@game/client/util/Components/turn/request';
import { type WarMove } from '@game/common/data/provinces';
import { buildProto, CmdCode } from '@game/common/proto';

export const moveRequest = (opt: WarMove, placeId: number, times = 1, params = 0) =>
  request(
    CmdCode.SEASON_JZFYQ_OPT,
    buildProto.SeasonJiuZhouOptRs,
    buildProto.SeasonJiuZhouOptReq,
    { opt, params, placeId, times },
    { isOwn: reply => reply.opt === opt, onGameChannel: true },
  );
