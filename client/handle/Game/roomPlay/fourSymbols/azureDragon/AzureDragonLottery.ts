/*
 * Plays a fixed sequence over a result that is already decided: the score counts up, the wheel
 * turns to the winning block, the mask shows, and the view closes itself. The opener's callback
 * hangs on the view's destruction, so it runs however the view ends.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { getNumStrKeepPointTwo, getNumStrToInteger } from '@game/client/util/math/amounts';
import { rnd } from '@game/client/util/math/draws';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, type Action, bind, ease, Label, log, Node, Sprite } from '@game/engine';
import { AzureDragonViewConstantVals, type LotteryData, SOUNDS } from './AzureDragonConfig';

export const totalBlock = 8;
/** Seconds for a full turn. */
const rotationSpeed = 0.8;
/**
 * The count takes 0.3 + 10 × 0.05 = 0.8 seconds.
 */
const COUNT_UP = { after: 0.3, steps: 10, stepSeconds: 0.05 };
const HOLD_SECONDS = 3;

/** The medal wheel of the seat that has caught the boss. */
export class AzureDragonLottery extends ResourceKeepComponent {
  /** The wheel. Its blocks "0" to "7" follow each other counter-clockwise, each with "icon" and "count". */
  blockContainer = bind(Node);
  scoreLabel = bind(Label);
  /** Shows when the wheel has stopped. */
  mask = bind(Node);

  private data!: LotteryData;

  override onLoad(): void {
    this.data = PopDataLayer.of(this, AzureDragonViewConstantVals.Lottery).data;
    // The back key closes the view, too.
    this.whenDestroyed(this.data.callback);
    this.setInfo();
    void this.countUp();
  }

  setInfo(): void {
    // Items beyond the eight blocks are ignored, as they have no node.
    this.data.items.slice(0, totalBlock).forEach(({ id, count }, index) => {
      const block = this.blockContainer.get(String(index));
      void BackpackManager.setSpriteFrameForItemId(this, id, block.get('icon', Sprite));
      block.get('count', Label).string = `x${getNumStrToInteger(shownCount({ id, count }), true)}`;
    });
  }

  /**
   * Takes a fraction from 0 to 1, not a percentage: with a score of 250, step 3 of 10 passes 0.3
   * and shows 75.
   */
  updateScoreLabel(scorePercent: number): void {
    this.scoreLabel.string = getNumStrKeepPointTwo(Math.round(this.data.score * scorePercent));
  }

  getRotateAction(steps: number): Action {
    // Each step is one block: 45 degrees in 0.1 seconds.
    return act.rotateBy((steps * rotationSpeed) / totalBlock, (-steps * 360) / totalBlock, ease.cubicInOut);
  }

  private async countUp(): Promise<void> {
    await this.wait(COUNT_UP.after);
    for (let step = 1; step <= COUNT_UP.steps; step++) {
      await this.wait(COUNT_UP.stepSeconds);
      this.updateScoreLabel(step / COUNT_UP.steps);
    }
    await this.rotate();
  }

  private async rotate(): Promise<void> {
    // The steps that bring the winning block to where block 0 started. Index 3 gives 5, and index
    // 0 gives 0.
    const offset = (totalBlock - this.data.index) % totalBlock;
    if (offset < 0) log.error('Assertion Failed!');
    MusicManger.playEffectAt(`${SOUNDS}wheel`);
    // Whole turns don't change where the wheel stops. Four turns and an offset of 5 make 37 steps,
    // which is 3.7 seconds and 1665 degrees.
    await this.blockContainer.perform(this.getRotateAction(rnd(4, 5) * totalBlock + offset));
    this.mask.active = true;
    MusicManger.playEffectAt(`${SOUNDS}medals`);
    await this.wait(HOLD_SECONDS);
    PopDataLayer.of(this).close();
  }
}
