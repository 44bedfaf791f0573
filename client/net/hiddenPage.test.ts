/*
 * Tests what a player finds when he returns to a page that was hidden. One test checks that
 * single, unasked messages still show, one that outdated news stays away, and one that a long
 * absence in a room isn't played back in a burst. All three set the hidden flag, let the server go
 * on by stepping the clock, and look at texts, nodes or sounds after the flag is cleared.
 */
import { shownNodes } from '@game/app/screen';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { BATTLE_MS, MONSTERS } from '@game/common/data/northSea';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, type Node, stage } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/**
 * Cues for what the server tells once and unasked, each with a text that shows it. The last takes the seat for itself.
 */
const MOMENTS = [
  ['open the dragon palace', '初级夺宝'],
  ['send the system’s lucky bag', '抢福袋,靠运气'],
  ['offer a lucky bag', '发福袋'],
  ['invite me to a private room', '房间邀请'],
  ['bring extras with a recharge', '额外赠送'],
  ['offer the boss instance', '是否开启副本'],
  ['play earthGod', '翻一张牌'],
];

it('shows after a hidden page whatever came to it', async () => {
  const { game } = await startRoom({ scenario: VETERAN });
  const missed: string[] = [];
  for (const [cue, text] of MOMENTS) {
    appState.hidden = true;
    await game.cue(cue);
    await game.step(3000, 500);
    appState.hidden = false;
    // A text that doesn't come is noted instead of ending the test, so one run names every cue
    // that failed.
    await game.until(text, 5000).catch(() => missed.push(cue));
    if (game.find('放弃')) await game.tap('放弃');
    // An open view could cover the next one, so the round ends with none left.
    PopLayerManger.closeAllPopView();
    await game.step(500);
  }
  expect(missed).toEqual([]);
});

it('greets nobody with what was news an hour ago', async () => {
  const game = await startInHall();
  appState.hidden = true;
  for (const [index, { kind: fishType }] of MONSTERS.entries()) {
    // Each monster's battle is over before the next is announced, so on return the last notice
    // alone is still current.
    if (index > 0) await game.step(BATTLE_MS, 1000);
    await game.push(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo, { fishType });
    await game.push(CmdCode.QING_XIN_CHUN_ALL_SHOW, buildProto.QingXinChunNotice, { nickname: '小鱼' });
    await game.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { type: 1, nickname: '小鱼', nobleLv: 5 });
  }
  appState.hidden = false;
  await game.step(1000);
  expect(game.texts().filter(text => /已现身|小鱼/.test(text))).toEqual(['已现身，点击前往讨伐']);
  // The same kind of news must still arrive once the page is visible, or the check above would
  // also pass with announcements that never work.
  await game.cue('announce to everybody');
  await game.until(() => game.texts('sysMsg').some(text => text.includes('满载而归')), 60_000);
});

/** Scenarios, and what leads from the hall into their rooms: a server's id, or what the player taps. */
const ROOMS: [scenario: string, way: number | string[]][] = [
  ['luckyBags', 101],
  ['mecha', 1201],
  ['kingRoad', 701],
  ['godWar1', 1101],
  ['arena', ['竞技场', 'start']],
  ['matches', ['比赛', 'slot0', 'enroll', '确认报名', '进入比赛']],
  ['privateRooms', ['私人房', 'create', '进入房间']],
  ['bossWar', ['进入战场']],
];
/** The club's boss still fights after this time. */
const LONG_MS = 14 * 60_000;

it.each(ROOMS)('plays nobody at once what has happened in his room meanwhile: %s', async (scenario, way) => {
  const game = await startInHall({ scenario, director: true, robots: true });
  if (typeof way === 'number') await game.enterRoom({ serverId: way });
  else
    for (const target of way) {
      await game.until(target, 25_000);
      await game.step(1000);
      await game.tap(target);
    }
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME, 15_000);
  await game.step(5000);
  // What is shown before the absence is the baseline for telling newcomers.
  const before = new Set(shownNodes(stage.root));
  appState.hidden = true;
  await game.step(LONG_MS, 1000);
  const { length } = game.sounds.effects;
  appState.hidden = false;
  // Keeps the topmost node of each new branch, whose parent was there before. The path is stored
  // at once, since the node may be gone when it is needed.
  const arrivals = new Map<Node, string>();
  for (let looks = 0; looks < 10; looks++) {
    await game.step(100);
    for (const node of shownNodes(stage.root))
      if (!before.has(node) && before.has(node.parent!)) arrivals.set(node, node.path);
  }
  const heard = game.sounds.effects.slice(length).map(effect => JSON.stringify(effect));
  await game.step(10_000, 100);
  // Nodes that are still valid ten seconds later belong to the room. Those that have vanished were
  // passing effects.
  const seen = [...arrivals].flatMap(([node, path]) => (node.isValid ? [] : path));
  // Three equal entries make a pile: of a, a, a, b the three a's remain, while a, a, b gives
  // nothing.
  const isPile = (one: string, _: number, all: string[]) => all.filter(other => other === one).length > 2;
  expect([...heard.filter(isPile), ...seen.filter(isPile)]).toEqual([]);
});
