/*
 * Plays event 322 with two guests on one server and checks which of them hears the banner.
 */
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity322';
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { TestServer } from '../testing/TestServer';

it('tells the others once of a rabbit that is fully grown', () => {
  const server = new TestServer({ scenario: '322' });
  const [winner, other] = [server.guest('winner'), server.guest('other')];
  winner.player.wallet.give({ id: props.CARROT.id, count: 1000 });
  // Two requests in a row, yet the other guest must end up with a single banner and the sender
  // with none.
  for (let i = 0; i < 2; i++)
    winner.send(CmdCode.DEFEND_RABBIT_DO_TRAIN, buildProto.DefendRabbitDoTrainReq, { times: Times.ALL });
  const banners = [winner, other].map(peer => peer.takeAll(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp));
  expect(banners).toMatchObject([[], [{ type: 322 }]]);
});
