/*
 * Checks that made-up rivals can be worked out again from topic and day alone, and that mail keeps
 * its awards through claims, deadlines and a full box. The mail tests send through the world's
 * post, but claim, delete and list as the client does, by commands.
 */
import { describe, expect, it } from 'vitest';
import { PropId, score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode, MailOption } from '@game/common/proto';
import { STARTING_SCORE } from '../accounts/PlayerRecord';
import { TestServer } from '../testing/TestServer';
import { MAILBOX_SIZE } from './Post';

it("has the same rivals all day and after a restart, others the next day, and still knows yesterday's", () => {
  const server = new TestServer();
  const { world } = server.game;
  const field = { count: 50, best: 9000, least: 100 };
  const rivals = world.company.rivals('catches', field);
  const values = rivals.map(({ value }) => value);
  // The order holds without sorting, since the random part of a depth stays below one place. With
  // 50 rivals, the first lies at 0.018 at most and the second at 0.02 or more.
  expect(values).toEqual(values.toSorted((a, b) => b - a));
  expect(new Set(rivals.map(({ nickname }) => nickname)).size).toBe(field.count);
  // The fallback has a field that no rival has, so the check fails if `find` returns nothing.
  expect(rivals[0]).toMatchObject(world.company.find(rivals[0].userId) ?? { isFound: true });
  expect(new TestServer().game.world.company.rivals('catches', field)).toEqual(rivals);

  server.clock.advance(24 * 3_600_000);
  expect(world.company.rivals('catches', field)).not.toEqual(rivals);
  expect(world.company.rivals('catches', field, world.today() - 1)).toEqual(rivals);
});

describe('mail', () => {
  function start() {
    const server = new TestServer();
    const peer = server.guest();
    const { clock, post } = server.game.world;
    return {
      peer,
      clock,
      send: (title: string, awards = [score(500), { id: PropId.LAMP, count: 1 }], endsAt?: number) =>
        post.send(peer.player, { title, content: [], awards, endsAt }),
      operate: (opt: number, mailId: string) =>
        peer.send(CmdCode.LOGIN_SERVER_OPT_MAIL, buildProto.LoginServerOptMailReq, { opt, mailId }),
      box: () =>
        peer
          .send(CmdCode.LOGIN_SERVER_MAILS)
          .takeAll(CmdCode.LOGIN_SERVER_MAILS, buildProto.LoginServerMailsResp)
          .map(reply => reply.mailContent),
    };
  }

  it('is announced, and pays its awards once', () => {
    const { peer, send, operate, box } = start();
    for (const title of ['first', 'second']) send(title);
    expect(peer.heard()).toContain('LOGIN_SERVER_ADVISE_CLIENT_MAIL');
    expect(operate(MailOption.CLAIM, '1,3').refusal().msg).toBe('邮件不存在');
    // Letter 2 is named twice but pays once: 1000 score and not 1500. The refused claim before has
    // paid nothing for letter 1 either.
    expect(
      operate(MailOption.CLAIM, '1,2,2').take(CmdCode.LOGIN_SERVER_OPT_MAIL, buildProto.LoginServerOptMailResp),
    ).toMatchObject({ treasureUpdate: { score: 1000, toolsChange: [{ id: PropId.LAMP, count: 2 }] } });
    expect(operate(MailOption.CLAIM, '1').heard()).toEqual(['SERVER_ERROR']);
    expect(peer.player.wallet.score).toBe(STARTING_SCORE + 1000);
    operate(MailOption.DELETE, '1');
    expect(box()).toMatchObject([{ title: 'second', prizestatus: 1, open: true, time: '2026-01-05' }]);
  });

  it('gives no advice that is out of date', () => {
    const { clock, send, box } = start();
    send('Claim it this week', [], clock.now() + DAY_MS);
    expect(box()).toHaveLength(1);
    // This lands exactly on `endsAt`, when the letter is already gone, as it shows only while the
    // time is below it.
    clock.leap(DAY_MS);
    expect(box()).toEqual([]);
  });

  it('loses no award when the box is full', () => {
    const { send, operate, box } = start();
    send('oldest');
    send('news', []);
    for (let i = 0; i < MAILBOX_SIZE; i++) send('gift');
    // The 49th gift pushed out the news, the only letter without awards. The 50th found none to
    // drop, so 51 letters are kept and the oldest waits out of sight.
    expect(box()).toHaveLength(MAILBOX_SIZE);
    operate(MailOption.DELETE, '3');
    expect(box().at(-1)?.title).toBe('oldest');

    send('newest');
    expect(box().at(-1)?.title).toBe('gift');
    // Claiming the 50 letters that show leaves them read and without awards. So the oldest, which
    // still has its own, takes the place of one of them.
    operate(
      MailOption.CLAIM,
      box()
        .map(mail => mail?.mailId)
        .join(),
    );
    expect(box().at(-1)).toMatchObject({ title: 'oldest', prizestatus: 0 });
  });
});
