import { levelForRoom, ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { type Draft, ErrorCode, type GameServerFishFireResp } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Profile } from '../company/Profile';
import { Refusal } from '../core/Refusal';
import type { Haul, HitRule } from './Haul';
import type { Shot } from './Magazine';
import type { Room } from './Room';
import type { Seat } from './Seat';
import type { BossCall } from './Spawner';
import type { Cast } from './Stock';

/** A sea of schools. What is left out is as in the hall's rooms. */
export interface Waves {
  casts?: readonly Cast[];
  /** Their kinds, one to a scene. */
  bosses?: readonly number[];
  /** Whether files of fish and scene changes may come now. Clients lift a fire ban on every formation. */
  hasFormations?(room: Room): boolean;
}

/** A kind of room, with all in which it differs from the hall's. The rules hold for a robot too. */
export interface RoomRules extends RoomKind {
  /** The key of what players keep for this kind of room, such as free draws: its server id, unless said. */
  keptUnder?: number;
  /**
   * The hall's room that it replaces for whoever pays for his own: guests, plays of a catch, wings, boss instances, treasure
   * hunts, the league's merit, tasks and drops are as there, and count as done there.
   */
  standsFor?: RoomKind;
  /** Asked more than once, and before the score. It says no by throwing `turnedAway`. */
  admit?(player: Player): void;
  /** Only players of one party share a table, such as the members of a club. */
  partyOf?(player: Player): string | number;
  /** A party has a single table, and a third player is turned away. */
  isOneTable?: boolean;
  /** False leaves the other chair empty, unless `room.seatRobot` is called. */
  robots?: boolean;
  /** Who keeps a lone player company there, or nobody; without it, anybody. */
  companion?(room: Room): Profile | undefined;

  waves?: Waves;
  /** For a room that ends by the clock, whatever its players do. */
  secondsLeft?(): number;
  /** Its time is up, so whoever leaves it now hasn't chosen to. */
  isOver?(seat: Seat): boolean;

  /** Calls a player back to what he was fighting there, as his hall opens after a lost line or another call. */
  callBack?(seat: Seat): void;

  /** In place of waves: the boss that stands there alone, with the seconds that it has left; nothing between fights. */
  loneBoss?(room: Room): BossCall | undefined;

  /** The last word on a shot's price and power. */
  load?(seat: Seat, shot: Shot): void;
  /** The price of so many shots has just come back. Give back whatever else they have used up. */
  recall?(seat: Seat, count: number): void;
  /** Goes into every answer to a shot, also to one that didn't count. */
  shotReply?(seat: Seat): Draft<GameServerFishFireResp>;
  /** In place of the dice, where a hit is damage. It owes the player what a hit is worth: see `payBack`. */
  hit?: HitRule;
  /** The last word on what a catch pays and reports. */
  settle?(seat: Seat, haul: Haul): void;
}

/** Whether the hall has a tile for it. */
export const isListed = (kind: RoomKind): boolean => ROOM_KINDS.includes(kind);

/** Whether it is fished as the hall's rooms are: with their guests, plays, bosses and wings. */
export const isOrdinary = (kind: RoomRules): boolean => isListed(kind.standsFor ?? kind);

/** Whoever begins to fire, in a new room or at his last multiple, must have so many shots. Else he is broke in seconds. */
export const SHOTS_TO_BEGIN = 100;

/** A room that asks for a score asks for this or more. */
export const leastScore = ({ multiples }: RoomKind): number => SHOTS_TO_BEGIN * multiples[0];

/** Being let in isn't enough: a room's least score buys a hundred shots in the dearest rooms, and then he is broke. */
const SHOTS_IN_HAND = 1000;

/** What a player must carry before the game leads him to such a room. */
export const comfortableScore = ({ minScore, multiples }: RoomKind): number =>
  Math.max(minScore, SHOTS_IN_HAND * multiples[0]);

/** The hall's room that the player has chosen last, while his purse passes its door. */
export const chosenRoomOf = ({ record, wallet }: Player): RoomKind | undefined =>
  ROOM_KINDS.find(({ serverId, minScore }) => serverId === record.hallRoom && wallet.score >= minScore);

/** The highest stakes at which a player can go on firing for a while. */
export const roomThatLasts = ({ level, wallet }: Player): RoomKind =>
  ROOM_KINDS.findLast(kind => level >= levelForRoom(kind) && wallet.score >= comfortableScore(kind)) ?? ROOM_KINDS[0];

/** The highest stakes that suit a player: where his beans last, or a dearer room that he has chosen all the same. */
export function bestRoomFor(player: Player): RoomKind {
  const [lasting, chosen = lasting] = [roomThatLasts(player), chosenRoomOf(player)];
  return chosen.minScore > lasting.minScore ? chosen : lasting;
}

/** Rented rooms have server ids of their own, but one key. */
export const keyOf = ({ keptUnder, serverId }: RoomRules): number => keptUnder ?? serverId;

/**
 * The multiple that the player has chosen last in this kind of room, or what he can pay of it. While the newcomers'
 * guide leads him, he begins with the least.
 */
export function multipleFor({ player: { record, wallet }, room: { kind }, isGuided }: Seat): number {
  if (isGuided) return kind.multiples[0];
  const most = Math.min(record.multiples?.[keyOf(kind)] ?? 0, wallet.score / SHOTS_TO_BEGIN);
  return kind.multiples.findLast(multiple => multiple <= most) ?? kind.multiples[0];
}

/** Whether its catches earn a score of its own. Nothing may take a player from the sea there. */
export const isContest = ({ settle }: RoomRules): boolean => settle !== undefined;

/** Whether players come there for one fight or contest, and then go on where they were. */
export const isPassing = (kind: RoomRules): boolean => kind.loneBoss !== undefined || isContest(kind);

/** The refusal that leads a client back to the hall. */
export const turnedAway = (reason: string): Refusal => new Refusal(reason, ErrorCode.ENTER_ROOM_REFUSED);
