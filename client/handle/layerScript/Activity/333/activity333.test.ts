/*
 * Plays the fishing master page from a finished first task to the room of an unfinished one. The
 * test checks the rules view on the way, then claims, and last follows the button that leads into
 * the game scene.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

it('pays for the fish that were caught, and leads to the room of those that were not', async () => {
  const game = await startInHall({ scenario: '333' });
  await game.cue('catch the fishing master’s first fish');
  await game.open(ViewConstantVals.ACTIVITY, { type: 333 });
  // This progress text shows that the cue's catch has reached the page before anything is pressed.
  await game.until('20/20');
  await game.tap('help');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.RULE) !== null);
  PopLayerManger.closeView(ViewConstantVals.RULE);
  await game.step(600);

  // A function, not a stored node, so that each press finds whichever row stands first at that
  // moment. The first press claims task 1, and the second leads to a room.
  const firstButton = () => game.get('list/view/content').children[0].get('task/taskBtn');
  await game.tap(firstButton());
  await closeAwards(game);
  expect(
    game.sent(CmdCode.FISHING_MASTER_RECV_REWARD, buildProto.FishingMasterRecvAwardReq).map(({ taskId }) => taskId),
  ).toEqual([1]);
  await game.tap(firstButton());
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  await expectSettled(game);
});
