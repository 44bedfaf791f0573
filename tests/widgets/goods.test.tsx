/*
 * Mounts award and buy widgets through stageFor, feeds them by GameUtil helpers or their own
 * components, and compares the resulting texts, visible children and picture paths. Cells and
 * buttons are often filled twice within a test, to see whether a second call clears what the first
 * one left. Prop multipliers outlive a widget, so the test that changes one sets it back; spies
 * are restored after each test. Pictures are read only after a game step or an awaited fill, since
 * they arrive later than the texts.
 */
import { Text } from '@game/assets/theme';
import {
  AwardCell,
  AwardPopOver,
  AwardRow,
  PassAward,
  PrizePool,
  StageBox,
  WordedAwardRow,
} from '@game/assets/widgets/parts/awards';
import { BuyButton, GiftOffer, TicketButton } from '@game/assets/widgets/parts/buy';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { LockAward } from '@game/client/util/Components/awards/LockAward';
import { ShowAwardBox } from '@game/client/util/Components/awards/ShowAwardBox';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { Label } from '@game/engine';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { pictureOf, shownIn, stageFor } from './stageFor';

/**
 * Shortening cuts digits off and does not round: 123456 / 10000 = 12.3456 reads 12.34万, not
 * 12.35万.
 */
const LOCKS = { id: PropId.LOCK, count: 123_456 };
const LAMPS = { id: PropId.LAMP, count: 5 };
const COUPON_PACK = `${ConstantVals.CHARGE_DJ_PREFIX}diamond`;
const MONEY_PACK = `${ConstantVals.CHARGE_GIFT_PREFIX}60`;
const iconOf = (id: number) => `fish/bag/icon/${id}`;

afterEach(() => void vi.restoreAllMocks());

describe('award cells', () => {
  test('a list fills as many as it has awards, in the player’s units', async () => {
    const { game, node } = await stageFor(<AwardRow count={3} />);
    expect(shownIn(node)).toEqual([]);
    PropmultManager.addPropMult(PropId.LAMP, 100);
    GameUtil.setAwardIconComponent(node.children, [LOCKS, LAMPS]);
    expect(game.texts(node)).toEqual(['12.34万', '500']);
    // PropmultManager holds the multiplier, not the cells; left at 100, it would make the next
    // test read 500 where it expects 5.
    PropmultManager.addPropMult(PropId.LAMP, 1);

    // Only one award for a row that already shows two: the second cell has to be hidden again, or
    // its old 500 would still be among the texts.
    GameUtil.setAwardIconPrefixComponent(node.children, [LOCKS], { prefix: 'x', bw: true });
    await game.step();
    expect(game.texts(node)).toEqual(['x12.34w']);
    expect(pictureOf(node, 'award0/icon')).toBe(iconOf(PropId.LOCK));
  });

  test('two rows take the awards one after the other', async () => {
    const { game, node } = await stageFor(
      <node>
        <AwardRow name="topLy" count={1} />
        <AwardRow name="bottomLy" count={2} />
      </node>,
    );
    // The first row takes as many awards as it has cells, here one, and the second goes on from
    // there; its spare cell adds no text.
    GameUtil.setAwardDoubleColumn(node, [LOCKS, LAMPS]);
    expect(node.children.map(row => game.texts(row))).toEqual([['12.34万'], ['5']]);
  });

  // One misfit rejects the whole text: 锁定x2 beside an unknown prize gives no cell, and neither do
  // three awards for two cells. The count may stand before or after the name.
  test.each([
    ['幸运豆x123456\n锁定x2', ['12.34万', '2']],
    ['5万幸运豆', ['5万']],
    ['锁定x2 神秘大奖x1', []],
    ['锁定x1 锁定x1 锁定x1', []],
  ])('the words %j become cells if each names an award and all have room', async (text, counts) => {
    const { game, node } = await stageFor(
      <node>
        <Text name="words" text={text} />
        <WordedAwardRow words="words" count={2} />
      </node>,
    );
    await game.step();
    expect(game.texts(node.get('cells'))).toEqual(counts);
    expect(node.get('words').opacity).toBe(counts.length > 0 ? 0 : 255);
  });

  test('a cell that waits shows with its icon, unless it was emptied meanwhile', async () => {
    const { node } = await stageFor(<AwardRow count={2} />);
    // The fill is not awaited yet, so that the cells can be looked at, and one of them emptied,
    // while it is under way.
    const filled = GameUtil.setAwardAwaitIconComponent(node.children, [LOCKS, LAMPS]);
    expect(shownIn(node)).toEqual([]);
    node.get('award1', AwardIconComponent).setIcon();
    await filled;
    expect(shownIn(node)).toEqual(['award0']);
    expect(pictureOf(node, 'award0/icon')).toBe(iconOf(PropId.LOCK));
  });

  test('a reused cell gets its prop and its tap back', async () => {
    const { game, node } = await stageFor(<AwardCell />);
    const cell = node.component(AwardIconComponent);
    const describes = () => node.get('icon').hasListener('touchEnd');
    cell.setIconCustomCountPrefix(PropId.LOCK, 1);
    // The call before attached the tap listener, so this one must take it off and not merely
    // refrain from adding another.
    cell.setIconCustomCountPrefix(PropId.LOCK, 1, { showTips: false });
    expect(describes()).toBe(false);
    cell.setIconCustomIdCount('theme/lock', '?');
    await game.step();
    expect(pictureOf(node, 'icon')).toBe('theme/lock');
    cell.setIcon(PropId.LOCK, 1);
    await game.step();
    expect([pictureOf(node, 'icon'), describes()]).toEqual([iconOf(PropId.LOCK), true]);
    cell.setIconNoLimit(LOCKS, 'x');
    expect(game.texts(node)).toEqual(['x123456']);
  });
});

test('a pool’s digits roll upwards to the new score, and a list of another length is refused', async () => {
  const { game, node } = await stageFor(<PrizePool digits={3} />);
  const pool = node.component(AwardPool);
  pool.setPoolScore([...'007'], false);
  pool.setPoolScore([...'012']);
  // From 007 to 012 the last digit climbs 7, 8, 9, 0, 1, 2 instead of dropping. After 400 ms it
  // has reached 9, while the middle digit already shows its 1, hence 019.
  await game.step(400);
  expect(game.texts(node).join('')).toBe('019');
  // Two digits for a pool of three are refused with a logged error, and the roll under way still
  // ends on 012.
  pool.setPoolScore([...'55']);
  await game.step(600);
  expect(game.texts(node).join('')).toBe('012');
  game.log.expectError(/奖池分数设置错误/);
});

test('a stage box that can be claimed again loses its claimed mark, and keeps its callback', async () => {
  const { game, node } = await stageFor(<StageBox />);
  const call = vi.fn();
  node.component(ShowAwardBox).setStatus({ state: 3, call, score: 80 });
  expect(shownIn(node)).toEqual(['icon', 'passingLight', 'ylj', 'needScore']);
  // This status brings neither call nor score; both are kept from the one before, so needScore
  // stays visible and the tap still reaches the callback.
  node.component(ShowAwardBox).setStatus({ state: 1 });
  expect(shownIn(node)).toEqual(['klj', 'icon', 'passingLight', 'needScore']);
  await game.tap('box');
  expect(call).toHaveBeenCalledOnce();
});

test('a pop-over keeps its first awards until they are replaced', async () => {
  const { game, node } = await stageFor(<AwardPopOver />);
  const panel = node.component(ShowAwardPanel);
  panel.onClickShow();
  panel.setData([LOCKS]);
  // setData has no effect once awards are in place. setDataB overwrites them, and may change the
  // number of cells too.
  panel.setData([LAMPS]);
  expect(game.texts(node)).toEqual(['12.34万']);
  panel.setDataB([LAMPS, LAMPS]);
  expect(game.texts(node)).toEqual(['5', '5']);
  await game.step();
  await game.tap('awardPanel');
  expect(node.active).toBe(false);
});

test('a pass award shows the one mark of its state', async () => {
  const { node } = await stageFor(<PassAward />);
  // One component runs through all four states, so a mark left over from the state before would
  // appear as a second name.
  const marks = [1, 3, 5, 0].map(state => {
    node.component(LockAward).initLockAward(LOCKS, state);
    return shownIn(node.get('state'));
  });
  expect(marks).toEqual([['get'], ['already_get'], ['lock'], []]);
});

describe('a buy button', () => {
  test('shows the pack’s price, asks to confirm the purchase, and turns to "bought" at the limit', async () => {
    const { game, node } = await stageFor(<BuyButton />);
    const popView = vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined);
    const offer = { price: 6, priceNameExt: '点券', img: 'gem', maxBuyCnt: 3 };
    // The button reads 50点券 although the offer says 6: the pack's own price wins, and the offer
    // supplies the unit.
    GameUtil.setBuyPackgeGiftBtnB(node, COUPON_PACK, { ...offer, currentBuyCnt: 2 });
    await game.tap('50点券');
    expect(popView).toHaveBeenCalledExactlyOnceWith(
      ViewConstantVals.EXCHANGEGAMEPROPTIPS,
      expect.objectContaining({ cid: COUPON_PACK, giftCount: 50, image: 'gem' }),
    );

    GameUtil.setBuyPackgeGiftBtnB(node, COUPON_PACK, { ...offer, currentBuyCnt: 3 });
    await game.tap('已购买');
    expect(shownIn(node)).toEqual(['ygm']);
    // At the limit this variant hides the button instead of marking it as bought. In the call
    // after it, a buyCondition that returns false stops the tap before any pop-up.
    GameUtil.setBuyPackgeGiftBtn(node, COUPON_PACK, { currentBuyCnt: 3 });
    expect(node.active).toBe(false);
    GameUtil.setBuyPackgeGiftBtn(node, COUPON_PACK, { currentBuyCnt: 0, buyCondition: () => false });
    await game.tap('buyBtn');
    expect(popView).toHaveBeenCalledOnce();
  });

  test('hands the click to the page, which numbers from 1', async () => {
    const { game, node } = await stageFor(<BuyButton text="6" />);
    const call = vi.fn();
    // An index of 0 reaches the page as undefined. The button is set twice and still reads 6元, so
    // the unit is not appended again.
    for (const index of [2, 0]) {
      node.component(BuyBtn).setData({ call, index, dj: 'unlisted', img: 'gem', priceNameExt: '元' });
      await game.tap('6元');
    }
    expect(call.mock.calls).toEqual([
      [2, 'unlisted', 'gem'],
      [undefined, 'unlisted', 'gem'],
    ]);
  });

  // A suffix that is passed in takes the place of 点券. An unlisted pack leaves the initial text
  // standing and the coupon icon visible.
  test.each([
    [COUPON_PACK, undefined, true, '50点券', true],
    [COUPON_PACK, '购买', false, '50购买', true],
    [MONEY_PACK, undefined, false, '6元', false],
    ['unlisted', undefined, true, '-', true],
  ])('for coupons or money: %s, %s, %s', async (pack, suffix, addsName, text, showsCoupon) => {
    const { game, node } = await stageFor(<TicketButton text="-" />);
    GameUtil.setTicketBtnInfo(node, pack, suffix, addsName);
    expect([game.texts(node), node.get('ly/quan').active]).toEqual([[text], showsCoupon]);
  });

  test('for a cost keeps icon and text centred, and shrinks a long text', async () => {
    const { node } = await stageFor(
      <button>
        <BuyBtnPlus icon="icon" title="title" />
        <sprite name="icon" size={[40, 40]} />
        <label name="title" fontSize={20} />
      </button>,
    );
    // Eleven characters are squeezed to half their width, three fit at full scale. Both times the
    // centres of icon and title stay 45 units apart and shift together. The empty text gives the
    // same layout as 123 before it.
    const layouts = ['12345678901', '123', ''].map(text => {
      node.component(BuyBtnPlus).setBtnTitle(text);
      return [node.get('icon').x, node.get('title').x, node.get('title').scaleX];
    });
    expect(layouts).toEqual([
      [-50, -5, 0.5],
      [-37.5, 7.5, 1],
      [-37.5, 7.5, 1],
    ]);
  });
});

test('a gift offer shows its pack, and hides for one that is not listed', async () => {
  const { game, node } = await stageFor(<GiftOffer />);
  const gift = node.component(CustomGiftItem);
  gift.setGiftItem({ giftID: COUPON_PACK, giftLeftTimes: 2, cost: LAMPS });
  await game.step();
  expect(game.texts(node.get('awards'))).toEqual(['100']);
  expect([gift.LeftTimes.string, node.get('buyBtn/title', Label).string]).toEqual(['2', '5']);
  expect(pictureOf(node, 'buyBtn/icon')).toBe(iconOf(PropId.LAMP));
  // initGiftAwardsByID returns the item itself, which lets the check follow in the same
  // expression.
  expect(gift.initGiftAwardsByID('unlisted').node.active).toBe(false);
});
