/*
 * Shows the cards that a turn has brought. On start it takes the view's data, decides whether
 * copies lie singly or in piles, and passes the result to the base class. Each slot is then
 * dressed for one card, with a shorter set of pictures for universal cards.
 */
import { CardDeal } from '@game/client/util/Components/awards/CardDeal';
import { singles } from '@game/client/util/pure/singles';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { WorldCup22Card } from '@game/common/proto';
import { Label, type Node } from '@game/engine';
import { isUniversal, PlayerCardUtils } from './Activity410data';
import { loadPictures } from './cards';
import type { DealtCards } from './views';

/** The footballers that were won. */
export class Activity410playerCard extends CardDeal<WorldCup22Card> {
  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.ACTIVITY_410_CARD);
    // The number of places is read from the layout itself, so a changed layout also moves the
    // limit for piles.
    void this.initView(cardsToShow(data, this.tenView.children.length));
  }

  protected override initPlayerCardItem(slot: Node, card: WorldCup22Card): Promise<unknown> {
    const { quality, position, count } = card;
    // A single card bears no number. A pile of six reads "x6".
    slot.get('info/count', Label).string = count === 1 ? '' : `x${count}`;
    // A universal card has neither a position picture nor a quality mark, so both nodes are hidden
    // and not loaded.
    slot.get('icon').active = slot.get('lv').active = !isUniversal(card);
    if (isUniversal(card))
      return loadPictures(this, slot, {
        card: PlayerCardUtils.MaxUniverBoxIcon,
        'info/name': PlayerCardUtils.UniverName,
      });
    const { card: frame, quality: mark } = PlayerCardUtils.getCardInfoByQuality(quality);
    return loadPictures(this, slot, {
      card: frame,
      lv: mark,
      icon: PlayerCardUtils.getPlayerInfoByPosition(position).icon,
      'info/name': PlayerCardUtils.getPlayerNameUrlByQualityAndPos(quality, position),
    });
  }
}

/** Where the cards need more places, they lie in piles, each with its count. */
function cardsToShow({ cards, isOverlay }: DealtCards, places: number): readonly WorldCup22Card[] {
  const dealt = cards.flatMap(singles);
  // With ten places, one record of 10 is dealt as ten cards, as 10 is not more than 10. Records of
  // 6 and 5 make 11 and stay two piles, "x6" and "x5".
  return isOverlay || dealt.length > places ? cards : dealt;
}
