/*
 * Ends a newcomer's first two days, of which he came only on the first, then checks his mails and
 * the page on the third.
 */
import { PropId } from '@game/common/data/props';
import { DayStatus, SEVEN_DAY_ACTIVITY } from '@game/common/data/welcomeGifts';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('mails the gift of a day to a player who came and didn’t claim it, and none for a day that he missed', () => {
  const server = new TestServer({ scenario: { activities: [SEVEN_DAY_ACTIVITY], age: 0 } });
  const peer = server.guest();
  const { world } = server.game;
  const beans = () =>
    peer.player.record.mails.flatMap(({ awards }) => awards).map(({ id, count }) => (id === PropId.SCORE ? count : 0));
  peer.connection.closed();
  for (let day = 0; day < 2; day++) world.scenarios.cue('end the day', peer.player);
  world.today();
  // The first day's gift is 10,000 beans and locks, and the locks count as 0 here. A mail for the
  // second day would add more entries.
  expect(beans()).toEqual([10_000, 0]);
  const { awardList } = server
    .guest()
    .send(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO)
    .take(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO, buildProto.NewUserAwardsResp);
  // The mailed day reads as claimed, because takeToday notes it before the mail is sent.
  expect(awardList.slice(0, 3).map(({ awardStatus }) => awardStatus)).toEqual([
    DayStatus.CLAIMED,
    DayStatus.MISSED,
    DayStatus.CLAIMABLE,
  ]);
});
