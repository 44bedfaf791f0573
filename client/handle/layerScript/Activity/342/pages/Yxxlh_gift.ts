/*
 * Lists what can be made and opens a pop-up for making one entry or the gift, which is the last
 * entry of makeList. The pop-ups don't read the page themselves: whenever a new one is drawn, the
 * entry they show is sent on to them as an event. Two fields remember which pop-ups were opened,
 * and they are cleared when the page is disabled.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { XiLeHuiLiHePage, XiLeHuiMake } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, Node, Sprite, SpriteFrame } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { PIES, UP_GIFT, UP_PIE, YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';

export const GiftButton = { RULE: '1', MAKE_GIFT: '2' } as const;

/** The picture of a rice ball's name, if it has one. */
export const pieNameOf = (pictures: readonly SpriteFrame[], propId: number): SpriteFrame | null =>
  pictures.find((_, index) => PIES[index].id === propId) ?? null;

/** Rice balls of five kinds, and the gift that is made of them. */
export class Yxxlh_gift extends EventPage<XiLeHuiLiHePage> {
  giftLayout = bind(Node);
  piesArray = bindAll(SpriteFrame);

  protected page = YXXLHSubMsgMap[YXXLHSubContentIndex.GIFT];

  /**
   * Index of the entry opened last, kept as the string that its button passes.
   */
  private _currentMakeId = '';
  private _currentMakeGift = false;

  override onDisable(): void {
    // Forgetting both stops later pages from sending events for pop-ups that were opened before
    // the page was disabled.
    this._currentMakeId = '';
    this._currentMakeGift = false;
  }

  clickMakeTangyuanCb({ target }: ClickEvent, index: string): void {
    const pie = this.data?.makeList.at(Number(index));
    if (!pie) return;
    GameUtil.unMadClick(target);
    this._currentMakeId = index;
    open(ViewConstantVals.ACTIVITY_342_MAKE_TANGYUAN, pie);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    // The gift has no index of its own, so it must stay the last entry of the list.
    const gift = this.data?.makeList.at(-1);
    if (!this.data || !gift) return;
    GameUtil.unMadClick(target);
    if (button === GiftButton.RULE) open(ViewConstantVals.ACTIVITY_342_RULE, { str: this.data.playRule });
    if (button !== GiftButton.MAKE_GIFT) return;
    this._currentMakeGift = true;
    open(ViewConstantVals.ACTIVITY_342_MAKE_GIFT, gift);
  }

  protected initView({ makeList }: XiLeHuiLiHePage): void {
    const slots = this.giftLayout.children;
    makeList.slice(0, slots.length).forEach((pie, index) => this.showPie(slots[index], pie, index));
    // The entry is looked up anew by its index, since the object that the pop-up was opened with
    // holds the old counts. This relies on the server keeping the order of the list.
    const made = this._currentMakeId === '' ? undefined : makeList.at(Number(this._currentMakeId));
    const gift = makeList.at(-1);
    if (made) events.emit(UP_PIE, made);
    if (gift && this._currentMakeGift) events.emit(UP_GIFT, gift);
  }

  private showPie(slot: Node, { makeId, myCount, rankPoint, props: [filling] }: XiLeHuiMake, index: number): void {
    // The count is multiplied for display only: 3 held with a multiplier of 10 reads x30, while
    // the button below goes by the 3. Just the first prop is read, so each entry shown needs one.
    const held = PropmultManager.getPropMultByID(filling.id) * filling.myCount;
    slot
      .get('award', AwardIconComponent)
      .setIconCustomCount(makeId, `${BackpackManager.getPropNameForId(filling.id)}x${held} `);
    slot.get('score', Label).string = `获得${rankPoint}积分`;
    slot.get('count', Label).string = String(myCount);
    slot.get('name', Sprite).spriteFrame = pieNameOf(this.piesArray, makeId);
    const button = slot.get('make_btn', Button);
    button.interactable = filling.myCount > 0;
    GameUtil.setButtonClickEvent<Yxxlh_gift>(button, this, 'clickMakeTangyuanCb', `${index}`);
  }
}
