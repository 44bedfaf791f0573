/*
 * Shows a message in a bubble at a fish's head and hides it after a while. The creator hands over
 * the fish, its kind and its direction before `start`, which turns the head's place into an
 * offset. setMessageInfo then schedules the text, and `update` keeps the bubble in place and
 * destroys the node once its speaker is gone.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { simpleSinCos } from '@game/client/util/math/geometry';
import { PureUtils } from '@game/client/util/PureUtils';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { FishMessageInfo } from '@game/common/proto';
import { bind, Label, log, Node, type Point } from '@game/engine';
import { Fish } from '../../fish/Fish';

const FITS_CHARACTERS = 8;

/** Where the server puts the head of a kind; null when it leaves that to the prefabs. */
function configuredHead(kind: number): Point | null {
  const config = GameUtil.getValForKey('fishTalkConfig');
  try {
    // The zeros fill in a coordinate that the entry leaves out: {"x": 30} gives 30 and 0.
    return config ? { x: 0, y: 0, ...JSON.parse(config)[kind] } : null;
  } catch (error) {
    log.warn('The fishTalkConfig is not readable', error);
    return null;
  }
}

/** A speech bubble that follows its fish's head and shows once. It ends with the fish's life. */
export class FishTalkScript extends ResourceKeepComponent {
  midNode = bind(Node);
  midLab = bind(Label);
  fishType = -1;
  /** Whether the fish's path runs to the right. */
  isRight = false;

  private headPosOffsetX = 0;
  private headPosOffsetY = 0;
  private speaker: { fish: Fish; id: number } | null = null;

  set fishNode(node: Node) {
    const fish = node.getComponent(Fish);
    // The id is kept beside the fish because a pooled object can return as another fish with a new
    // id.
    this.speaker = fish && { fish, id: fish.fishId };
  }

  override onLoad(): void {
    this.midNode.active = false;
  }

  override start(): void {
    this.node.opacity = 255;
    const head = this.speaker?.fish.node.child(ConstantVals.FISHHEADNODE);
    if (!head) return;
    const place = configuredHead(this.fishType);
    // For example, x 100 and y 40 on a leftward path put the head at 30 and -40, or at x -100 for
    // the crocodile.
    if (place)
      head.setPosition(
        place.x - (this.fishType === FISHNAMETYPE.CROCODILE ? 200 : 70),
        this.isRight ? place.y : -place.y,
      );
    this.headPosOffsetX = head.x;
    this.headPosOffsetY = head.y;
  }

  override update(): void {
    // Without a speaker both are undefined, and the node goes at the first update.
    const { fish, id } = this.speaker ?? {};
    // A dying fish is still there, and a pooled one has left the sea.
    if (!fish?.isValid || fish.fishId !== id || !fish.node.parent) return this.node.destroy();
    if (!this.midNode.active) return;
    if (fish.node.activeInHierarchy) this.follow(fish.node);
    else this.node.destroy();
  }

  setMessageInfo({ message, time, messageDelay }: FishMessageInfo): void {
    this.scheduleOnce(() => {
      if (this.midNode.active || !this.speaker) return;
      const text = PureUtils.fairlyRandom(message.split('#')) ?? '';
      this.midLab.string = text;
      // Nine characters give 20 * 9 + 30 = 210. Shorter texts keep the prefab's width.
      if (text.length > FITS_CHARACTERS) this.midNode.width = 20 * text.length + 30;
      this.midNode.active = true;
      this.follow(this.speaker.fish.node);
      // Scheduled from inside the first timer, so messageDelay counts from the moment the bubble
      // shows.
      this.scheduleOnce(() => (this.midNode.active = false), messageDelay);
    }, time);
  }

  private follow(fish: Node): void {
    const { sin, cos } = simpleSinCos(Math.round(fish.angle));
    const { headPosOffsetX: x, headPosOffsetY: y } = this;
    // Turns the head's offset with the fish: at 90 degrees an offset of (50, 0) becomes (0, 50).
    this.midNode.setPosition(fish.x + x * cos - y * sin, fish.y + x * sin + y * cos);
  }
}
