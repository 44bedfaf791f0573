import { CUSTOM_CANNONS } from './cannonParts';
import { CANNON_SKINS, skinIdOf } from './cannons';
import { wingIdOf, WINGS } from './wings';

/** The number of days for what is owned for good. */
export const FOR_GOOD = 0;

/** The rooms in which the materials drop, and the words for it. */
export const MATERIAL_ROOMS = [102, 103, 104];
export const MATERIAL_SOURCE = '百炮、千炮、万炮房捕鱼掉落';

/** A prop whose use gives a cannon or a wing for so many days. */
export interface Voucher {
  readonly propId: number;
  readonly gearId: string;
  readonly name: string;
  readonly days: number;
  /** The vouchers of one piece share the icon of the first. */
  readonly iconId: number;
}

const vouchers = (iconId: number, gearId: string, name: string, terms: number[]): Voucher[] =>
  terms.map((days, index) => ({ propId: iconId + index, gearId, name, days, iconId }));

/** The cannons that neither a level nor a VIP level nor a play nor the workshop gives. */
export const GRANTED_CANNONS = CANNON_SKINS.filter(
  ({ kind, level, vip, play }) => !level && !vip && !play && !CUSTOM_CANNONS.includes(kind),
);

export const VOUCHER_CANNONS = CANNON_SKINS.filter(skin => skin.isInPack || GRANTED_CANNONS.includes(skin));

export const cannonVoucherIcon = (kind: number): number => 190_000 + 10 * kind;
export const wingVoucherIcon = (kind: number): number => 191_000 + 10 * kind;

export const VOUCHERS: readonly Voucher[] = [
  ...VOUCHER_CANNONS.flatMap(({ kind, name }) =>
    vouchers(cannonVoucherIcon(kind), skinIdOf(kind), name, [1, FOR_GOOD]),
  ),
  ...WINGS.flatMap(({ kind, name }) => vouchers(wingVoucherIcon(kind), wingIdOf(kind), name, [7, 30, FOR_GOOD])),
];

/** One voucher as an award: the way in which any feature gives a cannon or a wing. */
export function voucherFor(gearId: string, days = FOR_GOOD) {
  const voucher = VOUCHERS.find(it => it.gearId === gearId && it.days === days);
  if (!voucher) throw new Error(`No voucher gives ${gearId} for ${days} days`);
  return { id: voucher.propId, count: 1 };
}
