import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Animation, bind, bindAll, events, Sprite, SpriteFrame } from '@game/engine';

/** The die of one carp. */
export class luckyCarpShookAnimScirpt extends ResourceKeepComponent {
  p_numSprite = bind(Sprite);
  p_numLightSprite = bind(Sprite);
  p_numListSpriteFrame = bindAll(SpriteFrame);
  p_numLightListSpriteFrame = bindAll(SpriteFrame);
  /** The face that it will show, from 0. */
  numId = 0;

  /** The shake's clip calls this as the die comes to rest. */
  touzi_num(): void {
    this.p_numSprite.spriteFrame = this.p_numListSpriteFrame[this.numId] ?? null;
    this.p_numLightSprite.spriteFrame = this.p_numLightListSpriteFrame[this.numId] ?? null;
    this.node
      .component(Animation)
      .setCompleteListener(() => events.emit(ConstantVals.LUCKYCARP_NOTIFY_OPENNUM_ANIMOVER));
  }
}
