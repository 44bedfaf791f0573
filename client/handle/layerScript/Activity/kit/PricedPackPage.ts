/*
 * Fills pack slots through their named children rather than a `PackSlot`. `PackPage` picks the
 * entries and calls `showSlot` for each; the button helper then gets the pack's id, counts and
 * picture.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import type { CmLibao, TicketMallGoodsInfo } from '@game/common/proto';
import { bindAll, Label, Node } from '@game/engine';
import { PackPage } from './PackPage';

/** Packs whose price buttons buy by themselves. A slot has "name", "ly", "count" and "btn". */
export abstract class PricedPackPage<Data> extends PackPage<Data> {
  p_nodeAry = bindAll(Node);

  /** What the purchase's confirmation shows. */
  protected abstract readonly picture: string;

  protected get slots() {
    return this.p_nodeAry;
  }

  protected limitText({ bought, limit }: CmLibao) {
    // Counts purchases made, not those left: 1 bought of 3 ends in "1/3".
    return `每日限购${bought}/${limit}`;
  }

  protected override showSlot(index: number, { cid, name, awards }: TicketMallGoodsInfo, entry: CmLibao): void {
    const slot = this.slots[index];
    // Reached only when the catalogue knows the pack; any other slot keeps its current visibility.
    slot.active = true;
    slot.get('name', Label).string = name;
    GameUtil.setAwardIconComponent(slot.get('ly').children, awards);
    slot.get('count', Label).string = this.limitText(entry);
    GameUtil.setBuyPackgeGiftBtnB(slot.get('btn'), cid, {
      currentBuyCnt: entry.bought,
      maxBuyCnt: entry.limit,
      img: this.picture,
    });
  }
}
