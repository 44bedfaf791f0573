import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { NobleOpt, NobleShelf } from '@game/common/data/nobles';
import { buildProto, CmdCode, type NobleExchangeOffer, type NobleExchangePageRes } from '@game/common/proto';
import { bind, type ClickEvent, Handler, Label, List, type Node } from '@game/engine';
import { option } from './HonourNobleConfig';
import { timesLeftText } from './nobleNodes';

/** A page that trades a noble currency for goods. It asks for its offers by itself whenever it comes into sight. */
export abstract class HonourNobleEx extends ActivitySubContentBaseComponent {
  beanView = bind(List);

  protected abstract pageType: NobleShelf;
  protected abstract exchangeType: NobleOpt;
  private page?: NobleExchangePageRes;

  abstract initView(page: NobleExchangePageRes): void;

  override onLoad(): void {
    this.listen(CmdCode.NOBLE_NOBLE_EXCHANGE_PAGE, buildProto.NobleExchangePageRes, page => {
      if (this.node.active && page.type === this.pageType) this.initView((this.page = page));
    });
  }

  /** The hub has no data for such a page. */
  setData(): void {}

  reqExchangePageInfo(type: NobleShelf): void {
    this.sendLoginMsg(CmdCode.NOBLE_NOBLE_EXCHANGE_PAGE, buildProto.NobleExchangePageReq, { type });
  }

  reqExchange(opt: NobleOpt, offerId: number): void {
    void playTurn(this, option(opt, offerId), {
      refresh: () => {
        this.reqExchangePageInfo(this.pageType);
        ask(CmdCode.NOBLE_MAIN_PAGE);
      },
    });
  }

  listCall(row: Node, index: number): void {
    const offer = this.page?.exchanges[index];
    if (!offer?.awards.length) return;
    const [{ id }] = offer.awards;
    const beans = GameUtil.getLuckBeanCountByAwardArray(offer.awards);
    row.get('name', Label).string = (beans ? amountText(beans) : '') + BackpackManager.getPropNameForId(id);
    row.get('awardPlus', AwardIconComponent).setIconCustomCount(id, '');
    this.showTerms(row, 'buyBtnPlus', offer);
  }

  clickExchangePropCb(_: ClickEvent, offerId: string): void {
    // Until the other option's offers have come, those on show are not the ones that the id would name.
    if (this.page?.type === this.pageType) this.reqExchange(this.exchangeType, Number(offerId));
  }

  /** Writes the exchanges that are left, and the price on the button of that name. */
  protected showTerms(node: Node, buttonName: string, { id, remainTimes, costCount }: NobleExchangeOffer): void {
    const have = this.page?.have;
    if (!have) return;
    node.get('times', Label).string = timesLeftText(remainTimes);
    const button = node.get(buttonName, BuyBtnPlus).setBtnIcon(have.id).setBtnTitle(String(costCount));
    button.setBtnInteractable(remainTimes > 0 && have.count >= costCount, true);
    button.BtnComponet.onClick = Handler.of<HonourNobleEx>(this, 'clickExchangePropCb', `${id}`);
  }
}
