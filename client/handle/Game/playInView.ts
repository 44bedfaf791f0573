import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { VIEW_NOT_SHOWN } from '@game/client/util/views/viewStack';
import type { Award } from '@game/common/proto';
import { events } from '@game/engine';

/**
 * Opens the view of a play that the server has begun, and would pay at its deadline without a word. If the view doesn't
 * load, `forgo` ends the play, and the player is told what it has paid.
 */
export async function playInView<Data, Result>(
  view: ViewDescriptor<Data, Result>,
  data: Data,
  forgo: () => Promise<readonly Award[]>,
): Promise<Result | undefined> {
  const load = { hasFailed: false };
  events.on(VIEW_NOT_SHOWN, (_view, of, hasFailed) => (load.hasFailed ||= hasFailed && of === data), load);
  const result = await PopLayerManger.popView<unknown, Result>(view as ViewDescriptor<unknown, Result>, data);
  events.targetOff(load);
  if (load.hasFailed) GameUtil.showAward((await forgo()).filter(({ count }) => count > 0));
  return result;
}
