/*
 * Scales the popup's data by the display rate, rolls a label from zero up to it and closes the
 * popup when the clip ends.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Animation, bind, Label } from '@game/engine';

const COUNT_DELAY = 0.2;
const COUNT_SECONDS = 2.6;

/** Counts up the total win of a mini game, which is its data, and closes itself. */
export class bigWinnerScirpt extends ResourceKeepComponent {
  p_anim = bind(Animation);
  p_scoreLb = bind(Label);

  override onLoad(): void {
    const view = PopDataLayer.of(this, ViewConstantVals.BIGWINNER);
    const _addSocre = (view.data ?? 0) * PropmultManager.MultRate;
    void this.p_anim.perform().then(() => view.close());
    // The roll runs from 0.2 to 2.8 seconds after loading, so the clip must last at least that
    // long for the full sum to be seen.
    this.scheduleOnce(
      () => AnimationUtil.instance.playLabelRolling(this.p_scoreLb, 0, _addSocre, COUNT_SECONDS),
      COUNT_DELAY,
    );
  }
}
