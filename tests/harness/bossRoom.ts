import type { Fish } from '@game/client/handle/Game/fish/Fish';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Game } from '.';
import { expectSettled } from './expectSettled';
import { hallIsReady, startInHall } from './startInHall';

/** Follows the start alert of a boss's scenario into its room, and waits until he can be fought. */
export async function joinFight(scenario: 'bossWar' | 'worldBoss'): Promise<{ game: Game; boss: Fish }> {
  const game = await startInHall({ scenario });
  await game.until('进入战场', 10_000);
  await game.step(500);
  await game.tap('进入战场');
  const boss = await game.until(() => GameUtil.getFishByType(scenario === 'bossWar' ? 86 : 91));
  await game.step(3000);
  return { game, boss: boss as Fish };
}

/** Closes the end list, which leads to the hall with all awards owned. */
export async function leaveFight(game: Game): Promise<void> {
  await game.until('战斗结算', 10_000);
  await game.step(500);
  await game.tap('close');
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await hallIsReady(game);
  await expectSettled(game);
}
