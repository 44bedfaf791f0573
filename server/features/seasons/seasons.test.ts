import { buildProto, CmdCode } from '@game/common/proto';
import { expect, it } from 'vitest';
import { SEASON_ROOM_IDS } from '../../families/season';
import { VETERAN } from '../../scenarios/Scenario';
import { TestServer } from '../../testing/TestServer';

it.each([
  { feature_isShowGiftTicket: 1, entrances: [1, 2] },
  { feature_isShowGiftTicket: 0, entrances: [1] },
])(
  'leads to the fire ships, whose finds cost tickets, only where there are tickets: %o',
  ({ entrances, ...config }) => {
    const server = new TestServer({ scenario: { ...VETERAN, season: 5, config } });
    const peer = server.guest().enterRoom(SEASON_ROOM_IDS[0]).send(CmdCode.SEASON_FUNCTION_STATUS);
    const { data } = peer.take(CmdCode.SEASON_FUNCTION_STATUS, buildProto.SeasonFunctionStatus);
    expect(data.map(({ id }) => id)).toEqual(entrances);
  },
);
