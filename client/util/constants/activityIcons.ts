/*
 * Lays out, by activity type, which prefab stands for an activity's entrance, which view key goes
 * with it, and how it is scaled and placed. The top-left table turns positional rows into objects,
 * while the other three pass objects through `iconTable`. Both ways put the row's own fields last,
 * so that a row overrides the defaults. The tables are built once on load and hold no activity
 * state; a type may stand in more than one, as 450 and 451 do.
 */
import type { Point, Size } from '@game/engine';

/** What every icon table tells: the key of the activity's main view, and how large the room draws the icon. */
interface ActivityIcon {
  /**
   * `ACTIVITY_` and the type by default; 314 replaces it with `ACTIVITY_405`, the key that type
   * 405 gets by default.
   */
  name: string;
  scaleInGame: number;
}

export interface TopLeftIcon extends ActivityIcon {
  /**
   * The full path; the rows give only what follows `/fish/activity/`.
   */
  icon: string;
  scale: number;
  /** Added to the holder's place in the hall. */
  hallPos: Point;
  /** The holder's place in the room. */
  pos?: Point;
  /** A red point that comes on once a day. */
  dailyRp?: string;
  /** A second view that the entrance opens. */
  specialName?: string;
  /**
   * Only 448 sets it, to 80 by 80.
   */
  inGameItemSize?: Size;
}

export interface LeftIcon extends ActivityIcon {
  icon: string;
  scale: number;
  /**
   * May be absent, as for 450, so a reader has to allow for undefined.
   */
  posYInHall?: number;
  posYInGmae: number;
}

export interface RightIcon extends ActivityIcon {
  /**
   * Plays the part that `icon` has in the other tables; `iconTable` is told which of the two names
   * to fill.
   */
  prefabs: string;
  scale: number;
  posYInGmae: number;
  contentSize?: Size;
}

export interface SpecialSlotIcon extends ActivityIcon {
  icon: string;
  posXInGmae?: number;
  posYInGmae: number;
}

/** By activity type; a type without a row gets the common icon. */
type IconTable<Row> = Readonly<Partial<Record<number, Row>>>;

/**
 * Fields go by position, so the two scales can be swapped without a type error, and so can the two
 * points. To give `more` without `pos`, write undefined in its place.
 */
type TopLeftRow = [
  type: number,
  icon: string,
  scale: number,
  scaleInGame: number,
  hallPos: Point,
  pos?: Point,
  more?: Partial<TopLeftIcon>,
];

/**
 * One object shared by the rows that use it; changing it through one row would change the others.
 */
const NO_SIZE = { width: 0, height: 0 };
const at = (x: number, y: number): Point => ({ x, y });
/**
 * Takes strings too, because `iconTable` gets its types as object keys.
 */
const viewKeyOf = (type: number | string) => `ACTIVITY_${type}`;

/** Completes each row with its view key and, unless it names a prefab of its own, the usual prefab of its type. */
function iconTable<PathField extends string, Row>(pathField: PathField, rows: Record<number, Row>) {
  // The spread comes last, so a path in the row wins: 347 has none and gets
  // `fish/room/act_Icon/prefabs/act_347`, while 431 keeps `/fish/activity/431/enterance_431`.
  const complete = ([type, row]: [string, Row]) => [
    type,
    { name: viewKeyOf(type), [pathField]: `fish/room/act_Icon/prefabs/act_${type}`, ...row },
  ];
  // `complete` returns plain arrays, not typed pairs, so this cast alone gives the result its
  // type.
  return Object.fromEntries(Object.entries(rows).map(complete)) as IconTable<Row & Record<PathField | 'name', string>>;
}

/**
 * Row 309 becomes the name `ACTIVITY_309` and the icon `/fish/activity/309/shuangjiekuanghuan`,
 * with scale 1, or 1.3 in the room. Rows 339 and 342 end early and leave `pos` undefined. A type
 * listed twice wouldn't be reported: the later row would win.
 */
const TOP_LEFT_ROWS: TopLeftRow[] = [
  [309, '309/shuangjiekuanghuan', 1, 1.3, at(0, -7), at(0, 5), { specialName: 'ACTIVITY_309NEW' }],
  [313, '313/prefabs/enterance', 0.95, 1.2, at(0, -12), at(0, 0)],
  [314, '314/prefabs/enterance_405', 0.85, 1, at(0, -15), at(0, -7), { name: 'ACTIVITY_405' }],
  [322, '322/enterance', 0.95, 1.1, at(0, 0), at(0, 3), { dailyRp: 'ACT_322' }],
  [323, '323/icon/syqhd', 0.95, 1.1, at(0, 2), at(0, 5), { dailyRp: 'ACT_323' }],
  [332, '332/prefabs/enterance', 0.8, 0.95, at(0, -5), at(0, 2)],
  [334, '334/prefabs/enterance', 0.85, 1, at(0, 0), at(0, 3)],
  [339, '339/prefabs/enterance', 0.85, 1.15, at(0, -12)],
  [342, '342/enterance', 0.85, 1.14, at(0, -12)],
  [343, '343/enterance', 0.85, 1.1, at(0, -8), at(0, 2)],
  [345, '345/prefabs/enterance', 1, 1.2, at(0, -8), at(0, -1.5)],
  [405, '314/prefabs/enterance_405', 0.85, 1, at(0, -15), at(0, -7)],
  [409, '409/enterance_409', 0.85, 1.1, at(0, 1), at(0, 8)],
  [410, '410/enterance_410', 0.85, 1.05, at(0, 0), at(0, 5)],
  [412, '412/enterance_412', 0.85, 1.15, at(0, 0), at(0, 11)],
  [416, '416/enterance_416', 0.8, 1.05, at(0, -7), at(0, 5)],
  [419, '419/enterance_419', 0.8, 1.05, at(0, -7), at(0, 5)],
  [422, '314/prefabs/enterance_422', 0.85, 1, at(0, -15), at(0, -7)],
  [428, '428/enterance_428', 0.8, 1.06, at(0, -17), at(0, -7)],
  [429, '429/enterance_429', 0.8, 1.06, at(0, -17), at(0, -7)],
  [432, '432/enterance_432', 0.8, 1.05, at(0, -15), at(0, -6)],
  [440, '440/enterance_440', 0.8, 1.05, at(0, -15), at(0, -3)],
  [441, '441/enterance_441', 0.8, 1.05, at(0, -15), at(0, -3)],
  [445, '445/enterance_445', 0.8, 1.05, at(0, -15), at(0, -3)],
  [446, '446/enterance_446', 0.8, 1.05, at(0, -15), at(0, -3)],
  [447, '447/enterance_447', 0.8, 1.05, at(0, -15), at(0, -3)],
  [448, '448/enterance_448', 0.8, 1.05, at(0, -16), at(0, -3), { inGameItemSize: { width: 80, height: 80 } }],
];

/** The large icons at the hall's top left, which the room shows too. */
export const ActivityAtLeftTop: IconTable<TopLeftIcon> = Object.fromEntries(
  TOP_LEFT_ROWS.map(([type, icon, scale, scaleInGame, hallPos, pos, more]) => [
    type,
    { name: viewKeyOf(type), icon: `/fish/activity/${icon}`, scale, scaleInGame, hallPos, pos, ...more },
  ]),
);

/**
 * 450 also has a row in the special-slot table, with another room scale: 0.9 there, 0.85 here.
 */
export const ActivityAnimationLeftList: IconTable<LeftIcon> = iconTable('icon', {
  247: { icon: '/fish/activity/247/icon247', scale: 0.85, scaleInGame: 0.85, posYInHall: 0, posYInGmae: 0 },
  347: { scale: 0.95, scaleInGame: 0.85, posYInHall: 0, posYInGmae: 0 },
  348: { scale: 0.97, scaleInGame: 0.85, posYInHall: 0, posYInGmae: -3.5 },
  349: { scale: 0.97, scaleInGame: 0.85, posYInHall: -1.1, posYInGmae: -1 },
  350: { scale: 0.97, scaleInGame: 0.85, posYInHall: -1.8, posYInGmae: -1 },
  417: { scale: 0.97, scaleInGame: 0.85, posYInHall: -1.8, posYInGmae: -1 },
  423: { scale: 0.97, scaleInGame: 0.85, posYInHall: 0, posYInGmae: -3.5 },
  450: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -2.5 },
});

/**
 * 451 also stands in the special-slot table, with the same prefab. The rows with a `contentSize`
 * of 0 by 0 are drawn smaller, at 0.7 or 0.8 instead of 0.97; of these, 453 still takes the usual
 * prefab.
 */
export const ActivityAnimationRightList: IconTable<RightIcon> = iconTable('prefabs', {
  344: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -2 },
  401: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  402: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  404: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  406: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  408: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -1.5 },
  411: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  413: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  415: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  418: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -1.5 },
  427: {
    prefabs: '/fish/activity/427/resources/common/entrance/enterance_427',
    scale: 0.8,
    scaleInGame: 0.7,
    posYInGmae: -1.5,
    contentSize: NO_SIZE,
  },
  431: {
    prefabs: '/fish/activity/431/enterance_431',
    scale: 0.7,
    scaleInGame: 0.63,
    posYInGmae: -1.5,
    contentSize: NO_SIZE,
  },
  435: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  437: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -3.5 },
  439: { scale: 0.97, scaleInGame: 0.85, posYInGmae: -2.5 },
  449: {
    prefabs: '/fish/activity/449/enterance_449',
    scale: 0.7,
    scaleInGame: 0.63,
    posYInGmae: -1.5,
    contentSize: NO_SIZE,
  },
  451: {
    prefabs: '/fish/activity/451/enterance_451',
    scale: 0.7,
    scaleInGame: 0.63,
    posYInGmae: -1.5,
    contentSize: NO_SIZE,
  },
  453: { scale: 0.7, scaleInGame: 0.63, posYInGmae: -1.5, contentSize: NO_SIZE },
});

/** Icons that the room puts into its special slot instead of the common list. */
export const ActivityAnimationGameSpecialPosList: IconTable<SpecialSlotIcon> = iconTable('icon', {
  403: { scaleInGame: 0.9, posYInGmae: 0 },
  414: { scaleInGame: 0.9, posYInGmae: 2 },
  434: { scaleInGame: 0.9, posYInGmae: -2 },
  436: { scaleInGame: 0.9, posYInGmae: 0 },
  438: { scaleInGame: 0.9, posYInGmae: 0 },
  450: { scaleInGame: 0.9, posYInGmae: 0 },
  451: { icon: '/fish/activity/451/enterance_451', scaleInGame: 0.63, posXInGmae: 2, posYInGmae: 0 },
});
