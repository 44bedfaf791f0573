/*
 * Plays the trials through a test server, with the messages a client would send. The tests check
 * that the fish asked for are plentiful enough, that time and shots in a private boss instance
 * leave the limits alone, and that a trial is refused when its room would refuse the player.
 */
import { Option } from '@game/common/data/activity305';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('asks for no more fish than half of those that swim by in its shortest time', () => {
  const server = new TestServer({ scenario: '305', director: true });
  const peer = server.guest().enterRoom();
  const { baseTaskList } = peer
    .send(CmdCode.REFINE_TREASURE_ACTIVITY_INFO)
    .take(CmdCode.REFINE_TREASURE_ACTIVITY_INFO, buildProto.RefineTreasurePageInfoResp);
  // Collects ids by kind, so a fish that stays in view for many seconds counts once.
  const seen = new Map<number, Set<number>>();
  // 300 seconds are the 5 minutes of the tightest time limit.
  for (let second = 0; second < 300; second++) {
    server.clock.advance(1000);
    for (const { id, species } of peer.seat.room.sea.fishInCommon)
      seen.set(species.kind, (seen.get(species.kind) ?? new Set()).add(id));
  }
  // A kind that never swam by counts as 0, which fails the test.
  for (const { fishType, catchFishCountLimit } of baseTaskList)
    expect(catchFishCountLimit).toBeLessThan((seen.get(fishType)?.size ?? 0) / 2);
});

// The second way limits shots, and `play` fires 3. The third limits minutes, and the 61 seconds of
// `play` make 1.
it.each([
  ['shots', 2, 3],
  ['minutes', 3, 1],
])('counts no %s in a private boss instance towards the limit of a trial', (_, taskItemId, used) => {
  const server = new TestServer({ scenario: '305' });
  const peer = server.guest().enterRoom();
  const choice = { optType: Option.ACCEPT, taskId: 1, taskItemId };
  peer.send(CmdCode.REFINE_TREASURE_USER_OPT, buildProto.RefineTreasureOptReq, choice);
  const play = () => {
    for (const bullet of [1, 2, 3]) peer.fire(bullet);
    server.clock.advance(61_000);
    peer.send(CmdCode.REFINE_TREASURE_GET_TASK_DETAIL, buildProto.RefineTreasureGetTaskItemsOrOngoingTaskReq, {
      taskId: 1,
    });
    return peer.take(CmdCode.REFINE_TREASURE_ONGOING_TASK, buildProto.RefineTreasureGetOngoingTaskResp).currentVal;
  };
  expect(play()).toBe(used);
  server.game.world.scenarios.cue('offer the boss instance', peer.player);
  peer.send(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt: CannonBossOption.ENTER });
  expect(peer.seat.instance).toBeDefined();
  // The same shots and minutes again, this time inside the instance, must leave the value where it
  // was.
  expect(play()).toBe(used);
});

it('sends nobody to a room that would turn him away', () => {
  const peer = new TestServer({ scenario: { activities: [305], level: 30, score: 9999 } }).guest();
  const accept = (taskId: number) =>
    peer.send(CmdCode.REFINE_TREASURE_USER_OPT, buildProto.RefineTreasureOptReq, {
      optType: Option.ACCEPT,
      taskId,
      taskItemId: 1,
    });
  // The refused trial must not remain as a running order, or the next line couldn't accept another
  // one.
  expect(accept(2).refusal().msg).toContain('进入百炮房需要携带');
  expect(accept(1).take(CmdCode.REFINE_TREASURE_USER_OPT, buildProto.RefineTreasureOptResp).taskId).toBe(1);
});
