/*
 * Sends wrong safe codes until the player's code is dropped, and asks for the status before and
 * after to see it go.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('asks a player who has forgotten his safe code for a new one', () => {
  const peer = new TestServer({ scenario: 'giving' }).guest();
  const { LOGIN_SERVER_PROP_GIVE: give, LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS: status } = CmdCode;
  const hasCode = () => peer.send(status).take(status, buildProto.LoginServerPropGiveVerifiedStatusResp).hasGivePwd;
  // The scenario's code is 123456, so these tries fail. A mistake is counted before the refusal is
  // worded, so the first one says 5 - 1 = 4.
  for (const left of [4, 3, 2, 1]) {
    peer.send(give, buildProto.LoginServerPropGiveReq, { givePwd: '654321' });
    expect(peer.refusal().msg).toContain(`${left}次`);
  }
  expect(hasCode()).toBe(true);
  peer.send(give, buildProto.LoginServerPropGiveReq, { givePwd: '654321' });
  expect(peer.refusal().msg).toContain('重新设置');
  expect(hasCode()).toBe(false);
});
