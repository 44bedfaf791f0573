import { PauseFishRunType } from '@game/client/util/constants/enums';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, distance, ease, events, Node, type Point } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';
import { WingUtil } from '../WingUtil';
import { WingSkillAssistBulletItem } from './WingSkillAssistBulletItem';
import { baseOf, WingShow } from './WingShow';

const _bridStartPos = { x: 1386, y: 640 };
const _bridSpeed = 1200;
const _bulletSpeed = 1200;
const BIRD_HEIGHT = 80;
const LAUNCH_DELAY = 0.15;
/** Where the right bullet starts beside the seat; the left one mirrors it. */
const _bulletOffset = { x: 150, y: 50 };
/** The points that bend the bullets' courses. */
const _rightBezirPos = { x: 1386, y: 640 };
const _leftBezirPos = { x: 0, y: 640 };

const launchPoint = (chairId: number, side: 1 | -1): Point => ({
  x: baseOf(chairId).x + side * _bulletOffset.x,
  y: baseOf(chairId).y + _bulletOffset.y,
});

/** A bird dives at the fish that an assist bullet has hit, and holds it for two curved bullets. Then the hit is reported. */
export class WingSkillAssistBulletView extends WingShow {
  p_roseFishNode = bind(Node);

  private readonly _rosePoll = this.poolOf('wingAssistSkill', 10);
  private readonly _bulletPoll = this.poolOf('wingAssistBullet', 10);

  override onLoad(): void {
    events.on(WingCommonConfig.notifyWingAssistBulletPlay, this.notifyWingAssistBulletPlay, this);
  }

  /** The bullet is paid for, so its hit is reported also when the show can't be loaded. */
  async notifyWingAssistBulletPlay(chair: number | undefined, fish: Fish, bulletId: number): Promise<void> {
    const chairId = chair ?? GameUtil.userInfo.chairId;
    const { fishId } = fish;
    const isThere = () => this.isValid && fish.isStill(fishId);
    if ((await this.init()) && isThere()) await this.getBridNode(bird => this.run(bird, chairId, fish, isThere));
    if (!isThere()) return;
    layers.fish()?.pushCatch(bulletId, [fish], chairId);
    fish.operationFishMove(false, PauseFishRunType.WING);
  }

  private async run(bird: Node, chairId: number, fish: Fish, isThere: () => boolean): Promise<void> {
    const seen = fish.getPostion();
    this.sound('bird');
    await bird.perform(
      act.moveTo(distance(_bridStartPos, seen) / _bridSpeed, { x: seen.x, y: seen.y + BIRD_HEIGHT }, ease.rateOut(3)),
    );
    if (!isThere()) return;
    fish.operationFishMove(true, PauseFishRunType.WING);
    const wing = layers.cannons()?.getWingNode(chairId);
    if (wing) WingUtil.playWingAttackAnim(wing, 'skill');

    await this.wait(LAUNCH_DELAY);
    if (!isThere()) return;
    const [right, left] = [launchPoint(chairId, 1), launchPoint(chairId, -1)];
    this.getBulletNode(fish.getPostion(), _rightBezirPos, right);
    this.getBulletNode(fish.getPostion(), _leftBezirPos, left);
    await this.wait(distance(right, seen) / _bulletSpeed);
  }

  /** Lends a bird to `play`. */
  private getBridNode(play: (bird: Node) => Promise<void>): Promise<void> {
    return this._rosePoll.stage(this.p_roseFishNode, _bridStartPos, play);
  }

  /** Launches a bullet. */
  private getBulletNode(target: Point, control: Point, from: Point): void {
    void this._bulletPoll.stage(this.p_roseFishNode, from, bullet => {
      const item = bullet.component(WingSkillAssistBulletItem);
      item.setPos(target, from);
      return item.fly(distance(from, target) / _bulletSpeed, control);
    });
  }
}
