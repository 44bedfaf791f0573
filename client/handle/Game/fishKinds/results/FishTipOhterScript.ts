/*
 * Fills a banner from the data its layer was opened with, and closes that layer three seconds
 * later. Name, score and kind are each optional, and a part without data stays as it was. The
 * picture of the fish's name loads beside this, so the timer doesn't wait for it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';

export const BANNER_SECONDS = 3;

/** The banner that names who caught a prize fish or a boss, and for how much. */
export class FishTipOhterScript extends ResourceKeepComponent {
  lb_name = bind(Label);
  lb_score = bind(Label);
  p_bottomNode = bind(Node);
  /** The parent of each stays hidden until the picture of the fish's name is there. */
  p_fishNameSp = bindAll(Sprite);

  override start(): void {
    const { name, score, fishType } = PopDataLayer.of(this, ViewConstantVals.GOLDFISHTIP).data ?? {};
    if (name) {
      this.lb_name.string = name;
      GameUtil.onDealNickNameAddStar(this.lb_name);
    }
    // A score of 0 is still written, whereas an empty name or a kind of 0 is passed over.
    if (score !== undefined) this.lb_score.string = MathUtil.getNumStrKeepPointTwo(score);
    if (fishType === FISHNAMETYPE.PIRATESSHIP) this.p_bottomNode.active = false;
    if (fishType) void this.showFishName(fishType);
    this.scheduleOnce(() => PopDataLayer.of(this).close(), BANNER_SECONDS);
  }

  private async showFishName(kind: number): Promise<void> {
    const picture = await this.loadSpriteFrame(`/fish/fishbaojiang/fish${kind}_kill`);
    // The load can outlast the banner, whose sprites must not be touched once it is destroyed.
    // Without a picture the parents stay hidden.
    if (!picture || !this.isValid) return;
    for (const sprite of this.p_fishNameSp) {
      sprite.spriteFrame = picture;
      if (sprite.node.parent) sprite.node.parent.active = true;
    }
  }
}
