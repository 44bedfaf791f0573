import { Delivery } from '@game/common/data/giftShop';
import { MAX_LEVEL } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { HIGHEST_VIP } from '@game/common/data/vip';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import type { Player } from '../../accounts/Player';
import { refusalOf } from '../../core/Refusal';
import { VETERAN } from '../../scenarios/Scenario';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { GOODS as CLUB_GOODS } from '../clubs/clubShops';
import { GOODS, SHELF } from './fragmentMall';

interface Good {
  name: string;
  buy(player: Player): void;
}

/** The goods of the server that was made last. */
const exchanged = vi.hoisted((): Good[] => []);
vi.mock('../../families/exchange', async load => {
  const real = await load<typeof import('../../families/exchange')>();
  const exchange: typeof real.exchange = (kit, terms) => {
    const shelf = real.exchange(kit, terms);
    for (const { id, cost, awards } of terms.offers)
      exchanged.push({
        name: `${kit.name} ${id}`,
        buy(player) {
          player.wallet.give(...[cost].flat());
          shelf.trade(player, id, 1, awards[0].id);
        },
      });
    return shelf;
  };
  return { ...real, exchange };
});

const IS_USED_UP = /次数|上限|售罄|兑完/;

const { calendar } = new TestServer().game.world;
const activities = calendar.activities.map(({ type }) => type);

it('sells each pack and exchanges each good at least once', () => {
  exchanged.length = 0;
  const scenario = { ...VETERAN, level: MAX_LEVEL, vip: HIGHEST_VIP, tickets: 0, activities, season: 6 };
  const server = new TestServer({ scenario });
  const { mall } = server.game.world;
  const { player } = server.guest();
  // The player has no tickets, so no purchase uses up what packs share.
  const packs = mall.packs.map(({ cid }): Good => ({ name: cid, buy: () => void mall.sell(player, cid, 1) }));
  const refusals = [...packs, ...exchanged].map(good => ({
    name: good.name,
    refusal: refusalOf(() => good.buy(player)),
  }));
  expect(refusals.length).toBeGreaterThan(500);
  expect(refusals.filter(({ refusal }) => IS_USED_UP.test(refusal ?? ''))).toEqual([]);
});

/** The shops that have a table of their own and a stock. */
const SHOPS: Record<string, (peer: ScriptedPeer) => void> = {
  fragments(peer) {
    for (const { itemId } of GOODS)
      peer.send(CmdCode.FRAGMENT_MALL2_EXCHANGE, buildProto.FragmentMall2BuyReq, { itemId });
  },
  'fragments, the older shop'(peer) {
    for (const id of SHELF.keys())
      peer.send(CmdCode.FRAGMENT_MALL_EXCHANGE, buildProto.FragmentExchangeReq, { id, exchangeCount: 1 });
  },
  contribution(peer) {
    for (const { propId } of CLUB_GOODS)
      peer.send(CmdCode.LABOUR_UNION_EXCHANGE, buildProto.LabourUnionExchangeReq, { propId, count: 1 });
  },
};

it.each(Object.keys(SHOPS))('has each good in stock to begin with: %s', shop => {
  const peer = new TestServer({ scenario: 'clubChairman' }).guest();
  peer.player.record.vip = HIGHEST_VIP;
  SHOPS[shop](peer);
  const refusals = peer.takeAll(CmdCode.SERVER_ERROR, buildProto.ErrorMsg).map(({ msg }) => msg);
  expect(refusals.filter(refusal => IS_USED_UP.test(refusal))).toEqual([]);
});

it('shows a good for fragments as sold out to a player who has had all that he may', () => {
  const peer = new TestServer({ scenario: 'giftShop' }).guest();
  peer.player.wallet.give({ id: PropId.SPAR, count: 100_000 }, { id: PropId.GIFT_COUPON, count: 1000 });
  const pageOf = () =>
    peer.send(CmdCode.FRAGMENT_MALL2_PAGE).take(CmdCode.FRAGMENT_MALL2_PAGE, buildProto.FragmentMall2PageResp);
  const onShelf = pageOf().itemList.map(({ itemId }) => itemId);
  const bought = GOODS.filter(
    ({ itemId, selfBuyLimit, itemType }) =>
      selfBuyLimit > 0 && itemType === Delivery.AT_ONCE && onShelf.includes(itemId),
  );
  for (const { itemId, selfBuyLimit } of bought)
    for (let times = 0; times < selfBuyLimit; times++)
      peer.send(CmdCode.FRAGMENT_MALL2_EXCHANGE, buildProto.FragmentMall2BuyReq, { itemId });
  const soldOut = pageOf()
    .itemList.filter(({ globalLeftCount }) => globalLeftCount === 0)
    .map(({ itemId }) => itemId);
  expect(soldOut).toEqual(bought.filter(good => peer.player.record.vip >= good.buyMinVip).map(({ itemId }) => itemId));
});
