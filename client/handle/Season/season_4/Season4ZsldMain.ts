import { WebsocketComponent } from '@game/client/net/WebsocketComponent';

/** A view without behaviour. */
export class Season4ZsldMain extends WebsocketComponent {}
