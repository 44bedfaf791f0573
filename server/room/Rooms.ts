import { levelForRoom, ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../accounts/Player';
import type { Timer } from '../core/environment';
import { refusalOf } from '../core/Refusal';
import type { World } from '../core/World';
import { isGuided } from '../families/guidance';
import { Room } from './Room';
import { chosenRoomOf, isListed, isPassing, leastScore, roomThatLasts, turnedAway, type RoomRules } from './RoomRules';
import { GuestList } from './GuestList';
import type { Seat } from './Seat';
import { hasOpenSea, Skills } from './Skills';

/** For so long nobody else gets the chair of a player whose line has broken. */
export const SEAT_KEPT_MS = 60_000;
/** A player who is back within this time hasn't been away: his line broke, as by a phone call. */
export const SHORT_ABSENCE_MS = 300_000;
/** A fight with a boss, a contest or a short game takes half an hour at most. The way back takes some minutes. */
const LONGEST_PLAY_MS = 2_400_000;
/** The time in which a player gets from one room to the next, also by way of the hall, and a friend follows him. */
const CHANGE_MS = 60_000;
const LOOKS_AGAIN_MS = 5000;
/** How long a fight in an ordinary sea takes at most. A player may leave a longer one and come back. */
const LONGEST_FIGHT_MS = 180_000;

/**
 * A seat that its player has left or lost, and how long it waits for him. If he is back in time, he pays no entrance
 * and finds his multiple, lock and skills as they were, if need be on another chair of the same kind of room.
 */
interface Place {
  readonly seat: Seat;
  until: number;
}

function checkLevel(player: Player, kind: RoomRules): void {
  const level = levelForRoom(kind);
  if (player.level < level) throw turnedAway(`${kind.name}需要达到${level}级才能进入`);
}

function checkBeans(player: Player, kind: RoomRules): void {
  if (player.wallet.score < kind.minScore)
    throw turnedAway(
      `进入${kind.name}需要携带${markedBeans(kind.minScore)}幸运豆${player.wallet.savingsFor(kind.minScore)}`,
    );
}

/** The kinds of room, and who sits where. A room without a real player rests. */
export class Rooms {
  readonly skills = new Skills();
  readonly guests = new GuestList();
  private readonly kinds = new Map<number, RoomRules>(ROOM_KINDS.map(kind => [kind.serverId, kind]));
  private readonly seats = new Map<Player, Seat>();
  /** The timers that free the chairs of players whose lines stay lost. */
  private readonly releases = new WeakMap<Player, Timer>();
  /** The latest first. Each player has at most one in each kind of room. */
  private places: Place[] = [];

  constructor(private readonly world: World) {}

  /** The seats of all real players. */
  get seated(): Seat[] {
    return [...this.seats.values()];
  }

  /** Adds a kind of room that the hall doesn't list. Its feature tells clients the server id. */
  open(kind: RoomRules): RoomRules {
    const { serverId, name } = kind;
    const namesake = ROOM_KINDS.find(listed => listed.name[0] === name[0]);
    if (namesake) throw new Error(`Clients would take ${name} for ${namesake.name}`);
    if (kind.minScore > 0 && kind.minScore < leastScore(kind)) throw new Error(`${name} asks for too few beans`);
    if (this.kinds.has(serverId)) throw new Error(`The server id ${serverId} of ${name} is taken`);
    this.kinds.set(serverId, kind);
    return kind;
  }

  /** Withdraws a kind of room and frees its seats. The feature tells their players. */
  close(kind: RoomKind): void {
    for (const { player } of this.seatsIn(kind)) this.leave(player);
    this.kinds.delete(kind.serverId);
  }

  /** The kind with that server id, if the player may enter it. If a seat waits for him, he needs no beans. */
  admit(player: Player, serverId: number): RoomRules {
    const kind = this.kinds.get(serverId);
    if (!kind) throw turnedAway('该房间暂未开放');
    if (this.seatOf(player)?.room.kind === kind) return kind;
    const comesBack = this.seatAwaiting(player, kind) !== undefined;
    if (!comesBack) checkLevel(player, kind);
    kind.admit?.(player);
    if (kind.isOneTable && this.tablesFor(player, kind).some(room => !room.welcomesAnother))
      throw turnedAway('房间已满');
    // Beans are checked last, so that nobody saves them for a room that would turn him away all the same.
    if (!comesBack) checkBeans(player, kind);
    return kind;
  }

  /** Why the player can't fish there now, as he would read it at the door. It is asked before he is bound to a room. */
  obstacleTo(player: Player, kind: RoomKind): string | undefined {
    if (this.seatOf(player)?.room.placeId === kind.serverId) return undefined;
    return refusalOf(() => this.admit(player, kind.serverId));
  }

  /** The running rooms of a kind. */
  tablesOf(kind: RoomKind): Room[] {
    return [...new Set(this.seatsIn(kind).map(seat => seat.room))];
  }

  seatOf(player: Player): Seat | undefined {
    return this.seats.get(player);
  }

  /**
   * Calls a player elsewhere when he isn't busy. A seated player is called after a moment at the earliest, since the
   * clock may bring a boss at the same second. `endsAt` is for a call that is soon out of date: until then it also
   * waits for the end of a contest or another boss fight. A newcomer isn't called, since nothing leads back to his
   * first lesson.
   */
  onceIdle(player: Player, call: () => void, endsAt?: number): void {
    if (isGuided(player)) return;
    const latestAt = endsAt ?? this.world.clock.now() + LONGEST_FIGHT_MS;
    const isBusy = ({ isBoundToSea, room: { director, kind } }: Seat) =>
      isBoundToSea || director.isSweeping || (endsAt !== undefined && isPassing(kind));
    const look = (): void => {
      const seat = this.seatOf(player);
      if (seat && isBusy(seat) && this.world.clock.now() < latestAt) this.world.timers.after(LOOKS_AGAIN_MS, look);
      else call();
    };
    if (this.seatOf(player)) this.world.timers.after(LOOKS_AGAIN_MS, look);
    else call();
  }

  /** The room for a task that can be done anywhere: where the player sits, or else one of the hall's rooms. */
  suitedTo(player: Player): RoomKind {
    const seat = this.seatOf(player);
    return seat?.isPresent && hasOpenSea(seat) ? seat.room.kind : this.hallRoomFor(player);
  }

  /** The hall's room for pages that name none: where the player sits, or what he chose last, or suits his purse. */
  hallRoomFor(player: Player): RoomKind {
    const placeId = this.seatOf(player)?.room.placeId;
    return ROOM_KINDS.find(({ serverId }) => serverId === placeId) ?? chosenRoomOf(player) ?? roomThatLasts(player);
  }

  /** The seats that wait for the player, the latest first. */
  seatsAwaiting(player: Player): Seat[] {
    const now = this.world.clock.now();
    return this.places.filter(({ seat, until }) => seat.player === player && now < until).map(({ seat }) => seat);
  }

  /**
   * The least score that a page names. The client turns away a player who has less, so it is 0 for a player whose seat
   * waits for him, and for one who must hear first that his VIP level is too low.
   */
  scoreAsked(player: Player, kind: RoomKind & { minVip?: number }): number {
    const { minScore, minVip = 0 } = kind;
    return player.record.vip < minVip || this.seatAwaiting(player, kind) ? 0 : minScore;
  }

  /** The players who have sat with this one lately, and he with them, the latest first. */
  friendsOf({ id, record }: Player): Player[] {
    const neighbours = record.neighbours?.map(neighbour => this.world.accounts.withId(neighbour)) ?? [];
    return neighbours.filter(it => it !== undefined).filter(it => it.record.neighbours?.includes(id));
  }

  seatsIn(kind: RoomKind): Seat[] {
    return this.seated.filter(seat => seat.room.kind === kind);
  }

  /** Seats the player where he was, or else beside a friend, opposite a lone stranger, or in a new room. */
  sitDown(player: Player, serverId: number): Seat {
    const kind = this.admit(player, serverId);
    const held = this.seatOf(player);
    const former = this.seatAwaiting(player, kind);
    if (!isPassing(kind)) this.giveUpPlaces(player);
    if (held?.room.kind === kind) return this.resume(held);
    this.leave(player);
    if (isPassing(kind)) this.awaitReturn(player);
    // Pages lead the player to the hall's room that he chose last. A room to which the guide leads isn't his choice.
    if (!former && isListed(kind) && !isGuided(player)) player.record.hallRoom = serverId;
    const seat = this.tableFor(player, kind, former?.room).seat(player);
    this.seats.set(player, seat);
    if (former) {
      seat.continueFrom(former);
      for (const [rule, run] of former.skillRuns) seat.skillRuns.set(rule, run);
    }
    return seat;
  }

  leave(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat) return;
    this.releases.get(player)?.cancel();
    // The bullets come back first, so that what is told of a play's end includes them.
    seat.recallBullets();
    this.world.hooks.emit('leaveRoom', seat);
    this.seats.delete(player);
    seat.room.vacate(seat);
    if (seat.isPresent) this.keepPlace(seat, 0);
  }

  /** The player's socket is gone. Nobody else gets his chair for a while, and he may come back even later. */
  keepSeat(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat?.isPresent) return;
    seat.setPresent(false);
    this.keepPlace(seat, SEAT_KEPT_MS + SHORT_ABSENCE_MS);
    const timer = this.world.timers.after(SEAT_KEPT_MS, () => this.leave(player));
    this.releases.set(player, timer);
  }

  /**
   * Lets the seat wait that the player has just left for a fight, a contest or a short game, or for a room that turns
   * him away. The seats that wait already, as for one who goes on to another fight, wait on.
   */
  awaitReturn(player: Player): void {
    const seats = [this.justLeft(player), ...this.seatsAwaiting(player)];
    const until = this.world.clock.now() + LONGEST_PLAY_MS;
    for (const place of this.places) if (seats.includes(place.seat)) place.until = until;
  }

  closeAll(): void {
    for (const player of this.seats.keys()) this.leave(player);
  }

  /** Notes a seat that its player has left or lost. It replaces his last one in that kind of room. */
  private keepPlace(seat: Seat, ms: number): void {
    const now = this.world.clock.now();
    const isSame = (other: Seat) => other.player === seat.player && other.room.kind === seat.room.kind;
    const others = this.places.filter(place => now - place.until < CHANGE_MS && !isSame(place.seat));
    this.places = [{ seat, until: now + ms }, ...others];
  }

  /** The player has chosen where to sit, so no seat waits for him any longer. */
  private giveUpPlaces(player: Player): void {
    const now = this.world.clock.now();
    for (const place of this.places) if (place.seat.player === player) place.until = Math.min(place.until, now);
  }

  private resume(seat: Seat): Seat {
    this.releases.get(seat.player)?.cancel();
    seat.setPresent(true);
    return seat;
  }

  private seatAwaiting(player: Player, { serverId }: RoomKind): Seat | undefined {
    return this.seatsAwaiting(player).find(({ room }) => room.kind === this.kinds.get(serverId));
  }

  private justLeft(player: Player): Seat | undefined {
    const since = this.world.clock.now() - CHANGE_MS;
    return this.places.find(({ seat, until }) => seat.player === player && until > since)?.seat;
  }

  private tablesFor(player: Player, kind: RoomRules): Room[] {
    return this.tablesOf(kind).filter(({ party }) => party === kind.partyOf?.(player));
  }

  private tableFor(player: Player, kind: RoomRules, former?: Room): Room {
    const tables = this.tablesFor(player, kind);
    if (kind.isOneTable && tables.length > 0) return tables[0];
    if (former?.isFreeFor(player)) return former;
    const free = tables.filter(table => table.welcomesAnother);
    const friends = this.friendsOf(player);
    const withFriend = free.find(({ humans }) => friends.includes(humans[0].player));
    const strangers = this.mayBeFollowed(player) ? [] : free;
    const withStranger = strangers.find(({ humans }) => !this.mayBeFollowed(humans[0].player));
    return withFriend ?? withStranger ?? new Room(this.world, kind, kind.partyOf?.(player));
  }

  /** Whether the player has just left somebody who may be on his way to the same room. */
  private mayBeFollowed(player: Player): boolean {
    const left = this.justLeft(player)?.room;
    const seats = [...this.seated, ...this.places.map(({ seat }) => seat)];
    return seats.some(seat => seat.room === left && seat.player !== player);
  }
}
