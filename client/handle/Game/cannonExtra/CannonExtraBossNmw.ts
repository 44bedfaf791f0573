import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { events, Skeleton } from '@game/engine';
import { CannonExtraConfig } from './CannonExtraData';

export interface BossDeath {
  bossId: number;
  /** All that was gathered, in the server's units. */
  score: number;
}

/** The death of the last boss, which ends the instance. */
export class CannonExtraBossNmw extends WebsocketComponent {
  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of<BossDeath | undefined>(this);
    await this.node.component(Skeleton).perform('animation');
    view.close();
    events.emit(CannonExtraConfig.Event.CANNON_EXTRA_END, true, view.data?.score);
  }
}
