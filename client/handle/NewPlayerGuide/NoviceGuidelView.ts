import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';

/** An overlay for the first login that the guides have replaced: it removes itself, and only notes the visit. */
export class NoviceGuidelView extends ResourceKeepComponent {
  override onLoad(): void {
    this.node.destroy();
  }

  override onDestroy(): void {
    GameUtil.globalDataInfo.accountFirstLoing = false;
  }
}
