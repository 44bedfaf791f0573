import { TOO_LATE } from '@game/common/data/calls';
import type { Award } from '@game/common/data/props';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { profileOf } from '../../../company/Profile';
import type { World } from '../../../core/World';
import { Refusal } from '../../../core/Refusal';
import { scaled } from '../../../families/awards';
import { HOLDS_OUT } from '../../../families/SharedBlood';
import { payBack, PAYBACK_TEXT } from '../../../room/catches';
import type { Hit } from '../../../room/Haul';
import { stakeOf } from '../../../room/Magazine';
import type { Room } from '../../../room/Room';
import { type RoomRules, turnedAway } from '../../../room/RoomRules';
import type { Seat } from '../../../room/Seat';
import { empower } from '../../../room/skillPower';
import type { Kit } from '../../../feature';
import { seatForCue } from '../../../scenarios/Scenario';
import type { Alert } from './alerts';
import type { Club } from './Club';
import { Fight, type FightRecord, newFight, type Standing, UNRANKED } from './Fight';
import { isRunning, type Span } from './hours';

const TICK_MS = 1000;
/** The end is told until the seat is left: a hidden page drops pushes, and a reconnection closes the end's views. */
const END_TOLD_EVERY_TICKS = 3;
const CRITICAL = { chance: 0.12, factor: 2 };
/** A boss that gets away pays this share of the prizes. */
const ESCAPED_SHARE = 0.5;

/** What every field's rules say of its shots and of its boss. */
export const SHOTS_RULE = `开炮照常消耗幸运豆，${PAYBACK_TEXT}。BOSS${HOLDS_OUT}。`;

export interface BattlefieldPlan {
  name: string;
  /** Calls the clubs. If they are too late to come, they hear so by the same command. */
  alert: Alert;
  /** The club's project that opens the field and raises its prizes. */
  project: number;
  multiples: readonly number[];
  boss: { kind: number; totalBlood: number; layers?: number };
  /** The prizes by place. The last ones are for all places from there on. */
  prizes: readonly (readonly Award[])[];
}

/** What a club is called to. Clubs with the same key fight together. */
export interface Summons {
  key: string;
  span: Span;
  clubs: readonly Club[];
}

export interface Blow {
  damage: number;
  isCritical: boolean;
}

/** A kind of room in which clubs fight a lone boss, from their admission to their prizes. */
export abstract class Battlefield {
  protected readonly world: World;
  private readonly kind: RoomRules;
  /** The running fights by their keys. */
  private readonly fights = new Map<string, Fight>();
  private readonly records: () => Record<string, FightRecord>;
  private ticks = 0;

  constructor(
    { world, shared }: Kit,
    protected readonly plan: BattlefieldPlan,
  ) {
    const { alert, name, multiples, boss } = plan;
    this.world = world;
    this.records = shared((): Record<string, FightRecord> => ({}), { key: 'fights' });
    for (const key of Object.keys(this.records())) this.open(key);
    this.kind = world.rooms.open({
      typeId: 9,
      serverId: alert.serverId,
      name,
      multiples: [...multiples],
      minScore: 0,
      expRate: 1,
      robots: false,
      partyOf: player => this.summonsFor(player)?.key ?? '',
      admit: player => {
        const fight = this.fightFor(player);
        if (!fight || fight.outcome) throw turnedAway(fight ? `本场${name}已结束` : `${name}未开放`);
      },
      callBack: ({ room, player }) => {
        const fight = this.fightIn(room);
        if (!fight || fight.outcome) return;
        const { cmd, serverId, tips } = alert;
        const call = { serverId, tips, secondsLeft: fight.secondsLeft };
        player.push(cmd, buildProto.BossBeginAlertResp, call);
      },
      loneBoss: room => {
        const fight = this.fightIn(room);
        const info = { totalBlood: boss.totalBlood, uid: boss.layers };
        return fight && !fight.outcome ? { kind: boss.kind, seconds: fight.secondsLeft, info } : undefined;
      },
      load: (seat, shot) => {
        const fight = this.fightIn(seat.room);
        shot.isBarred ||= !fight || fight.outcome !== undefined || this.isSilenced(seat);
        empower(seat, shot);
      },
      hit: (seat, hit) => this.strike(seat, hit),
    });
    world.timers.every(TICK_MS, () => this.tick());
  }

  protected abstract summonsOf(club: Club): Summons | undefined;
  protected abstract tellBlow(seat: Seat, blow: Blow, fight: Fight): void;
  /** Tells a table how the fight stands: once a second, and a last time when it is over. */
  protected abstract tellCourse(room: Room, fight: Fight): void;
  protected abstract tellEnd(seat: Seat, fight: Fight): void;
  /** Called at a fighter's first blow, with the clubs that fight. */
  protected begin?(clubs: readonly Club[]): void;
  /** Called when the fight is over, to settle it for the clubs. */
  protected abstract conclude(fight: Fight): void;

  get isOccupied(): boolean {
    return this.world.rooms.seatsIn(this.kind).length > 0;
  }

  /** The fight at the player's table, or else the one that he would join. */
  fightOf(player: Player): Fight | undefined {
    const room = this.world.rooms.seatOf(player)?.room;
    return room?.kind === this.kind ? this.fightIn(room) : this.fightFor(player);
  }

  /** The running fight at the player's table. Cues call this. */
  fightForCue(player: Player): Fight {
    const fight = this.fightIn(seatForCue(this.world, player).room);
    if (!fight || fight.outcome) throw new Refusal('Join this boss’s fight first');
    return fight;
  }

  fightIn({ kind, party }: Room): Fight | undefined {
    return kind === this.kind ? this.fights.get(String(party)) : undefined;
  }

  end(fight: Fight): void {
    fight.end();
    this.payAll(fight);
    this.withdrawCall(fight);
    this.conclude(fight);
    for (const room of this.tablesOf(fight)) {
      room.endFight();
      this.tellCourse(room, fight);
      this.announceEnd(room, fight);
    }
  }

  protected payAll(fight: Fight): void {
    for (const standing of fight.standings) this.pay(fight, standing);
  }

  /** The clubs that are called to the fight. */
  protected clubsIn(fight: Fight): Club[] {
    return this.world.clubs.all.filter(club => this.fights.get(this.summonsOf(club)?.key ?? '') === fight);
  }

  protected isSilenced(_seat: Seat): boolean {
    return false;
  }

  /** By how much every hit is multiplied. */
  protected weaknessOf(_fight: Fight): number {
    return 1;
  }

  protected prizesFor(fight: Fight, { userId, rank }: Standing): Award[] {
    const { prizes, project } = this.plan;
    const percent = this.world.clubs.of(userId)?.valueOf(project) ?? 100;
    return scaled(prizes[Math.min(rank, prizes.length) - 1], percent * this.shareOf(fight));
  }

  protected shareOf(fight: Fight): number {
    return fight.outcome === 'killed' ? 1 : ESCAPED_SHARE;
  }

  protected standingOf(player: Player, standings: readonly Standing[]): Standing {
    const unranked = { ...profileOf(player), rank: UNRANKED, damage: 0 };
    return standings.find(({ userId }) => userId === player.id) ?? unranked;
  }

  private summonsFor({ id }: Player): Summons | undefined {
    const club = this.world.clubs.of(id);
    const summons = club?.levelOf(this.plan.project) ? this.summonsOf(club) : undefined;
    return isRunning(summons?.span, this.world.clock.now()) ? summons : undefined;
  }

  /** The fight that the player would join. It is set up when its first real player comes. */
  private fightFor(player: Player): Fight | undefined {
    const summons = this.summonsFor(player);
    if (!summons) return undefined;
    const { key, span, clubs } = summons;
    if (!this.fights.has(key)) {
      const memberIds = clubs.flatMap(club => club.record.members.map(({ userId }) => userId));
      const madeUpIds = memberIds.filter(userId => this.world.company.isMadeUp(userId));
      this.records()[key] = newFight(this.world, span, this.plan.boss.totalBlood, madeUpIds);
      this.open(key);
    }
    return this.fights.get(key);
  }

  private open(key: string): void {
    this.fights.set(key, new Fight(this.world, this.plan.boss.totalBlood, this.records()[key]));
  }

  private forget(key: string): void {
    this.fights.delete(key);
    delete this.records()[key];
  }

  private withdrawCall(fight: Fight): void {
    const { cmd, serverId } = this.plan.alert;
    for (const club of this.clubsIn(fight))
      club.broadcast(cmd, buildProto.BossBeginAlertResp, { serverId, secondsLeft: TOO_LATE });
  }

  private tablesOf(fight: Fight): Room[] {
    return this.world.rooms.tablesOf(this.kind).filter(room => this.fightIn(room) === fight);
  }

  /** Books a hit. A robot is one of the made-up fighters, whose damage follows the clock instead. */
  private strike(seat: Seat, { bullet }: Hit): void {
    const fight = this.fightIn(seat.room);
    if (!fight || fight.outcome || seat.isRobot) return;
    const isCritical = this.world.dice.chance(CRITICAL.chance);
    if (fight.damageOf(seat.player.id) === 0) this.begin?.(this.clubsIn(fight));
    payBack(seat, bullet);
    const force = stakeOf(bullet) * this.weaknessOf(fight) * (isCritical ? CRITICAL.factor : 1);
    this.tellBlow(seat, { damage: fight.wound(seat.player.id, force), isCritical }, fight);
    if (fight.leftBlood === 0) this.end(fight);
  }

  private tick(): void {
    this.ticks++;
    for (const [key, fight] of this.fights) {
      const tables = this.tablesOf(fight);
      if (!fight.outcome) this.advance(fight, tables);
      else if (tables.length === 0 && fight.secondsLeft === 0) this.forget(key);
      else if (this.ticks % END_TOLD_EVERY_TICKS === 0) for (const room of tables) this.announceEnd(room, fight);
    }
  }

  private advance(fight: Fight, tables: readonly Room[]): void {
    fight.letMadeUpFight();
    if (fight.leftBlood === 0 || fight.secondsLeft === 0) return this.end(fight);
    for (const room of tables) {
      this.seatComrade(room, fight);
      this.tellCourse(room, fight);
    }
  }

  private seatComrade(room: Room, { madeUpIds }: Fight): void {
    const { options, company, dice } = this.world;
    if (options.robots !== false && !room.robot && madeUpIds.length > 0)
      room.seatRobot(company.find(dice.pick(madeUpIds)));
  }

  /** Pays a player his prizes. If he has left the room, they come by mail. */
  private pay(fight: Fight, standing: Standing): void {
    const { accounts, rooms, post } = this.world;
    const [player, awards] = [accounts.withId(standing.userId), this.prizesFor(fight, standing)];
    fight.prizes.set(standing.userId, awards);
    if (!player) return;
    const seat = rooms.seatOf(player);
    const isThere = seat?.isPresent === true && this.fightIn(seat.room) === fight;
    const content = [`您在${this.plan.name}中造成${markedBeans(standing.damage)}点伤害，排名第${standing.rank}。`];
    post.pay(player, { title: `${this.plan.name}奖励`, content, awards }, isThere);
  }

  private announceEnd(room: Room, fight: Fight): void {
    for (const seat of room.humans) {
      seat.player.pushBelongings();
      this.tellEnd(seat, fight);
    }
  }
}
