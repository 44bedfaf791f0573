import { CrabCannon, NOT_WITH_ARMED_CRAB } from '@game/common/data/catchPlays';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { CatchPlay, catchPlay } from '../../families/catchPlay';
import { feature } from '../../feature';
import { type Haul, scoreOfHaul } from '../../room/Haul';
import type { Shot } from '../../room/Magazine';

/** Either cannon gains one shot's price with each shot, so that its time is about the crab's worth. */
const SECONDS = 22;
const POWER = 2;
const EXTRA = { leastWorth: 8, seconds: 2, times: 4 };
/** Room for quick cannons, and for the shots before the wheel. */
const MOST_SHOTS = 1.5 * SHOTS_PER_SECOND * (SECONDS + EXTRA.seconds * EXTRA.times);
const WHEEL_DEADLINE = 25;
const ROBOT_WHEEL_SECONDS = 7;

class CrabTime extends CatchPlay {
  private readonly cannon = this.seat.room.kind.multiples.includes(this.multiple) ? this.multiple : this.seat.multiple;
  /** The power cannon is no use to an empty purse. */
  private readonly isFree = this.seat.player.wallet.score < MOST_SHOTS * this.cannon || this.world.dice.chance(0.5);
  /** Unset until the wheel has stopped. */
  private endsAt?: number;
  private extras = 0;
  private shots = 0;
  private won = 0;

  private get leftMs(): number {
    return this.endsAt ? Math.max(0, this.endsAt - this.world.clock.now()) : SECONDS * 1000;
  }

  override idles(skillId: number): boolean {
    return NOT_WITH_ARMED_CRAB.includes(skillId);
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
    this.world.rooms.skills.rest(this.seat, 'wheel');
    this.robotWaits(ROBOT_WHEEL_SECONDS, () => this.startClock());
  }

  /** The wheel has stopped, and the cannon fires again. */
  startClock(): void {
    if (this.endsAt) return;
    this.setClock(SECONDS * 1000);
    this.world.rooms.skills.resume(this.seat, 'wheel');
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
    this.extras++;
    this.setClock(this.leftMs + addTimeMillis);
    this.seat.room.broadcast(CmdCode.ARMED_CRAB_CATCH_TIME_FISH, buildProto.ArmedCrabAddTimeResp, {
      chairId: this.seat.chair,
      addTimeMillis,
      leftTimeMillis: this.leftMs,
    });
  }

  /** Time that its player couldn't use is paid out as the shots that it would have held. */
  protected settle(): void {
    this.world.rooms.skills.resume(this.seat, 'wheel');
    const unusedShots = Math.min(Math.floor(this.leftMs / 1000) * SHOTS_PER_SECOND, MOST_SHOTS - this.shots);
    const refund = Math.max(0, unusedShots) * this.cannon;
    this.pay(refund);
    const end = { chairId: this.seat.chair, totalGetScore: this.won + refund };
    this.seat.room.broadcast(CmdCode.ARMED_CRAB_TIME_OUT, buildProto.ArmedCrabEndResp, end);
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

  kit.onSeat(CmdCode.ARMED_CRAB_DRAW, {}, ({ seat }) => runningAt(seat)?.startClock());
  kit.when('loading', (seat, shot) => runningAt(seat)?.load(shot), { robots: true });
  kit.when('fire', seat => runningAt(seat)?.countShot(), { robots: true });
  kit.when('caught', (seat, haul) => runningAt(seat)?.count(haul), { robots: true });
});
