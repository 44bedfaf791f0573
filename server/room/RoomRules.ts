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

/** How a room's sea is filled. What is left out is as in the hall's rooms. */
export interface Waves {
  casts?: readonly Cast[];
  /** The kinds of the bosses, one for each scene. */
  bosses?: readonly number[];
  /** Whether files of fish and scene changes may come now. Clients lift a fire ban with every formation. */
  hasFormations?(room: Room): boolean;
}

/** A kind of room, with everything in which it differs from the hall's rooms. The rules hold for robots, too. */
export interface RoomRules extends RoomKind {
  /** The key under which players keep things for this kind of room, such as free draws. Unless said, the server id. */
  keptUnder?: number;
  /**
   * For a rented room, the hall's room that it stands for: it has the same guests, plays, wings, boss instances,
   * treasure hunts, merit, tasks and drops, and everything counts as done there.
   */
  standsFor?: RoomKind;
  /** Refuses a player by throwing `turnedAway`. It is asked more than once, and before his beans are checked. */
  admit?(player: Player): void;
  /** The player's party. Only players of one party share a table, such as the members of a club. */
  partyOf?(player: Player): string | number;
  /** Whether a party has a single table, so that a third player is turned away. */
  isOneTable?: boolean;
  /** With false, the other chair stays empty unless `room.seatRobot` is called. */
  robots?: boolean;
  /** The robot that keeps a lone player company, if any. Without this, anybody may. */
  companion?(room: Room): Profile | undefined;

  waves?: Waves;
  /** How long the room is still open, if it ends by the clock. */
  secondsLeft?(): number;
  /** Whether the seat's time is up. A player who leaves it then hasn't chosen to. */
  isOver?(seat: Seat): boolean;

  /** Calls a player back to what he was fighting there, when his hall opens after a lost line or another call. */
  callBack?(seat: Seat): void;

  /** For a room without waves, the boss that stands there alone, with his seconds left. Between fights: none. */
  loneBoss?(room: Room): BossCall | undefined;

  /** Amends a shot's price and power, after all features. */
  load?(seat: Seat, shot: Shot): void;
  /** Called when a seat gets the price of so many shots back. It gives back what else they have used up. */
  recall?(seat: Seat, count: number): void;
  /** Fields for every answer to a shot, also to one that didn't count. */
  shotReply?(seat: Seat): Draft<GameServerFishFireResp>;
  /** Decides a hit instead of the dice, where hits are damage. It owes the player a hit's worth: see `payBack`. */
  hit?: HitRule;
  /** Amends what a catch pays and reports, after all features. */
  settle?(seat: Seat, haul: Haul): void;
}

/** Whether the hall has a tile for the room. */
export const isListed = (kind: RoomKind): boolean => ROOM_KINDS.includes(kind);

/** Whether the room is fished like the hall's rooms, with their guests, plays, bosses and wings. */
export const isOrdinary = (kind: RoomRules): boolean => isListed(kind.standsFor ?? kind);

/** How many shots a player must be able to pay when he begins to fire. With fewer he would be broke in seconds. */
export const SHOTS_TO_BEGIN = 100;

/** The least score that a room may ask for, if it asks for any. */
export const leastScore = ({ multiples }: RoomKind): number => SHOTS_TO_BEGIN * multiples[0];

/** A room's least score may buy only a hundred shots, which isn't enough to send a player there. */
const SHOTS_IN_HAND = 1000;

/** What a player must have before the game leads him to such a room. */
export const comfortableScore = ({ minScore, multiples }: RoomKind): number =>
  Math.max(minScore, SHOTS_IN_HAND * multiples[0]);

/** The hall's room that the player chose last, if his purse still passes its door. */
export const chosenRoomOf = ({ record, wallet }: Player): RoomKind | undefined =>
  ROOM_KINDS.find(({ serverId, minScore }) => serverId === record.hallRoom && wallet.score >= minScore);

/** The dearest of the hall's rooms in which the player can go on firing for a while. */
export const roomThatLasts = ({ level, wallet }: Player): RoomKind =>
  ROOM_KINDS.findLast(kind => level >= levelForRoom(kind) && wallet.score >= comfortableScore(kind)) ?? ROOM_KINDS[0];

/** The dearest of the hall's rooms that suits the player: where his beans last, or a dearer one that he has chosen. */
export function bestRoomFor(player: Player): RoomKind {
  const [lasting, chosen = lasting] = [roomThatLasts(player), chosenRoomOf(player)];
  return chosen.minScore > lasting.minScore ? chosen : lasting;
}

/** The key for what players keep for a kind of room. Rented rooms have server ids of their own, but one key. */
export const keyOf = ({ keptUnder, serverId }: RoomRules): number => keptUnder ?? serverId;

/**
 * The multiple with which a player begins: the one that he chose last in this kind of room, or what he can pay of it.
 * While the newcomers' guide leads him, it is the least one.
 */
export function multipleFor({ player: { record, wallet }, room: { kind }, isGuided }: Seat): number {
  if (isGuided) return kind.multiples[0];
  const most = Math.min(record.multiples?.[keyOf(kind)] ?? 0, wallet.score / SHOTS_TO_BEGIN);
  return kind.multiples.findLast(multiple => multiple <= most) ?? kind.multiples[0];
}

/** Whether catches earn a score of the room's own. Nothing may take a player from the sea there. */
export const isContest = ({ settle }: RoomRules): boolean => settle !== undefined;

/** Whether players come for one fight or contest, and then go on where they were. */
export const isPassing = (kind: RoomRules): boolean => kind.loneBoss !== undefined || isContest(kind);

/** The refusal that leads a client back to the hall. */
export const turnedAway = (reason: string): Refusal => new Refusal(reason, ErrorCode.ENTER_ROOM_REFUSED);
