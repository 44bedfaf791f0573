/*
 * Turns a wing kind into a node through its record in CannonData, with the owner component doing
 * the loading. The mall path hands its pose over as a setup step, while posing and the attack
 * animation also work on a wing node that a caller already holds.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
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

  async getNewShowWingNodeInMall(
    owner: ResourceKeepComponent,
    kind: number,
    holder: Node,
    _guard: Component,
    isLarge = false,
  ): Promise<void> {
    const record = CannonData.instance.wingConfig[kind];
    // A kind without a record or without mall settings shows nothing, and no error is logged here.
    if (!record?.mallShowConfig) return;
    const { scale, rightdownscale, left, right } = record.mallShowConfig;
    const setup = (wing: Node) => WingUtil.setWingMallShowStyle(wing, isLarge ? rightdownscale : scale, left, right);
    await showIn(owner, holder, record.path, { name: String(kind), setup });
  },

  setWingMallShowStyle(wing: Node, scale: number, left: Point, right: Point): void {
    // The negative scaleX mirrors the drawing. If a half is missing, the values land on a
    // throwaway object.
    Object.assign(wing.child('left') ?? {}, { position: left, scaleX: -scale, scaleY: scale });
    Object.assign(wing.child('right') ?? {}, { position: right, scale });
  },

  playWingAttackAnim(wing: Node, animation: string, onDone?: () => unknown): void {
    for (const half of ['left', 'right']) {
      const skeleton = wing.child(half)?.getComponent(Skeleton);
      // Only the left half reports, so onDone does not run twice for one attack.
      void skeleton?.perform(animation).then(() => half === 'left' && onDone?.());
      // Queued on track 0 behind the attack, so the half goes back to looping its default
      // animation.
      skeleton?.addAnimation(0, skeleton.defaultAnimation, true);
    }
  },
};
