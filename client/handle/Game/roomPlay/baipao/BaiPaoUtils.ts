import type { FlopWinPoker } from '@game/common/proto';
import { log } from '@game/engine';
import { CardValue, ClientCardsType, type Hand, ServerCardsType } from './BaiPaoConfig';

/** What the server calls a ten. */
const TEN = 10;

function getTrueType(card: FlopWinPoker | undefined, type: ServerCardsType): ClientCardsType | undefined {
  if (card && type === ServerCardsType.BaoZi) return ClientCardsType.BaoZi_10 + card.num;
  if (card && type === ServerCardsType.DuiZi) return ClientCardsType.DuiZi_10 + card.num;
  return undefined;
}

function clientTypeOf({ pokers, pokerType }: Hand): ClientCardsType | undefined {
  if (pokerType === ServerCardsType.NoCardsType) return ClientCardsType.NoCardsType;
  if (pokerType === ServerCardsType.SanPai) return ClientCardsType.SanPai;
  // The two cards of a pair lie next to each other, so the middle one always belongs to it.
  return getTrueType(pokers[pokerType === ServerCardsType.DuiZi ? 1 : 0], pokerType);
}

function makeTrueType<T extends Hand>(hand: T): T {
  const type = clientTypeOf(hand);
  if (type === undefined) log.error(`错误的类型:${hand.pokerType}\n${JSON.stringify(hand)}`);
  else hand.pokerType = type;
  return hand;
}

/** Converts a hand in place. A second pass would misread it. */
function transferCardsToClientUse(hand: Hand): true {
  for (const card of hand.pokers) if (card.num >= TEN && card.num <= TEN + CardValue.A) card.num -= TEN;
  makeTrueType(hand);
  return true;
}

export const BaiPaoUtils = { transferCardsToClientUse, makeTrueType, getTrueType };
