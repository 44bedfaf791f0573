/*
 * Draws one task: its text, its progress, its rewards and whichever of three state nodes applies.
 * The list calls setData through its page and may do so again on the same row, so each call sets
 * everything anew.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskState } from '@game/client/util/ConstantVals';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { bind, Label, Node, ProgressBar } from '@game/engine';
import type { FestivalTask } from '../DF2020SharedData';
import { fillCells } from './awardCell';

export class DailyTaskRow extends ResourceKeepComponent {
  infoLabel = bind(Label);
  progressLabel = bind(Label);
  progressBar = bind(ProgressBar);
  unfinished = bind(Node);
  collected = bind(Node);
  collectButton = bind(Node);
  /** It holds prop frames. */
  rewardContainerNode = bind(Node);

  setData({ info, current, need, state, reward }: FestivalTask, claim: () => void): void {
    const platform = PlatformAPI.instance;
    this.infoLabel.string = platform.moneyConversionReplaceStr(info);
    const rate = this.infoLabel.isMultRate ? PropmultManager.MultRate : 1;
    const [done, goal] = [current, need].map(count => platform.moneyConversionProgress(info, count));
    // With 3 of 10 done and a rate of 2, the numbers written are 6 and 20. The bar needs no rate,
    // as it would cancel out in the division.
    this.progressLabel.string = [done, goal].map(count => getNumStrKeepPointTwo(count * rate)).join('/');
    this.progressBar.progress = done / goal;
    this.unfinished.active = state === TaskState.Unfinished;
    this.collected.active = state === TaskState.Collected;
    this.collectButton.active = state === TaskState.Collectable;
    // Without this, a row that is filled again would keep its earlier callbacks, and one tap would
    // claim for several tasks.
    this.collectButton.off('click');
    this.collectButton.on('click', claim, this);
    fillCells(this.rewardContainerNode.children, reward, (cell, { id, count }) =>
      cell.component(PropFrameScript).onSetProp(id, count, 1),
    );
  }
}
