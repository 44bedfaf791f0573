/*
 * Turns each info message into the state of the room's button: the missing points, the bar with
 * its particles, the badge and the chest's animation. The badge's label doubles as the memory of
 * the last count, against which setInfo checks whether a prize has been added.
 */
import { getNum2Str } from '@game/client/util/math/amounts';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { FireWinPrizeInfoResp } from '@game/common/proto';
import { Animation, bind, Component, Label, Node, ProgressBar } from '@game/engine';

const BAR_LENGTH = 269;

/** The room's button for the prizes: a chest, and a bar that fills as the player fires. */
export class XHlqGameButtonScript extends Component {
  currentPointsLabel = bind(Label);
  canReceiveAwardCountLabel = bind(Label);
  progressBar = bind(ProgressBar);
  jfNode = bind(Node);
  allDoneNode = bind(Node);
  p_barNode = bind(Node);
  p_particlNode = bind(Node);
  p_boxAnim = bind(Animation);

  setInfo({ currentShift, currentPoints, canReceiveAwardCount, allDone }: FireWinPrizeInfoResp): void {
    // A shift of 0 gives an empty bar instead of a division by zero; 50 points of 2000 give 0.025.
    const progress = currentShift > 0 ? currentPoints / currentShift : 0;
    this.currentPointsLabel.string = getNum2Str(currentShift - currentPoints, 2);
    // Has to run before the label is overwritten below. Going from "0" to 1 plays the animation,
    // while an unchanged or smaller count doesn't.
    if (canReceiveAwardCount > parseInt(this.canReceiveAwardCountLabel.string, 10)) void this.showFullBox();
    const badge = this.canReceiveAwardCountLabel.node.parent;
    if (badge) badge.active = canReceiveAwardCount > 0;
    this.canReceiveAwardCountLabel.string = `${canReceiveAwardCount}`;
    this.progressBar.progress = progress;
    // Keeps the particles at the tip of the bar: a progress of 0.5 puts them at x = 134.5.
    this.p_particlNode.x = BAR_LENGTH * progress;
    this.jfNode.active = allDone !== 1;
    this.allDoneNode.active = allDone === 1;
  }

  onClickHideBar(): void {
    this.p_barNode.active = !this.p_barNode.active;
  }

  clickEvent(): void {
    open(ViewConstantVals.KPLJVIEW);
  }

  clickCloseEvent(): void {
    closeViews(ViewConstantVals.KPLJVIEW);
  }

  private async showFullBox(): Promise<void> {
    await this.p_boxAnim.perform('box_full');
    // Another prize may have begun it anew.
    if (!this.p_boxAnim.isPlaying('box_full')) this.p_boxAnim.play('box_normal');
  }
}
