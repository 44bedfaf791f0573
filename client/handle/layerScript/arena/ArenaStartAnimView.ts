import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { Animation } from '@game/engine';

/** Opens a fresh attempt, and holds the fire meanwhile. */
export class ArenaStartAnimView extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    banOwnFire('arena', true);
    MusicManger.playEffectAt('fish/arena/start');
    await this.node.component(Animation).perform(0);
    closeViews(Views.ARENASTARTANIMVIEW);
  }

  /** Also when a cut closes it early. */
  override onDestroy(): void {
    banOwnFire('arena', false);
  }
}
