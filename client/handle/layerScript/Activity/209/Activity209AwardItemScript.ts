/*
 * Draws one award of the share page: its icon and its count.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';
import { shownCount } from '../awardText';

export class Activity209AwardItemScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  cntLab = bind(Label);
  /**
   * Is 0 until show has run.
   */
  propID = 0;

  /** The icon describes its prop when it is tapped. */
  show(propID: number, count: number): void {
    this.propID = propID;
    this.cntLab.string = `${shownCount({ id: propID, count })}`;
    // The icon is loaded without waiting, so the count can appear before it.
    void BackpackManager.setSpriteFrameForItemId(this, propID, this.iconSp, true);
  }
}
