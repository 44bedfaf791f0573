import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Sprite } from '@game/engine';

const MONEY = 'fish/mall/res/yuan';

/** Where packs are paid with money, its sign takes the place of the coupon beside a pack's price. */
export class PackCurrency extends ResourceKeepComponent {
  sign = bind(Sprite);

  override onLoad(): void {
    if (!GameUtil.getTicketIsOpen()) void this.loadSpriteFrame(MONEY, this.sign);
  }
}
