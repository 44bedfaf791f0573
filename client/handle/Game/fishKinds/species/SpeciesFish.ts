import { GameUtil } from '@game/client/util/GameUtil';
import { act, Skeleton } from '@game/engine';
import { Fish } from '../../fish/Fish';
import { type Payout, result, wheel } from './payouts';
import { Performer } from './Performer';

const BEFORE_ALL_FISH = 10_000;

/** How a species dies. Unless it says otherwise: where it was caught, with one round of its death clip. */
export interface Death {
  place?(fish: Fish): void;
  /** Played one after another. */
  clips?: readonly string[];
  /** Seconds from the end of the last clip to the finish. */
  linger?: number;
  /** For the own seat it vanishes a frame before the finish. */
  isDeferred?: boolean;
  /** What follows the release: its result view for the own seat, and the wheel for the other. */
  mine?: Payout;
  other?: Payout;
  /** What else begins with the death. */
  extras?(fish: Fish, isMine: boolean): void;
  /** By the name of an event of its clips. */
  on?: Readonly<Record<string, ((fish: Fish) => void) | undefined>>;
}

/** A kind with a death of its own: it is placed and stopped, plays its show, is released, and pays out. */
export class SpeciesFish extends Fish {
  protected readonly death: Death = {};

  protected get p_sk(): Skeleton | null {
    return this.node.getComponentInChildren(Skeleton);
  }

  protected get deathClip(): string {
    return `fish${this.fishType}die`;
  }

  override die(chairId: number): void {
    const isMine = GameUtil.isMyChair(chairId);
    halt(this, isMine);
    this.death.place?.(this);
    this.present(() => this.finish(chairId), isMine);
    this.death.extras?.(this, isMine);
  }

  /** Plays the show. A species that refines this must call `finish` on every way out. */
  protected present(finish: () => void, _isMine: boolean): void {
    const { clips = [this.deathClip], linger, on } = this.death;
    if (on) this.p_sk?.setEventListener(name => on[name]?.(this));
    this.play(clips, linger ? () => this.scheduleOnce(finish, linger) : finish);
  }

  /** A fish without a skeleton is through at once. */
  protected play(clips: readonly string[], onEnd: () => void): void {
    const skeleton = this.p_sk;
    const playFrom = (index: number) => {
      skeleton?.setCompleteListener(null);
      if (index > 0) this.onRound(index, index === clips.length);
      if (!skeleton || index === clips.length) return onEnd();
      skeleton.setAnimation(0, clips[index]);
      skeleton.setCompleteListener(() => playFrom(index + 1));
    };
    playFrom(0);
  }

  /** After each clip of the death; the first is round 1. */
  protected onRound(_round: number, _isLast: boolean): void {}

  private finish(chairId: number): void {
    const { mine = result, other = wheel, isDeferred } = this.death;
    const isMine = GameUtil.isMyChair(chairId);
    const payOut = () => {
      this.delayFish(0);
      (isMine ? mine : other)(this, chairId);
    };
    if (!isMine || !isDeferred) return payOut();
    this.node.active = false;
    // The timers and actions of a hidden node rest, so its parent waits the frame.
    this.node.parent?.run(act.sequence(act.delay(0), act.call(payOut)));
  }
}

/** Takes a caught figure off its path, and off its flight from a scene change, which would end its show early. */
export function halt(fish: Fish, isMine: boolean): void {
  fish.pretreatmentDie();
  fish.node.stopAllActions();
  fish.node.zIndex = BEFORE_ALL_FISH;
  fish.getComponent(Performer)?.jolt(isMine && fish.isPlaySound);
}

/** The base class of a species that dies so. */
export const dying = (death: Death): typeof SpeciesFish =>
  class extends SpeciesFish {
    protected override readonly death = death;
  };
