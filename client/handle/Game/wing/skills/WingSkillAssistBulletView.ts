import { PauseFishRunType } from '@game/client/util/constants/enums';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, distance, ease, events, Node, type Point } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';
import { WingUtil } from '../WingUtil';
import { WingSkillAssistBulletItem } from './WingSkillAssistBulletItem';
import { baseOf, WingShow } from './WingShow';

const SPEED = 1200;
const _bridStartPos = { x: 1386, y: 640 };
const BIRD_HEIGHT = 80;
const LAUNCH_DELAY = 0.15;
/** Where each bullet starts beside the seat, and the point that bends its course. */
const RIGHT = { x: 150, y: 50, control: { x: 1386, y: 640 } };
const LEFT = { x: -150, y: 50, control: { x: 0, y: 640 } };

const launchPoint = (chairId: number, { x, y }: Point): Point => ({
  x: baseOf(chairId).x + x,
  y: baseOf(chairId).y + y,
});

/** A bird dives at the fish that an assist bullet has hit, and holds it for two curved bullets. Then the hit is reported. */
export class WingSkillAssistBulletView extends WingShow<'wingAssistSkill' | 'wingAssistBullet'> {
  p_roseFishNode = bind(Node);

  protected readonly pieces = ['wingAssistSkill', 'wingAssistBullet'] as const;
  protected readonly poolSize = 10;

  override onLoad(): void {
    events.on(WingCommonConfig.notifyWingAssistBulletPlay, this.notifyWingAssistBulletPlay, this);
  }

  /** The bullet is paid for, so its hit is reported also when the show can't be loaded. */
  async notifyWingAssistBulletPlay(chair: number | undefined, fish: Fish, bulletId: number): Promise<void> {
    const chairId = chair ?? GameUtil.userInfo.chairId;
    const { fishId } = fish;
    const isThere = () => this.isValid && fish.isStill(fishId);
    if ((await this.init()) && isThere())
      await this.stage('wingAssistSkill', this.p_roseFishNode, _bridStartPos, bird =>
        this.run(bird, chairId, fish, isThere),
      );
    if (!isThere()) return;
    layers.fish()?.pushCatch(bulletId, [fish], chairId);
    fish.operationFishMove(false, PauseFishRunType.WING);
  }

  private async run(bird: Node, chairId: number, fish: Fish, isThere: () => boolean): Promise<void> {
    const seen = fish.getPostion();
    this.sound('bird');
    await bird.perform(
      act.moveTo(distance(_bridStartPos, seen) / SPEED, { x: seen.x, y: seen.y + BIRD_HEIGHT }, ease.rateOut(3)),
    );
    if (!isThere()) return;
    fish.operationFishMove(true, PauseFishRunType.WING);
    const wing = layers.cannons()?.getWingNode(chairId);
    if (wing) WingUtil.playWingAttackAnim(wing, 'skill');

    await this.wait(LAUNCH_DELAY);
    if (!isThere()) return;
    for (const side of [RIGHT, LEFT]) this.launch(launchPoint(chairId, side), side.control, fish.getPostion());
    await this.wait(distance(launchPoint(chairId, RIGHT), seen) / SPEED);
  }

  private launch(from: Point, control: Point, target: Point): void {
    void this.stage('wingAssistBullet', this.p_roseFishNode, from, bullet =>
      bullet.component(WingSkillAssistBulletItem).fly(distance(from, target) / SPEED, control, target),
    );
  }
}
