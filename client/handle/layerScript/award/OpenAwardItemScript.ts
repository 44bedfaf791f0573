import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Animation, bind, Label, Sprite } from '@game/engine';

/** One of the things that came out of a used prop. */
export class OpenAwardItemScript extends ResourceKeepComponent {
  lightAni = bind(Animation);
  iconSp = bind(Sprite);
  iconName = bind(Label);

  async onShowAward(id: number, cnt: number): Promise<void> {
    const amount = MathUtil.getNumStrKeepPointTwo(cnt * PropmultManager.getPropMultByID(id));
    this.iconName.string = `${BackpackManager.getPropNameForId(id)} x${amount}`;
    await BackpackManager.setSpriteFrameForItemId(this, id, this.iconSp);
    if (this.isValid) this.lightAni.play(0);
  }
}
