import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Seat } from '../room/Seat';

/** A world in which something can be played at once. Nothing is listed in it but what it names. */
export interface Scenario {
  /** One line for the page of scenarios. */
  about?: string;
  level?: number;
  vip?: number;
  /** These take the place of what a newcomer has. */
  score?: number;
  tickets?: number;
  props?: readonly Award[];
  /** The id of the cannon skin that is worn. */
  skin?: string;
  /** The guides are still to be played. */
  guides?: boolean;
  /** Values of the configuration, in place of the server's. */
  config?: Record<string, string | number | object>;
  /** The types of the activities that run, or whatever the calendar has for the date. */
  activities?: readonly number[] | 'calendar';
  season?: number;
  /** The day of their run that it is; the first, unless said. */
  day?: number;
  /** Such as "2027-02-06", and not in the past; it is noon then. */
  date?: string;
  /** Days since the account was made. */
  age?: number;
  /** Whatever else the account needs, such as a feature's own state. */
  arrange?(player: Player): void;
}

/** Makes something rare or slow happen now. To say why it can't, it throws a `Refusal`. */
export type Cue = (player: Player, value?: number) => void;

export function seatForCue(world: World, player: Player): Seat {
  const seat = world.rooms.seatOf(player);
  if (!seat) throw new Refusal('Take a seat in a room first');
  return seat;
}

/** Every room is open to him, and he can afford whatever is sold. */
export const VETERAN = { level: 30, vip: 3, score: 20_000_000, tickets: 20_000, age: 60 } satisfies Scenario;
