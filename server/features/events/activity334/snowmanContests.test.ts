/*
 * Plays the snowman contest between scripted clients on a test server, checking messages, wallets
 * and mail. Most tests start from challenged(), in which ann has asked and neither player has
 * answered yet; they then accept, refuse, feed or move the clock. The helpers send one message and
 * mostly return the peer, so calls can be nested. Time passes only when a test advances the
 * server's clock.
 */
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity334';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { merged } from '../../../families/awards';
import type { ScriptedPeer } from '../../../testing/ScriptedPeer';
import { TestServer } from '../../../testing/TestServer';

const [ACCEPT, REFUSE] = [1, 2];

/** Two players who each have a snowman, and a challenge of the first to the second. */
function challenged() {
  // Each player starts with 100 snowballs, and the first feeding costs 5, so both hold 95 when the
  // challenge goes out.
  const server = new TestServer({ scenario: { activities: [334], props: [{ id: props.SNOWBALL.id, count: 100 }] } });
  const [ann, bob] = ['ann', 'bob'].map(name => feed(server.guest(name)));
  ann.send(CmdCode.BING_XUE_PK_REQ);
  return { server, ann, bob };
}

const feed = (peer: ScriptedPeer, times = 1) =>
  peer.send(CmdCode.BING_XUE_FEED, buildProto.BingXueBattleFeedReq, { times });
const answer = (peer: ScriptedPeer, accept: number) =>
  peer.send(CmdCode.BING_XUE_PK_BEGIN, buildProto.BingXueBattleBeginReq, { accept });
const page = (peer: ScriptedPeer) =>
  peer.send(CmdCode.BING_XUE_BATTLE_PAGE).take(CmdCode.BING_XUE_BATTLE_PAGE, buildProto.BingXueBattlePageResp);
const outcome = (peer: ScriptedPeer) => peer.take(CmdCode.BING_XUE_PK_END, buildProto.BingXueBattlePkEndResp);
const snowballs = ({ player }: ScriptedPeer) => player.wallet.count(props.SNOWBALL.id);

it('sets two players against each other, and pays the one who has fed more, whichever looks first', () => {
  const { server, ann, bob } = challenged();
  const invitations = [ann, bob].map(peer => peer.take(CmdCode.BING_XUE_PK_REQ, buildProto.BingXueBattlePkResp));
  expect(invitations.map(({ abUser, hisName }) => [abUser, hisName])).toEqual([
    [1, bob.player.record.nickname],
    [2, ann.player.record.nickname],
  ]);
  answer(bob, ACCEPT);
  // One acceptance doesn't start the contest: it needs both, so no time is running yet.
  expect(page(bob).pkSeconds).toBe(0);
  // The client sends its answer again when the line has lost the reply.
  expect(answer(answer(ann, ACCEPT), ACCEPT).heard()).not.toContain('SERVER_ERROR');
  // This page reaches bob without his asking, because ann's acceptance was the second one.
  expect(bob.take(CmdCode.BING_XUE_BATTLE_PAGE, buildProto.BingXueBattlePageResp).pkSeconds).toBe(3600);
  feed(feed(ann));
  feed(bob);
  // The meals eaten before the contest are left out: ann has fed three times in all, but 2 are
  // counted.
  expect(page(bob)).toMatchObject({ pkSeconds: 3600, myPkFeeds: 1, hisPkFeeds: 2 });

  // Read after the last meal, so any difference later is the prize alone.
  const before = [ann, bob].map(snowballs);
  server.clock.advance(3_600_000);
  // The loser looks first and then again after the winner. Neither the order nor the second look
  // may change who is paid, or pay twice.
  for (const peer of [bob, ann, bob]) page(peer);
  expect([outcome(ann).winSnowBall, outcome(bob).winSnowBall]).toEqual([60, 0]);
  expect([ann, bob].map(snowballs)).toEqual([before[0] + 60, before[1]]);
  expect(answer(ann, ACCEPT).refusal().msg).toBe('该挑战已失效');
});

it('feeds a grown snowman while a contest counts its meals, and only then', () => {
  const { ann, bob } = challenged();
  // The way to the top takes 596 meals, one of them already eaten, so 5095 snowballs are plenty.
  // The refusal that follows therefore comes from the level and not from an empty wallet.
  ann.player.wallet.give({ id: props.SNOWBALL.id, count: 5000 });
  expect(page(feed(ann, Times.ALL)).snowManLevel).toBe(40);
  expect(feed(ann).refusal().msg).toBe('雪人已满级');
  for (const peer of [ann, bob]) answer(peer, ACCEPT);
  // feedTimes stays at 0 because a meal at the top level counts for the contest but not towards
  // another level.
  expect(page(feed(ann))).toMatchObject({ snowManLevel: 40, feedTimes: 0, myPkFeeds: 1 });
});

it('mails the prize of a contest that the event’s end cuts short', () => {
  const { server, ann, bob } = challenged();
  answer(bob, ACCEPT);
  answer(ann, ACCEPT);
  feed(ann);
  server.game.world.scenarios.cue('end the event', ann.player);
  server.game.world.today();
  const mailed = ({ player }: ScriptedPeer) =>
    merged(player.record.mails.flatMap(({ awards }) => awards)).find(({ id }) => id === props.SNOWBALL.id)?.count ?? 0;
  // Comparing the two mailboxes takes out whatever both players are mailed alike, which leaves the
  // prize of 60 for ann's one meal against none.
  expect(mailed(ann) - mailed(bob)).toBe(60);
});

it('lets the challenger win when the other refuses, or keeps silent', () => {
  for (const isSilent of [false, true]) {
    const { server, ann, bob } = challenged();
    const before = snowballs(ann);
    answer(ann, ACCEPT);
    // The question is shown for a minute, and an answer of its last second may still be on its way.
    if (isSilent) server.clock.advance(60_000);
    // Checked after a full minute of silence, or before bob has refused. In the silent case the
    // win comes within the next 5 seconds, 65 in all.
    expect(ann.heard()).not.toContain('BING_XUE_PK_SURRENDER');
    if (isSilent) server.clock.advance(5000);
    else answer(bob, REFUSE);
    expect(ann.heard()).toContain('BING_XUE_PK_SURRENDER');
    expect(snowballs(ann)).toBe(before + 60);
    expect(page(bob).pkSeconds, 'he may still challenge others').toBe(0);
    expect(answer(bob, ACCEPT).refusal().msg).toBe('该挑战已失效');
  }
});

it('drops a challenge that the challenger takes back', () => {
  const { ann, bob } = challenged();
  answer(ann, REFUSE);
  // Bob's late acceptance must be refused, and neither player may be left in a running contest.
  expect(answer(bob, ACCEPT).refusal().msg).toBe('该挑战已失效');
  expect([page(ann).pkSeconds, page(bob).pkSeconds]).toEqual([0, 0]);
});

it.each<[string, (ann: ScriptedPeer, server: TestServer) => unknown]>([
  ['takes it back', ann => answer(ann, REFUSE)],
  ['keeps silent', (_ann, server) => server.clock.advance(65_000)],
  ['asks again', ann => ann.send(CmdCode.BING_XUE_PK_REQ)],
])('tells a player who has accepted a challenge that its challenger %s', (_how, callOff) => {
  const { server, ann, bob } = challenged();
  answer(bob, ACCEPT).heard();
  callOff(ann, server);
  // Bob alone gets the notice, since he had accepted and was waiting; ann caused the end herself.
  expect([ann, bob].map(peer => peer.heard().includes('LOGINSERVER_PUBLIC_SYSMESG'))).toEqual([false, true]);
});

it('drops a challenge when the challenger asks again, and pays him once', () => {
  const { ann, bob } = challenged();
  answer(ann, ACCEPT);
  const before = snowballs(ann);
  ann.send(CmdCode.BING_XUE_PK_REQ);
  // Asking again has ended the challenge that ann accepted, so bob's refusal of it must not bring
  // her the prize.
  expect(answer(bob, REFUSE).refusal().msg).toBe('该挑战已失效');
  expect([snowballs(ann) - before, page(bob).pkSeconds]).toEqual([0, 0]);
});

it('lets a player see how his snowman has grown before a stranger challenges him', () => {
  const server = new TestServer({ scenario: { activities: [334], props: [{ id: props.SNOWBALL.id, count: 300 }] } });
  const ann = server.guest();
  server.roll = 0;
  const isChallenged = () => ann.heard().includes('BING_XUE_PK_REQ');
  feed(ann, 0);
  server.clock.advance(6000);
  ann.player.wallet.give({ id: props.SNOWBALL.id, count: 5 });
  feed(ann);
  server.clock.advance(6000);
  // Twelve seconds have passed since the first feeding but just six since the latest, and no
  // challenge has come. Six more seconds bring it, so the wait starts again with a meal.
  expect(isChallenged()).toBe(false);
  server.clock.advance(6000);
  expect(isChallenged()).toBe(true);
});

it('lights the snowman’s dot when a contest has ended, until its player has looked', () => {
  const { server, ann, bob } = challenged();
  // The wallets are emptied because the dot also lights when a player can afford a meal. With no
  // snowballs left, it can come from the contest alone.
  for (const peer of [ann, bob])
    answer(peer, ACCEPT).player.wallet.take({ id: props.SNOWBALL.id, count: snowballs(peer) });
  const dotAfter = (ms: number) => {
    server.clock.advance(ms);
    const { rpList } = ann
      .send(CmdCode.BING_XUE_MAIN_PAGE)
      .take(CmdCode.BING_XUE_MAIN_PAGE, buildProto.BingXueMainPageResp);
    // The snowman's flag is the second in the list that the main page sends.
    return rpList[1];
  };
  const dots = [dotAfter(0), dotAfter(3_600_000)];
  // Opening the page settles the contest and tells ann its outcome, which puts the dot out.
  page(ann);
  expect([...dots, dotAfter(0)]).toEqual([0, 1, 0]);
});
