import { act, Drawable, type Node, rgb, WHITE } from '@game/engine';

const HIT_COLOUR = rgb(255, 80, 0);
const FIRST_FLUSH = act.tintTo(0.15, HIT_COLOUR);
const FLUSH = act.tintTo(0.2, HIT_COLOUR);
const FADE = act.tintTo(0.2, WHITE);
const TAG = 'hitTint';

/** The flush of a fish that is hit: all its pictures take it, but not its shadow. */
export class HitTint {
  private _hitStatus = false;
  /** Gathered at the first hit, and kept with the node. */
  private _arrayHitSprite: Node[] | null = null;

  show(fishNode: Node): void {
    if (this._hitStatus) return;
    this._hitStatus = true;
    const flush = this._arrayHitSprite ? FLUSH : FIRST_FLUSH;
    this._arrayHitSprite ??= fishNode
      .subtree()
      .filter(node => node.getComponent(Drawable) && !node.name.includes('_0s'));
    for (const node of this._arrayHitSprite) {
      node.stopAction(TAG);
      node.run(flush, TAG);
    }
  }

  fade(): void {
    this._hitStatus = false;
    for (const node of this._arrayHitSprite ?? []) {
      node.stopAction(TAG);
      node.run(FADE, TAG);
    }
  }

  /** A pool stops the fade wherever it is. */
  clear(): void {
    this._hitStatus = false;
    for (const node of this._arrayHitSprite ?? []) node.color = WHITE;
  }
}
