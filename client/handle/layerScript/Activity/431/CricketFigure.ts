import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { CRICKETS } from '@game/common/data/crickets';
import { bind, Skeleton, Sprite } from '@game/engine';

const PICTURES = 'fish/activity/431/ququ';
/** The shadow that stands where there is no cricket. */
const DEFAULT_SKIN = 'default';

export type Move = 'jump' | 'idle' | 'attack' | 'die' | 'hit' | 'run' | 'anti';

/** A cricket as it is seen from above, with its head up. */
export class CricketFigure extends ResourceKeepComponent {
  skeleton = bind(Skeleton);
  body = bind(Sprite);
  legs = bind(Sprite);
  /** Plays when it strikes. */
  effect = bind(Skeleton);

  /** Without a kind, its shadow. */
  setSkin(cid?: number): void {
    const skin = (cid && CRICKETS[cid]?.icon) || DEFAULT_SKIN;
    void this.loadSpriteFrame(`${PICTURES}/${skin}/body`, this.body);
    void this.loadSpriteFrame(`${PICTURES}/${skin}/legs`, this.legs);
  }

  /** Any cricket that isn't dead goes on idling afterwards. */
  play(move: Move): void {
    this.skeleton.setAnimation(0, move);
    if (move !== 'die') this.skeleton.addAnimation(0, 'idle', true);
  }

  playEffect(): void {
    this.effect.node.active = true;
    this.effect.setAnimation(0, 'animation');
  }
}
