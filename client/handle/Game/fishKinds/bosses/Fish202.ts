/*
 * Plays five stages in a row and removes the boss after the last. The front view flies the first
 * three and the side view the last two; turnTo swaps the view, its circles and its lock point
 * together. On each frame update turns the flying view's place into the parent's space, and the
 * pose and position getters answer from that value instead of the node's own place.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Animation, bind, events, Node, type Point, Skeleton } from '@game/engine';
import { Circle } from '../../fish/collision/Circle';
import { FishBox } from '../../fish/collision/FishBox';
import type { FishPose } from '../../fish/collision/touches';
import { RoseFinchConstanVals } from '../../roomPlay/fourSymbols/rosefinch/RoseFinchConstanVals';
import { StandingBoss } from './StandingBoss';

/** The last two stages play the default clip. */
const _animationList = ['1appear', '2idle', '3disappear', undefined, undefined];
/** Every other stage lasts as long as the clip of its index. */
const IDLE = { stage: 1, seconds: 90 };
const _fishSideAnimIndex = 3;
const LOCK_RADIUS = 20;
/** Each view's focus point, and its share of the kind's circles. */
const VIEWS = {
  front: { focus: { x: 18, y: 65 }, from: 0, to: 3 },
  side: { focus: { x: 0, y: 0 }, from: 3, to: 5 },
};
type View = typeof VIEWS.front;

/** The rose finch. Its node stands still; its place, circles and lock point follow the view of it that flies. */
export class Fish202 extends StandingBoss {
  p_fishAnimation = bind(Animation);
  p_frontNode = bind(Node);
  p_sideNode = bind(Node);
  specialSetFishPos: Point = { x: -100, y: -100 };

  /**
   * Set by the first turnTo in onLoad, before update reads it.
   */
  private _fishTrueNode!: Node;
  private focuseNode: Node | null = null;
  private _hitCircle: readonly Circle[] = [];
  private _fireNode: Node | null = null;

  override onLoad(): void {
    super.onLoad();
    // Asked of the base before turnTo, since the override below answers with this very field, and
    // turnTo can only move a focus node that is already known.
    this.focuseNode = super.getFishFocuseNode();
    this.turnTo(this.p_frontNode, VIEWS.front);
    this.bringMusic();
    void this.playAnimation();
  }

  override update(): void {
    this.specialSetFishPos = this.node.toParent(this._fishTrueNode.position);
  }

  override onDestroy(): void {
    super.onDestroy();
    events.emit(RoseFinchConstanVals.RosefinchQueryFishTime);
  }

  override getFishXyAndAngle(): FishPose {
    const pose = super.getFishXyAndAngle();
    pose.x = this.specialSetFishPos.x;
    pose.y = this.specialSetFishPos.y;
    pose.angle = this._fishTrueNode.angle;
    pose.fishBoxCircle = this._hitCircle;
    return pose;
  }

  override getPostion(): Point {
    // A copy, so that a caller who changes it does not move the finch.
    return { ...this.specialSetFishPos };
  }

  override getFishFocuseNode(): Node | null {
    return this.focuseNode;
  }

  override die(): void {
    this.retire();
    // Otherwise the stage's clip could go on moving the view while the death clip plays.
    this.p_fishAnimation.stop();
    this._fishTrueNode.getComponent(Skeleton)?.setAnimation(0, 'fish202die');
    super.die(GameUtil.userInfo.chairId);
  }

  /** An event of its clips. */
  async loadFire(): Promise<void> {
    this._fireNode = await this.spawn('fish/fish/fish202/fire', { zIndex: -1 });
  }

  delFire(): void {
    this._fireNode?.destroy();
    this._fireNode = null;
  }

  private async playAnimation(): Promise<void> {
    const animation = this.p_fishAnimation;
    for (const [stage, clip] of _animationList.entries()) {
      if (stage === _fishSideAnimIndex) {
        this.turnTo(this.p_sideNode, VIEWS.side);
        this.delFire();
      }
      animation.play(clip);
      // Stage 1 waits 90 seconds whatever the length of its clip, stage 2 as long as clips[2]; a
      // clip that is missing waits 0 seconds.
      await this.wait(stage === IDLE.stage ? IDLE.seconds : (animation.clips[stage]?.seconds ?? 0));
    }
    this.deleteBossFish();
  }

  private turnTo(view: Node, share: View): void {
    this._fishTrueNode = view;
    this.converCircle(share);
    this.converFocuseNode(share);
  }

  private converCircle({ from, to }: View): void {
    // The end index is left out: the front gets circles 0 to 2, the side 3 and 4.
    this._hitCircle = this.fishBox?.circles.slice(from, to) ?? [];
  }

  private converFocuseNode({ focus }: View): void {
    this._lockClircle = new FishBox('lock', [new Circle(focus.x, focus.y, LOCK_RADIUS)]).circles;
    if (!this.focuseNode) return;
    // The one focus node leaves the old view before it joins the new one, and its position then
    // counts in the new view's space.
    this.focuseNode.removeFromParent();
    this._fishTrueNode.addChild(this.focuseNode).position = focus;
  }
}
