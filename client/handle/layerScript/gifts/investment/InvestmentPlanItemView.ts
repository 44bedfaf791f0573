/*
 * Shows one level of an investment: what it pays and whether that can be claimed. `show` may run
 * again on the same row, as it does after a claim. A click sends nothing to the server but emits
 * an event with the level, and the view that owns the rows makes the request.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ReturnState } from '@game/common/data/investment';
import type { InvestPlanItem } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Sprite } from '@game/engine';

/** Not reached, ready to claim, claimed. */
export const RowState = { wdc: ReturnState.WAITING, klq: ReturnState.READY, ylq: ReturnState.CLAIMED };

/** What an investment pays at one level. */
export class InvestmentPlanItemView extends ResourceKeepComponent {
  icon = bind(Sprite);
  levelText = bind(Label);
  awardText = bind(Label);
  /** One for each `RowState`. */
  states = bindAll(Node);

  /**
   * Kept from the last `show` for the click, so a row has to be shown before it can be claimed.
   */
  private level = 0;

  show({ level, propId, propCount, btnStatusIndex }: InvestPlanItem): void {
    this.level = level;
    this.levelText.string = `${level}级可领取`;
    this.awardText.string = awardCountText(propId, propCount) + BackpackManager.getPropNameForId(propId);
    // The place of a node is its state, so the nodes must be bound in the order of the numbers in
    // `RowState`.
    this.states.forEach((node, state) => (node.active = state === btnStatusIndex));
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.icon, true);
  }

  onClickClaim(): void {
    events.emit(ConstantVals.INVESTMENTPLANREFRESHINFO, this.level);
  }
}

/**
 * Gives the event its type, so that the emitter here and the listener in the plan's view agree on
 * a single number.
 */
declare module '@game/engine' {
  interface GlobalEvents {
    [ConstantVals.INVESTMENTPLANREFRESHINFO]: [level: number];
  }
}
