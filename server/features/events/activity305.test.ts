import { Option } from '@game/common/data/activity305';
import { buildProto, CannonBossOption, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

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
  expect(play()).toBe(used);
});
