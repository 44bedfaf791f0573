import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { type Node, Skeleton } from '@game/engine';
import { FireType } from './QianPaoConfig';

const BOSS_PATH = '/fish/common3/boss/';
/** Higher levels show the last boss again. */
const LAST_BOSS = 10;
const STRIKES = { [FireType.one]: 'hit_1', [FireType.all]: 'hit_all2' };

/** For each holder, the boss that was asked for last: an earlier one may arrive later. */
const wanted = new WeakMap<Node, string>();

/** Puts the boss of that level into the holder, and gives its node if it is new there. */
export async function showBoss(keeper: ResourceKeepComponent, holder: Node, level: number): Promise<Node | null> {
  const name = String(Math.min(level, LAST_BOSS));
  wanted.set(holder, name);
  if (holder.child(name)) return null;
  const boss = await keeper.loadPreToNode(BOSS_PATH + name);
  if (!holder.isValid || wanted.get(holder) !== name || holder.child(name)) {
    boss?.destroy();
    return null;
  }
  for (const child of holder.children) child.destroy();
  return boss && holder.addChild(boss);
}

export function hurtBoss(holder: Node): void {
  const boss = holder.children.at(-1)?.getComponent(Skeleton);
  boss?.setAnimation(0, 'hit');
  boss?.addAnimation(0, 'normal', true);
}

/** The swords show only while they strike. */
export function strike(swords: Skeleton, kind: FireType): void {
  swords.node.active = true;
  swords.setCompleteListener(() => (swords.node.active = false));
  swords.setAnimation(0, STRIKES[kind]);
}
