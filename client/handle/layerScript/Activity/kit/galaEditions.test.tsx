/*
 * Puts activity pages together from JSX parts and checks their behaviour against fixed server
 * replies. A page is a fragment of one edition's script and the parts that supply its nodes; the
 * script receives node names as props, and these must equal the names that the parts use. Buttons
 * and lists reach the script the other way round, through `call` with a class and a method name.
 * `start` mounts the fragment under a node named "page" once the server has its replies, and
 * returns when the game is quiet, so tests can read texts at once and then tap.
 */
import { PackSlots } from '@game/assets/fish/activity/kit/parts/packs';
import { PassHead, PassTrack, TOKEN_PASS_NODES } from '@game/assets/fish/activity/kit/parts/pass';
import { RankBoard } from '@game/assets/fish/activity/kit/parts/rank';
import { SignDays } from '@game/assets/fish/activity/kit/parts/sign';
import { TaskList } from '@game/assets/fish/activity/kit/parts/tasks';
import { UnlockPacks } from '@game/assets/fish/activity/kit/parts/unlock';
import { Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { Button, call, type Element, type HandlerCall, scenes } from '@game/engine';
import { mount } from '@game/engine/testing';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it, vi } from 'vitest';
import { Activity442ExchangeSelect } from '../442/Activity442ExchangeSelect';
import { Activity442Gift } from '../442/Activity442Gift';
import { Activity442Rank } from '../442/Activity442Rank';
import { Activity442Tips } from '../442/Activity442Tips';
import { Activity446Rank } from '../446/Activity446Rank';
import { Activity446Sign } from '../446/Activity446Sign';
import { Activity446Task } from '../446/Activity446Task';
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
import { MessageBox } from './MessageBox';
import { PassLineCell } from './rows/PassLineCell';
import { SignDayRow } from './rows/SignDayRow';

/**
 * One set of pictures serves the pages of all the editions here, since the tests look at texts,
 * nodes and messages and not at the art.
 */
const look = 'fish/activity/445';
/**
 * Sent as pack ids in the replies. Where a test uses all three, the index ties an id to its state
 * and to its node, so 44503 belongs to pack2.
 */
const PACKS = [44501, 44502, 44503];
const diamonds = (count: number) => ({ id: PropId.DIAMOND, count });
const bonus = { id: -4, count: 500 };
/**
 * The comma in `<T,>` is needed in a .tsx file, where `<T>` alone would be read as a JSX tag.
 * `NoInfer` leaves the choice of T to `type`, so the body is checked against the message.
 */
const answer = <T,>(cmd: number, type: MessageType<T>, body: NoInfer<Draft<T>> = {} as Draft<T>) => ({
  cmd,
  type: type as MessageType<unknown>,
  body,
});

/** Opens a page as a view, before a server that gives fixed answers. */
async function start(
  page: Element,
  answers: { cmd: number; type: MessageType<unknown>; body: unknown }[],
  data?: object,
) {
  // The scenario is the same for every page, because pages are mounted directly and not opened
  // through their own activity.
  const game = await startInHall({
    scenario: '445',
    // Handlers must be registered while the game starts, before the page is mounted and sends its
    // first request. A command without an answer in the list gets none from here.
    server(kit) {
      for (const { cmd, type, body } of answers)
        kit.onPlayer<undefined, unknown>(cmd, { reply: type, only: () => true }, ({ reply }) => reply(body as never));
    },
  });
  // The fragment adds no node of its own, so the edition's script sits on the "page" node beside
  // `PopDataLayer`, where it can find its data.
  const node = await mount(
    <node name="page">
      <PopDataLayer data={data} />
      {page}
    </node>,
    scenes.canvas!,
  );
  await game.quiet();
  return { game, node };
}

/**
 * The states are given from day 1 onwards. The awards are alike on purpose: tests tell the days
 * apart by number and state.
 */
const days = (...states: number[]) => states.map((state, index) => ({ day: index + 1, state, awards: [score(1)] }));
/**
 * Each argument is a rank, and the nickname repeats it, so a test can tell from the text 玩家2 which
 * record landed in a row.
 */
const ranked = (...ranks: number[]) => ranks.map(rank => ({ rank, nickname: `玩家${rank}`, points: 123_456 }));

it('448 lists its days backwards and signs the one that is due', async () => {
  // `SignDays` brings both the "list" that the script is told of and the "get" button that the
  // test taps.
  const { game } = await start(
    <>
      <Activity448Sign p_list="list" />
      <SignDays look={look} />
    </>,
    [
      answer(CmdCode.HZYYH_SIGN_PAGE, buildProto.CmSignPage, { signInfo: days(2, 1, 0) }),
      answer(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmGetAwardsResp),
      answer(CmdCode.HZYYH_MAIN_PAGE, buildProto.CmMainPage),
    ],
  );
  // Expected in descending order although the reply lists day 1 first, so the page turns the list
  // round.
  expect(game.texts('page').filter(text => /^\d$/.test(text))).toEqual(['3', '2', '1']);
  await game.tap('get');
  await game.until(() => game.sent(CmdCode.HZYYH_MAIN_PAGE).length);
  // The claim names day 2, the only day in state 1. Days 1 and 3, in states 2 and 0, must not
  // appear.
  expect(game.sent(CmdCode.HZYYH_COMMON_AWARD, buildProto.CmTwoIntParamReq)).toEqual([{ i1: 1, i2: 2 }]);
});

it('453 sends a make-up without chances all the same, after its tip', async () => {
  // The script needs a label for its chances, which is added here by hand under the name "sum";
  // the rest of the page comes from `SignDays`.
  const { game } = await start(
    <>
      <Activity453Sign dayList="list" coinLab="sum" />
      <Text name="sum" />
      <SignDays look={look} />
    </>,
    [
      answer(CmdCode.AOBING_SIGN_PAGE, buildProto.AoBingSignPage, { signInfo: days(3) }),
      answer(CmdCode.AOBING_OPT, buildProto.CmTwoIntAwards, { type: 2 }),
    ],
  );
  await game.tap('补签');
  // The tip is awaited first and the request checked afterwards, since the page is to do both:
  // tell the player that no chance is left and still send the make-up.
  await game.until('活动期间每充值一笔即可获得一次补签或提前签到机会');
  expect(game.sent(CmdCode.AOBING_OPT, buildProto.AoBingParamOptReq)).toEqual([{ optType: 2, p1: 1, p2: 2 }]);
});

it('446 asks for its tasks after a purchase even while they are hidden', async () => {
  const { game, node } = await start(
    <>
      <Activity446Task taskList="list" />
      <TaskList />
    </>,
    [
      answer(CmdCode.KHZNQ_TASK_PAGE, buildProto.CmTokenTaskPage),
      answer(CmdCode.KHZNQ_HALL_PAGE, buildProto.CmMainPage),
    ],
  );
  // Deactivating the page before the push shows that the reaction to a purchase does not depend on
  // the page being visible.
  node.active = false;
  await game.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD);
  // One request belongs to the opening and one to the purchase. A page that stopped listening
  // while hidden would stay at 1.
  expect(game.sent(CmdCode.KHZNQ_TASK_PAGE)).toHaveLength(2);
});

/**
 * Level 1 and level 2 differ in number only. The mixed awards are there for the totals: each paid
 * line has two, and the second line ends in a bonus with a negative id.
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
  // `TOKEN_PASS_NODES` names the nodes of the shared head and track; the three props after it name
  // nodes that this page adds. The button passes '2' on to `clickBtnCb` as a string.
  const page = (
    <>
      <Activity446Token {...TOKEN_PASS_NODES} nextLv="next" oneKeyRp="due" unlockBtn="unlock" />
      <PassHead look={look}>
        <Text name="next" />
        <node name="due" />
      </PassHead>
      <PassTrack
        look={look}
        lines={[
          ['免费', 1],
          ['进阶', 1],
          ['至尊', 2],
        ]}
      />
      <TextButton name="unlock" onClick={call(Activity446Token, 'clickBtnCb', '2')} />
    </>
  );
  const { game } = await start(page, [
    answer(CmdCode.KHZNQ_TOKEN_PAGE, buildProto.CmTxz2Info, { curLevel: 2, awardInfo: levels(3) }),
    answer(CmdCode.KHZNQ_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos: [{ state: 0 }, { state: 1 }] }),
  ]);
  // Two labels start with LV, one for the current level and one for the next. The second would
  // read LV3 if it were not held at the last level.
  expect(game.texts('page').filter(text => text.startsWith('LV'))).toEqual(['LV2', 'LV2']);
  const viewsOpened = watchViews();
  await game.tap('unlock');
  // Traced over two levels: 5 + 5 score for the first paid line, 2 + 2 diamonds for the second,
  // then both together. The diamond in second place on the first line and the bonus on the second
  // are missing from each group.
  expect(viewsOpened()).toEqual([['Activity_446_token_gift', [[score(10)], [diamonds(4)], [diamonds(4), score(10)]]]]);
});

/**
 * One column of the pass: a title and three cells, stacked 90 apart around the middle. It serves
 * as the row of the list, where `onCell` handles taps, and as the preview, which goes without a
 * handler. `PassLineCell` finds its neighbours in the button by name, so the names in its props
 * and those below must change together.
 */
const LineRow = ({ name, onCell }: { name: string; onCell?: HandlerCall }) => (
  <node name={name} size={[100, 300]}>
    <node name="title">
      <Text name="lb" />
    </node>
    {['one', 'two', 'three'].map((line, index) => (
      <button name={line} size={[90, 90]} at={[0, 90 - index * 90]} onClick={onCell}>
        <PassLineCell awards={['award', 'award1']} selectEffects={['glow']} suo1="suo1" ext="ext" />
        <AwardCell />
        <AwardCell name="award1" />
        <node name="glow" />
        <node name="suo1" />
        <Text name="ext" />
      </button>
    ))}
  </node>
);

it.each([
  [[0, 1, 1], false, true],
  [[1, 1, 0], true, false],
])('the unlock view of 448 with the states %j: closes %s, rules the third out %s', async (states, closes, rulesOut) => {
  // The three names in `p_node` follow the order of the packs in the reply, so the third state
  // decides about "pack2".
  const page = (
    <>
      <Activity448BattlePassGift p_node={['pack0', 'pack1', 'pack2']} />
      <UnlockPacks classic described look={look} onClose={call(Activity448BattlePassGift, 'onClose')} />
    </>
  );
  // Set before the page exists, so that the page's call already meets the spy. Since the
  // replacement does nothing, the view outlives a close and its buttons can be inspected.
  const close = vi.spyOn(Activity448BattlePassGift.prototype, 'onClose').mockImplementation(() => {});
  const libaos = states.map((state, index) => ({ state, libaoId: PACKS[index] }));
  const { game } = await start(page, [
    answer(CmdCode.HZYYH_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos }),
    answer(CmdCode.HZYYH_MAIN_PAGE, buildProto.CmMainPage),
    answer(CmdCode.HZYYH_TOKEN_PAGE, buildProto.CmTxz2Info),
  ]);
  await game.step(100);
  // Both results are compared in one assertion, so a failure shows the pair. With the states 0, 1,
  // 1 the view stays open and the third button is dead; with 1, 1, 0 it closes and the button
  // still works.
  expect([close.mock.calls.length > 0, !game.get('pack2/btn').component(Button).interactable]).toEqual([
    closes,
    rulesOut,
  ]);
  // Without this the later case would spy on a method that is already mocked, and later users of
  // the class would keep the empty `onClose`.
  close.mockRestore();
});

// Each case pairs an edition with the reply of its own message: 442 subtracts, 3 - 1 = 2 left of
// 3, while 448 takes the remaining number as it comes and shows 0 when the reply has none.
it.each([
  [
    '2/3',
    Activity442Gift,
    answer(CmdCode.XLZL_LIBAO_PAGE, buildProto.CmLibaoPage, { libaos: [{ libaoId: PACKS[0], limit: 3, bought: 1 }] }),
  ],
  [
    '今日剩余购买次数:0/2',
    Activity448Gift,
    answer(CmdCode.HZYYH_LIBAO_PAGE, buildProto.LibaoPage, { infos: [{ id: PACKS[0], total: 2 }] }),
  ],
])('a pack page writes its limit as %s', async (text, Edition, reply) => {
  // The script is told of one node only, because the reply holds a single pack, which lands in
  // "gift0".
  const { game } = await start(
    <>
      <Edition p_node={['gift0']} />
      <PackSlots look={look} marksSoldOut />
    </>,
    [reply],
  );
  expect(game.texts('gift0')).toContain(text);
});

// The cases carry finished script elements because the editions name their nodes differently. 447
// also needs a row called "winner" for first place, so of its two players only 玩家4 is left to the
// list.
it.each([
  [
    ['上榜所需', '900', '4-10'],
    <Activity442Rank p_list="list" p_myItem="myRank" />,
    answer(CmdCode.XLZL_CHALLENGE_RANK, buildProto.XlzlRankPageResp, {
      rankItems: [1, 2, 3, 10].map(maxRank => ({ minRank: 4, maxRank, scoreLimit: 900 })),
    }),
  ],
  [
    ['玩家4', '4-9'],
    <>
      <Activity447Rank p_list="list" p_myItem="myRank" p_oneItem="winner" p_zwsb="nothing" />
      <RankListRow name="winner" />
    </>,
    answer(CmdCode.DRAGON_RANK_PAGE, buildProto.DragonNewYearRankPageRes, {
      rankPage: { rankList: ranked(1, 4) },
      rankShow: [{ rank: 4, toRank: 9 }],
    }),
  ],
  [
    ['123456'],
    <Activity448Rank p_list="list" myRank="myRank" />,
    answer(CmdCode.HZYYH_RANK_PAGE, buildProto.ActRankPage, { rankList: ranked(1) }),
  ],
])('a rank page lists %j', async (texts, script, reply) => {
  const { game } = await start(
    <>
      {script}
      <RankBoard classic />
    </>,
    [reply],
  );
  // The path keeps the own-rank row and the winner's row out of the comparison, so the texts must
  // come from the list itself.
  expect(game.texts('page/list')).toEqual(expect.arrayContaining(texts));
});

it('a message box hides its cancel button when told, and prefers okCall', async () => {
  const [okCall, other] = [vi.fn(), vi.fn()];
  // The button calls `onOk` by way of `MessageBox`, so the edition's script has to be reachable
  // under that class.
  const page = (
    <>
      <Activity442Tips p_lb="text" p_cancelBtn="cancel" />
      <Text name="text" />
      <node name="cancel" />
      <TextButton name="ok" onClick={call(MessageBox, 'onOk')} />
    </>
  );
  const { game } = await start(page, [], { str: '你好', okCall, call: other, cancel: false });
  expect(game.find('cancel')).toBeUndefined();
  await game.tap('ok');
  // Both callbacks were offered, and one tap runs `okCall` alone; `call` is passed over.
  expect([okCall, other].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

it('446 sends a player without chances to its notice', async () => {
  // The marks for today and for signed days point at the "day" label, since this test does not
  // look at them. The button named "state" is what the test taps, and its handler is the sign
  // page's own.
  const row = (
    <node size={[700, 100]}>
      <SignDayRow day="day" state="state" todayMark="day" signedMark="day" />
      <Text name="day" />
      <Text name="desc" />
      <button name="state" size={[80, 80]} onClick={call(Activity446Sign, 'clickSignBtnCb')} />
    </node>
  );
  const page = (
    <>
      <Activity446Sign dayList="list" tips="tips" />
      <Text name="tips" />
      <list name="list" size={[700, 100]} row={row} render={call(Activity446Sign, 'listCall')} />
    </>
  );
  const { game } = await start(page, [
    answer(CmdCode.KHZNQ_SIGN_PAGE, buildProto.KhznqSignPage, { signInfo: days(4) }),
  ]);
  // The whole list of texts is compared, in order, so any further text on the page would fail the
  // test. The reply states no number of chances, which is shown as 0, and the day is padded to two
  // digits.
  expect(game.texts('page')).toEqual(['提示:当前可补签或先签0次', '01']);
  await game.tap('state');
  await game.until('act446SignTips');
  // Waiting for the notice first matters: by then the tap has been handled, and an empty list
  // means that no request was made.
  expect(game.sent(CmdCode.KHZNQ_PARAM_OPT_REQ)).toEqual([]);
});

it('446 leaves a step of its podium empty, and its list too, with two players', async () => {
  // The same names serve as `cupNode` and as names of the rows, which keeps step i with rank i +
  // 1.
  const steps = ['step0', 'step1', 'step2'];
  const page = (
    <>
      <Activity446Rank p_list="list" myRank="myRank" cupNode={steps} />
      <RankBoard />
      {steps.map(name => (
        <RankRow name={name}>
          <node name="nothing" />
          <node name="touxiang">
            <node name="icon_mask">
              <sprite name="icon" />
            </node>
          </node>
        </RankRow>
      ))}
    </>
  );
  const { game, node } = await start(page, [
    answer(CmdCode.KHZNQ_RANK_PAGE, buildProto.ActRankPage, { rankList: ranked(1, 2) }),
  ]);
  // Ranks 1 and 2 fill the first two steps and hide their "nothing" marks. The third has no player
  // and shows it.
  expect(steps.map(step => node.get(`${step}/nothing`).active)).toEqual([false, false, true]);
  expect(game.texts('step1')).toContain('玩家2');
  // The list begins after the podium, so two players leave it empty as well.
  expect(game.find('暂无玩家上榜')).toBeDefined();
});

it('448 opens the unlock view from a cell that is reached but locked, and sells only the locked line', async () => {
  const row = <LineRow name="row" onCell={call(Activity448BattlePass, 'onItemBtnClick')} />;
  // The scripts' node names are completed by hand here: no locks, and two buttons of which the
  // test expects one to show. The list takes its rows from `LineRow` and has them filled by
  // `listCall`.
  const page = (
    <>
      <Activity448BattlePass {...TOKEN_PASS_NODES} locks={[]} buyBtns={['buy1', 'buy2']} />
      <PassHead look={look} />
      <LineRow name="preview" />
      <BuyButton name="buy1" at={[400, 0]} />
      <BuyButton name="buy2" at={[400, 0]} />
      <list
        name="list"
        direction="horizontal"
        size={[400, 300]}
        row={row}
        render={call(Activity448BattlePass, 'listCall')}
      />
    </>
  );
  const { game } = await start(page, [
    answer(CmdCode.HZYYH_TOKEN_PAGE, buildProto.CmTxz2Info, { lb2State: 1, awardInfo: levels(1) }),
    answer(CmdCode.HZYYH_TOKEN_LIBAO, buildProto.CmTokenLibaoPage, { libaos: [{ libaoId: PACKS[0] }] }),
  ]);
  // The line that `lb2State: 1` marks as bought loses its button. The price of 60 is not in the
  // reply but follows from the pack's id.
  expect([game.texts('buy1'), game.find('buy2')]).toEqual([['60'], undefined]);
  await game.tap('two');
  await game.until('battlePassGift');
  // A cell that is reached but not paid for must lead to the sale; a claim sent from here would
  // ask for awards the player has not unlocked.
  expect(game.sent(CmdCode.HZYYH_COMMON_AWARD)).toEqual([]);
});

it('448 counts down to the reset of its tasks, and then asks for them again', async () => {
  const page = (
    <>
      <Activity448Task p_list="list" p_mutipleLb="reset" p_fishNode="fish" />
      <Text name="reset" />
      <node name="fish" />
      <TaskList classic />
    </>
  );
  const { game } = await start(page, [answer(CmdCode.HZYYH_TASK_PAGE, buildProto.CmTokenTaskPage, { leftSeconds: 3 })]);
  // With 3 seconds left the hours and minutes are written as 0 and are not padded.
  expect(game.texts('reset')).toEqual(['剩余重置时间:0时0分3秒']);
  // Opening the page accounts for the first request, so a count of 2 means that the end of the
  // countdown asked again.
  await game.until(() => game.sent(CmdCode.HZYYH_TASK_PAGE).length === 2);
});

// Each case hits a different bound: 5 pays for 2 with 1 left over, 50 would pay for 25 but only 10
// are left, and 1 does not pay for any, so the count starts at 0 and not at 1.
it.each([
  [5, 2],
  [50, 10],
  [1, 0],
])('with %i to spend at 2 apiece and 10 left, the quantity begins at %i', async (myHave, count) => {
  const page = (
    <>
      <Activity442ExchangeSelect p_lb="text" p_slide="slide" />
      <Text name="text" />
      <node name="slide">
        <SlidePlus disProgress="number" />
        <Text name="number" />
      </node>
    </>
  );
  const { game } = await start(page, [], { id: 1, lfetCount: 10, myHave, oneCost: 2 });
  expect(game.texts('page')).toContain(`已选数量:${count}`);
});

it('the award notice of 447 runs its action once, when it goes away', async () => {
  const okCall = vi.fn();
  const page = (
    <>
      <Activity447AwardTips p_lb="text" p_list="list" />
      <Text name="text" />
      <list name="list" size={[200, 200]} row={<AwardCell side={60} />} render={call(Activity447AwardTips, 'onList')} />
    </>
  );
  const { game, node } = await start(page, [], { str: '惟妙惟肖', award: [diamonds(7)], okCall });
  // The notice shows its message and the count of its one award, and nothing else.
  expect(game.texts('page')).toEqual(['惟妙惟肖', '7']);
  expect(okCall).not.toHaveBeenCalled();
  // Destroying the node stands for the notice going away by whatever means. The step after it
  // gives the destruction time to take effect before the calls are counted.
  node.destroy();
  await game.step(100);
  expect(okCall).toHaveBeenCalledOnce();
});
