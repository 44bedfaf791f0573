import { Recharge } from '@game/common/data/offers';
import { PACK_PREFIXES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { dateOf } from '@game/common/days';
import { feature } from '../../feature';

const FIRST_DAYS_OF_MONTH = 3;
const DOUBLED = [PACK_PREFIXES.CHARGE_SCORE_PREFIX, PACK_PREFIXES.CHARGE_GIFT_PREFIX];

/** As each month begins, the beans and tickets that are bought with money come twice. */
export const doubleRecharge = feature('doubleRecharge', ({ onPlayer, scenario, when, world }) => {
  const isOn = () => dateOf(world.today()).date <= FIRST_DAYS_OF_MONTH;

  onPlayer(
    CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS,
    { reply: buildProto.LoginServerDoubleRechargeStatusResp },
    ({ reply }) => reply({ inProcess: isOn() ? Recharge.double : Recharge.usual }),
  );

  when('buying', (_player, { pack, money, awards }) => {
    if (money === 0 || !isOn() || !DOUBLED.some(prefix => pack.cid.startsWith(prefix))) return;
    pack.awards.forEach(({ id, count }, index) => (awards[index] = { id, count: awards[index].count + count }));
  });

  scenario('doubleRecharge', { about: 'The beans and tickets that money buys come twice', date: '2027-05-01' });
});
