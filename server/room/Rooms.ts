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

export const SEAT_KEPT_MS = 60_000;
/** A client ends its stay before it asks for another room, so a refusal comes at most this much later. */
const CHANGE_MS = 10_000;
/**
 * Whoever is back sooner hasn't been away: his line broke, as by a call, or the game has called him to a play that is over
 * again. If his seat is gone, he gets another one in the same kind of room. It asks for no entrance, and finds his multiple
 * and his lock as he left them.
 */
export const SHORT_ABSENCE_MS = 300_000;
/** Friends who go to a room together tap it within so long. */
const FRIEND_FOLLOWS_MS = 30_000;
const LOOKS_AGAIN_MS = 5000;
/** No fight in an ordinary sea lasts longer. From one that does, a player may go and come back. */
const LONGEST_FIGHT_MS = 180_000;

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
  /** The cheaper room in which the game has advised each player to save his beans. */
  readonly refuges = new WeakMap<Player, RoomKind>();
  private readonly kinds = new Map<number, RoomRules>(ROOM_KINDS.map(kind => [kind.serverId, kind]));
  private readonly seats = new Map<Player, Seat>();
  private readonly kept = new Map<Seat, Timer>();
  /** Those whose players have followed a call that leads to no other room. */
  private readonly lent = new WeakSet<Seat>();
  /** When each player left his last seat, and the seats that he may come back to, that one first. */
  private readonly left = new WeakMap<Player, { seats: Seat[]; at: number }>();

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

  /** The kind with that server id, if the player may enter it. A seat that is kept for him asks for nothing. */
  admit(player: Player, serverId: number): RoomRules {
    const kind = this.kinds.get(serverId);
    if (!kind) throw turnedAway('该房间暂未开放');
    if (this.seatOf(player)?.room.kind === kind) return kind;
    const isBack = this.lostBy(player, kind) !== undefined;
    if (!isBack) checkLevel(player, kind);
    this.checkPlace(player, kind);
    // They come last: nobody shall save them for a room that would turn him away all the same.
    if (!isBack) checkBeans(player, kind);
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

  /**
   * The seats that the player hasn't left for good, the last first: his line or a call has cost him one a short while ago,
   * or may yet, and others wait until the fight or the contest is over for which he has left them.
   */
  seatsLostBy(player: Player): Seat[] {
    const held = this.seatOf(player);
    const [last, ...before] = held ? this.withThoseBefore(held) : this.leftWithin(player, SHORT_ABSENCE_MS);
    return last && (!last.isPresent || this.lent.has(last)) ? [last, ...before] : before;
  }

  /**
   * The least score that a page names, whose client looks at it first: none to whoever lacks the VIP level, or comes back
   * to his seat.
   */
  scoreAsked(player: Player, kind: RoomKind & { minVip?: number }): number {
    const { minScore, minVip = 0 } = kind;
    return player.record.vip < minVip || this.lostBy(player, kind) ? 0 : minScore;
  }

  /** Each is among the last whom the other sat with, the latest first. */
  friendsOf({ id, record }: Player): Player[] {
    const neighbours = record.neighbours?.map(neighbour => this.world.accounts.withId(neighbour)) ?? [];
    return neighbours.filter(it => it !== undefined).filter(it => it.record.neighbours?.includes(id));
  }

  seatsIn(kind: RoomKind): Seat[] {
    return this.seated.filter(seat => seat.room.kind === kind);
  }

  /**
   * The seat that was kept for the player, else one as locked as his last, else one opposite a lone player, else one in
   * a new room. Those whom he sat with last come first, and no stranger takes their places: they may be friends.
   */
  sitDown(player: Player, serverId: number): Seat {
    const kind = this.admit(player, serverId);
    const held = this.seatOf(player);
    if (held?.room.kind === kind) return this.resume(held);
    const lost = this.lostBy(player, kind);
    this.leave(player);
    if (!lost) this.noteChoice(player, kind);
    const room = lost?.room.isLockedBy(player) ? lost.room : this.tableFor(player, kind);
    const seat = room.seat(player);
    if (lost) seat.continueFrom(lost);
    this.seats.set(player, seat);
    return seat;
  }

  leave(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat) return;
    this.stopKeeping(seat);
    // First, so that whatever is told of a play's end counts them.
    seat.recallBullets();
    this.world.hooks.emit('leaveRoom', seat);
    this.seats.delete(player);
    seat.room.vacate(seat);
    this.left.set(player, { seats: this.withThoseBefore(seat), at: this.world.clock.now() });
  }

  /**
   * For whoever has left his seat for another room, which turns him away: it waits for him as after a lost line. A room
   * that is over, such as a match's, turns away those who come back to it.
   */
  giveBack(player: Player, refusedId: number): void {
    const [old] = this.leftWithin(player, CHANGE_MS);
    if (!old || this.seatOf(player)) return;
    const { kind, party, humans, isLocked, welcomesAnother } = old.room;
    if (kind.serverId === refusedId || !this.kinds.has(kind.serverId)) return;
    if (refusalOf(() => this.checkPlace(player, kind)) !== undefined) return;
    const isFree = isLocked ? old.room.isLockedBy(player) : humans.length === 0 || welcomesAnother;
    const [table] = kind.isOneTable ? this.tablesFor(player, kind) : [];
    const room = table ?? (isFree ? old.room : new Room(this.world, kind, party));
    const seat = room.seat(player);
    seat.continueFrom(old);
    this.seats.set(player, seat);
    this.skills.carryOver(old, seat);
    this.keepSeat(player);
  }

  /** The player leaves his seat for a short game outside of all rooms, which the clock has begun. */
  lendSeat(player: Player): void {
    const seat = this.seatOf(player);
    if (seat) this.lent.add(seat);
  }

  /** The player's socket is gone: his seat waits a while for him to reconnect. */
  keepSeat(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat?.isPresent) return;
    seat.setPresent(false);
    const timer = this.world.timers.after(SEAT_KEPT_MS, () => this.leave(player));
    this.kept.set(seat, timer);
  }

  closeAll(): void {
    for (const player of this.seats.keys()) this.leave(player);
  }

  /**
   * Where the game has sent a player isn't what he has chosen: the newcomers' guide leads him to a room that he couldn't
   * afford by himself, and after the advice to save his beans it's his purse that decides. A private room asks for nothing.
   */
  private noteChoice(player: Player, kind: RoomRules): void {
    const isAdvised = this.refuges.get(player) === kind;
    this.refuges.delete(player);
    if (isListed(kind) && !isGuided(player)) player.record.hallRoom = isAdvised ? undefined : kind.serverId;
  }

  private lostBy(player: Player, { serverId }: RoomKind): Seat | undefined {
    return this.seatsLostBy(player).find(({ room }) => room.kind.serverId === serverId);
  }

  /** What the player had left by that time, if that was a short while before. */
  private leftWithin(player: Player, ms: number, time = this.world.clock.now()): Seat[] {
    const last = this.left.get(player);
    return last && time - last.at <= ms ? last.seats : [];
  }

  /** Before a fight's seat or a contest's come those that its player has left for it. */
  private withThoseBefore(seat: Seat): Seat[] {
    const { player, room, takenAt } = seat;
    const before = isPassing(room.kind) ? this.leftWithin(player, SHORT_ABSENCE_MS, takenAt) : [];
    return [seat, ...before.filter(other => other.room.kind !== room.kind)];
  }

  /** What the room asks of whoever has sat there a moment ago, too. */
  private checkPlace(player: Player, kind: RoomRules): void {
    kind.admit?.(player);
    if (kind.isOneTable && this.tablesFor(player, kind).some(room => !room.welcomesAnother))
      throw turnedAway('房间已满');
  }

  private tablesFor(player: Player, kind: RoomRules): Room[] {
    return this.tablesOf(kind).filter(({ party }) => party === kind.partyOf?.(player));
  }

  private tableFor(player: Player, kind: RoomRules): Room {
    const free = this.tablesFor(player, kind).filter(table => table.welcomesAnother);
    const besideFriends = this.friendsOf(player).map(friend => free.find(({ humans }) => humans[0].player === friend));
    const withFriend = besideFriends.find(table => table !== undefined);
    if (withFriend || kind.isOneTable) return withFriend ?? free[0] ?? this.newTable(player, kind);
    const withStranger = this.mayBeFollowed(player)
      ? undefined
      : free.find(({ humans }) => !this.awaitsFriend(humans[0]));
    return withStranger ?? this.newTable(player, kind);
  }

  private newTable(player: Player, kind: RoomRules): Room {
    return new Room(this.world, kind, kind.partyOf?.(player));
  }

  private mayBeFollowed(player: Player): boolean {
    return this.friendsOf(player).some(friend => this.mayFollow(friend, player));
  }

  /**
   * He sits where the two have just parted, or has no seat, but has come online or left one a short while ago. Later he is
   * busy with something else.
   */
  private mayFollow(friend: Player, player: Player): boolean {
    if (!friend.session) return false;
    const room = this.seatOf(friend)?.room;
    if (room) return room.humans.length === 1 && room === this.leftWithin(player, FRIEND_FOLLOWS_MS)[0]?.room;
    const freeSince = Math.max(friend.session.openedAt, this.left.get(friend)?.at ?? 0);
    return this.world.clock.now() - freeSince <= SHORT_ABSENCE_MS;
  }

  private awaitsFriend({ player, takenAt }: Seat): boolean {
    return this.world.clock.now() - takenAt < FRIEND_FOLLOWS_MS && this.mayBeFollowed(player);
  }

  private resume(seat: Seat): Seat {
    this.stopKeeping(seat);
    seat.setPresent(true);
    return seat;
  }

  private stopKeeping(seat: Seat): void {
    this.kept.get(seat)?.cancel();
    this.kept.delete(seat);
  }
}
