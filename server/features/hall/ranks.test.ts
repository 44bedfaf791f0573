/*
 * Lets one player leave a lasting board on the first day while another stays for three, and reads
 * their places from the letters with the prizes.
 */
import { DAY_MS } from '@game/common/days';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('pays on the lasting boards only those who were there on the day, and leaves them the places', () => {
  const server = new TestServer({ scenario: {} });
  const { world } = server.game;
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name));
  world.tally.add(ann.player, 'noble.medals', 20_000);
  world.tally.add(bob.player, 'noble.medals', 10_000);
  ann.connection.closed();
  for (let day = 1; day <= 3; day++) {
    world.clock.leap(DAY_MS);
    world.calendar.today();
  }
  // The first number in the text of such a letter is the place.
  const placesOf = ({ player }: typeof ann) =>
    player.record.mails
      .filter(({ title }) => title === '贵族榜排行奖励')
      .map(({ content }) => /\d+/.exec(content[0])?.[0]);
  // Ann leads with 20,000 medals to 10,000 on the first day. After that she is away, so Bob moves
  // from second to first and she gets no more letters.
  expect([ann, bob].map(placesOf)).toEqual([['1'], ['2', '1', '1']]);
});
