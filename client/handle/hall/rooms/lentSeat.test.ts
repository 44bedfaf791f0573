import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { SHORT_ABSENCE_MS } from '@game/server/room/Rooms';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { it } from 'vitest';

const ROOM = ROOM_KINDS[2];
const JUMP = 3;

it('a task leads whoever has spent his beans back to the seat that waits for him, and later tells what the room asks for', async () => {
  const game = await startInHall({ scenario: VETERAN });
  await game.enterRoom(ROOM);
  game.world.rooms.lendSeat(game.player);
  game.player.record.props[PropId.SCORE] = 20_000;
  const goHome = async () => {
    GameUtil.gameBackHall();
    await hallIsReady(game);
  };
  await goHome();
  game.player.pushScore();
  await game.quiet();
  GameUtil.gotoRoom(JUMP);
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind === ROOM);
  await game.quiet();

  game.world.rooms.lendSeat(game.player);
  await goHome();
  await game.step(SHORT_ABSENCE_MS + 10_000);
  GameUtil.gotoRoom(JUMP);
  await game.until(`此房间最低需要携带${ROOM.minScore}幸运豆!`);
});
