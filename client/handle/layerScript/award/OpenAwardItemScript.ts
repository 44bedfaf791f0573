/*
 * Fills one cell of an opened prop's yield with name, amount and icon, and starts its light
 * animation when the icon is in place.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { Animation, bind, Label, Sprite } from '@game/engine';

/** One of the things that came out of a used prop. */
export class OpenAwardItemScript extends ResourceKeepComponent {
  lightAni = bind(Animation);
  iconSp = bind(Sprite);
  iconName = bind(Label);

  async onShowAward(id: number, cnt: number): Promise<void> {
    const amount = awardCountText(id, cnt);
    this.iconName.string = `${BackpackManager.getPropNameForId(id)} x${amount}`;
    await BackpackManager.setSpriteFrameForItemId(this, id, this.iconSp);
    // The cell may have been destroyed while the icon was loading.
    if (this.isValid) this.lightAni.play(0);
  }
}
