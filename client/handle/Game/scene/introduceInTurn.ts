import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { inTurn } from '@game/client/util/shorthands';
import { clock, type Component } from '@game/engine';
import { layers } from '../layers';

const LOOK_MS = 500;

const hasSkillRunning = () => (layers.skills()?.leftDurationNode.children.length ?? 0) > 0;

/**
 * For a guide that nobody has called for. Whoever is guided can't fire, so it waits for the end of the player's skills and
 * plays, and then for its turn among the pop-ups. Another may have introduced the same thing by then.
 */
export async function introduceInTurn(owner: Component, isDue: () => boolean, show: () => unknown): Promise<void> {
  while (owner.isValid && (hasSkillRunning() || GuideGlobalData.ins.bJumpModuleGuide)) await clock.sleep(LOOK_MS);
  if (owner.isValid) inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => isDue() && show(), true);
}
