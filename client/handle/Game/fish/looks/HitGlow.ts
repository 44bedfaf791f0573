import { act, bind, Component, Node, rgb, SpriteFrame, SwimMesh } from '@game/engine';
import { Liveliness } from './Liveliness';

export const GLOW_NODE = 'hitGlow';

const LIGHT = rgb(255, 96, 64);
/** The light is up before the tint has darkened the fish. */
const RISE = act.fadeIn(0.05);

/** Lights a fish's body while it is hit. A tint can only take colour away, which alone turns a blue fish brown. */
export class HitGlow extends Component {
  /** The body's picture in pale grey. */
  picture = bind(SpriteFrame);

  /** Built at the first hit, which most fish never get. */
  private glow: Node | null = null;

  show(): void {
    this.tellOfHit(true);
    const glow = (this.glow ??= this.build());
    glow.active = true;
    glow.stopAllActions();
    glow.run(RISE);
  }

  fade(seconds: number): void {
    this.tellOfHit(false);
    const putOut = act.call(() => this.clear());
    this.glow?.run(act.sequence(act.fadeOut(seconds), putOut));
  }

  clear(): void {
    this.tellOfHit(false);
    if (!this.glow) return;
    this.glow.active = false;
    this.glow.opacity = 0;
  }

  private tellOfHit(isHit: boolean): void {
    const liveliness = this.getComponent(Liveliness);
    if (liveliness) liveliness.isHit = isHit;
  }

  private build(): Node {
    const glow = this.node.addChild(new Node(GLOW_NODE));
    glow.setSize(this.node.width, this.node.height);
    glow.color = LIGHT;
    glow.opacity = 0;
    glow.addComponent(SwimMesh, { spriteFrame: this.picture }).lieOn(this.node.component(SwimMesh));
    return glow;
  }
}
