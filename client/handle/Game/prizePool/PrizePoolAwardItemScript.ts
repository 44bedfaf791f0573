/*
 * Writes a prize's amount and icon onto one revealed card.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';
import { amountOf, type Prize } from './prizes';

/** A card that turns over in the prize pool's reveal. */
export class PrizePoolAwardItemScript extends ResourceKeepComponent {
  cntLab = bind(Label);
  iconSp = bind(Sprite);

  show(prize: Prize): void {
    this.cntLab.string = amountOf(prize);
    // The icon's call isn't awaited, so the card can be added and start moving before its picture
    // is there.
    void BackpackManager.setSpriteFrameForItemId(this, prize.id, this.iconSp);
  }
}
