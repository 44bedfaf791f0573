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

/** A player whose line breaks keeps his chair for so long. */
export const SEAT_KEPT_MS = 60_000;
/** A player who is back sooner hasn't been away: his line broke, as by a call. */
export const SHORT_ABSENCE_MS = 300_000;
/** No fight with a boss, no contest and no short game takes longer. */
const LONGEST_PLAY_MS = 1_800_000;
/** A player gets from one room to the next in this time, also by way of the hall, and so does a friend who follows him. */
const CHANGE_MS = 60_000;
const LOOKS_AGAIN_MS = 5000;
/** No fight in an ordinary sea lasts longer. From one that does, a player may go and come back. */
const LONGEST_FIGHT_MS = 180_000;

/**
 * A seat that its player has left or lost, and the time until which it waits for him. If he is back by then, he pays no
 * entrance and finds his multiple, his lock and his skills as they were, if need be on another chair of the same kind of room.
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

/** The kinds of room, and who sits where. A room rests when no real player has a seat in it. */
export class Rooms {
  readonly skills = new Skills();
  readonly guests = new GuestList();
  private readonly kinds = new Map<number, RoomRules>(ROOM_KINDS.map(kind => [kind.serverId, kind]));
  private readonly seats = new Map<Player, Seat>();
  /** They free the chairs of players whose lines stay lost. */
  private readonly releases = new WeakMap<Player, Timer>();
  /** The last first, and for each player at most one in each kind of room. */
  private places: Place[] = [];

  constructor(private readonly world: World) {}

  /** The seats of all real players. */
  get seated(): Seat[] {
    return [...this.seats.values()];
  }

  /** Adds a kind that the hall doesn't list: its feature tells clients the server id. */
  open(kind: RoomRules): RoomRules {
    const { serverId, name } = kind;
    const namesake = ROOM_KINDS.find(listed => listed.name[0] === name[0]);
    if (namesake) throw new Error(`Clients would take ${name} for ${namesake.name}`);
    if (kind.minScore > 0 && kind.minScore < leastScore(kind)) throw new Error(`${name} asks for too few beans`);
    if (this.kinds.has(serverId)) throw new Error(`The server id ${serverId} of ${name} is taken`);
    this.kinds.set(serverId, kind);
    return kind;
  }

  /** Withdraws a kind and frees its seats. Telling their players is up to the feature. */
  close(kind: RoomKind): void {
    for (const { player } of this.seatsIn(kind)) this.leave(player);
    this.kinds.delete(kind.serverId);
  }

  /** The kind with that server id, if the player may enter it. A seat that waits for him there asks for nothing. */
  admit(player: Player, serverId: number): RoomRules {
    const kind = this.kinds.get(serverId);
    if (!kind) throw turnedAway('该房间暂未开放');
    if (this.seatOf(player)?.room.kind === kind) return kind;
    const comesBack = this.seatAwaiting(player, kind) !== undefined;
    if (!comesBack) checkLevel(player, kind);
    kind.admit?.(player);
    if (kind.isOneTable && this.tablesFor(player, kind).some(room => !room.welcomesAnother))
      throw turnedAway('房间已满');
    // Beans come last, so that nobody saves them for a room that would turn him away all the same.
    if (!comesBack) checkBeans(player, kind);
    return kind;
  }

  /** Why he can't fish there now, in the words of its door. Ask before anything binds him to a room. */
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
   * Makes a call that leads a player elsewhere when he is in the middle of nothing. At his seat it waits a moment in any
   * case, since a boss that the clock brings comes at the same second. A call that shows for a moment only names the time
   * of its end, until which it also waits for a contest or for a fight with another boss to be over. A newcomer gets none:
   * it would take him out of his first lesson, to which nothing leads back.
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

  /** Where any task can be done: the sea at which the player sits, be it the hall's or not, else one of the hall's rooms. */
  suitedTo(player: Player): RoomKind {
    const seat = this.seatOf(player);
    return seat?.isPresent && hasOpenSea(seat) ? seat.room.kind : this.hallRoomFor(player);
  }

  /** For pages that can name no other: where the player sits, else where he has last chosen to, else what suits his purse. */
  hallRoomFor(player: Player): RoomKind {
    const placeId = this.seatOf(player)?.room.placeId;
    return ROOM_KINDS.find(({ serverId }) => serverId === placeId) ?? chosenRoomOf(player) ?? roomThatLasts(player);
  }

  /** The seats that wait for the player, the last first. */
  seatsAwaiting(player: Player): Seat[] {
    const now = this.world.clock.now();
    return this.places.filter(({ seat, until }) => seat.player === player && now < until).map(({ seat }) => seat);
  }

  /**
   * The least score that a page names. The client turns away a player who has less, so it is none for one whose seat waits
   * for him, and for one who must hear first that his VIP level is too low.
   */
  scoreAsked(player: Player, kind: RoomKind & { minVip?: number }): number {
    const { minScore, minVip = 0 } = kind;
    return player.record.vip < minVip || this.seatAwaiting(player, kind) ? 0 : minScore;
  }

  /** Each is among the last whom the other sat with, the latest first. */
  friendsOf({ id, record }: Player): Player[] {
    const neighbours = record.neighbours?.map(neighbour => this.world.accounts.withId(neighbour)) ?? [];
    return neighbours.filter(it => it !== undefined).filter(it => it.record.neighbours?.includes(id));
  }

  seatsIn(kind: RoomKind): Seat[] {
    return this.seated.filter(seat => seat.room.kind === kind);
  }

  /** Seats the player where he was, else beside a friend, else opposite a lone stranger, else in a new room. */
  sitDown(player: Player, serverId: number): Seat {
    const kind = this.admit(player, serverId);
    const held = this.seatOf(player);
    if (held?.room.kind === kind) return this.resume(held);
    const former = this.seatAwaiting(player, kind);
    this.leave(player);
    if (isPassing(kind)) this.awaitReturn(player);
    else this.giveUpPlaces(player);
    // Pages lead the player to the hall's room that he has chosen last. Where the newcomers' guide leads, he hasn't chosen.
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
    // First, so that whatever is told of a play's end counts them.
    seat.recallBullets();
    this.world.hooks.emit('leaveRoom', seat);
    this.seats.delete(player);
    seat.room.vacate(seat);
    if (seat.isPresent) this.keepPlace(seat, 0);
  }

  /** The player's socket is gone. For a while nobody else gets his chair, and he may come back even later. */
  keepSeat(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat?.isPresent) return;
    seat.setPresent(false);
    this.keepPlace(seat, SEAT_KEPT_MS + SHORT_ABSENCE_MS);
    const timer = this.world.timers.after(SEAT_KEPT_MS, () => this.leave(player));
    this.releases.set(player, timer);
  }

  /**
   * The player has just left his seat for a fight, a contest or a short game, or for a room that turns him away. So it waits
   * for him.
   */
  awaitReturn(player: Player): void {
    const last = this.justLeft(player);
    if (last) last.until = this.world.clock.now() + LONGEST_PLAY_MS;
  }

  closeAll(): void {
    for (const player of this.seats.keys()) this.leave(player);
  }

  /** Notes a seat that its player has left or lost, in place of his last one in that kind of room, and drops old ones. */
  private keepPlace(seat: Seat, ms: number): void {
    const now = this.world.clock.now();
    const isSame = (other: Seat) => other.player === seat.player && other.room.kind === seat.room.kind;
    const others = this.places.filter(place => now - place.until < CHANGE_MS && !isSame(place.seat));
    this.places = [{ seat, until: now + ms }, ...others];
  }

  /** The player has sat down elsewhere by his own choice, so no other seat waits for him any longer. */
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

  private justLeft(player: Player): Place | undefined {
    const since = this.world.clock.now() - CHANGE_MS;
    return this.places.find(({ seat, until }) => seat.player === player && until > since);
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

  /** The player has just left somebody, who may be on his way to the same room. */
  private mayBeFollowed(player: Player): boolean {
    const left = this.justLeft(player)?.seat.room;
    const seats = [...this.seated, ...this.places.map(({ seat }) => seat)];
    return seats.some(seat => seat.room === left && seat.player !== player);
  }
}
