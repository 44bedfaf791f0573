import { Recharge } from '@game/common/data/offers';
import { PACK_PREFIXES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { dateOf } from '@game/common/days';
import type { World } from '../../core/World';
import type { Pack } from '../../families/Mall';
import { feature } from '../../feature';

const FIRST_DAYS_OF_MONTH = 3;
const DOUBLED = [PACK_PREFIXES.CHARGE_SCORE_PREFIX, PACK_PREFIXES.CHARGE_GIFT_PREFIX];

const isOn = (world: World) => dateOf(world.today()).date <= FIRST_DAYS_OF_MONTH;

/** Whether whoever pays money for the pack today gets it twice. */
export const comesTwice = (world: World, { cid }: Pick<Pack, 'cid'>): boolean =>
  isOn(world) && DOUBLED.some(prefix => cid.startsWith(prefix));

/** As each month begins, the beans and tickets that are bought with money come twice. */
export const doubleRecharge = feature('doubleRecharge', ({ onPlayer, scenario, when, world }) => {
  onPlayer(
    CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS,
    { reply: buildProto.LoginServerDoubleRechargeStatusResp },
    ({ reply }) => reply({ inProcess: isOn(world) ? Recharge.double : Recharge.usual }),
  );

  when('buying', (_player, { pack, money, awards }) => {
    if (money === 0 || !comesTwice(world, pack)) return;
    pack.awards.forEach(({ id, count }, index) => (awards[index] = { id, count: awards[index].count + count }));
  });

  scenario('doubleRecharge', { about: 'The beans and tickets that money buys come twice', date: '2027-05-01' });
});
