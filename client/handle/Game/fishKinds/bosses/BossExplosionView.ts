/*
 * Awaits the animation's default clip as it loads, then destroys its own node, so its spawner need
 * not.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation } from '@game/engine';

/** Plays once and removes itself. */
export class BossExplosionView extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    await this.node.component(Animation).perform();
    this.node.destroy();
  }
}
