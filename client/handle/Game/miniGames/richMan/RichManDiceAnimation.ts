import { Animation, bind, bindAll, Component, Sprite, SpriteFrame } from '@game/engine';

/** The die that tumbles across the board, and the number that springs from it. */
export class RichManDiceAnimation extends Component {
  p_pointSpFrameAry = bindAll(SpriteFrame);
  p_pointSprite = bind(Sprite);
  p_numSpFrameAry = bindAll(SpriteFrame);
  p_numSprite = bind(Sprite);
  p_numLightSprite = bind(Sprite);
  p_numAnimation = bind(Animation);

  pointNum = 0;

  setPoint(points: number): void {
    this.pointNum = points;
    this.p_numAnimation.node.active = false;
  }

  /** The die's clip calls this for each face that passes while it tumbles. */
  showFace(points: number): void {
    this.p_pointSprite.spriteFrame = this.p_pointSpFrameAry[points - 1];
  }

  /** The clip calls this when the die comes to rest. */
  showPoint(): void {
    if (this.pointNum <= 0) return;
    this.showFace(this.pointNum);
    this.p_numSprite.spriteFrame = this.p_numLightSprite.spriteFrame = this.p_numSpFrameAry[this.pointNum - 1];
    this.p_numAnimation.node.active = true;
    this.p_numAnimation.play();
  }

  stopPlay(): void {
    this.p_numAnimation.stop();
    this.p_numAnimation.node.active = false;
  }
}
