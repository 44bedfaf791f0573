import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Node, Skeleton } from '@game/engine';
import { CannonExtraConfig } from './CannonExtraData';
import { returnToRoom } from './returnToRoom';

const { Event } = CannonExtraConfig;

/** The root of the instance: it plays the entry effect, and then starts the panel. */
export class CannonExtraView extends WebsocketComponent {
  fireEff = bind(Node);
  /** The panel, inactive until then. */
  extra = bind(Node);

  override async onLoad(): Promise<void> {
    events.on(Event.CLEAN_CANNON_EXTRA_VIEW, () => this.node.destroy(), this);
    // A lost connection ends the instance, and no panel is there yet to hear of it.
    events.on(ConstantVals.RECONNECT_RUN, () => this.fireEff.active && returnToRoom(), this);
    await this.fireEff.get('eff', Skeleton).perform('animation');
    this.fireEff.active = false;
    events.emit(ConstantVals.CANNON_IN_EXTRA, true);
    this.extra.active = true;
    events.emit(Event.SET_SKILLLAYER_ACTIVE, true);
  }
}
