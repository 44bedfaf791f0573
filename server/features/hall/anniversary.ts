import { type Award, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { dateOf, DAY_MS } from '@game/common/days';
import { feature } from '../../feature';
import type { Player } from '../../accounts/Player';
import { diamonds, lamps } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';

const GIFT = [score(20_000), diamonds(20), lamps(2)];

/** That day's date in another year; 29 February becomes 1 March. */
function sameDateIn(year: number, day: number): number {
  const { month, date } = dateOf(day);
  return Date.UTC(year, month - 1, date) / DAY_MS;
}

/** A gift on the date on which the player has joined. The hall hands it over, or the mail if he doesn't go there. */
export const anniversary = feature('anniversary', kit => {
  const { world } = kit;
  const giftsOf = kit.state(() => ({ lastYear: 0 }));

  function take(player: Player): readonly Award[] {
    const [today, { joinedDay }, gifts] = [world.today(), player.record, giftsOf(player)];
    const { year } = dateOf(today);
    if (today <= joinedDay || today !== sameDateIn(year, joinedDay) || gifts.lastYear >= year) return [];
    gifts.lastYear = year;
    return GIFT;
  }
  mailLeftovers(kit, 'day', take);

  kit.onPlayer(CmdCode.BIRTHDAY_BENEFITS, { reply: buildProto.BirthdayBenefitResp }, ({ player, reply }) => {
    const awards = take(player);
    if (awards.length === 0) return reply({});
    player.wallet.give(...awards);
    const [today, { joinedDay }] = [world.today(), player.record];
    const years = dateOf(today).year - dateOf(joinedDay).year;
    reply({ hasBirthAward: 1, days: today - joinedDay, years, awards, totalScore: player.wallet.score });
    // The greeting shows no props, so the new amounts are sent.
    player.pushBelongings();
  });

  kit.scenario('anniversary', {
    about: 'The account is a year old today',
    arrange: ({ record }) => (record.joinedDay = sameDateIn(dateOf(world.today()).year - 1, world.today())),
  });
});
