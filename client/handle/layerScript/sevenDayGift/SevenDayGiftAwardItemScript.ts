/*
 * Shows one award's icon and count, with a light turning behind it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award } from '@game/common/proto';
import { act, bind, Label, Node, Sprite } from '@game/engine';
import { shownCount } from '../Activity/awardText';

/** An award of the first day, before a turning light. */
export class SevenDayGiftAwardItemScript extends ResourceKeepComponent {
  lightNode = bind(Node);
  iconSp = bind(Sprite);
  countLab = bind(Label);

  show(award: Award): void {
    this.countLab.string = `x${shownCount(award)}`;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.iconSp);
    // One full turn takes three seconds and repeats without end. Call show once per item, since
    // each call would start another turn on the same node.
    this.lightNode.run(act.forever(act.rotateBy(3, 360)));
  }
}
