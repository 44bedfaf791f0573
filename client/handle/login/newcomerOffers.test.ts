import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto } from '@game/common/proto';
import { startInHall } from '@game/tests/harness/startInHall';
import { it } from 'vitest';

it('opens the newcomers’ packs at level 6 and their welfare at level 7', async () => {
  const game = await startInHall({ scenario: { level: 5, age: 1, activities: [450, 451] } });
  await game.enterRoom();
  await game.step(2000);
  GameUtil.globalDataInfo._newPlayerGuideVersionResp = buildProto.Newbie3GuideStatus.create({ useType: 2 });
  await game.cue('level up');
  await game.until('451Main');
  await game.tap('close');
  await game.cue('level up');
  await game.until('act450MainView');
});
