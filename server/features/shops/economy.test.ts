/*
 * Plays scripted clients against a TestServer and checks that fishing, bosses, relief, shares and
 * a week card pay neither too much nor too little, and that players are led to rooms that suit
 * their purse. A test that needs a server builds its own, so no daily count passes from one to the
 * next. The tests move time on with server.clock.advance. They make a player poor by writing to
 * his record directly, and read the outcome from his wallet, his record or the messages sent to
 * him.
 */
import { expect, it } from 'vitest';
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS, SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { CLOSEGAMECODE } from '@game/common/frame';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIALBULLETID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { STARTING_SCORE } from '../../accounts/PlayerRecord';
import { beansOf } from '../../families/goods';
import { RETURN_RATE } from '../../room/catches';
import { VETERAN } from '../../scenarios/Scenario';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { ClubRoom } from '../clubs/clubs/Clubs';
import { MULTIPLES, spoilsAt } from '../room/northSea/spoils';

const roomRecommendedTo = (peer: ScriptedPeer) =>
  peer.send(CmdCode.GAMEROOM_RECOMMEND).take(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp).h5RoomName;

it('half an hour of steady fire, with every task claimed, neither ruins a newcomer nor makes him rich', () => {
  const server = new TestServer({ director: true });
  const ann = server.guest().enterRoom();
  // Each shot moves the clock by 1000 / SHOTS_PER_SECOND ms, so the loop covers exactly 30 minutes
  // of game time, whatever the rate of fire.
  for (let shot = 1; shot <= 30 * 60 * SHOTS_PER_SECOND; shot++) {
    server.clock.advance(1000 / SHOTS_PER_SECOND);
    // The target is picked at random. In an empty sea there is no id, and the shot is spent on
    // nothing.
    ann.fire(shot).hit(shot, server.game.world.dice.pick(ann.seat.room.sea.fish)?.id);
    if (shot % 50 === 0) ann.send(CmdCode.NEWBIE2_GAME_AWARD);
    ann.heard();
  }
  // Growth is measured against the starting score, so the bounds still hold their meaning if that
  // score changes.
  expect(ann.player.wallet.score / STARTING_SCORE).toSatisfy((growth: number) => growth > 2 && growth < 8);
  expect(ann.player.level).toBeGreaterThanOrEqual(10);
}, 30_000);

it.each([
  ['the world boss', 'worldBoss', ClubRoom.WORLD_BOSS],
  ['the club’s boss', 'bossWar', ClubRoom.BOSS_WAR],
])('fighting %s is worth the shots, and no gold mine', (_, scenario, room) => {
  // `multiple` is a place in the room's list of multiples, read with at(): 0 is the first and -1
  // the last.
  const fighters = [
    { who: 'a hero, who fells him alone', multiple: -1, shots: 2600 },
    { who: 'a steady one', multiple: 0, shots: 1000 },
    { who: 'a rich one of many', multiple: -1, shots: 20 },
    { who: 'a poor one of many', multiple: 0, shots: 20 },
  ];
  const gains = fighters.map(({ who, multiple, shots }) => {
    const server = new TestServer({ scenario });
    const ann = server.guest();
    const { wallet, record } = ann.player;
    // Awards waiting in mails count too, or a prize sent by mail would look like a loss.
    const belongings = () => wallet.score + beansOf([wallet.props, ...record.mails.map(it => it.awards)].flat());
    const before = belongings();
    server.clock.advance(7000);
    const { seat } = ann.enterRoom(room);
    const { kind, sea } = seat.room;
    seat.changeMultiple(kind.multiples.at(multiple)!);
    // The fight ends early once the sea is empty, so `shots` is only the most that a fighter
    // fires.
    for (let shot = 1; shot <= shots && sea.fish.length > 0; shot++) {
      server.clock.advance(1000 / SHOTS_PER_SECOND);
      ann.fire(shot).hit(shot, sea.fish[0]?.id).heard();
    }
    // Awards that come by mail or timer within the next half hour still enter the sum.
    server.clock.advance(30 * 60_000);
    return [who, belongings() - before] as const;
  });
  // Keeps the fighters outside the range from 0 to 250,000, so that a failure prints who they are
  // and what they gained.
  expect(gains.filter(([, gain]) => gain < 0 || gain > 250_000)).toEqual([]);
});

it('an attack on a monster of the north sea wins about its price', () => {
  const [multiple] = MULTIPLES;
  const spoils = spoilsAt(multiple);
  // The weights need not add up to 1: each is divided by their total.
  const total = spoils.reduce((sum, { weight }) => sum + weight, 0);
  const mean = spoils.reduce((sum, { award, weight }) => sum + (beansOf([award]) * weight) / total, 0);
  // With one digit, the mean may differ from RETURN_RATE by less than 0.05.
  expect(mean / multiple).toBeCloseTo(RETURN_RATE, 1);
});

it('a black hole does not pay for a whole sea, whatever is claimed', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const { spawner, sea } = ann.seat.room;
  const [hole] = spawner.releaseSchool(FISHNAMETYPE.BLACKHOLE);
  const carps = spawner.release(FISHNAMETYPE.LUCKYCARP, Array(20).fill(0));
  // Fixed only after the fish are out. The test counts on this roll to make the shot at the hole a
  // catch.
  server.roll = 0;
  ann.fire(1).hit(1, hole.id);
  // All twenty carps are claimed for the hole, yet sixteen fish must be left.
  for (const { id } of carps) ann.hit(SPECIALBULLETID.blackHole, id);
  expect(sea.fish).toHaveLength(16);
});

it.each([
  ['the page is hidden', () => {}],
  [
    'the page is hidden after the first claim',
    (ann: ScriptedPeer, id: number) => ann.hit(SPECIALBULLETID.blackHole, id),
  ],
  ['the line is lost', (ann: ScriptedPeer) => ann.connection.closed()],
  ['its player leaves', ({ seat }: ScriptedPeer) => seat.room.world.rooms.leave(seat.player)],
])('a black hole takes what swims through it, though %s', (_, goAway) => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const { spawner } = ann.seat.room;
  // One hole and two carps are released. The pattern skips the first carp, and `other` is the
  // second, which only one of the cases claims.
  const [[hole], , [other]] = [FISHNAMETYPE.BLACKHOLE, FISHNAMETYPE.LUCKYCARP, FISHNAMETYPE.LUCKYCARP].map(kind =>
    spawner.release(kind, [0]),
  );
  server.clock.advance(5000);
  server.roll = 0;
  ann.fire(1).hit(1, hole.id);
  const { player } = ann;
  // Whatever happens here, the client claims no more fish, so the server has to finish the hole's
  // work alone.
  goAway(ann, other.id);
  server.clock.advance(8000);
  // Exactly two: the carp that the client claimed must not be counted again when the server takes
  // the rest.
  expect(server.game.world.tally.count(player, 'day', 'catches', { kinds: [FISHNAMETYPE.LUCKYCARP] })).toBe(2);
});

it('relief is for nobody who can live on his bank', () => {
  const taken = [STARTING_SCORE, 100].map(banked => {
    const server = new TestServer();
    const ann = server.guest().enterRoom();
    // Emptying the props leaves no beans in the purse, so only the bank differs between the two
    // runs.
    Object.assign(ann.player.record, { props: {}, bank: banked });
    ann.send(CmdCode.RELIEF_QUERY);
    server.clock.advance(60_000);
    return ann.send(CmdCode.TAKE_GOLD).player.wallet.score > 0;
  });
  expect(taken).toEqual([false, true]);
});

it.each([
  ['新手房', undefined],
  ['百炮房', '新'],
  ['万炮房', '新'],
])('relief in %s leads once a day to the room %s, past any boss, but not out of a play', (name, other) => {
  const server = new TestServer({ scenario: { ...VETERAN, vip: 0, score: 2_000_000 } });
  const ann = server.guest().enterRoom(ROOM_KINDS.find(kind => kind.name === name)?.serverId);
  // Takes the advice that has come since the last call, so each check sees only what is new.
  const advised = () =>
    ann.takeAll(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg).map(it => it.newRoomName);
  const advice = other ? [other] : [];
  function takeRelief(): void {
    Object.assign(ann.player.record, { props: {} });
    ann.send(CmdCode.RELIEF_QUERY);
    server.clock.advance(60_000);
    ann.send(CmdCode.TAKE_GOLD);
  }
  // The hold stands for a play that the player is in. Advice must wait until it is released.
  ann.seat.holds.take('instance');
  takeRelief();
  takeRelief();
  expect(advised()).toEqual([]);
  // A boss is in the room before the hold goes, which shows that a boss doesn't keep the advice
  // back.
  ann.seat.room.spawner.releaseKind(FISHNAMETYPE.OCTOPUS);
  ann.seat.holds.release('instance');
  server.clock.advance(1000);
  // Two reliefs were taken during the hold, but the advice comes once. Another relief on the same
  // day brings none.
  expect(advised()).toEqual(advice);
  takeRelief();
  expect(advised()).toEqual([]);
});

it.each([
  ['once to the room where they pay for shots', 990, ['新']],
  ['nowhere', 9, []],
])('after the last relief, a broke player is led %s with %i beans left', (_where, rest, advice) => {
  const server = new TestServer({ scenario: { ...VETERAN, vip: 0, score: 2_000_000 } });
  const ann = server.guest().enterRoom(ROOM_KINDS[2].serverId);
  const advised = () =>
    ann.takeAll(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg).map(it => it.newRoomName);
  const askWith = (beans: number) => {
    // Emptied first, so that the player has exactly `beans` and nothing of an earlier relief.
    ann.player.record.props = {};
    ann.player.wallet.give(score(beans));
    ann.send(CmdCode.RELIEF_QUERY);
  };
  // Uses up the day's reliefs, so that the queries below can't be answered with another one.
  for (let take = 0; take < 5; take++) {
    askWith(0);
    server.clock.advance(60_000);
    ann.send(CmdCode.TAKE_GOLD);
  }
  // Drops the advice that came with those reliefs, which isn't what is tested here.
  advised();
  // Asked twice, to show that the second query doesn't repeat the advice.
  askWith(rest);
  askWith(rest);
  expect(advised()).toEqual(advice);
});

it.each([
  [10_000, '新手房'],
  [100_000, '百炮房'],
  [1_000_000, '千炮房'],
  [10_000_000, '万炮房'],
])('a task in any room leads a player with %i beans to %s, where they last', (beans, name) => {
  // The player has entered no room yet, so his purse alone decides.
  const ann = new TestServer({ scenario: { ...VETERAN, score: beans } }).guest();
  expect(roomRecommendedTo(ann)).toBe(name);
});

// The last room wins over the purse as long as the beans suffice for it: 2,000,000 still lead to
// the first room, while 5000 are too few for the second.
it.each([
  [80_000, '百炮房', '百炮房'],
  [2_000_000, '新手房', '新手房'],
  [5000, '百炮房', '新手房'],
])('a player with %i beans who has last played in %s is led to %s', (beans, chosen, name) => {
  const ann = new TestServer({ scenario: { ...VETERAN, score: 2_000_000 } }).guest();
  ann.enterRoom(ROOM_KINDS.find(kind => kind.name === chosen)?.serverId).send(CLOSEGAMECODE);
  // Set after the visit, so that every case enters its room with the same 2,000,000 beans and
  // differs only in what is left.
  ann.player.record.props[PropId.SCORE] = beans;
  expect(roomRecommendedTo(ann)).toBe(name);
});

it('a player who has followed the advice to save his beans is led by his purse again, not back there', () => {
  const server = new TestServer({ scenario: { ...VETERAN, vip: 0, score: 2_000_000 } });
  const ann = server.guest().enterRoom(ROOM_KINDS[2].serverId);
  const { record, wallet } = ann.player;
  record.props = {};
  ann.send(CmdCode.RELIEF_QUERY);
  server.clock.advance(60_000);
  ann.send(CmdCode.TAKE_GOLD);
  server.clock.advance(1000);
  const [{ newRoomName }] = ann.takeAll(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg);
  expect(newRoomName).toBe('新');
  const [cheapest] = ROOM_KINDS;
  // This visit follows the advice, so it mustn't count as the player's own choice: with a million
  // beans he is led by his purse.
  ann.enterRoom(cheapest.serverId).send(CLOSEGAMECODE);
  wallet.give(score(1_000_000));
  expect(roomRecommendedTo(ann)).toBe('千炮房');
  // The same room again, but now without advice. This visit is a choice, and the recommendation
  // keeps to it.
  ann.enterRoom(cheapest.serverId).send(CLOSEGAMECODE);
  expect(roomRecommendedTo(ann)).toBe('新手房');
});

it('a share brings relief at once, but once a day, and only to the poor', () => {
  const server = new TestServer();
  const ann = server.guest().enterRoom();
  const share = () => {
    const { code, message } = ann
      .send(CmdCode.SHARE_FROM_RELIEF)
      .take(CmdCode.SHARE_FROM_RELIEF, buildProto.CodeAndMessageResp);
    return [code, message, ann.player.wallet.score];
  };
  // A refused share doesn't use up the day's only one: the next, made without beans, still pays
  // 5000.
  expect(share()).toEqual([0, '', STARTING_SCORE]);
  Object.assign(ann.player.record, { props: {} });
  expect(share()).toEqual([1, '5000', 5000]);
  Object.assign(ann.player.record, { props: {} });
  expect(share()).toEqual([0, '', 0]);
});

it('pays a week card on each of its seven days to a player who is there, with and without a login', () => {
  const server = new TestServer({ scenario: { tickets: 70 } });
  const ann = server.guest();
  const locks = () =>
    [...ann.player.wallet.props, ...ann.player.record.mails.flatMap(({ awards }) => awards)]
      .filter(({ id }) => id === PropId.LOCK)
      .reduce((sum, { count }) => sum + count, 0);
  const before = locks();
  ann.send(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq, { cid: 'DJ_11007', exchangeCount: 1 });
  // The purchase itself pays the first day's 2 locks.
  expect(locks()).toBe(before + 2);
  // Goes on for nine days, past the end of the card. Six of them pay, and the rest must not.
  for (let day = 1; day <= 9; day++) {
    server.game.world.scenarios.cue('go on a day', ann.player);
    server.clock.advance(10_000);
  }
  // Seven days at 2 locks make 14, wherever they arrived, in the wallet or by mail.
  expect(locks()).toBe(before + 14);
  // Further logins after the end mustn't send the notice of it again.
  for (let visits = 1; visits <= 2; visits++) server.guest();
  expect(ann.player.record.mails.filter(({ title }) => title.endsWith('卡到期'))).toHaveLength(1);
});
