import { CUSTOM_CANNONS } from '@game/common/data/cannonParts';
import { CANNON_SKINS } from '@game/common/data/cannons';
import type { Point } from '@game/engine';
import {
  BARREL_LEVELS,
  _allCannonType,
  hasHead,
  NET_IDS,
  netPath,
  SEAT_LOOKS,
  skinPath,
  stageId,
  WING_KINDS,
  wingPath,
} from './skinPaths';

export enum CannonStateEnum {
  NONE,
  /** Inside the private boss instance. */
  HAOSHAN_EXTRA,
}

type Table<Row> = Readonly<Partial<Record<string | number, Row>>>;

export interface WingHalves {
  left: Point;
  right: Point;
}

export interface WingRecord {
  path: string;
  /** Where the wing's halves lie, by barrel level. */
  defaultPos: Table<WingHalves>;
  /** Places that replace `defaultPos`, by cannon kind and barrel level. */
  pos?: Table<Table<WingHalves>>;
  gameShowScale: number;
  mallShowConfig: WingHalves & { scale: number; rightdownscale: number };
}

export const DEFAULT_Z_ORDER = {
  freeCannon: -1,
  cannonBase: 1,
  wing: 2,
  addAndReduce: 3,
  special: 5,
  multipleBg: 6,
  cannonPao: 7,
  multipleNumber: 8,
  cannonEnergy: 9,
};

export type ZOrder = typeof DEFAULT_Z_ORDER;

const KINDS = CANNON_SKINS.map(({ kind }) => kind);
const LOOK_IDS = SEAT_LOOKS.map(({ id }) => id);
const STAGED_KINDS = CANNON_SKINS.filter(({ stages }) => stages).map(({ kind }) => kind);
export const FIRST_KIND_WITH_SKILL = 3;
const KINDS_THAT_RECOIL_BY_A_MOVE: number[] = [_allCannonType.TSLJ];
const ENTRANCES: Table<{ minStage: number; path: string }> = {
  [_allCannonType.YHNL]: { minStage: 2, path: 'fish/cannon/entrance' },
};

/** For each id, the path of that part. */
const pathsOf = (ids: readonly (string | number)[], part: string): Table<string> =>
  Object.fromEntries(ids.map(id => [id, skinPath(id, part)]));

/** The same for a part that comes in numbered forms, under the keys "id_number". */
const numberedPathsOf = (ids: readonly (string | number)[], part: string, numbers: readonly number[]): Table<string> =>
  Object.fromEntries(ids.flatMap(id => numbers.map(number => [`${id}_${number}`, skinPath(id, `${part}_${number}`)])));

/** All kinds share their plus and minus buttons: "_0" at rest, "_1" pressed. */
const buttonFrames = (sign: string): Table<string> =>
  Object.fromEntries(KINDS.flatMap(kind => [0, 1].map(state => [`${kind}_${state}`, `fish/cannon/${sign}_${state}`])));

/** How far the halves lie off the cannon's pivot, and how large they are there. */
const SPREAD = { x: 50, y: 42, scale: 1.15 };
const FOLDED = { x: 40, y: 30, scale: 1 };

function wing(kind: number, mallScale = 0.72, { x, y, scale } = SPREAD, mallInset = 0): WingRecord {
  const onSeat = { left: { x: -x, y }, right: { x, y } };
  const inMall = { left: { x: mallInset, y: 0 }, right: { x: -mallInset, y: 0 } };
  return {
    path: wingPath(kind),
    defaultPos: { 0: onSeat, 1: onSeat, 2: onSeat },
    gameShowScale: scale,
    mallShowConfig: { ...inMall, scale: mallScale, rightdownscale: mallScale },
  };
}

/** All that it takes to draw a cannon skin or a wing, by kind or by the id of a stage. */
export class CannonData {
  private static single?: CannonData;

  static get instance(): CannonData {
    return (CannonData.single ??= new CannonData());
  }

  /** The room's exit view is showing, and relief must not interrupt it. */
  isExitView = false;

  // ---- Prefabs
  readonly cannonPath = pathsOf(LOOK_IDS, 'cannon');
  readonly cannonPaoIcon = pathsOf(LOOK_IDS, 'icon');
  readonly cannonDi = pathsOf(KINDS, 'base');
  readonly cannonPao = numberedPathsOf(KINDS, 'barrel', BARREL_LEVELS);
  readonly cannonNet: Table<string> = Object.fromEntries(NET_IDS.map(id => [id, netPath(id)]));
  readonly cannonBuff: Table<string> = { 1: 'fish/paoTaiSkill/jiban' };

  // ---- Pictures
  /** Bullets point up. The basic cannon's are under "0_level" for the own seat and "1_level" for the other. */
  readonly bullet = numberedPathsOf([0, ...LOOK_IDS], 'bullet', BARREL_LEVELS);
  readonly multipleAdd = buttonFrames('add');
  readonly multipleReduce = buttonFrames('reduce');
  readonly multipleNumberBg = pathsOf(KINDS, 'plate');
  readonly multipleBg = pathsOf(KINDS, 'rail');
  /** A prefab for the kinds with a head. */
  readonly multipleBg1: Table<string> = {
    ...pathsOf(KINDS, 'hub'),
    ...pathsOf(KINDS.filter(hasHead), 'head'),
    ...numberedPathsOf([_allCannonType.HXCS], 'base', BARREL_LEVELS),
  };

  // ---- Layout
  readonly cannonZoder: Table<ZOrder> = Object.fromEntries(
    // The hub on the multiple panel covers the barrel's foot.
    KINDS.map(kind => [kind, { ...DEFAULT_Z_ORDER, cannonPao: 4 }]),
  );
  readonly cannonComponentPos: Table<{ multipleNumberBg: Point; multipleLb: number }> = Object.fromEntries(
    KINDS.map(kind => [kind, { multipleNumberBg: { x: 0, y: -8 }, multipleLb: 1 }]),
  );
  readonly newCannonPosConfig: Table<{ multipleLb: { y: number } }> = {};
  readonly newCannonHideExtNode: Table<boolean> = {};
  /** The ids whose barrel has no animations. */
  readonly stageCannonFireAnimConfig: Table<boolean> = {};
  readonly cannonStateConfig: Table<{ path: string; name: string }> = {
    [CannonStateEnum.HAOSHAN_EXTRA]: { path: 'fish/cannon/inExtra', name: 'inExtra' },
  };
  readonly wingConfig: Table<WingRecord> = {
    ...Object.fromEntries(WING_KINDS.map(kind => [kind, wing(kind)])),
    32: wing(32, 0.72, FOLDED),
    33: wing(33, 0.67, FOLDED),
    34: wing(34, 0.72, FOLDED, 15),
  };

  getCannonZoder(kind: number): ZOrder {
    return this.cannonZoder[kind] ?? DEFAULT_Z_ORDER;
  }

  isCannonHaveStage(kind: number): boolean {
    return STAGED_KINDS.includes(kind);
  }

  isCannonHaveStageTipAndResult(kind: number): boolean {
    return this.isCannonHaveStage(kind);
  }

  isCannonHaveSkill(kind: number): boolean {
    return kind >= FIRST_KIND_WITH_SKILL;
  }

  /** Empty when the kind makes no entrance at that stage. */
  getCannonEnterRoomEffPath(kind: number, stage: number): string {
    const entrance = ENTRANCES[kind];
    return entrance && stage >= entrance.minStage ? entrance.path : '';
  }

  getStageCannonNewID(kind: number, stage?: number | null) {
    const id = stageId(kind, stage);
    return { cannonId: id, bulletId: id, netId: id };
  }

  getStageCannonNewTipsResultByID(kind: number, stage?: number | null) {
    const id = stageId(kind, stage);
    return { skill_tip: id, skill_result: id };
  }

  /** The key of a skin in the tables: the stage counts only for a kind that has stages. */
  lookOf(kind: number, stage?: number | null): string {
    return stageId(kind, this.isCannonHaveStage(kind) ? stage : 1);
  }

  getCannonIsCustomBuild(id: number): boolean {
    return CUSTOM_CANNONS.includes(id);
  }

  /** The base that this cannon lends to a custom-built one. */
  getCustomBuildCannonInfoByID(id: number) {
    return { path: this.getCannonIsCustomBuild(id) ? skinPath(id, 'base') : '', offsetX: 0, offsetY: 0 };
  }

  getCannonNeedCutomActByID(kind: number): boolean {
    return KINDS_THAT_RECOIL_BY_A_MOVE.includes(kind);
  }
}
