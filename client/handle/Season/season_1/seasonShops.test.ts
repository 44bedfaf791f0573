/*
 * Runs the season's tabs and shops on a game client with a test server: ranks, coin exchange,
 * packs, hero cards and story awards. onTab starts a scenario, opens one tab and waits until the
 * game is quiet; the tests then tap what a player sees and compare the screen with the wallet or
 * the commands sent. The tests for the rank's mail and the dropped card need no tab and start the
 * hall or a room themselves.
 */
import { PropFallLayer } from '@game/client/handle/Game/effect/PropFallLayer';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { CARD_FISH } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { SEASON_ROOM_IDS, SEASON_ROOMS } from '@game/server/families/season';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { Season3DataConfig } from '../season_3/season3Data';
import { Season5Config } from '../season_5/Season5Data';
import { SeasonOneActEnum } from './SeasonOneData';

const { SEASON_RANK, SEASON_EXCHANGE, SEASON_GIFT, SEASON_SGQY } = SeasonOneActEnum;

async function onTab(tab: SeasonOneActEnum, scenario: string, before?: (game: Game) => unknown) {
  const game = await startInHall({ scenario, before });
  await game.open(ViewConstantVals.SEASON_1_ENTRANCE, tab);
  await game.quiet();
  return game;
}

it('ranks by grade, and shows a player’s own grade once', async () => {
  // The catches are handed over as "before", so that the player has a grade when the tab opens.
  const game = await onTab(SEASON_RANK, 'season2', ({ world, player }) =>
    world.tally.add(player, 'catches', 20_000, { room: SEASON_ROOM_IDS[0] }),
  );
  const gradeView = () => PopLayerManger.getPopView(Season5Config.SubViewConfig.SEASON_LV);
  await game.until(gradeView);
  expect(game.texts('myRankInfo')).toContain('1800000');
  await game.until(() => !gradeView());
  // So many catches bring achievements, whose news lies over the tabs for a while.
  await game.step(20_000);
  await game.tap('白银');
  await game.until('20,0000');
  expect(game.texts('myRankInfo')).toContain(game.player.record.nickname);
  await game.tap('青铜');
  await game.quiet();
  // The player's grade is silver, so under bronze the tips stand in the own row. Changing tabs
  // must not bring the grade view back either.
  expect(game.get('myRankInfo').get('tips').active).toBe(true);
  expect(gradeView()).toBeFalsy();
  await expectSettled(game);
});

it('mails at the season’s end what a place in its rank has won', async () => {
  const game = await startInHall({
    scenario: 'season2',
    before: ({ world, player }) => world.tally.add(player, 'catches', 20_000, { room: SEASON_ROOM_IDS[0] }),
  });
  await game.cue('end the event');
  // The mails are read 11 seconds after the event's end, which gives the server time to send them.
  await game.step(11_000);
  expect(game.player.record.mails.map(({ title }) => title)).toContain('赛季白银组排行奖励');
});

it('has no bronze before a main season', async () => {
  const game = await onTab(SEASON_RANK, 'season1007');
  expect(game.find('青铜')).toBeUndefined();
  // Finding silver proves that the tabs were built, so the missing bronze is not just a page that
  // failed to load.
  expect(game.find('白银')).toBeDefined();
});

it('exchanges coins up to the limit, and shows the season’s wing', async () => {
  const game = await onTab(SEASON_EXCHANGE, 'season6');
  expect(game.find('wing/29')).toBeDefined();
  // Looked up anew for each tap, from the item's label to the "state" beside it, so a rebuilt row
  // leaves no stale node.
  const button = () => game.get('赛季战鼓').parent!.get('state');
  await game.tap(button());
  await game.until('1/1');
  expect(game.player.wallet.count(props.DRUM.id)).toBe(1);
  // At 1/1 the limit is reached, so this tap must send nothing and the count of commands stays at
  // one.
  await game.tap(button());
  expect(game.sent(CmdCode.SEASON_EXCHANGE_ITEM)).toHaveLength(1);
  await expectSettled(game);
});

it('sells the VIP pack, which then pays every day', async () => {
  const game = await onTab(SEASON_GIFT, 'season1');
  await game.tap(game.get('vipPack').get('state'));
  await game.tap('pay');
  await closeAwards(game);
  await game.until('领取');
  await game.tap(game.get('vipPack').get('state'));
  await game.until('已领取');
  // Read after both the purchase and the day's claim: 2,530 coins, so a payment left out or made
  // twice would show.
  expect(game.player.wallet.count(props.COIN.id)).toBe(2000 + 500 + 30);
  await closeAwards(game);
  await game.cue('go on a day');
  // The cue moves the server on by a day; this event tells the client's views that the day has
  // ended.
  events.emit(ConstantVals.TODAYEND);
  await game.until('领取');
  await expectSettled(game);
});

it('sells packs for the season’s coins', async () => {
  const game = await onTab(SEASON_GIFT, 'season1');
  await game.tap('通宝礼包');
  await game.quiet();
  // Counted before the purchase, because the test waits for the difference: the first pack costs
  // 45.
  const coins = game.player.wallet.count(props.COIN.id);
  await game.tap(game.get('coinList').get('view/content').children[0].get('state'));
  await game.until(() => game.player.wallet.count(props.COIN.id) === coins - 45);
  await expectSettled(game);
});

it('drops a hero’s card where one of the heroes was caught', async () => {
  const { game, place, setLuck } = await startRoom({ scenario: 'season3', kind: SEASON_ROOMS[0] });
  const at = { x: 568, y: 330 };
  await place(CARD_FISH[1], at);
  setLuck(true);
  await game.tap(at);
  const cards = () => game.texts(game.get(PropFallLayer).node).filter(text => text.endsWith('x1'));
  await game.until(() => cards().length > 0);
  // The card's id comes from the server's reply, so the test holds whichever hero is drawn.
  // Comparing the entire list also rules out a second card.
  const [{ cards: told }] = game.received(CmdCode.SEASON_QIYU_AWARD_CARD, buildProto.SeasonQiYuFishDieResp);
  expect(cards()).toEqual([`${Season3DataConfig.getHeroInfoByID(told[0].id).name}x1`]);
  // Other drops count once they have landed.
  await game.step(8000);
  await expectSettled(game);
});

it('takes a story’s cards for its awards', async () => {
  const game = await onTab(SEASON_SGQY, 'adventure');
  await game.tap('领取');
  // The claim uses up the cards, so the story reads 未集齐 while its award is in the wallet.
  await game.until('未集齐');
  expect(game.player.wallet.count(PropId.SILVER_MISSILE)).toBe(1);
  expect(game.sent(CmdCode.SEASON_QIYU_AWARD)).toHaveLength(1);
  await expectSettled(game);
});
