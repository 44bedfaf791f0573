import { propRecordOf } from '@game/common/data/catalogue';
import type { Award } from '@game/common/data/props';
import { expect, it, vi } from 'vitest';
import type { Offer } from '../../families/exchange';
import { beansOf } from '../../families/goods';
import { TestServer } from '../../testing/TestServer';

const offersOf = vi.hoisted(() => new Map<string, readonly Offer[]>());
vi.mock('../../families/exchange', async load => {
  const real = await load<typeof import('../../families/exchange')>();
  const exchange: typeof real.exchange = (kit, terms) => {
    offersOf.set(kit.name, terms.offers);
    return real.exchange(kit, terms);
  };
  return { ...real, exchange };
});

/** What is left of these serves in the next run. */
const KEPT = ['activity310', 'activity313', 'activity427'];
const LEAST_SHARE = 0.3;

const sellPrice = (awards: readonly Award[]) =>
  awards.reduce((sum, { id, count }) => sum + count * (propRecordOf(id)?.sellprice ?? 0), 0);

it('sells what is left of an event’s currency for a fair share of what the event gave for it', () => {
  new TestServer();
  const events = [...offersOf].filter(([name]) => name.startsWith('activity') && !KEPT.includes(name));
  expect(events.length).toBeGreaterThan(5);
  const unfair = events.flatMap(([name, offers]) =>
    offers
      .map(({ cost, awards }) => ({ name, cost: [cost].flat(), worth: beansOf(awards) }))
      .filter(({ cost, worth }) => cost.length > 0 && sellPrice(cost) < LEAST_SHARE * worth),
  );
  expect(unfair).toEqual([]);
});
