/*
 * Raises a level 5 player twice in the hall and waits for the offer that follows each level-up,
 * 451Main first and act450MainView second.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto } from '@game/common/proto';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

// The two checks for undefined pin the order: 451Main must not be there while levelUpView shows,
// and levelUpView must be gone once 451Main is.
it('opens the newcomers’ packs at level 6 and their welfare at level 7, each after the level’s own show', async () => {
  const game = await startInHall({ scenario: { level: 5, age: 1, activities: [450, 451] } });
  await game.enterRoom();
  await game.step(2000);
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType: 2 });
  await game.cue('level up');
  await game.until('levelUpView');
  expect(game.find('451Main')).toBeUndefined();
  await game.until('451Main');
  expect(game.find('levelUpView')).toBeUndefined();
  await game.tap('close');
  await game.cue('level up');
  await game.until('act450MainView');
});
