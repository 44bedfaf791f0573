import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Game } from '.';

/** Waits for the award pop-up and closes it, page by page. Gives what it said. */
export async function closeAwards(game: Game): Promise<string[]> {
  const awards = () => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER);
  const texts: string[] = [];
  for (let page = await game.until(awards); page; page = awards()!) {
    await game.step(1500);
    texts.push(...game.texts(page));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1100);
  }
  return texts;
}
