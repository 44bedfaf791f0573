import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { feature } from '../../feature';
import { TestServer } from '../../testing/TestServer';

const TYPE = 9001;

it('tells by itself when a command has put a red dot out, whatever feature lit it', () => {
  const declared = feature('gift', kit => {
    const giftOf = kit.state(() => ({ isTaken: false }));
    kit.activity({ type: TYPE, name: '礼物', redPoints: player => !giftOf(player).isTaken });
    kit.onPlayer(CmdCode.ACT_NQJYZ_AWARD, { only: () => true }, ({ player, reply }) => {
      giftOf(player).isTaken = true;
      reply();
    });
  });
  const server = new TestServer({ extraFeatures: [declared], scenario: { activities: [TYPE] } });
  const peer = server.guest().send(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq, { type: -1 });
  const dots = () => peer.takeAll(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp).map(({ redpoints }) => redpoints);
  expect(dots()).toMatchObject([expect.arrayContaining([{ type: `ACT_${TYPE}`, red: true }])]);
  peer.send(CmdCode.ACT_NQJYZ_AWARD);
  expect(dots()).toEqual([[{ type: `ACT_${TYPE}`, red: false }]]);
  peer.send(CmdCode.ACT_NQJYZ_AWARD);
  expect(dots()).toEqual([]);
});
