/*
 * Checks what the player gets and sees around awards and purchases, and how the pop-up queues are
 * locked and unlocked. Most tests go through `loggedIn`, which prepares a known backpack and an
 * empty queue and replaces `PopLayerManger.popView` with a spy, so pop-ups are counted instead of
 * opened. The final test needs no login, since it works on two `GlobalDataInfo` objects and the
 * game's clock alone.
 */
import { startGame } from '@game/tests/harness';
import { PropId } from '@game/common/data/props';
import { CmdCode } from '@game/common/proto';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { BackpackManager } from '../BackpackManager';
import { GameUtil } from '../GameUtil';
import { GlobalDataInfo } from '../records/GlobalDataInfo';
import { PopLayerManger } from '../views/PopLayerManger';
import { ViewConstantVals } from '../views/ViewConstantVals';

/**
 * The 5 locks are the baseline for the counts below: 5 + 2 = 7 after an award and 5 - 1 = 4 after
 * a cost.
 */
async function loggedIn() {
  const game = await startGame();
  await game.login();
  GameUtil.sendQueryTicketMall();
  // Lets the login and the mall query settle before the queue is emptied, so that the first entry
  // found later is the test's own.
  await game.quiet();
  GameUtil.globalDataInfo.popViewList = [];
  BackpackManager.setUserItemInfo(PropId.LOCK, 5);
  return { game, popView: vi.spyOn(PopLayerManger, 'popView').mockResolvedValue(undefined) };
}

// Without this the spy would outlive its test, and its calls would be counted in the next one.
afterEach(() => void vi.restoreAllMocks());

describe('awards', () => {
  test('props are credited at once, the score is asked for, and both wait for their turn in one pop-up', async () => {
    const { game, popView } = await loggedIn();
    GameUtil.showAward([
      { id: -1, count: 500 },
      { id: PropId.LOCK, count: 2 },
    ]);
    await game.quiet();
    expect(BackpackManager.getUserItemCount(PropId.LOCK)).toBe(7);
    // The award with id -1 is the score. It leads to a query to the server, while the locks are
    // added on this side.
    expect(game.sent(CmdCode.QUERY_USER_SCORE)).toHaveLength(1);
    expect(popView).not.toHaveBeenCalled();

    // Runs the queued entry by hand, as its turn would. Both awards must be in the one pop-up,
    // with `count` renamed to `cnt`.
    GameUtil.globalDataInfo.popViewList[0].call();
    const items = [
      { id: -1, cnt: 500 },
      { id: PropId.LOCK, cnt: 2 },
    ];
    expect(popView).toHaveBeenCalledWith(ViewConstantVals.OPENAWARDLAYER, {
      items,
      use: '0',
      bLock: true,
      bOpenUse: true,
    });
  });

  test('a cost, or an empty reply, shows nothing', async () => {
    const { popView } = await loggedIn();
    GameUtil.showAward([{ id: PropId.LOCK, count: -1 }], true);
    GameUtil.onShowAwardLayer(null, { score: 0, toolsChange: [] });
    expect(BackpackManager.getUserItemCount(PropId.LOCK)).toBe(4);
    expect(popView).not.toHaveBeenCalled();
  });

  test('shows nothing of which there is none, and goes on at once when that is all', async () => {
    const { popView } = await loggedIn();
    // The id is a text here, as opposed to the numeric ids above. The zero count is what drops the
    // item.
    const [none, lock] = [
      { id: '-427', cnt: 0 },
      { id: PropId.LOCK, cnt: 1 },
    ];
    const overCallBack = vi.fn();
    GameUtil.onShowAwardLayer([lock, none], null, true, true, { overCallBack });
    expect(popView.mock.calls).toMatchObject([[ViewConstantVals.OPENAWARDLAYER, { items: [lock] }]]);
    expect(overCallBack).not.toHaveBeenCalled();

    // Locks the queue as a caller waiting for the pop-up would. With nothing to show, no pop-up
    // will ever close, so the call itself has to run the callback and release the lock. The single
    // `popView` call counted below is from the first half.
    GameUtil.setPopViewListLock();
    GameUtil.onShowAwardLayer([none], null, true, true, { overCallBack });
    expect([popView.mock.calls.length, overCallBack.mock.calls.length]).toEqual([1, 1]);
    expect(GameUtil.getPopViewListUnlock()).toBe(true);
  });
});

describe('purchases', () => {
  // The columns are the product, the direct payments and the confirmation pop-ups. Only the SC_60
  // row asks first; an unknown product is paid for directly.
  test.each([
    ['SC_60', 0, 1],
    ['ticket_60', 1, 0],
    ['unlisted', 1, 0],
  ])('%s: %i payments, %i confirmations', async (cid, payments, confirmations) => {
    const { popView } = await loggedIn();
    const pay = vi.fn();
    GameUtil.buyShop(pay, { cid });
    expect([pay.mock.calls.length, popView.mock.calls.length]).toEqual([payments, confirmations]);
  });

  test('a custom purchase remembers how to go on after buying coupons', async () => {
    const { popView } = await loggedIn();
    const okCallBack = () => {};
    GameUtil.buyTicketPackageCustomSendMsg('SC_60', 'icon', { okCallBack });
    expect(GameUtil.globalDataInfo.giftBuySpecialTempInfo).toMatchObject({ price: 6, count: 60, call: okCallBack });
    expect(popView.mock.calls[0][1]).toMatchObject({ cid: 'SC_60', giftCount: 60, specialOperation: true });
  });
});

test('a late unlock opens its own session’s queue and no other', async () => {
  const game = await startGame();
  const old = GameUtil.globalDataInfo;
  GameUtil.setPopViewAdListLock();
  GameUtil.setPopViewAdListDelayUnLock();
  // Swaps the session's state while the old unlock is still pending, then locks the new queue. A
  // delayed unlock that looked up the current state when it fired, instead of keeping the object
  // it was called for, would open the wrong queue.
  GameUtil.globalDataInfo = new GlobalDataInfo();
  GameUtil.setPopViewAdListLock();
  await game.step(300);
  expect([old._popViewAdListLock, GameUtil.getPopViewAdListUnlock()]).toEqual([false, false]);
});
