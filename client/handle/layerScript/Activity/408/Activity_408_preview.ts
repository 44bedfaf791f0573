/*
 * Shows what one box holds. The box's id is the data the view was opened with; start looks the box
 * up and turns its quantity text into awards. initView then either fills a fixed row of cells at
 * once or gives the list a length, and the list gets its cells filled one by one through listCall.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { contentsOf } from '@game/common/data/contents';
import type { Award } from '@game/common/proto';
import { bind, List, Node } from '@game/engine';
import { Activity408Data } from './Activity408Data';

/** What a treasure box holds: a few awards in one line, more in a list. */
export class Activity_408_preview extends ResourceKeepComponent {
  awardLayout = bind(List);
  layout = bind(Node);

  private awards: readonly Award[] = [];

  override start(): void {
    const boxId = PopDataLayer.of(this, Activity408Data.awardView).data ?? 0;
    this.initView(contentsOf(BackpackManager.getItemInfoForID(boxId).sQuantity));
  }

  listCall(cell: Node, index: number): void {
    GameUtil.setAwardIconComponent([cell], [this.awards[index]]);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private initView(awards: readonly Award[]): void {
    // Stored before numItems is set, because listCall reads the awards from this field by index.
    this.awards = awards;
    // The cells already in the row set the limit: with four of them, four awards stay in the row
    // and five go to the list.
    const fitsInLine = awards.length <= this.layout.children.length;
    this.layout.active = fitsInLine;
    this.awardLayout.node.active = !fitsInLine;
    if (fitsInLine) GameUtil.setAwardIconComponent(this.layout.children, awards);
    else this.awardLayout.numItems = awards.length;
  }
}
