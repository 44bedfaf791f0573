import type { Award } from '@game/common/data/props';
import { SKILL_GROUPS } from '@game/common/ids';
import { buildProto, CmdCode, type Draft } from '@game/common/proto';
import type { SkillItem, SkillUseBegin, SkillUseEnd, SkillUseResp } from '@game/common/proto';
import { Refusal } from '../core/Refusal';
import { Timers } from '../core/Timers';
import type { Hold } from './Holds';
import type { Seat } from './Seat';

/** What the server knows of one skill. Times are in seconds. */
export interface SkillRule {
  id: number;
  group?: number;
  duration: number;
  /** The cool-down: as long as the duration, unless said. It is never shorter, since clients end the effect with it. */
  cd?: number;
  vip?: number;
  /** What a use takes, and what it takes instead from a player without that. */
  costs?: readonly [Award, Award?];
  /** A use only needs the cost to be there. `begin` sees to it that `run.cost` is taken later. */
  isPaidLater?: boolean;
  /** The text of its duration icon. */
  describe?: string;
  /** More fields of its entry in the list. */
  record?: Draft<SkillItem>;
  /** The skill strengthens shots. Its time passes only while the player can fire with it. Others end with his line. */
  isForShots?: boolean;
  /** The hold on the cannon while the skill runs. */
  hold?: Hold;
  /** The plays during which the player can use the skill, too. */
  goesWith?: readonly Hold[];
  /** Whether the seat's list has the skill. Without this, every room lists it. */
  isOffered?(seat: Seat): boolean;
  /** Whether a stronger skill makes this one useless now. It isn't sold then, and its time stands still. */
  isOutdone?(seat: Seat): boolean;
  /** Why the skill can't be used now: a text, which at best says what to wait for, or a `SkillRefusal`. */
  refusal?(seat: Seat, extInfo?: string): string | number | undefined;
  /** Runs between the reply and the begin push, whose fields it may amend. */
  begin?(run: SkillRun): void;
  /** Runs before the end push, also when the player has left or lost his socket. */
  end?(run: SkillRun): void;
}

/** A client's cool-down counts frames, and may be over a little early. */
const SLACK_MS = 300;
/** A room that is entered anew, or gets a new list, needs so long for its buttons, which tell of running skills. */
export const BUTTONS_MS = 500;
const GROUPS_THAT_COOL_TOGETHER = [SKILL_GROUPS.SKILL_GROUP_MISSILE, SKILL_GROUPS.SKILL_GROUP_LAMP];

const costText = (cost?: Award) => (cost ? `${cost.id},${cost.count}` : '');

/** A skill at work, from its begin push to its end push. A use whose time has stood still goes on as a new run. */
export class SkillRun {
  /** These timers end with the run. */
  readonly timers: Timers;
  readonly beginPush: Draft<SkillUseBegin>;
  readonly endPush: Draft<SkillUseEnd>;
  isOver = false;
  /** How much of the skill's time is still to come. It is set while that time stands still. */
  secondsWaiting = 0;
  private readonly begunAt: number;
  private endsAt = 0;
  private readonly ending: Timers;

  constructor(
    readonly seat: Seat,
    readonly rule: SkillRule,
    readonly cost: Award | undefined,
    terms: Draft<SkillUseBegin>,
  ) {
    const { world } = seat.room;
    this.timers = new Timers(world);
    this.ending = new Timers(world);
    this.begunAt = world.clock.now();
    this.endPush = { id: String(rule.id), uid: seat.player.id };
    this.beginPush = { ...this.endPush, ...terms };
  }

  /** How much of the skill's time is still to come, whether it passes or stands still. */
  get secondsLeft(): number {
    return this.isOver ? this.secondsWaiting : this.secondsLeftAt(this.seat.room.world.clock.now());
  }

  /** Whether the skill's button can't be used again yet. */
  get isCooling(): boolean {
    const { rule, begunAt, beginPush, seat } = this;
    const seconds = beginPush.secondsLeft ?? rule.cd ?? rule.duration;
    return this.secondsWaiting > 0 || seat.room.world.clock.now() < begunAt + seconds * 1000 - SLACK_MS;
  }

  begin(): void {
    const { rule, seat } = this;
    seat.skillRuns.set(rule, this);
    if (rule.hold) seat.holds.take(rule.hold);
    this.endIn(this.beginPush.secondsLeft ?? rule.duration);
    rule.begin?.(this);
    for (const viewer of seat.room.humans)
      if (viewer === seat || !viewer.instance)
        viewer.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, this.beginPush);
  }

  /** Ends the run after so many seconds, instead of the time that it had left. */
  endIn(seconds: number): void {
    this.endsAt = this.seat.room.world.clock.now() + seconds * 1000;
    this.ending.cancelAll();
    this.ending.after(seconds * 1000, () => this.end());
  }

  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    for (const timers of [this.timers, this.ending]) timers.cancelAll();
    const { rule, seat } = this;
    rule.end?.(this);
    seat.room.broadcast(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, this.endPush);
    if (rule.hold) seat.holds.release(rule.hold);
    seat.room.world.rooms.skills.runOrRestSoon(seat);
  }

  /**
   * Ends the run before its time. What a skill for the shots has left waits until its player can fire again. So does
   * what has run out since the server last heard of him: his page may have been hidden, or his line dead.
   */
  breakOff(): void {
    const { rule, seat, begunAt } = this;
    if (rule.isForShots && !seat.isRobot) this.secondsWaiting ||= this.secondsLeftAt(Math.max(begunAt, seat.playedAt));
    this.end();
  }

  private secondsLeftAt(time: number): number {
    return Math.max(0, this.endsAt - time) / 1000;
  }
}

const shotRunsOf = ({ skillRuns }: Seat) => [...skillRuns.values()].filter(({ rule }) => rule.isForShots);

/** The skills of all features, and their use at each seat. */
export class Skills {
  private readonly rules: SkillRule[] = [];

  add(...rules: SkillRule[]): void {
    this.rules.push(...rules);
  }

  listFor(seat: Seat, isInInstance: boolean): Draft<SkillItem>[] {
    return this.offeredTo(seat, isInInstance).map(({ id, group, duration, cd = duration, vip, costs, ...rule }) => ({
      id: String(id),
      skillGroup: group,
      cd,
      gcd: cd,
      duration,
      vip,
      itemCosts: costText(costs?.[0]),
      itemSecondCost: costText(costs?.[1]),
      describe: rule.describe,
      ...rule.record,
    }));
  }

  runsOf(seat: Seat): SkillRun[] {
    return [...seat.skillRuns.values()].filter(run => !run.isOver);
  }

  /** The skills that the player has paid for and not used up. */
  heldBy(seat: Seat): SkillRule[] {
    return [...seat.skillRuns.values()].filter(({ secondsLeft }) => secondsLeft > 0).map(({ rule }) => rule);
  }

  /** The seat's run of one of these skills. */
  running(seat: Seat, ...ids: number[]): SkillRun | undefined {
    return this.runsOf(seat).find(({ rule }) => ids.includes(rule.id));
  }

  /** Uses a skill. Returns its run, or nothing after a refusal. A robot needs neither props nor a VIP level. */
  use(seat: Seat, id: number, extInfo?: string, reply?: (body: Draft<SkillUseResp>) => void): SkillRun | undefined {
    const { wallet } = seat.player;
    const refuse = (status: number) => void reply?.({ result: -1, status });
    const rule = this.offeredTo(seat, seat.instance !== undefined).find(offered => offered.id === id);
    if (!rule) return refuse(buildProto.SkillRefusal.NOT_IN_THIS_ROOM);
    const reason = this.refusalOf(seat, rule, extInfo);
    if (typeof reason === 'string' && reply) throw new Refusal(reason);
    if (reason) return refuse(Number(reason));

    const costs = seat.isRobot ? undefined : rule.costs;
    const cost = costs?.find(it => it && wallet.count(it.id) >= it.count);
    if (costs && !cost) return refuse(buildProto.SkillRefusal.PROPS_SHORT);
    const paid = cost && !rule.isPaidLater ? [cost] : [];
    wallet.take(...paid);

    this.running(seat, id)?.end();
    reply?.({ result: 0, treasureUpdate: wallet.totalsOf(...paid) });
    const run = new SkillRun(seat, rule, cost, { cannonSkillExtInfo: extInfo });
    run.begin();
    if (!seat.isRobot) seat.room.world.tally.add(seat.player, 'skills', 1, { room: seat.room.placeId, kind: id });
    this.runOrRest(seat);
    return run;
  }

  /** Lets the time of the skills for the shots pass while the player can fire with them, and stand still otherwise. */
  runOrRest(seat: Seat): void {
    for (const run of shotRunsOf(seat)) {
      const { rule, cost, isOver, secondsWaiting: secondsLeft } = run;
      const canRun = seat.isManned && !seat.holds.hinder(rule) && !rule.isOutdone?.(seat);
      if (canRun && secondsLeft > 0) new SkillRun(seat, rule, cost, { secondsLeft }).begin();
      // What ran out by itself while he wasn't firing is used up.
      if (!canRun && !isOver) run.breakOff();
    }
  }

  /** Does the same when the client has its buttons, and has shown the end of a play for so long. */
  runOrRestSoon(seat: Seat, showsEndMs = 0): void {
    seat.room.world.timers.after(showsEndMs + BUTTONS_MS, () => this.runOrRest(seat));
  }

  /** Tells a client again what runs, since it has got new buttons, or its page was hidden. */
  beginAnew(seat: Seat): void {
    for (const run of shotRunsOf(seat)) run.breakOff();
    this.runOrRestSoon(seat);
  }

  /** Ends the skills of a player who has left or lost his line. */
  breakOff(seat: Seat): void {
    for (const run of seat.skillRuns.values()) run.breakOff();
  }

  /** Ends the skills for the shots and returns their price, since the player has no more use for them. */
  giveBack(seat: Seat): void {
    for (const run of shotRunsOf(seat)) if (!run.isOver) run.breakOff();
    this.payBack(seat, 0);
  }

  /** Returns the price of each skill that waits with more than this share of its time left. */
  payBack(seat: Seat, share = 1 / 2): void {
    const unused = [...seat.skillRuns.values()].filter(it => it.secondsWaiting > share * it.rule.duration);
    if (unused.length === 0) return;
    for (const { rule, cost, endPush } of unused) {
      seat.skillRuns.delete(rule);
      if (cost) seat.player.wallet.give(cost);
      // The client knows that the skill has ended, but its button still cools down.
      seat.push(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, { ...endPush, isPaidBack: true });
    }
    seat.player.pushBackpack();
  }

  private offeredTo(seat: Seat, isInInstance: boolean): SkillRule[] {
    return this.rules.filter(rule =>
      isInInstance ? rule.goesWith?.includes('instance') : (rule.isOffered?.(seat) ?? true),
    );
  }

  private refusalOf(seat: Seat, rule: SkillRule, extInfo?: string): string | number | undefined {
    if (!seat.isRobot && seat.player.record.vip < (rule.vip ?? 0)) return buildProto.SkillRefusal.VIP_TOO_LOW;
    if (rule.isOutdone?.(seat)) return '效果不叠加，请等当前的强化结束';
    const coolsWith = (used: SkillRule) =>
      used === rule || GROUPS_THAT_COOL_TOGETHER.some(group => group === used.group && group === rule.group);
    const isCooling = [...seat.skillRuns.values()].some(run => coolsWith(run.rule) && run.isCooling);
    // The button shows that it cools down. The second tap of a double press needs no message.
    if (isCooling) return buildProto.SkillRefusal.NOT_NOW;
    if ((rule.isForShots || rule.hold) && seat.holds.forbid(rule)) return '请等当前玩法结束';
    return rule.refusal?.(seat, extInfo);
  }
}

/** The refusal of a skill that the wave bars, or the formation after it. */
export const AWAIT_FISH = '换场与鱼阵期间无法使用，请稍候';

/** Whether the room has fish to freeze, blow up or add to. A room with a lone boss hasn't. */
export const hasOpenSea = ({ room: { kind } }: Seat): boolean => !kind.loneBoss && !kind.hit;
