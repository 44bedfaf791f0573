/*
 * Presents a carnival award and closes itself. The award's type picks the title and background,
 * which load alongside while the amount rolls up from 0. The view stays until the coin animation
 * has finished.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label, Sprite } from '@game/engine';
import { backgroundOf, HongFuConstanVals, titleOf } from './HongFuConstanVals';

/**
 * Length of the roll alone. It does not keep the view open, so an animation shorter than this
 * would cut the count off.
 */
export const COUNT_SECONDS = 4;

/** Counts a carnival award up under the title of its level. */
export class HongFuAwardAward extends ResourceKeepComponent {
  p_lb = bind(Label);
  p_titleSp = bind(Sprite);
  p_bgSp = bind(Sprite);
  p_coinAnim = bind(Animation);

  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, HongFuConstanVals.AWARD);
    const { score, type } = view.data;
    void this.loadSpriteFrame(titleOf(type), this.p_titleSp);
    void this.loadSpriteFrame(backgroundOf(type), this.p_bgSp);
    // The score is scaled by the multiplier before it is shown, so the label ends on the scaled
    // amount.
    playLabelRolling(this.p_lb, 0, score * PropmultManager.MultRate, COUNT_SECONDS);
    await this.p_coinAnim.perform();
    view.close();
  }
}
