/*
 * Shows one prize as a cell of the list that Act311GameScript builds. The view hands over the data
 * with setInfo, start draws it, and a click goes back to the view, which then tells its cells
 * through isCheck which index is chosen.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getNum2Str } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';
import { bind, Button, Label, Sprite } from '@game/engine';
import type { Act311GameScript } from './Act311GameScript';

/** A prize that may be chosen. */
export class Act311AwardScript extends ResourceKeepComponent {
  awardLabelName = bind(Label);
  awardLabelCount = bind(Label);
  awardIcon = bind(Sprite);
  awardSelect = bind(Button);

  /**
   * Differs from the places in the list, which begin at 0, and from the view's -1 for no choice,
   * so a cell without data doesn't count as chosen.
   */
  index = -2;
  item: Award | null = null;
  act311GameScript: Act311GameScript | null = null;

  setInfo(item: Award, index: number, view: Act311GameScript): void {
    Object.assign(this, { item, index, act311GameScript: view });
  }

  override start(): void {
    if (!this.item) return;
    const { id, count } = this.item;
    void BackpackManager.setSpriteFrameForItemId(this, id, this.awardIcon);
    this.awardLabelName.string = BackpackManager.getPropNameForId(id);
    // The count is scaled by the item's multiplier before it is formatted: 5 with a multiplier of
    // 100 is shown as the text for 500.
    this.awardLabelCount.string = getNum2Str(count * PropmultManager.getPropMultByID(id), 2);
  }

  /** The chosen one can't be pressed, which gives it its look. */
  isCheck(selected: number): void {
    this.awardSelect.interactable = this.index !== selected;
  }

  clickEvent(): void {
    this.act311GameScript?.setSelectAward(this.index);
  }
}
