import { log, type Node, type Point, type Skeleton } from '@game/engine';
import { Circle } from './Circle';
import { CIRCLE_MARKER } from './circleMarker';
import { FishBox } from './FishBox';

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
  private readonly boneList: Node[];

  constructor(
    private readonly fishNode: Node,
    private readonly skeleton: Skeleton,
    boneNames: readonly string[],
    radius: number,
  ) {
    this.boneList = findBones(skeleton, boneNames);
    this.box = new FishBox(
      fishNode.name,
      this.boneList.map(() => new Circle(0, 0, radius)),
    );
    this.box.maxDistance = {};
  }

  /** The developers' markers, if there are any, go along. */
  follow(): void {
    const markers = this.fishNode.children.filter(child => child.name === CIRCLE_MARKER);
    this.boneList.forEach((bone, i) => {
      const { x, y } = this.placeOf(bone);
      this.box.setCirclePosition(i, x, y);
      markers[i]?.setPosition(x, y);
    });
  }

  placeOf(bone: Node): Point {
    return this.skeleton.bonePosition(bone);
  }
}
