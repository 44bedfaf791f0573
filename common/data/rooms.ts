import { markedBeans } from '../markedBeans';

/** The parts of the game that open with the player's level. */
export enum ModuleId {
  PRIZE = 1001,
  ROOM_BAI = 1002,
  ROOM_QIAN = 1003,
  ROOM_WAN = 1004,
  ROOM_ARENA = 1005,
  ROOM_MATCH = 1006,
  GIFTSHOP = 1007,
  ROOM_CLUB = 1008,
  ROOM_PRIVATE = 1009,
  ROOM_SMALLGAME = 1010,
}

/** Module id → the level that opens it. */
export const UNLOCK_LEVELS: ReadonlyMap<number, number> = new Map([
  [ModuleId.PRIZE, 4],
  [ModuleId.ROOM_BAI, 5],
  [ModuleId.ROOM_QIAN, 10],
  [ModuleId.ROOM_MATCH, 15],
  [ModuleId.ROOM_WAN, 20],
]);

export interface RoomKind {
  readonly typeId: number;
  readonly serverId: number;
  /** The name. The client tells the rooms apart by its first character. */
  readonly name: string;
  /** The module that must be open. */
  readonly moduleId?: number;
  /** The least score that a player must carry in. */
  readonly minScore: number;
  /** The cannon multiples, rising. */
  readonly multiples: readonly number[];
  /** Experience for each point of a caught fish's worth. */
  readonly expRate: number;
}

export const tenSteps = (step: number): number[] => Array.from({ length: 10 }, (_, i) => step * (i + 1));

/** What a room asks of a purse: at the door, and with each shot. */
export const priceInWords = ({ minScore, multiples: [leastShot] }: Pick<RoomKind, 'minScore' | 'multiples'>): string =>
  `携带${markedBeans(minScore)}，每炮${markedBeans(leastShot)}起`;

/** The kinds of room, from the lowest stakes to the highest. */
export const ROOM_KINDS: readonly RoomKind[] = [
  { typeId: 1, serverId: 101, name: '新手房', minScore: 0, multiples: tenSteps(10), expRate: 1 },
  {
    typeId: 2,
    serverId: 102,
    name: '百炮房',
    moduleId: ModuleId.ROOM_BAI,
    minScore: 10_000,
    multiples: tenSteps(100),
    expRate: 2,
  },
  {
    typeId: 3,
    serverId: 103,
    name: '千炮房',
    moduleId: ModuleId.ROOM_QIAN,
    minScore: 100_000,
    multiples: tenSteps(1000),
    expRate: 3,
  },
  {
    typeId: 4,
    serverId: 104,
    name: '万炮房',
    moduleId: ModuleId.ROOM_WAN,
    minScore: 1_000_000,
    multiples: tenSteps(10_000),
    expRate: 4,
  },
];

export const ROOM_NAMES = ROOM_KINDS.map(({ name }) => name);
/** For texts about what happens in these rooms only. 经典捕鱼 won't do: that page of the hall shows other rooms, too. */
export const ROOMS_IN_WORDS = `${ROOM_NAMES[0]}至${ROOM_NAMES.at(-1)}`;

/** The `rooms` of a task that is done in these rooms only, whichever of them. */
export const HALL_ROOMS: readonly number[] = ROOM_KINDS.map(({ serverId }) => serverId);

/** Tasks and gifts name a room by its lowest multiple. */
export const NAMES_BY_MULTIPLE: ReadonlyMap<number, string> = new Map(
  ROOM_KINDS.map(({ name, multiples: [lowest] }) => [lowest, name]),
);

/** Pages that lead into a room name it by a code, which counts up from this one. */
export const FIRST_ROOM_CODE = 44;
export const NAMES_BY_CODE: ReadonlyMap<number, string> = new Map(
  ROOM_NAMES.map((name, index) => [FIRST_ROOM_CODE + index, name]),
);

/** The level that a room asks for. */
export const levelForRoom = ({ moduleId }: RoomKind): number => UNLOCK_LEVELS.get(moduleId ?? 0) ?? 1;

export const roomCodeOf = (kind: RoomKind): number => FIRST_ROOM_CODE + ROOM_KINDS.indexOf(kind);

export const SHOTS_PER_SECOND = 5;
