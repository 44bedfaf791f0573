import { buildProto, CmdCode, type Draft, type GodFightOptRequest, type GodFightOptResponse } from '@game/common/proto';
import type { Kit } from '../../../feature';
import type { Seat } from '../../../room/Seat';

/** What `GOD_FIGHT_OPT` does, by its code. */
export const Opt = { ATTACK: 1, DEFEND: 2, RECORDS: 3, OFFICE_AWARD: 4, TASK_AWARD: 5, RAISE_TOKEN: 6 } as const;

/** Answers one of the codes. */
export function onOption(
  { onSeat }: Kit,
  code: number,
  answer: (seat: Seat, request: GodFightOptRequest) => Draft<GodFightOptResponse> | void,
): void {
  onSeat(
    CmdCode.GOD_FIGHT_OPT,
    {
      request: buildProto.GodFightOptRequest,
      reply: buildProto.GodFightOptResponse,
      only: ({ opt }) => opt === code,
    },
    ({ seat, request, reply }) => reply({ opt: code, ...answer(seat, request) }),
  );
}
