import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Game } from '.';

/** Waits for the award pop-up and closes it. Gives what it said. */
export async function closeAwards(game: Game): Promise<string[]> {
  const view = await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
  await game.step(1500);
  const texts = game.texts(view);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(1100);
  return texts;
}
