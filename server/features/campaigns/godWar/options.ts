/*
 * Lets several features listen to one command, each getting only the requests with its own `opt`.
 * The reply repeats the option and adds the answer's fields; an answer that returns nothing still
 * sends the bare option.
 */
import { type GodWarOpt } from '@game/common/data/godWar';
import { buildProto, CmdCode, type Draft, type GodFightOptRequest, type GodFightOptResponse } from '@game/common/proto';
import type { Kit } from '../../../feature';
import type { Seat } from '../../../room/Seat';

/** Answers one of the options that share `GOD_FIGHT_OPT`. */
export function onOption(
  { onSeat }: Kit,
  option: GodWarOpt,
  answer: (seat: Seat, request: GodFightOptRequest) => Draft<GodFightOptResponse> | void,
): void {
  onSeat(
    CmdCode.GOD_FIGHT_OPT,
    {
      request: buildProto.GodFightOptRequest,
      reply: buildProto.GodFightOptResponse,
      only: ({ opt }) => opt === option,
    },
    ({ seat, request, reply }) => reply({ opt: option, ...answer(seat, request) }),
  );
}
