import { act, bind, Component, Node, rgb, Sprite, SpriteFrame, SwimMesh } from '@game/engine';
import { Liveliness } from './Liveliness';

export const GLOW_NODE = 'hitGlow';

const LIGHT = rgb(255, 96, 64);
const BLINK_LIGHT = rgb(255, 190, 160);
const BLINK = act.tintTo(0.14, LIGHT);
/** The light is up before the tint has darkened the fish. */
const RISE = act.fadeIn(0.05);

/**
 * Lights a fish's body, or a part that moves on it, while it is hit. A tint can only take colour away, which alone turns
 * a blue fish brown.
 */
export class HitGlow extends Component {
  /** The same picture in pale grey. */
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

  /** One hit more. */
  blink(): void {
    if (!this.glow) return;
    this.glow.color = BLINK_LIGHT;
    this.glow.run(BLINK, 'blink');
  }

  fade(seconds: number): void {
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
    const { node, picture: spriteFrame } = this;
    // The parts on a body lie above its light, for each has its own.
    const glow = node.addChild(new Node(GLOW_NODE), -1);
    glow.setSize(node.width, node.height);
    glow.setAnchor(node.anchorX, node.anchorY);
    glow.color = LIGHT;
    glow.opacity = 0;
    const body = node.getComponent(SwimMesh);
    if (body) glow.addComponent(SwimMesh, { spriteFrame }).lieOn(body);
    else glow.addComponent(Sprite, { spriteFrame, blend: 'add' });
    return glow;
  }
}
