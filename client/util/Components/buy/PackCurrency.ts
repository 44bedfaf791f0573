import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Sprite } from '@game/engine';

const MONEY = 'fish/mall/res/yuan';

/** Where packs are paid with money, its sign takes the place of the coupon beside a pack's price. */
export class PackCurrency extends ResourceKeepComponent {
  sign = bind(Sprite);

  override async onLoad(): Promise<void> {
    if (GameUtil.getTicketIsOpen()) return;
    const coupon = this.sign.spriteFrame;
    const money = await this.loadSpriteFrame(MONEY);
    // The page may have named another cost meanwhile.
    if (this.sign.isValid && this.sign.spriteFrame === coupon) this.sign.spriteFrame = money;
  }
}
