import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showLateAwards, whileInSight } from '@game/client/util/Components/turn/playTurn';
import type { Award } from '@game/common/proto';
import { Animation, bindAll } from '@game/engine';

/** Bursts over the hub, and takes its touches meanwhile. */
export class HuaDanFireScript323 extends ResourceKeepComponent {
  /** One for each kind. */
  node_ani_list = bindAll(Animation);

  /** The awards come also when the hub closes under the show. */
  async playFire(index: number, awards: readonly Award[] = []): Promise<void> {
    const animation: Animation | undefined = this.node_ani_list[index];
    if (!animation) return;
    this.node.active = animation.node.active = true;
    await whileInSight(this, () => animation.perform());
    if (this.isValid) this.node.active = animation.node.active = false;
    showLateAwards(awards);
  }
}
