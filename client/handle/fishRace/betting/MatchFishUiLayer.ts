import { bind, Component, events, Label } from '@game/engine';
import { RaceEvent } from '../events';

/** Says, between the end of betting and the start, that no more bets are taken. */
export class MatchFishUiLayer extends Component {
  p_betMask = bind(Label);

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_STOPBET, () => (this.p_betMask.node.active = true), this);
    for (const over of [RaceEvent.NOTIFY_STARTMOVE, RaceEvent.NOTIFY_EXISTBETINFO]) {
      events.on(over, () => (this.p_betMask.node.active = false), this);
    }
  }
}
