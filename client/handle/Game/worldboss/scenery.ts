import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, Component, events } from '@game/engine';
import { BACKGROUND_CLIPS, isFinal, STATE_CLIPS } from './states';

const { APPEAR, RUN } = WORLD_BOSS_STATUS;

/** Plays the world boss's states in step with his body, and goes back to the idle loop after each. */
abstract class Scenery extends Component {
  protected abstract readonly clips: readonly string[];

  override onLoad(): void {
    events.on(ConstantVals.WORLD_BOSS_CHANGE_STATUS, this.changeStatus, this);
    this.changeStatus(APPEAR);
  }

  changeStatus(status: WORLD_BOSS_STATUS): void {
    const animation = this.getComponent(Animation);
    animation?.setCompleteListener(() => (isFinal(status) ? this.onGone() : animation.play(this.clips[RUN])));
    animation?.play(this.clips[status]);
  }

  protected onGone(): void {}
}

/** The storm in front of the boss, which goes when he does. */
export class WorldBossScript extends Scenery {
  protected readonly clips = STATE_CLIPS;

  override changeStatus(status: WORLD_BOSS_STATUS): void {
    super.changeStatus(status);
    if (isFinal(status)) events.emit(ConstantVals.WORLD_BOSS_CIRCLE_VISIBLE, 0);
  }

  protected override onGone(): void {
    this.node.active = false;
  }
}

/** The sky behind the boss, which stays. */
export class WorldBossBgScript extends Scenery {
  protected readonly clips = BACKGROUND_CLIPS;
}
