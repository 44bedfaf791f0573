/*
 * Writes the donated amount and the points it earned, both taken from the data that the view was
 * opened with; if either is missing, the label stays untouched.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, RichText } from '@game/engine';
import { ClubNotice } from '../ClubNotice';

/** Tells what a donation earned. */
export class ClubContributionSuccScript extends ClubNotice {
  tipLab = bind(RichText);

  override start(): void {
    const { score, active } = PopDataLayer.of(this, ViewConstantVals.CLUBCONTRIBUTIONSUCC).data ?? {};
    if (score && active) this.tipLab.string = `成功捐款${score}幸运豆<br/>共获得${active}点贡献度`;
  }
}
