/*
 * Shows one of two buttons, chosen by the view's `isMaxLevel`: the way to the next board, or the
 * way to the award. Both handlers emit the same event, one with a map id and one without, and then
 * close the view.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, events, Node } from '@game/engine';

/** Tells that a board's last lock is open, and leads on. */
export class RichManNextLevel extends Component {
  p_getAwardBtn = bind(Node);
  p_nextBtn = bind(Node);

  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.RICHMANNEXTLEVELLAYER);
  }

  override onLoad(): void {
    this.p_getAwardBtn.active = this.view.data.isMaxLevel;
    this.p_nextBtn.active = !this.view.data.isMaxLevel;
  }

  nextLevel(): void {
    // `level` counts from 0 and map ids from 1, so the next board's id is `level + 2`: level 0
    // leads to map 2.
    events.emit(ConstantVals.RICHMAN_GOTONEXTLEVEL, this.view.data.level + 2);
    this.closeClick();
  }

  /** The boxes are claimed on the overview. */
  getAward(): void {
    events.emit(ConstantVals.RICHMAN_GOTONEXTLEVEL);
    this.closeClick();
  }

  closeClick(): void {
    this.view.close();
  }
}
