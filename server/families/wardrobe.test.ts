/*
 * Plays through, on a whole TestServer, what becomes of gear that a player already has or is about
 * to lose. Ownership is arranged by `grant`, by vouchers in the wallet or by a scenario; the tests
 * then act through the shop, commands, experience or the clock, and read the result from the
 * player's record or the reply. A server is built inside each test, so leases and mails never
 * carry over from one to the next.
 */
import { CANNON_PARTS } from '@game/common/data/cannonParts';
import { voucherFor } from '@game/common/data/gear';
import { GearTag } from '@game/common/data/gearCodes';
import { experienceAt } from '@game/common/data/levels';
import { type Award, PropId, USE_OPERATION } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { props } from '@game/common/props/gear';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { TestServer } from '../testing/TestServer';
import { event } from './event';
import { exchange, type Offer } from './exchange';
import { ADVANCED_FORM, STOCK_BY_TAG } from './gearStock';
import { COMPENSATION, grant } from './wardrobe';

const TYPE = 9001;
const WING = 'CB05';
/**
 * Even 30 days add nothing to a wing that is owned for good, so a lease has to be refused too.
 */
const LEASE = voucherFor(WING, 30);
const PART = { id: CANNON_PARTS[0].propId, count: 1 };

it.each<[string, Award, (player: Player, world: World) => unknown]>([
  ['a wing that he owns for good', LEASE, (player, world) => grant(world, player, WING)],
  ['a wing whose voucher for good he hasn’t used yet', LEASE, player => player.wallet.give(voucherFor(WING))],
  [
    'plumes once he has all the wings that they buy',
    { id: props.PLUME.id, count: 1 },
    (player, world) => STOCK_BY_TAG[GearTag.EXCHANGE]?.forEach(({ id }) => grant(world, player, id)),
  ],
  ['a cannon’s part that he hasn’t used yet', PART, player => player.wallet.give(PART)],
  [
    'a cannon’s part that is active',
    PART,
    (player, { scenarios }) => scenarios.cue('activate every cannon part', player),
  ],
])('sells nobody %s', (_, goods, arrange) => {
  const offers: Offer[] = [{ id: 1, cost: { id: PropId.DIAMOND, count: 1 }, awards: [goods] }];
  // Assigned while the server below sets up the event, so it can be used only after `new
  // TestServer`.
  let shop!: ReturnType<typeof exchange>;
  const sale = event({ type: TYPE, name: '活动' }, kit => {
    shop = exchange(kit, { offers });
  });
  const server = new TestServer({ extraFeatures: [sale], scenario: { activities: [TYPE] } });
  const { player } = server.guest();
  player.wallet.give({ id: PropId.DIAMOND, count: 1 });
  // The offer must be open first, or the `false` further down could come from a missing diamond
  // instead of from what `arrange` did.
  expect(shop.isDue(player)).toBe(true);
  arrange(player, server.game.world);
  expect(shop.isDue(player)).toBe(false);
  expect(shop.rows(player)).toEqual([]);
  // A trade names its offer by id, so hiding the row isn't enough.
  expect(() => shop.trade(player, 1)).toThrow('已永久拥有');
});

it('puts on what a voucher starts, and then the best gear that is left, of which a letter tells', () => {
  const server = new TestServer({ scenario: { level: 10 } });
  const ann = server.guest();
  const { record, wallet } = ann.player;
  const { world } = server.game;
  // This lease has 52 days left after the leap of 8, while the vouchers of 1 day and 7 days have
  // run out by then.
  grant(world, ann.player, 'CB32', 60);
  for (const { id: itemid, count } of [voucherFor('PT13', 1), voucherFor('CB05', 7)]) {
    wallet.give({ id: itemid, count });
    ann.send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, {
      itemid,
      count,
      operation: USE_OPERATION,
    });
  }
  expect([record.cannonSkin, record.wing]).toEqual(['PT13', 'CB05']);

  world.clock.leap(8 * DAY_MS);
  server.connect().logIn('guest');
  expect([record.cannonSkin, record.wing]).toEqual(['PT06', 'CB32']);
  expect(record.mails.flatMap(({ content }) => content)).toEqual(
    expect.arrayContaining(['您的招福灵猫已到期，为您换上了雷神之光。', '您的幽夜之翼已到期，为您换上了圣羽之翼。']),
  );
});

it('mails diamonds to a player who has bought the cannon that his new level brings', () => {
  // The two servers differ only in the purchase, so the second shows that the diamonds don't come
  // with level 25 as such.
  const [buyer, other] = [true, false].map(hasBought => {
    const server = new TestServer({ scenario: { level: 24 } });
    const { player } = server.guest();
    if (hasBought) grant(server.game.world, player, 'PT10');
    player.gainExperience(experienceAt(25) - player.record.experience);
    return player.record.mails.flatMap(({ awards }) => awards);
  });
  expect(buyer).toContainEqual(COMPENSATION);
  expect(other).not.toContainEqual(COMPENSATION);
});

it('pays diamonds where a pass would give a cannon for good once more', () => {
  const server = new TestServer({ scenario: { activities: [407] } });
  const peer = server.guest();
  const voucher = voucherFor(ADVANCED_FORM.advanceId).id;
  const claimed = [1, 2].map(month => {
    // A leap of 31 days ends in another calendar month whatever the date.
    if (month === 2) server.game.world.clock.leap(31 * DAY_MS);
    server.game.world.tally.add(peer.player, 'activity407.exp', 1500);
    return peer
      .send(CmdCode.GAME_TOKEN_PAGE_AWARD, buildProto.GameTokenPageAwardReq, { type: 3 })
      .take(CmdCode.GAME_TOKEN_PAGE_AWARD, buildProto.GameTokenPageAwardResp).awards;
  });
  const countOf = (prop: number) => claimed.map(awards => awards.find(({ id }) => id === prop)?.count ?? 0);
  const [first, second] = countOf(PropId.DIAMOND);
  // The difference cancels the diamonds that both months bring: 200 and 1200, say, would leave the
  // 1000 that replace the cannon's voucher.
  expect([countOf(voucher), second - first]).toEqual([[1, 0], COMPENSATION.count]);
});
