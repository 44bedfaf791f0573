import { isInRoom } from '@game/common/fish/curve';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { bind, type Node, Skeleton } from '@game/engine';
import { BoneCircles, findBones } from './collision/BoneCircles';
import { Fish } from './Fish';

/** A fish whose body moves inside its animation: its circles ride on bones, its lock point on one that is in sight. */
export class FishSpineCollisions1 extends Fish {
  ske = bind(Skeleton);
  bones: string[] = [];
  /** Candidates for the lock point, in order of preference. */
  reticleBones: string[] = [];

  /** The circles follow the bones; a species' death turns that off. */
  protected _isCollect = false;
  protected focuseNode: Node | null = null;
  private circles!: BoneCircles;
  private reticles: Node[] = [];

  override onLoad(): void {
    this.circles = new BoneCircles(this.node, this.ske, this.bones, ConstantVals.BulletRadius[this.fishType]);
    this._fishBox = this.circles.box;
    this.reticles = findBones(this.ske, this.reticleBones);
    this.focuseNode = this.getFishFocuseNode();
    this._isCollect = true;
    super.onLoad();
  }

  override update(): void {
    if (!this._isCollect) return;
    const { node, circles, focuseNode } = this;
    circles.follow();
    if (!focuseNode?.active) return;
    // These figures are drawn facing left and shown mirrored.
    const place = this.reticles
      .map(bone => circles.placeOf(bone))
      .find(({ x, y }) => isInRoom({ x: node.x - x, y: node.y + y }));
    this._inScreen = place !== undefined;
    if (place) focuseNode.position = place;
  }
}
