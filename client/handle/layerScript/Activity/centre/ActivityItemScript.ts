import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, Button, events, Node } from '@game/engine';
import { type CentreRow, rowPictureOf } from './rows';

/** Asks the centre to select an activity. A page sends it too, to be built afresh. */
export interface ActivityClick {
  nType: number;
  nID: number;
}

declare module '@game/engine' {
  interface GlobalEvents {
    ACTIVITYITEMCLICK: [click?: ActivityClick];
  }

  interface NamedComponents {
    ActivityItemScript: ActivityItemScript;
  }
}

/** A button in the centre's list. It shows its selected picture while it is not interactable. */
export class ActivityItemScript extends ResourceKeepComponent {
  itemBtn = bind(Button);
  redPointNode = bind(Node);
  clickType = 0;
  clickID = 0;

  async showRow(row: CentreRow): Promise<void> {
    this.clickType = row.type;
    this.clickID = row.id;
    const [normal, selected] = await Promise.all([
      this.loadSpriteFrame(rowPictureOf(row, 'normal')),
      this.loadSpriteFrame(rowPictureOf(row, 'select')),
    ]);
    // The list may have given the node to another activity meanwhile.
    if (!this.isValid || this.clickType !== row.type) return;
    this.itemBtn.normalSprite = normal;
    this.itemBtn.disabledSprite = selected;
  }

  onClick(): void {
    events.emit(ConstantVals.ACTIVITYITEMCLICK, { nType: this.clickType, nID: this.clickID });
  }
}
