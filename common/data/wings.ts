export type WingSkill = 'free' | 'assist' | 'tiger' | 'lotus' | 'queen';

export interface Wing {
  readonly kind: number;
  readonly name: string;
  readonly skill?: WingSkill;
  /** The kind of the cannon that it makes a pair with, which adds to that cannon's skill. */
  readonly bond?: number;
}

/** The wings, in the order in which the shop shows them. */
export const WINGS: readonly Wing[] = [
  { kind: 1, name: '碧波之翼', bond: 3 },
  { kind: 32, name: '圣羽之翼', skill: 'free', bond: 16 },
  { kind: 33, name: '朱雀之翼', skill: 'assist', bond: 4 },
  { kind: 7, name: '猛虎之翼', skill: 'tiger', bond: 11 },
  { kind: 6, name: '樱蝶之翼', skill: 'free', bond: 10 },
  { kind: 8, name: '青莲之翼', skill: 'lotus', bond: 12 },
  { kind: 5, name: '幽夜之翼', skill: 'assist', bond: 5 },
  { kind: 9, name: '惊雷之翼', skill: 'tiger', bond: 6 },
  { kind: 34, name: '冰火之翼', skill: 'queen', bond: 7 },
  { kind: 22, name: '群雄之翼', bond: 22 },
  { kind: 29, name: '九鼎之翼', bond: 33 },
  { kind: 25, name: '桃花之翼', bond: 26 },
];

/** "CB07" for kind 7. */
export const wingIdOf = (kind: number): string => `CB${String(kind).padStart(2, '0')}`;

/** How long an event's wing lasts, unless its page tells another term. A page that shows one for a price tells this. */
export const EVENT_WING_DAYS = 30;
