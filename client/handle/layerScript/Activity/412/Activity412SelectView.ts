/*
 * Lists the materials passed in by the opener and reports the marked one as `SELECT_RES`, then
 * closes. What it sends is the row's place in that list, not the item id, so the opener must
 * resolve it against the same list.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, type ClickEvent, events, Label, Node, Prefab, Sprite } from '@game/engine';
import { Activity412Config } from './Activity412Data';

/** Offers the materials of which a pack brings one. */
export class Activity412SelectView extends ResourceKeepComponent {
  resNode = bind(Node);
  /** A row with "award", "selectbox" and "btn". */
  item = bind(Prefab);

  /**
   * -1 means that no row is marked, and confirming then only prompts.
   */
  private _curResID = -1;

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY_412_SELECT);
  }

  override onLoad(): void {
    for (const { id, count } of this.view.data) {
      // Rows are added in the order of the data. Their place among the children is the number sent
      // later, so `resNode` must hold nothing else.
      const row = this.resNode.addChild(this.item.instantiate());
      void BackpackManager.setSpriteFrameForItemId(this, id, row.get('award/icon', Sprite));
      row.get('award/cnt', Label).string = awardCountText(id, count);
    }
  }

  clickResCb({ target }: ClickEvent): void {
    // A press outside the rows gives -1 and clears every mark.
    this._curResID = this.resNode.children.findIndex(row => target.isInside(row));
    this.resNode.children.forEach((row, index) => (row.get('selectbox').active = index === this._curResID));
  }

  clickSureSelect(): void {
    if (this._curResID < 0) return tell('请先选择一种材料');
    events.emit(Activity412Config.event.SELECT_RES, this._curResID);
    this.clickClose();
  }

  clickClose(): void {
    this.view.close();
  }
}
