/*
 * Plays the camp fight from end to end against a simulated server and clock, and checks the nodes
 * and texts on screen as well as the state behind them. sit puts a player of a given camp into a
 * room of that camp, and openHub goes on to the main view. The tests move time with step and
 * until, bring about server events with cue or push, and disturb the connection with faults and
 * cut.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { ask } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { props } from '@game/common/props/godWar';
import { buildProto, CmdCode } from '@game/common/proto';
import { land } from '@game/server/room/catches';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { configured } from '@game/tests/harness/configured';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { appState } from '@game/engine';
import { expect, it } from 'vitest';
import { GodWarCampEnum } from './GodWarData';

const TRIAL = 'godWarTaskEntrance';
/** Beans show a hundredfold. */
const config = { numeric_bigger: { itemBigger: { [PropId.SCORE]: 100 } } };
/**
 * Fight outcomes from the player's side: 1 and 2 are his camp's own attacks, 3 and 4 the enemy's.
 */
const [WON, LOST, HELD, ROBBED] = [1, 2, 3, 4];

async function sit(camp: GodWarCampEnum) {
  const kind = { ...ROOM_KINDS[0], serverId: 1100 + camp };
  const room = await startRoom({ scenario: `godWar${camp}`, kind, ...configured(config) });
  const { game, seat } = room;
  // The corner belongs to the room's tasks until the player switches.
  await game.until('smallSwitch');
  await game.step(500);
  await game.tap('smallSwitch');
  await game.until('jackpot');
  await game.step(600);
  const catchFish = (multiple: number) => {
    // Lands a freshly released fish straight on the seat, so that no shot has to hit. Without a
    // seat nothing happens.
    if (seat) land(seat, { id: 0, multiple, power: 1 }, seat.room.spawner.release(19, [0], 30));
  };
  return { game, catchFish };
}

async function openHub(camp: GodWarCampEnum) {
  const room = await sit(camp);
  await room.game.open(ViewConstantVals.GODWAR_MAINVIEW);
  await room.game.until('attackWeapon');
  return room;
}

it('draws a camp once, lets the player into its room alone, and brings him back to its page', async () => {
  const game = await startInHall({ scenario: 'godWar', config });
  // Both ways back, the button on screen and the Back key, must close the choice, after which it
  // can be opened again.
  for (const goBack of [() => game.tap('返回'), () => appState.emit('keydown', { key: 'Back' })]) {
    await game.tap('godwarSml');
    await game.until('godWarSelectCamp');
    await game.step(500);
    await goBack();
    await game.until(() => !game.find('godWarSelectCamp'));
  }
  await game.tap('godwarSml');
  // On a slow line the answer comes when the page is open.
  ask(CmdCode.GOD_FIGHT_ROOM_INFO);
  await game.quiet();
  await game.tap('加入阵营');
  await game.until('roomMode');
  const { Camp } = GameUtil.userInfo;
  // The test doesn't fix which camp is drawn, so this and the later checks are worked out from the
  // result.
  expect(game.find(Camp === GodWarCampEnum.AODING ? 'enemyZs' : 'enemyAd')).toBeTruthy();
  await game.until(() => !game.find('godWarSelectCamp'), 5000);

  // 3 - Camp is the other side: 2 for camp 1 and 1 for camp 2.
  await game.tap(`room${3 - Camp}`);
  await game.until('只能进入已方阵营渔场');
  await game.tap('确定');
  await game.tap(`room${Camp}`);
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.serverId === 1100 + Camp);
  await game.until(Camp === GodWarCampEnum.AODING ? 'godWarEntrance1' : 'godWarEntrance2');

  GameUtil.gameBackHall();
  await hallIsReady(game);
  await game.until('roomMode');
  await game.push(CmdCode.GOD_FIGHT_LOGIN_REFRESH_JACKPOT, buildProto.GodFightJackpotLoginResp, {
    jackpot: [123_456_789],
  });
  // 123,456,789 beans times 100 is 12,345,678,900, grouped by four digits. The push has no second
  // jackpot, which shows as 0.
  expect([game.texts('pool1'), game.texts('pool2')]).toEqual([['123,4567,8900'], ['0']]);
  await expectSettled(game);
});

it('takes a refused draw for none', async () => {
  const game = await startInHall({ scenario: 'godWar' });
  // Only the first draw is refused. The camp must stay 0 and the join button must remain for
  // another try.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.GOD_FIGHT_RANDOM_CAMP, times: 1 });
  await game.tap('godwarSml');
  await game.tap('加入阵营');
  await game.step(3000);
  expect(GameUtil.userInfo.Camp).toBe(0);
  await game.until('加入阵营');
});

it('counts the player’s own catches for his score and his token, which he then raises', async () => {
  const { game, catchFish } = await sit(GodWarCampEnum.AODING);
  await game.until('godWarTokenEntrance');
  const score = () => Number(game.texts('weekScore')[0]);
  catchFish(1000);
  await game.until(() => score() > 0);
  // News of another player's catch: it carries a far higher score and a token at its top level,
  // but only the jackpot may reach this player's screen.
  const caught = { userId: 7, weekScore: 99_999, jackpot: 12_345, shenQiInfo: { max: true } };
  const own = score();
  await game.push(CmdCode.GOD_FIGHT_FISH_DIE, buildProto.GodFightFishDieResponse, caught);
  // 12,345 times 100 is 1,234,500, shown in groups of four.
  expect([score(), game.texts('jackpot')]).toEqual([own, ['123,4500']]);

  // The dot also shows that the max from the push didn't reach this token, since canRise is false
  // for a token at its top level.
  expect(game.find('godWarTokenEntrance/redDot')).toBeTruthy();
  await game.tap('godWarTokenEntrance');
  await game.tap('up');
  await game.until('lv.2');
  expect(game.find('godWarTokenEntrance/redDot')).toBeFalsy();
  expect(game.find('unup')).toBeTruthy();
  await expectSettled(game);
});

it('lights a star of the token at its fifth level, and pays for it', async () => {
  const { game } = await sit(GodWarCampEnum.ZHOUSHI);
  await game.cue('feed the god-war token', 3000);
  await game.tap('godWarTokenEntrance');
  // Waits for each level before the next tap, because clickUpCb judges by the last page received.
  for (const level of [2, 3, 4, 5]) {
    await game.tap('up');
    await game.until(`lv.${level}`);
    await game.step(600);
  }
  expect(await closeAwards(game)).toContain('神王权杖');
  // Level 5 lights the first of five stars and leaves the other four dark.
  expect(game.get('stars').children.map(star => star.get('star1').active)).toEqual([true, false, false, false, false]);
  await expectSettled(game);
});

it('hands out a trial, and pays its award once', async () => {
  const { game } = await sit(GodWarCampEnum.ZHOUSHI);
  await game.until(TRIAL, 25_000);
  await game.tap(TRIAL);
  await game.until('未完成');
  // Completed while the popup is open; closing and reopening it asks for the task anew, which
  // brings the claim button.
  await game.cue('complete the god-war trial');
  await game.tap('close');
  await game.tap(TRIAL);
  await game.tap('领取');
  expect(await closeAwards(game)).toContain('神王权杖');
  expect([game.find(TRIAL), game.find('godWarTask')]).toEqual([undefined, undefined]);
  await expectSettled(game);
});

it('clears the trial away when the reply to its claim was lost, and when its time is up', async () => {
  const { game } = await sit(GodWarCampEnum.ZHOUSHI);
  await game.cue('begin a god-war trial');
  await game.cue('complete the god-war trial');
  await game.until(TRIAL);
  await game.tap(TRIAL);
  await game.until('领取');
  // Loses the reply to the claim, so the entrance can't go by the GOD_FIGHT_OPT answer. It can
  // still go by a task reply with no time left, or when its own countdown ends.
  game.world.faults.add({ kind: 'mute', command: CmdCode.GOD_FIGHT_OPT, times: 1 });
  await game.tap('领取');
  await game.until('任务已结束', 15_000);
  expect(game.find(TRIAL)).toBeFalsy();
  await expectSettled(game);

  // Here the countdown itself runs out, and the 700 ms outlast the half second for which the
  // entrance still shows its last text.
  await game.push(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, { remainSeconds: 3 });
  await game.until('00:00:02');
  await game.until('任务结束');
  await game.step(700);
  expect(game.find(TRIAL)).toBeFalsy();
});

it('shows a trial that has begun while the line was down', async () => {
  const { game } = await sit(GodWarCampEnum.AODING);
  // The trial begins while the line is down, so the entrance has to appear from what follows the
  // reconnection.
  game.cut({ stayDown: true });
  await game.cue('begin a god-war trial');
  await game.step(1000);
  game.network.isDown = false;
  await game.until(TRIAL, 15_000);
});

it('mails the award of a trial that was passed and not claimed in time', async () => {
  const { game, catchFish } = await sit(GodWarCampEnum.ZHOUSHI);
  catchFish(1000);
  await game.cue('begin a god-war trial');
  await game.cue('complete the god-war trial');
  // This message leaves the trial one second and sets rp, without which the tip about the mail
  // isn't shown.
  await game.push(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, { remainSeconds: 1, rp: true });
  await game.until('任务奖励将于今日结束后通过邮件发放');
  await game.cue('go on a day');
  await game.step(1000);
  const awards = game.world.post.boxOf(game.player).flatMap(letter => letter.awards);
  expect(awards.filter(({ id }) => id === props.SWQZ.id)).toEqual([{ id: props.SWQZ.id, count: 1 }]);
  await expectSettled(game);
});

it('shows one entrance for all news of a trial, and a banner for each winner', async () => {
  const { game } = await sit(GodWarCampEnum.ZHOUSHI);
  for (const remainSeconds of [50, 40])
    await game.push(CmdCode.GOD_FIGHT_TRIGGER_TASK, buildProto.GodFightQueryTaskResp, { remainSeconds });
  // 39 follows the later message's 40; the 50 before it must not leave a second entrance behind.
  await game.until('00:00:39');
  expect(game.get('godwarActEntrance').children.map(({ name }) => name)).toEqual(['godWarTokenEntrance', TRIAL]);

  const winner = { camp: 1, jobName: '主神', name: '<b>雷神' };
  for (const type of [1, 2, 3])
    await game.push(CmdCode.GOD_FIGHT_NOTICE, buildProto.GodFightWinnerLoginResp, { ...winner, type });
  await game.step(1000);
  // The rich text keeps the name's markup escaped, whereas the plain label below holds it raw.
  expect(game.texts('welcomOnline').join('')).toBe('上期神战优胜方——【主神】&lt;b&gt;雷神上线了！！！');
  expect(game.texts('welcomEnterRoom')).toContain('<b>雷神');
  await game.step(2500);
  expect([game.find('welcomOnline'), game.find('welcomEnterRoom')]).toEqual([undefined, undefined]);
});

// Each row holds the player's camp, the outcome, the side that attacks and the message. Camp
// AODING with HELD, for example, is attacked by zeus. The bean amounts end in 00 because they show
// a hundredfold.
it.each([
  [GodWarCampEnum.AODING, WON, 'odin', /^恭喜进攻成功,为我方奖池幸运豆\+\d+00$/],
  [GodWarCampEnum.ZHOUSHI, LOST, 'zeus', /^可惜,此次进攻失败$/],
  [GodWarCampEnum.AODING, HELD, 'zeus', /^恭喜,成功防守敌方阵营进攻$/],
  [GodWarCampEnum.ZHOUSHI, ROBBED, 'odin', /^可惜,本次奖池幸运豆-\d+00$/],
])('shows camp %i the fight with outcome %i', async (camp, outcome, attacker, told) => {
  const { game } = await openHub(camp);
  await game.cue('fight in the god war', outcome);
  await game.step(1000);
  // Only the attacker's cry may be visible, told here by a positive horizontal scale.
  expect(['odinCry', 'zeusCry'].filter(name => game.get(name).scaleX > 0)).toEqual([`${attacker}Cry`]);
  await game.until('fightTip');
  expect(game.sounds.effects.at(-1)).toContain(`GodWar/${attacker}`);
  expect(game.texts('fightTip')[1]).toMatch(told);
  await game.tap(outcome <= LOST ? '进攻记录' : '防守记录');
  await game.until(() => game.texts('scrollViewList').length === 1);
  // The page stays open for the second fight and must fetch the new record by itself.
  await game.cue('fight in the god war', outcome);
  await game.until(() => game.texts('scrollViewList').length === 2);
  await expectSettled(game);
});

it('spends a weapon on an attack, which is fought out soon', async () => {
  const { game } = await openHub(GodWarCampEnum.AODING);
  await game.tap('btns/attack');
  await game.until(() => game.texts('attackWeapon').includes('4'));
  expect(game.find('attackList')?.getComponentsInChildren('AwardIconComponent')[0].node.active).toBe(true);
  await game.until('fightTip', 10_000);
  game.player.wallet.take({ id: props.YHZQ.id, count: 4 });
  game.player.pushBackpack();
  await game.step(3500);
  await game.tap('btns/attack');
  await game.until('永恒之枪不足');
  await expectSettled(game);
});

it.each([
  ['防守记录', CmdCode.GOD_FIGHT_OPT, '暂无记录'],
  ['阵营官员', CmdCode.GOD_FIGHT_OFFICER, '每日0点刷新'],
])('fills the page %s though the line was lost before its answer', async (tab, command, content) => {
  const { game } = await openHub(GodWarCampEnum.AODING);
  // The answer is dropped and the line then cut, so the page fills only if its question is put
  // again afterwards.
  game.world.faults.add({ kind: 'mute', command, times: 1 });
  await game.tap(tab);
  game.cut();
  await game.until(content, 15_000);
  await expectSettled(game);
});

it('goes on after the line was cut in the middle of an attack', async () => {
  const { game } = await openHub(GodWarCampEnum.ZHOUSHI);
  game.world.faults.add({ kind: 'mute', command: CmdCode.GOD_FIGHT_OPT, times: 1 });
  await game.tap('btns/attack');
  game.cut();
  // 4 is also the count after one attack on an undisturbed line, so the lost reply must not cost a
  // second weapon.
  await game.until(() => game.texts('attackWeapon').includes('4'), 30_000);
  await game.until('fightTip');
  await game.tap('btns/defense');
  await game.until(() => game.texts('defenseProp').includes('4'));
  await expectSettled(game);
});

it('rewards last week’s office once', async () => {
  const { game } = await sit(GodWarCampEnum.ZHOUSHI);
  expect(game.find('redPoint')).toBeTruthy();
  await game.open(ViewConstantVals.GODWAR_MAINVIEW);
  await game.tap('阵营排行');
  await game.until(() => /^\d天\d+小时后结算$/.test(game.texts('time')[0]));
  await game.tap('阵营官员');
  await game.tap('领取');
  await closeAwards(game);
  await game.until('已领取');
  expect(game.texts('items')[1]).toBe(game.player.record.nickname);
  expect(game.get('rps').children.some(dot => dot.active)).toBe(false);
  expect(game.find('redPoint')).toBeFalsy();
  await game.tap('已领取');
  // Tapping the claimed button must send nothing: the single GOD_FIGHT_OPT is the first claim.
  expect(game.sent(CmdCode.GOD_FIGHT_OPT)).toHaveLength(1);
  await expectSettled(game);
});

it('settles the week: the score brings an office, and the arms are gone', async () => {
  const { game, catchFish } = await sit(GodWarCampEnum.AODING);
  for (let fish = 0; fish < 20; fish++) catchFish(10_000);
  await game.open(ViewConstantVals.GODWAR_MAINVIEW);
  await game.tap('阵营排行');
  await game.until('timebg');
  // Leaves out the player himself and keeps the first five other names, so his own rank doesn't
  // matter to the comparison.
  const others = (names: string[]) => names.filter(name => name !== game.player.record.nickname).slice(0, 5);
  // Read before the week turns, as the order that the offices must follow.
  const [{ rankList }] = game.received(CmdCode.GOD_FIGHT_RANK, buildProto.ActRankPage);
  PopLayerManger.closeAllPopView();
  await game.cue('go on a week');
  await game.open(ViewConstantVals.GODWAR_MAINVIEW);
  // Weapons left from the old week must not carry over.
  await game.until(() => game.texts('attackWeapon').includes('0'));
  expect(game.player.record.mails.map(({ title }) => title)).toContain('神职任命');
  await game.tap('阵营官员');
  await game.tap('领取');
  await closeAwards(game);
  const [{ job }] = game.received(CmdCode.GOD_FIGHT_OFFICER, buildProto.GodFightCampResponse);
  expect(others(job.map(({ name }) => name))).toEqual(others(rankList.map(({ nickname }) => nickname)));
  await expectSettled(game);
});
