/*
 * Fills fixed slots with the packs of the page and sells them. Slot and pack are matched by index
 * alone, and the same index goes to the button as text, with which `buyGift` finds the pack again.
 * Price and contents come from the pack's local info, while the limit, the discount and the old
 * price come from the page.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { type SanChongLiLibaoPageResp, type SanChongLiPack } from '@game/common/proto';
import { bind, Button, Label, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { chestOf } from '../kit/PackPage';
import { Activity329SubContentIndex, Activity329SubMsgMap } from './Activity329ConstanVals';

/** Three discounted packs, as the children of `giftNode`. */
export class Activity329Gift extends EventPage<SanChongLiLibaoPageResp> {
  giftNode = bind(Node);

  protected page = Activity329SubMsgMap[Activity329SubContentIndex.GIFT];

  buyGift(_event: unknown, index: string): void {
    const pack = this.data?.libaoList.at(Number(index));
    // A slot that is sold out keeps its click handler, so the limit is checked here again.
    if (pack && pack.limit > 0) GameUtil.buyTicketPackage(pack.libaoId, chestOf(Number(index)));
  }

  protected initView({ libaoList }: SanChongLiLibaoPageResp): void {
    // With fewer packs than slots the remaining slots get undefined and are hidden.
    this.giftNode.children.forEach((slot, index) => this.showSlot(slot, index, libaoList.at(index)));
  }

  private showSlot(slot: Node, index: number, entry?: SanChongLiPack): void {
    const pack = entry && GameUtil.getGiftPackPropInfo(entry.libaoId);
    // A pack without local info is hidden as well, as it would have no price or contents.
    slot.active = Boolean(pack);
    if (!entry || !pack) return;
    const isLeft = entry.limit > 0;
    // Both rows make one list of cells, so the awards run on from the first row into the second.
    const cells = ['awards/1', 'awards/2'].flatMap(row => slot.get(row).children);
    GameUtil.setAwardIconComponent(cells, pack.awards);
    slot.get('hot').active = index === 0;
    slot.get('last_price', Label).string = `原价: ${entry.price} ${GameUtil.getPackMoneyName()}`;
    slot.get('leftCount/times', Label).string = `剩 余 ${entry.limit} 次`;
    slot.get('discount/count', Label).string = `${entry.discount}折`;
    // While some are left the discount and the price show. At a limit of 0 the sold-out mark takes
    // their place.
    slot.get('discount').active = slot.get('state/price').active = isLeft;
    slot.get('state/over').active = !isLeft;
    slot.get('state/price/price', Label).string = `${pack.price}`;
    GameUtil.setButtonClickEvent<Activity329Gift>(slot.get('state', Button), this, 'buyGift', `${index}`);
  }
}
