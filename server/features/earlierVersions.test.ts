/*
 * Checks that state saved in an older shape, and contests begun under older numbers, still pay
 * what they promised. The first two tests let a guest's record form, rewrite part of it by hand
 * and then send the command that reads it. The third starts its server before the turn of the
 * year, leaps past the end of day, season and league, and reads the mails that have come.
 */
import { Option } from '@game/common/data/activity426';
import { PropId, score } from '@game/common/data/props';
import { HALL_ROOMS } from '@game/common/data/rooms';
import { RANK_POINTS_PER_CATCH } from '@game/common/data/seasonCentre';
import { DAY_MS, dayAt } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { SEASON_ROOM_IDS } from '../families/season';
import { VETERAN } from '../scenarios/Scenario';
import { ManualClock } from '../testing/ManualClock';
import { TestServer } from '../testing/TestServer';
import { MERIT } from './contests/league/goods';

// What earlier versions have saved. Each test goes with the code that carries it over, whose comment names the day.

it('doubles the gifts of a friend who is back and has bought the super award before they came with it', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [426], day: 6 } });
  const peer = server.guest();
  peer.send(CmdCode.RETENTION_MAIN_PAGE);
  const { states } = peer.player.record;
  states.activity426 = { ...states.activity426, value: { claimed: [], hasSuper: true } };
  // Read after the page has been opened, so that the difference holds the claim alone.
  const before = peer.player.wallet.score;
  peer.send(CmdCode.RETENTION_OPT, buildProto.RetentionOptReq, { opt: Option.CLAIM_DAY, params: 6 });
  expect(peer.player.wallet.score - before).toBe(2 * 12_000);
});

it('doubles the sign-in of whoever has read so before the promise outlasted its day', () => {
  const server = new TestServer({ scenario: { date: '2030-04-03' } });
  const peer = server.guest().send(CmdCode.SIGN_IN);
  const { record } = peer.player;
  delete record.states['signIn.promise'];
  Object.assign(record.states.signIn.value, { toDouble: [score(2000)] });
  record.recharged = 6;
  peer.send(CmdCode.SIGN_IN_GET_DOUBLE_AWARD);
  const { awards } = peer.take(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, buildProto.RechargeDoubleAwardResp);
  expect(awards).toEqual([score(2000)]);
});

it('ends a day, a season and a league by the numbers with which they began, and begins the next by the present ones', () => {
  const clock = new ManualClock();
  // Moved before the server is made, so that the server starts at noon on the last day of the
  // year.
  clock.advance(Date.parse('2026-12-31T12:00+08:00') - clock.now());
  const sharedStates = { calendar: { day: dayAt(clock.now()), value: {} } };
  const server = new TestServer({ scenario: { ...VETERAN, activities: 'calendar' }, clock, sharedStates });
  const peer = server.guest();
  const { world } = server.game;
  const { player } = peer;
  const lastThrone = () =>
    peer.send(CmdCode.XXLS_FIGHT_PAGE).take(CmdCode.XXLS_FIGHT_PAGE, buildProto.LeagueFightPage).fightMasterList[3]
      .power;
  expect(lastThrone()).toBe(100_000);

  // Divided by the rate, so that the catches come to 135,000 points whatever a catch is worth.
  world.tally.add(player, 'catches', 135_000 / RANK_POINTS_PER_CATCH, { room: SEASON_ROOM_IDS[0] });
  world.tally.add(player, 'templePrayers.points', 21_000);
  world.tally.add(player, MERIT, 55_000, { room: HALL_ROOMS[2] });
  // Both days bring the same 6100 points. They win by the numbers of the first day and not by
  // those of the second, hence the single mail expected at the end.
  for (const _day of ['the last of before', 'the first of now']) {
    player.wallet.give({ id: PropId.TREASURE_CARD, count: 1 });
    peer.send(CmdCode.DUO_BAO_DRAW, buildProto.DuoBaoDrawReq, { level: 1, drawCount: 1 });
    world.tally.add(player, 'dragonTreasure.points', 6100);
    world.clock.leap(DAY_MS);
  }
  world.clock.leap(Date.parse('2027-01-18T00:00+08:00') - world.clock.now());
  expect(lastThrone()).toBe(3_400_000);
  const wins = player.record.mails.filter(({ content }) => content[0].includes('第1名')).map(({ title }) => title);
  expect(wins).toEqual(expect.arrayContaining(['赛季王者组排行奖励', '岳庙祈福排行奖励', '千炮房争霸排行奖励']));
  expect(wins.filter(title => title === '龙宫夺宝排行奖励')).toHaveLength(1);
});
