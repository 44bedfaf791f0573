/*
 * Plays the welfare event through the buttons of the client and checks what the player gains.
 * Exchanging finished tasks raises a bonus, and the bonus is paid in coins on request, on the next
 * day or by mail, doubled for some owners. The tests begin with openWelfare, which leaves the page
 * open and at rest, and then drive the harness world: catches, days, sales, a slow or a cut line.
 * Where coins count, the wallet is read beforehand, so that gains are compared and not balances.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { propNameOf } from '@game/common/data/catalogue';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, events, touch } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

async function openWelfare(scenario: string, config = {}) {
  const game = await startInHall({ scenario, config });
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.quiet();
  return game;
}

it('turns tasks into coins, and pays on the next day what was left', async () => {
  const game = await openWelfare('450');
  // Before the first exchange there is nothing to claim, so the button for claiming everything is
  // off.
  expect(game.get('oneKeyBtn').component(Button).interactable).toBe(false);
  const { score } = game.player.wallet;
  // 65 catches fill the task of thirty fish twice and leave 5, hence the 5/30 below. With the
  // login that makes three exchanges, which lift the bonus to 20%, 30% and 40%.
  game.world.tally.add(game.player, 'catches', 65);

  // The login, and twice thirty fish.
  for (const bonus of ['20%', '30%', '40%']) {
    await game.tap('exchange');
    await closeAwards(game);
    await game.quiet();
    expect(game.texts('multLabel')).toEqual([bonus]);
  }
  expect(game.texts('tasks')).toEqual(expect.arrayContaining(['加成+10%', '2/5', '5/30']));
  await game.tap('一键领取');
  await closeAwards(game);
  // The sums in these tests fit 60 coins for a percent: 40% gives 2400 here, and the 20% after the
  // login alone gives the 1200 of the tests below.
  expect(game.player.wallet.score - score).toBe(2400);

  // The 5 left over and these 30 fill the task once more. Its exchange isn't claimed on the same
  // day, so the next day owes the difference of 600, and the sum rises from 2400 to 3000.
  game.world.tally.add(game.player, 'catches', 30);
  await game.tap('close');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.quiet();
  await game.tap('exchange');
  await closeAwards(game);
  await game.cue('go on a day');
  await game.tap('close');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await closeAwards(game);
  expect(game.player.wallet.score - score).toBe(3000);
  await expectSettled(game);
});

it('tells of what yesterday has left also when the line takes the page with it that has paid', async () => {
  const game = await openWelfare('450');
  await game.tap('exchange');
  await closeAwards(game);
  await game.tap('close');
  await game.cue('go on a day');
  const { score } = game.player.wallet;
  // The delay parts the payment from its reply: once the wallet has grown the reply is still under
  // way, and the cut falls between the two.
  game.network.latencyMs = 300;
  void PopLayerManger.popView(ViewConstantVals.ACTIVITY_450);
  await game.until(() => game.player.wallet.score > score);
  game.cut();
  expect(await closeAwards(game)).toContain('1200');
  await expectSettled(game);
});

it('tells of it to a player who has a finger on the page as that comes anew after midnight', async () => {
  const game = await openWelfare('450');
  await game.tap('exchange');
  await closeAwards(game);
  await game.cue('go on a day');
  const { score } = game.player.wallet;
  game.network.latencyMs = 300;
  events.emit(ConstantVals.TODAYEND);
  await game.until(() => game.player.wallet.score > score);
  // The finger goes down while the reply is still under way and stays for 600 ms, longer than the
  // delay of 300, so the new data arrive during the touch. The awards must still be shown after it
  // ends.
  touch.start({ x: 568, y: 20 });
  await game.step(600);
  touch.end({ x: 568, y: 20 });
  expect(await closeAwards(game)).toContain('1200');
});

it('doubles the coins only for the owner of the pack', async () => {
  const game = await openWelfare('450');
  await game.tap('exchange');
  await closeAwards(game);
  await game.tap('双倍领取');
  await game.until('需要先购买双倍福利礼包,才能双倍领取');
  // The one request is the exchange from before. The client itself turns the double claim down, so
  // that tap sends nothing.
  expect(game.sent(CmdCode.NEWBIE_WELFARE_OPT)).toHaveLength(1);
  await expectSettled(game);
});

// The rows differ in how the coins are claimed; what comes before and after is the same for the
// three of them.
it.each([
  ['by the upper button', (game: Game) => game.tap('一键领取')],
  [
    'on the next day',
    async (game: Game) => {
      await game.cue('go on a day');
      await game.tap('close');
      await game.open(ViewConstantVals.ACTIVITY_450);
    },
  ],
  ['by mail', (game: Game) => game.cue('end the event')],
])('pays the pack’s owner double %s', async (_way, claim) => {
  const game = await openWelfare('450');
  await game.tap('exchange');
  await closeAwards(game);
  const { wallet, record } = game.player;
  wallet.give({ id: PropId.TICKET, count: 100 });
  game.world.mall.sell(game.player, '45001', 1);
  // Read after the sale, so that whatever the sale does to the wallet stays out of the gain.
  const { score } = wallet;
  await claim(game);
  await game.quiet();
  game.world.today();
  // The coins come to the wallet or by mail, depending on the way, so both are added up. The
  // login's 20% is worth 1200, which makes 2400 when doubled.
  const mailed = record.mails.flatMap(({ awards }) => awards.filter(({ id }) => id === PropId.SCORE));
  // The day’s end also mails what else was left unclaimed, which is less.
  expect(wallet.score - score + mailed.reduce((sum, { count }) => sum + count, 0)).toBeGreaterThanOrEqual(2400);
});

it('doubles them for the owner of a month card where no coupons are offered', async () => {
  const game = await openWelfare('450', { feature_isShowGiftTicket: 0 });
  await game.tap('exchange');
  await closeAwards(game);
  const { wallet } = game.player;
  const [page] = game.received(CmdCode.NEWBIE_WELFARE_MAIN_PAGE, buildProto.NewbieWelfareMainPageRes);
  expect(page.rule).toContain(`购买${propNameOf(PropId.MONTH_CARD)}后`);
  await game.tap('双倍领取');
  await game.until(`需要先购买${propNameOf(PropId.MONTH_CARD)},才能双倍领取`);
  await game.tap('确定');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.MONTHCARD));
  PopLayerManger.closeView(ViewConstantVals.MONTHCARD);
  // The card is handed over directly instead of being bought in the view just closed. The page is
  // then opened anew, and the same button that asked for a card now pays 2 × 1200.
  wallet.give({ id: PropId.MONTH_CARD, count: 1 });
  await game.tap('close');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.quiet();
  const { score } = wallet;
  await game.tap('双倍领取');
  await closeAwards(game);
  expect(wallet.score - score).toBe(2400);
});

it('is unlocked for coupons after the free week, for fewer the fewer days are left', async () => {
  const game = await openWelfare('450locked');
  expect(game.texts('cost')).toEqual(['60点券']);
  await game.tap('close');
  // Three days bring the price from 60 coupons down to 35. The page is closed meanwhile and shows
  // the new price when it opens again.
  for (let day = 0; day < 3; day++) await game.cue('go on a day');
  await game.open(ViewConstantVals.ACTIVITY_450);
  await game.until('35点券');
  const { tickets } = game.player.wallet;
  await game.tap('立即续开');
  await game.until(() => !game.find('locked'));
  expect(tickets - game.player.wallet.tickets).toBe(35);
  await expectSettled(game);
});
