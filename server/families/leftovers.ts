import type { Award } from '@game/common/data/props';
import type { Period } from '../calendar/Calendar';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { periodOf } from './awards';

/** Mails what a player has earned in a period and not claimed by its end, or its event's. `take` marks it as claimed. */
export function mailLeftovers(kit: Kit, per: Period | undefined, take: (player: Player) => readonly Award[]): void {
  const period = periodOf(kit, per);
  if (period === 'life') return;
  kit.when('unclaimed', (awards, player, ended) => {
    const isOver = [period, kit.occasion].some(it => it && ended.includes(it));
    if (isOver && (kit.occasion?.isOpen(player) ?? true)) awards.push(...take(player));
  });
}

interface Ware {
  /** In points. */
  price: number;
  /** How many more of it the player may have. */
  left: number;
  award: Award;
}

/** What an event's points still buy when it ends: the dearest goods first. */
export function goodsFor(points: number, wares: readonly Ware[]): Award[] {
  let rest = points;
  return wares
    .toSorted((a, b) => b.price - a.price)
    .flatMap(({ price, left, award: { id, count } }) => {
      const bought = Math.min(left, Math.floor(rest / price));
      rest -= bought * price;
      return bought > 0 ? [{ id, count: bought * count }] : [];
    });
}
