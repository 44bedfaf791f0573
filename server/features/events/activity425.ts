/*
 * Doubles the online award while the event is open to the player, and reports the same multiple to
 * queries.
 */
import { answerQuery } from '../../families/centre';
import { event } from '../../families/event';

const MULTIPLE = 2;

/** The online award's beans come twice. */
export const activity425 = event({ type: 425, name: '在线双倍', runs: 'turns', side: 'right', centre: true }, kit => {
  answerQuery(kit, kit.occasion, () => ({ totalVal: MULTIPLE }));
  // Multiplies what is already there, so 3 becomes 6.
  kit.when('onlineAward', (terms, player) => {
    if (kit.occasion.isOpen(player)) terms.times *= MULTIPLE;
  });
});
