/*
 * Plays the world boss's fight in a running game with its server and checks what the player sees,
 * sends and is paid. Most tests enter through `joinFight`, bring something about by a cue or a
 * pushed message, let time pass with `step` or `until`, and then read nodes or count messages. The
 * steps are matched to the lengths of skills, clips and peeks, so changing such a length can break
 * a test that looks unrelated. The two tables of cases near the end cover the club's other boss as
 * well.
 */
import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clockText } from '@game/client/util/math/time';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WelfareStatus } from '@game/common/data/clubs';
import { PropId } from '@game/common/data/props';
import { CLOSEGAMECODE } from '@game/common/frame';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, appState, events, Skeleton, toRgb } from '@game/engine';
import { ClubRoom } from '@game/server/features/clubs/clubs/Clubs';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '@game/tests/harness';
import { joinFight, leaveFight } from '@game/tests/harness/bossRoom';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { WorldBossBgScript, WorldBossScript } from './scenery';
import { WorldBossFishScript } from './WorldBossFishScript';
import { WorldBossHpScript } from './WorldBossHpScript';
import { WorldBossScoreScript } from './WorldBossScoreScript';

/**
 * The values of `skillType`: thunder forbids firing, ice slows it down.
 */
const [THUNDER, ICE] = [1, 2];
/**
 * The hits reported to this client in order of arrival, those of other players included.
 */
const blows = (game: Game) => game.received(CmdCode.LABOUR_UNION_WBOSS_USER_FIRE, buildProto.WBossUserFireResp);
/**
 * Zero `leftSeconds` ends a skill. Without a `userId` the own seat is struck.
 */
const strike = (game: Game, skillType: number, leftSeconds: number, userId = GameUtil.userInfo.dwUserID) =>
  game.push(CmdCode.LABOUR_UNION_WBOSS_USER_STATUS, buildProto.WBossUserBeHitResp, {
    userId,
    skillType,
    leftSeconds,
    param: 1,
  });

/** The shots that a finger gets out which stays down for so long. */
async function shotsIn(game: Game, ms: number): Promise<number> {
  // A difference is returned, so shots fired earlier in a test do not count.
  const before = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  events.emit(ConstantVals.CONTINUOUSFIRE, { x: 100, y: 200 });
  await game.step(ms);
  events.emit(ConstantVals.STOPFIRE);
  return game.sent(CmdCode.GAMESERVER_FISHFIRE).length - before;
}

it('is fought from the start tip to the hall, with both end lists and the club’s fund', async () => {
  const { game } = await joinFight('worldBoss');
  const { record } = game.world.clubs.require(game.player);
  await game.tap(game.get('miaozhun').worldPosition);
  // The amount comes from the server's report; the text that floats up must show the same one.
  const { finalDamage } = await game.until(() => blows(game)[0]);
  await game.until(`-${finalDamage}`);
  await game.tap('toggles/club');
  expect(game.texts('myName')).toEqual([expect.stringContaining('深海远征')]);
  // Yellow marks the own line. Exactly one may be yellow, so a match by club id and by name must
  // not mark two.
  const ownLines = game.get(WorldBossScoreScript).lb_name_arr.filter(({ node }) => node.color === toRgb('#ffff00'));
  expect(ownLines.map(({ string }) => string)).toEqual([expect.stringContaining('深')]);

  // Noted before the boss falls, since the last checks look at what the end has added.
  const [score, funds] = [game.player.wallet.score, record.funds];
  await game.cue('wound the world boss');
  await game.until('0.00%');
  await game.until('战斗结算');
  await game.step(500);
  expect(game.find('fish91/fish91')).toBeFalsy();
  // Going back and forth must not pile up lines: `myClub` still holds a single child afterwards.
  for (const toggle of ['club', 'person', 'club']) await game.tap(`body/toggles/${toggle}`);
  expect(game.get('myClub').children).toHaveLength(1);
  expect(game.texts('myClub')).toEqual(expect.arrayContaining([record.name, '50万']));
  await leaveFight(game);
  // The fund's 500,000 is the 50万 of the list, as 万 stands for ten thousand.
  expect([game.player.wallet.score - score, record.funds - funds]).toEqual([250_000, 500_000]);
  expect(JSON.stringify(game.player.record)).toContain('世界BOSS宝箱');
});

it('shows the boss’s blood and time also to a player who has lost the line on his way in', async () => {
  const game = await startInHall({ scenario: 'worldBoss' });
  await game.until('进入战场', 10_000);
  await game.step(500);
  await game.tap('进入战场');
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  // The line goes as soon as the scene has changed and stays down for 12 seconds, so the blood bar
  // has to turn up after a reconnection.
  game.cut({ stayDown: true });
  await game.step(12_000);
  game.network.isDown = false;
  await game.until(() => game.get(WorldBossHpScript).node.opacity > 0, 15_000);
  await game.step(1000);
  const { bigBossInfo } = GameUtil.globalDataInfo;
  const [{ createAt, liveTime }] = bigBossInfo.values();
  const { string: time } = game.get(WorldBossScoreScript).lb_last_time;
  // `liveTime` is in seconds, while the clock and `createAt` are in milliseconds. A boss with 600
  // seconds to live, made 60,000 ms ago, would have 540 left.
  expect(time).toBe(clockText(liveTime - (game.world.clock.now() - createAt) / 1000));
});

it('lets a locked cannon follow the weak spot, and charges fury shots threefold', async () => {
  const { game } = await joinFight('worldBoss');
  game.player.wallet.give({ id: PropId.DIAMOND, count: 10 });
  game.player.pushBelongings();
  await game.quiet();
  for (const target of [
    `skill${ConstantVals.SKILL_ATTACKFURY}`,
    `skill${ConstantVals.SKILL_LOCKFISH}`,
    { x: 568, y: 320 },
  ]) {
    await game.tap(target);
    await game.step(400);
  }
  await game.step(11_000);
  // No finger is down from here on. At least six new blows within two seconds show that the locked
  // cannon fires by itself and hits.
  const before = blows(game).length;
  await game.step(2000);
  expect(blows(game).length).toBeGreaterThan(before + 5);
  expect(blows(game).at(-1)).toMatchObject({ damageType: 2, finalDamage: expect.toBeOneOf([300, 600]) });
  expect(GameUtil.globalDataInfo.scoreRate).toBe(3);
});

it('holds the fire under thunder, whatever ends on the other seat, and counts itself out', async () => {
  const { game } = await joinFight('worldBoss');
  await strike(game, THUNDER, 3);
  await strike(game, ICE, 9);
  await strike(game, THUNDER, 3, 7);
  await game.until('(3s)');
  // The other seat's thunder is turned by 180 degrees. The own ice, told to last 9 seconds, gets
  // no node while the own thunder runs.
  expect([game.get('worldboss_skill_other1').angle, game.find('worldboss_skill2')]).toEqual([180, undefined]);
  // Ends the thunder of user 7 alone; the own ban has to outlast it.
  await strike(game, THUNDER, 0, 7);
  // The 3200 ms cover the whole of the own 3 seconds, and the count must have come down to `(0s)`
  // without a message that ends it.
  expect(await shotsIn(game, 3200)).toBe(0);
  expect(game.texts('skillTip')).toEqual(['(0s)']);
  // Within another 1.5 seconds the client has lifted the ban by itself.
  expect(await shotsIn(game, 1500)).toBeGreaterThan(0);
  expect([game.find('skillTip'), game.get('show').children]).toEqual([undefined, []]);
});

it('holds the fire under thunder that struck a hidden page', async () => {
  const { game } = await joinFight('worldBoss');
  appState.hidden = true;
  await game.cue('the world boss stuns me');
  // The blow has to arrive while the page is still hidden, hence the pause before it shows again.
  await game.step(500);
  appState.hidden = false;
  await game.until('skillTip');
  expect(await shotsIn(game, 1000)).toBe(0);
});

it('halves the pace under ice until it has melted, also across a reconnection', async () => {
  const { game } = await joinFight('worldBoss');
  await game.cue('the world boss freezes me');
  game.cut();
  // The old node must be gone first. Otherwise the next wait would be met at once by the ice from
  // before the cut.
  await game.until(() => !game.find('worldboss_skill2'));
  await game.until('worldboss_skill2');
  await game.step(3500);
  // Five shots in two seconds under ice, against at least nine in the same time once it has
  // melted.
  expect(await shotsIn(game, 2000)).toBe(5);
  await game.until(() => !game.find('skillTip'));
  expect(await shotsIn(game, 2000)).toBeGreaterThan(8);
});

it('leaves a quick bullet that runs on when the ice has melted', async () => {
  const { game } = await joinFight('worldBoss');
  await game.tap(`skill${SKILL_IDS.SKILL_QUICKBULLET}`);
  await game.step(500);
  await game.cue('the world boss freezes me');
  // The tip must have appeared before its absence is awaited, or the test would go on before the
  // ice had begun.
  await game.until('skillTip');
  await game.until(() => !game.find('skillTip'));
  // At least nine shots in one second, where the test above asks for as many in two: the quick
  // bullet must still be running.
  expect(await shotsIn(game, 1000)).toBeGreaterThan(8);
});

it('takes nothing of a paid skill’s time while its thunder keeps the cannon from firing', async () => {
  const { game } = await joinFight('worldBoss');
  const { skills, seated } = game.world.rooms;
  // The time as the server counts it, or undefined while the skill is not running.
  const left = () => skills.running(seated[0], SKILL_IDS.SKILL_QUICKBULLET)?.secondsLeft;
  await game.tap(`skill${SKILL_IDS.SKILL_QUICKBULLET}`);
  const before = await game.until(left);
  await game.cue('the world boss stuns me');
  await game.until(() => !left());
  // The skill stops running under thunder and comes back afterwards. With 10 seconds left before
  // the blow, more than 9.5 must be left after it.
  expect(await game.until(left, 5000)).toBeGreaterThan(before - 0.5);
});

it('keeps the ban of the end when a skill ends after it', async () => {
  const { game } = await joinFight('worldBoss');
  await strike(game, THUNDER, 5);
  await game.cue('let the world boss escape');
  // This ends the thunder after the boss has escaped. Lifting the one ban must not lift the other.
  await strike(game, THUNDER, 0);
  expect(await shotsIn(game, 1000)).toBe(0);
  await game.until('fail');
});

it('plays a state on body, foreground and background in step', async () => {
  const { game } = await joinFight('worldBoss');
  const clips = () => [
    game.get(WorldBossFishScript).node.component(Skeleton).animation,
    ...[game.get(WorldBossScript), game.get(WorldBossBgScript)].map(
      ({ node }) => node.component(Animation).currentClip?.name,
    ),
  ];
  events.emit(ConstantVals.WORLD_BOSS_CHANGE_STATUS, WORLD_BOSS_STATUS.SKILL1);
  // The body's clip is spelled `4_attact1`, unlike the other two; correcting either spelling alone
  // would part the name from its clip.
  expect(clips()).toEqual(['4_attact1', '4_attack1', '4_attack1_bk']);
  // Long enough for the attack to end, after which all three must be idle again.
  await game.step(2100);
  expect(clips()).toEqual(['2_idle', '2_idle', '2_idle_bk']);
});

it('moves the sight once, to the last of two spots, after its loop', async () => {
  const { game } = await joinFight('worldBoss');
  const sight = game.get('miaozhun');
  await game.until('running');
  // Both changes come before the sight's loop has ended, so it may vanish only once and must skip
  // the spot of group 0.
  for (const group of [0, 2]) events.emit(ConstantVals.WORLD_BOSS_CIRCLE_CHANGE, group);
  await game.until('vanishing');
  // The sight still vanishes at the old place; the new one holds from `appearing` on.
  expect(sight.position).toEqual({ x: -64, y: -93 });
  await game.until('appearing');
  expect(sight.position).toEqual({ x: -105, y: 15 });
});

it('draws the blood as a stack of layers', async () => {
  const { game } = await joinFight('worldBoss');
  const bar = game.get(WorldBossHpScript);
  const drawn = (left: number) => {
    bar.refreshHp({ total: 1_000_000, left });
    const [front, next, count] = [bar.spr_bar.node, bar.spr_bar_next.node, bar.lb_hp_count];
    const labels = [count.node.active && count.string, bar.lb_hp_progress.string];
    return [bar.progress_hp.progress, front.color, next.active && next.color, ...labels];
  };
  // A layer holds 100,000 here. At 950,000 the front layer is half full and nine full ones lie
  // beneath. At 900,000 the front one is full and is itself one of the nine. From 50,000 down
  // there is no next layer and no count.
  expect([950_000, 900_000, 50_000, 0].map(drawn)).toEqual([
    [0.5, toRgb('#ffffff'), toRgb('#00a8ff'), '*9', '95.00%'],
    [1, toRgb('#00a8ff'), toRgb('#2cf0db'), '*9', '90.00%'],
    [0.5, toRgb('#f13c1e'), false, false, '5.00%'],
    [0, toRgb('#f13c1e'), false, false, '0.00%'],
  ]);
});

it('shows a chest’s contents until it is reached, then pays it once', async () => {
  const { game } = await joinFight('worldBoss');
  const claims = () => game.sent(CmdCode.LABOUR_UNION_WBOSS_STEP_AWARD).length;
  await game.tap('chest0');
  expect([game.get('box0').opacity, claims()]).toEqual([255, 0]);
  expect(game.texts('box0')).toContain('锁定×2');
  await game.cue('wound the world boss', 1);
  // Just over the two seconds of `PEEK_SECONDS`, so the box is hidden again. The damage has
  // reached the first chest only, which alone glows at 150.
  await game.step(2100);
  expect(['box0', 'chest0/glow', 'chest1/glow'].map(name => game.get(name).opacity)).toEqual([0, 150, 0]);
  // Two quick taps on a reached chest, and one more below on the opened one, may add up to a
  // single claim.
  for (let i = 0; i < 2; i++) await game.tap(game.get('chest0').worldPosition);
  await game.until('chest0/opened');
  await closeAwards(game);
  await game.tap('chest0');
  expect([claims(), game.get('chest0/glow').opacity]).toEqual([1, 0]);
  await expectSettled(game);
});

it('tells a player who touches a chest as the boss falls that it comes by mail', async () => {
  const { game } = await joinFight('worldBoss');
  await game.cue('wound the world boss');
  // Waiting for the glow makes the tap a claim; before that it would just show the contents.
  await game.until(() => game.get('chest0/glow').opacity > 0);
  await game.tap('chest0');
  await game.until('宝箱奖励已通过邮件发放');
});

it('shows a chest open and paid when its reply comes too late', async () => {
  const { game } = await joinFight('worldBoss');
  await game.cue('wound the world boss', 4);
  await game.step(1100);
  // The claim gives up before a reply held back for 11 seconds comes, so the chest must open by
  // the room's state asked for anew. This is why the wait below allows 15 seconds.
  game.world.faults.add({ kind: 'delay', ms: 11_000, command: CmdCode.LABOUR_UNION_WBOSS_STEP_AWARD });
  await game.tap('chest1');
  await game.until('chest1/opened', 15_000);
  await game.step(2000);
  await expectSettled(game);
});

it('seats a club mate opposite, whose blows count for nobody else and whose ice leaves with him', async () => {
  const { game, boss } = await joinFight('worldBoss');
  const mate = new ScriptedPeer(game.server).register('mate').logIn('mate');
  mate.enterRoom(ClubRoom.WORLD_BOSS);
  mate.fire(1).hit(1, boss.fishId);
  await game.step(1500);
  // The mate's blow is reported here too, but no damage text is drawn for it, and the own rank
  // still reads 未上榜, not on the list.
  const [{ userId, finalDamage }] = blows(game);
  expect([userId, game.find(`-${finalDamage}`)]).toEqual([mate.player.id, undefined]);
  const { myDamage } = mate.take(CmdCode.LABOUR_UNION_WBOSS_PUSH_DAMAGE, buildProto.WBossInfoPushResp);
  expect([myDamage?.damageScore, game.texts('myRank')]).toEqual([finalDamage, ['未上榜']]);

  await game.cue('the world boss freezes the other seat');
  await game.until('worldboss_skill_other2');
  mate.send(CLOSEGAMECODE);
  await game.step(500);
  expect(game.find('worldboss_skill_other2')).toBeUndefined();
});

it.each([
  ['LABOUR_UNION_BOSS_BEGIN', 'BOSSWARSTARTTIPS'],
  ['LABOUR_UNION_WBOSS_BEGIN', 'WORLDBOSSSTARTTIPS'],
] as const)('%s calls away, once, no player who was still tapping at the sea', async (command, view) => {
  const { game } = await startRoom();
  const call = { serverId: 1, tips: '' };
  const isOpen = () => game.texts().includes('进入战场');
  await game.push(CmdCode[command], buildProto.BossBeginAlertResp, call);
  await game.until(isOpen);
  // Read while the tip is open, to be tapped later when there is just the sea at that place.
  const { worldPosition: button } = game.get('进入战场');
  PopLayerManger.closeView(ViewConstantVals[view]);
  await game.step(1000);

  await game.tap(button);
  await game.push(CmdCode[command], buildProto.BossBeginAlertResp, call);
  await game.until(isOpen);
  // A tap right after the tip has opened still belongs to the fishing and must not press the
  // button; 700 ms later the same tap does.
  await game.tap(button);
  expect(isOpen()).toBe(true);
  await game.step(700);
  await game.tap(button);
  expect(isOpen()).toBe(false);
});

it.each([
  ['worldBoss', ClubRoom.WORLD_BOSS, 'let the world boss escape', 'worldBoss'],
  ['bossWar', ClubRoom.BOSS_WAR, 'let the club’s boss escape', 'boss'],
])('calls nobody any more once the boss of %s has gone', async (scenario, room, end, itemNameEn) => {
  const game = await startInHall({ scenario });
  const [fighter, sleeper] = ['fighter', 'sleeper'].map(name =>
    new ScriptedPeer(game.server).register(name).logIn(name),
  );
  // The sleeper loses his line before the boss goes, so that his next login shows whether a call
  // was kept for him.
  sleeper.connection.closed();
  await game.until('进入战场', 10_000);
  fighter.enterRoom(room);
  game.world.scenarios.cue(end, fighter.player);
  await game.step(1000);
  expect(game.texts()).not.toContain('进入战场');
  const heard = new ScriptedPeer(game.server).logIn('sleeper').send(CmdCode.GAMEROOM_RECOMMEND).heard();
  // The answer to his request proves that the server has served him, so a missing call is not just
  // one that has yet to come.
  expect(heard).toContain('GAMEROOM_RECOMMEND');
  expect(heard.filter(name => name.endsWith('BOSS_BEGIN'))).toEqual([]);
  const { welfareList } =
    game.received(CmdCode.LABOUR_UNION_WELFARE_PAGE, buildProto.LabourUnionWelfareResp).at(-1) ?? {};
  expect(welfareList?.find(row => row.itemNameEn === itemNameEn)?.status).not.toBe(WelfareStatus.OPEN);
});
