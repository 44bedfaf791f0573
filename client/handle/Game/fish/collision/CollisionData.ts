export enum FishCollisionType {
  Default = 1,
  YuHuangDaDi = 2,
}

/** A bullet hits the fish whose type shares a bit with its own. */
export enum BulletCollisionType {
  HitAll = -1,
  Default = 1,
  HouYiGong = 3,
}

/** The type that each chair's next bullets get. It outlasts the room. */
export class BulletCollisionData {
  static readonly currentTypes = [BulletCollisionType.Default, BulletCollisionType.Default];

  static getCurrentType(chairId: number): BulletCollisionType {
    return BulletCollisionData.currentTypes[chairId];
  }

  static setCurrentType(chairId: number, type: BulletCollisionType): void {
    BulletCollisionData.currentTypes[chairId] = type;
  }

  static setToDefault(chairId: number): void {
    BulletCollisionData.setCurrentType(chairId, BulletCollisionType.Default);
  }
}
