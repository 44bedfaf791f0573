import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { bind, type ClickEvent, events, Node } from '@game/engine';
import { Season6DataConfig } from './season6Data';

/** The marker of a city's buff on the map. The map shows its bubble. */
export class season6Buff extends WebsocketComponent {
  /** What is touched. */
  descNode = bind(Node);

  private _descState = false;

  clickBuff({ target }: ClickEvent): void {
    this._descState = !this._descState;
    events.emit(Season6DataConfig.Event.CLICK_CITY_BUFF, target, this._descState);
  }
}
