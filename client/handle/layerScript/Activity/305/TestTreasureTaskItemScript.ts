/*
 * Shows one way to do a task, with its title, description and awards, and offers it for
 * acceptance. The layer fills the row, and a click sends the remembered ids back as an event, so
 * the row itself never talks to the server. The helper for the award cells is shared with the
 * layer's detail panel.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Option } from '@game/common/data/activity305';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, RichText } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { descriptionText } from './tasks';

/** Fills a row of prop cells and hides those that are left over. */
export function showAwards(cells: readonly PropFrameScript[], awards: readonly Award[]): void {
  // Goes by the cells, not the awards: with four cells and two awards the last two are hidden, and
  // awards beyond the cells aren't shown.
  cells.forEach((cell, index) => {
    const award = awards.at(index);
    cell.node.active = award !== undefined;
    if (award) cell.onSetProp(award.id, award.count);
  });
}

/** One way to do a base task. */
export class TestTreasureTaskItemScript extends ResourceKeepComponent {
  titleLab = bind(Label);
  descRich = bind(RichText);
  awardNodeArr = bindAll(PropFrameScript);
  goBtn = bind(Button);
  itemType = 0;

  private taskID = 0;
  private taskItemID = 0;

  onSetInfo(
    name: string,
    description: string,
    awards: readonly Award[],
    itemType: number,
    taskId: number,
    taskItemId: number,
  ): void {
    this.titleLab.string = name;
    // The server's text passes through descriptionText first, because a rich text label would take
    // a sign such as < for the start of a tag.
    this.descRich.string = descriptionText(description);
    showAwards(this.awardNodeArr, awards);
    // The ids are kept for onClickGo, which has no arguments to get them from.
    Object.assign(this, { itemType, taskID: taskId, taskItemID: taskItemId });
  }

  /**
   * Accepts nothing yet: the layer asks the player to confirm before it sends the operation.
   */
  onClickGo(): void {
    const { taskID, taskItemID } = this;
    events.emit(ConstantVals.TESTTREASURETASKITEMEVENT, { optID: Option.ACCEPT, taskID, taskItemID });
  }
}
