import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getRandomArbitrary } from '@game/client/util/math/draws';
import { flipY } from '@game/client/util/math/geometry';
import { WHOLE_SEA_SKILL } from '@game/common/data/cannonSkills';
import { bind, bindOptional, clock, events, log, Node, type Point, Prefab, Skeleton, WORLD_CENTRE } from '@game/engine';
import { chairOf, ownChair } from '../../skill/skillPushes';
import { SKILL_FOLDER } from '../CannonSkillData';

/** The other seat's show is fainter, since the viewer plays on beneath it. */
const OTHERS_OPACITY = 170;

/** A point around the origin; `top` is where the range ends above, if not at `y`. */
export const within = (x = 500, y = 200, top = y): Point => ({
  x: getRandomArbitrary(-x, x),
  y: getRandomArbitrary(-y, top),
});

export const beats = (first: number, gap: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => first + index * gap);

export const skeletonsOf = (picture: Node): Skeleton[] => picture.getComponentsInChildren(Skeleton);

/** Plays a clip of the picture's first skeleton, to `await`. */
export const perform = (picture: Node, clip = 'animation'): Promise<void> => skeletonsOf(picture)[0].perform(clip);

export function put(prefab: Prefab, parent: Node, at: Point, zIndex = 0): Node {
  const picture = prefab.instantiate();
  picture.position = at;
  return parent.addChild(picture, zIndex);
}

export async function playAndRemove(picture: Node): Promise<void> {
  await perform(picture);
  picture.destroy();
}

export function shakeRoom(request?: { caishen: true }): void {
  if (ConstantVals.GAMESPECIALEFFECTSWITCH) events.emit(ConstantVals.GAME_SCENE_SHAKE, request);
}

/**
 * One play of a cannon skin's skill, for one seat. Its node has its origin in the middle of the room. Whatever it waits
 * for ends with it, so a show reads from top to bottom, and the end steps follow whichever way `play` ends.
 */
export abstract class SkillShow extends WebsocketComponent {
  /** The layers of the own and of the other seat, in the room's coordinates. */
  BOTTOM = bind(Node);
  TOP = bind(Node);
  SkillPre = bindOptional(Prefab);

  protected abstract _skillId: number;
  protected _parmData = '';
  protected _isMe = false;
  protected _isOneTimes = 0;
  /** Seconds between catch ticks. */
  protected _timeSpace = 1;
  protected _endTimestamp = 0;
  /** A show that only the own seat claims for leaves the viewer's shield and record alone when it is the other's. */
  private isPrivate = false;

  setSkillID?(skillId: number): void;

  setSomeArg(text: string, isMe: boolean, isOneTimes: number, timeSpace: number, endTime = 0): void {
    this._parmData = text;
    this._isMe = isMe;
    this._isOneTimes = isOneTimes;
    this._timeSpace = timeSpace;
    this._endTimestamp = endTime;
    if (!isMe) this.node.opacity = OTHERS_OPACITY;
  }

  playAnimate(): void {
    void this.play()
      .catch((error: unknown) => log.warn(`The show of skill ${this._skillId} broke off`, error))
      .then(() => this.isValid && this.endSkill());
  }

  endSkill(): void {
    if (this._isMe || !this.isPrivate) {
      events.emit(ConstantVals.PAOTAI_CLEAR_RECORD_FISHID);
      events.emit(ConstantVals.PAOTAI_SHOW_SHIELD_NODE, { isShow: false });
    }
    this.node.destroy();
  }

  /** Claims every fish. */
  animCall(): void {
    this.claim();
  }

  getCannonStage(): number {
    return GameUtil.getCannonStage(chairOf(this._isMe));
  }

  getCoinBombPos(): Point {
    return within();
  }

  playCoinEff(at = this.getCoinBombPos()): void {
    void GameUtil.showCoinEff(this, this.node, at);
  }

  protected abstract play(): Promise<unknown>;

  protected get seatLayer(): Node {
    return this._isMe ? this.BOTTOM : this.TOP;
  }

  /** Where a point of the user's own view lies in the viewer's. */
  protected seen(point: Point): Point {
    return this._isMe ? point : flipY(point);
  }

  protected place(at: Point = WORLD_CENTRE, prefab = this.SkillPre, parent = this.seatLayer): Node {
    if (!prefab) throw new Error('It has no picture');
    return put(prefab, parent, at);
  }

  /** A picture that the show can't go on without. */
  protected async stagePicture(name: string, at?: Point): Promise<Node> {
    const picture = await this.spawn(SKILL_FOLDER + name, { at });
    if (picture) return picture;
    if (this.isValid) throw new Error(`"${name}" didn't load`);
    return new Promise(() => {});
  }

  /** A picture that plays once and goes, and that the show can do without. */
  protected async flourish(name: string, at: Point): Promise<void> {
    const picture = await this.spawn(SKILL_FOLDER + name, { at });
    if (picture) await playAndRemove(picture);
  }

  protected at(times: readonly number[], step: (index: number) => unknown): void {
    for (const [index, seconds] of times.entries()) this.scheduleOnce(() => step(index), seconds);
  }

  protected coins(times: readonly number[], where?: (index: number) => Point | undefined): void {
    this.at(times, index => this.playCoinEff(where?.(index)));
  }

  protected claim(skillId = this._skillId, touchPos: Point | null = null, bodyR: number | null = null): void {
    const tick = { skillId, chairId: ownChair(), touchPos, bodyR, isOneTimes: this._isOneTimes };
    events.emit(ConstantVals.PAOTAI_SKILL_CATCH_FISH, tick);
  }

  protected claimWholeSea(): void {
    this.claim(WHOLE_SEA_SKILL);
  }

  /** The own seat ticks at the skill's interval until the show ends or the returned function is called. */
  protected tickPrivately(tick = () => this.animCall()): () => void {
    this.isPrivate = true;
    if (this._isMe) {
      events.emit(ConstantVals.PAOTAI_CLEAR_RECORD_FISHID);
      this.schedule(tick, this._timeSpace);
    }
    return () => this.unschedule(tick);
  }

  /** The same around those of the bodies that still exist. */
  protected tickAround(bodies: readonly Node[], bodyR: number): void {
    this.tickPrivately(() => {
      for (const body of bodies) if (body.isValid) this.claim(this._skillId, body.worldPosition, bodyR);
    });
  }

  protected untilEndTime(): Promise<void> {
    return this.wait(Math.max(0, this._endTimestamp - clock.elapsed() / 1000));
  }
}
