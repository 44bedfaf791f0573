import { score } from '@game/common/data/props';
import { GAMECODE } from '@game/common/frame';
import {
  buildProto,
  CmdCode,
  type Draft,
  type GameServerEnterRoomResp,
  type GameServerFishFireReq,
  type MessageType,
} from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { BossInstance } from './BossInstance';
import { Magazine, type Bullet } from './Magazine';
import type { Room } from './Room';

export const LOGIN_SERVER_ID = 1;
const NO_SKILL_ENERGY = -1;
/** A running room asks the time every six seconds. */
const CLOCK_SILENCE_MS = 9000;

/** What happens in the room's sea, which a player inside a boss instance doesn't see. */
const SEA_NEWS = new Set<number>([
  CmdCode.GAMESERVER_PUSHFISH,
  CmdCode.GAMESERVER_PUSHFISHONEARRAY,
  CmdCode.GAMESERVER_PUSHCHANGESCENE,
  CmdCode.GAMESERVER_ALARM_CHANGESCENE,
  CmdCode.GAME_SERVER_PUSH_BOSS_FISH,
  CmdCode.GAMESERVER_FISHFIREOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHOTHER,
  CmdCode.GAMESERVER_FISHCATCHFISHSPEOTHER,
]);

/** A player, or a robot, at one of a room's two cannons. */
export class Seat {
  readonly magazine = new Magazine();
  multiple: number;
  /** False while the seat is only kept for a player whose socket was lost. */
  isPresent = true;
  private lastAskedTimeAt = Infinity;
  /** The private boss instance that the player is in. */
  instance?: BossInstance;
  /** Until then he may enter one. */
  instanceOfferEndsAt = 0;

  constructor(
    readonly room: Room,
    readonly chair: number,
    readonly player: Player,
    readonly isRobot = false,
  ) {
    this.multiple = room.kind.multiples[0];
  }

  get opposite(): Seat | undefined {
    return this.room.seats[1 - this.chair];
  }

  /** Sends on the game channel. */
  push<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    if (this.instance && SEA_NEWS.has(cmd)) return;
    if (this.isPresent) this.player.session?.send(GAMECODE, cmd, type.encode(body));
  }

  /** A hidden page drops the fish that are pushed and stops asking the time, until the moment that it shows again. */
  noteTimeRequest(): void {
    const [before, now] = [this.lastAskedTimeAt, this.room.world.clock.now()];
    this.lastAskedTimeAt = now;
    if (this.isPresent && now - before > CLOCK_SILENCE_MS) this.room.director.greet(before);
  }

  /** The player has lost his socket, or is back. */
  setPresent(isPresent: boolean): void {
    this.isPresent = isPresent;
    this.lastAskedTimeAt = Infinity;
  }

  /** A multiple that the room doesn't offer changes nothing, but is answered too: the client asks until it hears. */
  changeMultiple(multiple: number): void {
    if (this.room.kind.multiples.includes(multiple)) this.multiple = multiple;
    this.room.broadcast(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonResp, {
      chartid: this.chair,
      cannon: this.multiple,
    });
  }

  /** Pays for a shot and shows it to the other seat. No bullet comes of a shot that is repeated or can't be paid. */
  fire(shot: GameServerFishFireReq): Bullet | undefined {
    const { wallet } = this.player;
    if (shot.bulletId <= 0 || this.magazine.has(shot.bulletId) || wallet.score < this.multiple) return undefined;
    const bullet = { id: shot.bulletId, multiple: this.multiple };
    wallet.take(score(bullet.multiple));
    this.magazine.add(bullet);
    if (this.instance) return bullet;
    this.opposite?.push(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, {
      ...shot,
      charid: this.chair,
      fishscore: wallet.score,
    });
    return bullet;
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
      cannonStage: 1,
      nowCannoon: this.multiple,
      minCanoon: kind.multiples[0],
      maxCanoon: kind.multiples.at(-1),
      cannonMulti: kind.multiples,
      cannonEnergy: NO_SKILL_ENERGY,
      fishScene: Number(director.isInFormation),
      isandroid: this.isRobot,
      userStatus: this.instance ? 1 : 0,
      roomtype: kind.typeId,
    };
    if (!this.isRobot) world.hooks.emit('describeSeat', description, this);
    return description;
  }
}
