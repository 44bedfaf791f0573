import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, scenes, Sprite } from '@game/engine';

/** The frames of plain views and of events. */
const FRAME = /^\/?(.*)\/frame$/;
const PLAIN = 'theme';

/**
 * Frames a dialog like the event that it is asked in: the one whose frame lies topmost beneath it. The paper stays, since
 * some events write on a dark one, on which nobody could read the dialog's text.
 */
export class EventDress extends ResourceKeepComponent {
  frame = bind(Sprite);

  override onLoad(): void {
    const look = this.lookBeneath();
    if (look && look !== PLAIN) void this.loadSpriteFrame(`${look}/frame`, this.frame);
  }

  private lookBeneath(): string | undefined {
    const sprites = scenes.canvas?.getComponentsInChildren(Sprite) ?? [];
    const looks = sprites.flatMap(sprite => {
      const isOwn = sprite === this.frame || !sprite.node.activeInHierarchy;
      return isOwn ? [] : (FRAME.exec(sprite.spriteFrame?.path ?? '')?.[1] ?? []);
    });
    return looks.at(-1);
  }
}
