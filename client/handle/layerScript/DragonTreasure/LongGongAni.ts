import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { isInRoom } from '@game/client/util/shorthands';
import { bind, Node } from '@game/engine';

/** Puts the draw behind the gates of the dragon palace. */
export class LongGongAni extends ResourceKeepComponent {
  lgNode = bind(Node);

  override start(): void {
    if (isInRoom()) void this.spawn('/fish/DragonTreasure/dragonTreasure', { parent: this.lgNode });
  }
}
