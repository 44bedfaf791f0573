/*
 * Plays the rose finch's room through the client, with a game server in the same process. Each
 * test enters through `sit`, moves on by cues, taps and steps of time, and compares what is shown
 * with the messages or with the player's wallet on the server. Most waits name a text or a node to
 * appear, and the fixed steps leave time for windows and animations.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/roseFinch';
import { buildProto, CmdCode } from '@game/common/proto';
import { FINCH_ROOM } from '@game/server/families/symbolRooms';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

/** The boss's notice covers the room within the first fifteen seconds. */
const AFTER_NOTICE_MS = 15_000;

/**
 * Enters the room and waits for its layer. `ms` is the time that passes after the switch is
 * tapped; the storage tests pass fifteen seconds, so that the boss's notice no longer covers what
 * they tap.
 */
async function sit(ms = 700) {
  const room = await startRoom({ scenario: 'roseFinch', kind: FINCH_ROOM });
  const { game } = room;
  await game.until('rosefinchUI');
  await game.step(500);
  await game.tap('smallSwitch');
  await game.step(ms);
  // Leaves 1.1 seconds after each tap, so that a window opened by one target is there for the
  // next.
  const press = async (...targets: string[]) => {
    for (const target of targets) {
      await game.tap(target);
      await game.step(1100);
    }
  };
  return { ...room, press };
}

it('announces the boss, shows its kill, pays its feathers and counts down to the next', async () => {
  const { game, fishLayer } = await sit();
  await game.until('朱雀即将降临', 12_000);
  await game.until(() => fishLayer.getFishForFishType(202));
  await game.step(3000);
  await game.cue('catch the rose finch');
  await game.until('rosefinchEndAnim');
  // The winnings are read from the reply itself, so the test holds for whatever amount the kill
  // pays.
  const [{ winScore, huoYuCount }] = game.received(CmdCode.ZHU_QUE_DEAD, buildProto.ZhuQueDeadResp);
  // The score rolls up over five seconds, which is why its final value is waited for and not
  // expected at once.
  await game.until(() => game.texts('rosefinchEndAnim').includes(String(winScore)));
  // The 4 are the feathers that the player holds before the kill.
  expect([game.texts('feathers'), game.player.wallet.count(props.FIRE_FEATHER.id)]).toEqual([
    [`${huoYuCount}`],
    4 + huoYuCount,
  ]);
  await game.until(() => !game.find('rosefinchEndAnim'), 15_000);
  expect(game.texts('timer')[0]).toMatch(/^02:/);
  const types = game.sent(CmdCode.ZHU_QUE_BOSS_INFO, buildProto.ZhuQueBossInfoReq).map(({ queryType }) => queryType);
  // The first query carries 1, and a last index of 0 proves that no later one does.
  expect([types[0], types.lastIndexOf(1)]).toEqual([1, 0]);
  await expectSettled(game);
});

it('shares its boss with a second player, whose kill only starts the next count-down', async () => {
  const { game, rival, seat, fishLayer } = await sit();
  rival.register('rival').logIn('rival');
  const guest = game.world.accounts.players.find(player => player.record.account === 'rival');
  if (!guest) throw new Error('The rival has no account');
  // The guest has to meet the room's least VIP level and least score before he enters.
  guest.record.vip = FINCH_ROOM.minVip;
  guest.wallet.give({ id: ConstantVals.PROPDATA_LUCKYSCORE, count: FINCH_ROOM.minScore });
  rival.enterRoom(FINCH_ROOM.serverId);
  await game.until(() => seat.opposite);
  await game.until(() => fishLayer.getFishForFishType(202), 20_000);
  await game.step(3000);
  game.world.scenarios.cue('drop elements', guest, 4);
  // The kill is cued for the guest, so the first player gets the message with a chair that is not
  // his own.
  game.world.scenarios.cue('catch the rose finch', guest);
  await game.until('otherTurntableLuZi');
  await game.step(12_000);
  // No show stands on the first player's screen, yet his timer runs, as his panel has asked for
  // the status again.
  expect([game.find('rosefinchEndAnim'), game.texts('timer')[0]]).toEqual([undefined, expect.stringMatching(/^02:/)]);
  await expectSettled(game);
});

it('sees off a boss whose time is up', async () => {
  const { game, fishLayer } = await sit();
  await game.cue('call the rose finch');
  // The boss has to stay out its time first, hence the long limit.
  await game.until('bossNotice', 110_000);
  await game.step(12_000);
  expect(fishLayer.getFishForFishType(202)).toBeFalsy();
});

it('counts an elixir’s score at once', async () => {
  const { game } = await sit();
  // The result is pushed without any smelting before it, so the score can only come from this
  // message.
  await game.push(CmdCode.ELEMENT_COMPOSE_RESULT, buildProto.ElementComposeElixirResp, {
    chairId: GameUtil.userInfo.chairId,
    composeType: 1,
    totalScore: 777,
  });
  expect(GameUtil.userInfo.lUserScore).toBe(777);
});

it('makes bombs of pearls and a thunder of bombs, whose strike is ranked', async () => {
  const { game, press, place } = await sit(AFTER_NOTICE_MS);
  // In the order pearls, bombs, feathers, thunders, which the expected arrays below follow.
  const held = () =>
    [props.SOUL_PEARL.id, props.GOD_BOMB.id, props.FIRE_FEATHER.id, PropId.ROSEFINCH_MISSILE].map(id =>
      game.player.wallet.count(id),
    );
  await press('天命玄鸟', '朱雀武库');
  await game.tap('合成神雷');
  await game.until('您的神火弹不足~');
  await press('去合成', '最多', 'composeBombs');
  await closeAwards(game);
  // The 5 pearls left are fewer than the 10 that one bomb needs, so the next order has to be
  // refused.
  expect([game.texts('pearls'), held()]).toEqual([['5/10'], [5, 3, 4, 0]]);
  await press('composeBombs');
  await game.until('龙魂珠不足，合成失败');
  await press('确定', 'godBombs/panel/close', 'more', 'more', 'more');
  // A bare tap, because the hint is opened with a time of 1 and could be gone after the 1.1
  // seconds that `press` waits.
  await game.tap('more');
  await game.until('亲,已加到最大上限喽~');
  expect(game.texts('rate')).toEqual(['成功率:100%']);
  await press('合成神雷', '确定');
  await closeAwards(game);
  // The thunder took all 3 bombs and 3 of the 4 feathers. The choice of three has dropped to the
  // one feather left.
  expect([game.texts('added'), held()]).toEqual([[' 1 / 3 '], [5, 0, 1, 1]]);
  await press('神雷榜');
  expect(game.texts('own')).toContain('未上榜');
  await press('hub/close');
  await expectSettled(game);

  await place(12, { x: 568, y: 300 });
  await press('missilesToggle', `skill${ConstantVals.SKILL_ROSEFINCHMISSILE}`);
  // The thunder leaves the wallet when it is used; the step after this gives the strike time to
  // score before the rank is opened again.
  await game.until(() => held()[3] === 0);
  await game.step(8000);
  await press('missilesToggle', '天命玄鸟', '神雷榜');
  expect(game.texts('own')).not.toContain('未上榜');
});

it('tells of a failed thunder, and is right again after a lost reply', async () => {
  const { game, press, setLuck } = await sit(AFTER_NOTICE_MS);
  game.player.wallet.give({ id: props.GOD_BOMB.id, count: 5 });
  await press('天命玄鸟', '朱雀武库');
  setLuck(false);
  await press('合成神雷', '确定');
  expect(game.texts().join()).toContain('真遗憾，本次合成没有成功');
  await press('确定');
  setLuck(true);
  // The reply to the next order is lost once. Whatever became of that order, the page must
  // afterwards show as many bombs as the wallet holds.
  game.world.faults.add({ kind: 'drop', command: CmdCode.ZHU_QUE_COMPOSE, times: 1 });
  await press('合成神雷', '确定');
  await game.step(11_000);
  expect(game.texts('bomb/held')).toEqual([String(game.player.wallet.count(props.GOD_BOMB.id))]);
  await press('hub/close');
  await expectSettled(game);
});
