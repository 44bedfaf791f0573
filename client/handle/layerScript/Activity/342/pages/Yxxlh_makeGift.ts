/*
 * Shows the gift, the rice balls that go into it and whether any can be packed, and sends the
 * order to make them. The first data comes from the pop-up layer in start, and UP_GIFT brings
 * newer copies while the pop-up is open. Both go through the same method, which stores the gift
 * for the button to use.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiMake } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { UP_GIFT } from '../Activity_342_data';
import { MakePopUp } from './MakePopUp';
import { showOnly } from '@game/client/util/Components/showOnly';
import { pieNameOf } from './Yxxlh_gift';

export const GiftViewButton = { CLOSE: '1', MAKE: '2' } as const;

/** To the server it means as many as there are rice balls for. */
const ALL = 0;

/** Packs the rice balls into gifts, all at once. */
export class Yxxlh_makeGift extends MakePopUp {
  giftIcon = bind(Sprite);
  giftCount = bind(Label);
  tyLayout = bind(Node);
  piesArray = bindAll(SpriteFrame);
  onKeyBtn = bind(Node);

  private gift?: XiLeHuiMake;

  override onLoad(): void {
    events.on(UP_GIFT, this.initMakeGiftView, this);
  }

  override start(): void {
    this.initMakeGiftView(PopDataLayer.of(this, ViewConstantVals.ACTIVITY_342_MAKE_GIFT).data);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === GiftViewButton.CLOSE) this.close();
    // As ALL is sent as 0, the amount can't show that nothing can be made. That has to be checked
    // here, on the gift's own maximum.
    if (button === GiftViewButton.MAKE && this.gift && this.gift.maxMakeCount > 0)
      void this.make(this.gift.makeId, ALL);
  }

  private initMakeGiftView(gift: XiLeHuiMake): void {
    this.gift = gift;
    void BackpackManager.setSpriteFrameForItemId(this, gift.makeId, this.giftIcon, true);
    this.giftCount.string = String(gift.myCount);
    // Props beyond the slots in the layout are left out, since there is no node to draw them on.
    gift.props.slice(0, this.tyLayout.children.length).forEach(({ id, myCount }, index) => {
      const slot = this.tyLayout.children[index];
      slot.get('award', AwardIconComponent).setIconCustomCount(id, getNumStrKeepPointTwo(myCount));
      slot.get('name', Sprite).spriteFrame = pieNameOf(this.piesArray, id);
    });
    // The face follows the same test as the button's handler, so the two must change together.
    showOnly(this.onKeyBtn, gift.maxMakeCount > 0 ? 'oneKeyMake' : 'un_oneKeyMake');
  }
}
