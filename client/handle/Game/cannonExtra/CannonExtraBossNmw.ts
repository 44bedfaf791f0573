import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { events, Skeleton } from '@game/engine';
import { CannonExtraConfig, NMW_DEATH } from './CannonExtraData';

/** The death of the last boss, which ends the instance. */
export class CannonExtraBossNmw extends WebsocketComponent {
  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, NMW_DEATH);
    await this.node.component(Skeleton).perform('animation');
    view.close();
    events.emit(CannonExtraConfig.Event.CANNON_EXTRA_END, true, view.data?.score);
  }
}
