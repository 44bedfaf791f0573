import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { type Node, Skeleton } from '@game/engine';
import { FireType } from './QianPaoConfig';

const _bossPath = '/fish/common3/boss/';
/** Higher levels show the last boss again. */
const _maxLevel = 10;
const _bossAnim = { hurt: 'hit', run: 'normal' };
const _attackAnim = { hitOne: 'hit_1', hitAll: 'hit_all2' };

/** For each holder, the boss that was asked for last: an earlier one may arrive later. */
const wanted = new WeakMap<Node, string>();

/** Puts the boss of that level into the holder, and gives its node if it is new there. */
export async function reloadBoss(keeper: ResourceKeepComponent, holder: Node, level: number): Promise<Node | null> {
  const name = String(Math.min(level, _maxLevel));
  wanted.set(holder, name);
  if (holder.child(name)) return null;
  const boss = await keeper.loadPreToNode(_bossPath + name);
  if (!holder.isValid || wanted.get(holder) !== name || holder.child(name)) {
    boss?.destroy();
    return null;
  }
  for (const child of holder.children) child.destroy();
  return boss && holder.addChild(boss);
}

export function hurtBoss(holder: Node): void {
  const boss = holder.children.at(-1)?.getComponent(Skeleton);
  boss?.setAnimation(0, _bossAnim.hurt);
  boss?.addAnimation(0, _bossAnim.run, true);
}

/** The swords show only while they strike. */
export function strike(swords: Skeleton, kind: FireType): void {
  swords.node.active = true;
  swords.setCompleteListener(() => (swords.node.active = false));
  swords.setAnimation(0, kind === FireType.one ? _attackAnim.hitOne : _attackAnim.hitAll);
}
