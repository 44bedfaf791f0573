/*
 * Raises a player to level 3 in one go in a room from the harness, then watches the level-up
 * panels, the awards, the tips and the cannon's multiple. What the client holds in GameUtil and
 * BackpackManager is compared with the player's wallet.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { experienceAt } from '@game/common/data/levels';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

it('shows each new level in turn, credits its awards once and lets the player shoot on', async () => {
  const { game } = await startRoom();
  const { player } = game;
  player.gainExperience(experienceAt(3));
  await game.until('levelUpView');
  await game.step(1500);
  expect(game.texts(game.get('levelUpView'))).toEqual(expect.arrayContaining(['2', '800', '绿钻', '5']));
  await game.tap({ x: 568, y: 320 });
  await game.until('1200', 8000);
  await game.step(6000);
  // The tap came while the panel was up, so the one shot sent shows that the panel does not keep
  // taps from the sea.
  expect([game.find('levelUpView'), game.sent(CmdCode.GAMESERVER_FISHFIRE).length]).toEqual([undefined, 1]);
  expect([GameUtil.userInfo.serverScore, BackpackManager.getUserItemCount(PropId.DIAMOND)]).toEqual([
    player.wallet.score,
    player.wallet.count(PropId.DIAMOND),
  ]);
});

it('tells why a shot costs more now, and of the cannon that has come with the level', async () => {
  const { game } = await startRoom();
  game.player.gainExperience(experienceAt(3));
  // Tips are matched by their opening words, and the second wait starts once the first tip has
  // been seen.
  for (const news of ['升级后炮倍提高了', '炮台“金乌之灵”已解锁'])
    await game.until(() => game.texts().some(text => text.startsWith(news)), 20_000);
  expect(game.find('levelUpView')).toBeUndefined();
});

it('leaves a cannon at its largest multiple', async () => {
  const { game, seat } = await startRoom();
  const largest = Math.max(...seat.room.kind.multiples);
  GameUtil.sendChangeCannonCustomMultiple(largest);
  // The seat must have the largest multiple before the level rises, or the last check would prove
  // nothing.
  await game.until(() => seat.multiple === largest);
  game.player.gainExperience(experienceAt(3));
  await game.step(12_000);
  expect([GameUtil.userInfo.level, seat.multiple]).toEqual([3, largest]);
});
