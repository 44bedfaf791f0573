import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import type { Node } from '@game/engine';
import { views } from './views';

/** Leads from a room to its battle rank. The room's column writes the room type on the node. */
export class Activity427MatchBattelEntrance extends WebsocketComponent {
  onBattleButton(): void {
    const { _ROOMTYPE_ = 0 }: Node & { _ROOMTYPE_?: number } = this.node;
    open(views.LeagueBattleRanks, _ROOMTYPE_);
  }
}
