/*
 * Bounds what a ticket returns on average: the ring's weighted mean prize in beans, divided by the
 * ticket price.
 */
import { expect, it } from 'vitest';
import { beansOf } from '../../families/goods';
import { RING, TICKET_PRICE } from './bulletGo';

it('pays back a little less than its tickets cost', () => {
  const whole = RING.reduce((sum, { weight }) => sum + weight, 0);
  const payback = RING.reduce((sum, prize) => sum + prize.weight * beansOf([prize]), 0) / whole / TICKET_PRICE;
  expect(payback).toBeGreaterThan(0.85);
  expect(payback).toBeLessThan(0.97);
});
