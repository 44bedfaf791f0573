import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

/** What a `GOD_FIGHT_OPT` asks for. */
export enum GodWarOpt {
  ATTACK = 1,
  DEFEND,
  RECORDS,
  OFFICE_AWARD,
  TASK_AWARD,
  RAISE_TOKEN,
}

export const option = (opt: GodWarOpt) =>
  request(
    CmdCode.GOD_FIGHT_OPT,
    buildProto.GodFightOptResponse,
    buildProto.GodFightOptRequest,
    { opt },
    { isOwn: reply => reply.opt === opt, onGameChannel: true },
  );
