/*
 * Shows a prop of a festival's collection in one of three states. A repeated setData redraws the
 * item from the new row, and the caller's claim function is attached only while the award can be
 * collected.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskState } from '@game/client/util/ConstantVals';
import { bind, Label, Node, Sprite } from '@game/engine';
import { countTextOf } from '../../awardText';
import type { CollectRow } from '../DF2020SharedData';

/** A festival's prop to be found. */
export class CollectItem extends ResourceKeepComponent {
  selectEffect = bind(Node);
  countLabel = bind(Label);
  /** Behind the count. */
  di = bind(Node);
  nameLabel = bind(Label);
  icon = bind(Sprite);
  collectButton = bind(Node);
  unfinishedMark = bind(Node);
  collectedMark = bind(Node);

  setData({ id, state, awards }: CollectRow, claim: () => void): void {
    void BackpackManager.setSpriteFrameForItemId(this, id, this.icon);
    this.nameLabel.string = BackpackManager.getPropNameForId(id);
    // Shows the count of the first award only; a row without awards gets no text.
    this.countLabel.string = awards.length > 0 ? `x${countTextOf(awards[0])}` : '';
    // The count and what lies behind it go together once the award is collected.
    this.di.active = this.countLabel.node.active = state !== TaskState.Collected;
    this.selectEffect.active = state === TaskState.Collectable;
    this.unfinishedMark.active = state === TaskState.Unfinished;
    this.collectedMark.active = state === TaskState.Collected;
    // Removed in every state, so that an item that has just been claimed doesn't keep its old
    // handler.
    this.collectButton.off('click');
    if (state === TaskState.Collectable) this.collectButton.on('click', claim, this);
  }
}
