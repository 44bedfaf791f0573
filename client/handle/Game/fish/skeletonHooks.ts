import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events, type Node, Skeleton } from '@game/engine';

/** The ship always falls back into its sailing animation. */
function keepSailing(node: Node): void {
  const skeleton = node.getComponent(Skeleton);
  skeleton?.setCompleteListener(() => skeleton.setAnimation(0, skeleton.defaultAnimation));
}

/** The fight with the world boss begins when his entrance has played. */
function announceFirstRun(node: Node): void {
  const skeleton = node.child('fish91')?.getComponent(Skeleton);
  skeleton?.setCompleteListener(() => {
    skeleton.setCompleteListener(null);
    skeleton.setAnimation(0, 'fish91run', true);
    events.emit(ConstantVals.WORLD_BOSS_CHANGE_STATUS, WORLD_BOSS_STATUS.RUN);
    events.emit(ConstantVals.WORLD_BOSS_CIRCLE_VISIBLE, 255);
  });
}

/** What some kinds do with their skeleton when they start. */
export const SKELETON_HOOKS: Readonly<Record<number, ((node: Node) => void) | undefined>> = {
  [FISHNAMETYPE.PIRATESSHIP]: keepSailing,
  [FISHNAMETYPE.POSEIDON]: announceFirstRun,
};
