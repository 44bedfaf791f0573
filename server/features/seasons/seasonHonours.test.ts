/*
 * Checks what the seasons pay when a day, a week, a run or a player's stay in a season ends,
 * mostly by reading the letters that arrive. Named cues move the world on, and a helper picks out
 * the letters that came with them. The last test reads the lists of the season's rank instead and
 * compares the worth of their prizes from top to bottom.
 */
import { Grade } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { beansOf, ownBeansOf } from '../../families/goods';
import { SALE } from '../../families/ofUse';
import { TestServer } from '../../testing/TestServer';

function inSeason(scenario: string) {
  const server = new TestServer({ scenario });
  const peer = server.guest();
  const { player } = peer;
  const { world } = server.game;
  /** The titles and beans of the letters that the cue brings, without those for unclaimed or unsold goods. */
  function mailsAfter(cue: string): (string | number | undefined)[][] {
    // Letters that were there before the cue are skipped by their number, which works as long as
    // new ones are added at the end.
    const known = player.record.mails.length;
    world.scenarios.cue(cue, player);
    world.today();
    // Gives a title and the count of the award with id -1, or undefined for a letter without such
    // an award.
    return player.record.mails
      .slice(known)
      .filter(({ title }) => title !== '未领取的奖励' && title !== SALE)
      .map(({ title, awards }) => [title, awards.find(({ id }) => id === -1)?.count]);
  }
  return { peer, player, world, mailsAfter };
}

it('rewards a place among the climbers when the season ends', () => {
  const { player, world, mailsAfter } = inSeason('skyClimb');
  world.scenarios.cue('go to a floor of heaven', player, 100);
  // A day's end alone must not bring the prize, or it would be paid again every day.
  expect(mailsAfter('end the day')).toEqual([]);
  expect(mailsAfter('end the event')).toEqual([['九重天排行奖励', 54_000]]);
});

it('rewards a climber once who has changed to another season and back, and away again', () => {
  const { player, world, mailsAfter } = inSeason('skyClimb');
  const season = world.calendar.seasonOf(player)?.id ?? 0;
  world.scenarios.cue('go to a floor of heaven', player, 100);
  // Leaves the season, returns and leaves again. One letter of the same 54,000 must come out of
  // it, neither one for each departure nor none because he is away at the end.
  for (const id of [6, season, 6]) world.calendar.changeSeason(player, id);
  expect(mailsAfter('end the day')).toEqual([]);
  expect(mailsAfter('end the event')).toEqual([['九重天排行奖励', 54_000]]);
});

it('pays an official of the province war for every day with a visit, and his ranks at the end', () => {
  const { peer, player, world, mailsAfter } = inSeason('provinceWar');
  // Enough merit for the first office of province 5, which pays 10,000 a day.
  world.tally.add(player, 'provinceWar.merit', 50_000, { kind: 5 });
  expect(mailsAfter('end the day')).toEqual([['九州风云官职俸禄', 10_000]]);
  // He is offline from here on, but the day that is running still counts as one with a visit. So
  // there is one more salary, and the end of the event brings none.
  peer.connection.closed();
  expect(mailsAfter('end the day')).toEqual([['九州风云官职俸禄', 10_000]]);
  // First in the province gives 50,000, and a place from 11 to 30 in his camp gives 10,000. Both
  // arrive in a single letter.
  expect(mailsAfter('end the event')).toEqual([['九州风云排行奖励', 60_000]]);
});

// Without a cue, the player changes to another season instead. The first two rows expect the same
// sum, 1200 * 12 = 14,400, whichever way the season ends for him.
it.each([
  ['merit that was left when the season ended', 'meritWar', 'end the event', 1200 * 12],
  ['merit that is left by a player who changes to another season', 'meritWar', undefined, 1200 * 12],
  ['a divine office before the next takes its place', 'godWar1', 'go on a week', 100_000],
])('pays for %s', (_what, scenario, cue, beans) => {
  const { player, world } = inSeason(scenario);
  if (cue) world.scenarios.cue(cue, player);
  else world.calendar.changeSeason(player, 6);
  world.today();
  const awards = player.record.mails.flatMap(mail => mail.awards);
  expect(player.record.mails.flatMap(mail => mail.content).join()).not.toContain('赛季已结束');
  // Looks for the largest single award of score and sets only a lower bound, so other letters that
  // arrive at the same time don't disturb the test.
  expect(Math.max(...awards.map(({ id, count }) => (id === -1 ? count : 0)))).toBeGreaterThanOrEqual(beans);
});

it('pays nobody in the season’s rank less than a player who stands below him', () => {
  const peer = new TestServer({ scenario: 'season2' }).guest();
  const { KING, DIAMOND, GOLD, SILVER, BRONZE } = Grade;
  // Joins the lists from the highest grade to the lowest, so the comparison also covers the step
  // from the last of one grade to the first of the next.
  const prizes = [KING, DIAMOND, GOLD, SILVER, BRONZE].flatMap(type => {
    peer.send(CmdCode.SEASON_RANK_INFO, buildProto.SeasonRankReq, { type });
    const { ranks } = peer.take(CmdCode.SEASON_RANK_INFO, buildProto.SeasonRankResp);
    // Adds both kinds of worth, so that prizes made of different goods can be compared as one
    // number.
    return ranks.map(({ awards }) => beansOf(awards) + ownBeansOf(awards));
  });
  // Guards against empty lists, which would count as sorted and let the test pass.
  expect(prizes.length).toBeGreaterThan(20);
  // Equal neighbours are fine, as sorting leaves them in place. Only a rise further down the list
  // fails.
  expect(prizes).toEqual(prizes.toSorted((a, b) => b - a));
});
