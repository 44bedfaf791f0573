import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Skeleton } from '@game/engine';

/** The death of the last boss. The instance ends with this view. */
export class CannonExtraBossNmw extends ResourceKeepComponent {
  override async onLoad(): Promise<void> {
    await this.node.component(Skeleton).perform('animation');
    PopDataLayer.of(this).close();
  }
}
