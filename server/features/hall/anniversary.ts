import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { dateOf, DAY_MS } from '@game/common/days';
import { feature } from '../../feature';
import { diamonds, lamps } from '../../families/goods';

const GIFT = [score(20_000), diamonds(20), lamps(2)];

/** That day's date in another year; 29 February becomes 1 March. */
function sameDateIn(year: number, day: number): number {
  const { month, date } = dateOf(day);
  return Date.UTC(year, month - 1, date) / DAY_MS;
}

/** A gift for whoever visits the hall on the date on which he joined. */
export const anniversary = feature('anniversary', ({ onPlayer, scenario, state, world }) => {
  const giftsOf = state(() => ({ lastYear: 0 }));

  onPlayer(CmdCode.BIRTHDAY_BENEFITS, { reply: buildProto.BirthdayBenefitResp }, ({ player, reply }) => {
    const [today, { joinedDay }, gifts] = [world.today(), player.record, giftsOf(player)];
    const { year } = dateOf(today);
    const isDue = today > joinedDay && today === sameDateIn(year, joinedDay) && gifts.lastYear < year;
    if (!isDue) return reply({});
    gifts.lastYear = year;
    player.wallet.give(...GIFT);
    const years = year - dateOf(joinedDay).year;
    reply({ hasBirthAward: 1, days: today - joinedDay, years, awards: GIFT, totalScore: player.wallet.score });
    // The greeting counts no props.
    player.pushBelongings();
  });

  scenario('anniversary', {
    about: 'The account is a year old today',
    arrange: ({ record }) => (record.joinedDay = sameDateIn(dateOf(world.today()).year - 1, world.today())),
  });
});
