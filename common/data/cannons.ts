export interface CannonSkin {
  readonly kind: number;
  readonly name: string;
  /** The player owns the skin from this level on, or from this VIP level on. With neither, an activity gives it. */
  readonly level?: number;
  readonly vip?: number;
  /** A pack that gives it sooner. */
  readonly pack?: string;
  /** How many looks it has as it is upgraded. */
  readonly stages?: number;
}

export const BASIC_CANNON = 1;

/** The skins, in the order in which the skin list shows them. */
export const CANNON_SKINS: readonly CannonSkin[] = [
  { kind: BASIC_CANNON, name: '远航铜炮', level: 1 },
  { kind: 2, name: '聚能碧波', level: 1 },
  { kind: 3, name: '流光机甲', level: 1 },
  { kind: 4, name: '金乌之灵', level: 3 },
  { kind: 5, name: '幽冥幻光', level: 5 },
  { kind: 6, name: '雷神之光', level: 8 },
  { kind: 7, name: '云海怒龙', level: 12, stages: 3 },
  { kind: 8, name: '地焰火塔', level: 16 },
  { kind: 9, name: '齐天大圣', level: 20 },
  { kind: 10, name: '鸿禧财神', level: 25, pack: 'DJ_229' },
  { kind: 11, name: '战神啸天', level: 30 },
  { kind: 12, name: '敦煌天音', level: 40 },
  { kind: 15, name: '海神之刃', vip: 3 },
  { kind: 16, name: '天使灵箭', vip: 6 },
  { kind: 42, name: '冰雪精灵' },
  { kind: 43, name: '幸运麋鹿' },
  { kind: 44, name: '打上花火' },
];

/** "PT07" for kind 7. */
export const skinIdOf = (kind: number): string => `PT${String(kind).padStart(2, '0')}`;
