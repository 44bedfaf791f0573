import { md5 } from '@game/common/md5';
import { expect, it } from 'vitest';
import { STAND_IN_KEYS } from '../../accounts/standInKeys';
import { TestServer } from '../../testing/TestServer';

it('mails the award once when the page’s own form is sent in', () => {
  const server = new TestServer();
  const { player } = server.guest();
  const sign = md5(player.id + STAND_IN_KEYS.surveySalt);
  const url = `/index.php/Api/Survey/index?userid=${player.id}&sign=${sign}`;
  const page = String(server.game.handleHttp({ url }).body);
  // A browser tells only with a POST which page a form comes from, so only a POST may speak for a player.
  const isForeign = !/<form method="post">/.test(page);
  const [, answer] = /name="answer" value="(.+?)"/.exec(page) ?? [];
  const sendIn = () => String(server.game.handleHttp({ url, body: `answer=${answer}`, isForeign }).body);
  expect([sendIn(), sendIn()].every(thanks => thanks.includes('感谢'))).toBe(true);
  expect(player.record.mails.map(({ title }) => title)).toEqual(['问卷奖励']);
});
