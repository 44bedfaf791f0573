/*
 * Plays the noble features through the running client against a simulated server world: the centre
 * and its purchases, the privilege texts, the banners, the locked seat and the red point. A test
 * starts in the hall or in a room, presses nodes by their paths and waits for the texts or nodes
 * that should follow. Where the server's side matters, the test reaches into game.world to add
 * faults, move the clock or count catches. Several end with expectSettled after their last press.
 */
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { tellLoginServer } from '@game/client/util/gameutil/send';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { NobleOpt } from '@game/common/data/nobles';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { describe, expect, it } from 'vitest';
import { props } from '@game/common/props/nobles';
import { medals } from '@game/server/families/nobleRanks';
import { startInHall } from '@game/tests/harness/startInHall';
import { startRoom } from '@game/tests/harness/room';
import { HonourNobleConfig } from './HonourNobleConfig';
import { HonourNobleUtil } from './HonourNobleData';
import { NobleNotifyManager } from './NobleNotifyManager';
import { ScoreEx } from './ScoreEx';

/**
 * Returns once the weekly welfare caption stands and the game has run a little further, so that
 * the presses of a test meet an opened view.
 */
async function openCentre(scenario: string) {
  const game = await startInHall({ scenario });
  await game.tap('noble');
  await game.until('每周福利');
  await game.step(600);
  return game;
}

describe('the noble centre', () => {
  // No press opens the rank cards here: the welfare page pops them up by itself when it has cards
  // to offer. After the purchase three things must agree: the text for the next rank, the gift
  // button, and the card view, which has to be gone.
  it('offers a civilian the rank cards, and makes a knight of him who buys one', async () => {
    const game = await openCentre('civilian');
    const canTakeGift = () => game.get('superBtn').component(Button).interactable;
    expect(canTakeGift()).toBe(false);
    await game.tap('knight/buyBtnPlus');
    await game.tap('pay');
    await closeAwards(game);
    await game.until('再获得400荣耀勋章可升级子爵');
    await game.until(canTakeGift);
    expect(PopLayerManger.getPopView(HonourNobleConfig.SubView.CARD)).toBeFalsy();
    await expectSettled(game);
  });

  // A row holds the tabs to press, the buttons to press and the text expected afterwards. Spaces
  // separate steps: "tab2 packs" presses tab2 and then packs, and "pack0/price pay" presses the
  // price and then pay.
  it.each([
    ['tab0', 'getBtn', '已领取'],
    ['tab0', 'doubleCard/state/btn', '已领取'],
    ['tab1', 'free/price', '今日剩余0次'],
    ['tab1', 'pack0/price pay', '今日剩余2次'],
    ['tab2', 'buyBtnPlus', '今日剩余4次'],
    ['tab2 packs', 'offer2/price', '今日剩余0次'],
  ])('pays on %s for %s, and then says %s', async (way, presses, after) => {
    const game = await openCentre('noble');
    for (const tab of way.split(' ')) await game.tap(tab).then(() => game.step(300));
    // Without this check, a text that had stood there from the start would pass for the result of
    // the purchase.
    expect(game.texts()).not.toContain(after);
    for (const button of presses.split(' ')) await game.tap(button);
    await closeAwards(game);
    expect(game.texts()).toContain(after);
    await expectSettled(game);
  });

  // With the score of this scenario exactly one button may be dead, the one that costs 150.
  it('lets points buy only what they cover', async () => {
    const game = await openCentre('noble');
    await game.tap('tab3');
    await game.step(300);
    const buttons = game.get(ScoreEx).node.getComponentsInChildren(BuyBtnPlus);
    expect(buttons.filter(button => !button.BtnComponet.interactable).map(button => button.title.string)).toEqual([
      '150',
    ]);
  });

  // Both pushes carry the count 7, so only the item's id can decide whether the cell changes from
  // 7500.
  it('keeps the medal cell when another prop is counted', async () => {
    const game = await openCentre('noble');
    await game.push(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountRes, { itemId: PropId.LOCK, count: 7 });
    expect(game.texts(game.get('myInfo/score'))).toEqual(['7500']);
    await game.push(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountRes, {
      itemId: props.HONOUR_MEDAL.id,
      count: 7,
    });
    expect(game.texts(game.get('myInfo/score'))).toEqual(['7']);
  });

  // A refused claim gets a refusal, a swallowed one no answer at all. In both cases the client
  // must end up showing what the server holds.
  it.each(['refuse', 'swallow'] as const)(
    'agrees with the server after a claim that meets the fault "%s"',
    async kind => {
      const game = await openCentre('noble');
      // With times at 1 the fault meets only the first claim, and later requests go through.
      game.world.faults.add({ kind, command: CmdCode.NOBLE_OPT, times: 1 });
      await game.tap('getBtn');
      await game.step(11_000);
      // The dialogue need not appear for both faults, so it is confirmed only where it is found.
      if (game.find('确定')) await game.tap('确定');
      await expectSettled(game);
    },
  );
});

// The meaning of the parameter depends on the type: "0" reads as none for type 7 but as a number
// of cards for type 8, and -1 stands for no limit. Type 4 adds no suffix although it has
// parameters.
it.each([
  [2, '20', '(+20%)'],
  [4, '100,5', ''],
  [6, '2', '(全服)'],
  [6, '3', '(无)'],
  [7, '-1', '(不限次数)'],
  [7, '0', '(无)'],
  [8, '0', '(0张)'],
])('words the privilege %i with "%s" as "%s"', (type, params, suffix) => {
  expect(HonourNobleUtil.getDescBytype(type, params)).toBe(suffix);
});

// Both notices arrive before the first banner is seen, so the second has to wait its turn, and
// neither name may stand beside the other.
it('shows the banners one after the other', async () => {
  const game = await startInHall();
  await game.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { type: 1, nobleLv: 5, nickname: '甲' });
  await game.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { type: 2, nobleLv: 7, nickname: '乙' });
  await game.until('甲');
  expect(game.texts()).not.toContain('乙');
  await game.until('乙', 5000);
  expect(game.texts()).not.toContain('甲');
  await game.step(3200);
  // By now the second banner has ended too, and the manager must report that nothing is showing.
  expect(NobleNotifyManager.ShowNotifyState).toBe(false);
  // One that came while another failed to load.
  NobleNotifyManager.addMessage({ notify: buildProto.NobleNoticeRes.create({ nickname: '丙' }), com: LoginManger });
  // The notice before this one was put into the queue directly. The push must bring out both, the
  // waiting one first.
  await game.push(CmdCode.NOBLE_NOTICE, buildProto.NobleNoticeRes, { nickname: '丁' });
  await game.until('丙');
  await game.until('丁');
});

it('keeps robots and players from a locked seat, for one use', async () => {
  const { game, rival } = await startRoom({
    robots: true,
    scenario: { arrange: ({ wallet }) => wallet.give(medals(100)) },
  });
  await game.step(6000);
  await game.tap('toLock');
  await game.until('2/3');
  // Gives the robots ample time to sit down, before a real player tries the same room.
  await game.step(20_000);
  rival.register('rival').logIn('rival').enterRoom();
  expect(game.world.rooms.seatOf(game.player)?.opposite).toBeUndefined();
  expect(game.texts()).toContain('专享中');
});

// Two rounds with the line cut. In the first the lock still holds on return, so "locking" is
// expected. In the second the server has let the player leave and ten minutes have passed, so
// "toLock" must be offered again.
it('shows a noble who has been away for long that the seat is free again', async () => {
  const { game } = await startRoom({ scenario: { arrange: ({ wallet }) => wallet.give(medals(100)) } });
  await game.tap('toLock');
  await game.until('专享中');
  for (const state of ['locking', 'toLock']) {
    // The line stays down until isDown is cleared below, so the client can't return before the
    // server's state has been changed.
    game.cut({ stayDown: true });
    if (state === 'toLock') {
      game.world.rooms.leave(game.player);
      game.world.clock.leap(10 * 60_000);
    }
    await game.step(1000);
    game.network.isDown = false;
    await game.step(5000);
    await game.until(state);
  }
});

// The first press leads a civilian by way of the dialogue to the rank cards. The second, in the
// same room and without entering it again, must lock the seat.
it('lets a civilian lock the seat as soon as he has bought a rank', async () => {
  const { game } = await startRoom({ scenario: 'civilian' });
  await game.step(1000);
  await game.tap('toLock');
  await game.tap('确定');
  await game.tap(await game.until('knight/buyBtnPlus'));
  await game.tap('pay');
  await closeAwards(game);
  PopLayerManger.closeView(ViewConstantVals.HONOUR_NOBLE);
  await game.step(1500);
  await game.tap('toLock');
  await game.until('专享中');
});

it('lights the icon in a room as soon as a task of the day is done there', async () => {
  const game = await startInHall({ scenario: { arrange: ({ wallet }) => wallet.give(medals(100)) } });
  // Claims beforehand what could light the icon by itself, so that the red point can only come
  // from the task.
  for (const opt of [NobleOpt.WEEK, NobleOpt.SUPER_GIFT, NobleOpt.FREE_GIFT])
    tellLoginServer(CmdCode.NOBLE_OPT, buildProto.NobleOptReq, { opt });
  await game.quiet();
  await game.enterRoom();
  await game.tap('活动');
  await game.until('honurNoble');
  await game.step(500);
  expect(game.find('honurNoble/nobleRp')).toBeUndefined();
  // Fifty catches complete a task of the day on the server, and the client has to learn of it
  // without leaving the room.
  game.world.tally.add(game.player, 'catches', 50);
  await game.until('honurNoble/nobleRp', 5000);
});
