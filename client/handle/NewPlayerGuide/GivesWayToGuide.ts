import { GameUtil } from '@game/client/util/GameUtil';
import { Component } from '@game/engine';

/** For announcements, which lie where the guide puts her words: none can be seen while she speaks. */
export class GivesWayToGuide extends Component {
  override update(): void {
    this.node.opacity = GameUtil.globalDataInfo.bShowModuleGuideLayer ? 0 : 255;
  }
}
