/*
 * Plays the event through its real buttons and checks both what is shown and what the player's
 * wallet holds. Each test enters through `openTab`, which starts the same scenario, and clears
 * award windows with `closeAwards`. Steps depend on those before them, since purchases and claims
 * change the state that later lines expect.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { voucherFor } from '@game/common/data/gear';
import { wingIdOf } from '@game/common/data/wings';
import { props } from '@game/common/props/activity336';
import { buildProto, CmdCode } from '@game/common/proto';
import { Button, type Node } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { YouMingCollect } from './YouMingCollect';
import { YouMingExchangeNode } from './YouMingExchangeNode';
import { YouMingGift } from './YouMingGift';
import { YouMingLottery } from './YouMingLottery';
import { YouMingMain } from './YouMingMain';

async function openTab(tab: string): Promise<Game> {
  const game = await startInHall({ scenario: '336' });
  await game.tap('立即参与');
  await game.until(tab);
  await game.tap(tab);
  await game.quiet();
  return game;
}

/**
 * Time is stepped before the close, to let the award window open, and after it, to let the page
 * settle.
 */
async function closeAwards(game: Game): Promise<void> {
  await game.step(1500);
  PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
  await game.step(1000);
}

it('runs the light to the first prize, and then pays every draw', async () => {
  const game = await openTab('幽冥探宝');
  const page = game.get(YouMingLottery);
  const [light] = page.p_ligthNode;
  await game.tap('全部探宝');
  await game.until(() => light.active);
  // While the light runs the mask is up and the award window is not yet there.
  expect([game.get(YouMingMain).maskNode?.active, game.find('恭喜获得')]).toEqual([true, undefined]);
  await game.until(() => !light.active);
  // No flame is left, so drawing all has spent the whole stock.
  expect(game.player.wallet.count(props.FLAME.id)).toBe(0);
  await closeAwards(game);
  expect(page.p_progress.progress).toBe(0.5);
  await expectSettled(game);
});

it('fills the book from boxes, and pays each card and the full book once', async () => {
  const game = await openTab('怪物图鉴');
  const page = game.get(YouMingCollect);
  await game.tap('开启1个');
  expect(game.player.wallet.count(props.KEY.id)).toBe(39);
  await closeAwards(game);

  await game.cue('find every monster card');
  // Leaving the tab and coming back brings in the book as the cue has changed it.
  await game.tap('幽冥任务');
  await game.tap('怪物图鉴');
  await game.quiet();
  for (const half of ['怪物·上', '怪物·下']) {
    await game.tap(half);
    for (const card of page.p_list!.node.getComponentsInChildren(Button)) {
      await game.tap(card.node);
      await closeAwards(game);
    }
    // After the first half is claimed the second still has its dot; after the second half both are
    // off.
    expect(page.halves.p_redAry.map(dot => dot.active)).toEqual([false, half === '怪物·上']);
  }
  expect(page.p_currentLb.string).toBe('16/16');

  // The first touch claims the end award; the second finds it claimed and must not send another
  // claim.
  for (let touch = 0; touch < 2; touch++) {
    await game.tap('casket');
    await closeAwards(game);
  }
  const claims = game.sent(CmdCode.YOU_MING_AWARD, buildProto.YouMingAwardReq);
  expect(claims.filter(({ awardType }) => awardType === 2)).toHaveLength(1);
  // Sixteen cards and one end award make 17 claims.
  expect(claims).toHaveLength(17);
  await expectSettled(game);
});

it('opens as many of ten boxes as there are keys', async () => {
  const game = await openTab('怪物图鉴');
  const { wallet } = game.player;
  // Too few keys remain for ten boxes, so the turn must spend what is left rather than be refused.
  wallet.take({ id: props.KEY.id, count: 33 });
  await game.tap('开启10个');
  await game.until('openAwardLayer');
  expect(wallet.count(props.KEY.id)).toBe(0);
  await closeAwards(game);
  await expectSettled(game);
});

it('trades feathers for a wing that can be worn', async () => {
  const game = await openTab('幽翼兑换');
  await game.tap('前往兑换');
  const { p_list } = await game.until(() => game.get(YouMingExchangeNode));
  // Looked up anew for each touch, as the rows may be redrawn after a trade.
  const firstOffer = () => p_list.node.getComponentsInChildren(Button)[0].node;
  await game.tap(firstOffer());
  await closeAwards(game);
  expect(game.texts()).toContain('20/40');
  // With 20 feathers held and 40 needed this second trade is refused: the feathers stay at 20,
  // there is still one wing voucher, and one server error has come.
  await game.tap(firstOffer());
  await closeAwards(game);
  const { wallet } = game.player;
  expect([wallet.count(props.FEATHER.id), wallet.count(voucherFor(wingIdOf(5), 7).id)]).toEqual([20, 1]);
  expect(game.received(CmdCode.SERVER_ERROR)).toHaveLength(1);
});

it('sells the packs round by round', async () => {
  const game = await openTab('圣耀补给');
  const page = game.get(YouMingGift);
  const shown = () => [page.p_round.string, page.p_leftBtn.active, page.p_rightBtn.active];
  const buy = async (button: Node) => {
    await game.tap(button);
    await game.tap('pay');
    await closeAwards(game);
  };
  // This purchase names a pack directly instead of using a button on the page, and the server
  // refuses it.
  GameUtil.buyTicketPackage(33603, '');
  await game.tap('pay');
  await game.until(() => game.received(CmdCode.SERVER_ERROR).length > 0);
  await game.tap('确定');
  await buy(page.p_leftBtn);
  // Buying the left pack hides its button, but the round stays at 1 until the right one is bought
  // too.
  expect(shown()).toEqual(['1/5', false, true]);
  await buy(page.p_rightBtn);
  // With both bought, round 2 begins and both buttons are back.
  expect(shown()).toEqual(['2/5', true, true]);
  await expectSettled(game);
});
