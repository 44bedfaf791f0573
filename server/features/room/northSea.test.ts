/*
 * Drives the north-sea battles from a scripted client against a test server with its own clock.
 * The scenario opens the monsters' rooms, cues bring a battle to the wanted point, and the checks
 * read the notices, the ranking page and the mailed letter that follow.
 */
import { TOO_LATE } from '@game/common/data/calls';
import { MINUTE_MS } from '@game/common/days';
import { CLOSEGAMECODE } from '@game/common/frame';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';

const [KRAKEN, MONSTER_KING] = [195, 227];

/**
 * Ending a battle sends the same notice with TOO_LATE to withdraw an earlier call, so those are
 * dropped and only real invitations count.
 */
const callsTo = (peer: ScriptedPeer) =>
  peer
    .takeAll(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo)
    .filter(({ secondsLeft }) => secondsLeft !== TOO_LATE)
    .map(({ fishType }) => fishType);

it.each([true, false])('reports of the last battle what it has paid; the monster fell: %s', hasFallen => {
  const server = new TestServer({ scenario: 'northSea' });
  const { scenarios } = server.game.world;
  const ann = server.guest().enterRoom(811);
  scenarios.cue('leave the north-sea monster one hit', ann.player);
  // The cue leaves one point of blood, so any hit kills and makes her the last attacker.
  if (hasFallen) ann.fire(1).hit(1, ann.seat.room.sea.fish[0].id);
  else scenarios.cue('let the north-sea monster escape', ann.player);
  // The ranking page reports the previous battle, so a new one must open before it shows Ann's.
  scenarios.cue('call a north-sea monster', ann.player);

  const { rankList, lastKiller } = ann
    .send(CmdCode.POWER_BOSS_MAIN_PAGE)
    .take(CmdCode.POWER_BOSS_MAIN_PAGE, buildProto.PowerBossMainPage);
  expect([rankList[0].nickname, lastKiller !== null]).toEqual([ann.player.record.nickname, hasFallen]);
  const letter = ann.player.record.mails.find(({ title }) => title === '北海巨妖讨伐奖励');
  // The letter joins the place's prize with the killer's extra one, which the page lists apart.
  expect(letter?.awards).toEqual([...rankList[0].awards, ...(lastKiller?.awards ?? [])]);
});

it.each([
  ['once he has left it', 1],
  ['not at all when he is too late', 21],
])('calls a player who fights another monster %s', (_when, minutes) => {
  const server = new TestServer({ scenario: 'northSea' });
  const ann = server.guest().enterRoom(811);
  server.game.world.scenarios.cue('call a north-sea monster', ann.player, MONSTER_KING);
  const calls = () => {
    // Gives the server's timers time to run, so that a call held back until she is idle can
    // arrive.
    server.clock.advance(6000);
    return callsTo(ann);
  };
  const before = calls();
  server.clock.advance(minutes * MINUTE_MS);
  ann.send(CLOSEGAMECODE);
  expect([before, calls()]).toEqual([[], minutes === 1 ? [MONSTER_KING] : []]);
});

it.each([
  [499_999, []],
  [500_000, [KRAKEN]],
])('calls a player who carries %i beans to %j', (beans, monsters) => {
  const server = new TestServer({ scenario: 'northSea' });
  const ann = server.guest();
  ann.player.record.props[PropId.SCORE] = beans;
  // She sits in no room and is idle, so the call comes without the clock moving.
  server.game.world.scenarios.cue('call a north-sea monster', ann.player);
  expect(callsTo(ann)).toEqual(monsters);
});
