import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';
import { Animation, bind, type Label } from '@game/engine';

const COUNT_SECONDS = 3;

export const countUp = (label: Label, score: number): void => playLabelRolling(label, 0, score, COUNT_SECONDS);

/** Counts a catch's score up, and closes when its animation has played. */
export abstract class ResultView<Data> extends ResourceKeepComponent {
  p_mainAnim = bind(Animation);
  /** Its key in the table of views, for when it wasn't opened by a descriptor. */
  p_viewNmae = '';

  override async onLoad(): Promise<void> {
    const layer = PopDataLayer.of(this);
    const data = layer.data as Data;
    this.show(data);
    await this.p_mainAnim.perform();
    this.onEnd(data);
    const view = viewForKey(this.p_viewNmae);
    if (layer.pathData.name) layer.close();
    else if (view) closeViews(view);
  }

  protected abstract show(data: Data): void;

  protected onEnd(_data: Data): void {}
}
