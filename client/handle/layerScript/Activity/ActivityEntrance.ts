import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';
import { events, type Node } from '@game/engine';
import { askTourView } from './432/askTourView';

/** The hall's left column as it was before an entrance took some of its room. */
interface LeftColumnPlace {
  x: number;
  y: number;
  height: number;
  leftActNode: Node | null;
  leftActViewNode: Node | null;
}

const PROVINCE_TOUR = 432;

/** The large entrance of an event. It is told which event before it loads. */
export class ActivityEntrance extends WebsocketComponent {
  actType = 0;
  /** The key of the view that it opens. */
  viewName = '';
  /** Null where no column has made room. Left as it is, as in a room, the entrance stays until the new day's list is built. */
  hallLeftActIconInfo: LeftColumnPlace | null = { x: 0, y: 0, height: 0, leftActNode: null, leftActViewNode: null };

  override onLoad(): void {
    events.on(ConstantVals.ACTIVITYICON_TIMEDOWN, this.notifyActIconTimeDown, this);
  }

  onClickIcon(): void {
    void this.openView();
  }

  notifyActIconTimeDown(type: number): void {
    if (type !== this.actType) return;
    if (this.hallLeftActIconInfo) {
      const { x, y, height, leftActNode, leftActViewNode } = this.hallLeftActIconInfo;
      if (!leftActNode?.isValid) return;
      Object.assign(leftActNode, { x, y, height });
      if (leftActViewNode) leftActViewNode.height = height;
    }
    this.node.destroy();
  }

  private async openView(): Promise<void> {
    const view = this.actType === PROVINCE_TOUR ? await askTourView(this) : viewForKey(this.viewName);
    if (view) open(view);
  }
}
