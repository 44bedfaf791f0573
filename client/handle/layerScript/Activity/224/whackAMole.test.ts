/*
 * Plays the hammer game against a started world, through blows, misses, exchanges, a hidden app
 * and a lost line. A shared opening step provides hammers and points, fixes which animal is drawn
 * and opens the view; another waits for an animal that can be pressed. The tests then tap nodes,
 * step the time, and compare the texts shown with the messages sent and received. Mocks are
 * restored after each test, so a fixed draw doesn't reach the next one.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PropId } from '@game/common/data/props';
import { HitResult } from '@game/common/data/whackAMole';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Button } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { type Game, startGame } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { afterEach, expect, it, vi } from 'vitest';
import { QQLAnimalScript } from './QQLAnimalScript';
import { views } from './views';

afterEach(() => vi.restoreAllMocks());

/** Unless told otherwise, every animal is the first kind, which falls at one blow and brings ten points. */
async function openGame(hammers: number, { points = 0, kind = 0 } = {}): Promise<Game> {
  const game = await startGame({
    scenario: { ...VETERAN, activities: [224], props: [{ id: PropId.HAMMER, count: hammers }] },
  });
  await game.login();
  await game.cue('give whack-a-mole points', points);
  // Every weighted draw now takes the item at this index, whatever its weight. It is set before
  // the view opens, because animals are called from then on.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(items => items[kind]);
  await game.open(views.QQLVIEWLAYER);
  await game.until(() => game.find('legend0'));
  return game;
}

/**
 * An animal's button becomes interactable only after its rise of one second, so a tap before that
 * would be no blow.
 */
const risen = (game: Game) =>
  game.until(() =>
    game
      .get('field')
      .getComponentsInChildren(Button)
      .find(it => it.interactable && it.node.isValid),
  );

it('spends a hammer on each blow, and says when there are none left', async () => {
  const game = await openGame(1);
  await game.tap((await risen(game)).node);
  await game.until('hammer');
  // The hammer is already visible here but hasn't landed: the dead animal appears only after the
  // 0.1 seconds that strike waits.
  expect(game.find('dizzy101')).toBeUndefined();
  await game.until('dizzy101');
  expect([game.texts('points'), game.texts('hammers')]).toEqual([['10'], ['0']]);
  await game.tap((await risen(game)).node);
  await game.tap(await game.until('sure'));
  // The dead animal lies for one second and sinks for another, so 2.5 seconds are enough to empty
  // the hole.
  await game.step(2500);
  expect([game.find('dizzy101'), game.find('noHammers')]).toEqual([undefined, undefined]);
  await expectSettled(game);

  // Five more seconds must add no request to this number, which shows that the chain of timers has
  // ended.
  const asked = game.sent(CmdCode.QIAO_QIAO_LE_GET_ANIMAL).length;
  await game.step(5000);
  expect(game.sent(CmdCode.QIAO_QIAO_LE_GET_ANIMAL)).toHaveLength(asked);
});

it('leads to the next room that has hammers today and suits the player’s purse, and says when none does', async () => {
  const game = await openGame(1);
  const catchIn = (room: number) => game.world.tally.add(game.player, 'catches', 200, { kind: 1, room });
  // The view is opened anew because the room to lead to comes with its page. The pushed reply then
  // brings up the tip without a blow.
  const seekHammers = async () => {
    PopLayerManger.closeView(views.QQLVIEWLAYER);
    await game.open(views.QQLVIEWLAYER);
    await game.until(() => game.find('legend0'));
    await game.push(CmdCode.QIAO_QIAO_LE_HIT, buildProto.UserHitResp, { success: HitResult.NO_HAMMER });
    await game.tap('获取更多');
  };
  // With catches booked in all three rooms, there is none left to lead to.
  for (const room of [101, 102, 103]) catchIn(room);
  await seekHammers();
  await game.until('暂无更多锤子');
  await game.tap('确定');
  await game.cue('go on a day');
  catchIn(101);
  const { wallet } = game.player;
  // The same sum is deposited and later withdrawn, so the wallet ends as it began; only in between
  // is there no room that suits it.
  const rest = wallet.score - 20_000;
  wallet.deposit(rest);
  await seekHammers();
  await game.until('暂无更多锤子');
  await game.tap('确定');
  wallet.withdraw(rest);
  await seekHammers();
  await game.until(() => GameUtil._gameRoomName === '百', 20_000);
});

it('shows a player who comes back from another app the animals that are up by now', async () => {
  const game = await openGame(1);
  await risen(game);
  appState.hidden = true;
  await game.step(8000, 100);
  appState.hidden = false;
  // Counted before the step, so that animals received from here on can be told from earlier ones.
  const before = game.received(CmdCode.QIAO_QIAO_LE_GET_ANIMAL).length;
  await game.step(1300);
  const page = game.received(CmdCode.QIAO_QIAO_LE_GAME_MAIN_PAGE, buildProto.GameMainPageResp).at(-1)!;
  const since = game.received(CmdCode.QIAO_QIAO_LE_GET_ANIMAL, buildProto.AnimalItem).slice(before);
  const shown = game.get('field').getComponentsInChildren(QQLAnimalScript);
  const holesOf = (animals: { holeId: number }[]) => animals.map(({ holeId }) => holeId).toSorted();
  // The field must hold exactly the animals of the latest page and those that came after it. Both
  // sides are sorted, since only the holes matter and not the order.
  expect(shown.map(({ holeID }) => holeID).toSorted()).toEqual(holesOf([...page.animalList, ...since]));
});

it('counts each blow at the same animal, also those that follow faster than the line answers', async () => {
  const game = await openGame(5, { kind: 6 });
  const { node } = await risen(game);
  // The line is slow enough for all three blows to go out before the first answer; 5 hammers less
  // 3 leave 2.
  game.network.latencyMs = 200;
  for (let blows = 0; blows < 3; blows++) await game.tap(node);
  await game.until(() => game.texts('hammers').includes('2'));
});

it('counts a blow in the last moment on the slowest line', async () => {
  const game = await openGame(1);
  const { node } = await risen(game);
  // Slowed only once the animal is up, so the delay falls on the blow. The points must arrive even
  // if the animal has gone by then.
  game.network.latencyMs = 2000;
  await game.step(3400);
  await game.tap(node);
  await game.until(() => game.texts('points').includes('10'));
});

it('takes only the counts from a hit on an empty hole, and nothing from a miss', async () => {
  const game = await openGame(5);
  // No animal is in this hole, so the score of 70 must appear without a dead animal.
  const hit = { success: 1, holeId: 12, animalId: 101, userScore: 70, hammerCount: 4 };
  await game.push(CmdCode.QIAO_QIAO_LE_HIT, buildProto.UserHitResp, hit);
  await game.push(CmdCode.QIAO_QIAO_LE_HIT, buildProto.UserHitResp, { success: -1 });
  expect([game.texts('points'), game.find('dizzy101'), game.find('noHammers')]).toEqual([['70'], undefined, undefined]);
});

it('exchanges as many as points and limit allow', async () => {
  const game = await openGame(0, { points: 4100 });
  await game.tap('兑换奖励');
  const cells = game.get('wares').children.map(ware => ware.get('propFrame'));
  await game.tap(cells[5]);
  await game.tap(await game.until('sure'));
  // The amount was left at 0, and confirming that closes the dialog without a request.
  expect(game.sent(CmdCode.QIAO_QIAO_LE_EXCHANGE)).toEqual([]);

  // The first purchase is held to 1 by its limit and takes 100 of the 4100 points. The other ware
  // costs 6, so the remaining 4000 pay for 666.
  for (const [cell, most] of [
    [5, '1'],
    [0, '666'],
  ] as const) {
    await game.step(1000);
    await game.tap(cells[cell]);
    await game.tap(await game.until('最大'));
    expect(game.texts('qqlExchange')).toContain(most);
    await game.tap('sure');
    await game.until('兑换成功,请前往背包查看!');
  }
  await game.step(1000);
  // 666 pieces at 6 points take 3996 of the 4000, which leaves 4, too few for another.
  expect([GameUtil.userInfo.userQQLScore, game.texts('wares').at(-1)]).toEqual([4, '(1/1)']);
  await game.tap(cells[0]);
  await game.until('分数不足!');
  await expectSettled(game);
});

it('knows points, hammers and limits again after a lost line', async () => {
  const game = await openGame(0, { points: 4100 });
  await game.tap('兑换奖励');
  const cells = game.get('wares').children.map(ware => ware.get('propFrame'));
  game.network.latencyMs = 300;
  await game.tap(cells[5]);
  await game.tap(await game.until('最大'));
  await game.tap('sure');
  // At a latency of 300, this lets the request reach the server before the line is cut, as the
  // 4000 points below confirm.
  await game.step(400);
  game.player.wallet.give({ id: PropId.HAMMER, count: 5 });
  await game.cut();
  await game.until(() => game.texts('hammers').includes('5'), 20_000);
  expect([game.texts('points'), game.texts('wares').at(-1)]).toEqual([['4000'], '(1/1)']);
  // The dialog opens again, so the rows reckon with the renewed score.
  await game.tap(cells[0]);
  await game.until('最大');
  await expectSettled(game);
});
