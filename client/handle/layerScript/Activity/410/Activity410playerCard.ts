import { CardDeal } from '@game/client/util/Components/awards/CardDeal';
import { rankArray } from '@game/client/util/math/draws';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { WorldCup22Card } from '@game/common/proto';
import { act, Label, type Node } from '@game/engine';
import { isUniversal, PlayerCardUtils } from './Activity410data';
import { loadPictures } from './cards';
import type { DealtCards } from './views';

const MOST_IN_A_ROW = 5;
const DEAL_SECONDS = 0.5;
const FADE_IN = act.fadeIn(0.4);

/** The footballers that were won. */
export class Activity410playerCard extends CardDeal {
  override start(): void {
    const cards = rankArray(cardsToShow(PopDataLayer.of(this, ViewConstantVals.ACTIVITY_410_CARD).data));
    const isShort = cards.length <= MOST_IN_A_ROW;
    this.oneCard.active = isShort;
    this.tenView.active = !isShort;
    const { children: slots } = isShort ? this.oneCard : this.tenView;
    slots.forEach((slot, place) => {
      slot.active = place < cards.length;
      if (slot.active) void this.deal(slot, cards[place], place, Math.min(cards.length, slots.length));
    });
    if (cards.length > 0) void this.initPlayerCardItem(this.temp, cards[0]);
  }

  private async deal(slot: Node, card: WorldCup22Card, place: number, count: number): Promise<void> {
    slot.opacity = 0;
    await this.initPlayerCardItem(slot, card);
    await this.wait(DEAL_SECONDS * place);
    if (this.isLeaving) return;
    slot.run(FADE_IN);
    this.tips.active = place + 1 === count;
  }

  private initPlayerCardItem(slot: Node, card: WorldCup22Card): Promise<unknown> {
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

  protected override showRest(): void {
    for (const slot of [...this.oneCard.children, ...this.tenView.children]) slot.opacity = 255;
  }
}

function cardsToShow({ cards, isOverlay }: DealtCards): WorldCup22Card[] {
  if (isOverlay) return [...cards];
  return cards.flatMap(card => Array.from({ length: card.count }, () => ({ ...card, count: 1 })));
}
