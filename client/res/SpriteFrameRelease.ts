import { Sprite } from '@game/engine';
import { resLoader } from './ResLoader';
import { ResourceKeepComponent } from './ResourceKeepComponent';

/** Gives its node's sprite a picture later. The picture outlives the node. */
export class SpriteFrameRelease extends ResourceKeepComponent {
  p_texturePath = '';

  override onLoad(): void {
    void resLoader.loadSpriteFrame(this.p_texturePath, this.getComponent(Sprite));
  }
}
