/*
 * Checks two sides of the monthly sign-in: how the double of an award is paid after the first
 * payment, by mail or by command, and when a login tells the client to open the page. The tests
 * move the clock or end the day to reach the delayed cases.
 */
import { score } from '@game/common/data/props';
import { DAY_MS } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it, vi } from 'vitest';
import type { GuideRecord } from '../../accounts/PlayerRecord';
import { FINISHED } from '../../families/guidance';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { monthlySignIn } from './signIn';

it('mails the double of the day’s award at once to a player who first pays after he has closed the sign-in', () => {
  const server = new TestServer({ scenario: { date: '2030-04-03', tickets: 60 } });
  const { world } = server.game;
  const { player } = server.guest().send(CmdCode.SIGN_IN);
  const mailed = () => player.record.mails.map(({ title, awards }) => [title, awards]);
  world.mall.sell(player, 'DJ_114', 1);
  // The sale only starts a wait of 10,000 ms, in which the player could still claim the double
  // himself.
  expect(mailed()).toEqual([]);
  server.clock.advance(10_000);
  expect(mailed()).toEqual([['首充双倍签到奖励', [score(2000)]]]);
});

it('doubles the award also for a player who reads so before midnight and pays after it', () => {
  const server = TestServer.bare({ extraFeatures: [monthlySignIn], scenario: { date: '2030-04-03' } });
  const ann = server.guest().send(CmdCode.SIGN_IN);
  server.game.world.scenarios.cue('end the day', ann.player);
  server.game.world.today();
  ann.player.record.recharged = 6;
  // The second sign-in falls on the 4th and earns diamonds. The player has paid by then, so it
  // leaves the promise alone and the double is still the 2000 beans of the 3rd.
  const claimed = ann.send(CmdCode.SIGN_IN).send(CmdCode.SIGN_IN_GET_DOUBLE_AWARD);
  const { awards } = claimed.take(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, buildProto.RechargeDoubleAwardResp);
  expect(awards).toEqual([score(2000)]);
});

it('opens by itself on a newcomer’s first day, though an advert greets all others', () => {
  const server = new TestServer({ scenario: undefined });
  const { calendar } = server.game.world;
  // Without room beside the adverts, only an unfinished guide can still set isTodayFirstLogin to
  // 1.
  vi.spyOn(calendar, 'hasRoomToGreet').mockReturnValue(false);
  const opens = (account: string, guide: Partial<GuideRecord>) => {
    const peer = server.connect().register(account);
    // The account just registered is the last of the players, and its guide must be changed before
    // the login describes it.
    Object.assign(server.game.world.accounts.players.at(-1)?.record.guide ?? {}, guide);
    return peer.logIn(account).take(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginResp);
  };
  expect(opens('ann', {})).toMatchObject({ isTodayFirstLogin: 1 });
  expect(opens('bob', { step: FINISHED })).toMatchObject({ isTodayFirstLogin: 0 });
});

it('has room beside an advert once the first charge no longer comes unasked', () => {
  const server = new TestServer({ scenario: { activities: [336, 346], tickets: 100 } });
  const { calendar, mall } = server.game.world;
  const { player } = server.guest();
  expect(calendar.hasRoomToGreet(player)).toBe(false);
  mall.sell(player, 'DJ_114', 1);
  expect(calendar.hasRoomToGreet(player)).toBe(true);
});

it('opens at each login of a day until he has seen it, since in a room it can’t', () => {
  const server = new TestServer({ scenario: undefined });
  server.connect().register('ann');
  // Reads the flag before see runs, so what see does can change the next login but not this one.
  const opensFor = (see: (peer: ScriptedPeer) => void) => {
    const peer = server.connect().logIn('ann');
    const { isTodayFirstLogin } = peer.take(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginResp);
    see(peer);
    return isTodayFirstLogin;
  };
  // The elements run in order, and each login depends on those before it. Entering a room doesn't
  // count as seeing the page, but asking for its info does, so the third login gets 0.
  const day = () => [
    opensFor(peer => peer.enterRoom()),
    opensFor(peer => peer.send(CmdCode.SIGN_IN_PAGE_INFO)),
    opensFor(() => {}),
  ];
  expect(day()).toEqual([1, 1, 0]);
  server.clock.advance(DAY_MS);
  expect(day()).toEqual([1, 1, 0]);
});
