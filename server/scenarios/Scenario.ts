import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Seat } from '../room/Seat';

/** A world in which something can be played at once. It holds only what the scenario names. */
export interface Scenario {
  /** One line for the page of scenarios. */
  about?: string;
  level?: number;
  vip?: number;
  /** These replace what a newcomer has. */
  score?: number;
  tickets?: number;
  props?: readonly Award[];
  /** The id of the cannon skin that is worn. */
  skin?: string;
  /** Whether the guides are still to be played. */
  guides?: boolean;
  /** Values that replace the server's configuration. */
  config?: Record<string, string | number | object>;
  /** The types of the activities that run. With 'calendar', these are the calendar's for the date. */
  activities?: readonly number[] | 'calendar';
  season?: number;
  /** Which day of their run it is; the first, unless said. */
  day?: number;
  /** The date, such as "2027-02-06", at noon. It can't be in the past. */
  date?: string;
  /** How many days ago the account was made. */
  age?: number;
  /** Arranges what else the account needs, such as a feature's own state. */
  arrange?(player: Player): void;
}

/** Makes something rare or slow happen now. If it can't, it throws a `Refusal` that says why. */
export type Cue = (player: Player, value?: number) => void;

export function seatForCue(world: World, player: Player): Seat {
  const seat = world.rooms.seatOf(player);
  if (!seat) throw new Refusal('Take a seat in a room first');
  return seat;
}

/** A player who can enter every room, and afford everything that is sold. */
export const VETERAN = { level: 30, vip: 3, score: 20_000_000, tickets: 20_000, age: 60 } satisfies Scenario;
