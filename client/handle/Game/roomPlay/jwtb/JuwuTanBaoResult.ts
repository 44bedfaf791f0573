/*
 * Rolls its label from 0 up to the score that the view was opened with and plays one sound as it
 * loads.
 */
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label } from '@game/engine';

/** Counts up what a treasure hunt has paid. */
export class JuwuTanBaoResult extends Component {
  total = bind(Label);

  override onLoad(): void {
    // The score is the view's own data, so nothing is asked of the server here.
    const score = PopDataLayer.of(this, ViewConstantVals.JUWUTANBAO_RESULT).data;
    AnimationUtil.instance.playLabelRolling(this.total, 0, score, 1);
    MusicManger.playEffectById(Effect.ZHUANFANLE);
  }

  clickClose(): void {
    PopDataLayer.of(this).close();
  }
}
