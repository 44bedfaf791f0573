import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';

/** On both variants of a node: the one with "newYear" in its name shows with the new-year skin, the other without it. */
export class NewYearSkinScript extends ResourceKeepComponent {
  override start(): void {
    this.node.active = this.node.name.includes('newYear') === GameUtil.getIsNweYearSkin();
  }
}
