/*
 * Opens activity pages from their prefabs, one to a test, and checks the texts they show, the
 * views they open and the messages they send. A test hands its canned replies to `start`, which
 * registers them on the server of a hall game, finds the node that carries the wanted script and
 * puts it under the canvas with the name "page". Assertions come after the game has gone quiet,
 * when the first replies are already on display. Taps then drive the page, and `game.sent` tells
 * which requests resulted.
 */
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { watchViews } from '@game/tests/harness/watchViews';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { assets, Button, type ComponentClass, List, type Node, Prefab, scenes } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { Activity442ExchangeSelect } from '../442/Activity442ExchangeSelect';
import { Activity442Gift } from '../442/Activity442Gift';
import { Activity442Rank } from '../442/Activity442Rank';
import { Activity442Tips } from '../442/Activity442Tips';
import { Activity446Rank } from '../446/Activity446Rank';
import { Activity446Sign } from '../446/Activity446Sign';
import { Activity446Token } from '../446/Activity446Token';
import { Activity447AwardTips } from '../447/Activity447AwardTips';
import { Activity447Rank } from '../447/Activity447Rank';
import { Activity448BattlePass } from '../448/Activity448BattlePass';
import { Activity448BattlePassGift } from '../448/Activity448BattlePassGift';
import { Activity448Gift } from '../448/Activity448Gift';
import { Activity448Rank } from '../448/Activity448Rank';
import { Activity448Sign } from '../448/Activity448Sign';
import { Activity448Task } from '../448/Activity448Task';
import { Activity453Sign } from '../453/Activity453Sign';
import { PassLineCell } from './rows/PassLineCell';

/**
 * The unlock test pairs these ids with its states by index, so their order matters there. The
 * price of 60 expected further down is not in any reply; it follows from the first id.
 */
const PACKS = [44501, 44502, 44503];
const diamonds = (count: number) => ({ id: PropId.DIAMOND, count });
/**
 * An award with a negative id. The totals expected of the token page leave it out.
 */
const bonus = { id: -4, count: 500 };
/**
 * `NoInfer` makes `type` alone decide T, so a body with a wrong field fails to compile instead of
 * widening T. The type is then cast to `unknown` so that replies of different messages fit in one
 * array.
 */
const answer = <T>(cmd: number, type: MessageType<T>, body: NoInfer<Draft<T>> = {} as Draft<T>) => ({
  cmd,
  type: type as MessageType<unknown>,
  body,
});

/** The page with that script: a prefab of its own, or written inside its hub's. */
async function pageIn(path: string, Page: ComponentClass): Promise<Node> {
  const prefab = (await assets.load(`fish/activity/${path}`, Prefab))!;
  const written = prefab.dependencies.filter((asset): asset is Prefab => asset instanceof Prefab && asset.path === '');
  // The loaded prefab comes first, then the nested ones. If none of them carries the script, the
  // `!` lets undefined through and `start` fails where it sets the node's name.
  return [prefab, ...written].map(each => each.instantiate()).find(root => root.getComponent(Page))!;
}

/** Opens a page by itself, before a server that gives fixed answers. */
async function start(
  path: string,
  Page: ComponentClass,
  answers: { cmd: number; type: MessageType<unknown>; body: unknown }[],
  data?: object,
) {
  // The first three characters of the path choose the scenario: '448/448Main' starts the hall in
  // scenario 448.
  const game = await startInHall({
    scenario: path.slice(0, 3),
    // The handlers never look at the request, so a page that asks twice gets the same body twice.
    // What was asked can be checked only through `game.sent`.
    server(kit) {
      for (const { cmd, type, body } of answers)
        kit.onPlayer<undefined, unknown>(cmd, { reply: type, only: () => true }, ({ reply }) => reply(body as never));
    },
  });
  const node = await pageIn(path, Page);
  // A fixed name lets tests read `game.texts('page')` whatever the prefab calls its root.
  node.name = 'page';
  // The data goes on before the node joins the canvas, so it is in place when the page enters the
  // scene.
  node.addComponent(PopDataLayer, { data });
  scenes.canvas!.addChild(node);
  await game.quiet();
  return { game, node };
}

/**
 * Days are numbered from 1 by position: `days(2, 1, 0)` gives day 1 the state 2, day 2 the state 1
 * and day 3 the state 0.
 */
const days = (...states: number[]) => states.map((state, index) => ({ day: index + 1, state, awards: [score(1)] }));
/**
 * Takes the ranks themselves and not a count, so gaps are possible: `ranked(1, 4)` gives two
 * players, 玩家1 and 玩家4, with equal points.
 */
const ranked = (...ranks: number[]) => ranks.map(rank => ({ rank, nickname: `玩家${rank}`, points: 123_456 }));

it('448 lists its days backwards and signs the one that is due', async () => {
  const { game } = await start('448/448Main', Activity448Sign, [
    answer(CmdCode.HZYYH_SIGN_PAGE, buildProto.CmSignPage, { signInfo: days(2, 1, 0) }),
    answer(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmGetAwardsResp),
    answer(CmdCode.HZYYH_MAIN_PAGE, buildProto.CmMainPage),
  ]);
  // The filter keeps texts of exactly one digit, which leaves the day numbers in the order they
  // are displayed.
  expect(game.texts('page').filter(text => /^\d$/.test(text))).toEqual(['3', '2', '1']);
  await game.tap('get');
  // The page asks for its main page once the signing is through, so this wait makes sure that the
  // claim below has been sent.
  await game.until(() => game.sent(CmdCode.HZYYH_MAIN_PAGE).length);
  // Day 2 is the one with state 1, hence `i2: 2`. The exact array also rules out a second claim.
  expect(game.sent(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmTwoIntParamReq)).toEqual([{ i1: 1, i2: 2 }]);
});

it('453 sends a make-up without chances all the same, after its tip', async () => {
  const { game } = await start('453/subView/act453Sign', Activity453Sign, [
    answer(CmdCode.AOBING_SIGN_PAGE, buildProto.AoBingSignPage, { signInfo: days(3) }),
    answer(CmdCode.AOBING_OPT, buildProto.CmTwoIntAwards, { type: 2 }),
  ]);
  await game.tap('补签');
  await game.until('活动期间每充值一笔即可获得一次补签或提前签到机会');
  // If the tip took the place of the request instead of coming before it, this list would be
  // empty.
  expect(game.sent(CmdCode.AOBING_OPT, buildProto.AoBingParamOptReq)).toEqual([{ optType: 2, p1: 1, p2: 2 }]);
});

/**
 * Both levels get the same awards, so a total over the track is twice the amount of one level.
 * Only the state of the free line varies between tests.
 */
const levels = (lb0state: number) =>
  [1, 2].map(level => ({
    level,
    lb0state,
    lb0awards: [bonus],
    lb1state: 4,
    lb1awards: [score(5), diamonds(1)],
    lb2state: 5,
    lb2awards: [diamonds(2), bonus],
  }));

it('446 stops its next level at the last, and totals one award of the first paid line', async () => {
  const { game } = await start('446/act446MainView', Activity446Token, [
    answer(CmdCode.KHZNQ_TOKEN_PAGE, buildProto.CmTxz2Info, { curLevel: 2, awardInfo: levels(3) }),
    answer(CmdCode.KHZNQ_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos: [{ state: 0 }, { state: 1 }] }),
  ]);
  // The current level is 2 and the track ends there, so the label for the next level repeats LV2
  // instead of counting on to LV3.
  expect(game.texts('page').filter(text => text.startsWith('LV'))).toEqual(['LV2', 'LV2']);
  // Watching begins after the page is open, so the record holds just what the tap on "unlock"
  // causes.
  const viewsOpened = watchViews();
  await game.tap('unlock');
  // The first paid line gives 5 + 5 = 10 score, the second 2 + 2 = 4 diamonds, and the last group
  // joins the two. The single diamond that each level has as second award of the first line is not
  // counted, or the joined group would hold 6.
  expect(viewsOpened()).toEqual([['Activity_446_token_gift', [[score(10)], [diamonds(4)], [diamonds(4), score(10)]]]]);
});

it.each([
  [[0, 1, 1], false, true],
  [[1, 1, 0], true, false],
])('the unlock view of 448 with the states %j: closes %s, rules the third out %s', async (states, closes, rulesOut) => {
  // The spy has to sit on the prototype before the page is created. Its empty body keeps the view
  // standing, so that the button of the third pack can still be read after a close was asked for.
  const close = vi.spyOn(Activity448BattlePassGift.prototype, 'onClose').mockImplementation(() => {});
  const libaos = states.map((state, index) => ({ state, libaoId: PACKS[index] }));
  const { game } = await start('448/battlePassGift', Activity448BattlePassGift, [
    answer(CmdCode.HZYYH_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos }),
    answer(CmdCode.HZYYH_MAIN_PAGE, buildProto.CmMainPage),
    answer(CmdCode.HZYYH_TOKEN_PAGE, buildProto.CmTxz2Info),
  ]);
  // Some time passes before the calls are counted, so that a close coming shortly after the reply
  // is seen too.
  await game.step(100);
  expect([close.mock.calls.length > 0, !game.get('pack2/btn').component(Button).interactable]).toEqual([
    closes,
    rulesOut,
  ]);
  // The prototype is shared with the next case, which must find the real method again before it
  // sets its own spy.
  close.mockRestore();
});

// The two pages are told their limits differently. With a limit of 3 and 1 bought, 442 writes the
// 2 that remain; 448 gets a total of 2 and no other number, and writes 0 of 2.
it.each([
  [
    '2/3',
    '442/442Main',
    Activity442Gift,
    answer(CmdCode.XLZL_LIBAO_PAGE, buildProto.CmLibaoPage, { libaos: [{ libaoId: PACKS[0], limit: 3, bought: 1 }] }),
  ],
  [
    '今日剩余购买次数:0/2',
    '448/448Main',
    Activity448Gift,
    answer(CmdCode.HZYYH_LIBAO_PAGE, buildProto.LibaoPage, { infos: [{ id: PACKS[0], total: 2 }] }),
  ],
])('a pack page writes its limit as %s', async (text, path, Edition, reply) => {
  const { game } = await start(path, Edition, [reply]);
  expect(game.texts('gift0')).toContain(text);
});

// The texts come from different parts of the replies: 900 is the score limit of a place still
// open, '4-9' joins `rank` and `toRank`, and 123_456 points appear without a separator.
it.each([
  [
    ['上榜所需', '900', '4-10'],
    '442/rank',
    Activity442Rank,
    answer(CmdCode.XLZL_CHALLENGE_RANK, buildProto.XlzlRankPageResp, {
      rankItems: [1, 2, 3, 10].map(maxRank => ({ minRank: 4, maxRank, scoreLimit: 900 })),
    }),
  ],
  [
    ['玩家4', '4-9'],
    '447/447Rank',
    Activity447Rank,
    answer(CmdCode.DRAGON_RANK_PAGE, buildProto.DragonNewYearRankPageRes, {
      rankPage: { rankList: ranked(1, 4) },
      rankShow: [{ rank: 4, toRank: 9 }],
    }),
  ],
  [
    ['123456'],
    '448/448Main',
    Activity448Rank,
    answer(CmdCode.HZYYH_RANK_PAGE, buildProto.ActRankPage, { rankList: ranked(1) }),
  ],
])('a rank page lists %j', async (texts, path, Edition, reply) => {
  const { game, node } = await start(path, Edition, [reply]);
  // Only texts below the list are read, so a match in the page's own rank row does not count.
  // Further texts and another order are accepted.
  expect(game.texts(node.getComponentInChildren(List)!.node)).toEqual(expect.arrayContaining(texts));
});

it('447 shows a badge for each noble in its ranking, and none for a commoner', async () => {
  // Matched to the ranks by index: rank 2 has level 2, rank 4 has level 5, and the player's own
  // record is rank 3, without a level.
  const nobles = [undefined, 2, undefined, 5];
  const rankList = ranked(1, 2, 3, 4).map((record, index) => ({ ...record, nobleLv: nobles[index] }));
  const { node } = await start('447/447Rank', Activity447Rank, [
    answer(CmdCode.DRAGON_RANK_PAGE, buildProto.DragonNewYearRankPageRes, {
      rankPage: { rankList, myRank: rankList[2] },
    }),
  ]);
  const page = node.component(Activity447Rank);
  // First place has a row outside the list, so the order is winner, list, own row.
  const rows = [page.p_oneItem.node, ...node.getComponentInChildren(List)!.node.subtree(), page.p_myItem];
  // Nodes without a badge yield an empty array and vanish in `flatMap`. A hidden badge stays as
  // false, because `??` replaces only null and undefined.
  const badges = rows.flatMap(row => row.getComponent(RankListItem)?.p_nobleLv?.active ?? []);
  expect(badges).toEqual([false, true, false, true, false]);
});

it('a message box hides its cancel button when told, and prefers okCall', async () => {
  const [okCall, other] = [vi.fn(), vi.fn()];
  // Both callbacks are given, so that the test shows which one wins.
  const data = { str: '你好', okCall, call: other, cancel: false };
  const { game } = await start('442/tipsNode', Activity442Tips, [], data);
  expect(game.find('cancel')).toBeUndefined();
  await game.tap('ok');
  expect([okCall, other].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

it('446 sends a player without chances to its notice', async () => {
  const { game } = await start('446/act446MainView', Activity446Sign, [
    answer(CmdCode.KHZNQ_SIGN_PAGE, buildProto.KhznqSignPage, { signInfo: days(4) }),
  ]);
  expect(game.texts('page')).toEqual(expect.arrayContaining(['提示:当前可补签或先签0次', '01']));
  await game.tap('提前签');
  await game.until('act446SignTips');
  // The notice stands in for the request here: once it is up, nothing may have been sent.
  expect(game.sent(CmdCode.KHZNQ_PARAM_OPT_REQ)).toEqual([]);
});

it('446 leaves a step of its podium empty, and its list too, with two players', async () => {
  const { game, node } = await start('446/act446MainView', Activity446Rank, [
    answer(CmdCode.KHZNQ_RANK_PAGE, buildProto.ActRankPage, { rankList: ranked(1, 2) }),
  ]);
  // Steps count from 0, so the third place is `step2`, and its "nothing" mark is the one that
  // shows.
  expect([0, 1, 2].map(step => node.get(`step${step}/nothing`).active)).toEqual([false, false, true]);
  expect(game.texts('step1')).toContain('玩家2');
  // Both players stand on the podium, which leaves no row for the list, and it shows its text for
  // an empty ranking.
  expect(game.find('暂无玩家上榜')).toBeDefined();
});

it('448 opens the unlock view from a cell that is reached but locked, and sells only the locked line', async () => {
  const { game, node } = await start('448/448Main', Activity448BattlePass, [
    answer(CmdCode.HZYYH_TOKEN_PAGE, buildProto.CmTxz2Info, { lb2State: 1, awardInfo: levels(1) }),
    answer(CmdCode.HZYYH_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos: [{ libaoId: PACKS[0] }] }),
  ]);
  // `lb2State: 1` marks the second paid line as owned, so its button is gone, while the first line
  // still shows its price.
  expect([game.texts('buy1'), game.find('buy2')]).toEqual([['60'], undefined]);
  // The first cell belongs to the free line and is skipped; the second is the first paid one,
  // whose state is 4.
  const [, paidLine] = node.getComponentsInChildren(PassLineCell);
  // Many cells have a node called "btn", so the tap goes to a position instead of a name.
  await game.tap(paidLine.node.get('btn').worldPosition);
  await game.until('battlePassGift');
  expect(game.sent(CmdCode.HZYYH_COMMON_AWARD)).toEqual([]);
});

it('448 counts down to the reset of its tasks, and then asks for them again', async () => {
  const { game } = await start('448/448Main', Activity448Task, [
    answer(CmdCode.HZYYH_TASK_PAGE, buildProto.CmTokenTaskPage, { leftSeconds: 3 }),
  ]);
  expect(game.texts('reset')).toEqual(['剩余重置时间:0时0分3秒']);
  // The first request was sent on opening, the second follows when the 3 seconds are over.
  await game.until(() => game.sent(CmdCode.HZYYH_TASK_PAGE).length === 2);
});

// The start value is what the player can pay, rounded down and capped by what is left: 5 / 2 gives
// 2, 50 / 2 gives 25 but stops at 10, and 1 / 2 gives 0.
it.each([
  [5, 2],
  [50, 10],
  [1, 0],
])('with %i to spend at 2 apiece and 10 left, the quantity begins at %i', async (myHave, count) => {
  const data = { id: 1, lfetCount: 10, myHave, oneCost: 2, costId: PropId.DIAMOND };
  const { game } = await start('442/exchangeSelect', Activity442ExchangeSelect, [], data);
  expect(game.texts('page')).toEqual(expect.arrayContaining([`已选数量:${count}`, `共需${count * 2}绿钻`]));
});

it('the award notice of 447 runs its action once, when it goes away', async () => {
  const okCall = vi.fn();
  const data = { str: '惟妙惟肖', award: [diamonds(7)], okCall };
  const { game, node } = await start('447/447AwardTips', Activity447AwardTips, [], data);
  expect(game.texts('page')).toEqual(expect.arrayContaining(['惟妙惟肖', '7']));
  // Guards against an action that runs on opening; it may run only through the destruction below.
  expect(okCall).not.toHaveBeenCalled();
  node.destroy();
  await game.step(100);
  expect(okCall).toHaveBeenCalledOnce();
});
