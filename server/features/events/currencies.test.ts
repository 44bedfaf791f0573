import { activityOf, CATALOGUE, propNameOf, propRecordOf } from '@game/common/data/catalogue';
import { contentsOf } from '@game/common/data/contents';
import { type Award, PropId, PROPS } from '@game/common/data/props';
import { props as finds } from '@game/common/props/activity217';
import { props as festival } from '@game/common/props/activity309';
import { props as trials } from '@game/common/props/activity442';
import { props as couponProps } from '@game/common/props/coupons';
import { expect, it, vi } from 'vitest';
import type { Player } from '../../accounts/Player';
import { beansOf, ownBeansOf } from '../../families/goods';
import { areUseless } from '../../families/ofUse';
import type { pass } from '../../families/pass';
import type { Kit } from '../../feature';
import { TestServer } from '../../testing/TestServer';
import { ANIMALS, WARES } from './activity224';
import { SHIPS } from './activity408';
import { BOSSES, WINNING_SHARE } from './activity442/bosses';

interface Trade {
  name: string;
  cost: readonly Award[];
  /** What the cost brings, in beans. */
  worth: number;
}

/** What events and seasons give for their currencies. Some season always runs, so those of all seasons are kept. */
const trades = vi.hoisted((): Trade[] => []);
function note({ name, occasion }: Kit, cost: Award | readonly Award[], worth: number): void {
  if (occasion && occasion.key !== 'seasons') trades.push({ name, cost: [cost].flat(), worth });
}

/** The same for draws and exchanges. Here, props that serve in one event only count, too. */
const uses = vi.hoisted((): Trade[] => []);
function noteUse({ name }: Kit, cost: Award | readonly Award[], awards: readonly Award[]): void {
  uses.push({ name, cost: [cost].flat(), worth: beansOf(awards) + ownBeansOf(awards) });
}

/** What a draw brings on average. */
function usualOf(pool: readonly (Award & { weight: number })[]): Award[] {
  const whole = pool.reduce((sum, { weight }) => sum + weight, 0);
  return pool.map(({ id, count, weight }) => ({ id, count: (count * weight) / whole }));
}

/** Wings and skills have no worth in beans. */
const isMeasured = (award: Award) =>
  beansOf([award]) > 0 || (ownBeansOf([award]) > 0 && !propRecordOf(award.id)?.canuse);

vi.mock('../../families/exchange', async load => {
  const real = await load<typeof import('../../families/exchange')>();
  const exchange: typeof real.exchange = (kit, terms) => {
    for (const { cost, awards, isChoice } of terms.offers) {
      note(kit, cost, beansOf(awards));
      if (awards.every(isMeasured)) noteUse(kit, cost, isChoice ? awards.slice(0, 1) : awards);
    }
    return real.exchange(kit, terms);
  };
  return { ...real, exchange };
});
vi.mock('../../families/draw', async load => {
  const real = await load<typeof import('../../families/draw')>();
  const draw: typeof real.draw = (kit, { cost, pool }) => {
    note(kit, cost, beansOf(usualOf(pool)));
    noteUse(kit, cost, usualOf(pool));
    return real.draw(kit, { cost, pool });
  };
  return { ...real, draw };
});

const passes = vi.hoisted((): { name: string; terms: Parameters<typeof pass>[1] }[] => []);
vi.mock('../../families/pass', async load => {
  const real = await load<typeof import('../../families/pass')>();
  const noted: typeof real.pass = (kit, terms) => {
    passes.push({ name: kit.name, terms });
    return real.pass(kit, terms);
  };
  return { ...real, pass: noted };
});

/** What a player without a paid line gets for all of a pass's fuel. A season's levels also pay besides their lines. */
function waysFor(player: Player): Trade[] {
  return passes.flatMap(({ name, terms: { fuel, levels, expPerLevel, lines } }) => {
    if (!fuel || name === 'seasonPass') return [];
    const count = ((levels - 1) * expPerLevel) / fuel.exp;
    const free = lines.filter(line => !line.pack);
    const awards = Array.from({ length: levels - 1 }, (_, index) => free.flatMap(line => line.awardsAt(index + 2)));
    const all = [...awards.flat(), ...(fuel.onUsed?.(player, count) ?? [])];
    return { name, cost: [{ id: fuel.id, count }], worth: beansOf(all) + ownBeansOf(all) };
  });
}

/** Plays that take their currency themselves: each voyage at its least, and a blow at the feeblest animal. */
const PLAYS: readonly Trade[] = [
  ...SHIPS.flat().map(({ costItem, costCount, boxId, boxCount, minScore }) => ({
    name: 'activity408',
    cost: [{ id: costItem, count: costCount }],
    worth: minScore + boxCount * beansOf(contentsOf(propRecordOf(boxId)?.quantity)),
  })),
  {
    name: 'activity224',
    cost: [{ id: PropId.HAMMER, count: 1 }],
    worth: (ANIMALS[0].killScore / WARES[0].needScore) * beansOf([{ id: WARES[0].itemId, count: 1 }]),
  },
];

/** For each boss, what an order brings on top of the beans that the blow costs. */
const BLOWS = BOSSES.map(({ price, blood, hurt, hits, kill }): Trade => {
  const worth = (awards: readonly Award[]) => beansOf(awards) + ownBeansOf(awards);
  const share = (hurt[0] + hurt[1]) / 2 / blood;
  return {
    name: 'activity442',
    cost: [{ id: trials.ORDER.id, count: 1 }],
    worth: WINNING_SHARE * worth(usualOf(hits)) + share * worth(kill) - price,
  };
});

/** The currencies of these events keep their use: what is left serves in the next run. */
const KEPT = ['activity310', 'activity427'];
const LEAST_SHARE = 0.3;

const sellPrice = (awards: readonly Award[]) =>
  awards.reduce((sum, { id, count }) => sum + count * (propRecordOf(id)?.sellprice ?? 0), 0);

it('sells what is left of a currency for a fair share of what its event or season gave for it', () => {
  new TestServer();
  const passing = [...trades, ...PLAYS].filter(({ name }) => !KEPT.includes(name));
  expect(passing.length).toBeGreaterThan(50);
  expect(passing.filter(({ cost, worth }) => cost.length > 0 && sellPrice(cost) < LEAST_SHARE * worth)).toEqual([]);
});

it('gives more by a draw, an exchange, a pass or a blow than the currency sells for', () => {
  const ways = waysFor(new TestServer().guest().player);
  expect([uses.length > 50, ways.length > 1]).toEqual([true, true]);
  expect([...uses, ...ways, ...BLOWS].filter(({ cost, worth }) => worth < sellPrice(cost))).toEqual([]);
});

/** These props have no price: finds from the sea serve in the next run, and the last is only a picture of a pack. */
const UNSOLD: readonly number[] = [...Object.values(finds), festival.OFFER].map(({ id }) => id);

it('says of everything that is made for an event what it sells for', () => {
  const priceless = CATALOGUE.filter(({ id, sell, canuse }) => activityOf(id) && !sell && !canuse);
  expect(priceless.filter(({ id }) => !UNSOLD.includes(id)).map(({ fullname }) => fullname)).toEqual([]);
});

it('calls the event that a prop is for by the name on its icon', () => {
  const { calendar } = new TestServer().game.world;
  const names = calendar.activities.flatMap(({ plan: { name } }) => name || []);
  const texts = CATALOGUE.map(({ description }) => description).filter(text => text.includes('活动中'));
  expect(texts.length).toBeGreaterThan(50);
  expect(texts.filter(text => !names.some(name => text.includes(`${name}活动中`)))).toEqual([]);
});

/** These come back as soon as they end, or take in the next run what is left. */
const ALWAYS_ON = ['seasons', '427', '217'];

it('buys back whatever only an event or a single season gives, and knows that it is of no use after that', () => {
  const server = new TestServer();
  const { player } = server.guest();
  const { world } = server.game;
  const { drops, mall } = world;
  const given = {
    always: new Set([...PROPS, couponProps.DOUBLE_CARD].map(({ id }) => id)),
    passing: new Set<number>(),
  };
  for (const { during, awards } of [...drops.declared, ...mall.packs]) {
    const ids = given[!during || ALWAYS_ON.includes(during.key) ? 'always' : 'passing'];
    if (typeof awards !== 'function') for (const { id } of awards) ids.add(id);
  }
  const leftOver = [...given.passing].filter(id => !given.always.has(id) && !propRecordOf(id)?.canuse);
  expect(leftOver.length).toBeGreaterThan(50);
  expect(leftOver.filter(id => !propRecordOf(id)?.sell).map(propNameOf)).toEqual([]);
  expect(leftOver.filter(id => !areUseless(world, player, [{ id, count: 1 }])).map(propNameOf)).toEqual([]);
});
