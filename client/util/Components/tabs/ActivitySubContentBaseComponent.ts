import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { SwitchBaseLayerComponent } from './SwitchBaseLayerComponent';

/** The root of a page in a tabbed layer. */
export abstract class ActivitySubContentBaseComponent<Data = unknown> extends WebsocketComponent {
  /** The page's place among the layer's prefabs, by which the layer finds it again. */
  abstract readonly subIndex: number;

  abstract setData(data: Data, layer: SwitchBaseLayerComponent): void;
}
