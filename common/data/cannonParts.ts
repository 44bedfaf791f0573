/** The parts of a custom-built cannon: barrel, base, bullet and net. */
export enum Act445DiyEnum {
  PT = 1,
  PZ,
  PD,
  NET,
}

const { PT, PZ, PD, NET } = Act445DiyEnum;

export const PART_KINDS = [PT, PZ, PD, NET] as const;
export const PART_CAPTIONS = { [PT]: '炮身', [PZ]: '炮座', [PD]: '炮弹', [NET]: '渔网' };

/** The cannons that can be built. Each lends one part of every kind. */
export const CUSTOM_CANNONS = [42, 43, 44];

export const PartStatus = { LACKING: 0, OWNED: 1, BUILT: 2 };

const ROWS = {
  [PT]: { icon: 'icon_pt', names: ['冰雪精灵', '幸运麋鹿', '打上花火'] },
  [PZ]: { icon: 'icon_pz', names: ['雪夜温馨', '好运之夜', '星灯遥寄'] },
  [PD]: { icon: 'icon_pd', names: ['欢快雪球', '圣诞雪松', '幸运花炮'] },
  [NET]: { icon: 'icon_yw', names: ['雪花六出', '圣诞老人', '元旦烟花'] },
};

/** The parts. Their ids count from 1 through all kinds. */
export const CANNON_PARTS = PART_KINDS.flatMap((kind, row) =>
  CUSTOM_CANNONS.map((cannonID, column) => {
    const id = row * CUSTOM_CANNONS.length + column + 1;
    const { icon, names } = ROWS[kind];
    return { id, kind, cannonID, name: names[column], icon: `${icon}${column + 1}`, propId: 144510 + id };
  }),
);

/** The barrels. Each makes another cannon with the other parts. */
export const BARRELS = CANNON_PARTS.filter(({ kind }) => kind === PT);

export type CannonPart = (typeof CANNON_PARTS)[number];
