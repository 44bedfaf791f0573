/*
 * Runs one monster's room through battle after battle. The tick ends a battle whose time or blood
 * has run out and opens the next; a hit wins an award, wounds the monster and may end the battle
 * at once. Each table stays bound to the battle it first met, so its player still sees that result
 * after a new battle has opened. The current and the previous battle are kept in saved records,
 * the previous one for the ranking page. Ending a battle freezes its result first, and letters,
 * pages and messages then read from it.
 */
import { TOO_LATE } from '@game/common/data/calls';
import { BATTLE_MS, monsterName, MonsterStatus } from '@game/common/data/northSea';
import type { Award } from '@game/common/data/props';
import { GAME_TYPES } from '@game/common/ids';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { Refusal } from '../../../core/Refusal';
import type { World } from '../../../core/World';
import type { Kit } from '../../../feature';
import { nobleRankOf, nobleRankWithId } from '../../../families/nobleRanks';
import { powerOf } from '../../../families/power';
import type { Hit } from '../../../room/Haul';
import { comfortableScore, type RoomRules } from '../../../room/RoomRules';
import type { Seat } from '../../../room/Seat';
import { empower } from '../../../room/skillPower';
import { Battle, type BattleRecord, RANKED_PLACES, type Standing } from './Battle';
import { KILLERS_PRIZE, MULTIPLES, prizeOf, rankAwardTypeOf, spoilsAt } from './spoils';

/**
 * Three monsters take turns, so each lair fights for one third of its cycle and waits for two.
 */
const CYCLE_MS = 3 * BATTLE_MS;
/** An opening is announced only if it is newer than this. The clock may have leapt over an older one. */
const NEWS_MS = 3000;
/** The result is told when the players have seen the monster fall. */
const FALL_MS = 2500;
const CRITICAL = { chance: 0.1, factor: 2 };
export const BONUS = { powerPerPercent: 200, most: 100 };

export interface Monster {
  bossId: number;
  serverId: number;
  fishType: number;
  nobleLv: number;
  needPower: number;
  totalHp: number;
  /** The monster appears at this minute of every hour. */
  minute: number;
}

/**
 * An open battle has no entry, so admission goes on to the player's own power and rank.
 */
const WHY_CLOSED: Partial<Record<number, string>> = {
  [MonsterStatus.WAITING]: 'BOSS尚未现身，请等待下次刷新',
  [MonsterStatus.DEAD]: 'BOSS已被击杀，请等待下次刷新',
};

const refused = (reason: string) => new Refusal(reason, ErrorCode.POWER_BOSS_ERROR);

/** A monster's room and his battles, one in every hour. Each player has a table to himself. */
export class Lair {
  readonly room: RoomRules;
  battle: Battle;
  private lastBattle: Battle;
  private readonly world: World;
  /**
   * Read anew at each use, while the battles write their wounds straight into the records it
   * holds.
   */
  private readonly saved: () => { battle: BattleRecord; last: BattleRecord };
  /**
   * Keyed weakly, so a table that is gone doesn't keep its battle in memory.
   */
  private readonly joined = new WeakMap<Seat['room'], Battle>();

  constructor(
    { world, shared }: Kit,
    readonly monster: Monster,
    private readonly collect: (player: Player, award: Award) => void,
  ) {
    // Must be set before latestOpening, which reads the clock from it.
    this.world = world;
    const battleAt = (opensAt: number): BattleRecord => ({ opensAt, damages: {} });
    // Counts from the epoch: minute 15 gives 00:15 on the first day, moved on by whole cycles to
    // the latest opening that isn't in the future.
    const opensAt = this.latestOpening(monster.minute * 60_000);
    // The starting records are this cycle's battle and an empty one a cycle earlier, so there is
    // always a previous battle for the page.
    this.saved = shared(() => ({ battle: battleAt(opensAt), last: battleAt(opensAt - CYCLE_MS) }), {
      key: `battle${monster.bossId}`,
    });
    this.battle = new Battle(world, monster.totalHp, this.saved().battle);
    this.lastBattle = new Battle(world, monster.totalHp, this.saved().last);
    this.room = world.rooms.open({
      typeId: 9,
      serverId: monster.serverId,
      keptUnder: GAME_TYPES.GAME_TYPE_NORTHSEAMONSTER,
      name: monsterName(monster.fishType),
      multiples: MULTIPLES,
      minScore: 0,
      expRate: 1,
      robots: false,
      partyOf: player => player.id,
      admit: player => {
        const reason = WHY_CLOSED[this.status] ?? this.barFor(player);
        if (reason) throw refused(reason);
      },
      callBack: ({ room, player }) => {
        // A battle with time left is the current one, because open ends its predecessor. The
        // seconds that call takes by default therefore fit.
        if (this.battleIn(room).secondsLeft > 0) this.call(player);
      },
      loneBoss: room => {
        const seconds = this.battleIn(room).secondsLeft;
        return seconds > 0 ? { kind: monster.fishType, seconds, pathId: 0 } : undefined;
      },
      load: (seat, shot) => {
        // Keeps a bar that is already set, and adds one as soon as this table's battle is over.
        shot.isBarred ||= this.battleIn(seat.room).secondsLeft === 0;
        empower(seat, shot);
      },
      hit: (seat, hit) => this.strike(seat, hit),
    });
  }

  get status(): number {
    const { secondsLeft, result, opensAt } = this.battle;
    if (secondsLeft > 0) return MonsterStatus.OPEN;
    // A killed monster counts as dead only until his time would have run out, and as awaited after
    // that. One who escaped is awaited at once.
    return result?.killerId && this.world.clock.now() < opensAt + BATTLE_MS
      ? MonsterStatus.DEAD
      : MonsterStatus.WAITING;
  }

  get secondsToNext(): number {
    // Never less than 1, even when the tick that opens the next battle is still due.
    return Math.max(1, Math.ceil((this.battle.opensAt + CYCLE_MS - this.world.clock.now()) / 1000));
  }

  battleIn(room: Seat['room']): Battle {
    // The first question binds the table to the battle of that moment, and later openings don't
    // change it.
    if (!this.joined.has(room)) this.joined.set(room, this.battle);
    return this.joined.get(room) as Battle;
  }

  /** Ends and opens battles by the clock, and tells how the running one goes. It runs once a second. */
  tick(): void {
    const { battle } = this;
    // Blood can run out without a shot, since the rivals' damage grows with the clock.
    if (!battle.result && (battle.secondsLeft === 0 || battle.currentHp === 0)) this.end(battle);
    // Counts from the running battle's own start, so one opened by a cue shifts the ones after it.
    // After a long pause it skips straight to the latest opening.
    const opensAt = this.latestOpening(battle.opensAt);
    if (opensAt > battle.opensAt) {
      this.open(opensAt);
      if (this.world.scenarios.isEveryday && this.world.clock.now() - opensAt < NEWS_MS) this.announce();
    }
    if (!this.battle.result) for (const seat of this.seatsAt(this.battle)) this.tellCourse(seat);
  }

  open(opensAt: number): void {
    // The old battle needs its result before it becomes the last one, or its fighters would get no
    // letters.
    if (!this.battle.result) this.end(this.battle);
    const saved = this.saved();
    // The old record moves on before the new one takes its place; the other way round it would be
    // lost.
    saved.last = saved.battle;
    saved.battle = { opensAt, damages: {} };
    this.lastBattle = this.battle;
    this.battle = new Battle(this.world, this.monster.totalHp, saved.battle);
  }

  /** Calls players once they are idle, unless they have joined by themselves or would be broke there within minutes. */
  announce(): void {
    const { battle, world } = this;
    // Asked when the player becomes idle and not now, as by then the time may be up, the beans
    // spent or the battle joined.
    const isAwaited = ({ id, wallet }: Player) =>
      battle.secondsLeft > 0 && !battle.fighterIds.includes(id) && wallet.score >= comfortableScore(this.room);
    for (const player of this.invited)
      world.rooms.onceIdle(player, () => isAwaited(player) && this.call(player), battle.opensAt + BATTLE_MS);
  }

  end(battle: Battle): void {
    // Must come first: the letters and messages below read the frozen standings and the killer.
    battle.end();
    // Withdraws the call from everyone who could have followed it.
    for (const player of this.invited) this.call(player, TOO_LATE);
    for (const id of battle.fighterIds) {
      const player = this.world.accounts.withId(id);
      if (player) this.mailPrize(player, battle);
    }
    for (const seat of this.seatsAt(battle)) {
      seat.room.endFight();
      this.tellCourse(seat);
    }
    // The seats are looked up when the timer fires, so a player who has left meanwhile is not
    // told.
    this.world.timers.after(battle.result?.killerId ? FALL_MS : 0, () =>
      this.seatsAt(battle).forEach(seat => this.tellEnd(seat)),
    );
  }

  /** Tells a player who sits down or returns how the battle stands. */
  greet(seat: Seat): void {
    this.tellCourse(seat);
    // A player who was away when the battle ended gets the result now.
    if (this.battleIn(seat.room).result) this.tellEnd(seat);
  }

  pageFor({ player, room, multiple }: Seat) {
    // The ranking comes from the previous battle, while the seconds below belong to the table's
    // own.
    const { standings, result } = this.lastBattle;
    const killer = result?.killerId ? this.world.company.find(result.killerId) : undefined;
    const winner = (line: Standing) => ({
      ...line,
      nobleLv: nobleRankWithId(this.world, line.userId),
      awards: prizeOf(line, Boolean(result?.killerId)),
    });
    return {
      power: powerOf(this.world, player),
      remainSeconds: this.battleIn(room).secondsLeft,
      awardShow: spoilsAt(multiple),
      lastKiller: killer && { nickname: killer.nickname, awards: KILLERS_PRIZE },
      rankList: standings.slice(0, RANKED_PLACES).map(winner),
      damageAdd: this.bonusOf(player),
      fishType: this.monster.fishType,
    };
  }

  private get invited(): Player[] {
    return this.world.accounts.online.filter(player => !this.barFor(player));
  }

  private call(player: Player, secondsLeft = this.battle.secondsLeft): void {
    player.push(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo, { ...this.monster, secondsLeft });
  }

  private latestOpening(anyOpening: number): number {
    // With a cycle of three battles, 3.5 battles after an opening gives floor(3.5 / 3) = 1, so the
    // latest one began one cycle later. An opening less than a cycle old is returned unchanged.
    return anyOpening + Math.floor((this.world.clock.now() - anyOpening) / CYCLE_MS) * CYCLE_MS;
  }

  /**
   * Gives the reason that keeps a player out, or undefined if he may fight. Invitations and
   * admission share it, so nobody is called who would be refused for power or rank.
   */
  private barFor(player: Player): string | undefined {
    const { needPower, nobleLv } = this.monster;
    if (powerOf(this.world, player) < needPower) return `战力达到${needPower}才可讨伐该BOSS`;
    return nobleRankOf(this.world, player) < nobleLv ? '该BOSS仅限贵族讨伐' : undefined;
  }

  private bonusOf(player: Player): number {
    // In whole percent: a power of 3100 gives floor(15.5) = 15, and from 20,000 on it stays at
    // 100.
    return Math.min(BONUS.most, Math.floor(powerOf(this.world, player) / BONUS.powerPerPercent));
  }

  private seatsAt(battle: Battle): Seat[] {
    // Leaves out tables still bound to an older battle, which must not get this one's news.
    return this.world.rooms.seatsIn(this.room).filter(seat => this.battleIn(seat.room) === battle);
  }

  /** Strikes the monster. A shot that a skill has made dearer counts as several attacks. */
  private strike(seat: Seat, { bullet }: Hit): void {
    const [{ dice }, { player }, battle] = [this.world, seat, this.battleIn(seat.room)];
    // The attack that fells the monster sets the result, so the rest of a dearer shot neither wins
    // awards nor adds damage.
    for (let attack = 0; attack < bullet.power && !battle.result; attack++) {
      const crit = dice.chance(CRITICAL.chance);
      // At multiple 1000 with a bonus of 15 percent, a critical hit deals 1000 × 1.15 × 2 = 2300.
      const force = bullet.multiple * (1 + this.bonusOf(player) / 100) * (crit ? CRITICAL.factor : 1);
      const { id: awardId, award } = dice.weighted(spoilsAt(bullet.multiple));
      this.collect(player, award);
      const damage = battle.wound(player, force);
      seat.push(CmdCode.POWER_BOSS_ATTACK_RESP, buildProto.PowerBossAttackResp, { awardId, damage, crit });
      // Ends it here rather than at the next tick, so no other player's shot can become the last
      // attack.
      if (battle.currentHp === 0) this.end(battle);
    }
  }

  private mailPrize(player: Player, battle: Battle): void {
    const [standing, killerId] = [battle.standingOf(player), battle.result?.killerId];
    const prize = prizeOf(standing, Boolean(killerId));
    // Damage below one point earns nothing, so no letter goes out.
    if (prize.length === 0) return;
    this.world.post.send(player, {
      title: `${this.room.name}讨伐奖励`,
      content: [`您在讨伐${this.room.name}时造成了${standing.points}点伤害。`],
      awards: [...prize, ...(killerId === player.id ? KILLERS_PRIZE : [])],
    });
  }

  private tellCourse(seat: Seat): void {
    const battle = this.battleIn(seat.room);
    seat.push(CmdCode.POWER_BOSS_PUSH_INFO, buildProto.PowerBossPushInfo, {
      currentHp: battle.currentHp,
      totalHp: battle.totalHp,
      rankList: battle.standings.slice(0, RANKED_PLACES),
      myRank: battle.standingOf(seat.player),
    });
  }

  private tellEnd(seat: Seat): void {
    const battle = this.battleIn(seat.room);
    // Read from the table's own battle, as a new one may be running by now.
    const [standing, killerId] = [battle.standingOf(seat.player), battle.result?.killerId];
    seat.push(CmdCode.POWER_BOSS_OVER, buildProto.PowerBossOverRes, {
      bossDie: Boolean(killerId),
      killer: killerId === seat.player.id,
      fishType: this.monster.fishType,
      rank: standing.rank,
      rankAwardType: rankAwardTypeOf(standing, Boolean(killerId)),
      damage: standing.points,
    });
  }
}
