import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { ActivityMsgBaseLayerComponent } from './ActivityMsgBaseLayerComponent';

/** The root of a page in a hub. */
export abstract class ActivitySubContentBaseComponent<Data = unknown> extends WebsocketComponent {
  /** The page's place among the hub's prefabs, by which the hub finds it again. The hub fills in a missing one. */
  subIndex?: number;

  abstract setData(data: Data, hub: ActivityMsgBaseLayerComponent): void;
}
