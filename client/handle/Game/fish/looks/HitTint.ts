import { act, type Action, Drawable, type Node, rgb, TextWidget, WHITE } from '@game/engine';
import { GLOW_NODE, HitGlow } from './HitGlow';

const HIT_COLOUR = rgb(255, 80, 0);
const FIRST_FLUSH = act.tintTo(0.15, HIT_COLOUR);
const FLUSH = act.tintTo(0.2, HIT_COLOUR);
const FADE_SECONDS = 0.2;
const FADE = act.tintTo(FADE_SECONDS, WHITE);
const TAG = 'hitTint';

const takesTint = (node: Node) =>
  node.getComponent(Drawable) &&
  !node.name.includes('_0s') &&
  node.name !== GLOW_NODE &&
  !node.getComponentInChildren(TextWidget);

/** The flush of a fish that is hit: all its pictures take it, but not its shadow, its texts and what these stand on. */
export class HitTint {
  private _hitStatus = false;
  /** Gathered at the first hit, and kept with the node. */
  private _arrayHitSprite: Node[] | null = null;

  show(fishNode: Node): void {
    if (this._hitStatus) return this.blink();
    this._hitStatus = true;
    const flush = this._arrayHitSprite ? FLUSH : FIRST_FLUSH;
    this._arrayHitSprite ??= fishNode.subtree().filter(takesTint);
    this.play(flush, glow => glow.show());
  }

  /** The tint stays under steady fire, so it is the light that tells of each hit. */
  private blink(): void {
    for (const node of this._arrayHitSprite ?? []) node.getComponent(HitGlow)?.blink();
  }

  fade(): void {
    this._hitStatus = false;
    this.play(FADE, glow => glow.fade(FADE_SECONDS));
  }

  clear(): void {
    this._hitStatus = false;
    for (const node of this._arrayHitSprite ?? []) {
      node.stopAction(TAG);
      node.color = WHITE;
      node.getComponent(HitGlow)?.clear();
    }
  }

  private play(tint: Action, light: (glow: HitGlow) => void): void {
    for (const node of this._arrayHitSprite ?? []) {
      node.run(tint, TAG);
      const glow = node.getComponent(HitGlow);
      if (glow) light(glow);
    }
  }
}
