import { ConstantVals } from '@game/client/util/ConstantVals';
import { Component, events } from '@game/engine';

/** For a display that lies where the room's menu fans out: it can't be seen while the menu is open. */
export class GivesWayToMenu extends Component {
  /** Whether the display can't be touched then either. Without this its own script must see to that. */
  isUntouchable = false;

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_RIGHT_SKILL_BAN, isOpen => this.giveWay(isOpen), this);
  }

  private giveWay(isOpen: boolean): void {
    if (this.isUntouchable) this.node.active = !isOpen;
    else this.node.opacity = isOpen ? 0 : 255;
  }
}
