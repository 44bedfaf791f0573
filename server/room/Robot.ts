import { CANNON_SKINS, skinIdOf } from '@game/common/data/cannons';
import { experienceAt } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { levelForRoom, SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { distance, isInRoom, mirrored, ROOM_HEIGHT, ROOM_WIDTH, type Point } from '@game/common/fish/curve';
import { Player } from '../accounts/Player';
import { newRecord } from '../accounts/PlayerRecord';
import type { Profile } from '../company/Profile';
import { Timers } from '../core/Timers';
import type { Room } from './Room';
import type { Fish } from './Sea';
import type { Seat } from './Seat';

/** The cannon's pivot and the length of its barrel, as the shooter sees them. */
const PIVOT: Point = { x: ROOM_WIDTH / 2, y: 24 };
const BARREL = 120;
/** Roughly how long a bullet flies: the robot aims that far ahead of its fish. */
const LEAD_MS = 400;
/** A robot fires more slowly than a player, and so leaves him most of the fish. */
const SHOT_MS = 1.5 * (1000 / SHOTS_PER_SECOND);

/** Plays the other seat: it picks a fish, fires a burst at it, and rests. The player's client reports its hits. */
export class Robot {
  private readonly timers: Timers;
  private lastBulletId = 0;
  /** The fish on which a skill has locked the robot. It shoots at no other. */
  lockedFish?: Fish;

  constructor(readonly seat: Seat) {
    this.timers = new Timers(seat.room.world);
    this.rest();
  }

  /** A made-up player who fits the room. It has no account and is forgotten when it leaves. */
  static makePlayer({ kind, world: { dice, hooks } }: Room, profile: Profile): Player {
    const { userId, nickname, faceId, gender, vip } = profile;
    const level = Math.max(profile.level, levelForRoom(kind));
    const skins = CANNON_SKINS.filter(skin => (skin.level ?? Infinity) <= level);
    const record = newRecord({
      id: userId,
      account: '',
      password: { salt: '', hash: '' },
      nickname,
      faceId,
      gender,
      vip,
      experience: experienceAt(level),
      cannonSkin: skinIdOf(dice.pick(skins).kind),
      props: { [PropId.SCORE]: kind.multiples[0] * dice.integer(1500, 6000) },
    });
    return new Player(record, hooks);
  }

  /** The fish that the robot could shoot at now, for a skill that needs a target. */
  get fishInReach(): Fish[] {
    return this.seat.room.sea.fishInCommon.filter(fish => this.aimAt(fish));
  }

  /** Makes the robot hold its fire, as a player does during his own show. */
  pause(seconds: number): void {
    this.timers.cancelAll();
    this.timers.after(seconds * 1000, () => this.beginBurst());
  }

  stop(): void {
    this.timers.cancelAll();
  }

  private get dice() {
    return this.seat.room.world.dice;
  }

  private rest(): void {
    this.pause(this.dice.between(1.2, 3.5));
  }

  private beginBurst(): void {
    const { room, player } = this.seat;
    const target = this.lockedFish ?? this.dice.pick(this.fishInReach);
    if (!target) return this.rest();
    if (this.dice.chance(0.2)) this.seat.changeMultiple(this.dice.pick(room.kind.multiples.slice(0, 5)));
    if (player.wallet.score < 100 * this.seat.multiple) player.wallet.give(score(1000 * this.seat.multiple));
    this.shoot(target, this.dice.integer(4, 14));
  }

  private shoot(target: Fish, shotsLeft: number): void {
    const aim = this.aimAt(target);
    const { director, world } = this.seat.room;
    if (!this.seat.opposite?.isPresent || director.isChangingScene) return this.rest();
    if (!aim || shotsLeft === 0) {
      this.rest();
      return world.hooks.emit('robotRests', this);
    }
    // The next shot is planned first, so that a feature which pauses the robot at this one ends the burst.
    this.timers.after(SHOT_MS, () => this.shoot(target, shotsLeft - 1));
    const radians = Math.atan2(aim.y - PIVOT.y, aim.x - PIVOT.x) + this.dice.between(-0.04, 0.04);
    this.seat.fire({
      bulletId: ++this.lastBulletId,
      bulletx: PIVOT.x + BARREL * Math.cos(radians),
      bullety: PIVOT.y + BARREL * Math.sin(radians),
      bulletangle: 2 * Math.PI - radians,
    });
  }

  /** Where to shoot, as the robot sees it, or nothing when the fish is gone or out of reach. */
  private aimAt(fish: Fish): Point | undefined {
    const { sea } = this.seat.room;
    if (!sea.find(fish.id)) return undefined;
    const position = sea.positionOf(fish, LEAD_MS);
    // Fish without a track fill the middle of the room; the id spreads the aim over it.
    if (!position) return { x: ROOM_WIDTH / 2 + 300 * Math.sin(fish.id), y: ROOM_HEIGHT / 2 };
    const aim = this.seat.chair === 0 ? mirrored(position) : position;
    return isInRoom(aim) && aim.y > 2 * PIVOT.y && distance(PIVOT, aim) > BARREL ? aim : undefined;
  }
}
