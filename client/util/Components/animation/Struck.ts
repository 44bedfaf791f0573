import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, Animation, bind, Component, type Node, Particles } from '@game/engine';

const WINCE_SECONDS = 0.32;
const TREMBLE = { seconds: 0.28, units: 3, rounds: 3 };

/** The trembling only adds to whatever else moves the ground. */
const tremble = act.tween(TREMBLE.seconds, ground => {
  let shift = 0;
  return t => {
    const next = t < 1 ? TREMBLE.units * (1 - t) * Math.sin(2 * Math.PI * TREMBLE.rounds * t) : 0;
    ground.x += next - shift;
    shift = next;
  };
});

/**
 * Lets the figure inside it feel a blow: the figure is squashed, lights up and sees stars. It shuts its eyes if a
 * hidden face "caught" lies on its own.
 */
export class Struck extends Component {
  stars = bind(Particles);

  /**
   * The ground trembles too, unless the player has turned shaking off. Of a hail of blows only some are felt, or it would
   * end in one long flicker.
   */
  take(ground: Node): void {
    const animation = this.node.component(Animation);
    if (animation.isPlaying()) return;
    animation.play();
    this.stars.restart();
    this.showPain(true);
    this.scheduleOnce(this.recover, WINCE_SECONDS);
    if (GameUtil.getIsSetOpenByKey(ConstantVals.ZHENPINGSET)) ground.run(tremble);
  }

  private recover(): void {
    this.showPain(false);
  }

  private showPain(isInPain: boolean): void {
    for (const face of this.node.subtree()) if (face.name === 'caught') face.active = isInPain;
  }
}
