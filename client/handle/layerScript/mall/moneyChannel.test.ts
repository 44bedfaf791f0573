/*
 * Checks the shops on a channel where coupons are not offered as a means of payment. The main test
 * opens one view for each row, reads the price on its button, buys, and compares the player's
 * record and wallet with what they were before. Two shorter tests check that general requests to
 * pay lead to the cheapest pack, and that the text beside the coupons follows the channel's
 * setting.
 */
import { shownNodes } from '@game/app/screen';
import { WingCannonConfig } from '@game/client/handle/Game/wing/stars/WingCannonConfig';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { ANY_PURCHASE } from '@game/common/data/jumps';
import { PropId } from '@game/common/data/props';
import { Sprite } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/**
 * Gives the arguments for `game.open` as a fixed pair, so that they can be spread into the call.
 */
const inMall = (type: MALLVIEWNAME, path: string = Views.MALL.path) => [{ ...Views.MALL, path }, { type }] as const;
/**
 * Returns a finder rather than a node, because the rows are built before any game exists.
 */
const cardOf = (goods: string, button: string) => (game: Game) => game.find(goods)!.parent!.get(button);
const button = (path: string) => (game: Game) => game.find(path)!;

it.each([
  ['beans', inMall(MALLVIEWNAME.Score), cardOf('6万幸运豆', 'buyBtn'), 6],
  ['a prop', inMall(MALLVIEWNAME.Prop), cardOf('锁定x20', 'buyBtn'), 1],
  ['coupons', inMall(MALLVIEWNAME.Gift), cardOf('60点券', 'buyBtn'), 6],
  ['beans of the other mall', inMall(MALLVIEWNAME.Score, 'fish/mall/recommendMall'), cardOf('75万幸运豆', 'buy'), 68],
  ['a daily pack', [Views.ACTIVITY_349], button('buyLeft'), 1],
  ['a pack whose page names the price', [Views.ACTIVITY_423], button('buyBtnPlus'), 18],
  ['a pack for cannons', [WingCannonConfig.view.GIFT_VIEW], button('gift0/buyBtn'), 6],
] as const)('where no coupons are offered, the price of %s is in money, and is what is paid', async (...row) => {
  const [, [view, data], buttonIn, yuan] = row;
  // The activities are switched on for the two rows that open their pages; the flag of 0 takes
  // coupons away as a means of payment.
  const scenario = { ...VETERAN, activities: [349, 423], config: { feature_isShowGiftTicket: 0 } };
  const game = await startInHall({ scenario });
  await game.open<unknown>(view, data);
  await game.step(500);
  const { record, wallet } = game.player;
  // Read before the purchase, since the checks below compare against these values.
  const [recharged, tickets] = [record.recharged, wallet.tickets];

  const price = buttonIn(game);
  // Gathers the pictures shown on the button, because a coupon sign would be a sprite and would
  // not appear among the texts.
  const signs = shownNodes(price).map(node => node.getComponent(Sprite)?.spriteFrame?.path);
  expect(game.texts(price).join('').replace('￥', '')).toBe(`${yuan}`);
  expect(signs).not.toContain('theme/ticket');
  await game.tap(price);
  await game.step(500);
  await game.tap('确定');
  await game.step(500);
  // Coupons may rise, as they do when coupons are bought, but must not fall.
  expect([record.recharged - recharged, tickets > wallet.tickets]).toEqual([yuan, false]);
  // A purchase for money also counts as coupons spent, ten to the yuan: 60 spent gives 6. The
  // tally covers the whole day and is no difference, so it relies on nothing having been spent
  // earlier. Buying coupons themselves must add nothing.
  const spent = game.world.tally.count(game.player, 'day', 'spent', { kinds: [PropId.TICKET] });
  expect(Math.ceil(spent / 10), 'for the events that pay for spent coupons').toBe(row[0] === 'coupons' ? 0 : yuan);
});

// Both requests name no particular pack, and both must end at the one for 1 yuan.
it.each([
  ['does any purchase', () => GameUtil.gotoRoom(ANY_PURCHASE)],
  ['pays any sum', () => GameUtil.openTopUp({ anySum: true })],
])('leads a player who %s to what costs least', async (_who, go) => {
  const game = await startInHall({ scenario: { ...VETERAN, config: { feature_isShowGiftTicket: 0 } } });
  go();
  await game.until('锁定x20');
  // Nothing can cost less.
  expect(game.texts(cardOf('锁定x20', 'buyBtn')(game)).join('').replace('￥', '')).toBe('1');
});

it.each([
  [1, '点券可购买礼包、道具、炮台和翅膀；每月1日至3日充值双倍到账'],
  [0, '点券可购买炮台、翅膀、VIP每日礼包和部分活动礼包；每月1日至3日充值双倍到账'],
])(
  'tells beside the coupons what they buy on the channel (%i), and when they come twice',
  async (feature_isShowGiftTicket, use) => {
    const game = await startInHall({ scenario: { ...VETERAN, config: { feature_isShowGiftTicket } } });
    await game.open<unknown>(...inMall(MALLVIEWNAME.Gift));
    await game.until(use);
  },
);
