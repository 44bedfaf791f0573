/*
 * Plays the season through the real client views against the test game's server: the hall, the
 * straw boats, the rank and the fire ships. Each test starts its own game from a named scenario,
 * taps nodes or texts, and waits for what should appear. Faults and pushed messages bring about
 * the cases that taps alone don't reach, such as a refused run, a lost reply or a page with no
 * orders left.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Camp } from '@game/common/data/redCliffs';
import { props } from '@game/common/props/redCliffs';
import { buildProto, CmdCode } from '@game/common/proto';
import { List, stage } from '@game/engine';
import { SEASON_ROOMS } from '@game/server/families/season';
import { startGame } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { Season5Config } from './Season5Data';
import { Season5HallRoom } from './Season5HallRoom';

const [kind] = SEASON_ROOMS;
const { CCJJ, HALL_ROOM, SEASON_5_RANK } = Season5Config.SubViewConfig;

it('leads from the hall over the choice of a side to its pages and into a room', async () => {
  const game = await startGame({ scenario: 'season5' });
  await game.login();
  await game.goTo('Hall');
  GameUtil.globalDataInfo.popViewList = [];
  await game.open(HALL_ROOM);
  // The choice stays hidden while the opening plays, so it must be absent first and come later.
  expect(game.find('choice')).toBeUndefined();
  await game.until('choice');
  await game.tap('加入曹魏');
  await game.until('room/wei');
  expect(game.find('room/shu')).toBeUndefined();
  await game.until('wei/rps/rp_task');
  expect(game.find('choice')).toBeUndefined();
  const opening = vi.spyOn(game.get(Season5HallRoom).bg, 'perform');
  // The same camp told once more: showCamp has to return before it starts the scene again.
  await game.push(CmdCode.SEASON_CCJJ_QUERY_CAMP, buildProto.SeasonCcjjCamp, { camp: Camp.WEI });
  expect(opening).not.toHaveBeenCalled();

  await game.tap('wei/exchange');
  await game.until('season5_Exchange');
  await game.tap('season5_Exchange/panel/close');
  await game.step(1000);
  await game.open(HALL_ROOM);
  await game.step(1000);
  // Opening the hall a second time must not leave two of them on the stage.
  expect(stage.root.subtree().filter(({ name }) => name === 'season5Hall')).toHaveLength(1);
  await game.tap('wei/junior');
  await game.until('Game', 20_000);
  await game.until('strawBoatEntrance/big');
});

it('sends one boat or all of them, once for each press, and lifts the score in the room', async () => {
  const { game } = await startRoom({ scenario: 'redCliffs', kind });
  const { wallet } = game.player;
  await game.tap('strawBoatEntrance/big');
  await game.until('30/1');
  await game.tap('派一艘草船');
  // Pressed while the first turn still runs, so it must send nothing. The count drops from 30 to
  // 29 and a single request is on record.
  await game.tap('草船齐发');
  await closeAwards(game);
  await game.until('29/1');
  expect(game.sent(CmdCode.SEASON_CCJJ_FIGHT)).toHaveLength(1);
  await game.tap('草船齐发');
  await closeAwards(game);
  // Sending all takes ten boats here, from 29 down to 19.
  await game.until('19/1');
  // The score is read from the room's panel, which has to follow the fights made in the view.
  expect(game.texts('strawBoatEntrance/big')).toContain('110');

  // Takes away the 19 that are left, so that the wallet agrees with the page pushed below, which
  // says 0.
  wallet.take({ id: props.SHIP_ORDER.id, count: 19 });
  game.player.pushBackpack();
  await game.push(CmdCode.SEASON_CCJJ_MAIN_PAGE, buildProto.SeasonCcjjMainPageRes, {
    cost: { id: props.SHIP_ORDER.id, count: 1, myCount: 0 },
    camp: 1,
  });
  // The pushed page names no remaining time, which has to read as zero days and hours.
  expect(game.texts()).toContain('活动剩余:00天00小时');
  await game.step(1000);
  await game.tap('派一艘草船');
  await game.until('道具数量不足');
  // Still the two from before: the press without orders ended in the message and sent no request.
  expect(game.sent(CmdCode.SEASON_CCJJ_FIGHT)).toHaveLength(2);
  GameUtil.sendQueryThinPackInfo();
  await expectSettled(game);
});

it('tells a player who has jumped past the choice to choose first', async () => {
  const { game } = await startRoom({ scenario: 'season5', kind });
  // One order in hand, so that the press fails for the missing camp and not for a lack of orders.
  game.player.wallet.give({ id: props.SHIP_ORDER.id, count: 1 });
  await game.open(CCJJ);
  await game.until('1/1');
  await game.tap('派一队水师');
  await game.until('请先在赛季大厅选择阵营');
  GameUtil.sendQueryThinPackInfo();
  await expectSettled(game);
});

it('fills the podium from the top of the rank, and leaves the places that nobody holds', async () => {
  const { game } = await startRoom({ scenario: 'redCliffs', kind });
  await game.open(SEASON_5_RANK);
  await game.until(() => game.get('body/list').component(List).numItems > 10);
  expect(game.texts('cups')).toHaveLength(3);
  // Only two players for three places. The third had a name from the first page and must lose it,
  // which filter(Boolean) shows by dropping the empty text.
  await game.push(CmdCode.SEASON_CCJJ_RANK_PAGE, buildProto.ActRankPage, {
    rankList: [1, 2].map(rank => ({ rank, nickname: `第${rank}`, avatar: '3', points: 9 })),
  });
  expect(game.texts('cups').filter(Boolean)).toEqual(['第1', '第2']);
});

it('sails past four camps, waits for the purchase, and frees the lanes after a refusal or a lost reply', async () => {
  const { game } = await startRoom({ scenario: 'fireShips', kind });
  const { wallet } = game.player;
  await game.tap('seasonIcon/btnNode');
  await game.until('lane2/state/goto');
  game.world.faults.add({ kind: 'refuse', command: CmdCode.SEASON_HSLYC_RUN, message: '稍后再试' });
  await game.tap('lane0/state/goto');
  await game.until('稍后再试');
  await game.tap('确定');
  await game.step(1000);
  // The same lane again after the refusal. It sails only if the refused run has given up its lock.
  await game.tap('lane0/state/goto');
  await game.step(1000);
  // Another lane while the first ship is under way, which must bring the tip to wait.
  await game.tap('lane1/state/goto');
  await game.until('请等待片刻');
  await game.until('lane0/state/buyBtnPlus', 8000);
  // All four camps have burned, so no cell is left to show a text.
  expect(game.texts('lane0/awards')).toEqual([]);

  // Read after the voyage, so the differences below come from the purchase alone.
  const { score, tickets } = wallet;
  await game.step(2000);
  await game.tap('lane0/state/buyBtnPlus');
  await closeAwards(game);
  await game.until('剩余:1次');
  expect(wallet.tickets).toBe(tickets - 30);
  expect(wallet.score - score).toBeGreaterThanOrEqual(30_000);

  // The run's reply never arrives, yet the lane must come to offer the purchase. Only a page asked
  // for afterwards can bring that, hence the long wait.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_HSLYC_RUN });
  await game.tap('lane2/state/goto');
  await game.until('lane2/state/buyBtnPlus', 20_000);
  await expectSettled(game);
});
