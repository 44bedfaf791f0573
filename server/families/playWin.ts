import { score } from '@game/common/data/props';
import type { Seat } from '../room/Seat';

/**
 * Pays what the shots at a seat have won beyond a catch's own score, such as in the play of a caught fish. The sum
 * counts as a win of these shots. `kind` is the fish's kind.
 */
export function payPlayWin({ player, room, isRobot }: Seat, won: number, kind?: number): void {
  if (won <= 0) return;
  player.wallet.give(score(won));
  if (!isRobot) room.world.tally.add(player, 'winnings', won, { room: room.placeId, kind });
}
