import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Field } from '../company/Company';
import { profileOf } from '../company/Profile';
import { World } from '../core/World';
import type { Kit } from '../feature';

/** Made-up rivals, so that a board is never bare. */
interface Rivals {
  /** A field, from which the rivals get their values, or the values themselves. */
  rivals: Field | readonly number[];
  /** How much of their values the rivals have by now, from 0 to 1. On a lasting board and for a past period, all. */
  progress(): number;
}

type Rank = Board & (Rivals | { rivals?: undefined; progress?: undefined });

interface Board {
  /** Tells two boards of one feature apart, so that each has rivals of its own. */
  key?: string;
  /** What the player has reached in that period. */
  measure(player: Player, period: number): number;
  /** The number of the running period, which chooses the rivals. Without it, that of the day. */
  period?(): number;
  size?: number;
  /** Whether values go on from period to period, and with them the time at which a player has reached his. */
  isLasting?: boolean;
}

/** Since when a player has his value of the period, and since when he had the final one of the period before. */
interface Standing {
  period: number;
  value: number;
  since: number;
  last?: { period: number; since: number };
}

/** A leader board over all accounts. Boards differ too much in their messages to share a command. */
export function rank(
  { world, name, occasion, state, when }: Kit,
  { key = 'rank', measure, rivals = [], size = 50, isLasting = false, ...time }: Rank,
) {
  const topic = `${name}.${key}`;
  const now = () => time.period?.() ?? world.today();

  function madeUp(period: number) {
    const { company } = world;
    const share = !isLasting && period === now() ? (time.progress?.() ?? 1) : 1;
    const field =
      'best' in rivals
        ? company.rivals(topic, rivals, period)
        : company.some(topic, rivals.length, period).map((profile, i) => ({ ...profile, value: rivals[i] }));
    return field.map(row => ({ ...row, value: Math.round(row.value * share), since: 0 }));
  }

  /** A player whose event is over still has the values of its last run. They count no more. */
  const takesPart = (player: Player) => !occasion || occasion.recordedRun(player) !== undefined;

  /** Among players with the same value, often the highest possible one, the one who reached it first stands first. */
  const standingOf = state((): Standing => ({ period: 0, value: 0, since: 0 }), { key: `${key}.standing` });
  when('served', player => {
    if (occasion?.isOpen(player) === false) return;
    const period = now();
    const value = measure(player, period);
    if (value <= 0) return;
    const standing = standingOf(player);
    const isAnew = !isLasting && standing.period !== period;
    if (isAnew) standing.last = { period: standing.period, since: standing.since };
    if (isAnew || standing.value !== value) Object.assign(standing, { period, value, since: world.clock.now() });
  });

  /** When the player reached his value. If it isn't noted yet, that was just now. */
  function sinceOf(player: Player, period: number): number {
    const standing = standingOf(player);
    if (isLasting) return standing.since;
    return [standing, standing.last].find(it => it?.period === period)?.since ?? world.clock.now();
  }

  /** `own` is missing for a player who has no value yet. */
  return (player?: Player, period = now()) => {
    const real = world.accounts.players.filter(takesPart).flatMap(it => {
      const value = measure(it, period);
      return value > 0 ? { ...profileOf(it), value, since: sinceOf(it, period) } : [];
    });
    const rows = [...madeUp(period).filter(row => row.value > 0), ...real]
      .sort((a, b) => b.value - a.value || a.since - b.since)
      .map((row, i) => ({ ...row, rank: i + 1 }));
    return { top: rows.slice(0, size), own: rows.find(row => row.userId === player?.id) };
  };
}

/** From the top: the last place of each tier, and what its places win. */
export type Prizes = readonly (readonly [lastPlace: number, ...awards: Award[]])[];

/** Each tier with its first place too. */
export const tiersOf = (prizes: Prizes) =>
  prizes.map(([last, ...awards], index) => ({ first: (prizes[index - 1]?.[0] ?? 0) + 1, last, awards }));

export function prizeAt(place: number, prizes: Prizes): Award[] {
  const [, ...awards] = prizes.find(([lastPlace]) => place <= lastPlace) ?? [];
  return awards;
}

/** Mails a player what his final place on a board has won, if anything. */
export function sendPrize(
  { post }: World,
  player: Player,
  board: string,
  place: number | undefined,
  prizes: Prizes,
): void {
  const awards = place ? prizeAt(place, prizes) : [];
  if (awards.length > 0)
    post.send(player, { title: `${board}排行奖励`, content: [`恭喜您在${board}中获得第${place}名！`], awards });
}

/** Mails all players on a board what their final places have won. */
export function sendPrizes(
  world: World,
  board: string,
  rows: readonly { userId: number; rank: number }[],
  prizes: Prizes,
): void {
  for (const row of rows) {
    const player = world.accounts.withId(row.userId);
    if (player) sendPrize(world, player, board, row.rank, prizes);
  }
}
