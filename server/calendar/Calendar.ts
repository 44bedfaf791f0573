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

/** How long a count or a state is kept, before it starts afresh. */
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

const isOccasion = (period: Period) => typeof period === 'object';

/** Names the ended events and seasons in the letter that pays for them. A span isn't named beside its season. */
function endingsOf(periods: readonly Period[]): string[] {
  const events = periods.filter(isOccasion).filter(event => !(event instanceof SeasonSpan));
  const names = new Set(events.map(({ plan }) => plan.name));
  return names.size > 0 ? [`${[...names].join('、')}已结束。`] : [];
}

/** Which day it is and what runs on it. */
export class Calendar {
  readonly activities: Activity[] = [];
  readonly seasons: Season[] = [];
  private readonly spans = new Map<string, SeasonSpan>();
  private readonly rotas = {
    season: new Rota(1, SEASON_DAYS),
    headline: new Rota(1, WEEK),
    monthly: new Rota(1, MONTH),
    left: new Rota(1, WEEK),
    right: new Rota(2, WEEK),
    centre: new Rota(4, WEEK),
  };
  /** The first day that has not been settled. It is saved, so that none is skipped while the server is down. */
  private readonly open: { day: number };
  /**
   * Set while a day is settled: it is still today, but players can do nothing on it any more. Also set until all
   * features are declared, since those that came later would miss the end of a day.
   */
  isSettling = true;

  constructor(private readonly world: World) {
    this.open = world.sharedStates.calendar ??= { day: dayAt(world.clock.now()), value: {} };
    world.timers.every(LOOK_AT_CLOCK_MS, () => this.today());
  }

  get occasions(): Occasion[] {
    return [...this.activities, ...this.seasons, ...this.spans.values()];
  }

  /** The present moment. While a past day is settled late, this is the end of that day. */
  now(): number {
    const dayEnd = startOfDay(this.today() + 1);
    return Math.min(this.world.clock.now(), dayEnd);
  }

  /** The present day. Past days are settled first, one by one, and each is still the present day meanwhile. */
  today(): number {
    const before = this.open.day;
    while (!this.isSettling && this.open.day < dayAt(this.world.clock.now())) this.settle();
    if (this.open.day !== before) this.world.hooks.emit('dayBegins');
    return this.open.day;
  }

  /** To be called once all features are declared. */
  start(): void {
    this.isSettling = false;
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

  /** An occasion that runs with each of these seasons, or without ids with any. They need not be declared yet. */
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
   * The activities that open by themselves after a login. Those that the server can't hold back go first, such as an
   * advert or the first charge.
   */
  greetersOf(player: Player): Activity[] {
    const running = this.activitiesOf(player);
    const unasked = running.filter(({ plan }) => plan.greets === true);
    const due = running.filter(({ plan: { greets } }) => typeof greets === 'function' && greets(player));
    return [...unasked, ...due].slice(0, MOST_GREETERS);
  }

  /** Whether the greeters leave a place, which the sign-in then takes. */
  hasRoomToGreet(player: Player): boolean {
    return this.greetersOf(player).length < MOST_GREETERS;
  }

  seasonOf(player?: Player): Season | undefined {
    return this.seasons.find(season => season.isOpen(player));
  }

  /** The activity that this one runs with, or itself. */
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
    // Asked first, since this may end the turn, and the player's choice with it.
    const today = this.today();
    const chosen = this.seasons.find(({ id }) => id === (player?.record.season ?? programme?.season));
    if (!chosen) return programme ? undefined : this.rotas.season.turnOf(season, today);
    return chosen === season ? this.seasonTurn() : undefined;
  }

  /**
   * Moves a player to another season. What he hasn't claimed of the one that he leaves comes by mail at once, and the
   * prize for his rank there when the turn ends.
   */
  changeSeason(player: Player, id: number): void {
    const seasons = [...this.seasons, ...this.spans.values()];
    const left = seasons.filter(season => season.isOpen(player) && !season.covers(id));
    this.mailUnclaimed(player, this.playedIn(player, left));
    player.record.season = id;
  }

  /** The turn that all seasons share, whichever of them a player has chosen. */
  seasonTurn(): Run {
    const { programme } = this.world.scenarios;
    const { season } = this.rotas;
    return programme ? { firstDay: programme.firstDay, days: season.days } : season.turnAt(this.today());
  }

  /** The value for the present period: the one kept, or a fresh one. An occasion's value is kept until its next run. */
  current<Value>(
    kept: Dated<Value> | undefined,
    period: Period,
    player: Player | undefined,
    initial: () => Value,
  ): Dated<Value> {
    const day = this.firstDayOf(period, player) ?? kept?.day ?? -1;
    return kept?.day === day ? kept : { day, value: initial() };
  }

  /** The first day of the present period. It is undefined for an occasion that doesn't run. */
  firstDayOf(period: Period, player?: Player): number | undefined {
    return isOccasion(period) ? period.recordedRun(player)?.firstDay : FIRST_DAY[period](this.today());
  }

  private rotaOf({ plan: { runs = 'turns', side } }: Activity): Rota | undefined {
    if (runs === 'headline' || runs === 'monthly') return this.rotas[runs];
    return runs === 'turns' ? this.rotas[side ?? 'centre'] : undefined;
  }

  private settle(): void {
    const { hooks, accounts } = this.world;
    const next = this.open.day + 1;
    this.isSettling = true;
    const periods = [...CALENDAR_PERIODS, ...this.occasions];
    const endings = accounts.players.map(player => {
      const ended = periods.filter(period => this.endsBefore(next, period, player));
      return { player, ended: this.playedIn(player, ended) };
    });
    // The letters are sent before the prizes for ranks, since what they hold counts in the rankings.
    for (const { player, ended } of endings) this.mailUnclaimed(player, ended);
    // An empty server has nobody to pay, and would work out every board for each day that it skips.
    if (accounts.players.length > 0) hooks.emit('dayEnds');
    for (const { player, ended } of endings)
      for (const occasion of ended.filter(isOccasion)) hooks.emit('runEnds', player, occasion);
    if (this.endsBefore(next, 'week')) hooks.emit('weekEnds');
    if (this.endsBefore(next, 'month')) hooks.emit('monthEnds');
    // A player's choice of season ends with the turn.
    if (!isWithin(this.seasonTurn(), next)) for (const { record } of accounts.players) delete record.season;
    this.isSettling = false;
    this.open.day = next;
  }

  private endsBefore(nextDay: number, period: Period, player?: Player): boolean {
    if (typeof period === 'string') return FIRST_DAY[period](nextDay) === nextDay;
    const run = period.recordedRun(player);
    return run !== undefined && !isWithin(run, nextDay);
  }

  /** Those of the periods in which the player did anything. He has earned nothing in the others. */
  private playedIn(player: Player, periods: readonly Period[]): Period[] {
    return periods.filter(period => this.world.tally.knows(player, period));
  }

  /**
   * Mails the player all that he hasn't claimed of these periods, in one letter. It counts as gained in them, and also
   * in the periods that run when he opens the letter.
   */
  private mailUnclaimed(player: Player, ended: readonly Period[]): void {
    if (ended.length === 0) return;
    const { hooks, tally, post } = this.world;
    const awards: Award[] = [];
    const handedOver: Award[] = [];
    const countGains = (gains: readonly Award[], periods = ended) =>
      gains.forEach(({ id, count }) => tally.add(player, 'gained', count, { kind: id }, periods));
    // An event also counts what older letters hold, since the player can't open them in time any more.
    const events = ended.filter(isOccasion);
    if (events.length > 0) countGains(merged(player.record.mails.flatMap(letter => letter.awards)), events);
    // Asked until nothing is added: a claimed task, or a prop that it brings, may raise a pass that was asked before.
    let known: number;
    do {
      known = awards.length;
      hooks.emit('unclaimed', awards, player, ended, handedOver);
      countGains(awards.slice(known));
    } while (awards.length > known);
    hooks.emit('unfinished', awards, player, ended);
    awards.push(...otherHalfOfUnused(player, handedOver));
    countGains(awards.slice(known));
    // Some awards may have been used for the player at once.
    const left = merged(awards).filter(({ count }) => count > 0);
    if (left.length > 0)
      post.send(player, {
        title: '未领取的奖励',
        content: [...endingsOf(ended), '这是您尚未领取的奖励，以及未完成进度的折算。'],
        awards: left,
      });
    // What was played for the player may have cost props.
    if (awards.length > 0) player.pushBackpack();
  }
}
