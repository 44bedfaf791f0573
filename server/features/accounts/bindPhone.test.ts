/*
 * Logs the same guest in repeatedly and counts the letters that advise binding a phone.
 */
import { experienceAt } from '@game/common/data/levels';
import { expect, it } from 'vitest';
import type { PlayerRecord } from '../../accounts/PlayerRecord';
import { TestServer } from '../../testing/TestServer';

it.each<[who: string, record: Partial<PlayerRecord>, letters: number]>([
  ['a newcomer', {}, 0],
  ['a guest of level 10', { experience: experienceAt(10) }, 1],
  ['a guest who has paid', { recharged: 6 }, 1],
  ['a player who has bound a phone', { experience: experienceAt(10), phone: '13800000000' }, 0],
])('advises %s to bind a phone as often as it helps', (_who, record, letters) => {
  const server = new TestServer({ scenario: { activities: 'calendar' } });
  const first = server.guest();
  first.connection.closed();
  // The record changes only after the first visit has ended, so that login still saw a newcomer.
  Object.assign(first.player.record, record);
  // Two more visits show that the letter comes once and not at every login.
  for (let visit = 0; visit < 2; visit++) server.guest().connection.closed();
  expect(first.player.record.mails.filter(({ title }) => title === '请绑定手机')).toHaveLength(letters);
});
