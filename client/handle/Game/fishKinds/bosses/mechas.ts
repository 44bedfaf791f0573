/*
 * Moves a boss in fixed strides around the room's centre and takes it away after a catch or on the
 * server's message. A seven-second schedule drives the steps: each may turn the node, plays a
 * moving clip and sets the new position when the clip ends. Both endings set _isLifeEnd, so a
 * departure message that comes later is ignored.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { WORLD_CENTRE } from '@game/engine';
import { result, wheel } from '../species/payouts';
import { halt } from '../species/SpeciesFish';
import { StandingBoss } from './StandingBoss';

export const MECHA_STRIDE = 400;
const _idleTime = 7;
const DEATH_SECONDS = 2;
/** Out, back, out the other way, and back: whether it turns first, and where it ends, in strides from the centre. */
const _stepConfig = [
  { scaleX: 1, pos: 1 },
  { scaleX: -1, pos: 0 },
  { scaleX: 1, pos: -1 },
  { scaleX: -1, pos: 0 },
];

/** Paces to and fro until it is caught or the server sends it away. */
abstract class MechaBoss extends StandingBoss {
  override delayShowTrunTable = true;
  protected readonly appearName: string = 'appear';

  private _curIndex = 0;
  private _isLifeEnd = false;
  /** 1 when its first step goes to the right. */
  private heading = 1;

  override onLoad(): void {
    super.onLoad();
    this.heading = this.node.scaleX < 0 ? -1 : 1;
    this.playOnce(this.clip(this.appearName), () => this.loop(this.clip('idle')));
    this.schedule(this.moveMeCha, _idleTime);
    this.socket.listen(CmdCode.MECHA_BOSS_OUT, buildProto.MechaFishOutScreenResp, ({ fishId }) => this.depart(fishId));
  }

  /**
   * With heading 1 the steps end at 400 right of the centre, the centre, 400 left and the centre
   * again; then index 4 % 4 starts over at 0. Heading -1 mirrors this.
   */
  moveMeCha(): void {
    const { scaleX, pos } = _stepConfig[this._curIndex++ % _stepConfig.length];
    // Multiplying keeps the size of the scale, and the two turns in a cycle restore its sign.
    this.node.scaleX *= scaleX;
    this.playOnce(this.clip(this.heading > 0 ? 'move_y' : 'move_z'), () => {
      this.node.x = WORLD_CENTRE.x + this.heading * pos * MECHA_STRIDE;
      this.loop(this.clip('idle'));
    });
  }

  override die(chairId: number): void {
    const isMine = GameUtil.isMyChair(chairId);
    this._isLifeEnd = true;
    // This must come before the scheduleOnce below, since unscheduleAll() would cancel that
    // callback too.
    this.retire();
    this.p_sk.stop();
    halt(this, isMine);
    this.scheduleOnce(() => {
      this.delayFish(0);
      (isMine ? result : wheel)(this, chairId);
    }, DEATH_SECONDS);
  }

  private depart(fishId: number): void {
    // The message names one fish, so a boss with another id stays.
    if (fishId !== this.fishId || this._isLifeEnd) return;
    this._isLifeEnd = true;
    this.leaveBy(this.clip('departure'));
  }

  private clip(name: string): string {
    return `fish${this.fishType}${name}`;
  }
}

export class fish181 extends MechaBoss {}

export class fish182 extends MechaBoss {
  protected override readonly appearName = 'apper';
}

export class fish183 extends MechaBoss {}
