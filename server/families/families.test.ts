import { expect, it } from 'vitest';
import { SignKind } from '@game/common/data/claims';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { experienceAt } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { TestServer } from '../testing/TestServer';
import { allowance } from './allowance';
import { claims } from './claims';
import { contest } from './contest';
import { draw } from './draw';
import { event, type EventKit } from './event';
import { exchange } from './exchange';
import { goodsFor } from './leftovers';
import { pass } from './pass';
import { rank } from './rank';
import { signIn } from './signIn';
import { tasks } from './tasks';

const TYPE = 9001;
const command = CmdCode.ACT_NQJYZ_AWARD;
const lamps = (count: number) => [{ id: PropId.LAMP, count }];
const diamonds = (count: number) => [{ id: PropId.DIAMOND, count }];

function start<Family>(
  declare: (kit: EventKit) => Family,
  claimOf?: (family: Family) => Parameters<EventKit['claim']>[1],
  day = 1,
  date?: string,
) {
  let family!: Family;
  const declared = event({ type: TYPE, name: '活动' }, kit => {
    family = declare(kit);
    if (claimOf) kit.claim(command, claimOf(family));
  });
  const server = TestServer.bare({ extraFeatures: [declared], scenario: { activities: [TYPE], day, date } });
  const peer = server.guest();
  /** Sends the command and tells how many lamps the player owns, or that it was refused. */
  const ask = (param = 0) =>
    peer.send(command, buildProto.CmOneIntParamReq, { param }).heard().includes('SERVER_ERROR')
      ? 'refused'
      : peer.player.wallet.count(PropId.LAMP);
  return { server, world: server.game.world, peer, player: peer.player, family, ask };
}

it('an allowance pays once in its period, and the difference to a player who rises in it', () => {
  const { server, player, ask } = start(
    kit => allowance(kit, { key: '', per: 'day', awardsOf: ({ record }) => lamps(record.vip) }),
    it => it.take,
  );
  const claimAt = (vip: number) => {
    player.record.vip = vip;
    return ask();
  };
  expect([claimAt(0), claimAt(1), claimAt(1), claimAt(3), claimAt(3)]).toEqual(['refused', 1, 'refused', 3, 'refused']);
  server.clock.advance(DAY_MS);
  expect(ask()).toBe(6);
});

it('a saved state gets the fields that its feature has declared since', () => {
  const { player, family } = start(kit => kit.state(() => ({ coins: 0, boxes: [1] }), { key: 'purse', per: 'life' }));
  player.record.states[`activity${TYPE}.purse`] = { day: 0, value: { coins: 3 } };
  expect(family(player)).toEqual({ coins: 3, boxes: [1] });
  family(player).coins = 4;
  expect(family(player).coins).toBe(4);
});

it('daily tasks pay once a day for what the tally has counted, and their experience lasts for the run', () => {
  const list = [1, 9].map(need => ({ name: '', measure: 'shots' as const, need, awards: lamps(2), exp: 5 }));
  const { server, world, player, family, ask } = start(
    kit => tasks(kit, { list, per: 'day' }),
    it => it.claim,
  );
  world.tally.add(player, 'shots');
  expect([ask(2), ask(5), ask(1), ask(1)]).toEqual(['refused', 'refused', 2, 'refused']);
  expect(family.rows(player)).toMatchObject([
    { taskId: 2, doneCount: 1, status: 2 },
    { taskId: 1, status: 3 },
  ]);
  server.clock.advance(DAY_MS);
  expect(ask(1)).toBe('refused');
  world.tally.add(player, 'shots');
  expect([ask(1), family.exp(player)]).toEqual([4, 10]);
});

it('a task leads to the room in which it counts and that suits the player, to the mall, or to any room', () => {
  const places = [
    { rooms: [103] },
    { rooms: [101, 102, 103] },
    { rooms: [102], roomId: 44 },
    { rooms: [901, 902] },
    { measure: 'packs' as const },
    {},
  ];
  const list = places.map(place => ({ name: '', measure: 'catches' as const, need: 1, awards: [], ...place }));
  const { player, family } = start(kit => tasks(kit, { list }));
  player.gainExperience(experienceAt(5));
  player.wallet.give(score(100_000));
  expect(family.rows(player).map(({ roomId }) => roomId)).toEqual([3, 2, 44, 13, ANY_PURCHASE, 0]);
});

const days = [1, 2, 4, 8].map(lamps);

it('a sign-in calendar moves on one day at a time, and ends with its event', () => {
  const { server, player, family, ask } = start(
    kit => signIn(kit, { days }),
    it => it.sign,
  );
  expect([ask(2), ask(), ask()]).toEqual(['refused', 1, 'refused']);
  server.clock.advance(3 * DAY_MS);
  expect(family.rows(player).map(day => day.state)).toEqual([2, 1, 0, 0]);
  expect([ask(), ask()]).toEqual([3, 'refused']);
  server.clock.advance(4 * DAY_MS);
  expect(ask()).toBe('refused');
});

it('other days than today are signed for chances', () => {
  const { player, family, ask } = start(
    kit => signIn(kit, { days, makeUp: { chances: () => 2 } }),
    it => it.sign,
    2,
  );
  expect(family.rows(player).map(day => day.state)).toEqual([3, 1, 4, 4]);
  // The page is from yesterday, when the first day was still to be had for nothing.
  expect(() => family.sign(player, 1, SignKind.ON_TIME)).toThrow('签到状态已变化');
  expect([ask(4), ask(1), ask(1), ask(3), ask(2)]).toEqual([8, 9, 'refused', 'refused', 11]);
});

it('the way to the next goal of each line is worth its part at the end, if paid turns lead there', () => {
  const goals = [
    { id: 1, need: 10, awards: lamps(1), done: 15 },
    { id: 2, need: 20, awards: lamps(10), done: 15 },
    { id: 3, need: 8, awards: lamps(4), done: 4 },
    { id: 4, need: 12, awards: lamps(4), done: 4 },
  ];
  const { server, world, player } = start(kit =>
    claims(kit, { goals, progress: (_, { done }) => done, isPaidFor: true }),
  );
  server.clock.advance(7 * DAY_MS);
  world.today();
  expect(player.record.mails.map(({ awards }) => awards)).toEqual([[...lamps(1), score(2500 + 1000)]]);
});

it('a pass pays the reached levels of its open lines, and those of a line that is bought later', () => {
  const pack = { id: 900_101, name: '', price: 1, awards: [] };
  const lines = [{ awardsAt: lamps }, { awardsAt: () => lamps(100), pack }];
  const { world, player, family, ask } = start(
    kit => pass(kit, { levels: 3, expPerLevel: 10, exp: () => 15, lines }),
    it => it.claim,
  );
  expect([ask(3), ask(2), ask(), ask()]).toEqual(['refused', 2, 3, 'refused']);
  expect(family.info(player)).toMatchObject({
    curLevel: 2,
    curExp: 5,
    awardInfo: [4, 4, 5].map(lb1state => ({ lb1state })),
  });
  world.mall.sell(player, `${pack.id}`, 1);
  expect([ask(), ask()]).toEqual([203, 'refused']);
  expect(() => world.mall.sell(player, `${pack.id}`, 1)).toThrow('已达购买上限');
});

it('what a player has earned and not claimed comes by mail when it ends, in one letter', () => {
  const pack = { id: 900_101, name: '', price: 1, awards: [] };
  const shooting = { name: '', measure: 'shots' as const, need: 1, awards: lamps(10), exp: 10 };
  const goals = [{ id: 1, need: 1, awards: lamps(500) }];
  const { server, world, player } = start(kit => {
    // A task that is claimed at the end still raises a pass that was declared before it.
    const exp = (it: Player): number => chores.exp(it);
    const paid = { awardsAt: (level: number) => [score(level)], pack };
    pass(kit, { levels: 3, expPerLevel: 10, exp, lines: [{ awardsAt: lamps }, paid] });
    const chores = tasks(kit, { list: [shooting], per: 'day' });
    claims(kit, { key: 'closed', goals, progress: () => 1, isOpen: () => false });
  });
  const lettersAfter = (days: number) => {
    player.record.mails = [];
    server.clock.advance(days * DAY_MS);
    world.today();
    return player.record.mails.map(({ awards }) => awards);
  };
  world.mall.sell(player, `${pack.id}`, 1);
  world.tally.add(player, 'shots');
  expect(lettersAfter(1)).toEqual([lamps(10)]);
  world.tally.add(player, 'shots');
  const refund = [score(1000)];
  expect(lettersAfter(6)).toEqual([lamps(10), [...lamps(1 + 2 + 3), score(1 + 2 + 3)], refund]);
  expect(lettersAfter(7)).toEqual([]);
});

it.each([
  ['2027-05-04', 6000],
  ['2027-05-01', 2000],
])(
  'a pass that was bought on %s returns %i beans of its price, since a pack’s beans may have come twice',
  (date, rest) => {
    const pack = { id: 900_101, name: '', price: 10, awards: [score(4000)] };
    const { world, player, server } = start(
      kit =>
        pass(kit, {
          levels: 3,
          expPerLevel: 10,
          exp: () => 0,
          lines: [{ awardsAt: () => [] }, { awardsAt: () => [], pack }],
        }),
      undefined,
      1,
      date,
    );
    world.mall.sellForMoney(player, world.mall.get(`${pack.id}`), 1);
    server.clock.advance(8 * DAY_MS);
    world.today();
    expect(player.record.mails.map(({ awards }) => awards)).toEqual([[score(rest)]]);
  },
);

it('an exchange keeps to its limit and takes nothing when a part of the cost is missing', () => {
  const offers = [
    { id: 1, cost: diamonds(10), awards: lamps(1), limit: 2 },
    { id: 2, cost: [...diamonds(10), { id: PropId.HAMMER, count: 1 }], awards: lamps(1) },
    { id: 3, cost: { id: PropId.TICKET, count: 60 }, awards: lamps(1) },
  ];
  const { player, ask, world } = start(
    kit => exchange(kit, { offers }),
    it => it.trade,
  );
  player.wallet.give({ id: PropId.TICKET, count: 60 });
  expect([ask(2), ask(1), ask(1), ask(1)]).toEqual(['refused', 1, 2, 'refused']);
  expect(player.wallet.count(PropId.DIAMOND)).toBe(30);
  // What is sold for tickets counts for the tasks that want a pack bought.
  expect([ask(3), world.tally.count(player, 'day', 'packs')]).toEqual([3, 1]);
});

it('an exchange calls the player for what he could not afford when he last looked', () => {
  const offers = [10, 1000].map((price, index) => ({ id: index + 1, cost: diamonds(price), awards: lamps(1) }));
  const { player, family } = start(kit => exchange(kit, { offers }));
  const calls = [() => undefined, () => family.rows(player), () => player.wallet.give(...diamonds(1000))].map(
    act => (act(), family.isDue(player)),
  );
  expect(calls).toEqual([true, false, true]);
});

it('a draw charges for each time and picks by weight', () => {
  const pool = [
    { ...lamps(1)[0], weight: 3 },
    { ...lamps(100)[0], weight: 1 },
  ];
  const { server, player, family, ask } = start(
    kit => draw(kit, { cost: diamonds(10), pool }),
    it => it.roll,
  );
  server.roll = 0.74;
  expect([ask(0), ask(6), ask(3)]).toEqual(['refused', 'refused', 3]);
  server.roll = 0.76;
  expect(ask(1)).toBe(103);
  player.wallet.give(...diamonds(10_005));
  expect(family.rollAll(player)).toHaveLength(999);
  expect(family.rollAll(player)).toHaveLength(2);
  expect(() => family.rollAll(player)).toThrow();
});

it('a board ranks a player among its rivals, also beyond its last row', () => {
  const { player, family } = start(kit =>
    rank(kit, { measure: it => it.wallet.tickets, rivals: [50, 900, 300], progress: () => 1, size: 2 }),
  );
  expect(family(player)).toMatchObject({ top: [{ value: 900 }, { value: 300 }], own: { rank: 3, value: 100 } });
});

it('a board lists first, of equals, who was there first, in its period or ever', () => {
  const measure = (it: Player) => Math.min(1, it.wallet.count(PropId.LAMP));
  const { server, world, peer, player, family } = start(
    kit => ({ daily: rank(kit, { measure }), lasting: rank(kit, { measure, key: 'lasting', isLasting: true }) }),
    () => it => {
      it.wallet.give(...lamps(1));
      return [];
    },
  );
  const later = server.guest('later');
  const play = (...peers: (typeof peer)[]) => {
    for (const one of peers) {
      server.clock.advance(1000);
      one.send(command, buildProto.CmOneIntParamReq, { param: 0 });
    }
  };
  const order = ({ top }: ReturnType<typeof family.daily>) => top.map(({ userId }) => userId);
  const [first, second] = [later.player.id, player.id];
  play(later, peer);
  expect(order(family.daily(player))).toEqual([first, second]);
  server.clock.advance(DAY_MS);
  play(peer, later);
  expect(order(family.daily(player))).toEqual([second, first]);
  expect(order(family.daily(player, world.today() - 1))).toEqual([first, second]);
  expect(order(family.lasting(player))).toEqual([first, second]);
});

it('a contest mails the prize of the final place', () => {
  const { server, world, player, family } = start(kit =>
    contest(kit, {
      points: () => 600,
      rivals: { count: 1, best: 1000, least: 1000 },
      prizes: [
        [1, ...lamps(9)],
        [4, ...lamps(1)],
      ],
    }),
  );
  expect(family.tiers(player)).toMatchObject([
    { begin: 1, end: 1, players: [{ value: 600 }] },
    { begin: 2, end: 4, players: [{ rank: 2 }], awards: lamps(1) },
  ]);
  expect(family.page(player).myRank).toMatchObject({ rank: 1, awards: lamps(9) });
  server.clock.advance(8 * DAY_MS);
  expect(world.post.boxOf(player)).toMatchObject([{ awards: lamps(1) }]);
});

it('an option command leads each option to its own claim', () => {
  const { peer } = start(kit =>
    kit.options(
      command,
      {
        request: buildProto.CmTwoIntParamReq,
        reply: buildProto.CmGetAwardsResp,
        read: ({ i1, i2 }) => [i1, i2],
        answer: (i1, awards) => ({ i1, awards }),
      },
      { 1: (_player, count) => lamps(count), 2: (_player, count) => diamonds(count) },
    ),
  );
  const send = (i1: number) => peer.send(command, buildProto.CmTwoIntParamReq, { i1, i2: 7 });
  expect(send(2).take(command, buildProto.CmGetAwardsResp)).toEqual({ i1: 2, awards: diamonds(7) });
  expect(send(3).heard()).toContain('SERVER_ERROR');
});

it('spends the points that an event leaves where they give most', () => {
  const wares = [
    { price: 2000, left: 1, award: { id: PropId.BRASS_MISSILE, count: 1 } },
    { price: 300, left: 5, award: { id: PropId.LUCKY_CHEST, count: 1 } },
    { price: 40, left: Infinity, award: { id: PropId.LOCK, count: 1 } },
  ];
  expect(goodsFor(2000, wares)).toEqual([
    { id: PropId.LUCKY_CHEST, count: 5 },
    { id: PropId.LOCK, count: 12 },
  ]);
});
