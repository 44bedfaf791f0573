import { score } from '@game/common/data/props';
import type { Seat } from '../room/Seat';

/** Pays what the play of a caught fish has won, and counts it as any other catch's score. */
export function payPlayWin({ player, room, isRobot }: Seat, kind: number, won: number): void {
  if (won <= 0) return;
  player.wallet.give(score(won));
  if (!isRobot) room.world.tally.add(player, 'winnings', won, { room: room.kind.serverId, kind });
}
