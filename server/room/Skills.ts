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
  /** Never shorter than the duration, since a client ends the effect with the cool-down. Without it, just as long. */
  cd?: number;
  vip?: number;
  /** What a use takes, and what it takes from a player who hasn't that. */
  costs?: readonly [Award, Award?];
  /** A use only needs the cost to be there: `begin` sees to it that `run.cost` is taken. */
  isPaidLater?: boolean;
  /** The text of its duration icon. */
  describe?: string;
  /** More fields of its entry in the list. */
  record?: Draft<SkillItem>;
  /**
   * It strengthens the shots. So its time waits for a player who reconnects or whose page is hidden, and for a cannon
   * that rests. Any other ends with his line.
   */
  outlastsLine?: boolean;
  /** What takes the cannon while it runs. */
  hold?: Hold;
  /** It is listed inside a private boss instance too. */
  isInInstance?: boolean;
  /** Without it, every room lists it. */
  isOffered?(seat: Seat): boolean;
  /** Beside a stronger skill it adds nothing. So it isn't sold then, and its time waits. */
  isOutdone?(seat: Seat): boolean;
  /** When it can't be used now: what the player is told, at best what to wait for. Or a `SkillRefusal`. */
  refusal?(seat: Seat, extInfo?: string): string | number | undefined;
  /** Runs between the reply and the begin push, whose fields it may amend. */
  begin?(run: SkillRun): void;
  /** Runs before the end push, also when the player has left or lost his socket. */
  end?(run: SkillRun): void;
}

/** A client's cool-down counts frames, and may be over a little early. */
const SLACK_MS = 300;
const GROUPS_THAT_COOL_TOGETHER = [SKILL_GROUPS.SKILL_GROUP_MISSILE, SKILL_GROUPS.SKILL_GROUP_LAMP];

const costText = (cost?: Award) => (cost ? `${cost.id},${cost.count}` : '');

/** One use of a skill, from its begin push to its end push. */
export class SkillRun {
  /** They end with the run. */
  readonly timers: Timers;
  readonly beginPush: Draft<SkillUseBegin>;
  readonly endPush: Draft<SkillUseEnd>;
  isOver = false;
  private seconds = 0;
  private endsAt = 0;
  private readonly ending: Timers;

  constructor(
    readonly seat: Seat,
    readonly rule: SkillRule,
    readonly cost: Award | undefined,
    cannonSkillExtInfo?: string,
  ) {
    this.timers = new Timers(seat.room.world);
    this.ending = new Timers(seat.room.world);
    this.endPush = { id: String(rule.id), uid: seat.player.id };
    this.beginPush = { ...this.endPush, cannonSkillExtInfo };
  }

  begin(): void {
    const { rule, seat } = this;
    if (rule.hold) seat.holds.take(rule.hold);
    this.endIn(this.beginPush.secondsLeft ?? rule.duration);
    rule.begin?.(this);
    for (const viewer of seat.room.humans)
      if (viewer === seat || !viewer.instance)
        viewer.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, this.beginPush);
  }

  /** In place of the time that it had left. */
  endIn(seconds: number): void {
    this.seconds = seconds;
    this.endsAt = this.seat.room.world.clock.now() + seconds * 1000;
    this.ending.cancelAll();
    this.ending.after(seconds * 1000, () => this.end());
  }

  get secondsLeft(): number {
    return this.restSince(this.seat.room.world.clock.now()).secondsLeft;
  }

  /** What a player who has been gone since then has missed of it and has still to come, also if it has ended meanwhile. */
  restSince(time: number): Wait {
    const secondsLeft = Math.min(this.seconds, Math.max(0, this.endsAt - time) / 1000);
    return { since: this.endsAt - secondsLeft * 1000, secondsLeft };
  }

  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    for (const timers of [this.timers, this.ending]) timers.cancelAll();
    const { rule, seat } = this;
    this.endsAt = Math.min(this.endsAt, seat.room.world.clock.now());
    rule.end?.(this);
    this.tellEnd();
    if (rule.hold) seat.holds.release(rule.hold);
    else seat.room.world.rooms.skills.heedSoon(seat);
  }

  /** One that waits has ended already, but its button still cools down. */
  payBack(): void {
    const { isOver, cost, endPush, seat } = this;
    endPush.isPaidBack = true;
    if (isOver) this.tellEnd();
    else this.end();
    if (cost) seat.player.wallet.give(cost);
  }

  private tellEnd(): void {
    this.seat.room.broadcast(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, this.endPush);
  }
}

/** The time of a skill stands still since then, with so much of it to come. */
interface Wait {
  since: number;
  secondsLeft: number;
}

interface Use {
  run: SkillRun;
  readyAt: number;
  wait?: Wait;
}

const isHeld = ({ run, wait }: Use) => !run.isOver || wait !== undefined;

/** The skills of all features, and what each seat has made of them. */
export class Skills {
  private readonly rules: SkillRule[] = [];
  private readonly lastUses = new WeakMap<Seat, Map<SkillRule, Use>>();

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
    return [...(this.lastUses.get(seat)?.values() ?? [])].map(({ run }) => run).filter(run => !run.isOver);
  }

  /** What the seat has paid for: also what waits for its player or his cannon. */
  heldBy(seat: Seat): SkillRule[] {
    const uses = [...(this.lastUses.get(seat) ?? [])];
    return uses.filter(([, use]) => isHeld(use)).map(([rule]) => rule);
  }

  /** The seat's run of one of these skills. */
  running(seat: Seat, ...ids: number[]): SkillRun | undefined {
    return this.runsOf(seat).find(({ rule }) => ids.includes(rule.id));
  }

  /** Gives the run, or nothing after a refusal. A robot needs neither props nor a VIP level. */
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

    const run = new SkillRun(seat, rule, cost, extInfo);
    const readyAt = seat.room.world.clock.now() + (rule.cd ?? rule.duration) * 1000 - SLACK_MS;
    this.running(seat, id)?.end();
    this.lastUses.set(seat, new Map(this.lastUses.get(seat)).set(rule, { run, readyAt }));
    reply?.({ result: 0, treasureUpdate: wallet.totalsOf(...paid) });
    run.begin();
    if (!seat.isRobot) seat.room.world.tally.add(seat.player, 'skills', 1, { room: seat.room.placeId, kind: id });
    this.heed(seat);
    return run;
  }

  /** The player has left or lost his line. */
  breakOff(seat: Seat): void {
    for (const [rule, use] of this.lastUses.get(seat) ?? []) this.interrupt(rule, use);
  }

  /** He is back at a hidden page, whose cannon has fired nothing. */
  makeUpFor(seat: Seat): void {
    for (const [rule, use] of this.lastUses.get(seat) ?? []) if (rule.outlastsLine) this.interrupt(rule, use);
    this.heed(seat);
  }

  /** Lets the time of each paid skill run on or stand still, or gives its price back, as the seat's cannon has use of it. */
  heed(seat: Seat): void {
    if (!seat.isManned) return;
    this.refund(seat, rule => this.fateOf(seat, rule) === 'end');
    for (const [rule, use] of this.lastUses.get(seat) ?? []) {
      if (this.fateOf(seat, rule)) this.interrupt(rule, use);
      else this.resume(seat, rule, use);
    }
  }

  /** When all that happens now is over, since whoever is leaving still has his seat. */
  heedSoon(seat: Seat): void {
    seat.room.world.timers.after(0, () => this.heed(seat));
  }

  /** The player leaves for good what waits for him. Most of it is still worth its price. */
  payBack(seat: Seat): void {
    this.refund(seat, ({ duration }, { wait }) => wait !== undefined && wait.secondsLeft > duration / 2);
  }

  /** The fight is over for which he has strengthened his shots. */
  giveBack(seat: Seat): void {
    this.refund(seat, ({ outlastsLine }) => outlastsLine === true);
  }

  /** For a player who gets another seat in the place of his old one. */
  carryOver(from: Seat, to: Seat): void {
    this.lastUses.set(to, new Map(this.lastUses.get(from)));
  }

  private fateOf(seat: Seat, rule: SkillRule): 'wait' | 'end' | undefined {
    if (!rule.outlastsLine) return undefined;
    const fate = seat.holds.fateOf(rule) ?? (rule.isOutdone?.(seat) ? 'wait' : undefined);
    return seat.isRobot && fate === 'wait' ? undefined : fate;
  }

  /** What has run out since he last played is still to come. */
  private interrupt({ outlastsLine }: SkillRule, use: Use): void {
    const rest = use.run.restSince(use.run.seat.playedAt);
    if (outlastsLine && rest.secondsLeft > 0) use.wait ??= rest;
    use.run.end();
  }

  private resume(seat: Seat, rule: SkillRule, { run: old, readyAt, wait }: Use): void {
    if (!wait) return;
    const run = new SkillRun(seat, rule, old.cost);
    run.beginPush.secondsLeft = wait.secondsLeft;
    this.lastUses.get(seat)?.set(rule, { run, readyAt: readyAt + seat.room.world.clock.now() - wait.since });
    run.begin();
  }

  /** Ends what is meant of the skills that run or wait, and returns their price. */
  private refund(seat: Seat, isMeant: (rule: SkillRule, use: Use) => boolean): void {
    const uses = [...(this.lastUses.get(seat) ?? [])].filter(([rule, use]) => isHeld(use) && isMeant(rule, use));
    if (uses.length === 0) return;
    for (const [rule, { run }] of uses) {
      // Whoever turns out to have been gone meanwhile isn't given its time as well.
      this.lastUses.get(seat)?.delete(rule);
      run.payBack();
    }
    seat.player.pushBackpack();
  }

  private offeredTo(seat: Seat, isInInstance: boolean): SkillRule[] {
    return this.rules.filter(rule => (isInInstance ? rule.isInInstance : (rule.isOffered?.(seat) ?? true)));
  }

  private refusalOf(seat: Seat, rule: SkillRule, extInfo?: string): string | number | undefined {
    if (!seat.isRobot && seat.player.record.vip < (rule.vip ?? 0)) return buildProto.SkillRefusal.VIP_TOO_LOW;
    if (rule.isOutdone?.(seat)) return '效果不叠加，请等当前的强化结束';
    const now = seat.room.world.clock.now();
    const coolsWith = (used: SkillRule) =>
      used === rule || GROUPS_THAT_COOL_TOGETHER.some(group => group === used.group && group === rule.group);
    const isTaken = [...(this.lastUses.get(seat) ?? [])].some(
      ([used, use]) => coolsWith(used) && (now < use.readyAt || use.wait),
    );
    // Its button says so already, and says nothing to the second tap of a double press.
    if (isTaken) return buildProto.SkillRefusal.NOT_NOW;
    if (this.fateOf(seat, rule) === 'end' || (rule.hold && seat.holds.bansAim)) return '请等当前玩法结束';
    return rule.refusal?.(seat, extInfo);
  }
}

/** For a skill that the wave or the formation after it bars. */
export const AWAIT_FISH = '换场与鱼阵期间无法使用，请稍候';

/** Whether the room has fish to freeze, blow up or add to. Where one boss stands, it hasn't. */
export const hasOpenSea = ({ room: { kind } }: Seat): boolean => !kind.loneBoss && !kind.hit;
