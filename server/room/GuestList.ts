import type { Room } from './Room';
import { isOrdinary } from './RoomRules';
import type { Cast } from './Stock';

/** Kinds that visit now and then: those of a season, an event or a play. */
export interface Guests {
  kinds: readonly number[];
  /** Whether the guests come to that room at all. Without this they come to all ordinary rooms. */
  isHome?(room: Room): boolean;
  /** Whether the guests may come now. */
  visit?(room: Room): boolean;
  /** Releases a kind that needs more than a fish on a path, such as a tip before it. */
  release?(room: Room, kind: number): void;
}

/** Decides which guests come next. Every entry gets the same share, however many kinds it has. */
export class GuestList {
  private readonly entries: Guests[] = [];
  private readonly waiting = new WeakMap<Room, Guests[]>();
  private readonly residents = new Map<number, Cast[]>();

  /** Settles kinds in the rooms of that `serverId`. They are no guests there, but swim there all the time. */
  settle(serverId: number, cast: Cast): void {
    this.residents.set(serverId, [...this.residentsOf(serverId), cast]);
  }

  residentsOf(serverId: number): readonly Cast[] {
    return this.residents.get(serverId) ?? [];
  }

  add(guests: Guests): void {
    this.entries.push(guests);
  }

  /** Lets the next guest in, if one may come that isn't there already. */
  sendNext(room: Room): void {
    const { dice } = room.world;
    const present = new Set(room.sea.fish.map(({ species }) => species.kind));
    const absent = ({ kinds }: Guests) => kinds.filter(kind => !present.has(kind));
    const queue = this.waiting.get(room) ?? dice.shuffled(this.entries);
    const mayCome = ({ isHome, visit }: Guests) => (isHome?.(room) ?? isOrdinary(room.kind)) && (visit?.(room) ?? true);
    const next = queue.find(guests => mayCome(guests) && absent(guests).length > 0);
    if (!next) return;
    this.waiting.set(room, [...queue.filter(guests => guests !== next), next]);
    this.release(room, dice.pick(absent(next)), next);
  }

  /** Releases any kind in the way that suits it. */
  release(room: Room, kind: number, guests = this.entries.find(({ kinds }) => kinds.includes(kind))): void {
    if (guests?.release) guests.release(room, kind);
    else room.spawner.releaseKind(kind);
  }
}
