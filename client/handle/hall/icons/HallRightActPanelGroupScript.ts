/*
 * Holds the icons of the grouped activities and reports whether one of them has a red point, which
 * the group's icon then shows. RightColumn pushes the icons in, sizes the layout once they are all
 * there, and places the panel anew each time it shows or hides it.
 */
import type { RedPointChange } from '@game/client/util/events';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, events, Layout, type Node } from '@game/engine';
import { HallActIconListScript } from './HallActIconListScript';

const ICON_SIDE = 100;
const COLUMN_WIDTH = 125;
const COLUMNS = 3;
const OFFSET = { x: -50, y: -25 };

/** The panel beside the right column, for the activities that the server groups for this channel. */
export class HallRightActPanelGroupScript extends ResourceKeepComponent {
  p_layout = bind(Layout);

  get icons(): HallActIconListScript[] {
    return HallActIconListScript.allIn(this.p_layout.node);
  }

  checkRedPoint(change?: RedPointChange): void {
    // The icons take the change first, so that the sum below already includes it.
    if (change) for (const icon of this.icons) icon.notifyOperationActIconRedPoint(change.type, change.rp);
    const isRed = this.icons.some(icon => icon.redPointNode.active);
    events.emit(ConstantVals.HALL_RIGHT_ACTICON_REDPOINT, isRed);
  }

  reSetPosition(column: Node, list: Node): void {
    // With the column at (300, 200) and the list's y at 100, the panel goes to (250, 275).
    this.node.setPosition(column.x + OFFSET.x, column.y + list.y + OFFSET.y);
  }

  reSetLayoutSize(): void {
    const { node } = this.p_layout;
    // Destroyed icons take no width: two valid ones give 250, three or more give 375.
    node.width = COLUMN_WIDTH * Math.min(COLUMNS, node.children.filter(child => child.isValid).length);
  }

  pushNode(icon: Node): void {
    icon.setSize(ICON_SIDE, ICON_SIDE);
    this.p_layout.node.addChild(icon);
  }

  clearIcon(): void {
    this.p_layout.node.destroyAllChildren();
  }

  onClick(): void {
    events.emit(ConstantVals.HALL_RIGHT_ACTICON_CLICK, false);
  }
}
