import { ConstantVals } from '@game/client/util/ConstantVals';
import { Component, events } from '@game/engine';

/** For a display that lies where the room's menu fans out: it can't be seen while the menu is open. */
export class GivesWayToMenu extends Component {
  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_RIGHT_SKILL_BAN, isOpen => (this.node.opacity = isOpen ? 0 : 255), this);
  }
}
