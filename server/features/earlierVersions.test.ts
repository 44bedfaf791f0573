import { Option } from '@game/common/data/activity426';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { VETERAN } from '../scenarios/Scenario';
import { TestServer } from '../testing/TestServer';

// What earlier versions have saved. Each test goes with the code that carries it over, whose comment names the day.

it('doubles the gifts of a friend who is back and has bought the super award before they came with it', () => {
  const server = new TestServer({ scenario: { ...VETERAN, activities: [426], day: 6 } });
  const peer = server.guest();
  peer.send(CmdCode.RETENTION_MAIN_PAGE);
  const { states } = peer.player.record;
  states.activity426 = { ...states.activity426, value: { claimed: [], hasSuper: true } };
  const before = peer.player.wallet.score;
  peer.send(CmdCode.RETENTION_OPT, buildProto.RetentionOptReq, { opt: Option.CLAIM_DAY, params: 6 });
  expect(peer.player.wallet.score - before).toBe(2 * 12_000);
});

it('doubles the sign-in of whoever has read so before the promise outlasted its day', () => {
  const server = new TestServer({ scenario: { date: '2030-04-03' } });
  const peer = server.guest().send(CmdCode.SIGN_IN);
  const { record } = peer.player;
  delete record.states['signIn.promise'];
  Object.assign(record.states.signIn.value, { toDouble: [score(2000)] });
  record.recharged = 6;
  peer.send(CmdCode.SIGN_IN_GET_DOUBLE_AWARD);
  const { awards } = peer.take(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, buildProto.RechargeDoubleAwardResp);
  expect(awards).toEqual([score(2000)]);
});
