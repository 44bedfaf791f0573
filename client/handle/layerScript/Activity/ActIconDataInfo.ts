import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

/** Keeps on an activity's icon whatever its owner wants to find there again. */
export class ActIconDataInfo<Info = unknown> extends WebsocketComponent {
  infoData?: Info;
}
