import { ALL_KILL_EXEMPT, FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { SPECIALBULLETID } from '@game/common/ids';
import { buildProto, CmdCode, type FireDrillReq } from '@game/common/proto';
import { CatchPlay, catchPlay } from '../../families/catchPlay';
import { feature } from '../../feature';
import type { Right } from '../../room/Rights';

const { DRILLINGBIT } = FISHNAMETYPE;
const AIM_SECONDS = 10;
const FLIGHT_SECONDS = 10;
/** The latest moment to fire. The drill lands before it can be aimed, and may have to be loaded first. */
const AIM_DEADLINE = AIM_SECONDS + 12;
const ROBOT = { aimSeconds: 6, claimMs: 600 };

class DrillFlight extends CatchPlay {
  private readonly budget = Math.round(speciesOf(DRILLINGBIT).worth * this.world.dice.between(0.6, 1.4));
  private right?: Right;

  begin(fishId: number): void {
    const drill = { chairId: this.seat.chair, fishId, duration: FLIGHT_SECONDS, countdown: AIM_SECONDS };
    this.seat.room.broadcast(CmdCode.DRILL_FISH_DEAD, buildProto.UserCatchedDrillFishResp, drill);
    this.endIn(AIM_DEADLINE);
    this.robotWaits(ROBOT.aimSeconds, () => this.fireAsRobot());
  }

  fire({ bulletx, bullety, bulletangle }: FireDrillReq): void {
    if (this.isOver || this.right || !Number.isFinite(bulletangle)) return;
    const { seat, budget, multiple } = this;
    this.right = seat.rights.grant({
      bulletIds: [SPECIALBULLETID.drillingBit],
      seconds: FLIGHT_SECONDS,
      spreadSeconds: FLIGHT_SECONDS - 2,
      budget,
      multiple,
      takes: fish => !fish.onHit && !ALL_KILL_EXEMPT.has(fish.species.kind),
    });
    this.endIn(FLIGHT_SECONDS + 0.5);
    const shot = { chairId: seat.chair, bulletx, bullety, bulletangle };
    seat.push(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillResp, shot);
    // The other client doesn't mirror a drill by itself, as it does a bullet.
    const mirrored = { ...shot, bulletangle: -bulletangle };
    seat.opposite?.push(CmdCode.DRILL_FISH_OTHER_PLAYER_FIRED_DRILL, buildProto.FireDrillResp, mirrored);
  }

  /** Ends the play with a blast. It pays what the flight has left of the budget. */
  protected settle(): void {
    const drilled = this.right?.won ?? 0;
    const rest = Math.round(this.budget * (this.right?.unspent ?? 1)) * this.multiple;
    const totalWinScore = drilled + rest;
    this.right?.revoke();
    this.payWin(rest);
    const end = { chairId: this.seat.chair, totalWinScore, currentScore: this.seat.player.wallet.score };
    this.seat.room.broadcast(CmdCode.DRILL_FISH_GAME_OVER, buildProto.DrillFishGameOver, end);
  }

  /** Fires for a robot, and claims its fish, since no client tests another seat's drill. */
  private fireAsRobot(): void {
    const { dice } = this.world;
    const { robot } = this.seat.room;
    robot?.pause(FLIGHT_SECONDS + 2);
    this.fire({ bulletx: 0, bullety: 0, bulletangle: dice.between(25, 155) });
    this.timers.every(ROBOT.claimMs, () => this.right?.claim(dice.shuffled(robot?.fishInReach ?? []).slice(0, 1)));
  }
}

/** The drill is fired once, and catches what it touches while it flies. */
export const drillingBit = feature('drillingBit', kit => {
  const playOf = catchPlay(kit, { kind: DRILLINGBIT, name: 'drillingBit', Play: DrillFlight });
  kit.onSeat(CmdCode.DRILL_FISH_FIRE_DRILL, { request: buildProto.FireDrillReq }, ({ seat, request }) =>
    playOf(seat)?.fire(request),
  );
});
