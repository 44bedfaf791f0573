/*
 * Plays the club boss war from the player's side, mostly through taps, cues and pushes in a
 * simulated game, and checks what the screen, the wallet and the messages show. Most cases join a
 * running fight with joinFight and end with leaveFight. Time moves by step, or by a leap of the
 * world's clock where the whole war has to pass. Two cases begin in the hall instead, for the
 * start alert and for the way in through the club.
 */
import { WelfareItemScript } from '@game/client/handle/layerScript/club/home/WelfareItemScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, assets, Label } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { joinFight, leaveFight } from '@game/tests/harness/bossRoom';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { BossWarAttackView } from './BossWarAttackView';
import { BossWarHpView } from './BossWarHpView';
import { BossWarScoreBoardView } from './BossWarScoreBoardView';

const LION = { x: 618, y: 300 };
/**
 * Decodes the fire replies received so far, from all players, so it has to be called again to see
 * new ones.
 */
const blows = (game: Game) => game.received(CmdCode.LABOUR_UNION_USER_FIRE, buildProto.UserFireResp);

it('is fought from the start alert to the hall, with the killer’s prizes owned', async () => {
  const { game } = await joinFight('bossWar');
  await game.tap(LION);
  const { damage } = await game.until(() => blows(game)[0]);
  await game.until(`-${damage}`);
  await game.step(1100);
  expect(game.texts('myScore')).toEqual([`${damage}`]);
  // The countdown starts from fifteen minutes, and at most ten seconds of it have gone.
  expect(game.texts('time')[0]).toMatch(/^14:5\d$/);

  // Read after the first shot, so that the difference at the end holds the prizes and not the
  // shot's price.
  const before = game.player.wallet.score;
  await game.cue('wound the club’s boss');
  await game.until('success');
  await game.tap(LION);
  await game.step(8000);
  // The one shot is from before the victory: the second tap on the boss fired nothing.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE)).toHaveLength(1);
  expect(game.tree().match(/bossWarEndAnimation/g)).toHaveLength(1);
  await leaveFight(game);
  expect([game.player.wallet.score - before, game.player.wallet.count(PropId.BRASS_MISSILE)]).toEqual([200_000, 1]);
  expect(game.world.clubs.require(game.player).war).toBeUndefined();
});

it('ends at once with the shot that takes the last blood, which counts in full', async () => {
  const { game } = await joinFight('bossWar');
  const bloods = () => game.received(CmdCode.LABOUR_UNION_BOSS_BLOOD, buildProto.BossBloodResp);
  // Waits for a push newer than those already received, so that the wound is worked out from the
  // present blood.
  const told = bloods().length;
  const { leftBlood, totalBlood } = await game.until(() => bloods()[told]);
  // The wound is a percentage of the total that leaves 30 blood. With 1000 of 1000 left it is 97.
  // A shot of 100 or 200 then kills, and its damage must be reported whole, not cut to 30.
  await game.cue('wound the club’s boss', (100 * (leftBlood - 30)) / totalBlood);
  await game.tap(LION);
  expect((await game.until(() => blows(game)[0])).damage).toBeOneOf([100, 200]);
  // Kept short, so that an end that came only some time after the shot would fail.
  await game.step(50);
  expect(game.received(CmdCode.LABOUR_UNION_BOSS_PUSH_AWARD, buildProto.GameOverResp)).toMatchObject([{ success: 1 }]);
});

it('gives back the price of a skill that its end cuts off', async () => {
  const { game } = await joinFight('bossWar');
  const { wallet } = game.player;
  wallet.give({ id: PropId.QUICK_BULLET, count: 1 });
  game.player.pushBackpack();
  await game.step(500);
  await game.tap(`skill${SKILL_IDS.SKILL_QUICKBULLET}`);
  await game.step(500);
  // The item is paid when the skill starts, so the 1 further down can only be a refund.
  expect(wallet.count(PropId.QUICK_BULLET)).toBe(0);
  await game.cue('wound the club’s boss');
  await game.step(2000);
  expect(wallet.count(PropId.QUICK_BULLET)).toBe(1);
  await leaveFight(game);
});

it('is lost by holding fire, which a page that was hidden hears on its return', async () => {
  const { game } = await joinFight('bossWar');
  appState.hidden = true;
  // The whole fifteen minutes pass while the page is hidden and no shot has been fired.
  game.world.clock.leap(15 * 60_000);
  await game.step(2000);
  appState.hidden = false;
  await game.until('fail');
  await game.until('战斗结算');
  expect(game.texts('mine')).toEqual(expect.arrayContaining(['未上榜', '没有奖励']));
  await leaveFight(game);
});

it('shows the end again after a reconnection has closed it', async () => {
  const { game } = await joinFight('bossWar');
  await game.cue('wound the club’s boss');
  // The list must be open before the line is cut, so that it is a second showing that lets the
  // player leave.
  await game.until('战斗结算');
  game.cut();
  await game.step(5000);
  await leaveFight(game);
});

it('frees the buttons if the file of its end list doesn’t load, and shows the end again', async () => {
  const { game } = await joinFight('bossWar');
  // Taken before the spy replaces it: a call to assets.load inside the mock would call the mock
  // again without end.
  const { load } = assets;
  const failing = vi
    .spyOn(assets, 'load')
    .mockImplementation((path, ...rest) =>
      path === ViewConstantVals.BOSSWARENDAWARD.path ? Promise.resolve(null) : load.call(assets, path, ...rest),
    );
  await game.cue('wound the club’s boss');
  await game.until('success');
  // The banner closes even though no list came, which is what frees the buttons.
  await game.until(() => !game.find('success'));
  failing.mockRestore();
  await leaveFight(game);
});

it('mails the prizes to a fighter who has left, and lets no call for donations lie over the fight', async () => {
  const { game } = await joinFight('bossWar');
  await game.cue('wound the club’s boss', 25);
  await game.cue('the chairman calls for donations');
  await game.step(3000);
  // The call for donations is held back during the fight and appears only once the player is in
  // the hall.
  expect(game.find('去捐款')).toBeUndefined();
  const before = game.player.wallet.score;
  GameUtil.gameBackHall();
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME);
  await game.until('去捐款');
  game.world.clock.leap(15 * 60_000);
  await game.step(2000);
  // The prizes aren't paid into the wallet directly: the score is unchanged, and the mail's title
  // is in the player's record.
  expect(game.player.wallet.score).toBe(before);
  expect(JSON.stringify(game.player.record)).toContain('圣兽之战奖励');
});

it('cheers once in a weak spell, during which a locked cannon hits the one spot twice as hard', async () => {
  const { game, boss } = await joinFight('bossWar');
  await game.until('weakTips', 30_000);
  await game.tap(`skill${ConstantVals.SKILL_LOCKFISH}`);
  await game.step(500);
  await game.tap(LION);
  await game.step(3000);
  expect(boss.weakCircleId).toBe(0);
  // The smallest damage is checked, so one blow at the normal 100 is enough to fail.
  expect(Math.min(...blows(game).map(({ damage }) => damage))).toBe(200);
  expect(game.sounds.effects.filter(path => path.includes('bosswarOh'))).toHaveLength(1);
  await game.until(() => !game.find('weakTips'), 10_000);
  expect(boss.weakCircleId).toBeNull();
});

it('pools the own numbers by kind, and keeps the real blood when the configuration comes late', async () => {
  const { game } = await joinFight('bossWar');
  const { dwUserID: userId } = GameUtil.userInfo;
  const numbers = () => game.get(BossWarAttackView).node.children.map(({ name }) => name);
  const hit = (crit: number, by = userId) =>
    game.push(CmdCode.LABOUR_UNION_USER_FIRE, buildProto.UserFireResp, { userId: by, crit, damage: 7 });
  for (const [crit, by] of [[0], [0], [1], [0, userId + 1]]) await hit(crit, by);
  // Four pushes make three numbers, because the last blow is another player's. The name '1' marks
  // a number in flight.
  expect(numbers()).toEqual(['1', '1', '1']);
  await game.step(1600);
  await hit(0);
  // After the flights the names are '0', and a new normal blow takes a free number again instead
  // of adding a fourth node.
  expect(numbers()).toEqual(['1', '0', '0']);

  const bar = game.get(BossWarHpView);
  bar.reciveBossBlood(buildProto.BossBloodResp.create({ leftBlood: 250, totalBlood: 1000 }));
  bar.notifyBossConfig({ data: { totalBlood: 1000, createAt: 0, liveTime: 60, uid: 0 } });
  // 250 of 1000 is 25 percent, so the progress is 0.25. The late configuration hasn't set it back
  // to full.
  expect([bar.p_hpLb.string, bar.p_bossHpPg.progress, bar.p_hpLight.node.x]).toEqual(['250 / 1000', 0.25, 105]);
});

it('slides its board once for a double tap, and opens the awards and rules from it', async () => {
  const { game } = await joinFight('bossWar');
  await game.tap('handle');
  await game.step(100);
  // The handle moves with the board, so the second tap aims at where it is in the middle of the
  // slide. Were that tap counted, the board wouldn't end at 280.
  await game.tap(game.get('handle').worldPosition);
  await game.step(400);
  expect(game.get(BossWarScoreBoardView).p_infoNode.x).toBe(280);
  await game.tap('handle');
  await game.step(400);
  await game.tap('奖励');
  await game.until('最后一击');
  await game.step(600);
  expect(game.texts('extraName')[0]).toMatch(/ × 1$/);
  // First place has one cell in its first layout, while the other places hold all their awards in
  // one layout each.
  expect(['first0', 'second', 'third', 'band'].map(name => game.get(name).children.length)).toEqual([1, 3, 2, 2]);
  await game.tap('玩法规则');
  expect([game.get('awardPage').opacity, game.get('rulePage').opacity]).toEqual([0, 255]);
  expect(game.get('rules').component(Label).string).toMatch(/^1\. [^<>]+$/);
});

it('keeps the start alert’s own words when its tips are no JSON', async () => {
  const game = await startInHall();
  // The lone bracket doesn't parse, so the title already in the view must remain.
  await game.open(ViewConstantVals.BOSSWARSTARTTIPS, buildProto.BossBeginAlertResp.create({ tips: '[' }));
  expect(game.texts()).toContain('圣兽来袭');
});

it.each([
  ['boss', 'begin the club’s boss war', '伤害排行'],
  ['worldBoss', 'begin the world boss', '我的伤害'],
])('is reached from the club’s welfare row "%s"', async (kind, cue, sign) => {
  const game = await startInHall({ scenario: 'clubMember' });
  await game.cue(cue);
  await game.until('进入战场');
  // Closes the alert without using its button, so that the room is reached through the club's
  // list.
  await game.tap('card/close');
  await game.tap('俱乐部');
  await game.until('offers');
  await game.step(1000);
  const row = game.get('offers').children.find(it => it.isValid && it.component(WelfareItemScript).itemType === kind);
  await game.tap(row!.get('go'));
  await game.until(sign);
});
