/*
 * Tests how the room's side play and the newbie task share one corner, and when the entrance
 * appears at all. roomWithPlay sets up a room whose play is allowed, lets a test change the
 * settings, and then moves past the delayed set-up.
 */
import { RoomPlayEvent } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { GuideKind } from '@game/common/data/guides';
import { ClaimResult, NO_TASK } from '@game/common/data/roomTasks';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, WORLD_CENTRE } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameButtonLayer } from '../GameButtonLayer';

/** The play is set up two seconds after the room, so there is time to arrange it. */
async function roomWithPlay(arrange?: () => unknown) {
  const { game } = await startRoom();
  GameUtil._gameRoomName = '百';
  GameUtil.kvMap.set('feature_playerRankList', '1');
  // Runs after the defaults, so a test can override them, and before the set-up reads them.
  arrange?.();
  // Recording begins before the set-up, so its own change of form is counted, too.
  const forms = [RoomPlayEvent.ToSml, RoomPlayEvent.ToBig].map(event => game.heard(event));
  await game.step(2200);
  return { game, layer: game.get(GameButtonLayer), forms: () => forms.map(({ length }) => length) };
}

it('shows the task first, and changes places with it at each switch, also while the task counts', async () => {
  const { game, layer, forms } = await roomWithPlay();
  const places = [layer.gameTaskNode.x];
  for (let switches = 0; switches < 2; switches++) {
    layer.clickSwitchRoomPlayAndNewPlayerTask();
    await game.step(100);
    await game.tap(WORLD_CENTRE);
    await game.step(600);
    places.push(layer.gameTaskNode.x);
  }
  expect(places).toEqual([layer.taskStartPosNode.x, -2000, layer.taskStartPosNode.x]);
  // Small at the set-up, big after the first switch and small again after the second: twice small,
  // once big.
  expect(forms()).toEqual([2, 1]);
});

it.each([GuideKind.mainList, GuideKind.itemList])(
  'has the corner to itself after the last task, guide %i',
  async useType => {
    const { game, layer } = await roomWithPlay(() => {
      GameUtil.globalDataInfo._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType });
    });
    expect(layer.roomPlay.isShown).toBe(false);
    // NO_TASK as the next task ends the list, which leaves the play alone in the corner.
    const claimed = { errCode: ClaimResult.granted, taskId: 1010, nextTaskId: NO_TASK };
    await game.push(CmdCode.NEWBIE2_GAME_AWARD, buildProto.GameTask2AwardResp, claimed);
    await game.step(1200);
    expect(layer.roomPlay.isShown).toBe(true);
  },
);

it('waits for the end of the new-player guide', async () => {
  const { game } = await roomWithPlay(() => (GameUtil.globalDataInfo.bNewPlayerGuide = true));
  expect(game.find('entrance')).toBeUndefined();
  events.emit(ConstantVals.NEWPLAYERGUIDEOVER);
  await game.until('entrance');
});

// Only the number 0 switches a room off; the text "0" isn't equal to it in the strict comparison
// of entrancePathOf.
it.each([
  ['{"百":0}', false],
  ['{"百":"0"}', true],
])('with the setting %s the entrance shows: %s', async (setting, isShown) => {
  const { game } = await roomWithPlay(() => GameUtil.kvMap.set('NEWROOMGAMES', setting));
  expect(game.find('entrance') !== undefined).toBe(isShown);
});
