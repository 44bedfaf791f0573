/*
 * Shows one pack's state, price and awards. The owner reuses its rows for other packs, so show
 * sets everything anew, hiding included, and leaves nothing of the pack before.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { TaskState } from '@game/client/util/ConstantVals';
import { DiscountStatus } from '@game/common/data/offers';
import type { DaJieLiPack } from '@game/common/proto';
import { bind, Component, Label, Node } from '@game/engine';
import { PropFrameNoolPoolUtil } from '../../bag/PropFrameNoolPoolUtil';
import { PropFrameScript } from '../../bag/PropFrameScript';

/**
 * A status without an entry here counts as for sale.
 */
const STATES: Partial<Record<number, TaskState>> = {
  [DiscountStatus.LOCKED]: TaskState.Unfinished,
  [DiscountStatus.BOUGHT]: TaskState.Collected,
};
/** The caption makes room for the price. */
const CAPTION_X_BESIDE_PRICE = 30;

/** One pack of a tag's chain. */
export class SpecialDiscountRow extends Component {
  taskStateButton = bind(TaskStateButton);
  displaySprite = bind(Node);
  priceLabel = bind(Label);
  blackMask = bind(Node);
  upNode = bind(Node);
  upLabel = bind(Label);
  content = bind(Node);

  show({ status, increase, awards }: DaJieLiPack, price: number): void {
    const state = STATES[status] ?? TaskState.Collectable;
    const isForSale = state === TaskState.Collectable;
    this.taskStateButton.setTaskState(state);
    this.displaySprite.x = isForSale ? CAPTION_X_BESIDE_PRICE : 0;
    this.priceLabel.node.active = isForSale;
    this.priceLabel.string = String(price);
    this.blackMask.active = state === TaskState.Unfinished;
    // An increase of 20 shows "20%", and 0 hides the mark.
    this.upNode.active = increase !== 0;
    this.upLabel.string = `${increase}%`;

    const { content } = this;
    // The pool's init has to be done before this, which SpecialDiscount sees to. Cells are kept:
    // after four awards, a pack with two hides the last two cells.
    while (content.children.length < awards.length) content.addChild(PropFrameNoolPoolUtil.getItemPre());
    content.children.forEach((cell, index) => {
      const award = awards.at(index);
      cell.active = award !== undefined;
      if (award) cell.component(PropFrameScript).onSetProp(award.id, award.count);
    });
  }
}
