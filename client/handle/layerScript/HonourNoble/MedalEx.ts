/*
 * Lets one page serve two shelves, switched by tags. choose copies the shelf and its exchange
 * option onto the page and requests the offers. The base class accepts only a reply whose type
 * equals pageType, and then calls initView, which shows either the list or the cards.
 */
import { SelectOption } from '@game/client/util/Components/tabs/SelectOption';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { NobleOpt, NobleShelf } from '@game/common/data/nobles';
import type { NobleExchangeOffer } from '@game/common/proto';
import type { NobleExchangePageRes } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { HonourNobleEx } from './HonourNobleEx';
import { showAwards } from './nobleNodes';

const OPTIONS = [
  { pageType: NobleShelf.MEDAL_GOODS, exchangeType: NobleOpt.MEDAL_GOODS },
  { pageType: NobleShelf.MEDAL_PACKS, exchangeType: NobleOpt.MEDAL_PACK },
];

/** Honour medals for goods in a list, or for packs on cards. */
export class MedalEx extends HonourNobleEx {
  optionTag = bind(TagList);
  optionSps = bindAll(SelectOption);
  giftView = bind(Node);

  protected pageType = NobleShelf.MEDAL_GOODS;
  protected exchangeType = NobleOpt.MEDAL_GOODS;

  /**
   * Looks up the tag from the current pageType, so a page that comes back into sight keeps the
   * shelf chosen last.
   */
  override onEnable(): void {
    const chosen = OPTIONS.findIndex(({ pageType }) => pageType === this.pageType);
    this.optionTag.setTagSelectEvent((_, index) => this.choose(index), chosen);
  }

  initView({ type, exchanges }: NobleExchangePageRes): void {
    this.beanView.node.active = type === NobleShelf.MEDAL_GOODS;
    this.giftView.active = type === NobleShelf.MEDAL_PACKS;
    if (this.giftView.active) this.initGiftExchagne(exchanges);
    else this.beanView.numItems = exchanges.length;
  }

  initGiftExchagne(offers: readonly NobleExchangeOffer[]): void {
    // Cards are matched to offers by position: with two offers and three cards, the third card is
    // hidden.
    this.giftView.children.forEach((card, index) => {
      const offer = offers.at(index);
      card.active = offer !== undefined;
      if (!offer) return;
      showAwards(card.get('awards'), offer.awards);
      this.showTerms(card, 'price', offer);
    });
  }

  private choose(chosen: number): void {
    // Sets both fields together, since an offer id only makes sense with the option of its own
    // shelf. It must precede the request, which sends the new pageType.
    Object.assign(this, OPTIONS[chosen]);
    this.optionSps.forEach((tab, index) => tab.show(index === chosen));
    this.reqExchangePageInfo(this.pageType);
  }
}
