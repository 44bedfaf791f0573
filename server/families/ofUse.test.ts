/*
 * Checks what happens to goods that a player can't use: whether they are sold to him, how
 * exchanges show them, and what becomes of those that he holds or is sent. A test starts its own
 * server from a scenario, brings the player into the state in question, often in the middle of the
 * test, and compares what he is offered, charged or paid. Some steps go through a guest's
 * commands, others straight to the mall, the wallet or a scenario cue.
 */
import { activityOf, CATALOGUE, propNameOf } from '@game/common/data/catalogue';
import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { GRANTED_CANNONS, voucherFor } from '@game/common/data/gear';
import { type Award, PropId, score, USE_OPERATION } from '@game/common/data/props';
import { props as snowProps } from '@game/common/props/activity334';
import { props as dragonProps } from '@game/common/props/activity447';
import { props as lotteryProps } from '@game/common/props/bigAwardLottery';
import { props as bulletProps } from '@game/common/props/bulletGo';
import { props as leagueProps } from '@game/common/props/league';
import { props as playProps } from '@game/common/props/roomPlays';
import { props as seasonProps } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import { describe, expect, it } from 'vitest';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { type Scenario, VETERAN } from '../scenarios/Scenario';
import { TestServer } from '../testing/TestServer';
import { COMPENSATION, grant, MOST_STARS, setStar, voucherWith } from './wardrobe';
import { areUseless, SALE } from './ofUse';

const { SNOWBALL } = snowProps;
/**
 * The exchange tests below count on this cannon being among the goods of both exchanges, and the
 * voucher tests on its having a voucher.
 */
const CANNON = skinIdOf(GRANTED_CANNONS[0].kind);
/** Raises the stars of the cannons that the player's level has brought him. */
const raiseStars = (player: Player) =>
  CANNON_SKINS.filter(({ level = Infinity }) => level <= player.level).forEach(({ kind }) =>
    setStar(player, skinIdOf(kind), MOST_STARS),
  );

// Both scenarios of a row are laid over `VETERAN`, so an empty one is the plain veteran. The
// season key has two ways to be useless: on day 40 of its season, and with no season at all.
describe.each<[string, number, yes: Scenario, no: Scenario]>([
  ['tokens of the lotteries', lotteryProps.TOKEN_PACK.id, { activities: [31802] }, {}],
  ['a key to the next week of a season', seasonProps.WEEK_KEY.id, { season: 3 }, { season: 3, day: 40 }],
  ['such a key between the seasons', seasonProps.WEEK_KEY.id, { season: 3 }, {}],
  ['the fire of the thousand room', playProps.FINE_FIRE_PACK.id, {}, { level: 9 }],
])('the mall sells %s', (_, propId, yes, no) => {
  it.each([
    ['to a player who can use it', yes, true],
    ['to nobody else', no, false],
  ])('%s', (_who, scenario, isSold) => {
    const server = new TestServer({ scenario: { ...VETERAN, ...scenario } });
    const peer = server.guest();
    const { items } = peer
      .send(CmdCode.PROP_SHOP_LIST)
      .take(CmdCode.PROP_SHOP_LIST, buildProto.LoginServerPropShopList);
    const { mall } = server.game.world;
    const buy = () => mall.sell(peer.player, `DJ_mall_${propId}`, 1);
    // The list and the purchase are checked apart, since goods missing from the list could still
    // be bought by their id.
    expect(items.some(item => item.propId === propId)).toBe(isSold);
    if (isSold) expect(buy).not.toThrow();
    else expect(buy).toThrow();
    // By now `buy` has run once in either case, so this also proves that a refused purchase has
    // cost no tickets.
    expect(peer.player.wallet.tickets < VETERAN.tickets).toBe(isSold);
  });
});

it.each<[string, string, Scenario, (player: Player, world: World) => void]>([
  ['materials for stars', 'DJ_12601', {}, raiseStars],
  [
    'stones for artifacts',
    '42301',
    { activities: [423] },
    (player, world) => world.scenarios.cue('raise an artifact to the top', player),
  ],
  [
    'experience for the league’s supply',
    '42724',
    { activities: [427] },
    ({ wallet }) => wallet.give({ id: leagueProps.SUPPLY_EXP.id, count: 1900 }),
  ],
])('sells %s until nothing more can be raised', (_, cid, scenario, finish) => {
  const server = new TestServer({ scenario: { ...VETERAN, ...scenario } });
  const { player } = server.guest();
  const { mall } = server.game.world;
  // The first sale must succeed. Otherwise the refusal below could come from a closed event and
  // not from what `finish` has done.
  expect(mall.sell(player, cid, 1)).not.toEqual([]);
  finish(player, server.game.world);
  // Matches any refusal whose text contains this character, so the three obstacles may differ in
  // wording.
  expect(() => mall.sell(player, cid, 1)).toThrow('满');
});

it('takes no payment for a pack whose chosen award is of no use to the player', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [447] } });
  const peer = server.guest();
  const { wallet } = peer.player;
  // So much food makes more of it useless to the player, while the brush stays useful.
  wallet.give({ id: dragonProps.FOOD.id, count: 400 });
  const pay = (chooseId: number) => {
    const before = wallet.tickets;
    peer.send(CmdCode.DRAGON_BUY_LIBAO, buildProto.DragonLibaoBuyReq, { lbId: 44701, chooseId });
    // A refusal shows as 0 here, because the tickets haven't changed.
    return before - wallet.tickets;
  };
  const [food, brush] = [1, 2];
  // The refused choice comes first on purpose: it must leave the pack unsold, so that the same
  // pack can then be bought with the brush for 60 tickets.
  expect([pay(food), pay(brush)]).toEqual([0, 60]);
});

it('an exchange shows as sold out what the player has for good', () => {
  const server = new TestServer({ scenario: 'nobleGear' });
  const peer = server.guest();
  // Reads how often each offer of the cannon can still be taken. Offers of anything else give an
  // empty list, which `flatMap` drops.
  const left = () =>
    peer
      .send(CmdCode.NOBLE_MALL_PAGE, buildProto.NobleMallPageReq, { type: 1 })
      .take(CmdCode.NOBLE_MALL_PAGE, buildProto.NobleMallPageRes)
      .items.flatMap(({ award, remainTimes }) => (voucherWith(award!.id)?.gearId === CANNON ? [remainTimes] : []));
  expect(left()).toEqual([2, 1]);
  grant(server.game.world, peer.player, CANNON);
  // Nothing has been bought in between, so the zeros can come only from the player's owning the
  // cannon.
  expect(left()).toEqual([0, 0]);
});

it('an exchange offers no choice of what the player has for good', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [428] } });
  const peer = server.guest();
  const cannons = () =>
    peer
      .send(CmdCode.JXBH_EXCHANGE_PAGE)
      .take(CmdCode.JXBH_EXCHANGE_PAGE, buildProto.JxbhExchangePageResp)
      .items[0].awards.map(({ id }) => voucherWith(id)?.gearId);
  const [first, ...others] = cannons();
  grant(server.game.world, peer.player, first!);
  // The elements are evaluated after the grant, so this second call of `cannons` sees the
  // shortened choice: three cannons at first, then the other two in their old order.
  expect([first, others.length, cannons()]).toEqual([CANNON, 2, others]);
});

it('a letter that is opened after its event pays out what only that event took, and no voucher of gear', () => {
  const server = new TestServer();
  const peer = server.guest();
  const { world } = server.game;
  const voucher = voucherFor(CANNON);
  const awards = [score(100), { id: SNOWBALL.id, count: 10 }, voucher];
  world.post.send(peer.player, { title: '', content: [], awards });
  grant(world, peer.player, CANNON);
  const { LOGIN_SERVER_MAILS: list } = CmdCode;
  const { mailContent } = peer.send(list).take(list, buildProto.LoginServerMailsResp);
  // The ten snowballs become beans at twice their sale price and are merged with the 100 into one
  // award. The voucher stays as it is, although the player already has its cannon.
  expect(mailContent?.items?.item).toMatchObject([score(100 + 10 * 2 * SNOWBALL.sellprice), voucher]);
});

// `left` is how many of the prop stay in the wallet, and `beans` what the letter of sale pays. A
// prop survives the end of its event if `isOver` stays false for it, as `servesEachRun` declares.
it.each<[string, number, Award, left: number, beans: number]>([
  ['sells what only it used', 334, { id: SNOWBALL.id, count: 10 }, 0, 10 * SNOWBALL.sellprice],
  ['leaves what it has promised to take again', 230, { id: bulletProps.TICKET.id, count: 2 }, 2, 0],
])('an event that ends %s', (_, activity, award, left, beans) => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [activity], props: [award] } });
  const { player } = server.guest();
  const { world } = server.game;
  world.scenarios.cue('end the event', player);
  world.today();
  expect(player.wallet.count(award.id)).toBe(left);
  // Picks the letters of sale by their title, so that other mail can't disturb the result.
  const sales = player.record.mails.filter(({ title }) => title === SALE);
  // Where nothing is sold, no letter may come at all, not even one that pays 0 beans.
  expect(sales.flatMap(({ awards }) => awards)).toEqual(beans > 0 ? [score(beans)] : []);
});

it('what the backpack can’t use without its event is sold when that ends', () => {
  // Phone money is used on a page that outlasts its event.
  const usable = CATALOGUE.filter(({ id, canuse }) => canuse && activityOf(id) && activityOf(id) !== 300);
  const server = new TestServer({ scenario: { props: usable.map(({ id }) => ({ id, count: 1 })) } });
  const peer = server.guest();
  // Settled before anything is used, since using one prop could change the answer for another.
  const kept = usable.filter(({ id }) => !areUseless(server.game.world, peer.player, [{ id, count: 1 }]));
  for (const { id } of kept)
    peer.send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, {
      itemid: id,
      operation: USE_OPERATION,
      count: 1,
    });
  // A prop that is still in the wallet was refused by the backpack, though `areUseless` had called
  // it usable. The next line compares names, so a failure tells which props disagree.
  const refused = kept.filter(({ id }) => peer.player.wallet.count(id) > 0);
  expect(refused.map(({ id }) => propNameOf(id))).toEqual([]);
  // Without this the test would also pass if no prop were ever found useless.
  expect(kept.length).toBeLessThan(usable.length);
});

it.each<[string, Award, number]>([
  ['for good', voucherFor(CANNON), COMPENSATION.count],
  ['for a day', voucherFor(CANNON, 1), 3],
])('a voucher %s brings diamonds to a player who has its cannon for good', (_, voucher, diamonds) => {
  const server = new TestServer({ scenario: { props: [{ id: voucher.id, count: 2 }] } });
  const peer = server.guest();
  grant(server.game.world, peer.player, CANNON);
  const { items } = peer
    .send(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageReq, {
      itemid: voucher.id,
      operation: USE_OPERATION,
      count: 2,
    })
    .take(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp);
  // Both vouchers are used at once and each is paid: two for a day bring 2 * 3 = 6 diamonds.
  expect(items).toMatchObject([{ id: PropId.DIAMOND, count: 2 * diamonds }]);
  expect(peer.player.wallet.count(voucher.id)).toBe(0);
});
