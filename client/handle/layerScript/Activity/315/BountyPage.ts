import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { ShangJinTaskPageResp } from '@game/common/proto';

/** A page of the bounty hunter, which the main view hands every reply of its kind. */
export abstract class BountyPage extends WebsocketComponent {
  abstract setData(page: ShangJinTaskPageResp): void;
}
