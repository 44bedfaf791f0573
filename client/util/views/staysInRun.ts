import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { Node } from '@game/engine';
import { endView } from './KeepTrue';

/** The dates of the run in which each view was opened. */
const runs = new WeakMap<Node, string>();

/**
 * A view belongs to one run of its event. If the next run begins at once, the server refuses nothing. So a page that is
 * told the run's dates hands them over here, and the view closes when they are another run's. Tells whether it goes on.
 */
export function staysInRun(view: Node, dates: string, overText: string): boolean {
  const first = runs.get(view) ?? dates;
  runs.set(view, first);
  if (dates === first) return true;
  void ResourceLoadUtil.openTips({ str: overText });
  endView(view);
  return false;
}
