import { type Award, PropId } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';

/** What `takeEntryFee` asks for. It also belongs in the text of whatever is sold before the entry. */
export const beansTerm = (beans: number): string => `入场需要携带${markedBeans(beans)}幸运豆`;

/** What whoever has fewer beans is told at the door, also when somebody else has paid for the room. */
export const lackOfBeans = ({ wallet }: Player, least: number): string | undefined =>
  wallet.score < least ? beansTerm(least) + wallet.savingsFor(least) : undefined;

/** The fee, and what must be left after it. */
export const beansAsked = (fee: readonly Award[], beansToKeep: number): number =>
  fee.filter(({ id }) => id === PropId.SCORE).reduce((sum, { count }) => sum + count, beansToKeep);

/** Shots cost beans in a contest too, so its fee is taken only from a player who keeps enough to fire with. */
export function takeEntryFee(player: Player, fee: readonly Award[], beansToKeep: number): void {
  const lack = lackOfBeans(player, beansAsked(fee, beansToKeep));
  if (lack) throw new Refusal(lack);
  player.wallet.take(...fee);
}
