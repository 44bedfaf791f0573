/*
 * Plays the wine, feast, trigram and cottage plays of the later seasons in a simulated room, from
 * the tap on an entrance to the change in the wallet. The tests press buttons too often, lose
 * replies and close views halfway, then check that a turn is still paid for and rewarded once.
 * Prices and balances are read from the views as text and compared with the wallet on the world's
 * side. They finish with expectSettled, except the one about the red point.
 */
import { closeViews } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/seasonPlays';
import { CmdCode } from '@game/common/proto';
import { SEASON_ROOMS } from '@game/server/families/season';
import { land } from '@game/server/room/catches';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { configured } from '@game/tests/harness/configured';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it } from 'vitest';

const [kind] = SEASON_ROOMS;
const BESIDE_AWARDS = { x: 100, y: 80 };

it('drinks the chosen wine after one toast, however often it is asked for', async () => {
  const { game } = await startRoom({ scenario: 'drinks', kind });
  await game.tap('drinkEntrance/big');
  await game.until('对饮10次');
  await game.tap('wine2');
  await game.until('x50');
  await game.tap('once');
  await game.step(1100);
  // The second tap comes 1100 ms after the first, while the toast is still under way, and must not
  // send another request.
  await game.tap('once');
  await game.step(3000);
  expect(game.sent(CmdCode.SEASON_XZDY_LOTTERY)).toHaveLength(1);
  await game.tap(BESIDE_AWARDS);
  await game.until('195');
  await game.step(1500);
  await game.tap('wine3');
  await game.tap('ten');
  await game.step(3500);
  await game.tap(BESIDE_AWARDS);
  await game.step(1500);
  // What the first ten toasts have left doesn't cover another ten, so the notice of missing items
  // must appear. The score is read after this refusal.
  await game.tap('ten');
  await game.until('道具不足');
  expect(game.texts('drinkEntrance/big')).toContain('1050');
  await expectSettled(game);
});

it('lights the red point of a play for as long as the player can pay it', async () => {
  const { game, seat } = await startRoom({ scenario: 'drinks', kind });
  const dot = 'drinkEntrance/redPoint';
  await game.until(dot);
  const wine = { id: props.WINE.id, count: game.player.wallet.count(props.WINE.id) };
  game.player.wallet.take(wine);
  // The wallet was changed directly, without any turn in a view, so the client is told here that
  // its holdings may differ. Further down a landed catch has to bring the point back without this
  // call.
  noteGain();
  await game.until(() => !game.find(dot));
  game.player.wallet.give(wine);
  if (seat) land(seat, { id: 0, multiple: 10, power: 1 }, seat.room.spawner.release(1, [0], 30));
  await game.until(dot);
});

it('leads to a pack of wine, and shows at once what was bought', async () => {
  const { game } = await startRoom({ scenario: 'drinks', kind });
  await game.tap('drinkEntrance/big');
  await game.until('对饮10次');
  await game.tap('held/plus');
  await game.until('佳酿礼包');
  // The button is reached from the pack's title, through their common parent, so that the right
  // pack is bought wherever it stands.
  await game.tap(game.get('佳酿礼包').parent!.get('state'));
  await game.tap('购买');
  await closeAwards(game);
  // Closing the shop uncovers the inn, which must show the new count without being opened again.
  closeViews(ViewConstantVals.SEASON_1_ENTRANCE);
  await game.until(() => game.texts('inn/held').includes('215'));
  await expectSettled(game);
});

it('opens a dish and a cup, and pays their product when the pack is bought', async () => {
  const rate = 100;
  // Sets the beans on show to a hundred times those in the wallet, so the check at the end has to
  // divide by the same rate.
  const largeBeans = configured({ numeric_bigger: { itemBigger: { [PropId.SCORE]: rate } } });
  const { game } = await startRoom({ scenario: 'feast', kind, ...largeBeans });
  // Raises the share of bean gains. The sale must nevertheless pay exactly what the view has
  // shown.
  game.world.hooks.on('beanGain', gain => (gain.share += 0.1));
  await game.tap('seasonIcon/btnNode');
  await game.until('品尝后购买');
  await game.tap('room1');
  await game.step(500);
  await game.tap('cup1');
  await game.tap('bowl3');
  await game.step(2500);
  expect(game.texts('bowls')).toHaveLength(6);
  await game.tap('cup1');
  await game.step(2500);
  const before = game.player.wallet.score;
  // The commas have to go, since Number would make NaN of them. A text of 12,000 becomes 12000,
  // which at a rate of 100 is 120 in the wallet.
  const total = Number(game.texts('totalScore')[0].replaceAll(',', ''));
  await game.tap('btns/buy');
  await game.step(1000);
  await game.tap('购买');
  await game.until('今日已享用');
  expect(game.player.wallet.score).toBe(before + total / rate);
  await game.step(1500);
  await expectSettled(game);
});

it('pays for the dish and the cup also when their view is closed before the money has come', async () => {
  const { game } = await startRoom({ scenario: 'feast', kind, ...configured({ feature_isShowGiftTicket: 0 }) });
  await game.tap('seasonIcon/btnNode');
  await game.until('品尝后购买');
  for (const pick of ['bowl3', 'cup1']) {
    await game.tap(pick);
    await game.step(3000);
  }
  await game.tap('btns/buy');
  await game.step(500);
  // The view goes away between the wish to buy and its confirmation, so the awards must not depend
  // on it.
  closeViews(ViewConstantVals.SEASON_2_KUAIHUOLIN);
  await game.tap('确定');
  expect(await closeAwards(game)).toContain('幸运豆');
  await expectSettled(game);
});

it('turns three wheels and sells what they make, once, whatever is pressed meanwhile', async () => {
  const { game } = await startRoom({ scenario: 'trigrams', kind });
  await game.tap('seasonIcon/btnNode');
  await game.until('转动卦盘');
  await game.step(500);
  await game.tap('转动卦盘');
  // Pressed while the wheels are turning; it must not lead to a second lottery.
  await game.tap('地卦');
  // The price node may exist while it is hidden, so the wait is for it to be active along with its
  // parents.
  await game.until(() => game.find('states/price')?.activeInHierarchy, 20_000);
  expect(game.received(CmdCode.SEASON_BAGUA_LOTTERY)).toHaveLength(1);
  const [total] = game.texts('totalScore').map(Number);
  const { score, tickets } = game.player.wallet;
  await game.tap('states/price');
  await game.step(1500);
  expect(game.player.wallet.score).toBe(score + total);
  // The sale costs 60 tickets once, and the score rises by the total that was read before the tap.
  expect(game.player.wallet.tickets).toBe(tickets - 60);
  await game.tap(BESIDE_AWARDS);
  await game.until('转动卦盘');
  await expectSettled(game);
});

it('walks to the cottage, stops there, begins a new way, and is received at the third visit', async () => {
  const { game } = await startRoom({ scenario: 'threeVisits', kind });
  await game.tap('visitsEntrance/big');
  await game.until('前进 1 次');
  await game.tap('steps');
  await game.until('前进 10 次');
  for (let walk = 1; walk <= 9; walk++) {
    await game.tap('出发');
    await game.step(8000);
    await game.tap(BESIDE_AWARDS);
    await game.step(1500);
    // Three walks of ten steps make one visit: after walk 2 the label reads 0/3, after walk 3 it
    // reads 1/3, and after walk 9 it reads 3/3.
    expect(game.texts('labels/amount')).toEqual([`${Math.floor(walk / 3)}/3`]);
  }
  expect(game.texts('visitsEntrance/big')).toContain('750');
  const missiles = game.player.wallet.count(PropId.GOLD_MISSILE);
  await game.tap('stage');
  await game.step(1500);
  // The tap on the stage must pay one missile, before the award for the visits is claimed.
  expect(game.player.wallet.count(PropId.GOLD_MISSILE)).toBe(missiles + 1);
  await game.tap(BESIDE_AWARDS);
  await game.step(1500);
  await game.tap('getAward');
  await game.step(1500);
  await game.tap(BESIDE_AWARDS);
  await game.step(1500);
  // The award has been taken by now, so a second claim must only bring the request to come back
  // tomorrow.
  await game.tap('getAward');
  await game.until('请明日再来');
  await expectSettled(game);
});

it('shows what was drawn or walked although its reply was lost', async () => {
  const { game } = await startRoom({ scenario: 'threeVisits', kind });
  await game.open(ViewConstantVals.SEASON_3_SGMLMAIN);
  await game.until('80/1');
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_SGML_OPT });
  await game.tap('出发');
  // The first number falls by the price of one step. 79 therefore shows that the walk was counted,
  // although its reply never came.
  await game.until('79/1', 15_000);
  await game.open(ViewConstantVals.SEASON_3_GIFT);
  await game.until('转动卦盘');
  await game.step(500);
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_BAGUA_LOTTERY });
  await game.tap('转动卦盘');
  // The lottery's result must turn up by another way than its own reply, hence the longer wait.
  await game.until(() => game.find('states/price')?.activeInHierarchy, 15_000);
  await expectSettled(game);
});

it('hands out what a walk has found when the view is closed on the way', async () => {
  const { game } = await startRoom({ scenario: 'threeVisits', kind });
  await game.open(ViewConstantVals.SEASON_3_SGMLMAIN);
  await game.until('80/1');
  await game.tap('steps');
  await game.tap('出发');
  await game.step(2000);
  // Two seconds are too short for a walk of ten steps, for which the test of the visits allows
  // eight, so the view closes on the way.
  PopLayerManger.closeView(ViewConstantVals.SEASON_3_SGMLMAIN);
  await expectSettled(game);
});
