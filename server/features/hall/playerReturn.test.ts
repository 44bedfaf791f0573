import { RETURN_ACTIVITY } from '@game/common/data/welcomeGifts';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import { TestServer } from '../../testing/TestServer';

const FIRST_CHARGE = 346;

it.each([
  ['follows an advert once the first charge no longer comes unasked', [], 1],
  ['leaves its place to an advert while the first charge comes, too', [FIRST_CHARGE], 0],
])('the welcome after a long absence %s', (_what, others, canPop) => {
  const server = new TestServer({ scenario: { activities: [RETURN_ACTIVITY, ...others] } });
  const { calendar, clock } = server.game.world;
  vi.spyOn(calendar, 'greeterOf').mockReturnValue(calendar.activities.find(({ type }) => type !== RETURN_ACTIVITY));
  const answer = () => {
    const peer = server.guest().send(CmdCode.OLD_USER_RETURN_OPEN_PAGE);
    const reply = peer.take(CmdCode.OLD_USER_RETURN_OPEN_PAGE, buildProto.ActCanPopResp);
    peer.connection.closed();
    return reply.canPop;
  };
  expect(answer()).toBe(0);
  clock.leap(60 * DAY_MS);
  expect(answer()).toBe(canPop);
});
