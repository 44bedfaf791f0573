import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, BlockInput, events, snapshots, Sprite } from '@game/engine';

export const GREY_BACKGROUND = '/fish/common2/perfab/greyBGPrefab';

/** The grey sheet that carries a view or a dialog and keeps touches from the scene. The view's name closes it. */
export class BgLayer extends ResourceKeepComponent {
  bg = bind(Sprite);
  viewName = '';
  /** Despite the name: true lets touches through to the scene. */
  isShielding = false;

  override onLoad(): void {
    if (!this.isShielding) this.addComponent(BlockInput);
  }

  /** Listens from now on, so that a view can close itself in its own `onLoad` or under a hidden parent. */
  closeOn(viewName: string): void {
    this.node.name = this.viewName = viewName;
    events.once(viewName, () => this.leave(), this);
  }

  /** The view goes at once, since its callers wait for its end; a picture of it fades. */
  leave(): void {
    snapshots.leaveAfterimage();
    this.node.destroy();
  }

  setOpactiy(opacity: number): void {
    this.bg.node.opacity = opacity;
  }
}
