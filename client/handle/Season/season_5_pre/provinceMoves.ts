import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

/** What a player can do about a province. */
export enum WarMove {
  ATTACK = 1,
  PUSH_BACK,
  BUILD_WALL,
  ORDER,
}

export const moveRequest = (opt: WarMove, placeId: number, times = 1, params = 0) =>
  request(
    CmdCode.SEASON_JZFYQ_OPT,
    buildProto.SeasonJiuZhouOptRs,
    buildProto.SeasonJiuZhouOptReq,
    { opt, params, placeId, times },
    { isOwn: reply => reply.opt === opt, onGameChannel: true },
  );
