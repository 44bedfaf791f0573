/*
 * Runs a cannon room's entrance inside a started room and checks its forms, its slides and its
 * badge poll. Each test builds the panel through `roomWithPanel`, which puts it under the room's
 * host and sets the host's state. The poll command is swallowed there, so the replies that a test
 * pushes itself are the ones that set the pace.
 */
import { PANEL_NODES, PlayPanel } from '@game/assets/fish/game/roomPlay/parts/PlayPanel';
import { buildProto, CmdCode } from '@game/common/proto';
import { call, events, Prefab } from '@game/engine';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';
import { GameButtonLayer } from '../btn/GameButtonLayer';
import { GameRoomPlayAndTaskState, RoomPlayAndTaskState } from '../btn/layer/GameRoomPlayAndTaskState';
import { CannonRoomEntrance } from './CannonRoomEntrance';
import { RANK_CHANGE_EVENT, RoomPlayEvent, RoomPlayType } from './RoomPlayConfig';

const POLL = CmdCode.FLOP_WIN_POINTS_MAIN_RP;

class PokerEntrance extends CannonRoomEntrance {
  protected readonly play = RoomPlayType.BAIPAO;

  /**
   * These ranks come back in the first poll request as drank 3 and wrank 8.
   */
  protected async fetchRanks() {
    return { dayRank: 3, weekRank: 8 };
  }
}

async function roomWithPanel(state: RoomPlayAndTaskState) {
  const { game } = await startRoom();
  game.world.faults.add({ kind: 'swallow', command: POLL, times: 99 });
  const prefab = await Prefab.from(
    <node name="entrance">
      <PokerEntrance {...PANEL_NODES} />
      <PlayPanel title="玩法" picture="theme/gem" tone="teal" onOpen={call(PokerEntrance, 'onSwitched')} />
    </node>,
  );
  const host = game.get(GameButtonLayer).roomPlay.initRoomPlayeNode();
  const entrance = host.addChild(prefab.instantiate()).component(PokerEntrance);
  host.component(GameRoomPlayAndTaskState).setRoomPlayState(state);
  await game.step();
  return { game, entrance };
}

it('stands big and without a switch where there is no task', async () => {
  const { game, entrance } = await roomWithPanel(RoomPlayAndTaskState.RoomPlayOnly);
  expect([entrance.isBig, entrance.mask.enabled, game.find('switchToRoomPlay')]).toEqual([true, false, undefined]);
  events.emit(RoomPlayEvent.RP, true);
  expect(game.find('entrance/redPoint')).toBeDefined();
});

// The state set in `roomWithPanel` only places the panel, so the first tap here is the first
// slide. Both directions run left of the rest place, and the big form returns to it even when the
// small one is shown.
it('slides big and small by the switch that it carries along', async () => {
  const { game, entrance } = await roomWithPanel(RoomPlayAndTaskState.DisplayNewPlayerTask);
  const restX = entrance.bigNode.x;
  for (const holder of ['bigSwitch', 'smallSwitch']) {
    await game.tap('switchToRoomPlay');
    // 200 ms falls within the slide of 0.5 s, and the 400 ms below go past its end.
    await game.step(200);
    expect([entrance.bigNode.x < restX, entrance.mask.enabled, game.find('switchToRoomPlay')]).toEqual([
      true,
      true,
      undefined,
    ]);
    await game.step(400);
    expect([entrance.bigNode.x, entrance.mask.enabled, game.get('switchToRoomPlay').parent?.name]).toEqual([
      restX,
      false,
      holder,
    ]);
  }
  expect(entrance.isBig).toBe(false);
});

// An interval of 3000 ms polls again after 3 s, and 0 falls back to 5 s. The second reply asks for
// 100 ms; if it reset the pace, more than two requests would be sent.
it.each([
  [3000, 3000],
  [0, 5000],
])('polls for its badge at the pace of the first reply: %i', async (interval, pace) => {
  const { game } = await roomWithPanel(RoomPlayAndTaskState.RoomPlayOnly);
  await game.push(POLL, buildProto.FlopWinMainRpInfoResp, { mainRp: 0, interval });
  await game.push(POLL, buildProto.FlopWinMainRpInfoResp, { mainRp: 1, interval: 100 });
  expect(game.find('plaint')).toBeDefined();
  events.emit(RANK_CHANGE_EVENT, { dayRank: 2, weekRank: 7 });
  await game.step(pace + 200);
  expect(game.sent(POLL, buildProto.FlopWinMainRpInfoReq)).toEqual([
    { drank: 3, wrank: 8, first: true },
    { drank: 2, wrank: 7, first: false },
  ]);
});
