import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Label, type Node, type Prefab, scenes, Sprite, SpriteFrame } from '@game/engine';

/** The cell in which the celebration's pages show an award. */
export class PropItemScript extends ResourceKeepComponent {
  spr_bg = bind(Sprite);
  spr_icon = bind(Sprite);
  lb_count = bind(Label);
  bg_sprframe_list = bindAll(SpriteFrame);

  private data?: Award;

  /** Without an index the background stays as it is. */
  setData(award?: Award, bgIndex?: number): void {
    if (!award) return;
    this.data = award;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.spr_icon);
    this.lb_count.string = GameUtil.addStrSpace(awardCountText(award.id, award.count), true);
    if (bgIndex !== undefined) this.spr_bg.spriteFrame = this.bg_sprframe_list[bgIndex];
  }

  clickBtnProp(): void {
    if (this.data && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.data.id);
  }
}

/** Fills a layout with a cell for each award. Cells that are left over hide until they are needed again. */
export function showProps(layout: Node, cell: Prefab, awards: readonly Award[], bgIndex?: number): void {
  while (layout.children.length < awards.length) layout.addChild(cell.instantiate());
  layout.children.forEach((node, index) => {
    node.active = index < awards.length;
    node.component(PropItemScript).setData(awards[index], bgIndex);
  });
}
