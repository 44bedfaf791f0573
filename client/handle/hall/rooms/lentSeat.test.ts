/*
 * Makes the same jump twice for a player whose beans have run low. The first time a round he has
 * begun still holds his seat, and he has to land in that room. The second time he has left it for
 * the hall, and has to be told its minimum.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { it } from 'vitest';

const ROOM = ROOM_KINDS[2];
const JUMP = 3;

it('a task leads a player without beans back to the seat that waits for him, and later tells what the room asks for', async () => {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [102] } });
  await game.enterRoom(ROOM);
  // Lowered only after he has entered. The sum has to stay below `ROOM.minScore`, or the refusal
  // awaited at the end wouldn't come.
  game.player.record.props[PropId.SCORE] = 20_000;
  await game.cue('begin a lucky-bag round');
  GameUtil.gotoQMFD();
  await game.until(() => game.scene === ConstantVals.QMFDSCENE);
  await game.quiet();
  GameUtil.gameBackHall();
  await hallIsReady(game);
  game.player.pushScore();
  await game.quiet();
  GameUtil.gotoRoom(JUMP);
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind === ROOM);
  await game.quiet();

  GameUtil.gameBackHall();
  await hallIsReady(game);
  await game.quiet();
  GameUtil.gotoRoom(JUMP);
  await game.until(`此房间最低需要携带${ROOM.minScore}幸运豆!`);
});
