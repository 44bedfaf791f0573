import type { Award } from '@game/common/data/props';
import { dayAt, firstDayOfMonth, firstDayOfWeek, FOR_EVER, isWithin, type Run, startOfDay } from '@game/common/days';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { merged } from '../families/awards';
import { otherHalfOfUnused } from '../families/leftovers';
import { Activity, type ActivityPlan, type Occasion, Season, type SeasonPlan, SeasonSpan } from './Occasion';
import { Rota } from './Rota';

export const CALENDAR_PERIODS = ['day', 'week', 'month', 'life'] as const;
type CalendarPeriod = (typeof CALENDAR_PERIODS)[number];

/** What a count or a state is kept for, before it starts afresh. */
export type Period = CalendarPeriod | Occasion;

/** A value, and the first day of the period that it belongs to. */
export interface Dated<Value> {
  day: number;
  value: Value;
}

/** The first day of the period that a day belongs to. */
const FIRST_DAY: Record<CalendarPeriod, (day: number) => number> = {
  day: day => day,
  week: firstDayOfWeek,
  month: firstDayOfMonth,
  life: () => 0,
};

const WEEK = 7;
const MONTH = 4 * WEEK;
/** A main season has tasks for each of its weeks. */
const SEASON_DAYS = 6 * WEEK;
const LOOK_AT_CLOCK_MS = 10_000;
/** A login brings three pop-ups at most, and one is the activity centre. */
const MOST_GREETERS = 2;

/** What has ended, by name, for a letter that pays for it. A span ends with its season, which has the name. */
function endingsOf(periods: readonly Period[]): string[] {
  const names = new Set(
    periods.flatMap(it => (typeof it === 'object' && !(it instanceof SeasonSpan) ? it.plan.name : [])),
  );
  return names.size > 0 ? [`${[...names].join('、')}已结束。`] : [];
}

/** A choice of season ends with the turn, but not before all are paid: he stands on the boards of the others. */
function forgetChoice({ record }: Player): void {
  delete record.season;
  delete record.leftSeasons;
}

/** Which day it is and what runs on it. */
export class Calendar {
  readonly activities: Activity[] = [];
  readonly seasons: Season[] = [];
  private readonly spans = new Map<string, SeasonSpan>();
  private readonly rotas = {
    season: new Rota<Occasion>(1, SEASON_DAYS),
    headline: new Rota<Occasion>(1, WEEK),
    monthly: new Rota<Occasion>(1, MONTH),
    left: new Rota<Occasion>(1, WEEK),
    right: new Rota<Occasion>(2, WEEK),
    centre: new Rota<Occasion>(4, WEEK),
  };
  /** The first day that has not been settled. It is saved, so that none is skipped while the server is down. */
  private readonly open: { day: number };
  /** The day that ends is still today, but nobody can do anything on it any more. */
  isSettling = false;
  /** Only while an ended day's places are paid: a key for the boards' lists, replaced when a board may have changed. */
  payStep?: object;
  private isStarted = false;

  constructor(private readonly world: World) {
    this.open = world.sharedStates.calendar ??= { day: dayAt(world.clock.now()), value: {} };
    world.timers.every(LOOK_AT_CLOCK_MS, () => this.today());
  }

  get occasions(): Occasion[] {
    return [...this.activities, ...this.seasons, ...this.spans.values()];
  }

  /** Now, but to whoever settles a day late, the end of that day. */
  now(): number {
    const dayEnd = startOfDay(this.today() + 1);
    return Math.min(this.world.clock.now(), dayEnd);
  }

  /** Days that have passed are settled first, one by one; to whoever settles a day, it is still that day. */
  today(): number {
    // Whatever is still to be declared would miss the end of a day.
    if (!this.isStarted) return dayAt(this.world.clock.now());
    const before = this.open.day;
    while (!this.isSettling && this.open.day < dayAt(this.world.clock.now())) this.settle();
    if (this.open.day !== before) this.world.hooks.emit('dayBegins');
    return this.open.day;
  }

  /** To be called once all is declared. */
  start(): void {
    this.isStarted = true;
  }

  addActivity(plan: ActivityPlan): Activity {
    if (plan.name && this.activities.some(({ plan: { name } }) => name === plan.name))
      throw new Error(`Two activities are called ${plan.name}`);
    const activity = new Activity(this.world, plan);
    this.activities.push(activity);
    this.rotaOf(activity)?.members.push(activity);
    return activity;
  }

  addSeason(plan: SeasonPlan): Season {
    const season = new Season(this.world, plan);
    this.seasons.push(season);
    this.rotas.season.members.push(season);
    return season;
  }

  /** An occasion that runs with each of these seasons, or with any. They need not be declared yet. */
  seasonSpan(...ids: number[]): SeasonSpan {
    const key = ['seasons', ...ids].join('-');
    const span = this.spans.get(key) ?? new SeasonSpan(this.world, key, ids);
    this.spans.set(key, span);
    return span;
  }

  activitiesOf(player: Player): Activity[] {
    return this.activities.filter(activity => activity.isOpen(player));
  }

  /**
   * The activities that open by themselves after a login. What no answer can hold back goes first, such as an advert or
   * the first charge.
   */
  greetersOf(player: Player): Activity[] {
    const running = this.activitiesOf(player);
    const unasked = running.filter(({ plan }) => plan.greets === true);
    const due = running.filter(({ plan: { greets } }) => typeof greets === 'function' && greets(player));
    return [...unasked, ...due].slice(0, MOST_GREETERS);
  }

  /** Whether these have left a place, which the sign-in takes. */
  hasRoomToGreet(player: Player): boolean {
    return this.greetersOf(player).length < MOST_GREETERS;
  }

  seasonOf(player?: Player): Season | undefined {
    return this.seasons.find(season => season.isOpen(player));
  }

  /** The activity that it runs with, or itself. */
  leaderOf(activity: Activity): Activity {
    return this.activities.find(({ type }) => type === activity.plan.runs) ?? activity;
  }

  scheduleOf(activity: Activity, player?: Player): Run | undefined {
    const { programme } = this.world.scenarios;
    const { runs } = activity.plan;
    if (programme && !programme.activities.includes(activity.type)) return undefined;
    if (typeof runs === 'function') return player && runs(player);
    if (typeof runs === 'number')
      return programme ? { firstDay: programme.firstDay, days: WEEK } : this.leaderOf(activity).runOf(player);
    const rota = this.rotaOf(activity);
    if (!rota) return FOR_EVER;
    return programme ? { firstDay: programme.firstDay, days: rota.days } : rota.turnOf(activity, this.today());
  }

  /** A player who has chosen a season (`record.season`) plays it until the turn ends, in place of the calendar's. */
  seasonScheduleOf(season: Season, player?: Player): Run | undefined {
    const { programme } = this.world.scenarios;
    // May end the turn, and his choice with it.
    const today = this.today();
    const chosen = this.seasons.find(({ id }) => id === (player?.record.season ?? programme?.season));
    if (!chosen) return programme ? undefined : this.rotas.season.turnOf(season, today);
    return chosen === season ? this.seasonTurn() : undefined;
  }

  /** What a player hasn't claimed of the season that he leaves comes at once, the prize for his rank when its turn ends. */
  changeSeason(player: Player, id: number): void {
    const { record } = player;
    const season = this.seasonOf(player);
    if (season) (record.leftSeasons ??= []).push(season.id);
    const former = record.season;
    const running = this.occasions.filter(occasion => occasion.isOpen(player));
    record.season = id;
    const left = running.filter(occasion => !occasion.isOpen(player));
    record.season = former;
    this.mailUnclaimed(player, left)();
    record.season = id;
  }

  /** The turn that all seasons take, whoever plays which. */
  seasonTurn(): Run {
    const { programme } = this.world.scenarios;
    const { season } = this.rotas;
    return programme ? { firstDay: programme.firstDay, days: season.days } : season.turnAt(this.today());
  }

  /** The value for the present period: the one kept, or a fresh one. An occasion's outlasts its run, until the next. */
  current<Value>(
    kept: Dated<Value> | undefined,
    period: Period,
    player: Player | undefined,
    initial: () => Value,
  ): Dated<Value> {
    const day = this.firstDayOf(period, player) ?? kept?.day ?? -1;
    return kept?.day === day ? kept : { day, value: initial() };
  }

  /** Undefined for an occasion that doesn't run. */
  firstDayOf(period: Period, player?: Player): number | undefined {
    const today = this.today();
    return typeof period === 'object' ? period.runOf(player)?.firstDay : FIRST_DAY[period](today);
  }

  private rotaOf({ plan: { runs = 'turns', side } }: Activity): Rota<Occasion> | undefined {
    if (runs === 'headline' || runs === 'monthly') return this.rotas[runs];
    return runs === 'turns' ? this.rotas[side ?? 'centre'] : undefined;
  }

  private settle(): void {
    const { hooks, accounts } = this.world;
    const next = this.open.day + 1;
    this.isSettling = true;
    // Before the ranks, in which all of it counts.
    const forgetGains = accounts.players.map(player => this.mailUnclaimed(player, this.periodsBefore(next, player)));
    const steps = [
      () => hooks.emit('dayEnds'),
      () => accounts.players.forEach(player => this.endRuns(player, next)),
      () => this.endsBefore(next, 'week') && hooks.emit('weekEnds'),
      () => this.endsBefore(next, 'month') && hooks.emit('monthEnds'),
    ];
    for (const step of steps) {
      this.payStep = step;
      step();
    }
    this.payStep = undefined;
    for (const forget of forgetGains) forget();
    if (!isWithin(this.seasonTurn(), next)) accounts.players.forEach(forgetChoice);
    this.isSettling = false;
    this.open.day = next;
  }

  private endRuns(player: Player, nextDay: number): void {
    const { record } = player;
    const present = record.season;
    const ended = new Set<Occasion>();
    /** The boards of a season that he has left list him only while it pays him. */
    const playIn = (season?: number) => {
      if (season !== record.season) this.payStep = {};
      record.season = season;
    };
    for (const season of [present, ...(record.leftSeasons ?? [])]) {
      playIn(season);
      for (const occasion of this.occasions) {
        if (ended.has(occasion) || !this.endsBefore(nextDay, occasion, player)) continue;
        ended.add(occasion);
        this.world.hooks.emit('runEnds', player, occasion);
      }
    }
    playIn(present);
  }

  private periodsBefore(nextDay: number, player: Player): Period[] {
    return [...CALENDAR_PERIODS, ...this.occasions].filter(period => this.endsBefore(nextDay, period, player));
  }

  private endsBefore(nextDay: number, period: Period, player?: Player): boolean {
    if (typeof period === 'string') return FIRST_DAY[period](nextDay) === nextDay;
    const run = period.runOf(player);
    return run !== undefined && !isWithin(run, nextDay);
  }

  /**
   * All in one letter. Whoever wasn't there in a period has earned nothing in it. Until the function that it returns is
   * called, the awards count as gained: later they do so when the letter is opened. So do those of older letters when an
   * event ends, as it will be too late then to open them.
   */
  private mailUnclaimed(player: Player, periods: readonly Period[]): () => void {
    const { hooks, tally, post } = this.world;
    const ended = periods.filter(period => tally.knows(player, period));
    if (ended.length === 0) return () => {};
    const awards: Award[] = [];
    const handedOver: Award[] = [];
    const isEventOver = ended.some(period => typeof period === 'object');
    const posted = isEventOver ? merged(player.record.mails.flatMap(letter => letter.awards)) : [];
    const addGains = (gains: readonly Award[], sign = 1) =>
      gains.forEach(({ id, count }) => tally.add(player, 'gained', sign * count, { kind: id }));
    addGains(posted);
    // Asked until no more comes: a task that is claimed may raise a pass which was asked before it, also by a prop it brings.
    let known: number;
    do {
      known = awards.length;
      hooks.emit('unclaimed', awards, player, ended, handedOver);
      addGains(awards.slice(known));
    } while (awards.length > known);
    hooks.emit('unfinished', awards, player, ended);
    awards.push(...otherHalfOfUnused(player, handedOver));
    addGains(awards.slice(known));
    // Some may have been used for him at once.
    const left = merged(awards).filter(({ count }) => count > 0);
    if (left.length > 0)
      post.send(player, {
        title: '未领取的奖励',
        content: [...endingsOf(ended), '这是您尚未领取的奖励，以及未完成进度的折算。'],
        awards: left,
      });
    // What was played for him may have cost props.
    if (awards.length > 0) player.pushBackpack();
    return () => addGains([...posted, ...awards], -1);
  }
}
