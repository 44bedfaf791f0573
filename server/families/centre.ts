import { Allow } from '@game/common/data/centre';
import type { Award } from '@game/common/data/props';
import { buildProto, CmdCode, type Draft, type LoginServerQueryDaliyActivityResp } from '@game/common/proto';
import type { LoginServerExecuteActivityReq } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Activity } from '../calendar/Occasion';
import type { Kit } from '../feature';
import { ClaimStatus } from './claims';

/** The centre's `allow` for each status of a goal. */
export const ALLOW_BY_STATUS = {
  [ClaimStatus.CLAIMABLE]: Allow.CLAIMABLE,
  [ClaimStatus.UNFINISHED]: Allow.UNREACHED,
  [ClaimStatus.CLAIMED]: Allow.CLAIMED,
};

export const goodsOf = (awards: readonly Award[]) => ({ item: awards.map(({ id, count }) => ({ itemId: id, count })) });

/** Adds to the answer that the activity centre gets about an activity. */
export function answerQuery(
  kit: Kit,
  event: Activity,
  fields: (player: Player) => Draft<LoginServerQueryDaliyActivityResp>,
): void {
  kit.during(event).onPlayer(
    CmdCode.LOGIN_SERVER_ACTIVITY_QUERY,
    {
      request: buildProto.LoginServerQueryDaliyActivityReq,
      reply: buildProto.LoginServerQueryDaliyActivityResp,
      only: event.isMeant,
    },
    ({ player, reply }) => reply({ ...event.page(player), ...fields(player) }),
  );
}

/** The page takes any answer for a success and credits what it has listed, so `execute` pays just that or refuses. */
export function answerClaims(
  kit: Kit,
  event: Activity,
  execute: (player: Player, request: LoginServerExecuteActivityReq) => unknown,
): void {
  kit.during(event).onPlayer(
    CmdCode.LOGIN_SERVER_ACTIVITY_EXECUTE,
    {
      request: buildProto.LoginServerExecuteActivityReq,
      reply: buildProto.LoginServerExecuteActivityResp,
      only: event.isMeant,
    },
    ({ player, request, reply }) => {
      execute(player, request);
      reply({ activitiId: event.id, prize: request.stage });
    },
  );
}
