/*
 * Tests the shared page classes of the kit through small subclasses made here: a shop, a lottery,
 * a plain note, the hub that holds them as tabs, and a pass with its tips. Shop and lottery run
 * against the server's own exchange and draw rules, so what a tap costs really leaves the player's
 * wallet and comes back in the next reply. Hammers are the one currency, and a player starts with
 * 5, from which the expected numbers follow. The pass test starts its own game and registers its
 * views as prefabs instead.
 */
import { PrizeStrip } from '@game/assets/fish/activity/kit/parts/draw';
import { OfferCard, OfferList } from '@game/assets/fish/activity/kit/parts/exchange';
import { HUB_NODES, HubFrame, PageHead, Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { ONE_LINE_PASS_NODES, PassHead, PassTipsPanel, PassTrack } from '@game/assets/fish/activity/kit/parts/pass';
import { TextButton } from '@game/assets/theme';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { request } from '@game/client/util/Components/turn/request';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode, type CmGetAwardsResp, type CmTxz1Info } from '@game/common/proto';
import { assets, bind, bindAll, call, type Element, moduleSource, Node, Prefab, scenes } from '@game/engine';
import { mount } from '@game/engine/testing';
import { draw } from '@game/server/families/draw';
import { exchange } from '@game/server/families/exchange';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { ActivityBattlePassTips } from './ActivityBattlePassTips';
import { DrawPage } from './DrawPage';
import { ExchangePage } from './ExchangePage';
import { OneLinePassPage } from './OneLinePassPage';
import { totalsOf } from './PassPage';
import type { Offer } from './rows/OfferRow';

const look = 'fish/activity/440';
/**
 * Commands of existing events, renamed after the part they play here. Which event they come from
 * has no bearing on the tests.
 */
const {
  JQCZ_EXCHANGE_PAGE: SHOP,
  JQCZ_EXCHANGE: TRADE,
  JXBH_FORGE_PAGE: LOTTERY,
  JXBH_SIGN_AWARD: DRAW,
  JQCZ_MAIN_PAGE: MAIN,
} = CmdCode;
const hammers = (count: number) => ({ id: PropId.HAMMER, count });
/**
 * An offer's id is also its price: the first costs 2 hammers and the second 9, so a player with 5
 * can pay for the first only. The limit of 1 sells an offer out with one exchange.
 */
const OFFERS = [2, 9].map(id => ({ id, cost: hammers(id), awards: [score(100)], limit: 1 }));

/** Both pages get what is held as the reply's one award; the shop's `i1` tells whether its first offer is sold. */
const pageOf = (cmdCode: number) => ({ cmdCode, resp: buildProto.CmGetAwardsResp });
/**
 * The single number is an offer's id for a trade and the number of draws for the lottery.
 */
const ask = (cmd: number, param: number) =>
  request(cmd, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param });

/**
 * `rowsOf`, `heldOf` and `exchangeOf` translate between the reply and what `ExchangePage` works
 * with: offers with the number bought, the purse, and the request for one offer.
 */
class Shop extends ExchangePage<CmGetAwardsResp> {
  purse = bind(Node);
  protected page = pageOf(SHOP);
  protected override afterClose = [MAIN];
  /**
   * The reply has room for one count, so only the first offer gets it and the second always reads
   * as not bought.
   */
  protected rowsOf = ({ i1 }: CmGetAwardsResp) => OFFERS.map((offer, index) => ({ ...offer, bought: index ? 0 : i1 }));
  protected heldOf = ({ awards }: CmGetAwardsResp) => awards[0];
  protected exchangeOf = ({ id }: Offer) => ask(TRADE, id);
  protected limitText = ({ bought, limit }: Offer) => `${bought}/${limit}`;
}

class Lottery extends DrawPage<CmGetAwardsResp, CmGetAwardsResp> {
  protected page = pageOf(LOTTERY);
  protected rowsOf = () => [score(100)];
  /**
   * One draw costs 2 hammers, and `held` is what the last page reply said the player has.
   */
  protected costOf = ({ awards }: CmGetAwardsResp) => ({ ...hammers(2), held: awards[0].count });
  protected showCost = () => {};
  protected drawOf = (times: number) => ask(DRAW, times);
  /**
   * The show after a draw is made to last, so that a test can leave the tab while it is still
   * running.
   */
  protected override show = () => this.wait(3);
  drawTwice = () => this.draw(2);
}

class Note extends ActivitySubContentBaseComponent {
  setData = () => {};
}

class Hub extends ActivityBaseLayerComponent {
  /**
   * The keys are tab indexes and have to follow the order of the hub's prefabs. The first two tabs
   * wait for a message; the third is local and has none to ask for.
   */
  protected override msgMap = { 0: pageOf(SHOP), 1: pageOf(LOTTERY), 2: { cmdCode: LOCAL_PAGE } };
}

/**
 * With `isView` the shop stands alone and asks for its own data; without it, it is a tab, and the
 * hub does the asking.
 */
const ShopPage = ({ isView }: { isView?: boolean }) => (
  <node name="shop">
    {isView && <PopDataLayer />}
    <Shop p_list="list" purse="purse" />
    <PageHead look={look}>
      <Purse />
    </PageHead>
    <OfferList />
  </node>
);

const lottery = (
  <node name="lottery">
    <Lottery p_list="list" />
    <PrizeStrip />
    <TextButton text="抽两次" onClick={call(Lottery, 'drawTwice')} />
  </node>
);

/**
 * The prefabs, the tab titles and the keys of `msgMap` are matched by position, so a new tab needs
 * an entry in each at the same place.
 */
const hub = (
  <node name="testHub">
    <Hub
      {...HUB_NODES}
      subContentPrefabs={[
        <ShopPage />,
        lottery,
        <node name="note">
          <Note />
        </node>,
      ]}
    />
    <HubFrame look={look} tabs={['商店', '抽奖', '说明']} />
  </node>
);

async function start(view: Element) {
  const game = await startInHall({
    // Enough for two draws, or for the first offer, but not for the second offer at 9.
    player: ({ wallet }) => wallet.give(hammers(5)),
    server(kit) {
      const store = exchange(kit, { offers: OFFERS });
      // A pool with a single prize leaves nothing to chance.
      const wheel = draw(kit, { cost: hammers(2), pool: [{ ...score(100), weight: 1 }] });
      const messages = {
        request: buildProto.CmOneIntParamReq,
        reply: buildProto.CmGetAwardsResp,
        // The commands belong to events that the tests are not about.
        only: () => true,
      };
      // All three pages share one reply, computed at the time of asking: the hammers now in the
      // wallet, and how often the first offer was bought.
      for (const page of [SHOP, LOTTERY, MAIN])
        kit.onPlayer(page, messages, ({ player, reply }) =>
          reply({ awards: [hammers(player.wallet.count(PropId.HAMMER))], i1: store.rows(player)[0].bought }),
        );
      // `as const` keeps each pair a tuple, so that `act` is typed as a function and not as a mix
      // of number and function.
      for (const [command, act] of [
        [TRADE, store.trade],
        [DRAW, wheel.roll],
      ] as const)
        kit.onPlayer(command, messages, ({ player, request, reply }) => reply({ awards: act(player, request.param) }));
    },
  });
  const node = await mount(view, scenes.canvas!);
  await game.quiet();
  return { game, node };
}

it('a hub begins on its second tab, shows a local page unasked, and turns only to a page that it has asked for', async () => {
  const { game, node } = await start(hub);
  // Lists the pages that exist, with + for the visible one, so it also shows which tabs have not
  // been created yet.
  const shown = () => node.get('hub/pages').children.map(page => `${page.active ? '+' : '-'}${page.name}`);
  expect(shown()).toEqual(['+lottery']);
  await game.tap('说明');
  expect(shown()).toEqual(['-lottery', '+note']);
  // A reply that arrives without a request must not pull the player back to the lottery.
  await game.push(LOTTERY, buildProto.CmGetAwardsResp, { awards: [hammers(1)] });
  expect(shown()).toEqual(['-lottery', '+note']);
  // The same message after a request does turn the hub, and the note is kept, hidden.
  node.component(Hub).sendLoginMsg(LOTTERY);
  await game.quiet();
  expect(shown()).toEqual(['+lottery', '-note']);
});

it('a hidden tab neither follows a purchase nor comes back with the draw that was cut short', async () => {
  const { game } = await start(hub);
  await game.tap('商店');
  await game.until('0/1');
  await game.tap('抽奖');
  await game.tap('抽两次');
  // The requests settle here while the show of the draw is still waiting; the next tap cuts it
  // short.
  await game.quiet();
  await game.tap('说明');
  await game.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD);
  await game.step(500);
  // The shop was asked for once, when its tab was opened, and the purchase added nothing. The
  // lottery was asked for at the start and again on the return to its tab.
  expect([SHOP, LOTTERY].map(page => game.sent(page).length)).toEqual([1, 2]);
  // Two draws at 2 hammers leave 5 - 4 = 1: leaving the tab ends the show but not the payment.
  expect(game.player.wallet.count(PropId.HAMMER)).toBe(1);
  await expectSettled(game);
});

it('a page that is a view asks for itself, exchanges what can be paid, and tells the hub when it goes', async () => {
  const { game, node } = await start(<ShopPage isView />);
  // A function, because the rows may be filled anew after an exchange; the index follows the order
  // of the offers.
  const buttons = () => [...node.get('list').subtree()].filter(it => it.name === 'exchangeBtn');
  // The second offer costs 9 against 5 held, so the page answers with a notice and sends no trade.
  await game.tap(buttons()[1]);
  await game.until('锤子数量不足');
  await game.tap('确定');
  await game.step(500);
  await game.tap(buttons()[0]);
  await game.until('已兑换');
  // 5 - 2 = 3 hammers, and the one trade counted below belongs to this offer.
  expect(game.texts('purse')).toEqual(['3']);
  expect(game.sent(TRADE)).toHaveLength(1);
  node.destroy();
  await expectSettled(game);
  // This request comes from `afterClose`, so it is sent when the page goes and not before.
  expect(game.sent(MAIN)).toHaveLength(1);
});

class Counter extends Shop {
  cards = bindAll(Node);
  /**
   * Returning fixed nodes here makes the page fill them in order instead of the rows of a list.
   */
  protected override placesOfRows = () => this.cards;
}

it('a page without a list fills its fixed places, and hides those left over', async () => {
  const { game, node } = await start(
    <node>
      <PopDataLayer />
      <Counter cards={['a', 'b', 'c']} purse="purse" />
      <Purse />
      {['a', 'b', 'c'].map((name, index) => (
        <OfferCard name={name} at={[200 * index - 400, 0]} />
      ))}
    </node>,
  );
  // Two offers take the first two cards, and the third is hidden instead of standing empty.
  expect(['a', 'b', 'c'].map(name => node.get(name).active)).toEqual([true, true, false]);
  await game.tap('a/exchangeBtn');
  await game.until('a/already');
  await expectSettled(game);
});

const PASS = { name: 'TEST_PASS', path: 'test/pass' };
const TIPS = { name: 'TEST_PASS_TIPS', path: 'test/passTips' };

class Track extends OneLinePassPage<CmTxz1Info> {
  protected page = { cmdCode: CmdCode.SMSH_TOKEN_PAGE, resp: buildProto.CmTxz1Info };
  protected picture = '';
  protected override tipsView = TIPS;
  /**
   * The reply already has the shape the pass works with, so it is handed on unchanged.
   */
  protected passOf = (data: CmTxz1Info) => data;
  protected claimAll = () => request(CmdCode.SMSH_TOKEN_AWARD, buildProto.CmGetAwardsResp);
}

it('a pass with one paid line sells it through its tips, which close with the purchase', async () => {
  const tips = (
    <node name="passTips">
      <ActivityBattlePassTips p_list="list" p_buyBtn="buyBtn" />
      <PassTipsPanel look={look} />
    </node>
  );
  const track = (
    <node name="pass">
      <Track {...ONE_LINE_PASS_NODES} />
      <PassHead look={look} />
      <PassTrack
        look={look}
        lines={[
          ['免费', 1],
          ['进阶', 2],
        ]}
      />
      <BuyButton at={[0, 280]} />
    </node>
  );
  // Both views are registered by path before the game starts, so that opening the pass, and the
  // pass opening its tips, finds them like any other prefab.
  assets.addSource(
    moduleSource(Prefab, { [TIPS.path]: async () => tips, [PASS.path]: async () => track }, Prefab.from),
  );
  const game = await startInHall({ scenario: '440' });
  await game.open(PASS);
  await game.tap('680');
  const shown = await game.until(() => PopLayerManger.getPopView(TIPS));
  expect(game.texts(shown)).toEqual(expect.arrayContaining(['30万', '10', '1']));
  await game.tap(shown.get('panel/body/buyBtn'));
  await game.tap('pay');
  await closeAwards(game);
  await game.until('已购买');
  // After the purchase the tips are no longer open and the lock of the paid line is gone.
  expect([PopLayerManger.getPopView(TIPS), game.find('lock1')]).toEqual([null, undefined]);
  await expectSettled(game);
});

it('totals the awards of a line by rising id, with the score last and without bonuses', () => {
  const awards = [score(5), hammers(1), { id: -3, count: 9 }, { id: 7, count: 1 }, score(5), hammers(2)];
  // The hammers add up to 1 + 2 = 3 and the scores to 5 + 5 = 10. The score moves to the end
  // although it came first, and the entry with id -3 is dropped.
  expect(totalsOf(awards)).toEqual([{ id: 7, count: 1 }, hammers(3), score(10)]);
});
