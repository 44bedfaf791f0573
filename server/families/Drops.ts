import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Occasion } from '../calendar/Occasion';
import type { World } from '../core/World';
import type { CaughtFish } from '../room/Haul';
import type { Fish } from '../room/Sea';
import type { Seat } from '../room/Seat';

/** What caught fish may leave behind. */
export interface Drop {
  /** The `serverId`s of the rooms, and the kinds of fish. Without them it drops in every room, or from every kind. */
  rooms?: readonly number[];
  kinds?: readonly number[];
  /** It drops only while this runs. */
  during?: Occasion;
  /** The chance for each catch, from 0 to 1. */
  chance: number | ((fish: Fish, seat: Seat, value: number) => number);
  /** One of the awards drops, chosen by weight. A function chooses the award itself. */
  awards: readonly (Award & { weight?: number })[] | ((fish: Fish, seat: Seat) => Award);
  onDropped?(player: Player, award: Award): void;
}

/** A chance that grows with the fish's worth, so that it is the same for every shot whatever it is aimed at. */
export const byWorth =
  (perPoint: number, highest = 1) =>
  ({ species }: Fish): number =>
    Math.min(highest, species.worth * perPoint);

/** A chance for a drop that is dearer than the cheapest shots: it grows with the beans that the catch stands for. */
export const byValue =
  (perBean: number, highest = 1) =>
  (_fish: Fish, _seat: Seat, value: number): number =>
    Math.min(highest, value * perBean);

/** The drops of all features. */
export class Drops {
  readonly declared: Drop[] = [];

  constructor(private readonly world: World) {}

  add(...drops: Drop[]): void {
    this.declared.push(...drops);
  }

  /**
   * Gives the catcher what the fish leaves behind, and returns it. The drops of the fish's kind come first: clients
   * count on finding them on the fish's own roller.
   */
  roll(seat: Seat, caught: CaughtFish): Award[] {
    return [...this.rollBorne(seat, caught), ...this.give(seat, caught, ({ kinds }) => !kinds)];
  }

  /** Gives the catcher what a fish leaves that another fish has taken along: only the drops of its kind. */
  rollBorne(seat: Seat, caught: CaughtFish): Award[] {
    return this.give(seat, caught, ({ kinds }) => kinds !== undefined);
  }

  private give(seat: Seat, caught: CaughtFish, isMeant: (drop: Drop) => boolean): Award[] {
    return this.declared
      .filter(isMeant)
      .filter(drop => this.falls(drop, seat, caught))
      .map(drop => {
        const { id, count } = this.choose(drop, seat, caught.fish);
        seat.player.wallet.give({ id, count });
        drop.onDropped?.(seat.player, { id, count });
        this.world.hooks.emit('dropped', seat, { id, count });
        return { id, count };
      });
  }

  private falls({ rooms, kinds, during, chance }: Drop, seat: Seat, { fish, value }: CaughtFish): boolean {
    if (rooms && !rooms.includes(seat.room.placeId)) return false;
    if (kinds && !kinds.includes(fish.species.kind)) return false;
    if (during && !during.isOpen(seat.player)) return false;
    return this.world.dice.chance(typeof chance === 'function' ? chance(fish, seat, value) : chance);
  }

  private choose({ awards }: Drop, seat: Seat, fish: Fish): Award {
    if (typeof awards === 'function') return awards(fish, seat);
    return this.world.dice.weighted(awards.map(award => ({ weight: 1, ...award })));
  }
}
