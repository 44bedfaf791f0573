/*
 * Tests the fourth season through the messages a client sends: the king road with its heroes,
 * fights and rank, the shop with a daily list, and the donation for merit. Most tests start a
 * fresh server in a named scenario and read its answers or refusals. Two of them check the balance
 * over long play, one by feeding a player average drops for two weeks and the other by really
 * firing a thousand shots.
 */
import { OWN_HEROES, RosterOption } from '@game/common/data/kingRoad';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { Dice } from '../../core/Dice';
import { SEASON_ROOMS } from '../../families/season';
import { fight } from './kingRoad/army';
import { enemiesOf, LEVELS, placeOf } from './kingRoad/levels';
import { armyOf, veterans } from './kingRoad/roster';
import { dropsPerShot } from '../../testing/dropsPerShot';
import { TestServer } from '../../testing/TestServer';

/**
 * Starts a server with one guest. The station helper puts a hero in a place, and leaving out
 * params sends the request without a place.
 */
const start = (scenario: string) => {
  const server = new TestServer({ scenario });
  const ann = server.guest();
  const station = (body: { heroId: number; params?: number }) =>
    ann.send(CmdCode.SEASON_KING_ROAD_OPT, buildProto.SeasonKingRoadOpt, { opt: 1, ...body });
  const listPage = () => {
    ann.send(CmdCode.SEASON_KING_ROAD_LIST_PAGE, buildProto.SeasonKingRoadListReq, {});
    return ann.take(CmdCode.SEASON_KING_ROAD_LIST_PAGE, buildProto.SeasonKingRoadListPage);
  };
  // The place of each hero, in the order of the hero list. 0 stands for a hero who is idle.
  const formation = () => listPage().heros.map(({ pos }) => pos);
  return { ann, station, listPage, formation, server, world: server.game.world };
};

// The same heroes pass an early level and fail a late one, and stronger heroes pass the late one,
// so both the road and the levels of heroes have to matter.
it.each([
  [3, 27, true],
  [3, 45, false],
  [10, 45, true],
])('lets heroes of level %i at level %i of the road win: %s', (heroes, level, wins) => {
  // The seed makes the twenty fights come out the same on every run.
  const dice = Dice.seeded('road');
  const army = armyOf(veterans(heroes));
  const outcomes = Array.from({ length: 20 }, () => fight(dice, army, enemiesOf(level - 1)).success);
  // Counts the fights that end as expected, so the middle row counts defeats. At least 16 of 20
  // must agree, which leaves room for a few lucky rolls.
  expect(outcomes.filter(won => won === wins).length).toBeGreaterThan(15);
});

it('moves heroes between the places, and offers the idle one for a free place', () => {
  const { ann, station, listPage, formation } = start('kingRoad');
  // Without a place the order is refused, and the formation below shows that it changed nothing.
  station({ heroId: 1 });
  expect(ann.refusal().msg).toBe('请选择阵位');
  // Hero 1 takes place 2 and hero 2 ends up in place 1, so the two swap. Sending hero 3 to 0 then
  // leaves place 3 free.
  station({ heroId: 1, params: 2 });
  station({ heroId: 3, params: 0 });
  expect(formation()).toEqual([2, 1, 0, 4, 5]);
  // With place 3 empty, the page suggests the only hero who is idle.
  expect(listPage().selectId).toBe(3);
  // This order names no hero and no place, yet hero 3 returns to the place that was free.
  ann.send(CmdCode.SEASON_KING_ROAD_OPT, buildProto.SeasonKingRoadOpt, { opt: 3 });
  expect(formation()).toEqual([2, 1, 3, 4, 5]);
});

it('names a first player for as many levels of the road as the best on the rank has passed', () => {
  const { ann, world } = start('kingRoadStart');
  ann.send(CmdCode.SEASON_KING_ROAD_RANK_PAGE);
  const [best] = ann.take(CmdCode.SEASON_KING_ROAD_RANK_PAGE, buildProto.ActRankPage).rankList;
  // Moves the player to the level and reads who passed it first. The text compared here is what
  // the page shows when nobody has.
  const isTaken = (level: number) => {
    world.scenarios.cue('march to a level of the king road', ann.player, level);
    ann.send(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE);
    const page = ann.take(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE, buildProto.SeasonKingRoadChallengePageRes);
    return page.levelInfo?.firstPassName !== '虚位以待';
  };
  // Counts the levels with a first player and turns the count into a chapter and a step. If 20
  // levels are taken, the best player must stand exactly where level 20 lies.
  const { chapter, step } = placeOf(range(1, LEVELS).filter(isTaken).length);
  // The rank packs both numbers into one: chapter 3, step 4 is 304.
  expect(best.points).toBe(100 * chapter + step);
});

it('ends the road after its last level', () => {
  const { ann, world } = start('kingRoad');
  // One past the end is where a player stands who has passed everything.
  world.scenarios.cue('march to a level of the king road', ann.player, LEVELS + 1);
  ann.send(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE);
  const page = ann.take(CmdCode.SEASON_KING_ROAD_CHALLENGE_PAGE, buildProto.SeasonKingRoadChallengePageRes);
  // The page still has to show a chapter and five enemies there, although the challenge itself is
  // refused.
  expect([page.chapter, page.levelInfo?.enemy.length]).toEqual(['7_1', 5]);
  ann.send(CmdCode.SEASON_KING_ROAD_CHALLENGE);
  expect(ann.refusal().msg).toBe('已通关全部关卡');
});

it('sells only what is on the day’s list, each item once', () => {
  const { ann, world } = start('freePick');
  ann.send(CmdCode.SEASON_ZXHL_MAIN_PAGE);
  const { giftItems } = ann.take(CmdCode.SEASON_ZXHL_MAIN_PAGE, buildProto.SeasonZxhlMainPageResp);
  const [first, second, third, ...rest] = giftItems.map(({ id }) => id);
  const { tickets } = ann.player.wallet;
  const buy = (type: number, ...choose: number[]) =>
    ann.send(CmdCode.SEASON_ZXHL_BUY, buildProto.SeasonZxlbBuy, { type, choose });
  // A pack of type 1 takes two different items from the list. These try a double, an id that isn't
  // listed, one item too few and one too many.
  for (const choice of [[first, first], [first, 99], [first], [first, second, third]]) {
    buy(1, ...choice);
    // Reads the refusal after each try, so every single choice has to be turned down.
    ann.refusal();
  }
  buy(1, first, second);
  // Two items that are still unsold, but a second pack of type 1.
  buy(1, third, rest[0]);
  ann.refusal();
  // The larger pack fails too, as it contains the first item, which was bought above.
  buy(2, first, third, rest[0], rest[1]);
  ann.refusal();
  // Only one purchase went through: 60 tickets are gone and one pack is counted, so the refused
  // ones cost nothing.
  expect([ann.player.wallet.tickets, world.tally.count(ann.player, 'day', 'packs')]).toEqual([tickets - 60, 1]);
});

/**
 * Two hours are 7200 seconds, times the shots in each.
 */
const SHOTS_A_DAY = 2 * 60 * 60 * SHOTS_PER_SECOND;

it('keeps a player who fires for two hours a day on the king road for two weeks', () => {
  const { ann, world } = start('season4');
  const { seat, player } = ann.enterRoom(SEASON_ROOMS[0].serverId);
  const { wallet } = player;
  // A single fish stands for all that the player would hit.
  const [fish] = seat.room.spawner.release(1, [0]);
  // Takes the average drops of a shot and scales them to a day, rounded to whole props. This
  // replaces firing all the shots and keeps luck in the drops out of the result.
  const drops = world.drops.declared
    .flatMap(drop => dropsPerShot(drop, fish, seat))
    .map(({ id, count }) => ({ id, count: Math.round(count * SHOTS_A_DAY) }));
  const order = (opt: number, heroId = 0) =>
    ann.send(CmdCode.SEASON_KING_ROAD_OPT, buildProto.SeasonKingRoadOpt, { opt, heroId });
  for (let day = 1; day <= 14; day++) {
    wallet.give(...drops);
    // Reads the count once and sends that many draws, so the loop ends even if a draw is refused.
    for (let left = wallet.count(props.SUMMONS.id); left > 0; left--)
      ann.send(CmdCode.SEASON_KING_ROAD_DRAW, buildProto.SeasonKingRoadDrawReq, { type: 1 });
    order(RosterOption.FILL);
    // Asks for up to nine raises per hero each day, whether or not the player can afford them.
    // Refusals are not looked at here.
    for (const hero of OWN_HEROES) for (let level = 1; level < 10; level++) order(RosterOption.RAISE, hero);
    for (let left = wallet.count(props.PROVISIONS.id); left > 0; left--) ann.send(CmdCode.SEASON_KING_ROAD_CHALLENGE);
  }
  ann.heard();
  ann.send(CmdCode.SEASON_KING_ROAD_QUERY_CHAPTER);
  const { chapter } = ann.take(CmdCode.SEASON_KING_ROAD_QUERY_CHAPTER, buildProto.SeasonQueryChapterResp);
  // The first character is the chapter. After two weeks the player should be far along, but not
  // yet in chapter 7, which comes after the last level.
  expect(['5', '6']).toContain(chapter[0]);
});

it('pays less for merit than the cheapest fire for it costs', () => {
  const { ann, world, server } = start('season4');
  const { seat, player } = ann.enterRoom(SEASON_ROOMS[0].serverId);
  const shots = 1000;
  for (let shot = 1; shot <= shots; shot++) {
    // The clock moves by the time between two shots, so that the player fires at the normal rate
    // and no faster.
    server.clock.advance(1000 / SHOTS_PER_SECOND);
    const { sea, spawner } = seat.room;
    // Hits the first fish in the sea, or releases one when the sea is empty, so that every shot
    // has a target.
    ann.fire(shot).hit(shot, (sea.fish[0] ?? spawner.release(1, [0])[0]).id);
  }
  const merit = world.tally.count(player, 'day', 'catches');
  // Read after the firing, so that only the donation's reward is measured and not the score won or
  // spent on shots.
  const before = player.wallet.score;
  ann.send(CmdCode.SEASON_ZHSG_DONATION, buildProto.SeasonZhsgDonationReq, { camp: 3, score: merit });
  // The reward as a share of the stake. At a multiple of 100, the thousand shots cost 100,000, and
  // a reward of 20,000 would give 0.2. At 1 or more, firing for merit would pay for itself.
  const payback = (player.wallet.score - before) / (shots * seat.multiple);
  expect(payback).toBeGreaterThan(0);
  expect(payback).toBeLessThan(1);
});
