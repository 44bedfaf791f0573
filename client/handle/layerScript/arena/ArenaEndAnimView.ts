/*
 * Plays a sound and an animation, then runs the function it was given as view data and closes
 * itself.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { Animation } from '@game/engine';

/** Closes an attempt, and then calls its opener back. */
export class ArenaEndAnimView extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, Views.ARENAENDANIMVIEW);
    MusicManger.playEffectAt('fish/arena/end');
    await this.node.component(Animation).perform(0);
    // The view may be gone by the time the animation ends. In that case the callback is not run
    // either.
    if (!this.isValid) return;
    view.data();
    view.close();
  }
}
