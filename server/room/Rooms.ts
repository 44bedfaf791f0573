import type { RoomKind } from '@game/common/data/rooms';
import type { Player } from '../accounts/Player';
import type { Timer } from '../core/environment';
import type { World } from '../core/World';
import { Room } from './Room';
import type { Seat } from './Seat';

export const SEAT_KEPT_MS = 60_000;

/** Who sits where. A room exists as long as a real player has a seat in it. */
export class Rooms {
  private readonly seats = new Map<Player, Seat>();
  private readonly kept = new Map<Seat, Timer>();

  constructor(private readonly world: World) {}

  /** The seats of all real players. */
  get seated(): Seat[] {
    return [...this.seats.values()];
  }

  seatOf(player: Player): Seat | undefined {
    return this.seats.get(player);
  }

  seatsIn(kind: RoomKind): Seat[] {
    return this.seated.filter(seat => seat.room.kind === kind);
  }

  /** The seat that was kept for the player, else one opposite a lone player, else one in a new room. */
  sitDown(player: Player, kind: RoomKind): Seat {
    const held = this.seatOf(player);
    if (held?.room.kind === kind) return this.resume(held);
    this.leave(player);
    const room = this.seatsIn(kind).find(seat => seat.room.welcomesAnother)?.room ?? new Room(this.world, kind);
    const seat = room.seat(player);
    this.seats.set(player, seat);
    return seat;
  }

  leave(player: Player): void {
    const seat = this.seatOf(player);
    if (!seat) return;
    this.stopKeeping(seat);
    this.world.hooks.emit('leaveRoom', seat);
    this.seats.delete(player);
    seat.room.vacate(seat);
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

  private resume(seat: Seat): Seat {
    this.stopKeeping(seat);
    seat.setPresent(true);
    // The client has thrown its fish away, and a fish can't be pushed in the middle of its path.
    if (seat.room.humans.length === 1) seat.room.director.stop();
    return seat;
  }

  private stopKeeping(seat: Seat): void {
    this.kept.get(seat)?.cancel();
    this.kept.delete(seat);
  }
}
