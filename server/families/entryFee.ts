import { type Award, PropId } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';

/** The condition of `takeEntryFee`. It also belongs in the text of everything that is sold before the entry. */
export const beansTerm = (beans: number): string => `入场需要携带${markedBeans(beans)}幸运豆`;

/** What a player with too few beans is told at the door, also when somebody else has paid for the room. */
export const lackOfBeans = ({ wallet }: Player, least: number): string | undefined =>
  wallet.score < least ? beansTerm(least) + wallet.savingsFor(least) : undefined;

/** How many beans a player must bring: the fee, and what he must keep after paying it. */
export const beansAsked = (fee: readonly Award[], beansToKeep: number): number =>
  fee.filter(({ id }) => id === PropId.SCORE).reduce((sum, { count }) => sum + count, beansToKeep);

/** Shots cost beans in a contest too, so its fee is taken only from a player who keeps enough to fire with. */
export function takeEntryFee(player: Player, fee: readonly Award[], beansToKeep: number): void {
  const lack = lackOfBeans(player, beansAsked(fee, beansToKeep));
  if (lack) throw new Refusal(lack);
  player.wallet.take(...fee);
}
