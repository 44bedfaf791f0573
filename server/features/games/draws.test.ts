import { expect, it } from 'vitest';
import type { Chance } from '../../families/chances';
import { beansOf } from '../../families/goods';
import { RING, TICKET_PRICE } from './bulletGo';
import { CARD_PRICE, DOUBLE_RING, LEVELS } from './dragonTreasure';

/** On average, in beans. */
const prizeOf = (ring: readonly Chance[]) =>
  ring.reduce((sum, prize) => sum + prize.weight * beansOf([prize]), 0) /
  ring.reduce((sum, { weight }) => sum + weight, 0);

it.each([
  { name: 'the ring of missiles', prizes: RING, price: TICKET_PRICE },
  ...LEVELS.map(({ name, prizes, cardCount }) => ({
    name,
    prizes,
    price: (cardCount * CARD_PRICE) / (1 + 1 / DOUBLE_RING),
  })),
])('$name pays back a little less than a draw costs', ({ prizes, price }) => {
  const payback = prizeOf(prizes) / price;
  expect(payback).toBeGreaterThan(0.85);
  expect(payback).toBeLessThan(0.97);
});
