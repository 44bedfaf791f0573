import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { events, type Node } from '@game/engine';
import { views } from './views';

const LEAGUE = 427;

/** Leads from a room to its battle rank. The room's column writes the room type on the node. */
export class Activity427MatchBattelEntrance extends WebsocketComponent {
  override onLoad(): void {
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, type => type === LEAGUE && this.node.destroy(), this);
  }

  onBattleButton(): void {
    const { _ROOMTYPE_ = 0 }: Node & { _ROOMTYPE_?: number } = this.node;
    open(views.LeagueBattleRanks, _ROOMTYPE_);
  }
}
