/*
 * Builds the request for one option of the shared GOD_FIGHT_OPT command; isOwn picks the reply
 * that echoes the same opt.
 */
import { request } from '@game/client/util/Components/turn/request';
import { type GodWarOpt } from '@game/common/data/godWar';
import { buildProto, CmdCode } from '@game/common/proto';

export const option = (opt: GodWarOpt) =>
  request(
    CmdCode.GOD_FIGHT_OPT,
    buildProto.GodFightOptResponse,
    buildProto.GodFightOptRequest,
    { opt },
    { isOwn: reply => reply.opt === opt, onGameChannel: true },
  );
