import { CardDeal } from '@game/client/util/Components/awards/CardDeal';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { WorldCup22Card } from '@game/common/proto';
import { Label, type Node } from '@game/engine';
import { isUniversal, PlayerCardUtils } from './Activity410data';
import { loadPictures } from './cards';
import type { DealtCards } from './views';

/** So many are dealt one by one. More lie in piles, each with its count. */
const MOST_SINGLES = 100;

/** The footballers that were won. */
export class Activity410playerCard extends CardDeal<WorldCup22Card> {
  override start(): void {
    void this.initView(cardsToShow(PopDataLayer.of(this, ViewConstantVals.ACTIVITY_410_CARD).data));
  }

  protected override initPlayerCardItem(slot: Node, card: WorldCup22Card): Promise<unknown> {
    const { quality, position, count } = card;
    slot.get('info/count', Label).string = count === 1 ? '' : `x${count}`;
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

function cardsToShow({ cards, isOverlay }: DealtCards): readonly WorldCup22Card[] {
  const total = cards.reduce((sum, { count }) => sum + count, 0);
  if (isOverlay || total > MOST_SINGLES) return cards;
  return cards.flatMap(card => Array.from({ length: card.count }, () => ({ ...card, count: 1 })));
}
