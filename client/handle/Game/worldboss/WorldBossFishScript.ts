import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Component, events, Skeleton } from '@game/engine';
import { BODY_CLIPS, isFinal } from './states';

const { RUN } = WORLD_BOSS_STATUS;

/** Plays the world boss's states on his body. */
export class WorldBossFishScript extends Component {
  /** Whether the boss has gone back to his idle loop since the last state. */
  private sp_run_lock = false;
  /** Whether the boss goes for good when his clip ends. */
  private sp_clear = false;
  private is_first_run = true;

  override onLoad(): void {
    events.on(ConstantVals.WORLD_BOSS_CHANGE_STATUS, this.changeStatus, this);
  }

  changeStatus(status: WORLD_BOSS_STATUS): void {
    const skeleton = this.node.component(Skeleton);
    skeleton.setCompleteListener(() => this.onComplete(skeleton));
    skeleton.setAnimation(0, BODY_CLIPS[status], status === RUN);
    if (isFinal(status)) this.sp_clear = true;
    else if (status !== RUN) this.sp_run_lock = false;
  }

  private onComplete(skeleton: Skeleton): void {
    if (this.sp_clear) this.node.active = false;
    if (this.sp_clear || this.sp_run_lock) return;
    skeleton.setAnimation(0, BODY_CLIPS[RUN], true);
    this.sp_run_lock = true;
    if (this.is_first_run) events.emit(ConstantVals.WORLD_BOSS_CIRCLE_VISIBLE, 255);
    this.is_first_run = false;
  }
}
