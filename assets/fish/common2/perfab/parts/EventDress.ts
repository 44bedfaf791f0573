import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, bindOptional, scenes, Sprite } from '@game/engine';

/** The frames of plain views and of events. */
const FRAME = /^\/?(.*)\/frame$/;
const PLAIN = 'theme';

/** Dresses a dialog like the event that it is asked in: the one whose frame lies topmost beneath it. */
export class EventDress extends ResourceKeepComponent {
  frame = bind(Sprite);
  paper = bindOptional(Sprite);

  override onLoad(): void {
    const look = this.lookBeneath();
    if (!look || look === PLAIN) return;
    void this.loadSpriteFrame(`${look}/frame`, this.frame);
    if (this.paper) void this.loadSpriteFrame(`${look}/paper`, this.paper);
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
