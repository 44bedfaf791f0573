import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { CALENDAR_PERIODS, type Dated, type Period } from './Calendar';

/** What is counted, and what its `kinds` are. A feature's own measure is named "feature.what". */
export type Measure =
  | 'shots'
  /** The score paid for shots. */
  | 'stakes'
  /** By fish kind. */
  | 'catches'
  /** The score that catches paid, by fish kind. A play that pays a catch later does so by `payPlayWin`, which adds it. */
  | 'winnings'
  | 'experience'
  /** By skill id: how often it was used, whatever it was paid with. */
  | 'skills'
  /** The time at a seat. */
  | 'playedMs'
  /** The shots, and the time at a seat, that could catch none of the room's fish. */
  | 'shotsAway'
  | 'awayMs'
  | 'loginDays'
  /** By prop id, the score and tickets included. */
  | 'spent'
  | 'gained'
  /** By pack id: how many were bought, for tickets or money. */
  | 'packs'
  /** By pack id: how often money was paid, and how much. */
  | 'payments'
  | 'money'
  | `${string}.${string}`;

/** What others do for a player, also while he is away. */
const DONE_BY_OTHERS: readonly string[] = ['ranks.praised'] satisfies Measure[];

type Kind = number | string;

/** Where something happened and what it was about. A room is its `placeId`. */
export interface Circumstances {
  room?: number;
  kind?: Kind;
}

export interface TallyFilter {
  rooms?: readonly number[];
  kinds?: readonly Kind[];
}

/** Measure → "room:kind" → amount. */
type Sheet = Partial<Record<Measure, Record<string, number>>>;

/** By period: its latest sheet, and the one before. */
export type TallyBook = Record<string, Dated<Sheet>[]>;

const keyOf = (period: Period) => (typeof period === 'object' ? period.key : period);

/** Red points ask for these sums all the time. So a key is compared as it is, and not split. */
function sumOf(sheet: Sheet | undefined, measure: Measure, { rooms, kinds }: TallyFilter): number {
  const [starts, ends] = [rooms?.map(room => `${room}:`), kinds?.map(kind => `:${kind}`)];
  const isWanted = (key: string) =>
    (ends?.some(end => key.endsWith(end)) ?? true) && (starts?.some(start => key.startsWith(start)) ?? true);
  const amounts = sheet?.[measure] ?? {};
  let sum = 0;
  for (const key in amounts) if (isWanted(key)) sum += amounts[key];
  return sum;
}

/** All that players do, counted once for every task, pass, achievement and rank. */
export class Tally {
  constructor(private readonly world: World) {}

  /** Counts for these periods: unless said, for the day, the week, the month, the life and all that runs for the player. */
  add(
    player: Player,
    measure: Measure,
    amount = 1,
    { room, kind }: Circumstances = {},
    periods: readonly Period[] = this.runningFor(player),
  ): void {
    if (amount === 0) return;
    const key = `${room ?? ''}:${kind ?? ''}`;
    for (const period of periods) {
      const amounts = (this.sheetsOf(player, period)[0].value[measure] ??= {});
      amounts[key] = (amounts[key] ?? 0) + amount;
    }
    this.world.hooks.emit('tallied', player, measure);
  }

  count(player: Player, period: Period, measure: Measure, filter: TallyFilter = {}): number {
    return sumOf(this.sheetsOf(player, period)[0].value, measure, filter);
  }

  /** Whether anything was counted that the player did himself. */
  knows(player: Player, period: Period): boolean {
    return Object.keys(this.sheetsOf(player, period)[0].value).some(measure => !DONE_BY_OTHERS.includes(measure));
  }

  minutes(player: Player, period: Period, filter?: TallyFilter): number {
    return Math.floor(this.count(player, period, 'playedMs', filter) / 60_000);
  }

  /** What was spent on the room's own fish. Only this uses up a limit. */
  spentAtSea(player: Player, period: Period, unit: 'shots' | 'minutes', filter?: TallyFilter): number {
    const count = (measure: Measure) => this.count(player, period, measure, filter);
    if (unit === 'shots') return count('shots') - count('shotsAway');
    return Math.floor((count('playedMs') - count('awayMs')) / 60_000);
  }

  /** The count of yesterday, or of last week. */
  countBefore(player: Player, period: 'day' | 'week', measure: Measure, filter: TallyFilter = {}): number {
    const [latest, before] = this.sheetsOf(player, period);
    const follows = before?.day === latest.day - (period === 'day' ? 1 : 7);
    return follows ? sumOf(before.value, measure, filter) : 0;
  }

  private runningFor(player: Player): Period[] {
    return [...CALENDAR_PERIODS, ...this.world.calendar.occasions.filter(occasion => occasion.isOpen(player))];
  }

  private sheetsOf(player: Player, period: Period): Dated<Sheet>[] {
    const [book, key] = [player.record.tally, keyOf(period)];
    // Asked first, since this may settle days, which begins new sheets.
    this.world.today();
    const kept = book[key]?.[0];
    const latest = this.world.calendar.current(kept, period, player, () => ({}));
    if (latest !== kept) book[key] = kept && typeof period === 'string' ? [latest, kept] : [latest];
    return book[key];
  }
}
