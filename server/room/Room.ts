import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Profile } from '../company/Profile';
import { Timers } from '../core/Timers';
import type { World } from '../core/World';
import { Director } from './Director';
import { Robot } from './Robot';
import { isContest, isOrdinary, type RoomRules } from './RoomRules';
import { Sea } from './Sea';
import { Seat } from './Seat';
import { Spawner } from './Spawner';

/** Chair 1 is given out first, since its player sees the room unmirrored. */
const CHAIRS = [1, 0];
const ROBOT_WAIT_MS = 4000;
/** How many neighbours a player keeps. Two friends stay friends, though each has sat with another player since. */
const NEIGHBOURS_REMEMBERED = 3;

function noteNeighbour({ record }: Player, { id }: Player): void {
  const others = record.neighbours?.filter(other => other !== id) ?? [];
  record.neighbours = [id, ...others].slice(0, NEIGHBOURS_REMEMBERED);
}

/** Two chairs at one sea. A robot keeps a lone player company, and makes way for a real one. */
export class Room {
  /** By chair. */
  readonly seats: (Seat | undefined)[] = [undefined, undefined];
  readonly sea: Sea;
  readonly spawner: Spawner;
  readonly director: Director;
  private readonly robotWait: Timers;
  /** For lone players whose robot comes after another time than usual. */
  private readonly waitsOf = new WeakMap<Seat, number>();
  robot?: Robot;
  /** The player who has locked the room. Its other chair stays free for as long as the room lasts. */
  private owner?: Player;

  constructor(
    readonly world: World,
    readonly kind: RoomRules,
    readonly party?: string | number,
  ) {
    this.sea = new Sea(world.clock);
    this.spawner = new Spawner(this);
    this.director = new Director(this);
    this.robotWait = new Timers(world);
  }

  /** The `serverId` by which tasks and drops know this room. */
  get placeId(): number {
    return (this.kind.standsFor ?? this.kind).serverId;
  }

  /** The seats of real players. */
  get humans(): Seat[] {
    return this.seats.filter((seat): seat is Seat => seat?.isRobot === false);
  }

  get isLocked(): boolean {
    return this.owner !== undefined;
  }

  /** Whether a player who comes back gets this room again: he has locked it, or the fish that he left still swim. */
  isFreeFor(player: Player): boolean {
    const { humans, kind, owner, party, sea } = this;
    const isKept = owner ? owner === player : sea.fish.length > 0;
    return isKept && humans.length === 0 && party === kind.partyOf?.(player);
  }

  /**
   * Whether another player can sit down here. At a party's only table he always can. Elsewhere he is never put beside an
   * absent one, nor in a season's room during a wave, which would take along the fish that his horn calls.
   */
  get welcomesAnother(): boolean {
    const { humans, kind } = this;
    if (this.isLocked || humans.length !== 1) return false;
    return kind.isOneTable || (humans[0].isPresent && (isOrdinary(kind) || !this.director.isSweeping));
  }

  broadcast<T>(cmd: number, type: MessageType<T>, body: Draft<NoInfer<T>>): void {
    for (const seat of this.humans) seat.push(cmd, type, body);
  }

  /** Holds every fish in its place, as the clients do during a freeze or a stun. */
  freeze(seconds: number): void {
    this.sea.freeze(seconds);
    this.spawner.redescribeStandingBosses();
  }

  /** Ends the one fight of this room. Its players get back what they have paid for and can't use any more. */
  endFight(): void {
    this.sea.clear();
    for (const seat of this.humans) {
      this.world.rooms.skills.giveBack(seat);
      seat.recallBullets();
    }
  }

  /** Seats a made-up player opposite a lone one. */
  seatRobot(profile = this.companion()): void {
    if (!profile || this.humans.length !== 1 || this.isLocked) return;
    this.dismissRobot();
    const player = Robot.makePlayer(this, profile);
    this.world.hooks.emit('robotArrives', player, this);
    this.robot = new Robot(this.occupy(player, true));
    this.world.hooks.emit('enterRoom', this.robot.seat);
    this.world.hooks.emit('comesIn', this.robot.seat);
  }

  lock(owner: Player): void {
    this.owner = owner;
    this.dismissRobot();
  }

  /** Sets how long this player's robot takes to come, whenever he is alone. */
  delayRobot(seat: Seat, ms: number): void {
    this.waitsOf.set(seat, ms);
    this.robotWait.cancelAll();
    if (!this.robot) this.callRobot();
  }

  seat(player: Player): Seat {
    this.dismissRobot();
    const seat = this.occupy(player, false);
    if (seat.opposite && !isContest(this.kind)) {
      noteNeighbour(player, seat.opposite.player);
      noteNeighbour(seat.opposite.player, player);
    }
    this.callRobot();
    return seat;
  }

  vacate(seat: Seat): void {
    this.free(seat);
    if (this.humans.length > 0) return this.callRobot();
    this.dismissRobot();
    // The fish swim on: the player may have called one with a lamp, and come back when another room turns him away.
    this.director.stop();
  }

  private companion(): Profile | undefined {
    const { kind, world } = this;
    return kind.companion ? kind.companion(this) : world.dice.pick(world.company.all);
  }

  private occupy(player: Player, isRobot: boolean): Seat {
    const chair = CHAIRS.find(candidate => !this.seats[candidate]);
    if (chair === undefined) throw new Error('Both chairs are taken');
    const seat = new Seat(this, chair, player, isRobot);
    this.seats[chair] = seat;
    seat.opposite?.push(CmdCode.GAMESERVER_OTHERENTERROOM, buildProto.GameServerEnterRoomResp, seat.describe());
    return seat;
  }

  private free(seat: Seat): void {
    seat.rights.revokeAll();
    this.seats[seat.chair] = undefined;
    seat.opposite?.push(CmdCode.GAMESERVER_OTHERSTANDUP, buildProto.GameServerStandUpResp, { chairid: seat.chair });
  }

  private callRobot(): void {
    if (this.world.options.robots === false || this.kind.robots === false || this.humans.length > 1) return;
    this.robotWait.after(this.waitsOf.get(this.humans[0]) ?? ROBOT_WAIT_MS, () => this.seatRobot());
  }

  private dismissRobot(): void {
    this.robotWait.cancelAll();
    if (!this.robot) return;
    this.world.hooks.emit('leaveRoom', this.robot.seat);
    this.robot.stop();
    this.free(this.robot.seat);
    this.robot = undefined;
  }
}
