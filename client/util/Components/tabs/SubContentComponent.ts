import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

/** A page that is handed no data, but its hub. */
export class SubContentComponent<Hub = unknown> extends WebsocketComponent {
  /** The hub sets it before the page loads, and outlives the page. */
  context!: Hub;

  setContext(hub: Hub): void {
    this.context = hub;
  }
}
