import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { OnStage } from '@game/client/util/views/stage';
import { Animation, bind, bindAll, bindOptional, Font, Label, Particles, Sprite, type SpriteFrame } from '@game/engine';

/** A wheel: a turning medallion with the fish and what it paid. */
export class ZhuanPanScript extends ResourceKeepComponent {
  label = bind(Label);
  labelyy = bindOptional(Label);
  /** The wheel lasts as long as this does. */
  anim1 = bind(Animation);
  anim2 = bindOptional(Animation);
  /** Named "fishimg_" and a fish type. */
  p_exclusiveFishNode = bindAll(Sprite);
  tipsSprite = bindOptional(Sprite);
  p_particleAry = bindAll(Particles);
  p_crystalCount = bindOptional(Label);
  ownFont = bind(Font);
  otherFont = bind(Font);

  score: number | string = 0;
  fishType = 0;
  /** The path of its prefab. */
  zhuanpanType = '';
  /** The slot that it serves. */
  falgName = '';
  crystalCount = '';

  /** When the room hides a wheel, as for the boss instance, the wheel is old news by the time that the room is back. */
  override onDisable(): void {
    this.stop();
  }

  run(): void {
    this.node.active = true;
    this.label.string = String(this.score);
    if (this.labelyy) this.labelyy.string = String(this.score);
    if (this.p_crystalCount) this.p_crystalCount.string = this.crystalCount;
    this.showFishPicture();
    this.anim1.setCompleteListener(() => this.stop());
    this.anim1.play();
    this.anim2?.play();
    for (const particles of this.p_particleAry) particles.restart();
  }

  /** The other seat's wheels are smaller than the player's own, their score is silver, and nothing waits for them. */
  dress(isMine: boolean): void {
    this.node.component(OnStage).enabled = isMine;
    this.node.scale = isMine ? 1 : 0.72;
    this.label.font = isMine ? this.ownFont : this.otherFont;
  }

  /** Hides the wheel and frees it for its slot. */
  stop(): void {
    this.unscheduleAll();
    this.anim1.stop();
    this.anim2?.stop();
    this.node.name = `${this.falgName}true`;
    this.node.active = false;
  }

  setTipsSprite(picture: SpriteFrame | null): void {
    if (picture && this.tipsSprite) this.tipsSprite.spriteFrame = picture;
  }

  private showFishPicture(): void {
    const name = `fishimg_${this.fishType}`;
    for (const sprite of this.p_exclusiveFishNode) {
      sprite.node.active = sprite.node.name === name;
      if (sprite.node.active) void this.loadSpriteFrame(`/Neweff/specialfish_zhuanpan/${name}`, sprite);
    }
  }
}
