/*
 * Compares the rebate shown on the noble pack page with the one that a sale pays.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../../testing/TestServer';

it('pays the rebate that the pack has promised, and no more for what an artifact adds', () => {
  const server = new TestServer({ scenario: 'noble' });
  const peer = server.guest();
  const { mall, scenarios } = server.game.world;
  scenarios.cue('raise an artifact to the top', peer.player, 1);
  const [{ id, extra }] = peer
    .send(CmdCode.NOBLE_LIBAO_PAGE_NEW)
    .take(CmdCode.NOBLE_LIBAO_PAGE_NEW, buildProto.NobleLibaoPageRes).libao;
  // The rebate is the last award of the sale. It must equal the promise although the raised
  // artifact adds awards too.
  expect(mall.sell(peer.player, id, 1).slice(-1)).toEqual(extra);
});
