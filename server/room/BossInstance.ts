import { buildProto, CannonBossAwardType, CmdCode } from '@game/common/proto';
import { Timers } from '../core/Timers';
import { payPlayWin } from '../families/playWin';
import type { Seat } from './Seat';

/** The bosses in the order of the fight. A boss's death multiplies everything gathered so far by his `income`. */
const INSTANCE_BOSSES = [
  { bossId: 1, hp: 6000, seconds: 45, income: 1.2 },
  { bossId: 2, hp: 9000, seconds: 60, income: 1.3 },
];
const DAMAGE = [70, 130] as const;
/** The hits pay the shots back, so the bosses' incomes are the player's gain. */
const HIT_AWARD = { chance: 0.14, worth: [4, 10] } as const;
const LENT_CANNON = 9;
/** Far above the ids of the sea's fish. */
const FISH_IDS_FROM = 1_000_000_000;
/** How long the client's shows between the fights may take. If it never asks again, the player loses nothing. */
const INTERLUDE_SECONDS = 15;
export const LONGEST_INSTANCE_SECONDS = INSTANCE_BOSSES.reduce(
  (sum, { seconds }) => sum + INTERLUDE_SECONDS + seconds,
  0,
);

const bloodOf = (bosses: typeof INSTANCE_BOSSES): number => bosses.reduce((sum, { hp }) => sum + hp, 0);

/** One player's fight against the bosses, away from the room's sea. What he gathers is paid at the end. */
export class BossInstance {
  private readonly timers: Timers;
  private beaten = 0;
  private hp = 0;
  /** When the present fight ends. It isn't set between the fights. */
  private endsAt?: number;
  private gathered = 0;

  /** `onEnd` is told which share of the bosses' blood the player has drawn, however the fight ends. */
  constructor(
    private readonly seat: Seat,
    private readonly onEnd = (_drawn: number): void => {},
  ) {
    this.timers = new Timers(seat.room.world);
  }

  get isWon(): boolean {
    return this.beaten === INSTANCE_BOSSES.length;
  }

  private get boss() {
    return INSTANCE_BOSSES[this.beaten];
  }

  private get fishId(): number {
    return FISH_IDS_FROM + this.beaten;
  }

  begin(): void {
    const { seat } = this;
    seat.instance = this;
    // The client removes all bullets from the sea.
    seat.recallBullets();
    seat.holds.take('instance');
    seat.player.pushBelongings();
    this.announce({ in: true });
    this.awaitBoss();
  }

  /** Shows a boss to a client that is ready for him. His time runs from the first such call. */
  showScene(): void {
    if (this.isWon) return;
    const { seat, boss } = this;
    const now = seat.room.world.clock.now();
    if (this.endsAt === undefined) {
      seat.recallBullets();
      seat.player.pushBelongings();
      this.endsAt = now + boss.seconds * 1000;
      this.endIn(boss.seconds);
    }
    seat.push(CmdCode.CANNON_BOSS_SCENE_INFO, buildProto.CannonDungeonInfoResp, {
      bossId: boss.bossId,
      uniqueId: this.fishId,
      // The incomes of later bosses are kept secret.
      bossInfoList: INSTANCE_BOSSES.map(({ bossId, income }, i) => ({ bossId, income: i > this.beaten ? 0 : income })),
      remainSeconds: Math.ceil((this.endsAt - now) / 1000),
      remainHp: this.hp,
      totalHp: boss.hp,
      totalAward: this.gathered,
      cannonId: LENT_CANNON,
      cannonStage: 1,
      bullet: seat.multiple,
    });
    seat.holds.release('bossToCome');
  }

  hit(bulletId: number, fishId: number): void {
    const { seat } = this;
    const { dice } = seat.room.world;
    // A bullet that hits the sea behind, or a dead boss, is paid back when the next boss or the sea is there.
    if (this.endsAt === undefined || fishId !== this.fishId) return;
    const bullet = seat.magazine.spend(bulletId);
    if (!bullet) return;
    this.hp = Math.max(0, this.hp - dice.integer(...DAMAGE));
    seat.push(CmdCode.CANNON_BOSS_HP_CHANGE, buildProto.CannonBossHpReduceResp, { remainHp: this.hp });
    if (this.hp === 0) this.kill();
    else if (dice.chance(HIT_AWARD.chance)) {
      this.grant(CannonBossAwardType.HIT, dice.integer(...HIT_AWARD.worth) * bullet.multiple);
    }
  }

  /** Ends the fight and pays. `bossDie` says that the client has left by itself; otherwise the push makes it leave. */
  end(bossDie = false): void {
    const { seat, gathered } = this;
    const left = this.hp + bloodOf(INSTANCE_BOSSES.slice(this.beaten + 1));
    this.timers.cancelAll();
    seat.instance = undefined;
    seat.holds.release('bossToCome');
    seat.holds.release('instance');
    payPlayWin(seat, gathered);
    this.onEnd(1 - left / bloodOf(INSTANCE_BOSSES));
    this.announce({ in: false, bossDie, totalAward: gathered });
  }

  /** Ends the fight of a player who plays on in the room. His screen has no fish yet. */
  returnToSea(bossDie = false): void {
    const { room } = this.seat;
    // The client's clock begins anew, and the sea is filled below.
    this.seat.noteTimeRequest();
    this.seat.recallBullets();
    this.end(bossDie);
    if (room.director.isChangingScene) this.seat.holds.take('wave');
    room.director.greet(this.seat);
  }

  private kill(): void {
    const award = Math.floor(this.gathered * (this.boss.income - 1));
    this.beaten++;
    this.endsAt = undefined;
    this.grant(this.isWon ? CannonBossAwardType.FINAL_KILL : CannonBossAwardType.BOSS_KILL, award);
    this.awaitBoss();
  }

  /** Holds the cannon while the client shows what comes between the fights. */
  private awaitBoss(): void {
    this.hp = this.isWon ? 0 : this.boss.hp;
    this.seat.holds.take('bossToCome');
    this.endIn(INTERLUDE_SECONDS);
  }

  private grant(type: number, award: number): void {
    this.gathered += award;
    this.seat.push(CmdCode.CANNON_BOSS_AWARD, buildProto.CannonBossAwardResp, {
      type,
      award,
      totalAward: this.gathered,
    });
  }

  private endIn(seconds: number): void {
    this.timers.cancelAll();
    this.timers.after(seconds * 1000, () => this.returnToSea());
  }

  private announce(status: { in: boolean; bossDie?: boolean; totalAward?: number }): void {
    const { room, player } = this.seat;
    room.broadcast(CmdCode.CANNON_BOSS_STATUS_CHANGE, buildProto.CannonBossStatusChangeRes, {
      ...status,
      userId: player.id,
      userScore: player.wallet.score,
    });
  }
}
