/*
 * Draws a step of the recharge rewards: the progress, the goal, the state and a cell for each
 * award. The sums are converted by the platform just for display, while the given state alone
 * decides which of the three state nodes shows. The row can be filled again with new data, and the
 * claim itself is left to the caller's function.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskState } from '@game/client/util/ConstantVals';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { ensureChildren } from '@game/client/util/pure/nodes';
import { bind, Label, Node, type Prefab, ScrollView } from '@game/engine';
import type { ChargeStep } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { fillCell } from './awardCell';

/** A sum of money, and what charging it during the event pays. */
export class ChargeStepRow extends ResourceKeepComponent {
  progressLabel = bind(Label);
  infoLayout = bind(Node);
  unfinished = bind(Node);
  collected = bind(Node);
  collectButton = bind(Node);
  itemScroll = bind(ScrollView);

  setData({ money, state, reward }: ChargeStep, charged: number, awardCell: Prefab, claim: () => void): void {
    const platform = PlatformAPI.instance;
    const goal = platform.conversionMoney(money);
    // Caps the progress at the goal before converting: with a goal of 100 and 250 charged, both
    // sides are made from 100.
    const progress = [platform.conversionMoney(Math.min(money, charged)), goal]
      .map(amount => getNumStrKeepPointTwo(amount))
      .join('/');
    this.progressLabel.string = `(${progress})`;
    this.infoLayout.get('infoLabel', Label).string = String(goal);
    // Found by its place, so the money's name has to stay the third child of the layout.
    this.infoLayout.children[2].component(Label).string = platform.getMoneyName();
    this.unfinished.active = state === TaskState.Unfinished;
    this.collected.active = state === TaskState.Collected;
    this.collectButton.active = state === TaskState.Collectable;
    // Without this, each new filling would add one more handler, and a touch would claim several
    // times.
    this.collectButton.off('click');
    this.collectButton.on('click', claim, this);
    ensureChildren(this.itemScroll.content, reward.length, awardCell, (cell, index) => {
      const { id, count } = reward[index];
      fillCell(this, cell, id, DF2020Utils.CountWithWanYi(count));
    });
  }
}
