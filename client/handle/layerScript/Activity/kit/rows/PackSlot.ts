import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { GameUtil } from '@game/client/util/GameUtil';
import type { TicketMallGoodsInfo } from '@game/common/proto';
import { bind, bindAll, bindOptional, Component, Label, Node } from '@game/engine';

/** One pack of a page. It is hidden until it is filled. */
export class PackSlot extends Component {
  title = bind(Label);
  awards = bindAll(Node);
  times = bindOptional(Label);
  buyBtn = bind(BuyBtnPlus);
  /** Takes the place of the button once the pack is sold out. Without it, the button turns grey. */
  soldOutMark = bindOptional(Node);

  show({ name, awards, price }: TicketMallGoodsInfo, limitText: string, isSoldOut: boolean): void {
    this.node.active = true;
    this.title.string = name;
    GameUtil.setAwardIconComponent(this.awards, awards);
    if (this.times) this.times.string = limitText;
    this.buyBtn.setBtnTitle(String(price)).setBtnInteractable(!isSoldOut, true);
    if (!this.soldOutMark) return;
    this.soldOutMark.active = isSoldOut;
    this.buyBtn.node.active = !isSoldOut;
  }
}
