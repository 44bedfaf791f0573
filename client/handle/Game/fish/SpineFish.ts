import { MathUtil } from '@game/client/util/MathUtil';
import { log, type Node, type Point, Skeleton, WORLD_CENTRE } from '@game/engine';
import { BoneCircles, findBones } from './collision/BoneCircles';
import { Fish } from './Fish';

/** A fish that stands in the room's centre and swims inside its animation, its circles and lock point on bones. */
export class SpineFish extends Fish {
  collisionRadius = 0;
  focuseBoneName = '';
  /** The bones' names as a JSON array. */
  boneNames = '[]';

  private circles!: BoneCircles;
  private focuseBone?: Node;

  /** Its box has no focus circle, so a lock must not narrow it to its last. */
  override get isLocked(): boolean {
    return false;
  }

  override set isLocked(_isLocked: boolean) {}

  override onLoad(): void {
    const skeleton = this.node.component(Skeleton);
    this.circles = new BoneCircles(this.node, skeleton, this.parseBoneNames(), this.collisionRadius);
    this._fishBox = this.circles.box;
    [this.focuseBone] = findBones(skeleton, [this.focuseBoneName]);
    super.onLoad();
    if (this.follower) this.follower.enabled = false;
    this.node.position = WORLD_CENTRE;
  }

  override update(): void {
    this.circles.follow();
    const focus = this.getFishFocuseNode();
    if (focus?.active && this.focuseBone) focus.position = this.circles.placeOf(this.focuseBone);
  }

  override getPostion(): Point {
    const focus = this.getFishFocuseNode();
    return focus ? MathUtil.pointAdditionForPoint(focus.position, WORLD_CENTRE) : WORLD_CENTRE;
  }

  private parseBoneNames(): string[] {
    try {
      return JSON.parse(this.boneNames).map(String);
    } catch {
      log.error('BoneNames配置的JSON不合法!', this.boneNames);
      return [];
    }
  }
}
