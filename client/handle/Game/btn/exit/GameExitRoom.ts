import { layers } from '@game/client/handle/Game/layers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Node, Toggle } from '@game/engine';
import { AutoFireSwitch } from '../AutoFireSwitch';

/** The room's set corner. It stays when a play hides the button layer, and then offers auto fire in that layer's stead. */
export class GameExitRoom extends ResourceKeepComponent {
  setNode = bind(Node);
  autoFishToggle = bind(Toggle);

  private readonly autoFire: AutoFireSwitch = new AutoFireSwitch(this);

  override onLoad(): void {
    void this.spawn('/fish/gameButton/wxSetNode', { parent: this.setNode });
  }

  override start(): void {
    // The north sea's battle has a button of its own in that place.
    const isOffered = GameUtil.gameType === ConstantVals.GAME_TYPE_NORTHSEAMONSTER;
    this.autoFishToggle.node.active = !isOffered && !layers.buttons()?.node.activeInHierarchy;
  }

  autoFish(): void {
    this.autoFire.checkAutoFishToggle();
  }
}
