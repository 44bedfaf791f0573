import { bind, bindAll, Component, Node } from '@game/engine';

const LOOK_SECONDS = 0.1;
const MARGIN = 3;

/** The glass behind a column of buttons: from the highest that shows to the lowest. A lone button has none. */
export class ButtonRail extends Component {
  rail = bind(Node);
  /** The buttons that may stand in the column. Some come and go, or move out of it. */
  buttons = bindAll(Node);

  override start(): void {
    this.fit();
    this.schedule(this.fit, LOOK_SECONDS);
  }

  private fit(): void {
    const { rail } = this;
    const { x, y } = rail.worldPosition;
    const boxes = this.buttons.filter(button => button.activeInHierarchy).map(button => button.worldBox);
    const column = boxes.filter(box => box.height > 0 && box.x < x && x < box.x + box.width);
    const bottom = Math.min(...column.map(box => box.y)) - MARGIN;
    const top = Math.max(...column.map(box => box.y + box.height)) + MARGIN;
    rail.active = top - bottom > rail.width;
    if (!rail.active) return;
    rail.height = top - bottom;
    rail.y += (top + bottom) / 2 - y;
  }
}
