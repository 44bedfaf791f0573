/*
 * Checks the activity pages that list goals with a button in each row: 316 and 320 for spent
 * tickets, 317 for points won from bosses. A row's button claims a reached goal or leads to where
 * an unreached one can be pursued. openPage gives the player progress first and then opens the
 * page, and row and press reach a goal by its place in the list. The last test opens the rank view
 * of 317 directly with made-up data.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { List } from '@game/engine';
import { expect, it } from 'vitest';
import { ViewConstantVals_317 } from '../317/Activity317_Constant';

const isOpen = (view: ViewDescriptor) => PopLayerManger.getPopView(view) !== null;

async function openPage(type: number, cues: Record<string, number>) {
  const game = await startInHall({ scenario: { ...VETERAN, activities: [type] } });
  // The cues come before the opening, so the progress is already counted when the page asks for
  // it.
  for (const [cue, value] of Object.entries(cues)) await game.cue(cue, value);
  await game.open(Views.ACTIVITY, { type });
  await game.until('goals');
  await game.quiet();
  return game;
}

/**
 * Looks the row up anew at every call, so a press meets whatever row stands at that place by then.
 */
const row = (game: Game, index: number) => game.get('goals').get('view/content').children[index];
const press = (game: Game, index: number) => game.tap(row(game, index).get('taskStateButton'));

it.each([
  [316, '当日消耗', '50/50', CmdCode.TICKET_COST_AWARD],
  [320, '累计消耗', '100/100', CmdCode.MULTI_TICKET_COST_AWARD],
])('pays for spent tickets in activity %i', async (type, words, amounts, award) => {
  const game = await openPage(type, { 'spend tickets': 120 });
  // With 120 tickets spent, the goal of 50 stands in row 1 of activity 316 and the goal of 100 in
  // row 0 of 320. The amount shown stops at the goal, so 120 reads 100/100.
  const claimable = type === 316 ? 1 : 0;
  expect(game.texts(row(game, claimable)).join('')).toContain(words + amounts);

  // A lost reply must not leave the buttons dead.
  game.world.faults.add({ kind: 'swallow', command: award, times: 1 });
  await press(game, claimable);
  // Twelve seconds pass without a reply, after which the button has to work again.
  await game.step(12_000);
  const before = game.player.wallet.score;
  // Two presses in a row, of which only one may send a claim.
  await press(game, claimable);
  await press(game, claimable);
  await game.until(() => isOpen(Views.OPENAWARDLAYER));
  // One request was swallowed and one was paid. A third would mean that the double press got
  // through.
  expect(game.sent(award)).toHaveLength(2);
  expect(game.player.wallet.score).toBeGreaterThan(before);
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  await game.step(1000);

  // The goal is claimed by now, so a further press must not reach the server.
  await press(game, claimable);
  expect(game.sent(award)).toHaveLength(2);
  // Row 2 is a goal not yet reached. Its button closes the centre and opens the mall.
  await press(game, 2);
  await game.step(500);
  expect({ centre: isOpen(Views.ACTIVITY), mall: isOpen(Views.MALL) }).toEqual({ centre: false, mall: true });
  await expectSettled(game);
});

it('counts points for bosses, shows their rank, and leads to a room', async () => {
  const game = await openPage(317, { 'win points from a boss': 1234.567 });
  expect(game.texts(row(game, 1))[0]).toBe('200/200');
  await press(game, 1);
  await game.until(() => isOpen(Views.OPENAWARDLAYER));
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  await game.step(1000);

  await game.tap('排行榜');
  await game.until(() => isOpen(ViewConstantVals_317.RankLayer));
  // The points are cut to two decimals, not rounded: 1234.567 would otherwise read 1234.57.
  expect(game.texts('ownRow')).toContain('1234.56');
  PopLayerManger.closeView(ViewConstantVals_317.RankLayer);
  await game.step(1000);

  // Somebody else's recommendation moves nobody.
  game.push(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, { h5RoomName: '百炮房' });
  await game.step(1000);
  expect(game.scene).toBe(ConstantVals.HALLSCENENAME);
  // The goal of 5000 lies further down, so the list is scrolled before its button is looked up
  // through the amount beside it.
  game.get('goals').component(List).scrollTo(3);
  await game.step(500);
  const button = (await game.until('1234.56/5000')).parent!.get('taskStateButton');
  await game.tap(button);
  // The second tap falls while the way to the room is under way. The login count below shows that
  // it starts no second entry.
  await game.tap(button);
  await game.until(() => game.scene === ConstantVals.GAMESCENENAME);
  expect([GameUtil._gameRoomName, game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length]).toEqual(['万', 1]);

  // In that very room it only makes way for the fish.
  await game.step(5000);
  PopLayerManger.closeAllPopView();
  await game.open(Views.ACTIVITY, { type: 317 });
  await game.tap((await game.until('20/20')).parent!.get('taskStateButton'));
  await game.until(() => isOpen(Views.OPENAWARDLAYER));
  PopLayerManger.closeView(Views.OPENAWARDLAYER);
  game.get('goals').component(List).scrollTo(3);
  await game.step(1000);
  await game.tap((await game.until('1234.56/5000')).parent!.get('taskStateButton'));
  await game.step(2000);
  // The count is still the one from the first entry, so the button has closed the centre without
  // joining the room again.
  expect([isOpen(Views.ACTIVITY), game.sent(CmdCode.GAMESERVER_LOGIN_BYPHONE).length]).toEqual([false, 1]);
  await expectSettled(game);
});

// Place 20 is the last one named. Both 21 and 0 count as having no place.
it.each([
  [20, '第20名'],
  [21, undefined],
  [0, undefined],
])('tells a player whose place is %i: %s', async (myRank, place) => {
  const game = await startInHall();
  // The data is handed over by the test, so no server reply is needed. The score 88.889 is cut to
  // 88.88, and the empty reward reads 无.
  await game.open(ViewConstantVals_317.RankLayer, { score: 88.889, myRank, myReward: [], rankingList: [] });
  const own = game.get('ownRow');
  // Without a place the row has one text fewer, so the undefined entry is filtered out before
  // comparing.
  expect(game.texts(own)).toEqual([place, GameUtil.userInfo.szNickName, '88.88', '无'].filter(Boolean));
  expect(own.get('rankSf').active).toBe(!place);
});
