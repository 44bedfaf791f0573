/** What a player owns and wears of cannons and wings, and the stars of his cannons. Ids are "PT07" and "CB32". */

import { BARRELS } from '@game/common/data/cannonParts';
import { CANNON_SKINS, type CannonSkin, skinIdOf } from '@game/common/data/cannons';
import { FOR_GOOD, type Voucher, VOUCHERS } from '@game/common/data/gear';
import { EquipType } from '@game/common/data/gearCodes';
import type { Award } from '@game/common/data/props';
import { type Wing, wingIdOf, WINGS, type WingSkill } from '@game/common/data/wings';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode, type Draft, type UseCannonSkinResp } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { diamonds } from './goods';
import { areUseless } from './ofUse';

export const MOST_STARS = 5;
/** The star at which each stage begins. */
export const STAGE_STARS = [0, 3, 5];
/** Per cent on top of a skill's catch: at each stage, and for a cannon that is worn with its wing. */
export const STAGE_GAINS = [0, 5, 10];
export const BOND_GAIN = 5;
/** The wings that a VIP level gives. */
export const VIP_WINGS: Partial<Record<string, number>> = { CB34: 5 };

const WING_SKILL_TEXTS: Record<WingSkill, string> = {
  free: '免费一击：开炮时有几率使下一炮不消耗幸运豆',
  assist: '灵鸟助战：有几率召来灵鸟定住目标，双弹追击，捕获率翻倍',
  tiger: '猛虎下山：炮弹有几率化作猛虎，捕捉沿途的小鱼',
  lotus: '步步生莲：命中时有几率绽开莲花，一击捕获',
  queen: '冰火女皇：命中时有几率请来冰火女皇，一击捕获',
};

const POWER_PER_STAR = 120;

const SKINS_BY_ID = new Map(CANNON_SKINS.map(skin => [skinIdOf(skin.kind), skin]));
const WINGS_BY_ID = new Map(WINGS.map(wing => [wingIdOf(wing.kind), wing]));
const VOUCHERS_BY_PROP = new Map(VOUCHERS.map(voucher => [voucher.propId, voucher]));

export const skinWith = (id: string): CannonSkin | undefined => SKINS_BY_ID.get(id);
export const wingWith = (id = ''): Wing | undefined => WINGS_BY_ID.get(id);
export const voucherWith = (propId: number): Voucher | undefined => VOUCHERS_BY_PROP.get(propId);

/** What the wing's skill does. The text is empty for a wing without a skill. */
export function wingSkillText(id: string): string {
  const skill = wingWith(id)?.skill;
  return skill ? WING_SKILL_TEXTS[skill] : '';
}

export const skillGainText = (percent: number): string => `技能得分+${percent}%`;
/** What the shop and the list of skins say of a pair. `partner` is the wing's cannon, or the cannon's wing. */
export const bondText = (partner?: { name: string }): string =>
  partner ? `与${partner.name}同时装备，${skillGainText(BOND_GAIN)}` : '';
export const wingOfPair = (kind: number): Wing | undefined => WINGS.find(({ bond }) => bond === kind);

export const isWorn = ({ record }: Player, id: string): boolean => id === record.cannonSkin || id === record.wing;

function hasEarned(player: Player, id: string): boolean {
  const { record } = player;
  const { level = Infinity, vip = VIP_WINGS[id] ?? Infinity } = skinWith(id) ?? {};
  return player.level >= level || record.vip >= vip;
}

/** For how many more seconds the player owns a cannon or wing: `Infinity` for good, 0 not at all. */
export function secondsOwned(world: World, player: Player, id: string): number {
  const endsAt = player.record.leases?.[id];
  if (endsAt === FOR_GOOD || hasEarned(player, id)) return Infinity;
  // A robot or a scenario's player owns what he wears.
  if (endsAt === undefined) return isWorn(player, id) ? Infinity : 0;
  return Math.max(0, Math.ceil((endsAt - world.clock.now()) / 1000));
}

export const owns = (world: World, player: Player, id: string): boolean => secondsOwned(world, player, id) > 0;

/** What a player gets in place of a cannon or a wing that he has for good already. */
export const COMPENSATION = diamonds(1000);
/** What a day of a voucher is worth. Every shop asks more for a day, so nobody gains by hoarding vouchers. */
const DIAMONDS_A_DAY = 3;

/** What a voucher brings to a player who has its cannon or wing for good. */
export const insteadOf = ({ days }: Voucher): Award =>
  days === FOR_GOOD ? COMPENSATION : diamonds(DIAMONDS_A_DAY * days);

/** The awards, with what useless vouchers bring instead of them. */
export const withoutDoubles = (world: World, player: Player, awards: readonly Award[]): Award[] =>
  awards.map(award => {
    const voucher = voucherWith(award.id);
    return voucher && areUseless(world, player, [award]) ? insteadOf(voucher) : award;
  });

/** Gives the player a cannon or a wing. Days are added to those that he has left. */
export function grant(world: World, player: Player, id: string, days = FOR_GOOD): void {
  const leases = (player.record.leases ??= {});
  const isForGood = days === FOR_GOOD || leases[id] === FOR_GOOD;
  leases[id] = isForGood ? FOR_GOOD : Math.max(leases[id] ?? 0, world.clock.now()) + days * DAY_MS;
  world.hooks.emit('powerChanged', player);
}

/** Up to how many stars a cannon can be raised. */
export const mostStarsOf = (id: string): number => (skinWith(id)?.stages ? MOST_STARS : 0);

export const starOf = ({ record }: Player, id: string): number => record.cannonStars?.[id] ?? 0;

export function setStar({ record }: Player, id: string, star: number): void {
  (record.cannonStars ??= {})[id] = star;
}

export const stageAt = (star: number): number => STAGE_STARS.findLastIndex(first => star >= first) + 1;

export const stageOf = (player: Player, id: string): number =>
  Math.min(stageAt(starOf(player, id)), skinWith(id)?.stages ?? 1);

export const setStage = (player: Player, id: string, stage: number): void =>
  setStar(player, id, STAGE_STARS[stage - 1]);

export const starPower = (star: number): number => POWER_PER_STAR * star;

/** The combat power of a cannon without its stars, or of a wing. */
export function basePowerOf(id: string): number {
  const wing = wingWith(id);
  if (wing) return (wing.skill ? 400 : 100) + 100 * (VIP_WINGS[id] ?? 0);
  const { level = 0, vip = 0 } = skinWith(id) ?? {};
  return level || vip ? 50 + 20 * level + 200 * vip : 500;
}

/** What a wing does for its wearer besides its skill. */
export const wingEffectText = (id: string): string =>
  [`战力+${basePowerOf(id)}`, bondText(skinWith(skinIdOf(wingWith(id)?.bond ?? 0)))].filter(Boolean).join('，');

export const powerOf = (player: Player, id: string): number => basePowerOf(id) + starPower(starOf(player, id));

type Change = Draft<UseCannonSkinResp>;

/** Puts the cannon on and tells the opposite seat. Returns what the wearer is to be told. */
export function wear({ rooms, hooks }: World, player: Player, skinId: string): Change {
  // A cannon that the player has built has its own barrel, and shares the other parts with the rest.
  const barrel = BARRELS.find(({ cannonID }) => skinIdOf(cannonID) === skinId);
  if (barrel) player.record.customSkins[0] = `${barrel.id}`;
  const worn = { skinId, cannonStage: stageOf(player, skinId), skins: player.record.customSkins };
  player.record.cannonSkin = skinId;
  const other = rooms.seatOf(player)?.opposite;
  other?.push(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp, worn);
  hooks.emit('powerChanged', player);
  return { ...worn, equipType: EquipType.CANNON };
}

/** Puts the wing on and tells the opposite seat. An empty id takes the wing off. */
export function wearWing({ rooms, hooks }: World, player: Player, skinId: string): Change {
  player.record.wing = skinId;
  rooms.seatOf(player)?.opposite?.push(CmdCode.CANNON_WING_CHANGE, buildProto.OtherUseCannonSkinResp, { skinId });
  hooks.emit('wingChanged', player);
  hooks.emit('powerChanged', player);
  return { skinId, equipType: EquipType.WING };
}

/** Shows the wearer a change on his own seat that he didn't ask for. */
export function tellWearer({ rooms }: World, player: Player, change: Change): void {
  if (rooms.seatOf(player)) player.push(CmdCode.CANNON_WING_ONOFF, buildProto.UseCannonSkinResp, change);
}

/** Puts a cannon or a wing on a player who didn't ask for it. An empty id takes the wing off. */
export const putOn = (world: World, player: Player, id: string): void =>
  tellWearer(world, player, (skinWith(id) ? wear : wearWing)(world, player, id));

/** Replaces worn gear that has run out by the strongest that the player still owns. A letter tells him so. */
export function shedExpired(world: World, player: Player): void {
  const { cannonSkin, wing, leases } = player.record;
  if (!leases) return;
  for (const [worn, all] of [
    [cannonSkin, SKINS_BY_ID],
    [wing, WINGS_BY_ID],
  ] as const) {
    if (!worn || owns(world, player, worn)) continue;
    const owned = [...all.keys()].filter(id => owns(world, player, id));
    const [next = ''] = owned.sort((a, b) => powerOf(player, b) - powerOf(player, a));
    putOn(world, player, next);
    const outcome = next ? `为您换上了${all.get(next)?.name}` : '已为您卸下';
    world.post.send(player, { title: '装备到期', content: [`您的${all.get(worn)?.name}已到期，${outcome}。`] });
  }
}
