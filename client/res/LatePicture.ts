import { Sprite } from '@game/engine';
import { ResourceKeepComponent } from './ResourceKeepComponent';

/** Fetches its node's picture when the node is first shown, and not with the prefab. */
export class LatePicture extends ResourceKeepComponent {
  path = '';

  override onLoad(): void {
    void this.loadSpriteFrame(this.path, this.getComponent(Sprite));
  }
}
