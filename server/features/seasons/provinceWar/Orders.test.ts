/*
 * Drives Orders with a clock that is a plain variable, so the test passes time by assigning `now`.
 */
import { HOUR_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import { type ArmyOrder, Orders } from './Orders';

const MINUTE_MS = 60_000;
const [WEI, SHU] = [1, 2];

it('keeps each order for its hour, however often it is repeated, and names the latest of a province first', () => {
  let now = 0;
  const state = { list: [] as ArmyOrder[] };
  const orders = new Orders({ now: () => now }, () => state);
  const order = { camp: WEI, nickname: '', attack: true, placeId: 5 };
  const endsIn = () => orders.runningFor(WEI).map(({ endsAt }) => (endsAt - now) / MINUTE_MS);
  orders.issue(order);
  const { endsAt } = orders.runningFor(WEI)[0];
  now = HOUR_MS / 2;
  orders.issue(order);
  orders.issue({ ...order, endsAt });
  expect(endsIn()).toEqual([60, 30]);
  // The loop leaves the clock at 75 minutes. The first order of Wei ended at 60 and the second
  // ends at 90, so 15 remain.
  for (; now < 1.25 * HOUR_MS; now += MINUTE_MS) orders.issue({ ...order, camp: SHU });
  expect(endsIn()).toEqual([15]);
  expect(state.list.length).toBeLessThan(60);
});
