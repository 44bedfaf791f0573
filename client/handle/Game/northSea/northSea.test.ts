/*
 * Plays the battle with the north-sea monster from end to end in a simulated game: the notice, the
 * way in, the fire, the bag and the ways out, with slow, refused and cut connections among them.
 * The helpers at the top bring a player to a seat, let him fire and check his return to the hall,
 * and the tests build on them. Time passes only as a test steps it, so the waits are chosen to fit
 * the durations in the client. The last tests cover result texts, bullets and the limited sale.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { TOO_LATE } from '@game/common/data/calls';
import { MonsterStatus } from '@game/common/data/northSea';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import type { Game } from '@game/tests/harness';
import { hallIsReady, startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { enterBattle } from './enterBattle';
import { northSeaBullets } from './northSeaBullets';
import { northSeaMonsterResult } from './northSeaMonsterResult';
import { northSeaMosterMain } from './northSeaMosterMain';

/**
 * Waits for the monster itself and then two seconds more, so that a test starts in a room that has
 * settled.
 */
async function seated(game: Game, fishType: number): Promise<Game> {
  await game.until(() => GameUtil.getFishByType(fishType));
  await game.step(2000);
  return game;
}

/**
 * The way in through the notice: the text that is tapped exists only while the banner is up, hence
 * the half second after the cue.
 */
async function joinByNotice(fishType = 195): Promise<Game> {
  const game = await startInHall({ scenario: 'northSea' });
  await game.cue('call a north-sea monster', fishType);
  await game.step(500);
  await game.tap('已现身，点击前往讨伐');
  return seated(game, fishType);
}

/**
 * The button toggles, so the second tap ends the fire. The last two seconds let awards in flight
 * reach the bag, which takes one second each; until then the exit would refuse to leave.
 */
async function attack(game: Game, ms = 2000): Promise<void> {
  await game.tap('autoFire');
  await game.step(ms);
  await game.tap('autoFire');
  await game.step(2000);
}

async function expectHall(game: Game): Promise<void> {
  await game.until(() => game.scene === ConstantVals.HALLSCENENAME, 15_000);
  await hallIsReady(game);
  await expectSettled(game);
  // The battle sets this flag when it loads and clears it when it is destroyed, so false shows
  // that the overlay is really gone.
  expect(GameUtil.userInfo.CannonExtra).toBe(false);
}

const bagOf = (game: Game) => game.texts(game.get(northSeaMosterMain).p_bagList.node);

// Two monsters are called while the page is hidden and one is withdrawn, so one notice may show
// afterwards. Withdrawing the other must take down a banner that is already up.
it('is announced to a player who looks again, but not once it has gone', async () => {
  const game = await startInHall();
  const call = (serverId: number, secondsLeft?: number) =>
    game.push(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo, { serverId, fishType: 195, secondsLeft });
  appState.hidden = true;
  for (const serverId of [811, 812]) await call(serverId);
  await call(811, TOO_LATE);
  appState.hidden = false;
  await game.step(1000);
  const isShown = () => game.texts().filter(text => text.includes('已现身')).length;
  expect(isShown()).toBe(1);
  await call(812, TOO_LATE);
  expect(isShown()).toBe(0);
  appState.hidden = true;
  // The monster stays for 60 seconds and the page is hidden for 61, so the notice has run out
  // before anyone looks.
  await call(813, 60);
  await game.step(61_000, 500);
  appState.hidden = false;
  await game.step(1000);
  expect(isShown()).toBe(0);
});

it('is announced once the award on the screen has been taken', async () => {
  const game = await startInHall({ scenario: 'northSea' });
  // An empty award view is enough, as the banner asks only whether this view is open.
  await game.open(Views.OPENAWARDLAYER, { items: [], use: '0', bLock: false, bOpenUse: false });
  await game.cue('call a north-sea monster');
  await game.step(5000);
  // The banner tries again every half second; after five seconds it still has to be waiting.
  expect(game.find('startTips/panel')).toBeUndefined();
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  await game.until('startTips/panel');
});

it('lets a player who fires where its notice comes stay in his room, and takes him along after a pause', async () => {
  const game = await startInHall({ scenario: 'northSea' });
  await game.enterRoom();
  await game.step(3000);
  // The taps land where the banner lies, 300 ms apart, as those of a player who goes on firing.
  const fire = async (times: number) => {
    for (let i = 0; i < times; i++) {
      await game.tap({ x: 900, y: 430 });
      await game.step(300);
    }
  };
  const entries = () => game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length;
  await game.cue('call a north-sea monster');
  await game.step(4500);
  await fire(5);
  // The one login is that of the room he is in: five quick taps on the banner have led nowhere.
  expect(entries()).toBe(1);
  await game.step(500);
  // With the 300 ms after the fifth shot the pause is now 800 ms, and the same tap is taken as
  // meant for the banner.
  await fire(1);
  expect(entries()).toBe(2);
});

describe('the battle', () => {
  it('is entered from the list, fills the bag, and pays it out on leaving', async () => {
    const game = await startInHall({ scenario: 'northSea' });
    await game.open(Views.COMBATPOWERVIEW);
    await game.step(500);
    await game.tap('northSea');
    await game.step(1000);
    await game.tap('贵族BOSS');
    await game.tap('btn_close');
    await seated(game, 228);
    const skills = game.get('northSeaSkills').children;
    // Compares the list of offenders with an empty one, so a failure names the skills that lie in
    // the right-hand 100 units.
    expect(skills.filter(({ worldPosition: { x } }) => x > ConstantVals.SCREENWIDTH - 100)).toEqual([]);
    await attack(game);
    expect(bagOf(game)).not.toEqual([]);
    await game.tap('exit');
    await expectHall(game);
    // Exactly one request: leaving must not ask for the same bag twice.
    expect(game.sent(CmdCode.POWER_BOSS_RECEIVE_AWARD)).toHaveLength(1);
  });

  it('can be left by the menu of the room’s corner too, and then tells what the bag has paid', async () => {
    const game = await joinByNotice();
    expect(game.find('ownAutoFire'), 'a second auto fire').toBeUndefined();
    await attack(game);
    // Read before leaving, because the bag's node goes with the room.
    const held = bagOf(game);
    expect(held).not.toEqual([]);
    for (const button of ['settingBtn', 'backBtn', 'leave']) {
      await game.tap(button);
      await game.step(1000);
    }
    // Other awards may be told along with the bag, so the bag has only to be contained in them.
    expect(await closeAwards(game)).toEqual(expect.arrayContaining(held));
    await expectHall(game);
  });

  it('pays a seat that runs short from the bag, before it steps down or is offered beans', async () => {
    const game = await joinByNotice(227);
    // The delay leaves a gap between the request for the bag and its answer, in which the seat is
    // short and could step down.
    game.network.latencyMs = 300;
    const { wallet } = game.player;
    // Takes all but 5000 from the wallet behind the client's back; the query after it lets the
    // client learn of it.
    wallet.take(score(wallet.score - 5000));
    GameUtil.queryUserScore();
    await game.step(1000);
    await game.tap('autoFire');
    await game.until(() => game.received(CmdCode.POWER_BOSS_RECEIVE_AWARD).length > 0, 30_000);
    await game.step(1000);
    // While the bag's beans are on their way, neither relief nor a smaller cannon may have been
    // asked for.
    expect([game.sent(CmdCode.RELIEF_QUERY), game.sent(CmdCode.GAMESERVER_FISHCHANGECANNON)]).toEqual([[], []]);
    const shots = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
    await closeAwards(game);
    await game.step(3000);
    // Automatic fire must go on by itself after the payout, without another tap.
    expect(game.sent(CmdCode.GAMESERVER_FISHFIRE).length).toBeGreaterThan(shots);
  });

  it('changes the multiple, and with it the awards, and pays the bag while automatic fire runs', async () => {
    const game = await joinByNotice(227);
    const battle = game.get(northSeaMosterMain);
    const shown = () => game.texts(battle.p_topAwardNode)[0];
    // Waits until an award is in the air, so that each press below meets the case in which the
    // exit would have to wait.
    const awardFlies = () => game.until(() => battle.p_dropNode.children.length > 0);
    expect(shown()).toBe('150');
    await game.tap('autoFire');
    // One step up doubles the first award from 150 to 300, and one step down brings it back.
    for (const [button, award] of [
      ['rBtn', '300'],
      ['lBtn', '150'],
    ] as const) {
      await awardFlies();
      await game.tap(button);
      await game.step(600);
      expect(shown()).toBe(award);
    }
    await awardFlies();
    await game.tap('collect');
    await game.until(() => game.received(CmdCode.POWER_BOSS_RECEIVE_AWARD).length > 0);
    expect(await closeAwards(game)).not.toEqual([]);
  });

  it('goes up one multiple with each press, though the answers are slow', async () => {
    const game = await joinByNotice();
    // The presses come 250 ms apart and an answer takes longer, so the second one has to build on
    // a multiple that is not yet confirmed.
    game.network.latencyMs = 400;
    for (let press = 0; press < 2; press++) {
      await game.tap('rBtn');
      await game.step(250);
    }
    await game.until(() => game.world.rooms.seatOf(game.player)?.multiple === 2000);
    // Sits down in another room to see that the multiple is kept with the player and not with the
    // seat.
    expect(game.world.rooms.sitDown(game.player, 813).multiple, 'in the next battle').toBe(2000);
  });

  it('pays what the bag shows when a shot lands after the multiple has changed', async () => {
    const game = await joinByNotice(227);
    // The shot leaves at the old multiple and lands after the change, when the row on top already
    // offers other awards.
    await game.tap({ x: 240, y: 60 });
    await game.tap('rBtn');
    await game.until(() => bagOf(game).length > 0, 10_000);
    const shown = bagOf(game);
    await game.tap('exit');
    await game.until(() => game.received(CmdCode.POWER_BOSS_RECEIVE_AWARD).length > 0);
    const [{ awards }] = game.received(CmdCode.POWER_BOSS_RECEIVE_AWARD, buildProto.PowerBossAward);
    // Compares in the bag's own wording and order, so a wrong amount fails as well as a missing
    // award.
    expect(awards.map(({ id, count }) => awardCountText(id, count))).toEqual(shown);
  });

  it('ends with the last hit, and leads to the hall with the bag owned', async () => {
    const game = await joinByNotice();
    await game.cue('leave the north-sea monster one hit');
    // A single shot is enough, since the cue has left the monster one hit.
    await game.tap({ x: 568, y: 300 });
    await game.until('恭喜您，成功讨伐北海巨妖！并完成最后一击！');
    await game.step(500);
    await game.tap('领取并返回');
    await expectHall(game);
  });

  // In both cases the client gets no payout to show. The wallet must have grown all the same, and
  // the client's score must match it.
  it.each(['refuse', 'drop'] as const)('lets him go, and keeps his bag, when the payout meets a %s', async kind => {
    const game = await joinByNotice();
    await attack(game);
    const before = game.player.wallet.score;
    game.world.faults.add({ kind, command: CmdCode.POWER_BOSS_RECEIVE_AWARD });
    await game.tap('exit');
    await game.until(() => game.scene === ConstantVals.HALLSCENENAME, 15_000);
    await game.step(2000);
    expect(game.player.wallet.score).toBeGreaterThan(before);
    expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
  });

  it('tells after a cut what the bag has paid, and the end again', async () => {
    const game = await joinByNotice();
    await attack(game);
    const held = bagOf(game);
    // After the cut the seat is a new one: the old bag has to be told as awards and then be empty.
    game.cut();
    expect([await closeAwards(game), bagOf(game)]).toEqual([expect.arrayContaining(held), []]);
    await game.cue('let the north-sea monster escape');
    await game.step(4000);
    await game.until('很可惜本次BOSS未被击杀，参与奖通过邮件发放！');
    await game.tap('领取并返回');
    await expectHall(game);
  });
});

it('counts down in its list, asks again when a time has run out, and lets nobody at a dead monster', async () => {
  const game = await startInHall({ scenario: 'northSea' });
  await game.open(Views.NORTHSEAMONSTER_SELECT);
  await game.until('已开启');
  // The dead monster brings no time, while the waiting one has four seconds, enough to see its
  // count pass two.
  const bossList = [
    { bossId: 1, serverId: 811, fishType: 195, status: MonsterStatus.DEAD },
    { bossId: 2, serverId: 812, fishType: 227, status: MonsterStatus.WAITING, remainSeconds: 4 },
  ];
  await game.push(CmdCode.POWER_BOSS_LIST_PAGE, buildProto.PowerBossListPageRes, { bossList });
  await game.until('BOSS已死亡,等待下次刷新');
  await game.until(`(${MathUtil.converCutDownToDHMS(2)}后刷新)`);
  await game.tap('btn_close');
  await game.until('已开启');
  // Two requests: one on opening and one when the time had run out. The tap in between has not led
  // out of the hall.
  expect([game.sent(CmdCode.POWER_BOSS_LIST_PAGE).length, game.scene]).toEqual([2, ConstantVals.HALLSCENENAME]);
});

it('tells a player of too little power why he stays in the hall', async () => {
  const game = await startInHall();
  await game.cue('call a north-sea monster', 228);
  // Goes past the list and the banner, so it is the refusal itself that has to keep him out.
  enterBattle({ bossId: 3, serverId: 813 });
  await game.until(() => game.texts().some(text => text.includes('战力达到5000才可讨伐该BOSS')));
  expect([game.scene, game.world.rooms.seatOf(game.player)]).toEqual([ConstantVals.HALLSCENENAME, undefined]);
});

// Each row changes one ground for the wording: a rank, a killer without a rank, no rank and no
// comfort, and a damage of 0, which outweighs even rank 1.
it.each([
  [{ rank: 5 }, '恭喜您，成功讨伐怪兽之王!', '第5名'],
  [{ rank: -1, rankAwardType: 2, killer: true }, '感谢您讨伐怪兽之王!', '未获得排行奖励，参与奖通过邮件发放！'],
  [{ rank: -1, rankAwardType: 3 }, '感谢您讨伐怪兽之王!', '未获得排行奖励</c>'],
  [{ rank: 1, damage: 0 }, '感谢您讨伐怪兽之王!', '伤害过低'],
])('words the result %o', async (outcome, title, words) => {
  const game = await startInHall();
  const resp = buildProto.PowerBossOverRes.create({ bossDie: true, fishType: 227, damage: 800, ...outcome });
  await game.open(Views.NORTHSEAMONSTER_RESULTTIPS, { resp });
  const { tips, rich } = game.get(northSeaMonsterResult);
  expect([tips.string, rich.string]).toEqual([title, expect.stringContaining(words)]);
});

// Each bullet starts at (300, 100). Heading 1.25π has 67 to go to the left edge at 233 and gains
// as much in y, to 167; mirrored there, it becomes π − 1.25π, which is 1.75π. As 1.5π leads to y
// 550, y grows where the sine is negative.
it.each([
  [Math.PI, { x: 233, y: 100 }, 0],
  [1.5 * Math.PI, { x: 300, y: 550 }, Math.PI / 2],
  [1.25 * Math.PI, { x: 233, y: 167 }, 1.75 * Math.PI],
])('turns a bullet of heading %f at the edge of the field', (heading, { x, y }, after) => {
  const bullet = new northSeaBullets();
  expect(bullet.getTargetPoint({ x: 300, y: 100 }, heading)).toEqual({ x: expect.closeTo(x), y: expect.closeTo(y) });
  expect(bullet.radian).toBeCloseTo(after);
});

it('says nothing of the head start to a player who looks again when all may buy', async () => {
  const game = await startInHall({ scenario: '101' });
  appState.hidden = true;
  await game.cue('begin the limited sale early');
  // 320 seconds outlast the five minutes of the head start, so the notice would come too late.
  await game.step(320_000);
  appState.hidden = false;
  await game.step(3000);
  expect(game.texts().join()).not.toContain('提前5分钟');
});

it('lets a mighty player into the limited sale before its round begins', async () => {
  const game = await startInHall({ scenario: '101' });
  await game.cue('begin the limited sale early');
  await game.until('由于您的战力超过5000,可以提前5分钟开启限量抢购', 11_000);
  await game.step(500);
  await game.tap('前往抢购');
  await game.step(1000);
  const page = game.received(CmdCode.XIAN_LIANG_QG_PAGE, buildProto.XianLiangQGPageResp).at(-1);
  expect(page?.leftSeconds).toBeGreaterThan(3 * 3600);
});
