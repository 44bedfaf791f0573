/*
 * Draws one cannon part as a list row, from the part's own status and the texts and picture paths
 * that Activity445Config holds for it.
 */
import { Activity445Config } from '@game/client/handle/layerScript/Activity/445/Activity445Data';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PartStatus } from '@game/common/data/cannonParts';
import type { CannonCustomItem } from '@game/common/proto';
import { bind, Button, Label, Node, Sprite } from '@game/engine';

/** A part in the build panel's lists. */
export class CannonPartRow extends ResourceKeepComponent {
  icon = bind(Sprite);
  nameSp = bind(Sprite);
  nameLab = bind(Label);
  btn = bind(Button);
  select = bind(Node);
  unact = bind(Node);
  act = bind(Node);

  /**
   * Rows are reused for other parts, so each node is switched both on and off here and nothing
   * stays from the part before.
   */
  show({ id, type, status }: CannonCustomItem, isChosen: boolean): void {
    const { name, iconPath, namePath } = Activity445Config.getDiyInfo(type, id);
    this.select.active = isChosen;
    this.unact.active = status === PartStatus.LACKING;
    this.act.active = !this.unact.active;
    this.nameLab.string = name;
    // The text stands in for the name picture, so just one of the two shows.
    this.nameLab.node.active = !namePath;
    this.nameSp.node.active = Boolean(namePath);
    this.icon.node.active = Boolean(iconPath);
    if (namePath) void this.loadSpriteFrame(namePath, this.nameSp);
    if (iconPath) void this.loadSpriteFrame(iconPath, this.icon);
  }
}
