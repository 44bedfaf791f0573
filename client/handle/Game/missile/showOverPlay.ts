import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';

/** Opens a view that neither darkens the room nor takes its touches. */
export function showOverPlay<Data>(view: ViewDescriptor<Data>, data: NoInfer<Data>): void {
  void PopLayerManger.popView<unknown, unknown>(view, data, null, 0, true);
}
