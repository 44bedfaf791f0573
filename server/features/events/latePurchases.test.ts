/*
 * Makes sure that a player who buys a pack late, or pays and stays away, still gets about its
 * price back. Packs that pay out over time are taken from the mall and sold on a fresh server, and
 * the clock then leaps past their end. What the sale gave at once and what the mails bring
 * afterwards are valued together against the price.
 */
import { PropId } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { Option } from '@game/common/data/activity450';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { Activity } from '../../calendar/Occasion';
import { worthOf } from '../../families/goods';
import type { Pack } from '../../families/Mall';
import { TestServer } from '../../testing/TestServer';

const eventOf = ({ during }: Pack) => (during instanceof Activity ? `${during.type}` : 'veteran');

/** Whether the pack pays most of its worth bit by bit, as a pass does, and only until its event, week or month ends. */
const paysLater = (pack: Pack) =>
  (pack.during instanceof Activity || pack.limit?.per === 'week' || pack.limit?.per === 'month') &&
  worthOf(pack.awards) < 0.75 * pack.price;

/**
 * Filled while the module loads, because it.each below needs its cases before any test runs. A
 * pack priced 100 and worth 74 at once is taken, one worth 75 is not.
 */
const PACKS = new TestServer().game.world.mall.packs.filter(paysLater);

it.each([...new Set(PACKS.map(eventOf))])('a late buyer has got his money’s worth by the end: %s', scenario => {
  const server = new TestServer({ scenario });
  const { world } = server.game;
  const buyers = PACKS.filter(pack => eventOf(pack) === scenario).map(({ cid, price }) => {
    const { player } = server.guest(`buyer${cid}`);
    player.wallet.give({ id: PropId.TICKET, count: price });
    return { cid, price, player, atOnce: worthOf(world.mall.sell(player, cid, 1)) };
  });
  // 31 days cover a week and the longest month, so a pack bound to either has run out by then.
  world.clock.leap(31 * DAY_MS);
  world.today();
  const losers = buyers.filter(({ price, player, atOnce }) => {
    const mailed = player.record.mails.flatMap(({ awards }) => awards);
    return atOnce + worthOf(mailed) < 0.95 * price;
  });
  expect(losers.map(({ cid }) => cid)).toEqual([]);
});

it('a player who pays for a newcomer’s further days and stays away gets the rest of the price back', () => {
  const server = new TestServer({ scenario: '450locked' });
  const peer = server.guest();
  const { wallet, record } = peer.player;
  const before = wallet.count(PropId.TICKET);
  peer.send(CmdCode.NEWBIE_WELFARE_OPT, buildProto.NewbieWelfareOptReq, { opt: Option.UNLOCK });
  const price = before - wallet.count(PropId.TICKET);
  expect(price).toBeGreaterThan(0);
  server.game.world.scenarios.cue('end the event', peer.player);
  server.game.world.today();
  expect(worthOf(record.mails.flatMap(({ awards }) => awards))).toBe(price);
});
