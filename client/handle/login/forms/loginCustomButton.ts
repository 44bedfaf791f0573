import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { bind, events, Sprite } from '@game/engine';

export const CUSTOM_BUTTON_CLICK = 'LoginCustomBtnClick';

/** One of the host's own login buttons. */
export class loginCustomButton extends ResourceKeepComponent {
  p_sp = bind(Sprite);
  channel = '';
  imagePath = '';

  override onLoad(): void {
    if (this.imagePath) void ResourceLoadUtil.loadSpriteFrameRemote(this.imagePath, this.p_sp);
  }

  click(): void {
    events.emit(CUSTOM_BUTTON_CLICK, { id: this.channel });
  }
}
