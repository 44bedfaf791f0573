/*
 * Moves the clock to two moments near the end of activity 101 and compares the seconds that its
 * page shows.
 */
import { DAY_MS, HOUR_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('sells between two rounds only if no other follows', () => {
  const server = new TestServer({ scenario: { activities: [101] } });
  const { calendar, clock } = server.game.world;
  const peer = server.guest();
  const sale = calendar.activities.find(({ type }) => type === 101)!;
  const secondsShown = (beforeEndMs: number) => {
    clock.leap(sale.endsAt(peer.player) - beforeEndMs - clock.now());
    const page = peer.send(CmdCode.XIAN_LIANG_QG_PAGE);
    return page.take(CmdCode.XIAN_LIANG_QG_PAGE, buildProto.XianLiangQGPageResp).leftSeconds;
  };
  // A day is six cycles of four hours, so both moments lie 30 minutes before a cycle ends. A
  // negative value counts down to the next round, a positive one to the end of selling.
  expect([DAY_MS + HOUR_MS / 2, HOUR_MS / 2].map(secondsShown)).toEqual([-1800, 1800]);
});
