/*
 * Fills a popup with the picture and count of one prize, taken from the data the view was opened
 * with. The data is read once, in `start`, and the confirm button closes the view by the same key
 * it was read under.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Sprite } from '@game/engine';
import { shownCount } from '../../Activity/awardText';

/** Shows a single online prize. */
export class OnlineAwardGetScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  scoreLab = bind(Label);

  override start(): void {
    const award = PopDataLayer.of(this, ViewConstantVals.ONLINEAWARDGET).data?.award;
    // The view may have been opened without data or without an award; icon and label then stay as
    // they were.
    if (!award) return;
    this.scoreLab.string = String(shownCount(award));
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.iconSp);
  }

  onClickSure(): void {
    closeViews(ViewConstantVals.ONLINEAWARDGET);
  }
}
