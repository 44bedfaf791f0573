import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, bindAll, Sprite, SpriteFrame } from '@game/engine';
import { playSound } from './ActivityWuFuConstanVals';

/** A card of the collect-all play. */
export class ActivityWuFuCollectAllViewItmte extends ResourceKeepComponent {
  p_bgSp = bind(Sprite);
  /** With the clips "open" and "end". */
  p_anim = bind(Animation);
  /** By level, from the first. */
  p_cardTypeSpriteFrame = bindAll(SpriteFrame);

  private _cardTypeIndex = 0;
  private _isTrueAward = false;

  playOpenAnim(level: number, isTrueAward: boolean): void {
    this._cardTypeIndex = level;
    this._isTrueAward = isTrueAward;
    this.p_anim.play('open');
    playSound('flip');
  }

  /** Called by the clip, as the face comes into sight. */
  openAnimCall(): void {
    this.p_bgSp.spriteFrame = this.p_cardTypeSpriteFrame[this._cardTypeIndex];
  }

  playEndAnim(): void {
    if (!this._isTrueAward) return;
    // The won card shines over its neighbours.
    this.node.zIndex = 1;
    this.p_anim.play('end');
  }
}
