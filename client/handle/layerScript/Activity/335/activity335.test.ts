/*
 * Plays the event in a simulated room and hall: scoring hits and catching the boss, going from a
 * task to a room, and claiming a reward. Cues and direct changes to the wallet or the tally set up
 * states that would take long to play for.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { PropId, score } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Activity335ViewConstanVals } from './Activity335ConstanVals';

const NE_ZHA = 106;

it('scores each hit on Ne Zha, and pays the player who catches him', async () => {
  const { game, seat } = await startRoom({ scenario: '335' });
  await game.cue('call Ne Zha');
  await game.until('showTimes');
  // The hit waits until the clock on display ends in a full or half minute.
  await game.until(() => game.texts('showTimes').some(text => /:[03]0$/.test(text)));
  const [boss] = seat.room.sea.fish.filter(({ species }) => species.kind === NE_ZHA);
  // A multiple of 700 at power 1 is worth 700 points, the score that the task layer must show at
  // the end.
  boss.onHit?.(seat, { bullet: { id: 0, multiple: 700, power: 1 }, fish: boss, luck: 0 });
  await game.step(5000);
  const missiles = () => game.player.wallet.count(PropId.BRASS_MISSILE);
  // Counted just before the catch, so that earlier gains do not blur the one missile it pays.
  const before = missiles();
  await game.cue('catch Ne Zha');
  expect(missiles()).toBe(before + 1);
  await game.open(Activity335ViewConstanVals.TASK);
  await game.until('700');
});

it('leads from an unfinished task to the room in which the player’s beans last', async () => {
  const game = await startInHall({ scenario: '335' });
  const { wallet } = game.player;
  // Leaves exactly 2,000,000 beans, the balance for which the third entry of ROOM_KINDS is
  // expected below.
  wallet.take(score(wallet.score - 2_000_000));
  await game.open(Activity335ViewConstanVals.TASK);
  await game.until('哪吒积分达到1000');
  await game.tap(game.get('NeZhaTask/panel/body/list/view/content').children[0].get('btn'));
  // The room is judged by the login that the client sends, not by what the screen shows.
  await game.until(() => game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length > 0);
  const [login] = game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginReq);
  expect(login.gameServerId).toBe(ROOM_KINDS[2].serverId);
});

it('claims what a score has earned', async () => {
  const game = await startInHall({ scenario: '335' });
  // 1500 points pass the first task's mark of 1000, without a shot fired.
  game.world.tally.add(game.player, 'activity335.damage', 1500);
  // The tally was changed on the world's side only, so the client has to ask for its red point
  // before it can show one.
  GameUtil.sendNewRedPointReq(335);
  await game.until(() => GameUtil.getActRedPoint(335));
  await game.open(ViewConstantVals.ACTIVITY_335);
  await game.until('排行榜首');
  await game.tap('排行榜');
  await game.until('1500');
  await game.tap('NeZhaRank/panel/close');
  await game.tap('积分任务');
  await game.until('哪吒积分达到1000');
  await game.tap(game.get('NeZhaTask/panel/body/list/view/content').children[0].get('btn'));
  await closeAwards(game);
  expect(game.sent(CmdCode.NE_ZHA_AWARD)).toHaveLength(1);
  // Claiming the only reward that was due must also put out the red point.
  expect(GameUtil.getActRedPoint(335), 'the icon’s red point').toBe(false);
  await expectSettled(game);
});
