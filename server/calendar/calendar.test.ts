/*
 * Runs the calendar and the tally on a test server, to check which seasons and activities are on,
 * when shared and personal state starts anew, and how counts are kept by day, week and month. Most
 * tests declare a small feature through `start`, leap the clock by whole days and look at what a
 * guest's client is sent or the world reports. Two tests take the game's own activities instead.
 * Each test makes its own server, so no state passes between them.
 */
import { ENERGY_TYPES } from '@game/common/data/energyPlays';
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { dateOf, DAY_MS, startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { describe, expect, it } from 'vitest';
import type { ServerOptions } from '../createServer';
import { feature, type Kit } from '../feature';
import type { ScriptedPeer } from '../testing/ScriptedPeer';
import { ManualClock } from '../testing/ManualClock';
import { TestServer } from '../testing/TestServer';
import type { Measure, TallyFilter } from './Tally';

const { LOGIN_SERVER_SIDE_ICON_LIST: ICONS, LOGIN_SERVER_ACTIVITY_QUERY: QUERY } = CmdCode;

/** It is noon on Monday, 5 January 2026. */
function start<Declared>(declare: (kit: Kit) => Declared, options: Partial<ServerOptions> = {}) {
  // `declare` runs while the server is being made, so its result leaves the callback through this
  // variable, and the compiler can't see that it is set in time.
  let declared!: Declared;
  const server = TestServer.bare({ extraFeatures: [feature('event', kit => (declared = declare(kit)))], ...options });
  const { world } = server.game;
  return { server, world, declared, goOn: (days: number) => world.clock.leap(days * DAY_MS) };
}

const iconsOf = (peer: ScriptedPeer, left: boolean) =>
  peer.send(ICONS, buildProto.LoginServerSideIconsReq, { left }).take(ICONS, buildProto.LoginServerSideIconsResp).icons;
const refusalOf = (peer: ScriptedPeer) => peer.refusal().msg;

it('shows one season, one headline and a few icons at a time, and everything in its turn', () => {
  const { server, world, goOn } = start(
    kit => {
      // Five types on the left and eight on the right, in ranges that don't overlap, make the 13
      // counted below.
      for (const n of range(1, 5)) kit.activity({ type: 400 + n, name: '', runs: 'headline', side: 'left' });
      for (const n of range(1, 8)) kit.activity({ type: 200 + n, name: '', side: 'right' });
      for (const id of [1, 2]) kit.season({ id, name: '' });
    },
    { scenario: undefined },
  );
  const peer = server.guest();
  const weeks = range(1, 8).map(() => {
    const [left, right] = [true, false].map(side => iconsOf(peer, side).map(({ type }) => type));
    const season = world.calendar.seasonOf(peer.player)?.id;
    goOn(7);
    return { left, right, season };
  });
  expect(new Set(weeks.map(({ left, right }) => `${left.length} ${right.length}`))).toEqual(new Set(['1 2']));
  expect(new Set(weeks.flatMap(({ left, right }) => [...left, ...right])).size).toBe(13);
  expect(new Set(weeks.map(({ season }) => season))).toEqual(new Set([1, 2]));

  // The ids are 1 and 2, so 3 minus one of them gives the other, which the calendar doesn't have
  // now.
  const other = 3 - (world.calendar.seasonOf()?.id ?? 0);
  peer.player.record.season = other;
  expect(world.calendar.seasonOf(peer.player)?.id).toBe(other);
  // A turn lasts 42 days, so after 84 the calendar is back at the season it had before. The
  // player's own choice has lapsed by then, or `other` would still come out.
  goOn(84);
  expect(world.calendar.seasonOf(peer.player)?.id, 'two turns later').toBe(3 - other);
});

it('lists first in the centre what is due at the login, and last what always runs', () => {
  let isDue = true;
  const { server } = start(
    kit => {
      kit.activity({ type: 1, name: '', centre: true, runs: 'always' });
      kit.activity({ type: 2, name: '', centre: true });
      kit.activity({ type: 3, name: '', centre: true, runs: 'always', redPoints: () => isDue });
    },
    { scenario: { activities: [1, 2, 3] } },
  );
  const peer = server.guest();
  const { LOGIN_SERVER_ACTIVITY_LIST: list } = CmdCode;
  const listed = () => {
    const { data } = peer.send(list).take(list, buildProto.LoginServerActivityListResp);
    return (JSON.parse(data) as { type: number }[]).map(({ type }) => type);
  };
  expect(listed()).toEqual([3, 2, 1]);
  isDue = false;
  // The order stays as it was at the login. Worked out anew, type 3 would now fall behind type 2,
  // the only one that doesn't always run.
  expect(listed()).toEqual([3, 2, 1]);
});

it('begins what the players of a season share anew with each turn, also when some have chosen it', () => {
  const { server, declared, goOn } = start(
    kit => {
      for (const id of [1, 2, 3]) kit.season({ id, name: '' });
      return kit.during(kit.world.calendar.seasonSpan(1)).shared(() => ({ steps: 0 }));
    },
    { scenario: undefined },
  );
  server.guest().player.record.season = 1;
  // These are days 0, 7, 49 and 91. The first two share a turn of 42 days and count 1 and 2, while
  // each of the others lies in a later turn and starts from 0.
  const marches = [0, 7, 42, 42].map(days => (goOn(days), ++declared().steps));
  expect(marches).toEqual([1, 2, 1, 1]);
});

it('never runs two bazaars at once, since their widgets share one place in the room', () => {
  const { calendar, clock } = new TestServer({ scenario: undefined }).game.world;
  const bazaars = calendar.activities.filter(({ type }) => ENERGY_TYPES.some(energyType => energyType === type));
  const weeks = range(1, 60).map(() => {
    clock.leap(7 * DAY_MS);
    return bazaars.filter(bazaar => bazaar.isOpen()).map(({ type }) => type);
  });
  // Exactly 1 also proves that some week had a bazaar, so an empty list can't pass.
  expect(Math.max(...weeks.map(({ length }) => length))).toBe(1);
  expect(new Set(weeks.flat()).size).toBe(4);
});

it('has the festival’s gift ready on the day for which its page calls the player back', () => {
  const server = new TestServer({ scenario: undefined });
  const { clock } = server.game.world;
  const peer = server.guest();
  clock.leap(7 * DAY_MS);
  const { beginTime } = peer
    .send(CmdCode.QUERY_FESTIVAL_CONTENT)
    .take(CmdCode.QUERY_FESTIVAL_CONTENT, buildProto.LoginServerFestivalContentResp);
  // The page gives only a date. The leap is the difference from now, so it lands on noon of that
  // day in GMT+8.
  clock.leap(Date.parse(`${beginTime} 12:00 GMT+8`) - clock.now());
  const { isok } = peer
    .send(CmdCode.LOGIN_FESTIVAL_PRIZE_GET)
    .take(CmdCode.LOGIN_FESTIVAL_PRIZE_GET, buildProto.LoginServerFestivalPrizeGetResp);
  expect(isok).toBe(true);
});

describe('an activity', () => {
  function festival(kit: Kit) {
    const event = kit.activity({
      type: 7,
      id: 70,
      name: '庆典',
      side: 'left',
      centre: true,
      overText: '庆典结束了',
      isFor: ({ record }) => record.account !== 'outsider',
      extroinfo: player => ({ day: event.dayOf(player) }),
      scenario: { day: 3 },
    });
    const { onPlayer, state, offer } = kit.during(event);
    const visitsOf = state(() => ({ count: 0 }));
    const { LoginServerQueryDaliyActivityReq: request, LoginServerQueryDaliyActivityResp: reply } = buildProto;
    // `only` keeps this from answering for another activity's id, such as 71 below. Each answer
    // raises the player's count, by which the tests see whether his state is still the same.
    onPlayer(QUERY, { request, reply, only: event.isMeant }, call =>
      call.reply({ ...event.page(call.player), totalVal: ++visitsOf(call.player).count }),
    );
    offer({ cid: 'DJ_7', name: '', price: 1, awards: [score(1)] });
    return event;
  }
  const query = (peer: ScriptedPeer, activeid = 70) =>
    peer.send(QUERY, buildProto.LoginServerQueryDaliyActivityReq, { activeid });
  const pageOf = (peer: ScriptedPeer) => query(peer).take(QUERY, buildProto.LoginServerQueryDaliyActivityResp);

  it('gives icon, row and page from one declaration, in its own scenario, to those that it is for', () => {
    const { server } = start(festival, { scenario: '7' });
    const peer = server.guest();
    // The scenario makes 5 January day 3, so the run began on the 3rd. Its seven days end at the
    // midnight after the 9th, which is the last day that the page names.
    const end = Date.parse('2026-01-10T00:00+08:00');
    const row = { id: 70, type: 7, extroinfo: '{"day":3}' };
    const list = CmdCode.LOGIN_SERVER_ACTIVITY_LIST;
    expect(peer.player.level).toBe(30);
    expect(iconsOf(peer, true)).toMatchObject([{ ...row, actEndTime: end / 1000 }]);
    expect(JSON.parse(peer.send(list).take(list, buildProto.LoginServerActivityListResp).data)).toEqual([row]);
    expect(pageOf(peer)).toMatchObject({ activitiId: 70, timeStr: '1月3日-1月9日', endTime: end, totalVal: 1 });
    expect(refusalOf(query(peer, 71))).toBe('活动不存在');
    expect(iconsOf(server.guest('outsider'), true)).toEqual([]);
  });

  it('is gone at its end, and refuses its commands and packs', () => {
    const { server, world } = start(festival, { scenario: '7' });
    const peer = server.guest();
    world.scenarios.cue('end the event', peer.player);
    expect(iconsOf(peer, true)).toEqual([]);
    expect(refusalOf(query(peer))).toBe('庆典结束了');
    expect(() => world.mall.sell(peer.player, 'DJ_7', 1)).toThrow('庆典结束了');
  });

  it('starts afresh when it comes round again', () => {
    const { server, goOn } = start(festival, { scenario: undefined });
    const peer = server.guest();
    // These are days 0, 6 and 7. Day 6 is the last of the run and still counts on, and day 7
    // begins the next run with new state.
    const visits = [0, 6, 1].map(days => (goOn(days), pageOf(peer).totalVal));
    expect(visits).toEqual([1, 2, 1]);
  });
});

it('settles every day, week, month and run that ended while the server was down, as of its last day', () => {
  const settled: string[] = [];
  const moments = new Set<number>();
  function accountant(kit: Kit) {
    const { world } = kit;
    const note = (what: string) => {
      settled.push(`${what} ${dateOf(world.today()).date}`);
      // How far the calendar's time lies past the start of the day being settled. A full `DAY_MS`
      // is the very end of that day.
      moments.add(world.calendar.now() - startOfDay(world.today()));
    };
    const shots = (period: 'day' | 'week' | 'month') => world.tally.count(world.accounts.players[0], period, 'shots');
    const event = kit.activity({
      type: 1,
      name: '',
      runs: ({ record }) => ({ firstDay: record.joinedDay, days: 3 }),
    });
    kit.when('runEnds', player => note(`run ${world.tally.count(player, event, 'shots')}`));
    // Days without shots are left out, or each day that passed would add an entry.
    kit.when('dayEnds', () => shots('day') && note(`day ${shots('day')}`));
    kit.when('weekEnds', () => note(`week ${shots('week')}`));
    kit.when('monthEnds', () => note(`month ${shots('month')}`));
  }
  const { server, world } = start(accountant, { scenario: undefined });
  const { player } = server.guest();
  world.tally.add(player, 'shots', 9);

  const clock = new ManualClock();
  // This leads to noon on Sunday, 1 February. So January is over, but the week that ends on this
  // Sunday is not.
  clock.advance(27 * DAY_MS);
  const saved = structuredClone({ records: [player.record], sharedStates: world.sharedStates });
  start(accountant, { scenario: undefined, clock, ...saved });
  clock.advance(60_000);
  // The run covers the 5th to the 7th, from the day the guest joined. The weeks end on the Sundays
  // 11, 18 and 25, and the month on the 31st. Only the first week holds the nine shots, but the
  // month still has them.
  expect(settled).toEqual(['day 9 5', 'run 9 7', 'week 9 11', 'week 0 18', 'week 0 25', 'month 9 31']);
  expect([...moments], 'the ends of those days').toEqual([DAY_MS]);
});

it('tallies play by room and kind, and keeps yesterday for one day', () => {
  const { server, world, goOn } = start(() => {});
  const peer = server.guest().enterRoom();
  const { tally } = world;
  const { player } = peer;
  // A roll of 0 lies below any positive probability, so each of the three shots catches its fish.
  server.roll = 0;
  [1, 1, 3].forEach((kind, shot) => peer.fire(shot + 1).hit(shot + 1, peer.seat.room.spawner.release(kind, [0])[0].id));
  // A move to the bank isn't spending, so the score spent stays at the 30 paid for shots.
  player.wallet.deposit(500);
  server.clock.advance(125_000);

  const today = (measure: Measure, filter?: TallyFilter) => tally.count(player, 'day', measure, filter);
  expect([today('shots'), today('stakes'), today('spent', { kinds: [PropId.SCORE] })]).toEqual([3, 30, 30]);
  expect([today('catches', { kinds: [1] }), today('winnings', { kinds: [3] })]).toEqual([2, 30]);
  expect(ROOM_KINDS.slice(0, 2).map(({ serverId }) => today('catches', { rooms: [serverId] }))).toEqual([3, 0]);
  expect([tally.minutes(player, 'day'), today('loginDays')]).toEqual([2, 1]);

  const shots = () => [today('shots'), tally.countBefore(player, 'day', 'shots'), tally.count(player, 'week', 'shots')];
  // The leaps lead to Tuesday, Wednesday and the next Monday. The three shots are first
  // yesterday's, then left only in the week, and gone once a new week begins.
  expect([1, 1, 5].map(days => (goOn(days), shots()))).toEqual([
    [0, 3, 3],
    [0, 0, 3],
    [0, 0, 0],
  ]);
  // The player has stayed over midnight each time.
  expect([today('loginDays'), tally.count(player, 'life', 'loginDays')]).toEqual([1, 4]);

  // The line closes before midnight, since a player who stays over it has a login day counted, and
  // the new day would then not be empty.
  peer.connection.closed();
  goOn(1);
  expect(tally.knows(player, 'day')).toBe(false);
});
