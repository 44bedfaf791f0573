/*
 * Slides the rules panel down or up as NOTIFY_VISIBLEREADME says, while close draws it up
 * directly, without an event.
 */
import { bind, Component, events, Node } from '@game/engine';
import { RaceEvent } from '../events';
import { dropDown } from './dropDown';

/** The race's rules. */
export class MatchFishReadMeView extends Component {
  p_readMeNode = bind(Node);

  override onLoad(): void {
    events.on(RaceEvent.NOTIFY_VISIBLEREADME, isShown => dropDown(this.p_readMeNode, isShown), this);
  }

  close(): void {
    dropDown(this.p_readMeNode, false);
  }
}
