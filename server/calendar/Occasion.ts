import { dateOf, isWithin, lengthText, type Run, secondsToMidnight, startOfDay } from '@game/common/days';
import { type Draft, ErrorCode, type LoginServerSideIcon } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Scenario } from '../scenarios/Scenario';

/** Clients count down to an end. An occasion without one is said to go on for so many days. */
const DAYS_AHEAD_WITHOUT_END = 30;

/** Clients close a season's views on this very text. */
const SEASON_OVER = '赛季已结束';

/** Red points by their keys. A flag alone is the activity's own point, whose key is "ACT_" and the type. */
type RedPoints = boolean | Record<string, boolean>;

interface OccasionPlan {
  name: string;
  /** What a player is told who asks for something after the end. */
  overText?: string;
  /** Whether the occasion runs for this player. Others don't find it in their lists. */
  isFor?(player: Player): boolean;
  /** The red points. They are only asked for while the occasion runs. */
  redPoints?(player: Player): RedPoints;
  /** What its own scenario needs besides a veteran and the occasion itself. */
  scenario?: Scenario;
}

export interface ActivityPlan extends OccasionPlan {
  type: number;
  /** The number that clients use: the type, unless said. */
  id?: number;
  /**
   * When it runs. A `headline` has a large entrance or an advert after the login, and a week to itself; the others
   * share their week with a few more, by `turns`. What is `monthly` lasts four weeks. A function gives each player
   * a run of his own. A number is the type of another activity, which it runs with.
   */
  runs?: 'headline' | 'monthly' | 'turns' | 'always' | number | ((player: Player) => Run | undefined);
  /** The column of its icon. Large entrances are listed on the left. */
  side?: 'left' | 'right';
  /** It has a row in the activity centre, with a page or an advert. */
  centre?: boolean;
  /** A view of its own opens after a login: an advert, or a page that the client asks about. */
  greets?: true | ((player: Player) => boolean);
  /** Extra data for the icon and the row. An object travels as JSON. */
  extroinfo?(player: Player, activity: Activity): string | object;
  /** Further fields of the icon. */
  icon?(player: Player): Draft<LoginServerSideIcon>;
}

export interface SeasonPlan extends OccasionPlan {
  id: number;
}

/**
 * Something on the calendar: it runs for some days, and may come round again. Asked without a player, it tells of
 * the run that everybody shares.
 */
export abstract class Occasion<Plan extends OccasionPlan = OccasionPlan> {
  /** Unique, and the name of its own scenario. */
  abstract readonly key: string;

  constructor(
    protected readonly world: World,
    readonly plan: Plan,
  ) {}

  protected abstract scheduledFor(player?: Player): Run | undefined;

  /** The run that today belongs to. */
  runOf(player?: Player): Run | undefined {
    const run = this.scheduledFor(player);
    if (!run || !isWithin(run, this.world.today())) return undefined;
    return !player || (this.plan.isFor?.(player) ?? true) ? run : undefined;
  }

  /** The run to which a player's counts and states belong. */
  recordedRun(player?: Player): Run | undefined {
    return this.runOf(player);
  }

  get overText(): string {
    return this.plan.overText ?? '活动已结束';
  }

  isOpen(player?: Player): boolean {
    return this.runOf(player) !== undefined;
  }

  /** Refuses when the occasion is over. The code tells clients to update the icons and to close its views. */
  check(player: Player): void {
    if (!this.isOpen(player)) throw new Refusal(this.overText, ErrorCode.ACTIVITY_ICONS_STALE);
  }

  /** The first day of a run is 1; outside a run it is 0. */
  dayOf(player?: Player): number {
    const run = this.runOf(player);
    return run ? this.world.today() - run.firstDay + 1 : 0;
  }

  /** How many days of the run are past. One that is being settled counts, since a player may have missed it, too. */
  daysPast(player?: Player): number {
    return Math.max(0, this.dayOf(player) - Number(!this.world.calendar.isSettling));
  }

  /** When the run ends, in milliseconds since 1970. */
  endsAt(player?: Player): number {
    const run = this.runOf(player);
    if (!run) return Math.floor(this.world.clock.now());
    return startOfDay(run.days === Infinity ? this.world.today() + DAYS_AHEAD_WITHOUT_END : run.firstDay + run.days);
  }

  /** The seconds until the run ends. They are never 0 while it runs. */
  secondsLeft(player?: Player): number {
    return Math.max(0, Math.ceil((this.endsAt(player) - this.world.clock.now()) / 1000));
  }

  /** Whether the occasion still runs at that time. Ask this before a player is told to wait. */
  goesOnAt(time: number, player?: Player): boolean {
    return time < this.endsAt(player);
  }

  /** Whether today is the last day. Then no goods that end with the occasion are sold for what outlasts it. */
  isLastDay(player?: Player): boolean {
    return !this.goesOnAt(startOfDay(this.world.today() + 1), player);
  }

  /** The seconds until the daily gifts and limits start afresh. It is -1 on the last day, when they don't any more. */
  secondsToRefresh(player?: Player): number {
    return this.isLastDay(player) ? -1 : secondsToMidnight(this.world.clock.now());
  }

  /** Such as "6天3小时". */
  timeLeftText(player?: Player): string {
    return lengthText(1000 * this.secondsLeft(player));
  }

  /** Such as "1月5日-1月11日". */
  timeText(player?: Player): string {
    const run = this.runOf(player);
    if (!run) return '已结束';
    if (run.days === Infinity) return '长期有效';
    const days = [run.firstDay, run.firstDay + run.days - 1].map(dateOf);
    return days.map(({ month, date }) => `${month}月${date}日`).join('-');
  }
}

export class Activity extends Occasion<ActivityPlan> {
  readonly key = `${this.plan.type}`;
  readonly type = this.plan.type;
  readonly id = this.plan.id ?? this.plan.type;

  /** For the `only` of a command that all activities share. */
  readonly isMeant = ({ activeid }: { activeid: number }): boolean => activeid === this.id;

  /** What every reply to `LOGIN_SERVER_ACTIVITY_QUERY` begins with. */
  page(player: Player) {
    return { activitiId: this.id, timeStr: this.timeText(player), endTime: this.endsAt(player) };
  }

  protected scheduledFor(player?: Player): Run | undefined {
    return this.world.calendar.scheduleOf(this, player);
  }
}

export class Season extends Occasion<SeasonPlan> {
  readonly key = `season${this.plan.id}`;
  readonly id = this.plan.id;

  covers(seasonId: number): boolean {
    return seasonId === this.id;
  }

  protected scheduledFor(player?: Player): Run | undefined {
    return this.world.calendar.seasonScheduleOf(this, player);
  }
}

/** An occasion that runs with any season, or with some of them. It is for what several seasons share. */
export class SeasonSpan extends Occasion {
  constructor(
    world: World,
    readonly key: string,
    private readonly ids: readonly number[],
  ) {
    super(world, { name: '赛季', overText: SEASON_OVER });
  }

  /** Whether it runs with that season. */
  covers(seasonId: number): boolean {
    return this.ids.length === 0 || this.ids.includes(seasonId);
  }

  /** The season that runs for the player, if it belongs to the span. */
  seasonOf(player?: Player): Season | undefined {
    const season = this.world.calendar.seasonOf(player);
    return season && this.covers(season.id) ? season : undefined;
  }

  /** All seasons share one turn. Until it ends, a player keeps what he has reached in a season that he has left. */
  override recordedRun(): Run | undefined {
    return this.runOf();
  }

  /** What players share in a season goes by the turn, since some have chosen a season whose turn it isn't. */
  protected scheduledFor(player?: Player): Run | undefined {
    return player ? this.seasonOf(player)?.runOf(player) : this.world.calendar.seasonTurn();
  }
}
