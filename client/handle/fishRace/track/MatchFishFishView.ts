import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, bindOptional, Prefab, type Point, SwimMesh } from '@game/engine';
import { MatchFishData } from '../MatchFishData';
import { playOnce } from '../playOnce';
import { MatchFish3dFishView } from './MatchFish3dFishView';

/** Strokes in a second at the swim rate 1. */
const STROKES = 0.7;
/** How much faster than the swim rate a model moves, by fish. */
const _3dFishSpeed = [2, 2, 2, 4];
const PAUSE_SECONDS = 1;
const FROZEN = act.sequence(act.delay(2), act.destroySelf());

export const swimRateAt = (speed: number): number => Math.max(1, speed / 200) + 0.01 * Math.max(0, speed - 600);

/** One of the four racers. */
export class MatchFishFishView extends ResourceKeepComponent {
  p_animation = bindOptional(SwimMesh);
  /** 1 for a racer that is a model, which its child "RootNode" holds. */
  p_is3dFish = 0;
  hammer = bind(Prefab);
  miss = bind(Prefab);
  dizzy = bind(Prefab);
  ice = bind(Prefab);
  fishId = 0;
  startPos: Point = { x: 0, y: 0 };

  /** The place in which it will arrive, and the one that it holds now, both from 0. */
  rank = 0;
  runRank = 0;
  /** How far it has come, and how fast it is. */
  length = 0;
  v = 0;
  /** Its plan: a speed for each segment. */
  duan: readonly number[] = [];

  private _lastV = 0;

  backToStart(): void {
    this.unschedule(this.runOn);
    this.rank = this.runRank = this.length = 0;
    this.duan = [];
    this.setSpeed(0);
    this.node.position = this.startPos;
  }

  setSpeed(speed: number): void {
    this.v = speed;
    const rate = swimRateAt(speed);
    if (this.p_animation) this.p_animation.rate = STROKES * rate;
    if (this.p_is3dFish) this.node.get('RootNode', MatchFish3dFishView).setSpeed(rate * _3dFishSpeed[this.fishId]);
  }

  pauseRun(): void {
    this._lastV = this.v;
    this.v = 0;
    this.scheduleOnce(this.runOn, PAUSE_SECONDS);
  }

  async skillClick(skill: number, isMiss: boolean): Promise<void> {
    if (skill === MatchFishData.SKILL_FORZEN) return this.node.addChild(this.ice.instantiate()).run(FROZEN);
    await playOnce(this.hammer, this.node, { x: 64, y: 100 });
    if (this.isValid) await playOnce(isMiss ? this.miss : this.dizzy, this.node, { x: 0, y: isMiss ? 0 : 50 });
  }

  private runOn(): void {
    this.v = this._lastV;
  }
}
