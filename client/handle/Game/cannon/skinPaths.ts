import { BASIC_CANNON, CANNON_SKINS } from '@game/common/data/cannons';
import { WINGS } from '@game/common/data/wings';

// Where the skins' pictures and prefabs lie. Recipes and series read this too, so it imports nothing of the room.

export const BARREL_LEVELS = [0, 1, 2] as const;

/** A skin at one of its stages. */
export interface Look {
  readonly id: string;
  readonly kind: number;
  readonly stage: number;
}

export const stageId = (kind: number, stage?: number | null): string =>
  stage && stage > 1 ? `${kind}_${stage}` : String(kind);

export const LOOKS: readonly Look[] = CANNON_SKINS.flatMap(({ kind, stages = 1 }) =>
  Array.from({ length: stages }, (_, index) => ({ id: stageId(kind, index + 1), kind, stage: index + 1 })),
);

/** The kind that a seat takes while it wears the bow of the ten-thousand-cannon room. */
export const HouYiCannonType = -1;

/** The skins, and the bow, which nobody owns as one. */
export const SEAT_LOOKS: readonly Look[] = [
  ...LOOKS,
  { id: stageId(HouYiCannonType), kind: HouYiCannonType, stage: 1 },
];

/** A picture of a look, or the prefab around it. */
export const skinPath = (id: string | number, part: string): string => `fish/cannon/skin/${id}/${part}`;

/** The basic cannon has a net for each barrel level, every other look has one. */
export const NET_IDS: readonly string[] = SEAT_LOOKS.flatMap(({ id, kind }) =>
  kind === BASIC_CANNON ? BARREL_LEVELS.map(level => `${id}_${level}`) : id,
);

/** The path of a net's picture, which is round and drawn at its full size, and of its prefab. */
export const netPath = (netId: string): string => `fish/game/net/net_${netId}`;

export const WING_KINDS = WINGS.map(({ kind }) => kind);

export const wingPath = (kind: number): string => `/fish/game/wing/res/wing/wing${100 + kind}`;

/** The codes of the kinds that have rules of their own. */
export const _allCannonType = {
  PTP: 1,
  JNP: 2,
  LGJJ: 3,
  JWZL: 4,
  YMHG: 5,
  LSZG: 6,
  YHNL: 7,
  DYHT: 8,
  QTDS: 9,
  HXCS: 10,
  ZSXT: 11,
  DHTY: 12,
  HSZR: 15,
  TSLJ: 16,
} as const;

export type CannonTypeName = keyof typeof _allCannonType;

export const checkCannonSpecial = (kind: number, ...names: CannonTypeName[]): boolean =>
  names.some(name => _allCannonType[name] === kind);

/** Whether this kind of cannon carries an animated head on its multiple panel. */
export const hasHead = (kind: number): boolean => checkCannonSpecial(kind, 'QTDS', 'ZSXT', 'DHTY');
