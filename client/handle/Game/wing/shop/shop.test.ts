/*
 * Plays the shop from the outside against a simulated server: taps, then checks of texts, wallet,
 * requests sent and what the seats show. The helpers open the shop on a tab, scroll a card into
 * view and carry a purchase through to the end of its award view. Changes made straight in the
 * game's world don't reach the client by themselves, so tests turn to another tab and back, or ask
 * again, before they look. Several tests lose a reply or a request on purpose, to see that the
 * shop catches up.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { addComma } from '@game/client/util/math/amounts';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { voucherFor } from '@game/common/data/gear';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/gear';
import { props as nobleProps } from '@game/common/props/nobles';
import { buildProto, CmdCode } from '@game/common/proto';
import { List } from '@game/engine';
import { grant, owns, setStar, starOf } from '@game/server/families/wardrobe';
import { type Game, startGame, type StartOptions } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { NewMall } from '@game/client/handle/layerScript/mall/NewMall';
import { CannonLayer } from '../../cannon/CannonLayer';
import { VipExItem } from '../noble/VipExItem';
import { CannonUpLevel } from '../stars/CannonUpLevel';
import { WingCannonConfig } from '../stars/WingCannonConfig';
import { cannonWingCommonFunc } from './cannonWingCommonFunc';
import { GearItem } from './GearItem';
import { WingExchangeView } from './WingExchangeView';
import { WingMainView } from './WingMainView';

/**
 * The pause leaves time for a reply or a new view, so that the next line finds the result of the
 * tap.
 */
async function press(game: Game, target: Parameters<Game['tap']>[0]): Promise<void> {
  await game.tap(target);
  await game.step(1100);
}

/**
 * `tab` is the data that `WingMainView.onLoad` reads: a position among the tabs, or -1 and -2 for
 * the nobles' pages.
 */
async function openShop(game: Game, tab = 0): Promise<void> {
  await game.open(ViewConstantVals.CANNONSELECT, tab);
  await game.step(600);
}

async function shopOf(scenario: StartOptions['scenario'], tab = 0): Promise<Game> {
  const game = await startGame({ scenario });
  await game.login();
  await openShop(game, tab);
  return game;
}

/** Scrolls the cannon list, or the list with that tag, to a card. */
async function cardOf(game: Game, id: string, tag = 1) {
  // An advanced form has no row of its own, so PT31 is looked for at the row of PT30. The index
  // must come from the same filter and order as the list on screen, with the box unticked.
  const index = cannonWingCommonFunc.showUseProp(false, tag).findIndex(it => [it.id, it.advanceId].includes(id));
  const list = game.get('list').component(List);
  list.scrollTo(index, 0);
  // The list needs a moment after the jump before the row can be found among its children.
  await game.step(200);
  // A row may show either form, so the card is matched by the id that it shows now, not by its
  // place.
  const card = list.node.getComponentsInChildren(GearItem).find(it => it.pId === id && it.node.activeInHierarchy);
  if (!card) throw new Error(`No card shows ${id}`);
  return card.node;
}

async function confirmPurchase(game: Game): Promise<void> {
  await game.tap('确定');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
  // The award view has to close as well, since the shop asks for its page again only through that
  // view's callback.
  await game.until(() => !PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
  await game.step(600);
}

describe('the cannon tab', () => {
  it('sells a cannon for a day, which both seats show until it runs out', async () => {
    const { game, rival, chairId } = await startRoom({ rivalChair: 0 });
    // A function, because the skin has to be read afresh after the purchase and after the expiry.
    const skinOnSeat = () => game.get(CannonLayer).m_pBottomCannon?.nCannonType;
    await press(game, 'skinsHint');
    await press(game, await cardOf(game, 'PT13'));
    await press(game, 'actions/btn_buy');
    expect(game.texts()).toContain('是否花费30点券购买招福灵猫(1天)');
    await confirmPurchase(game);
    expect(game.texts(await cardOf(game, 'PT13'))).toEqual(expect.arrayContaining(['使用中', '00天23时59分后到期']));
    // Skin 13 belongs to PT13, and 70 tickets are left once the 30 from the dialog are paid.
    expect([skinOnSeat(), game.player.wallet.count(PropId.TICKET), chairId]).toEqual([13, 70, 1]);
    expect(rival.take(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp).skinId).toBe(
      'PT13',
    );

    await press(game, 'close');
    await game.cue('go on a day');
    await press(game, { x: 568, y: 400 });
    // The day that was bought is over, so the seat is back at cannon 1.
    expect(skinOnSeat()).toBe(1);
    // The purchase had done a task of yesterday’s.
    await game.step(3000);
    await expectSettled(game);
  });

  it('keeps the chosen cannon in sight when the page is asked for again', async () => {
    const game = await startGame({ scenario: 'quiet' });
    await game.login();
    grant(game.world, game.player, 'PT13', 7);
    await openShop(game);
    await press(game, await cardOf(game, 'PT30'));
    noteGain();
    await game.step(4000);
    // This action belongs to PT30, so finding it shows that the selection has outlived the
    // renewal.
    expect(game.texts('actions')).toContain('获取进阶');
  });

  it.each([1, 0])('sells coupons to a player who lacks them, also where they buy few things (%i)', async isUsual => {
    const game = await shopOf({ config: { feature_isShowGiftTicket: isUsual } });
    const button = (await cardOf(game, 'PT13')).get('state');
    expect(game.texts(button)).toEqual(['900', '/永久']);
    await press(game, button);
    expect(game.texts()).toContain('是否花费900点券购买招福灵猫(永久)');
    await press(game, '确定');
    expect(game.texts(game.get(NewMall).node)).toContain('60点券');
    // Confirming led to the mall for lack of tickets, so no voucher may have been handed out.
    expect(game.player.wallet.count(voucherFor('PT13').id)).toBe(0);
  });

  it('gives a base form’s row to its advanced form while that is worn', async () => {
    const game = await shopOf('quiet');
    await press(game, await cardOf(game, 'PT30'));
    await press(game, '获取进阶');
    await press(game, '确定');
    expect(game.texts('actions')).toEqual(['50', '/1天', '获取进阶']);

    for (const id of ['PT30', 'PT31']) grant(game.world, game.player, id);
    // The grants happen on the server's side. Leaving the tab and coming back sends a new page
    // query, which brings them to the shop.
    for (const tab of ['tab1', 'tab0']) await press(game, tab);
    await press(game, await cardOf(game, 'PT30'));
    await press(game, '使用进阶形态');
    // The same row now goes by the id of the advanced form, and two lines further on by that of
    // the base again.
    expect(game.texts(await cardOf(game, 'PT31'))).toContain('使用中');
    await press(game, '使用普通形态');
    expect(game.texts(await cardOf(game, 'PT30'))).toContain('使用中');
  });

  it.each([
    ['tab1', 'wingPage'],
    ['贵族兑换', 'noblePage'],
  ])('brings no player back who has put a cannon on and gone on to %s', async (next, page) => {
    const game = await shopOf('nobleGear');
    const card = await cardOf(game, 'PT03');
    // The reply takes at least 1000, so it arrives after the player has moved on at 500.
    // `askAgain` must then repeat the query of the new page, not that of the cannons.
    game.network.latencyMs = 1000;
    await game.tap(card.get('state'));
    await game.step(500);
    await game.tap(next);
    await game.step(8000);
    expect([game.player.record.cannonSkin, Boolean(game.find(page)), game.find('cannonPage')]).toEqual([
      'PT03',
      true,
      undefined,
    ]);
  });

  it('lists only what is owned while the box is ticked, on whichever tab that happens', async () => {
    const game = await shopOf('quiet');
    const count = () => game.get('list').component(List).numItems;
    await press(game, 'showOwned');
    expect(count()).toBe(3);
    // An advanced form has no row of its own.
    grant(game.world, game.player, 'PT31');
    for (const tab of ['tab1', 'tab0']) await press(game, tab);
    // One more than before: owning PT31 lists the row of its base PT30, although PT30 itself isn't
    // owned.
    expect(count()).toBe(4);
    await press(game, 'tab1');
    // No wing is owned, so the list is empty and there is nothing to show details of.
    expect([count(), game.find('details')]).toEqual([0, undefined]);
    for (const target of ['showOwned', 'tab0']) await press(game, target);
    // The box was unticked on the wing tab, and the cannon tab follows because the flag is shared.
    // All 49 rows are back.
    expect(count()).toBe(49);
  });
});

describe('the wing tabs', () => {
  it('sell a wing by days, which the seat wears at once and can take off', async () => {
    const { game, rival, chairId } = await startRoom({ scenario: 'gearShop', rivalChair: 0 });
    await openShop(game, 1);
    const card = await cardOf(game, 'CB33', 2);
    // The row shows the price for good, while the details below list all three terms.
    expect(game.texts(card)).toEqual(['1200', '/永久']);
    await press(game, card);
    expect(game.texts('details/buy')).toEqual(['7天', '120', '30天', '360', '永久', '1200']);
    // Offers count from 0, so this is the second: 30 days for 360.
    await press(game, 'offer1');
    await confirmPurchase(game);
    // The node is named by the number alone, so CB33 becomes 33.
    expect(game.get(CannonLayer).getWingNode(chairId)?.name).toBe('33');
    expect(rival.take(CmdCode.CANNON_WING_CHANGE, buildProto.OtherUseCannonSkinResp).skinId).toBe('CB33');
    await press(game, 'details/cancelUse');
    expect(game.get(CannonLayer).getWingNode(chairId)).toBeNull();
    await press(game, 'close');
    await expectSettled(game);
  });

  it('exchange plumes for a wing, which is then owned on both, and say when plumes are short', async () => {
    const game = await shopOf('gearShop', 1);
    // The first round starts on the wing tab and its button leads to the exchange tab, where the
    // second round finds its card.
    for (const [wing, tag] of [
      ['CB08', 2],
      ['CB063', 3],
    ] as const) {
      await press(game, (await cardOf(game, wing, tag)).get('exchange'));
      // The entry that ends up selected is one of the exchange, so the wing is told by
      // `originalId`: 'CB063' cut to four characters is 'CB06'.
      expect(game.get(WingExchangeView).buttons.entry?.originalId).toBe(wing.slice(0, 4));
    }
    await press(game, 'offer2');
    await confirmPurchase(game);
    // The request names the wing, not the exchange entry, and the term "0" stands for good.
    expect(game.sent(CmdCode.CANNON_WING_EXCHANGE, buildProto.CannonWingExchangeReq)).toEqual([
      { id: 'CB06', days: '0' },
    ]);
    // The row offers to take the wing off, so the purchase has also put it on.
    expect(game.texts(await cardOf(game, 'CB063', 3))).toEqual(['卸下']);
    expect(game.texts('wingTicket')).toEqual(['300']);

    // Takes the remaining 300 plumes away behind the shop's back, so that the next purchase must
    // fail.
    game.player.wallet.take({ id: props.PLUME.id, count: 300 });
    await press(game, await cardOf(game, 'CB083', 3));
    await press(game, 'offer0');
    await press(game, '确定');
    expect(game.texts()).toContain('幻羽不足');
    await press(game, '确定');
    await press(game, 'tab1');
    expect(game.texts(await cardOf(game, 'CB06', 2))).toEqual(['卸下']);
  });

  it('lead from the hall to the event that gives a wing', async () => {
    // The event has to be running; otherwise the jump would end in a tip and not in its view.
    const game = await startInHall({ scenario: { activities: [440] } });
    await openShop(game, 1);
    await press(game, (await cardOf(game, 'CB25', 2)).get('get'));
    expect(PopLayerManger.getPopView(ViewConstantVals.ACTIVITY_440)).toBeTruthy();
  });

  it('are free again after a purchase that is never answered', async () => {
    const game = await shopOf('gearShop', 1);
    // Here the purchase itself is lost, as the missing voucher and wing show at the end. With
    // 'mute', used in the next test, it takes place and only the reply is lost.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.CANNON_WING_EXCHANGE });
    for (const target of ['offer0', '确定']) await press(game, target);
    // Long enough for the request to be given up, after which the shop must accept taps and close
    // again.
    await game.step(12_000);
    await press(game, 'close');
    await expectSettled(game);
    expect([game.player.wallet.count(voucherFor('CB01', 7).id), owns(game.world, game.player, 'CB01')]).toEqual([
      0,
      false,
    ]);
  });
});

it('keeps a purchase whose reply was lost in the backpack, and a worn wing over a cut', async () => {
  const game = await shopOf('gearShop', 1);
  const voucher = voucherFor('CB01', 7).id;
  game.world.faults.add({ kind: 'mute', command: CmdCode.CANNON_WING_EXCHANGE });
  for (const target of ['offer0', '确定']) await press(game, target);
  await game.step(12_000);
  // The voucher was paid for but not used, because the award view that would use it opens only on
  // a reply.
  expect(game.player.wallet.count(voucher)).toBe(1);
  // The head can know the new amount only because the shop asked for its page after the silence.
  expect(game.get(WingMainView).p_ticket.string).toBe(addComma(game.player.wallet.count(PropId.TICKET)));

  await press(game, 'offer1');
  await confirmPurchase(game);
  game.cut();
  await game.step(12_000);
  for (const tab of ['tab0', 'tab1']) await press(game, tab);
  // Just under 30 days are left, which is the term of offer1 alone: the unused voucher for 7 days
  // has added nothing.
  expect(game.texts(await cardOf(game, 'CB01', 2))).toEqual(expect.arrayContaining(['卸下', '29天23时59分后到期']));
  await expectSettled(game);
});

describe('the star tab', () => {
  it('shows the star that was gained although the reply was lost', async () => {
    const game = await shopOf('cannonStars', 4);
    await game.cue('let the next star succeed');
    // The star is gained on the server, but the client isn't told and has to find out by asking.
    game.world.faults.add({ kind: 'mute', command: CmdCode.CANNON_WING_UPGRADE });
    await game.tap('upLvBtn');
    await game.step(12_000);
    expect(game.texts()).toContain('当前等级: 3级');
    await expectSettled(game);
  });

  it('keeps the rare materials after a failure, and a third star changes the seat’s cannon', async () => {
    const { game, chairId } = await startRoom({ scenario: 'cannonStars' });
    // Reads the cells at each call, as they change with every try. A pair such as 570/30 is what
    // is held over what is needed.
    const materials = () =>
      game
        .get(CannonUpLevel)
        .needMater.children.flatMap(cell => game.texts(cell))
        .join(' ');
    await openShop(game);
    await press(game, 'upgrade');
    await game.cue('let the next star fail');
    await press(game, 'upLvBtn');
    await press(game, 'upLvBtn');
    expect(materials()).toBe('570/30 40/5 200/20');

    await game.cue('let the next star succeed');
    await press(game, 'upLvBtn');
    expect(game.texts()).toContain('当前等级: 3级');
    // The third star is where the cannon on the seat moves on to stage 2.
    expect(game.get(CannonLayer).getCannonStageForChairId(chairId)).toBe(2);
    await game.tap('close');
    await expectSettled(game);
  });

  it('asks for materials, sells them in packs, and rests at the last star', async () => {
    const game = await startGame({ scenario: { tickets: 1000 } });
    await game.login();
    await openShop(game, 4);
    await press(game, 'upLvBtn');
    expect(game.texts()).toContain('材料不足');
    // The shortage is noticed on the client, so no request may go out.
    expect(game.sent(CmdCode.CANNON_WING_UPGRADE)).toEqual([]);
    for (const target of ['确定', 'gift', 'gift0/buyBtn', 'pay']) await press(game, target);
    expect(game.texts('gift0/remainTimes')).toEqual(['4']);
    PopLayerManger.closeView(WingCannonConfig.view.GIFT_VIEW);
    await game.step(1100);
    // The pack has arrived: 30 are held where 10 are needed.
    expect(game.texts('material0')).toEqual(['30/10']);

    const page = game.get(CannonUpLevel);
    // The text shows 30% in all with 29% of it from the bonus, so the chance without it is 1%.
    game.world.hooks.on('starChance', odds => (odds.addup += 0.29));
    for (const [star, text] of [
      [4, '当前成功概率:30%(神器加成+29%)'],
      [5, '已满级'],
    ] as const) {
      setStar(game.player, 'PT03', star);
      // `setStar` changes only the server's side, so the page has to ask before it can show the
      // star.
      page.requestCannonInfo();
      await game.quiet();
      // The button is live at star 4 and dead at star 5, where `5 < 5` is false.
      expect([page.successPro.string, page.upLvBtn.interactable]).toEqual([text, starOf(game.player, 'PT03') < 5]);
    }
  });
});

describe('the nobles’ exchange', () => {
  it('lowers the day’s count and the header, and catches up after a lost reply', async () => {
    // -2 opens the second of the nobles' pages, the one with wings.
    const game = await shopOf('nobleGear', -2);
    // The rows are looked up anew each time, so the texts are those of the current page.
    const offer = (index: number) => game.get('vipList').getComponentsInChildren(VipExItem)[index].node;
    const [wing, plumes] = [0, 1];
    expect(game.texts(offer(wing))).toEqual(['圣羽之翼(7天)x1', '今日剩余:1次', '60']);
    await game.tap(offer(plumes).get('buyBtn'));
    await game.step(8000);
    expect([game.texts(offer(plumes))[1], game.texts('wingTicket')]).toEqual(['今日剩余:2次', ['1980']]);

    game.world.faults.add({ kind: 'swallow', command: CmdCode.CANNON_WING_MALL_EXCHANGE });
    await game.tap(offer(wing).get('buyBtn'));
    // Stands in for the cost of the lost exchange: 1980 less 60 is 1920. No reply tells the
    // client, so the head can show that number only after asking again.
    game.player.wallet.take({ id: nobleProps.NOBLE_SCORE.id, count: 60 });
    await game.step(12_000);
    expect(game.texts('wingTicket')).toEqual(['1920']);
    await press(game, 'close');
    await expectSettled(game);
  });
});

it('builds a cannon in the last tab, to which its card leads, and the seat then fires it', async () => {
  const { game, chairId } = await startRoom({ scenario: 'customCannon' });
  await openShop(game);
  const card = await cardOf(game, 'PT43');
  await game.tap(card);
  // The card's button leads to the last tab, where the parts are chosen before the build.
  await press(game, '活动组装');
  for (const part of ['幸运麋鹿', '圣诞雪松', 'build']) await press(game, part);
  expect(game.texts()).toContain('组装成功!');
  expect(game.texts('skillDesc')).not.toEqual(['无']);
  // The seat's own record must carry the parts, since a cannon that was built isn't described by
  // its id alone.
  expect(GameUtil.globalDataInfo.siteDownRespInfo.get(chairId)?.customSkins).toEqual(['2', '4', '8', '10']);
});
