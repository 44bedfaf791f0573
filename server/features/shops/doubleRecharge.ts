/*
 * Tells clients at login whether beans come double, adds the extra awards to purchases, and
 * announces the double days in a message of the configuration. The three parts hang on separate
 * events and keep no state of their own.
 */
import { Recharge } from '@game/common/data/offers';
import { props } from '@game/common/props/coupons';
import { buildProto, CmdCode } from '@game/common/proto';
import { addTo, DOUBLE_DAYS, isDoubleDay, doubledAwards } from '../../families/beanPacks';
import { isOfferedTickets } from '../../families/prices';
import { feature } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

export const doubleRecharge = feature('doubleRecharge', ({ onPlayer, scenario, when, world }) => {
  onPlayer(
    CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS,
    { reply: buildProto.LoginServerDoubleRechargeStatusResp },
    ({ reply }) => reply({ inProcess: isDoubleDay(world) ? Recharge.double : Recharge.usual }),
  );

  // The extras join the purchase's own list, so they are part of the same purchase and not a
  // second payment.
  when('buying', (player, purchase) => {
    for (const award of doubledAwards(world, player, purchase)) addTo(purchase.awards, award);
  });

  // Players who are offered tickets read this in the titles of the packs.
  when('configured', (config, player) => {
    // Appended, so that a message already in the configuration stays.
    if (!isOfferedTickets(world, player))
      config.ROOMBROADCAST_MESSAGESTRING += `${DOUBLE_DAYS}，商城和各类礼包中用现金购买的幸运豆均双倍到账！`;
  });

  scenario('doubleRecharge', { about: 'The beans and tickets that money buys come twice', date: '2027-05-01' });
  scenario('doubleRechargeForMoney', {
    ...VETERAN,
    about: 'Money buys every pack, and its beans come twice. A card goes with the first beans from the mall',
    date: '2027-05-01',
    props: [{ id: props.DOUBLE_CARD.id, count: 1 }],
    config: { feature_isShowGiftTicket: 0 },
  });
});
