import { propNameOf } from '@game/common/data/catalogue';
import { type Award, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import { beanPacksOf } from '../../families/beanPacks';
import { beansOf, worthOf } from '../../families/goods';
import { POOL } from '../../families/heavenlyTreasure';
import type { Pack } from '../../families/Mall';
import { TestServer } from '../../testing/TestServer';
import { GIFTS as CLUB_GIFTS, GOODS as CLUB_GOODS } from '../clubs/clubShops';
import { WARES } from '../events/activity224';
import { GOODS as SALE_GOODS } from '../events/activity327';
import { GIFTS as FRIENDS_GIFTS } from '../hall/invitations';
import { GOODS as FRAGMENT_GOODS, SHELF } from './fragmentMall';
import { ON_SALE } from './webShop';

/** By currency, how many beans' worth one unit buys with each offer. */
const rates = vi.hoisted(() => new Map<string, Map<string, number>>());

function note(currency: number | string, price: number, goods: Award | readonly Award[], offer?: string): void {
  const awards = [goods].flat();
  // Some goods have no worth in beans.
  if (awards.length === 0 || awards.some(award => beansOf([award]) === 0)) return;
  const key = typeof currency === 'string' ? currency : propNameOf(currency);
  const contents = awards.map(({ id, count }) => `${count} ${propNameOf(id)}`).join(', ');
  rates.set(key, (rates.get(key) ?? new Map()).set(offer ?? `${price} for ${contents}`, beansOf(awards) / price));
}

/** What exchanges sell for a single currency, also goods without a worth in beans. */
const trades = vi.hoisted((): { price: Award; awards: readonly Award[] }[] => []);

vi.mock('../../families/exchange', async load => {
  const real = await load<typeof import('../../families/exchange')>();
  const exchange: typeof real.exchange = (kit, terms) => {
    for (const { cost, awards, isChoice } of terms.offers) {
      const [price, ...others] = [cost].flat();
      if (!price || others.length > 0) continue;
      const goods = isChoice ? awards.slice(0, 1) : awards;
      note(price.id, price.count, goods);
      trades.push({ price, awards: goods });
    }
    return real.exchange(kit, terms);
  };
  return { ...real, exchange };
});

/** Packs whose buyer is paid day by day or level by level. */
const PAY_LATER = /^(DJ_10[5-7]|DJ_230|DJ_haiwang|407\d\d)$/;

it('no shop sells anything for much more of a currency than that is worth elsewhere', () => {
  const { mall } = new TestServer().game.world;
  const one = (id = 0) => ({ id, count: 1 });
  for (const { cid, price, awards } of mall.packs) if (!PAY_LATER.test(cid)) note(PropId.TICKET, price, awards, cid);
  for (const [price, award] of SALE_GOODS) note(PropId.TICKET, price, award);
  for (const { fragmentCount, award } of FRAGMENT_GOODS) note(PropId.SPAR, fragmentCount, award);
  for (const { fragments, award } of SHELF) note(PropId.SPAR, fragments, award);
  for (const { price, prop } of ON_SALE) note(PropId.CRYSTAL, price, one(prop));
  for (const { price, item } of POOL) note(props.FINE_FIRE.id, price, item);
  for (const { price, propId } of CLUB_GOODS) note('contribution', price, one(propId));
  for (const { price, itemId: id, itemCount: count } of CLUB_GIFTS) note('contribution tickets', price, { id, count });
  for (const { needPoints, itemId } of FRIENDS_GIFTS) note('points for friends', needPoints, one(itemId));
  for (const { needScore, itemId } of WARES) note('points of whack-a-mole', needScore, one(itemId));

  expect(rates.size).toBeGreaterThan(25);
  const dear = [...rates].flatMap(([currency, offers]) => {
    const usual = [...offers.values()].sort((a, b) => a - b)[Math.floor(offers.size / 2)];
    return [...offers].flatMap(([offer, rate]) => (rate < usual / 2 ? `${currency}: ${offer}` : []));
  });
  expect(dear).toEqual([]);
});

it('sells no pack for more of a currency than its parts cost one by one', () => {
  new TestServer();
  const dear = trades.flatMap(({ price, awards }) => {
    const singles = trades.filter(it => it.price.id === price.id && it.awards.length === 1);
    /**
     * The price of a part: that of the same prop alone or, where it isn't sold alone, that of the best offer for its
     * worth. Without either, the pack isn't judged.
     */
    const costOf = (part: Award) => {
      const same = singles.filter(({ awards: [{ id, count }] }) => id === part.id && count <= part.count);
      const prices = same.map(it => (it.price.count * part.count) / it.awards[0].count);
      const fair = singles.map(it => (it.price.count * beansOf([part])) / beansOf(it.awards));
      return Math.min(...(same.length > 0 ? prices : fair));
    };
    const apart = awards.reduce((sum, part) => sum + costOf(part), 0);
    return price.count > apart ? `${price.count} ${propNameOf(price.id)}, apart ${apart}` : [];
  });
  expect(trades.length).toBeGreaterThan(100);
  expect(dear).toEqual([]);
});

it('sells no pack of beans for less of them than the mall’s own, whatever comes with its purchase', () => {
  const { mall } = new TestServer().game.world;
  const isOfBeans = ({ awards }: Pack) => awards.length > 0 && awards.every(({ id }) => id === PropId.SCORE);
  const packs = mall.packs.filter(pack => isOfBeans(pack) && !pack.hasOwnCommand && !PAY_LATER.test(pack.cid));
  const poor = packs.filter(({ price, awards }) => {
    const usual = beanPacksOf(mall).findLast(pack => pack.price <= price);
    return usual && beansOf(awards) / price < usual.awards[0].count / usual.price;
  });
  expect(poor.map(({ name }) => name)).toEqual([]);
});

it('sells a prop at one price in both shops for fragments, or for less in a larger pack', () => {
  const goods = [...FRAGMENT_GOODS.map(({ fragmentCount: fragments, award }) => ({ fragments, award })), ...SHELF];
  // Some weekly offers sell beans for less.
  const props = goods.filter(({ award }) => award.id !== PropId.SCORE);
  const dear = props.filter(({ fragments, award: { id, count } }) =>
    props.some(
      ({ fragments: least, award }) =>
        award.id === id && award.count <= count && fragments / count > least / award.count,
    ),
  );
  expect(dear).toEqual([]);
});

it('sells nothing without a limit for so few tickets that all else would be a bad bargain', () => {
  const { mall } = new TestServer().game.world;
  const endless = [
    ...mall.packs
      .filter(({ limit, check }) => !limit && !check)
      .map(({ cid, price, awards }) => ({ name: cid, price, awards })),
    ...SALE_GOODS.map(([price, award]) => ({ name: `activity327 ${award.id}`, price, awards: [award] })),
  ];
  const cheap = endless.filter(({ price, awards }) => worthOf(awards) > 2 * price);
  expect(cheap.map(({ name }) => name)).toEqual([]);
});

it('each paid column of the game pass returns clearly more than it costs', () => {
  const server = new TestServer({ scenario: '407' });
  const ann = server.guest();
  const returns = [1, 2, 3].flatMap(type => {
    ann.send(CmdCode.GAME_TOKEN_SECOND_PAGE, buildProto.GameTokenSecondPageReq, { type });
    const page = ann.take(CmdCode.GAME_TOKEN_SECOND_PAGE, buildProto.GameTokenSecondPageResp);
    const rateOf = (packId: number, cells: readonly Award[]) => {
      const { price, awards } = server.game.world.mall.packs.find(({ cid }) => cid === String(packId))!;
      return beansOf([...awards, ...cells]) / (1000 * price);
    };
    return [
      rateOf(
        page.jyLibao,
        page.awards.flatMap(({ sa }) => sa),
      ),
      rateOf(
        page.dcLibao,
        page.awards.flatMap(({ ta }) => ta),
      ),
    ];
  });
  expect(returns).toHaveLength(6);
  expect(Math.min(...returns)).toBeGreaterThan(1.4);
});
