import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PureUtils } from '@game/client/util/PureUtils';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Node } from '@game/engine';

/** The shaking of the lots, with one of three couplets. The wish is made when it is tapped away. */
export class ShanHaiWishDrawAnimation extends ResourceKeepComponent {
  topWzNode = bind(Node);
  bottomWzNode = bind(Node);

  override onEnable(): void {
    const chosen = PureUtils.fairlyRandom([0, 1, 2]);
    for (const { children } of [this.topWzNode, this.bottomWzNode])
      children.forEach((text, index) => (text.active = index === chosen));
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
