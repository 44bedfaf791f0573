import { speciesOf } from '@game/common/fish/species';
import { Fish } from '@game/client/handle/Game/fish/Fish';
import { Swimmer } from '@game/client/handle/Game/fish/looks/Swimmer';
import { CompositeFish } from './CompositeFish';

/** A small fish in a charged bubble. Its catch sets off the other bubbles. */
export class BlueAndGreenFish extends CompositeFish {
  protected readonly deathSeconds = 4.5;

  /** All kinds share one bubble, which grows to hold its fish. */
  override onLoad(): Promise<void> {
    const { node } = this;
    const [width, height] = speciesOf(node.component(Fish).fishType).size;
    node.get('parent').scale = node.component(Swimmer).shadow.scale = width / node.width;
    node.setSize(width, height);
    return super.onLoad();
  }
}
