import { cardNumber } from '@game/common/data/bossCarnival';
import { host, Label, type Node } from '@game/engine';

/** In local storage: how many cards the last wish brought. */
export const FUKA_COUNT = 'FUKA_COUNT';

export const newCardCount = (): number => Number(host.storage.getItem(FUKA_COUNT)) || 0;

export const keepNewCardCount = (count: number): void => host.storage.setItem(FUKA_COUNT, String(count));

/** Writes the number into the card's "score", and shows its "newIcon" or not. */
export function showCard(card: Node, number: number, isNew = false): void {
  card.get('score', Label).string = cardNumber(number);
  card.get('newIcon').active = isNew;
}
