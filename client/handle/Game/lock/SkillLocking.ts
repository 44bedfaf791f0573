/*
 * Draws the lock-on skill for both seats, while LockSkill decides which fish is held and calls
 * draw, hide and the hooks. The bubbles are built once in onLoad, a row under each seat's holder,
 * and afterwards are just moved, shown and hidden. The sight is not drawn here: onLocked sends an
 * event that asks for it.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { CmdCode } from '@game/common/proto';
import { bind, events, Node, Sprite, SpriteFrame } from '@game/engine';
import { layers } from '../layers';
import { chairOf } from '../skill/skillPushes';
import { LockSkill, type Sightline } from './LockSkill';

const BUBBLES = 11;
/** The chain keeps clear of the barrel and of the fish's middle. */
const CLEAR_OF = { cannon: 130, fish: 21 };

/** The lock-on skill: a sight on the fish, and a chain of growing bubbles that leads to it. */
export class SkillLocking extends LockSkill {
  myBubbleNode = bind(Node);
  otherBubbleNode = bind(Node);
  bubbleSpriteFrame = bind(SpriteFrame);

  protected readonly skillIds = [ConstantVals.SKILL_LOCKFISH];
  protected readonly otherLockCommand = CmdCode.GAMESERVER_FISHLOCKFISHOTHER;

  override onLoad(): void {
    for (const holder of [this.myBubbleNode, this.otherBubbleNode]) {
      for (let k = 1; k <= BUBBLES; k++) {
        // The scale runs from 0.2 for the bubble next to the cannon to 1.2 for the last, and draw
        // relies on this order of the children.
        const bubble = Object.assign(new Node('bubble'), { scale: 0.1 + 0.1 * k, active: false });
        bubble.addComponent(Sprite, { spriteFrame: this.bubbleSpriteFrame });
        bubble.color = holder.color;
        holder.addChild(bubble);
      }
    }
    super.onLoad();
  }

  protected override onBegin(isOwn: boolean): void {
    if (isOwn) MusicManger.playEffectById(Effect.skillLock);
  }

  /** While the guide's fish is in the room, no other can be locked. */
  protected override lockFish(fishId: number): void {
    // Touch and search both come through here, so either ends up at the guide's fish. Without a
    // fish layer or a guide's id the asked fish stands.
    const guideFishId = GameUtil.globalDataInfo.bGuideFishExit ? layers.fish()?._guideMainFishID : undefined;
    super.lockFish(guideFishId ?? fishId);
  }

  protected override onLocked(chairId: number, fishId: number): void {
    events.emit(ConstantVals.LOCKING_FISH_CREATE_LOCKING_CIRCLE, { fishId, chairId });
  }

  protected override unLockFish(isOwn: boolean): void {
    super.unLockFish(isOwn);
    events.emit(ConstantVals.SKILL_LOCKFISH_STOP_NOTIFY, chairOf(isOwn));
  }

  protected draw(isOwn: boolean, { from, heading, length }: Sightline): boolean {
    // Walks outwards from the cannon, leaving a bubble's scaled width before and after its middle.
    // A sprite 20 wide at scale 0.2 takes 4, so its middle lies at 134, and with a line of 400 the
    // bubbles beyond 379 stay hidden.
    let reach = CLEAR_OF.cannon;
    for (const bubble of this.holderOf(isOwn).children) {
      const width = bubble.width * bubble.scale;
      reach += width;
      bubble.active = reach <= length - CLEAR_OF.fish;
      bubble.setPosition(from.x + reach * Math.cos(heading), from.y + reach * Math.sin(heading));
      reach += width + ConstantVals.BUBBLE_DEFAULT_SPACE;
    }
    return true;
  }

  protected hide(isOwn: boolean): void {
    for (const bubble of this.holderOf(isOwn).children) bubble.active = false;
  }

  private holderOf(isOwn: boolean): Node {
    return isOwn ? this.myBubbleNode : this.otherBubbleNode;
  }
}
