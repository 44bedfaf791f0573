import { CallLasts, TOO_LATE } from '@game/common/data/calls';
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { FOR_THE_HALL } from '../../accounts/forTheHall';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

/** What calls a player to something, or tells him what was decided without him, and how long that is worth hearing. */
const LASTING: Readonly<Record<number, number>> = {
  [CmdCode.FU_DAI_BEGIN]: CallLasts.luckyBag,
  [CmdCode.LABOUR_UNION_BOSS_BEGIN]: CallLasts.clubBoss,
  [CmdCode.LABOUR_UNION_WBOSS_BEGIN]: CallLasts.worldBoss,
  [CmdCode.BING_XUE_PK_REQ]: CallLasts.duel,
  [CmdCode.INVITE_PLAYER_JOIN_TEAM_RESP]: CallLasts.privateRoom,
  [CmdCode.SEND_APPLY_INFO_RESP]: CallLasts.privateRoom,
  [CmdCode.LOGIN_ARENA_REPORT]: HOUR_MS,
  [CmdCode.LABOUR_UNION_CHECK_RESULT]: 7 * DAY_MS,
  [CmdCode.LABOUR_UNION_KICK_PUSH]: 7 * DAY_MS,
};

interface Missed {
  awaySince: number;
  /** By command. */
  calls: Record<number, { body: readonly number[]; until: number }>;
}

/**
 * No page tells these again, so whoever was offline, or in a room while the hall tells it, hears the latest of each when
 * he is back. A player who has been away for longer than a call lasts isn't expected back for it, and no pop-up more
 * greets him.
 */
export const missedCalls = feature('missedCalls', ({ when, state, world: { clock } }) => {
  const missedBy = state((): Missed => ({ awaySince: 0, calls: {} }));

  when('logout', player => (missedBy(player).awaySince = clock.now()));
  when('unheard', (player, cmd, encode) => {
    if (!(cmd in LASTING)) return;
    const body = encode();
    const { calls, awaySince } = missedBy(player);
    if (buildProto.MissedCall.decode(body).secondsLeft === TOO_LATE) return void delete calls[cmd];
    if (!player.session && clock.now() - awaySince > LASTING[cmd]) return;
    calls[cmd] = { body: [...body], until: clock.now() + LASTING[cmd] };
  });

  function tell(player: Player, later: readonly number[] = []): void {
    const { calls } = missedBy(player);
    for (const cmd of Object.keys(calls).map(Number)) {
      if (later.includes(cmd)) continue;
      const { body, until } = calls[cmd];
      delete calls[cmd];
      const secondsLeft = (until - clock.now()) / 1000;
      // Two messages, one behind the other, are read as one with the fields of both.
      const call = Uint8Array.of(...body, ...buildProto.MissedCall.encode({ secondsLeft }));
      if (secondsLeft > 0) player.session?.send(LOGINCODE, cmd, call);
    }
  }
  when('enterHall', player => tell(player));
  when('enterRoom', ({ player }) => tell(player, FOR_THE_HALL));
});
