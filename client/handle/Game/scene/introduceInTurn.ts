import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { inTurn } from '@game/client/util/shorthands';
import { clock, type Component } from '@game/engine';
import { layers } from '../layers';

const LOOK_MS = 500;

const hasSkillRunning = () => (layers.skills()?.leftDurationNode.children.length ?? 0) > 0;

/**
 * Shows a guide that no step has called for. A player who is guided can't fire, so the guide waits for the end of his
 * skills and plays, and then for its turn among the pop-ups. Another guide may have introduced the same thing by then.
 */
export async function introduceInTurn(owner: Component, isDue: () => boolean, show: () => unknown): Promise<void> {
  while (owner.isValid && (hasSkillRunning() || GuideGlobalData.ins.bJumpModuleGuide)) await clock.sleep(LOOK_MS);
  if (owner.isValid) inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => isDue() && show(), true);
}
