/*
 * Tests matches, private rooms, free draws and the arena from the player's side. Scripted peers
 * send commands to a `TestServer`, and the tests then read the replies, the wallet, the mails or
 * the seats. Time passes only as a test moves the server's clock, so waits and deadlines can be
 * checked to the second. Cues put a player quickly into a rare state, such as an attempt with a
 * single bullet. `sitInMatch` and `knock` prepare the two longest openings, a seat in a match
 * about to start and a visitor at a private room's door.
 */
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS, SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { DAY_MS } from '@game/common/days';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { CLOSEGAMECODE } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { expect, it, vi } from 'vitest';
import { beansOf } from '../../families/goods';
import { prizeAt } from '../../families/rank';
import { RETURN_RATE } from '../../room/catches';
import type { ServerOptions } from '../../createServer';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { Heat } from './matches/Heat';
import { MULTIPLE, PLANS } from './matches/plans';

const GOLDEN_DRAGON = 24;

function richGuest(): ScriptedPeer {
  // Each call makes a server of its own, so two rich guests would not meet.
  const peer = new TestServer().guest();
  peer.player.wallet.give(score(10_000));
  return peer;
}

/** Logs the same player in to a new server, which has only what was saved. */
function afterRestart({ player }: ScriptedPeer): ScriptedPeer {
  // The trip through JSON leaves only what can be saved and cuts all references to the old
  // server's objects. The name has to be the one that the record was made with.
  return new TestServer({ records: [JSON.parse(JSON.stringify(player.record))] }).connect().logIn('guest');
}

/** Seats a player some seconds before his match starts. */
function sitInMatch(scenario: ServerOptions['scenario'] = {}) {
  const server = new TestServer({ scenario });
  const peer = server.guest('guest');
  peer.player.wallet.give(score(10_000));
  peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
  // After 25 seconds the match has called its players but not begun. Tests that need it running
  // advance the clock by 10 more.
  server.clock.advance(25_000);
  const { serverId } = peer.take(CmdCode.LOGINSERVER_MATCH_BEGIN, buildProto.LoginServerMatchBeginResp);
  // The room's number comes from the call to the match, and logging in alone doesn't seat the
  // player.
  peer.logInToRoom(serverId).send(CmdCode.GAME_SERVER_MATCH_SIT_DOWN);
  return { server, peer, serverId };
}

it('of equals in a match, places first the one who had the total first', () => {
  const server = new TestServer();
  const { player } = server.guest();
  const heat = new Heat(1, PLANS[0], server.game.world);
  heat.players.add(player);
  heat.addRival();
  const [{ userId }] = heat.rivals;
  heat.add(userId, 100);
  heat.add(player.id, 300);
  // The rival reaches 300 here, one step after the player did.
  heat.add(userId, 200);
  // Adding 0 leaves the total as it was, so it must not count as reaching 300 anew. If it did, the
  // player would fall behind the rival.
  heat.add(player.id, 0);
  expect(heat.placeOf(player)).toBe(1);
});

it.each(PLANS)('steady fire wins about what $name costs', plan => {
  const server = new TestServer({ director: true });
  const { world } = server.game;
  const { player, seat } = server.guest().enterRoom();
  // Plays one whole heat without a client: one chance of a catch for each shot, with the rivals
  // moving once a second. Returns the beans that the player's place wins.
  function playHeat(): number {
    const heat = new Heat(1, plan, world);
    heat.players.add(player);
    while (heat.entrants.length < plan.places) heat.addRival();
    for (let shot = 1; shot <= plan.seconds * SHOTS_PER_SECOND; shot++) {
      if (shot % SHOTS_PER_SECOND === 0) heat.playRivals([]);
      const { worth } = world.dice.pick(seat.room.sea.fish).species;
      // The chance falls as the worth rises, so a shot returns `RETURN_RATE` on average whichever
      // fish is picked. A fish worth 20 is caught a tenth as often as one worth 2, but pays ten
      // times as much.
      if (world.dice.chance(RETURN_RATE / worth)) heat.add(player.id, worth * MULTIPLE);
    }
    server.clock.advance(1000);
    return beansOf(prizeAt(heat.placeOf(player), plan.prizes));
  }
  const heats = 300;
  const won = range(1, heats).reduce(sum => sum + playHeat(), 0) / heats;
  // Shots also cost beans in a match. Of each shot's `MULTIPLE` the share `RETURN_RATE` comes back
  // on average, and the rest is lost.
  const lostByShots = (1 - RETURN_RATE) * plan.seconds * SHOTS_PER_SECOND * MULTIPLE;
  // The average prize is divided by all that a heat costs, the fee and the loss by shots. At 1 the
  // player would break even.
  const payback = won / (beansOf(plan.fee) + lostByShots);
  expect(payback).toBeGreaterThan(0.5);
  expect(payback).toBeLessThan(1.3);
});

it.each(PLANS)('$name takes its fee only from a player who has the beans that its tips name', ({ type, fee }) => {
  const peer = new TestServer().guest();
  const { wallet } = peer.player;
  const ask = (cmd: number) => peer.send(cmd, buildProto.LoginServerMatchOperationReq, { type });
  const { tips } = ask(CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL).take(
    CmdCode.LOGINSERVER_MATCH_FETCH_TYPE_DETAIL,
    buildProto.LoginServerMatchTypeDetailResp,
  );
  // The amount is read from the text that players see, so the tip and the check can't drift apart.
  // `\D*` skips whatever stands between the word and the first digit.
  const needed = Number(/携带\D*(\d+)/.exec(tips)?.[1]);
  // Gives the fee's other props in full, but leaves the player one bean short. If 2000 are needed
  // and he has 500, he gets 1499.
  wallet.give(...fee.filter(({ id }) => id !== PropId.SCORE), score(needed - wallet.score - 1));
  expect(ask(CmdCode.LOGINSERVER_MATCH_BAO_MING).refusal().msg).toContain(`${needed}`);
  // This one bean is all that separates the refusal from the success.
  wallet.give(score(1));
  expect(ask(CmdCode.LOGINSERVER_MATCH_BAO_MING).heard()).not.toContain('SERVER_ERROR');
});

it('plays friends who enrol one after the other in the same match', () => {
  const server = new TestServer();
  const calls = ['first', 'second'].map(name => {
    const peer = server.guest(name);
    peer.player.wallet.give(score(10_000));
    peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
    // The first player has waited 15 seconds when the second enrols, which is still before the
    // match calls its players. The second wait brings both past that point.
    server.clock.advance(15_000);
    return peer;
  });
  const rooms = calls.map(peer => peer.enterRoom(502).seat.room);
  // `toBe` compares identity, so both must sit in the very same room and not merely in rooms of
  // the same kind.
  expect(rooms[0]).toBe(rooms[1]);
});

it('mails back, once, the fee of a match that a restart has ended', () => {
  const peer = richGuest();
  peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
  const refunds = ({ player }: ScriptedPeer) => player.record.mails.flatMap(({ awards }) => awards);
  // A new login on the running server must bring no refund, as the match still exists there.
  expect(refunds(peer.logIn('guest'))).toEqual([]);
  // Two restarts follow each other. The first mails the fee of 2000, and the second must not mail
  // it again from the saved record.
  expect(refunds(afterRestart(afterRestart(peer)))).toEqual([score(2000)]);
});

it('keeps a private room over a restart, unless it was dissolved', () => {
  // Asks the server about the owner's room. A `flag` of false means that the room still stands,
  // and true that it is gone.
  const door = (owner: ScriptedPeer) =>
    owner.send(CmdCode.PRIVATE_ROOM_TIME_IS_END).take(CmdCode.PRIVATE_ROOM_TIME_IS_END, buildProto.PrivTimeEndResp);
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE };
  const peer = richGuest().send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { serverId } = door(peer);

  const owner = afterRestart(peer);
  expect(door(owner)).toMatchObject({ flag: false, serverId });
  // The room is dissolved before the second restart, so this shows that its end is saved as well.
  expect(door(afterRestart(owner.send(CmdCode.DISSOLBE_PRIVATE_ROOM))).flag).toBe(true);
});

it('gives a private room the guests, the experience and the tasks of the hall’s room with its multiples', () => {
  // The second of the hall's rooms is the one whose multiples match the private room's range of
  // 100 to 1000.
  const [, hundreds] = ROOM_KINDS;
  const peer = richGuest();
  const roomRuleItem = { cannon: '100,1000', timeLength: 10, itemid: PropId.SCORE };
  peer.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { roomNumber } = peer.take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  const { seat, player } = peer.enterRoom(roomNumber).fire(1);
  const { kind, sea, world } = seat.room;
  // Guests are sent at once instead of waiting for their time, so the sea must hold fish right
  // after.
  world.rooms.guests.sendNext(seat.room);
  expect(sea.fish).not.toEqual([]);
  expect(kind).toMatchObject({ multiples: hundreds.multiples, expRate: hundreds.expRate });
  // The shot was fired in the private room, but it has to be tallied under the number of the
  // hall's room, or tasks tied to that room would miss it.
  expect(world.tally.count(player, 'day', 'shots', { rooms: [hundreds.serverId] })).toBe(1);
  expect(world.rooms.hallRoomFor(player)).toBe(hundreds);
});

it.each([
  ['was down', (line: ScriptedPeer) => line.connection.closed()],
  ['had died without a word', () => {}],
  [
    'was cut by the news itself',
    ({ inbox, connection }: ScriptedPeer) =>
      vi.spyOn(inbox, 'push').mockImplementation(({ cmd }) => {
        // The line closes while the final score is being delivered, so the loss falls in the
        // middle of the match's own closing steps. The other messages are swallowed.
        if (cmd === CmdCode.GAME_SERVER_MATCH_OVER_SCORE) connection.closed();
        return 0;
      }),
  ],
])('pays the prize of a match to whose line %s at its end, tells him by mail, and seats him nowhere', (_how, fail) => {
  const { server, peer, serverId } = sitInMatch();
  const { player } = peer;
  server.clock.advance(10_000);
  // Fixing the roll takes luck out of the hit, so that the dragon is caught and the player has a
  // score to win with.
  server.roll = 0;
  const [dragon] = peer.seat.room.spawner.release(GOLDEN_DRAGON, [0]);
  peer.fire(1).hit(1, dragon.id);

  // The balance is read after the catch, so what it gains from here on is the prize.
  const before = player.wallet.score;
  server.game.world.scenarios.cue('shorten the match', player, 1);
  fail(peer);
  // The match has one second left, so five seconds carry it past its end.
  server.clock.advance(5000);
  expect(player.wallet.score).toBeGreaterThan(before);
  const back = server.connect().logIn('guest').logInToRoom(serverId);
  // The mail holds no awards because the beans went straight to the wallet. Awards here would pay
  // the prize twice.
  expect(player.record.mails).toMatchObject([
    { awards: [], content: expect.arrayContaining([expect.stringMatching('第1名：幸运豆x')]) },
  ]);
  // The match's room refuses the player when he comes back, and no seat is left over for him.
  expect([back.refusal().msg, server.game.world.rooms.seatOf(player)]).toEqual(['比赛尚未开始或已经结束', undefined]);
});

it('lets a player whom an octopus brings free draws fight on, and keeps them for him in 百炮房', () => {
  const { server, peer } = sitInMatch();
  server.clock.advance(10_000);
  server.roll = 0;
  // The octopus is caught inside the match, where a draw would interrupt the fight.
  const [octopus] = peer.seat.room.spawner.release(FISHNAMETYPE.OCTOPUS, [0]);
  peer.fire(1).hit(1, octopus.id);
  // The draw's message gets ten seconds to appear, so its absence is no matter of timing.
  server.clock.advance(10_000);
  expect(peer.heard()).not.toContain('DUO_BAO_OCTOPUS_DEAD');
  peer.send(CmdCode.DUO_BAO_FREE_COUNT_INFO);
  const { roomFreeCountInfos } = peer.take(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp);
  // The five free draws are kept under the room type 100, though they were won in a match.
  expect(roomFreeCountInfos).toMatchObject([{ roomType: '100', level: 1, freeCount: 5 }]);
});

// The two rows lie on either side of the limit: 20,000 beans are enough, and 19,999 are one too
// few.
it.each([
  [20_000, '首次免费', true],
  [19_999, '携带20000幸运豆', false],
])('invites a player with %i beans to the arena as its door does: %s', (beans, terms, isInvited) => {
  const peer = new TestServer({ scenario: 'arena' }).guest();
  // Taking the surplus sets the balance to exactly `beans`, whatever the scenario gave.
  peer.player.wallet.take(score(peer.player.wallet.score - beans));
  const { consume } = peer
    .send(CmdCode.LOGIN_ARENA_QUERY_BOARD)
    .take(CmdCode.LOGIN_ARENA_QUERY_BOARD, buildProto.LoginServerArenaQueryBoardResp);
  // Signs that are neither letters nor digits are dropped, so the comparison rests on the wording
  // and the number.
  expect(consume.replaceAll(/[^\p{L}\p{N}]/gu, '')).toBe(terms);
  expect(peer.enterRoom().heard().includes('ARENA_LOGO_DISPLAY')).toBe(isInvited);
});

it('invites no player to the arena who fights in a match, or has yet to end an attempt there', () => {
  const { server, peer } = sitInMatch('arena');
  const waiting = server.guest('other').send(CmdCode.LOGIN_ARENA_SIGN);
  // After a day's leap the count of attempts is 0 again. The attempt that still waits is then what
  // keeps the invitation away.
  server.game.world.clock.leap(DAY_MS);
  expect([peer, waiting.enterRoom()].map(it => it.heard().includes('ARENA_LOGO_DISPLAY'))).toEqual([false, false]);
});

// The first two rows differ by one bean: with 10,000 the draws wait in the room of type 100, with
// 9999 in that of type 10. Draws from a private room stay there however poor the player is.
it.each([
  ['in 百炮房', '100', 10_000, '100'],
  ['in 新手房, which asks for nothing, as long as he is poor', '100', 9999, '10'],
  ['in a private room, where they are from', '40000', 9999, '40000'],
])('has the dragon palace’s free draws ready %s', (_where, wonIn, beans, roomType) => {
  const peer = new TestServer({ scenario: 'dragonTreasure' }).guest();
  const hunt = peer.player.record.states.dragonTreasure.value as { free: Record<string, object> };
  // Files the scenario's draws under the key being tested. The old entry is read before the object
  // is replaced.
  hunt.free = { [wonIn]: hunt.free[100] };
  peer.player.wallet.take(score(peer.player.wallet.score - beans));
  peer.send(CmdCode.DUO_BAO_FREE_COUNT_INFO);
  const { roomFreeCountInfos } = peer.take(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp);
  expect(roomFreeCountInfos).toMatchObject([{ roomType, level: 1, freeCount: 23 }]);
});

it('keeps lucky bags, which open over the sea, away from a player who fights in a match', () => {
  const { server, peer } = sitInMatch();
  const hearsOfBag = (fisher: ScriptedPeer) => {
    server.game.world.scenarios.cue('send the system’s lucky bag', fisher.player);
    return fisher.heard().includes('GAME_SERVER_RED_PACK_INFO');
  };
  // The second fisher sits in an ordinary room and does hear of his bag, which proves that the cue
  // works and that the match is what holds the first one back.
  expect([peer, server.guest('other').enterRoom()].map(hearsOfBag)).toEqual([false, true]);
});

it('counts what a skill catches at the match’s own multiple, and only while the match runs', () => {
  const { server, peer } = sitInMatch();
  const { seat, player } = peer;
  const totalAfterSkill = () => {
    // The right carries a multiple of 10,000, which differs from the match's own so that the
    // totals show which of the two was used.
    const right = seat.rights.grant({ bulletIds: [-117], seconds: 1, budget: 200, multiple: 10_000 });
    return right.claim(seat.room.spawner.release(GOLDEN_DRAGON, [0]))?.reply.fishwinscore;
  };
  // The first catch comes before the start and must add nothing.
  const totals = [totalAfterSkill()];
  server.clock.advance(10_000);
  totals.push(totalAfterSkill());
  // Zero seconds end the match at once, so the third catch comes too late and the total stays at
  // 12,000.
  server.game.world.scenarios.cue('shorten the match', player, 0);
  totals.push(totalAfterSkill());
  expect(totals).toEqual([0, 12_000, 12_000]);
});

it('writes to a player whose match has come and gone without him', () => {
  const server = new TestServer();
  const peer = server.guest('guest');
  peer.player.wallet.give(score(10_000));
  peer.send(CmdCode.LOGINSERVER_MATCH_BAO_MING, buildProto.LoginServerMatchOperationReq, { type: 1 });
  // Ten minutes cover the call, the match and its end, while the player stays out of the room.
  server.clock.advance(600_000);
  // The whole list is compared, so a second mail would fail the test too.
  expect(peer.player.record.mails.map(({ content }) => content)).toEqual([
    [expect.stringMatching(/^您报名的.+已经结束。$/), '本场没有得分，不计名次'],
  ]);
});

/**
 * Opens a private room and lets a visitor knock. The owner's answer is still outstanding when this
 * returns.
 */
function knock() {
  const server = new TestServer();
  const [owner, visitor] = ['owner', 'visitor'].map(name => server.guest(name));
  owner.player.wallet.give(score(10_000));
  const roomRuleItem = { cannon: '10,100', timeLength: 10, itemid: PropId.SCORE };
  owner.send(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamReq, { roomRuleItem });
  const { roomNumber } = owner.take(CmdCode.PRIVATE_ROOM_CREATEORUPDATE, buildProto.PrivCreateTeamResp);
  // Each call sends a new request, so it knocks again and doesn't just read the state.
  const mayKnock = () =>
    visitor
      .send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber })
      .take(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivApplyJoinRoomResp).flag;
  expect(mayKnock()).toBe(true);
  return { server, owner, visitor, roomNumber, mayKnock, inviteduid: visitor.player.id };
}

it('lets a visitor knock again a minute after he was refused', () => {
  const { server, owner, mayKnock, inviteduid } = knock();
  owner.send(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, { flag: false, inviteduid });
  // The refusal takes effect at once: a new knock within the minute is turned down.
  expect(mayKnock()).toBe(false);
  server.clock.advance(60_000);
  expect(mayKnock()).toBe(true);
});

it('keeps the owner’s chair, and the other one for a guest who has been let in and is on his way', () => {
  const { server, owner, visitor, roomNumber } = knock();
  const second = server.guest('second');
  const letIn = ({ player }: ScriptedPeer) => {
    const consent = { flag: true, inviteduid: player.id };
    owner.send(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, consent);
  };
  const knockAgain = () => second.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
  knockAgain();
  // The visitor is let in first and takes the only free chair before he has arrived. The consent
  // for the second guest must then fail.
  for (const peer of [visitor, second]) letIn(peer);
  expect(owner.refusal().msg).toContain('只有两个座位');
  // The guest who was let in too late learns that the room is full, while the owner gets the
  // reason as a refusal.
  expect(second.take(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp).message).toContain('房间已满');
  // Coming and leaving again uses up the visitor's claim on the chair, so the second guest can now
  // be let in.
  visitor.enterRoom(roomNumber).send(CLOSEGAMECODE);
  knockAgain();
  letIn(second);
  second.enterRoom(roomNumber);
  const DEAR_ROOM = 104;
  // The visitor sits down in another room, so he is out of the way while the owner looks for the
  // second guest.
  visitor.logInToRoom(DEAR_ROOM);
  // The second guest entered while the owner was away, and the owner's chair was still free for
  // him.
  expect(owner.enterRoom(roomNumber).seat.opposite?.player).toBe(second.player);
  for (const peer of [owner, second]) peer.send(CLOSEGAMECODE);
  // The visitor needs no new consent, as both chairs are empty and he was let in before.
  visitor.enterRoom(roomNumber);
  owner.logInToRoom(DEAR_ROOM);
  // Even after a stay in another room the owner gets his own chair back, opposite the visitor.
  expect(owner.enterRoom(roomNumber).seat.opposite?.player).toBe(visitor.player);
});

it('answers a knock and an invitation for a player who keeps silent', () => {
  const { server, owner, visitor, roomNumber, inviteduid } = knock();
  server.clock.advance(80_000);
  // Eighty seconds of silence count as a refusal of the knock.
  expect(visitor.take(CmdCode.SEND_APPLY_INFO_RESP, buildProto.PrivApplyInfoResp).isAgree).toBe(false);
  owner.enterRoom(roomNumber);
  // Reading the messages here clears them, so the checks below see only what arrives later.
  owner.send(CmdCode.INVITE_PLAYER_JOIN_TEAM, buildProto.PrivInvitePlayerJoinReq, { inviteduid }).heard();
  // The answer is due after exactly 80 seconds: at 79 there must be none, and one second later it
  // must be there.
  server.clock.advance(79_000);
  expect(owner.heard()).not.toContain('LOGIN_SERVER_CHAT_RECEIVE');
  server.clock.advance(1000);
  expect(owner.heard()).toContain('LOGIN_SERVER_CHAT_RECEIVE');
});

it('tells a visitor who waits for an answer that the room is gone', () => {
  const { owner, visitor } = knock();
  owner.send(CmdCode.DISSOLBE_PRIVATE_ROOM);
  // The visitor is told without asking, though his knock was never answered.
  expect(visitor.take(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp).message).toContain('已关闭');
});

it('calls a guest back who has lost his seat, and gives the owner’s chair to nobody else', () => {
  const { server, owner, visitor, roomNumber, inviteduid } = knock();
  owner.send(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, { flag: true, inviteduid });
  owner.enterRoom(roomNumber);
  // The line breaks without a farewell, so the guest loses his seat but not his welcome.
  visitor.enterRoom(roomNumber).connection.closed();
  // Asking for a recommended room is what brings the call back, with the owner's name and the
  // room's number.
  const back = server.guest('visitor').send(CmdCode.GAMEROOM_RECOMMEND);
  expect(back.take(CmdCode.INVITE_PLAYER_JOIN_TEAM_RESP, buildProto.PrivInviteJoinInfoResp)).toMatchObject({
    nickname: owner.player.record.nickname,
    roomNumber,
  });
  back.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber });
  // The knock is accepted, though the owner hasn't been asked a second time.
  expect(back.take(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivApplyJoinRoomResp).flag).toBe(true);
  back.send(CmdCode.REFUSE_INVITE, buildProto.PrivRefuseInviteReq, { roomNumber, flag: true });
  // The guest gets in and finds the owner opposite, so answering the call hasn't cost him his
  // welcome.
  expect(back.enterRoom(roomNumber).seat.opposite?.player).toBe(owner.player);
  // A guest who didn't answer another invitation would lose his welcome, so there is none.
  owner.send(CmdCode.INVITE_PLAYER_JOIN_TEAM, buildProto.PrivInvitePlayerJoinReq, { inviteduid });
  expect(owner.refusal().msg).toBe('无法邀请该玩家');
});

it('lets a made-up host say yes to one visitor only', () => {
  const server = new TestServer();
  const visitors = ['first', 'second'].map(name => server.guest(name));
  for (const peer of visitors)
    peer.send(CmdCode.JOIN_PRIVATE_ROOM, buildProto.PrivJoinTeamInfoReq, { roomNumber: 888_888 }).heard();
  // Ten seconds are enough for the made-up host to answer.
  server.clock.advance(10_000);
  // Only the first visitor gets an answer. The second hears nothing at all, not even a refusal.
  expect(visitors.map(peer => peer.heard().includes('SEND_APPLY_INFO_RESP'))).toEqual([true, false]);
});

it('leaves a visitor in his seat who no longer waits for the owner’s answer', () => {
  const { owner, visitor, inviteduid } = knock();
  // The visitor takes a seat elsewhere while his knock is open. His messages are read off, so the
  // empty list below means that nothing new came.
  visitor.enterRoom().heard();
  owner.send(CmdCode.AGREE_OR_REFUSE_JOIN_TEAM, buildProto.PrivAgreeJoinReq, { flag: true, inviteduid });
  // The owner learns that the visitor has gone, and the visitor isn't disturbed in his seat.
  expect([owner.refusal().msg, visitor.heard()]).toEqual(['对方已离开', []]);
});

it('gives an arena attempt that ends after midnight the bonus of the day on which it began', () => {
  const server = new TestServer({ scenario: 'arena' });
  const peer = server.guest('guest');
  const { scenarios, clock } = server.game.world;
  // Plays an attempt to its end: it scores, is cut to one bullet, fires that and leaves. Leaving
  // with no bullets is what brings the report.
  const endAttempt = (bulletId: number) => {
    const { serverId } = peer.take(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp);
    peer.enterRoom(serverId);
    scenarios.cue('score 500 arena points', peer.player);
    scenarios.cue('leave few arena bullets', peer.player, 1);
    peer.fire(bulletId).send(CLOSEGAMECODE);
    return peer.take(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport).inoutadd;
  };
  peer.send(CmdCode.LOGIN_ARENA_SIGN);
  const bonuses = [endAttempt(1)];
  peer.send(CmdCode.LOGIN_ARENA_SIGN);
  // The second attempt is begun before midnight and ended after it. It has to keep the one earlier
  // attempt that it was given at sign-up.
  clock.leap(DAY_MS);
  bonuses.push(endAttempt(2));
  // The first attempt had none before it and gets 0 percent, the second had one and gets 3.
  expect(bonuses).toEqual([0, 3]);
  const board = peer
    .send(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK)
    .take(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, buildProto.LoginServerArenaRank);
  // Nobody signed up today, so the counter stands at 0. The board still shows 1, because today's
  // best score must come from some attempt.
  expect(board.count).toBe(1);
  const { weekprize } = peer
    .send(CmdCode.LOGIN_ARENA_QUERY_BOARD)
    .take(CmdCode.LOGIN_ARENA_QUERY_BOARD, buildProto.LoginServerArenaQueryBoardResp);
  // The week's 12 rivals have at least 3000 points each, far more than these attempts bring, so
  // the player comes 13th.
  expect(JSON.parse(weekprize)).toMatchObject({ 我的名次: expect.stringMatching(/^第13名（\d+分）$/) });
});

it('pays an arena attempt by the board of the day of its last bullet, though its player leaves after midnight', () => {
  const server = new TestServer({ scenario: 'arena' });
  const { world } = server.game;
  const peer = server.guest('guest');
  const { serverId } = peer
    .send(CmdCode.LOGIN_ARENA_SIGN)
    .take(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp);
  peer.enterRoom(serverId);
  // Ten cues make 5000 points, well above the 2900 of the day's best rival, so the first place is
  // certain.
  for (let part = 0; part < 10; part++) world.scenarios.cue('score 500 arena points', peer.player);
  world.scenarios.cue('leave few arena bullets', peer.player, 1);
  // The last bullet is gone, but the player keeps his seat, so the attempt isn't finished yet.
  peer.fire(1);
  world.scenarios.cue('end the day', peer.player);
  // The result is dropped, as the call is made for its effect: the day's end has to be dealt with
  // before the mails are looked at.
  world.today();
  expect(world.post.boxOf(peer.player).map(({ title }) => title)).toContain('竞技场日榜排行奖励');
  // The report that was stored at the day's end is delivered now. Its rank of 1 comes from the
  // board of the day that is over.
  const { rank } = peer.send(CLOSEGAMECODE).take(CmdCode.LOGIN_ARENA_REPORT, buildProto.LoginServerArenaReport);
  expect(rank).toBe(1);
  const today = peer
    .send(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK)
    .take(CmdCode.LOGIN_SERVER_ARENA_DAY_RANK, buildProto.LoginServerArenaRank);
  // The score must not be entered again on the new day, so today's best is still 0.
  expect(today.highestScore).toBe(0);
});

it('ends an arena attempt with its last bullet, though a lost line has swallowed the hit of another', () => {
  const server = new TestServer({ scenario: 'arena' });
  const peer = server.guest('guest');
  const { serverId } = peer
    .send(CmdCode.LOGIN_ARENA_SIGN)
    .take(CmdCode.LOGIN_ARENA_SIGN, buildProto.LoginServerArenaSignUpResp);
  peer.enterRoom(serverId);
  server.game.world.scenarios.cue('leave few arena bullets', peer.player, 2);
  // The first of the two bullets is fired, and the line breaks before any hit is reported.
  peer.fire(1).connection.closed();

  const back = server.connect().logIn('guest').send(CmdCode.GAMEROOM_RECOMMEND);
  // This is asked in the hall, whose list of rooms doesn't hold the arena.
  expect(back.take(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp).h5RoomName).toBe('万炮房');
  back.enterRoom(serverId).fire(2).send(CLOSEGAMECODE);
  // An attempt ends only at exactly 0 bullets, so the report proves that the first shot stayed
  // spent.
  expect(back.heard()).toContain('LOGIN_ARENA_REPORT');
});
