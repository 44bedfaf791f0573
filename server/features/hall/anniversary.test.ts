/*
 * Moves the server's clock through several dates for each joining day and asks for the gift twice
 * on each. The first answer must carry the years since joining, the second nothing.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { DAY_MS, dayAt } from '@game/common/days';
import { TestServer } from '../../testing/TestServer';

const dayOf = (date: string) => dayAt(Date.parse(`${date}T12:00+08:00`));

it.each([
  ['2027-05-01', { '2027-05-01': 0, '2028-04-30': 0, '2028-05-01': 1, '2029-05-01': 2 }],
  ['2028-02-29', { '2029-02-28': 0, '2029-03-01': 1, '2032-02-29': 4 }],
])('celebrates who joined on %s', (joined, yearsOn) => {
  const server = new TestServer();
  const ann = server.guest();
  ann.player.record.joinedDay = dayOf(joined);
  const ask = () => ann.send(CmdCode.BIRTHDAY_BENEFITS).take(CmdCode.BIRTHDAY_BENEFITS, buildProto.BirthdayBenefitResp);
  for (const [date, years] of Object.entries(yearsOn)) {
    // The leap is relative, so it covers the days between the server's today and the wanted date.
    server.game.world.clock.leap((dayOf(date) - server.game.world.today()) * DAY_MS);
    const before = ann.player.wallet.score;
    expect(ask()).toMatchObject({ hasBirthAward: Math.sign(years), years });
    expect(ask().hasBirthAward).toBe(0);
    expect(ann.player.wallet.score > before).toBe(years > 0);
  }
});
