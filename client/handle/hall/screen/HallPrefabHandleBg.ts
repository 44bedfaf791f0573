import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bindAll, Node } from '@game/engine';

/** The moving parts of the hall's background, which don't suit the new-year picture. */
export class HallPrefabHandleBg extends ResourceKeepComponent {
  p_animNodeAry = bindAll(Node);

  override onLoad(): void {
    GameUtil.showHideAryNode(this.p_animNodeAry, !GameUtil.getIsNweYearSkin());
  }
}
