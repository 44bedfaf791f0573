import { layers } from '@game/client/handle/Game/layers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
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
    this.autoFishToggle.node.active = !layers.buttons()?.node.activeInHierarchy;
  }

  autoFish(): void {
    this.autoFire.checkAutoFishToggle();
  }
}
