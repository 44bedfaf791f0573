import { TOO_LATE } from '@game/common/data/calls';
import { LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { FOR_MEMBERS, FOR_THE_HALL, LASTING } from '../../accounts/lastingCalls';
import type { Player } from '../../accounts/Player';
import { feature } from '../../feature';

interface Missed {
  awaySince: number;
  /** The latest missed call of each command. */
  calls: Record<number, { body: readonly number[]; until: number }>;
}

/**
 * Some calls can't be read on any page. A player who was offline, or in a room while the hall was called, hears the
 * latest of each when he is back. If he was away for longer than a call lasts, he hears none and isn't greeted by
 * another pop-up.
 */
export const missedCalls = feature('missedCalls', ({ when, state, world: { clock } }) => {
  const missedBy = state((): Missed => ({ awaySince: 0, calls: {} }));

  when('logout', player => (missedBy(player).awaySince = clock.now()));
  when('unheard', (player, cmd, body, msAgo) => {
    const { calls, awaySince } = missedBy(player);
    const { secondsLeft } = buildProto.MissedCall.decode(body);
    if (cmd === CmdCode.LABOUR_UNION_KICK_PUSH) for (const call of FOR_MEMBERS) delete calls[call];
    if (secondsLeft === TOO_LATE) return void delete calls[cmd];
    if (!player.session && clock.now() - awaySince > LASTING[cmd]) return;
    calls[cmd] = { body: [...body], until: clock.now() - msAgo + (1000 * secondsLeft || LASTING[cmd]) };
  });

  function tell(player: Player, later: readonly number[] = []): void {
    const { calls } = missedBy(player);
    for (const cmd of Object.keys(calls).map(Number)) {
      if (later.includes(cmd)) continue;
      const { body, until } = calls[cmd];
      delete calls[cmd];
      const secondsLeft = (until - clock.now()) / 1000;
      // Appended to the call, the second message is read as part of it: the call gets the fields of both.
      const call = Uint8Array.of(...body, ...buildProto.MissedCall.encode({ secondsLeft }));
      if (secondsLeft > 0) player.session?.send(LOGINCODE, cmd, call);
    }
  }
  when('enterHall', player => tell(player));
  when('enterRoom', ({ player }) => tell(player, FOR_THE_HALL));
});
