import { propNameOf } from '@game/common/data/catalogue';
import { type Award, PropId } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import type { Period } from '../calendar/Calendar';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';

export const MOST_AT_ONCE = 999;

/** The amounts for doing something `times` times, a number that comes from the client. */
export function multiplied(awards: Award | readonly Award[], times: number, most = MOST_AT_ONCE): Award[] {
  if (times < 1 || times > most) throw new Refusal('数量有误');
  return [awards].flat().map(({ id, count }) => ({ id, count: count * times }));
}

/** The awards at so many percent, rounded up so that none is lost. */
export const scaled = (awards: readonly Award[], percent: number): Award[] =>
  awards.map(({ id, count }) => ({ id, count: Math.ceil((count * percent) / 100) }));

/** Hands out awards. An event whose awards are not all props brings its own. */
export type Give = (player: Player, awards: readonly Award[]) => void;
export const giveToWallet: Give = (player, awards) => player.wallet.give(...awards);

/** One entry for each prop. */
export function merged(awards: readonly Award[]): Award[] {
  const totals = new Map<number, number>();
  for (const { id, count } of awards) totals.set(id, (totals.get(id) ?? 0) + count);
  return [...totals].map(([id, count]) => ({ id, count }));
}

/** An award as many messages carry it. */
export const itemOf = ({ id, count }: Award) => ({ itemId: id, itemCount: count });

/** What the declarations of all families share. */
export interface Family {
  /** Tells two declarations of one family apart within a feature. */
  key?: string;
  /** The period after which everything starts afresh. Unless said, that is each run of the kit's occasion, or never. */
  per?: Period;
}

export const periodOf = (kit: Kit, per?: Period): Period => per ?? kit.occasion ?? 'life';

/** How many of a prop, within a text. */
export const countInText = ({ id, count }: Award): string => (id === PropId.SCORE ? markedBeans(count) : `${count}`);

/** Such as "锁定x2". */
export const awardName = (award: Award): string => `${propNameOf(award.id)}x${countInText(award)}`;
