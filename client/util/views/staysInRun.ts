import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { Node } from '@game/engine';
import { endView } from './KeepTrue';

/** The dates of the run in which each view was opened. */
const runs = new WeakMap<Node, string>();

/**
 * A view belongs to one run of its event. Where the next begins at once nothing is refused, so whoever is told the run's
 * dates hands them over: once they are another's, the view closes as at any end. Tells whether it goes on.
 */
export function staysInRun(view: Node, dates: string, overText: string): boolean {
  const first = runs.get(view) ?? dates;
  runs.set(view, first);
  if (dates === first) return true;
  void ResourceLoadUtil.openTips({ str: overText });
  endView(view);
  return false;
}
