/*
 * Shows a picture loaded from a given address and reports clicks as a global event that carries
 * its channel. Both values must be set before onLoad, which reads the path once.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { bind, events, Sprite } from '@game/engine';

export const CUSTOM_BUTTON_CLICK = 'LoginCustomBtnClick';

/** One of the host's own login buttons. */
export class loginCustomButton extends ResourceKeepComponent {
  p_sp = bind(Sprite);
  private _channel = '';
  private _imagePath = '';

  set channel(tag: string) {
    this._channel = tag;
  }

  set imagePath(url: string) {
    this._imagePath = url;
  }

  override onLoad(): void {
    // Without a path the sprite keeps the look it has in the prefab.
    if (this._imagePath) void ResourceLoadUtil.loadSpriteFrameRemote(this._imagePath, this.p_sp);
  }

  click(): void {
    events.emit(CUSTOM_BUTTON_CLICK, { id: this._channel });
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    [CUSTOM_BUTTON_CLICK]: [{ id: string }];
  }
}
