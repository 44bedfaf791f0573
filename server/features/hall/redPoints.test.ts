/*
 * Runs a small test feature on a test server and checks which red dots reach the client: first the
 * full answer to a query, then pushes that hold only what has changed. A second test checks that
 * an activity's own icon is lit when its dots are named by page.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { feature } from '../../feature';
import { TestServer } from '../../testing/TestServer';

const TYPE = 9001;

it('tells by itself when a command or the time has changed a red dot, whatever feature lit it', () => {
  const declared = feature('gift', kit => {
    const giftOf = kit.state(() => ({ isTaken: false }));
    kit.activity({ type: TYPE, name: '礼物', redPoints: player => !giftOf(player).isTaken });
    kit.cue('another gift', player => (giftOf(player).isTaken = false));
    kit.onPlayer(CmdCode.ACT_NQJYZ_AWARD, { only: () => true }, ({ player, reply }) => {
      giftOf(player).isTaken = true;
      reply();
    });
  });
  const server = new TestServer({ extraFeatures: [declared], scenario: { activities: [TYPE] } });
  // The query with type -1 asks for all dots. It also notes what this session has been told, and
  // without that note no change would be pushed.
  const peer = server.guest().send(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq, { type: -1 });
  const dots = () => peer.takeAll(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp).map(({ redpoints }) => redpoints);
  expect(dots()).toMatchObject([expect.arrayContaining([{ type: `ACT_${TYPE}`, red: true }])]);
  peer.send(CmdCode.ACT_NQJYZ_AWARD);
  expect(dots()).toEqual([[{ type: `ACT_${TYPE}`, red: false }]]);
  // The second award leaves isTaken true, so the dot stays out and nothing is pushed.
  peer.send(CmdCode.ACT_NQJYZ_AWARD);
  expect(dots()).toEqual([]);
  server.game.world.scenarios.cue('another gift', peer.player);
  // The dots are compared again every 3000 ms, so the change is told without another command.
  server.clock.advance(3000);
  expect(dots()).toEqual([[{ type: `ACT_${TYPE}`, red: true }]]);
});

it('lights the icon of an activity whose points are told page by page', () => {
  const peer = new TestServer({ scenario: '313' }).guest();
  peer.send(CmdCode.RED_POINT_QUERY, buildProto.RedPointReq, { type: -1 });
  const { redpoints } = peer.take(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp);
  expect(redpoints).toEqual(expect.arrayContaining([{ type: 'ACT_313', red: true }]));
});
