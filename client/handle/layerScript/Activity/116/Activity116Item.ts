/*
 * Draws one fish target as a row, and holds the award naming and claim button styling that the
 * page shares for its box. The row sends no claim itself: a click emits the target saved by the
 * last show, and a click on the background emits an event of its own.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { fishIconOf } from '@game/client/util/gameutil/pictures';
import { addComma } from '@game/client/util/math/amounts';
import { Allow } from '@game/common/data/centre';
import { PropId } from '@game/common/data/props';
import type { LoginServerNQZDYRoomItem } from '@game/common/proto';
import { bind, Button, events, Label, ProgressBar, Sprite } from '@game/engine';

/**
 * The score prop gets a fixed name here; other ids are looked up in the backpack's item table.
 */
export const awardName = (id: number): string =>
  id === PropId.SCORE ? '幸运豆' : BackpackManager.getItemInfoForID(id).sName;

/** For a button with a "label". */
export function showClaimState(button: Button, allow: number): void {
  const label = button.node.get('label', Label);
  // Set before the colour, which reads it back: a claimable button has a red label, the other
  // states a white one. An unreached target reads 领取 like a claimable one, but can't be pressed.
  button.interactable = allow === Allow.CLAIMABLE;
  label.string = allow === Allow.CLAIMED ? '已领取' : '领取';
  label.node.color = button.interactable ? 0xc80000 : 0xffffff;
}

export class Activity116Item extends ResourceKeepComponent {
  fishSp = bind(Sprite);
  awardLab = bind(Label);
  progressLab = bind(Label);
  progressBar = bind(ProgressBar);
  getBtn = bind(Button);

  private target = { fishtype: 0, fishcount: 0 };

  /** A fish without a picture has no row. */
  show({ fishType, fishCount, totalCount, allow, toolItems }: LoginServerNQZDYRoomItem): void {
    // Just the last award is named on the row; an empty list leaves the label blank.
    const award = toolItems.at(-1);
    this.target = { fishtype: fishType, fishcount: fishCount };
    this.progressLab.string = `${totalCount}/${fishCount}`;
    // Three caught out of ten gives 0.3.
    this.progressBar.progress = totalCount / fishCount;
    this.awardLab.string = award ? `${awardName(award.id)}*${addComma(shownCount(award))}` : '';
    showClaimState(this.getBtn, allow);
    this.node.active = GameUtil.getResourFileIsExist(fishIconOf(fishType));
    GameUtil.setSmallFishIcon(this, this.fishSp, fishType);
  }

  onClickGet(): void {
    events.emit(ConstantVals.ACTIVITY116ITEMCLICK, this.target);
  }

  onClickBG(): void {
    events.emit(ConstantVals.ACTIVITYBGCLICK);
  }
}
