import { MeshRope, Point as RopePoint } from 'pixi.js';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Drawable } from '../core/Drawable';
import type { Point } from '../core/geometry';
import { bind } from '../prefab/bind';

const JOINTS = 16;

/** A ribbon along the way that the node came. The picture's right end is at the node, its height the ribbon's width. */
export class MotionStreak extends Drawable<MeshRope> {
  spriteFrame = bind(SpriteFrame);
  /** How far back the ribbon reaches. */
  seconds = 0.3;

  private readonly joints = Array.from({ length: JOINTS }, () => new RopePoint());
  /** The trail's points in world space, the oldest first. */
  private trail: Point[] = [];
  private sinceJoint = 0;

  override onLoad(): void {
    this.showPicture(new MeshRope({ texture: this.spriteFrame.texture, points: this.joints }));
  }

  override onEnable(): void {
    this.reset();
  }

  /** Forgets the trail. Call it after a jump that is to leave no trace. */
  reset(): void {
    this.trail = this.joints.map(() => this.node.worldPosition);
  }

  override update(dt: number): void {
    const gap = this.seconds / JOINTS;
    this.trail[JOINTS - 1] = this.node.worldPosition;
    for (this.sinceJoint += dt; this.sinceJoint >= gap; this.sinceJoint -= gap) this.trail.copyWithin(0, 1);
    this.refit();
  }

  protected fit(): void {
    this.trail.forEach((place, index) => {
      const { x, y } = this.node.fromWorld(place);
      this.joints[index].set(x, -y);
    });
  }
}
