import { GameUtil } from '@game/client/util/GameUtil';
import { Component } from '@game/engine';

/** For announcements, which lie where the guide's words go: while the guide speaks, none can be seen. */
export class GivesWayToGuide extends Component {
  override update(): void {
    this.node.opacity = GameUtil.globalDataInfo.bShowModuleGuideLayer ? 0 : 255;
  }
}
