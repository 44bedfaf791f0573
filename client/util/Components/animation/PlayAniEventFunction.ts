import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';

/** What the clips of a room task's banners call at their last key frame. */
export class PlayAniEventFunction extends ResourceKeepComponent {
  gameTaskBegin(): void {
    this.node.active = false;
  }

  gameTaskEnd(): void {
    this.node.active = false;
  }
}
