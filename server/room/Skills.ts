import type { Award } from '@game/common/data/props';
import { SKILL_GROUPS } from '@game/common/ids';
import { buildProto, CmdCode, type Draft } from '@game/common/proto';
import type { SkillItem, SkillUseBegin, SkillUseEnd, SkillUseResp } from '@game/common/proto';
import { Timers } from '../core/Timers';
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
  /** Its time waits for a player who reconnects. Any other ends with his line. */
  outlastsLine?: boolean;
  /** It is listed inside a private boss instance too. */
  isInInstance?: boolean;
  /** Without it, every room lists it. */
  isOffered?(seat: Seat): boolean;
  /** A `SkillRefusal` when it can't be used now. It may throw a `Refusal` instead. */
  refusal?(seat: Seat, extInfo?: string): number | undefined;
  /** Runs between the reply and the begin push, whose fields it may amend. */
  begin?(run: SkillRun): void;
  /** Runs before the end push, also when the player has left or lost his socket. */
  end?(run: SkillRun): void;
}

/** What keeps a cannon from firing for a while. */
type Hindrance = 'wave' | 'skin skill' | 'wheel' | 'bankruptcy' | 'boss to come';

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
    this.endIn(this.beginPush.secondsLeft ?? this.rule.duration);
    this.rule.begin?.(this);
    for (const viewer of this.seat.room.humans)
      if (viewer === this.seat || !viewer.instance)
        viewer.push(CmdCode.GAME_SERVER_PUSH_SKILL_BEGIN, buildProto.SkillUseBegin, this.beginPush);
  }

  /** In place of the time that it had left. */
  endIn(seconds: number): void {
    this.endsAt = this.seat.room.world.clock.now() + seconds * 1000;
    this.ending.cancelAll();
    this.ending.after(seconds * 1000, () => this.end());
  }

  get secondsLeft(): number {
    return Math.max(0, this.endsAt - this.seat.room.world.clock.now()) / 1000;
  }

  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    for (const timers of [this.timers, this.ending]) timers.cancelAll();
    this.rule.end?.(this);
    this.seat.room.broadcast(CmdCode.GAME_SERVER_PUSH_SKILL_END, buildProto.SkillUseEnd, this.endPush);
  }
}

interface Use {
  run: SkillRun;
  readyAt: number;
  /** It was broken off at that time, with so much of its own to come. */
  cutOff?: { at: number; secondsLeft: number };
}

const isWaiting = ({ outlastsLine = false }: SkillRule, { cutOff }: Use) => outlastsLine && cutOff !== undefined;

/** The skills of all features, and what each seat has made of them. */
export class Skills {
  private readonly rules: SkillRule[] = [];
  private readonly lastUses = new WeakMap<Seat, Map<SkillRule, Use>>();
  /** They overlap, and the time of paid skills waits for the end of the last. */
  private readonly hindrances = new WeakMap<Seat, Set<Hindrance>>();
  /** The play that has made a seat's skills useless. */
  private readonly plays = new WeakMap<Seat, { isIdle(rule: SkillRule): boolean; isOn(): boolean }>();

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
    return uses.filter(([rule, use]) => !use.run.isOver || isWaiting(rule, use)).map(([rule]) => rule);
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
    const status = this.refusalOf(seat, rule, extInfo);
    if (status) return refuse(status);

    const costs = seat.isRobot ? undefined : rule.costs;
    const cost = costs?.find(it => it && wallet.count(it.id) >= it.count);
    if (costs && !cost) return refuse(buildProto.SkillRefusal.PROPS_SHORT);
    const paid = cost && !rule.isPaidLater ? [cost] : [];
    wallet.take(...paid);

    const run = new SkillRun(seat, rule, cost, extInfo);
    const readyAt = seat.room.world.clock.now() + (rule.cd ?? rule.duration) * 1000 - SLACK_MS;
    this.running(seat, id)?.end();
    this.lastUses.set(seat, new Map(this.lastUses.get(seat)).set(rule, { run, readyAt }));
    const toolsChange = paid.map(it => ({ id: it.id, count: wallet.count(it.id) }));
    reply?.({ result: 0, treasureUpdate: { score: wallet.score, toolsChange } });
    run.begin();
    if (this.hindrances.get(seat)?.size) this.letWait(seat);
    return run;
  }

  /** The player has left or lost his line, or his cannon has to rest. */
  breakOff(seat: Seat, isAffected: (rule: SkillRule) => boolean = () => true): void {
    const at = seat.room.world.clock.now();
    for (const [rule, use] of this.lastUses.get(seat) ?? []) {
      if (use.run.isOver || !isAffected(rule)) continue;
      use.cutOff = { at, secondsLeft: use.run.secondsLeft };
      use.run.end();
    }
  }

  /** The cannon doesn't fire until `resume`, and the time of what strengthens its shots waits. */
  rest(seat: Seat, hindrance: Hindrance): void {
    if (seat.isRobot) return;
    this.hindrances.set(seat, new Set(this.hindrances.get(seat)).add(hindrance));
    this.letWait(seat);
  }

  resume(seat: Seat, hindrance: Hindrance): void {
    const left = this.hindrances.get(seat);
    if (left?.delete(hindrance) && left.size === 0) this.restore(seat);
  }

  /** The player is back at the seat that he had lost, or his cannon at its work, and so is what he has paid for. */
  restore(seat: Seat): void {
    this.hindrances.delete(seat);
    if (!seat.isPresent || seat.room.world.rooms.seatOf(seat.player) !== seat) return;
    const uses = this.lastUses.get(seat);
    for (const [rule, { run: old, readyAt, cutOff }] of uses ?? []) {
      if (!cutOff || !rule.outlastsLine) continue;
      const run = new SkillRun(seat, rule, old.cost);
      run.beginPush.secondsLeft = cutOff.secondsLeft;
      uses?.set(rule, { run, readyAt: readyAt + seat.room.world.clock.now() - cutOff.at });
      run.begin();
    }
  }

  /** The player hasn't come back in time to what waited for him. Most of it is still worth its price. */
  payBack(seat: Seat): void {
    for (const { run, cutOff } of this.lastUses.get(seat)?.values() ?? []) {
      const { cost, rule } = run;
      if (cost && rule.outlastsLine && cutOff && cutOff.secondsLeft > rule.duration / 2) seat.player.wallet.give(cost);
    }
  }

  /**
   * What strengthens the shots does nothing while a play keeps the cannon from firing, or where it isn't offered, and
   * would be over by the end. So it ends now, its price comes back, and none is sold while the play is on.
   */
  giveBack(seat: Seat, isOn?: () => boolean, isIdle: (rule: SkillRule) => boolean = () => true): void {
    if (isOn) this.plays.set(seat, { isIdle, isOn });
    const { player } = seat;
    // What rests is paid for, too.
    this.restore(seat);
    const idle = this.runsOf(seat).filter(({ rule }) => rule.outlastsLine && isIdle(rule));
    if (idle.length === 0) return;
    for (const run of idle) {
      run.end();
      if (run.cost) player.wallet.give(run.cost);
    }
    player.pushBackpack();
  }

  /** For a player who gets another seat in the place of his old one. */
  carryOver(from: Seat, to: Seat): void {
    this.lastUses.set(to, new Map(this.lastUses.get(from)));
  }

  private letWait(seat: Seat): void {
    this.breakOff(seat, ({ outlastsLine }) => outlastsLine === true);
  }

  private offeredTo(seat: Seat, isInInstance: boolean): SkillRule[] {
    return this.rules.filter(rule => (isInInstance ? rule.isInInstance : (rule.isOffered?.(seat) ?? true)));
  }

  private refusalOf(seat: Seat, rule: SkillRule, extInfo?: string): number | undefined {
    if (!seat.isRobot && seat.player.record.vip < (rule.vip ?? 0)) return buildProto.SkillRefusal.VIP_TOO_LOW;
    const play = this.plays.get(seat);
    if (rule.outlastsLine && play?.isOn() && play.isIdle(rule)) return buildProto.SkillRefusal.NOT_NOW;
    const now = seat.room.world.clock.now();
    const coolsWith = (used: SkillRule) =>
      used === rule || GROUPS_THAT_COOL_TOGETHER.some(group => group === used.group && group === rule.group);
    const isTaken = [...(this.lastUses.get(seat) ?? [])].some(
      ([used, use]) => coolsWith(used) && (now < use.readyAt || isWaiting(used, use)),
    );
    return isTaken ? buildProto.SkillRefusal.NOT_NOW : rule.refusal?.(seat, extInfo);
  }
}

/** Whether the room has fish to freeze, blow up or add to. Where one boss stands, it hasn't. */
export const hasOpenSea = ({ room: { kind } }: Seat): boolean => !kind.loneBoss && !kind.hit;
