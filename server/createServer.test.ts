/*
 * Drives whole servers through fake sockets, HTTP requests and a clock that moves when a test
 * moves it. A peer's `send` delivers a command, and `heard` returns the names of the answers since
 * it was last asked, so a test can tell an immediate answer from a later one. Each case builds its
 * own server, so that warnings, faults and accounts don't carry over.
 */
import { describe, expect, it } from 'vitest';
import { MINUTE_MS } from '@game/common/days';
import { encodeFrame } from '@game/common/frame';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Fault } from './core/Faults';
import { feature } from './feature';
import { ManualClock } from './testing/ManualClock';
import { TestServer } from './testing/TestServer';

const { QUERY_USER_SCORE, ACT_NQJYZ_INFO, ACT_NQJYZ_AWARD } = CmdCode;

describe('commands that nobody declared', () => {
  it.each([
    ['a page is answered empty', ACT_NQJYZ_INFO, ['ACT_NQJYZ_INFO']],
    ['a claim is refused', ACT_NQJYZ_AWARD, ['SERVER_ERROR']],
    ['an unknown number gets nothing', 65_000, []],
  ])('%s, with one warning', (_, command, answers) => {
    const server = TestServer.bare();
    const peer = server.guest();
    expect(peer.send(command).heard()).toEqual(answers);
    // The repeat must add no warning: two sendings of 65,000 get no answer at all and still leave
    // one line in the log.
    peer.send(command);
    expect(server.warnings).toHaveLength(1);
  });

  it('leaves heartbeats unanswered and unremarked', () => {
    const server = TestServer.bare();
    expect(server.guest().send(CmdCode.SERVER_HEART).heard()).toEqual([]);
    expect(server.warnings).toEqual([]);
  });
});

describe('features', () => {
  it('cannot declare a command twice', () => {
    const rival = feature('rival', ({ onPlayer }) => onPlayer(QUERY_USER_SCORE, {}, () => {}));
    // Built-in features are set up before the extra ones, so the wallet has the command first, and
    // the error comes while the server is being created.
    expect(() => TestServer.bare({ extraFeatures: [rival] })).toThrow(
      'QUERY_USER_SCORE is declared by both "wallet" and "rival"',
    );
  });

  it('may fail in a handler or a hook without harming the session', () => {
    const broken = feature('broken', ({ onPlayer, when }) => {
      onPlayer(ACT_NQJYZ_INFO, {}, () => JSON.parse('{'));
      when('login', () => JSON.parse('{'));
    });
    const server = TestServer.bare({ extraFeatures: [broken] });
    const peer = server.guest();
    expect(peer.send(ACT_NQJYZ_INFO).refusal().cmd).toBe(ACT_NQJYZ_INFO);
    expect(peer.send(QUERY_USER_SCORE).heard()).toEqual(['QUERY_USER_SCORE']);
    // One error is the login hook's, from when the guest logged in, and the other is the
    // handler's.
    expect(server.errors).toHaveLength(2);
  });
});

it('survives damaged frames', () => {
  const server = TestServer.bare();
  const peer = server.guest();
  peer.connection.receive(new Uint8Array(3));
  // This frame is whole, but its body announces 99 bytes and holds one. So it gets as far as the
  // decoder of its command, whose failure is answered with a refusal, while the three stray bytes
  // before it get just a warning.
  peer.connection.receive(
    encodeFrame({ mainCode: 0, cmd: CmdCode.BANK_TAKE, userId: 0, body: Uint8Array.of(18, 99, 1) }),
  );
  expect(peer.send(QUERY_USER_SCORE).heard()).toEqual(['SERVER_ERROR', 'QUERY_USER_SCORE']);
  expect(server.warnings).toEqual([expect.stringContaining('3 bytes'), expect.stringContaining('BANK_TAKE')]);
});

it.each([
  ['a club’s boss', 'bossWar', 802, 'wound the club’s boss', ['圣兽之战奖励']],
  ['the world boss', 'worldBoss', 803, 'wound the world boss', ['世界BOSS奖励', '世界BOSS宝箱']],
  ['a monster of the north sea', 'northSea', 811, 'leave the north-sea monster one hit', ['北海巨妖讨伐奖励']],
])('goes on with the fight against %s after a restart, and pays for it once', (_, scenario, room, wound, letters) => {
  const before = new TestServer({ scenario });
  const { world } = before.game;
  const peer = before.guest();
  before.clock.advance(7000);
  peer.enterRoom(room);
  world.scenarios.cue(wound, peer.player, 10);
  before.game.stop();
  const clock = new ManualClock();
  // A new clock has its own start, so it is first brought to the moment when the old server
  // stopped.
  clock.advance(world.clock.now() - clock.now());
  // The copy shares no objects with the first server, as after a real save. No scenario is passed
  // on, so the fight must be picked up from the saved state.
  const saved = structuredClone({ records: [peer.player.record], sharedStates: world.sharedStates });
  const after = new TestServer({ clock, ...saved });
  clock.advance(30 * MINUTE_MS);
  const titles = after.game.world.accounts.players[0].record.mails.map(({ title }) => title);
  // The filter keeps duplicates, so a letter that came twice fails here just as a missing one
  // does.
  expect(titles.filter(title => letters.includes(title))).toEqual(letters);
});

it("takes the player from the socket's login, whatever a frame claims", () => {
  const server = TestServer.bare();
  const { id } = server.guest().player;
  const stranger = server.connect();
  // This discards the greeting sent on connecting, which would otherwise turn up in the last
  // check.
  stranger.heard();
  const body = buildProto.BankQueryReq.encode({ userID: id });
  stranger.connection.receive(encodeFrame({ mainCode: 0, cmd: CmdCode.BANK_QUERY, userId: id, body }));
  expect(stranger.heard()).toEqual([]);
});

describe('faults', () => {
  it.each<[Fault['kind'], string[], string[]]>([
    ['swallow', [], []],
    ['delay', [], ['QUERY_USER_SCORE']],
    ['refuse', ['SERVER_ERROR'], []],
    ['duplicate', ['QUERY_USER_SCORE', 'QUERY_USER_SCORE'], []],
  ])('%s strikes one request of the named account', (kind, atOnce, later) => {
    const server = TestServer.bare();
    const [victim, bystander] = [server.guest('victim'), server.guest('bystander')];
    server.game.world.faults.add({ kind, command: QUERY_USER_SCORE, account: 'victim', ms: 500 });
    expect(bystander.send(QUERY_USER_SCORE).heard()).toEqual(['QUERY_USER_SCORE']);
    expect(victim.send(QUERY_USER_SCORE).heard()).toEqual(atOnce);
    server.clock.advance(500);
    expect(victim.heard()).toEqual(later);
    // The fault was used up by the victim's first request; the bystander's earlier one neither met
    // it nor spent it.
    expect(victim.send(QUERY_USER_SCORE).heard()).toEqual(['QUERY_USER_SCORE']);
  });

  it('are ordered over HTTP by trusted callers only', () => {
    const server = TestServer.bare();
    const peer = server.guest();
    const order = { url: '/control/fault', body: '{"kind":"drop","command":"QUERY_USER_SCORE"}' };
    expect(server.game.handleHttp(order).status).toBe(403);
    // The refused order must leave no fault behind, so this request keeps its socket.
    expect(peer.send(QUERY_USER_SCORE).wasDropped).toBe(false);
    server.game.handleHttp({ ...order, trusted: true });
    expect(peer.send(QUERY_USER_SCORE).wasDropped).toBe(true);
  });

  it.each([
    ['/control/fault', '', 'must be a JSON object'],
    ['/control/fault', '[]', 'must be a JSON object'],
    ['/control/fault', '{"kind":"drop"}', 'no command'],
    ['/control/fault', '{"kind":"drop","command":"QUERY_USER_SCORE","times":"two"}', '"times" must be'],
    ['/control/account', '{}', 'no account'],
  ])('%s with the body %s is refused with a sentence', (url, body, sentence) => {
    const answer = TestServer.bare().game.handleHttp({ url, body, trusted: true });
    // The answer is JSON, in which quotes are escaped, so "times" appears there as \"times\".
    // Stringifying the sentence and cutting off its outer quotes gives the same form.
    expect([answer.status, String(answer.body)]).toEqual([
      400,
      expect.stringContaining(JSON.stringify(sentence).slice(1, -1)),
    ]);
  });

  it('maintenance cuts everybody off, is reported and bars logins', () => {
    const server = TestServer.bare();
    const peer = server.guest();
    server.game.handleHttp({ url: '/control/maintenance', trusted: true });
    expect(peer.wasDropped).toBe(true);
    expect(server.post('/index.php/Api/Maintain?').data.maintain).toBe(1);
    // Connecting still works during maintenance; it is the login that is refused.
    expect(server.connect().logIn('guest').refusal().msg).toContain('维护');
  });
});
