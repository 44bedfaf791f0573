import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, BlockInput, DESIGN, Sprite } from '@game/engine';

/** Makes its node a screen-sized layer that nothing can be touched through. */
export class ShieldTouchLayerScript extends ResourceKeepComponent {
  bg = bind(Sprite);

  override onLoad(): void {
    this.node.setSize(DESIGN.width, DESIGN.height);
    this.node.getOrAddComponent(BlockInput);
  }

  setOpactiy(opacity: number): void {
    this.bg.node.opacity = opacity;
  }
}
