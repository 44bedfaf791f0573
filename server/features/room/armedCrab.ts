import { CrabCannon } from '@game/common/data/catchPlays';
import { score } from '@game/common/data/props';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { CatchPlay, catchPlay } from '../../families/catchPlay';
import { feature } from '../../feature';
import { type Haul, scoreOfHaul } from '../../room/Haul';
import type { Hold } from '../../room/Holds';
import type { Shot } from '../../room/Magazine';

/** Each shot of either cannon gains the price of one, so the time is worth about as much as the crab. */
const SECONDS = 22;
const POWER = 2;
const EXTRA = { leastWorth: 8, seconds: 2, times: 4 };
/** The most shots that count. It leaves room for quick cannons, and for shots before the wheel has stopped. */
const MOST_SHOTS = 1.5 * SHOTS_PER_SECOND * (SECONDS + EXTRA.seconds * EXTRA.times);
const WHEEL_DEADLINE = 25;
const ROBOT_WHEEL_SECONDS = 7;
/** The client has the lent cannon until it hears of the end, and its last shots come after that. */
const LAST_SHOTS_MS = 1000;

class CrabTime extends CatchPlay {
  protected override readonly hold: Hold = 'crab';
  private readonly cannon = this.seat.room.kind.multiples.includes(this.multiple) ? this.multiple : this.seat.multiple;
  /** The power cannon is of no use to a player with few beans. */
  private readonly isFree = this.seat.player.wallet.score < MOST_SHOTS * this.cannon || this.world.dice.chance(0.5);
  /** Set when the wheel has stopped. */
  private endsAt?: number;
  private extras = 0;
  private shots = 0;
  private won = 0;

  get lendsCannon(): boolean {
    return this.world.clock.now() < this.endedAt + LAST_SHOTS_MS;
  }

  private get promisedShots(): number {
    return SHOTS_PER_SECOND * (SECONDS + EXTRA.seconds * this.extras);
  }

  begin(): void {
    this.seat.room.broadcast(CmdCode.ARMED_CRAB_DEAD, buildProto.ArmedCrabCatchResp, {
      chairId: this.seat.chair,
      cannonType: this.isFree ? CrabCannon.FREE : CrabCannon.POWER,
      userCannon: this.cannon,
      eneryMultiple: POWER,
      lastTimeMillis: SECONDS * 1000,
    });
    this.allow(WHEEL_DEADLINE);
    this.seat.holds.take('wheel');
    this.robotWaits(ROBOT_WHEEL_SECONDS, () => this.startClock());
  }

  /** Starts the time, when the wheel has stopped and the cannon fires again. */
  startClock(): void {
    if (this.endsAt) return;
    this.setClock(SECONDS * 1000);
    this.seat.holds.release('wheel');
  }

  load(shot: Shot): void {
    if (this.shots >= MOST_SHOTS) return;
    if (this.isFree) Object.assign(shot, { price: [], multiple: this.cannon });
    else if (shot.multiple <= this.cannon) shot.power *= POWER;
  }

  countShot(): void {
    this.shots++;
  }

  count(haul: Haul): void {
    if (haul.right) return;
    this.won += scoreOfHaul(haul);
    const isBig = haul.fish.some(({ fish }) => fish.species.worth >= EXTRA.leastWorth);
    if (!isBig || !this.endsAt || this.extras === EXTRA.times) return;
    const addTimeMillis = EXTRA.seconds * 1000;
    const leftTimeMillis = this.endsAt - this.world.clock.now() + addTimeMillis;
    this.extras++;
    this.setClock(leftTimeMillis);
    this.seat.room.broadcast(CmdCode.ARMED_CRAB_CATCH_TIME_FISH, buildProto.ArmedCrabAddTimeResp, {
      chairId: this.seat.chair,
      addTimeMillis,
      leftTimeMillis,
    });
  }

  /** Pays the price of each promised shot that the player didn't fire, whatever has kept him from it. */
  protected settle(): void {
    this.seat.holds.release('wheel');
    const refund = Math.max(0, this.promisedShots - this.shots) * this.cannon;
    this.seat.player.wallet.give(score(refund));
    const end = { chairId: this.seat.chair, totalGetScore: this.won + refund };
    this.seat.room.broadcast(CmdCode.ARMED_CRAB_TIME_OUT, buildProto.ArmedCrabEndResp, end);
    if (refund > 0) this.seat.player.pushBelongings();
  }

  private setClock(ms: number): void {
    this.endsAt = this.world.clock.now() + ms;
    this.endIn(ms / 1000);
  }
}

/** The armed crab lends a free or a doubly strong cannon for a time, which big fish prolong. */
export const armedCrab = feature('armedCrab', kit => {
  const playOf = catchPlay(kit, { kind: FISHNAMETYPE.ARMEDCRAB, name: 'armedCrab', Play: CrabTime });
  const runningAt: typeof playOf = seat => (playOf(seat)?.isOver ? undefined : playOf(seat));
  const lenderTo: typeof playOf = seat => (playOf(seat)?.lendsCannon ? playOf(seat) : undefined);

  kit.onSeat(CmdCode.ARMED_CRAB_DRAW, {}, ({ seat }) => runningAt(seat)?.startClock());
  kit.when('loading', (seat, shot) => lenderTo(seat)?.load(shot), { robots: true });
  kit.when('fire', seat => lenderTo(seat)?.countShot(), { robots: true });
  kit.when('caught', (seat, haul) => runningAt(seat)?.count(haul), { robots: true });
});
