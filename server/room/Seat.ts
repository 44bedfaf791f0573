import { score } from '@game/common/data/props';
import { SHOTS_PER_SECOND } from '@game/common/data/rooms';
import { GAMECODE, LOGINCODE } from '@game/common/frame';
import {
  buildProto,
  CmdCode,
  type Draft,
  type GameServerEnterRoomResp,
  type GameServerFishFireReq,
  type GameServerFishFireResp,
  type MessageType,
} from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { Allowance } from '../core/Allowance';
import { isGuided } from '../families/guidance';
import { stageOf, starOf } from '../families/wardrobe';
import type { BossInstance } from './BossInstance';
import { Holds } from './Holds';
import { Magazine, type Shot } from './Magazine';
import { Rights } from './Rights';
import type { Room } from './Room';
import { isListed, keyOf, multipleFor } from './RoomRules';
import type { SkillRule, SkillRun } from './Skills';

export const LOGIN_SERVER_ID = 1;
const NO_SKILL_ENERGY = -1;
/** The client of a running room asks for the time every six seconds. After so long it counts as silent. */
const CLOCK_SILENCE_MS = 9000;
/** How often the client's calendar asks on the login's channel. It also asks when a hidden page shows again. */
const CALENDAR_ASKS_EVERY_MS = 60_000;
/** A player who comes back asks more than once, but gets what he has missed only once. */
const ABSENCE_MS = 2000;
/** Enough for the quickest fire that a skill gives, and for shots that a stalled line delivers all at once. */
export const FASTEST_FIRE = { perSecond: 3 * SHOTS_PER_SECOND, atOnce: 20 * SHOTS_PER_SECOND };

/** Pushes about the room's sea, which a player inside a boss instance doesn't see. */
const SEA_NEWS = new Set<number>([
  CmdCode.GAMESERVER_PUSHFISH,
  CmdCode.GAMESERVER_PUSHFISHONEARRAY,
  CmdCode.GAMESERVER_PUSHCHANGESCENE,
  CmdCode.GAMESERVER_ALARM_CHANGESCENE,
  CmdCode.GAME_SERVER_PUSH_BOSS_FISH,
  CmdCode.GAMESERVER_FISHFIREOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER,
  CmdCode.GAMESERVER_PROPDROP,
  CmdCode.PRIZE_FISH_FISH_DEAD,
  CmdCode.BLACK_HOLE_FISH_DEAD,
  CmdCode.LIAN_ZHA_BOMB,
]);

/** A player, or a robot, at one of a room's two cannons. */
export class Seat {
  readonly magazine = new Magazine();
  readonly rights = new Rights(this);
  readonly holds = new Holds(this);
  /** The last use of each skill at this seat. */
  readonly skillRuns = new Map<SkillRule, SkillRun>();
  private readonly pace: Allowance;
  private shotMultiple: number;
  /** False while the seat is only kept for a player whose socket was lost. */
  isPresent = true;
  private lastAskedTimeAt: number;
  private calendarAskedAt = -Infinity;
  /** When the player's room was last known to run. A hidden page or a dead line is noticed only later. */
  playedAt: number;
  /** The private boss instance that the player is in. */
  instance?: BossInstance;
  /** Until when the player may enter a boss instance. */
  instanceOfferEndsAt = 0;

  constructor(
    readonly room: Room,
    readonly chair: number,
    readonly player: Player,
    readonly isRobot = false,
  ) {
    this.shotMultiple = multipleFor(this);
    this.pace = new Allowance(room.world.clock, FASTEST_FIRE);
    this.lastAskedTimeAt = this.playedAt = room.world.clock.now();
  }

  get multiple(): number {
    return this.shotMultiple;
  }

  get opposite(): Seat | undefined {
    return this.room.seats[1 - this.chair];
  }

  /** Whether the newcomers' guide leads the player. It runs only in the hall's rooms, and goes on in the next one. */
  get isGuided(): boolean {
    return isGuided(this.player) && isListed(this.room.kind);
  }

  /** Whether the player still sits here, and has his line. */
  get isManned(): boolean {
    return this.isPresent && this.room.seats[this.chair] === this;
  }

  /** Whether the player is in a play, or a boss is here who takes many hits. Nothing may cover the sea then. */
  get isFighting(): boolean {
    return this.holds.isBusy || this.room.sea.fish.some(fish => fish.onHit);
  }

  /**
   * Whether the player would lose something if he were taken from the sea now: what he plays, fights, has summoned or
   * has frozen. Usual bosses count, too, since he may have called them.
   */
  get isBoundToSea(): boolean {
    const { director, sea } = this.room;
    return this.holds.isBusy || sea.frozenMs > 0 || director.isSeaNeededBy(this);
  }

  /** Sends on the game channel. */
  push<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    if (this.instance && SEA_NEWS.has(cmd)) return;
    if (this.isPresent) this.player.session?.send(GAMECODE, cmd, type.encode(body));
  }

  /**
   * Notes that the client has asked for the time. A page that is hidden or held up drops pushed fish and stops asking,
   * until it shows again. Inside a boss instance no clock runs either.
   */
  noteTimeRequest(channel = GAMECODE): void {
    const [before, now] = [this.lastAskedTimeAt, this.room.world.clock.now()];
    const wasSilent = !this.instance && now - before > CLOCK_SILENCE_MS;
    const asksEarly = channel === LOGINCODE && now - this.calendarAskedAt < CALENDAR_ASKS_EVERY_MS;
    const isBack = this.isPresent && (wasSilent || asksEarly);
    if (channel === LOGINCODE) this.calendarAskedAt = now;
    if (isBack && now - this.playedAt > ABSENCE_MS) this.room.world.hooks.emit('pageShows', this);
    this.lastAskedTimeAt = this.playedAt = now;
    if (isBack && !this.instance) this.room.director.greet(this, before);
  }

  /** Notes that the player has lost his socket, or is back. */
  setPresent(isPresent: boolean): void {
    this.isPresent = isPresent;
    this.rights.revokeAll();
    this.lastAskedTimeAt = this.room.world.clock.now();
    this.calendarAskedAt = -Infinity;
  }

  /** Goes on with the multiple of the seat that the player had before. */
  continueFrom({ multiple }: Pick<Seat, 'multiple'>): void {
    this.shotMultiple = multiple;
  }

  /**
   * Sets the multiple. The player finds it again at his next visit, unless his client has lowered it because his beans
   * ran short. One that the room doesn't offer is ignored, and so is a higher one inside a boss instance, which was
   * earned for the multiple at its beginning.
   */
  chooseMultiple(multiple: number): void {
    const { kind } = this.room;
    const { record, wallet } = this.player;
    if (!kind.multiples.includes(multiple) || (this.instance && multiple > this.shotMultiple)) return;
    const isOwnChoice = multiple > this.shotMultiple || wallet.score >= this.shotMultiple;
    this.shotMultiple = multiple;
    if (isOwnChoice) (record.multiples ??= {})[keyOf(kind)] = multiple;
  }

  /** This is always answered, since the client asks until it hears. */
  changeMultiple(multiple: number): void {
    this.chooseMultiple(multiple);
    this.room.broadcast(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonResp, {
      chartid: this.chair,
      cannon: this.multiple,
    });
  }

  /** Fires a shot. One that doesn't count is answered, too, since the reply corrects the client's score. */
  fire(request: GameServerFishFireReq, reply?: (body: Draft<GameServerFishFireResp>) => void): void {
    const { kind, world } = this.room;
    const { wallet, record } = this.player;
    const shot = this.load(request);
    if (shot) world.hooks.emit('firing', this, shot);
    const common = { bulletId: request.bulletId, charid: this.chair, fishscore: wallet.score };
    reply?.({ ...common, totalExp: record.experience, ...kind.shotReply?.(this), ...shot?.reply });
    if (!shot) return;
    const relay = { ...request, ...common, ...shot.relay };
    if (!this.instance)
      this.opposite?.push(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, relay);
    world.hooks.emit('fire', this, shot);
  }

  /** Pays for a shot, unless it is malformed, repeated, too fast or too dear. */
  private load({ bulletId: id, bulletx, bullety, bulletangle }: GameServerFishFireReq): Shot | undefined {
    const { room, player, multiple } = this;
    if (id <= 0 || this.magazine.has(id) || ![bulletx, bullety, bulletangle].every(Number.isFinite)) return undefined;
    if (!this.pace.take()) return undefined;
    const shot: Shot = { id, multiple, power: 1, price: [score(multiple)], isBarred: false, reply: {}, relay: {} };
    room.world.hooks.emit('loading', this, shot);
    room.kind.load?.(this, shot);
    if (shot.isBarred || shot.price.some(cost => player.wallet.count(cost.id) < cost.count)) return undefined;
    player.wallet.take(...shot.price);
    this.magazine.add(shot);
    return shot;
  }

  /** Pays back the bullets in flight, which can't hit anything any more. */
  recallBullets(): void {
    const shots = this.magazine.recall();
    this.player.wallet.give(...shots.flatMap(({ price }) => price));
    this.room.kind.recall?.(this, shots.length);
  }

  describe(): Draft<GameServerEnterRoomResp> {
    const { kind, director, world } = this.room;
    const { record, wallet } = this.player;
    const description: Draft<GameServerEnterRoomResp> = {
      gameserver: {
        wChairID: this.chair,
        lScore: wallet.score,
        dwUserID: record.id,
        loginServerId: LOGIN_SERVER_ID,
        szNickName: record.nickname,
        wFaceID: record.faceId,
        cbMemberOrder: record.vip,
        newCbMemberOrder: record.vip,
        dwExperience: record.experience,
        headBorderStage: 1,
      },
      cannonSkin: record.cannonSkin,
      customSkins: record.customSkins,
      cannonStage: stageOf(this.player, record.cannonSkin),
      cannonStar: starOf(this.player, record.cannonSkin),
      wing: record.wing,
      nowCannoon: this.multiple,
      minCanoon: kind.multiples[0],
      maxCanoon: kind.multiples.at(-1),
      cannonMulti: kind.multiples,
      cannonEnergy: NO_SKILL_ENERGY,
      fishScene: Number(director.isChangingScene),
      isandroid: this.isRobot,
      userStatus: this.instance ? 1 : 0,
      roomtype: kind.typeId,
    };
    world.hooks.emit('describeSeat', description, this);
    return description;
  }
}
