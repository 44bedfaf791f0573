/*
 * Draws one task row and opens the info panel of its item on a click. `setData` stores the item id
 * that `clickEvent` reads later, so the row has to be filled before a click can show the right
 * item.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, ProgressBar, Sprite } from '@game/engine';

interface TaskLook {
  id?: number;
  count?: string;
  title: string;
  progress: number;
  lbprogress: string;
  jifen: string;
  scale: number;
}

/** A task of the novice event. The page serves its button, "spr_btn". */
export class XSFLTaskItem extends ResourceKeepComponent {
  spr_icon = bind(Sprite);
  lb_count = bind(Label);
  lb_title = bind(Label);
  progress_task = bind(ProgressBar);
  lb_progress = bind(Label);
  lb_jifen = bind(Label);

  private _itemid = -1;

  setData({ id, count: amount = '', title, progress, lbprogress, jifen, scale }: TaskLook): void {
    // A look without an id keeps the id given earlier, which is -1 if there was none.
    this._itemid = id ?? this._itemid;
    void BackpackManager.setSpriteFrameForItemId(this, this._itemid, this.spr_icon);
    this.spr_icon.node.scale = scale;
    this.lb_count.string = amount;
    this.lb_title.string = title;
    // A negative progress, such as -1, leaves the bar as it was, while the texts around it are
    // still replaced.
    if (progress >= 0) this.progress_task.progress = progress;
    this.lb_progress.string = lbprogress;
    this.lb_jifen.string = jifen;
  }

  clickEvent(): void {
    void GameUtil.addPropInfoPanel(this, PopDataLayer.of(this).node, this._itemid);
  }
}
