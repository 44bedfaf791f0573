import { log, type Node, type Point, type Skeleton } from '@game/engine';
import { Circle } from './collision/Circle';
import { FishBox } from './collision/FishBox';
import { CIRCLE_MARKER } from './fishMarks';

/** The bones of those names. One that the skeleton lacks is logged and left out. */
export function findBones(skeleton: Skeleton, names: readonly string[]): Node[] {
  return names.flatMap(name => {
    const bone = skeleton.findBone(name);
    if (!bone) log.error(`No bone "${name}" in ${skeleton.node.toString()}`);
    return bone ?? [];
  });
}

/** One fish's own box, with a circle riding on each of some bones. */
export class BoneCircles {
  readonly box: FishBox;
  private readonly bones: Node[];

  constructor(
    private readonly fishNode: Node,
    private readonly skeleton: Skeleton,
    boneNames: readonly string[],
    radius: number,
  ) {
    this.bones = findBones(skeleton, boneNames);
    this.box = new FishBox(
      fishNode.name,
      this.bones.map(() => new Circle(0, 0, radius)),
    );
    this.box.maxDistance = {};
  }

  /** The developers' markers, if there are any, go along. */
  follow(): void {
    const markers = this.fishNode.children.filter(child => child.name === CIRCLE_MARKER);
    this.bones.forEach((bone, i) => {
      const { x, y } = this.placeOf(bone);
      this.box.setCirclePosition(i, x, y);
      markers[i]?.setPosition(x, y);
    });
  }

  placeOf(bone: Node): Point {
    return this.skeleton.bonePosition(bone);
  }
}
