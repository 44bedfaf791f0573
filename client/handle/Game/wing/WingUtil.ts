import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { type Component, log, type Node, type Point, Skeleton } from '@game/engine';
import { CannonData } from '../cannon/CannonData';

/** Loads wings and poses them. A wing's prefab has the halves "left" and "right", both drawn as the right one. */
export const WingUtil = {
  async getNewWingNode(owner: ResourceKeepComponent, kind: number): Promise<Node | null> {
    const record = CannonData.instance.wingConfig[kind];
    if (record) return owner.loadPreToNode(record.path);
    log.error('No such wing', kind);
    return null;
  },

  /** The wing that the holder shows stays until the new one has loaded. */
  async getNewShowWingNodeInMall(
    owner: ResourceKeepComponent,
    kind: number,
    holder: Node,
    guard: Component,
    isLarge = false,
  ): Promise<void> {
    const name = String(kind);
    if (holder.child(name)) return;
    const wing = await WingUtil.getNewWingNode(owner, kind);
    const style = CannonData.instance.wingConfig[kind]?.mallShowConfig;
    if (!wing || !style) return;
    if (!guard.isValid || holder.child(name)) return wing.destroy();
    WingUtil.setWingMallShowStyle(wing, isLarge ? style.rightdownscale : style.scale, style.left, style.right);
    holder.destroyAllChildren();
    wing.name = name;
    holder.addChild(wing);
  },

  setWingMallShowStyle(wing: Node, scale: number, left: Point, right: Point): void {
    Object.assign(wing.child('left') ?? {}, { position: left, scaleX: -scale, scaleY: scale });
    Object.assign(wing.child('right') ?? {}, { position: right, scale });
  },

  playWingAttackAnim(wing: Node, animation: string, onDone?: () => unknown): void {
    for (const half of ['left', 'right']) {
      const skeleton = wing.child(half)?.getComponent(Skeleton);
      void skeleton?.perform(animation).then(() => half === 'left' && onDone?.());
      skeleton?.addAnimation(0, skeleton.defaultAnimation, true);
    }
  },
};
