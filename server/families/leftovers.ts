import { type Award, score } from '@game/common/data/props';
import type { Period } from '../calendar/Calendar';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import type { Kit } from '../feature';
import { merged, periodOf } from './awards';
import { beansOf, ownBeansOf } from './goods';

/** Moves a prop from the player's letters, also the one that is being written, to his backpack, and tells how much. */
function handOver({ post }: World, player: Player, id: number, written: Award[]): Award[] {
  const inWritten = written.reduce((sum, award) => sum + (award.id === id ? award.count : 0), 0);
  if (inWritten > 0) written.push({ id, count: -inWritten });
  const count = inWritten + post.takeBack(player, id);
  if (count === 0) return [];
  player.wallet.give({ id, count });
  player.pushBackpack();
  return [{ id, count }];
}

/**
 * A letter would have paid the whole worth of the props that `handOver` moved. The backpack sells those that weren't
 * used for half of it. This is the other half, in beans.
 */
export function otherHalfOfUnused({ wallet }: Player, handedOver: readonly Award[]): Award[] {
  const unused = merged(handedOver).map(({ id, count }) => ({ id, count: Math.min(count, wallet.count(id)) }));
  const beans = ownBeansOf(unused) / 2;
  return beans > 0 ? [score(beans)] : [];
}

function isOver(kit: Kit, per: Period | undefined, player: Player, ended: readonly Period[]): boolean {
  const period = periodOf(kit, per);
  if (period === 'life' || kit.occasion?.isOpen(player) === false) return false;
  return [period, kit.occasion].some(it => it && ended.includes(it));
}

/**
 * Mails what a player has earned and not claimed by the end of a period or its event. `take` marks it as claimed. The
 * props that it `uses` are moved from letters to the backpack first, since later letters would come too late.
 */
export function mailLeftovers(
  kit: Kit,
  per: Period | undefined,
  take: (player: Player) => readonly Award[],
  uses: readonly number[] = [],
): void {
  kit.when('unclaimed', (awards, player, ended, handedOver) => {
    if (!isOver(kit, per, player, ended)) return;
    for (const id of uses) handedOver.push(...handOver(kit.world, player, id, awards));
    awards.push(...merged(take(player)));
  });
}

/**
 * Pays a daily gift that was paid for, also for days without a visit: all in one letter at the next login, or when the
 * event ends. `take` marks today's gift as claimed. That of a day with a visit has been mailed by then.
 */
export function mailMissedDays(kit: Kit, take: (player: Player) => readonly Award[]): void {
  const { accounts, post, tally } = kit.world;
  const mayHavePaid = (player: Player) => kit.occasion?.isOpen(player) !== false && tally.knows(player, periodOf(kit));
  const missedBy = kit.state((): { awards: Award[] } => ({ awards: [] }), { key: 'missedDays' });
  kit.when('dayEnds', () => {
    for (const player of accounts.players.filter(mayHavePaid)) {
      const awards = take(player);
      if (awards.length > 0) missedBy(player).awards = merged([...missedBy(player).awards, ...awards]);
    }
  });
  const takeMissed = (player: Player) => missedBy(player).awards.splice(0);
  mailLeftovers(kit, undefined, takeMissed);
  kit.when('login', player => {
    const awards = takeMissed(player);
    if (awards.length > 0)
      post.send(player, { title: '每日奖励补发', content: ['这是您未登录的日子里应得的每日奖励。'], awards });
  });
}

/** Mails what a player is owed for paid turns towards a goal that is out of reach now. What was due is claimed. */
export function mailParts(kit: Kit, per: Period | undefined, partsFor: (player: Player) => readonly Award[]): void {
  kit.when('unfinished', (awards, player, ended) => {
    if (isOver(kit, per, player, ended)) awards.push(...partsFor(player));
  });
}

/**
 * What a player is owed, in beans, for a round that he has paid for and filled only in part, such as a set of cards or
 * a bar that empties when it is full.
 */
export function partOf(prize: readonly Award[], part: number): Award[] {
  const beans = Math.round((beansOf(prize) + ownBeansOf(prize)) * part);
  return beans > 0 ? [score(beans)] : [];
}

/** Returns the value of a counter, and sets it to 0. */
export function drain<Key extends PropertyKey>(counters: Partial<Record<Key, number>>, key: Key): number {
  const value = counters[key] ?? 0;
  if (value > 0) counters[key] = 0;
  return value;
}

/** Takes all cards that belong to a set, surplus copies too, and pays for each its part of the set's prize. */
export function partForCards(
  prize: readonly Award[],
  needs: Readonly<Record<number, number>>,
  held: Record<number, number>,
): Award[] {
  const [ids, counts] = [Object.keys(needs).map(Number), Object.values(needs)];
  const sum = (numbers: readonly number[]) => numbers.reduce((total, count) => total + count, 0);
  return partOf(prize, sum(ids.map(id => drain(held, id))) / sum(counts));
}

interface Ware {
  /** The price in points. */
  price: number;
  /** How many more of the award the player may have. */
  left: number;
  award: Award;
}

/** Spends the points that a player has left when an event ends. The goods that give most for a point come first. */
export function goodsFor(points: number, wares: readonly Ware[]): Award[] {
  let rest = points;
  return wares
    .toSorted((a, b) => beansOf([b.award]) / b.price - beansOf([a.award]) / a.price)
    .flatMap(({ price, left, award: { id, count } }) => {
      const bought = Math.min(left, Math.floor(rest / price));
      rest -= bought * price;
      return bought > 0 ? [{ id, count: bought * count }] : [];
    });
}
