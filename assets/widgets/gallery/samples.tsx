/*
 * Builds six sample screens, for task rows, ranking rows, awards, buying, choices and motion, and
 * exports them under one name each. `sheet` makes a screen by creating a prefab from the widgets,
 * adding a copy of it to the canvas and passing that copy to a fill function. Fill functions reach
 * components by node name or by type and position, so names and order in a layout must agree with
 * the code below it. Two screens also write to global game state: the ranking turns on a noble
 * switch, and the prices add awards to the charge table.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Cell, firstTabOf, LEFT, Panel, panelSizes, RedDot, Row, Sea, Text, Title } from '@game/assets/theme';
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { LockAward } from '@game/client/util/Components/awards/LockAward';
import { ShowAwardBox } from '@game/client/util/Components/awards/ShowAwardBox';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { StateBtn } from '@game/client/util/Components/buttons/StateBtn';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { DownMenu } from '@game/client/util/Components/choice/DownMenu';
import { rolling_lottery } from '@game/client/util/Components/reel/rolling_lottery';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { MultFuncBtn } from '@game/client/util/Components/tabs/MultFuncBtn';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropId } from '@game/common/data/props';
import { call, type Children, Component, Label, List, type Node, Prefab } from '@game/engine';
import { AwardCell, AwardPopOver, AwardRow, PassAward, PrizePool, StageBox } from '../parts/awards';
import { BuyButton, CostButton, GiftOffer, TicketButton } from '../parts/buy';
import { ChoiceList, CountSlider, RadioGroup, StateButton } from '../parts/choices';
import { GlidingBar, Highlight, Reel, TurningLight } from '../parts/motion';
import { RankRow } from '../parts/rankRow';
import { InnerList, OuterList } from '../parts/scrolling';
import { DropDownMenu, FoldOutTab, TabList } from '../parts/tabs';
import { ClaimButton, NewTaskRow, TaskRow } from '../parts/taskRows';

/**
 * Used by position all through: tasks and ranks take entries from the front, the award panel and
 * the gift take the last three, and the list cells go round all four.
 */
const AWARDS = [
  { id: PropId.SCORE, count: 123_456 },
  { id: PropId.DIAMOND, count: 50 },
  { id: PropId.GOLD_MISSILE, count: 1 },
  { id: PropId.FREEZE, count: 12 },
];
/**
 * Icon paths, made from prop IDs. The tabs, the fold-out, the reels and the ring draw on the same
 * six.
 */
const SYMBOLS = [PropId.SCORE, PropId.GOLD_MISSILE, PropId.FREEZE, PropId.LAMP, PropId.LOCK, PropId.DIAMOND].map(
  id => `fish/bag/icon/${id}`,
);
/**
 * Starts at 1, and layouts multiply by it to space widgets out, so a 0 or a gap would move them as
 * well as change their state.
 */
const STATES = [1, 2, 3];

/** A panel of widgets, which `fill` puts into their states. */
const sheet = (title: string, widgets: Children, fill: (root: Node) => unknown, tabs = false): Sample => ({
  loggedIn: true,
  async show(canvas) {
    const prefab = await Prefab.from(
      <node>
        <Sea />
        <Panel title={title} tabs={tabs} />
        {widgets}
      </node>,
    );
    // `fill` needs nodes that already exist on the canvas, so it comes last. Awaiting it covers
    // both plain and async functions, and an error in it makes `show` fail.
    await fill(canvas.addChild(prefab.instantiate()));
  },
});

/**
 * `tabs` is true, since the tab list stands outside the column of rows. Only the third tab, index
 * 2, gets a red dot. The claim buttons come at x = -48, 82 and 212, around the column's own 82.
 */
const tasks = sheet(
  '任务',
  [
    <TabList
      texts={['签到', '任务', '宝藏', '兑换']}
      icons={SYMBOLS}
      at={firstTabOf(panelSizes.large)}
      extra={index => index === 2 && <RedDot at={[68, 24]} />}
    />,
    <layout type="column" gap={8} at={[82, 6]}>
      <TaskRow />
      <TaskRow awards={3} />
      <NewTaskRow />
      <NewTaskRow />
    </layout>,
    STATES.map(state => <ClaimButton at={[-178 + state * 130, -228]} scale={0.85} />),
  ],
  root => {
    // Turns a count of awards into that many entries, so `task(…, 1, 2)` carries the score and the
    // diamonds. The status is passed in separately: 50 of 50 goes with 1, 15000 of 30000 with 2.
    const task = (name: string, doneCount: number, needCount: number, status: number, awards: number) => ({
      name,
      doneCount,
      needCount,
      status,
      awards: AWARDS.slice(0, awards),
    });
    // Two kinds of row share the column, and each kind is numbered on its own: `classic[1]` is the
    // second row, `newer[0]` the third.
    const classic = root.getComponentsInChildren(TaskItemC);
    const newer = root.getComponentsInChildren(newTaskItem);
    classic[0].setDataByProto(task('捕获 50 条热带鱼', 50, 50, 1, 2), 0);
    classic[1].setDataByProto(task('在千炮房或万炮房累计赢取 30000 幸运豆，且不中途离开', 15_000, 30_000, 2, 3), 1);
    newer[0].initTaskItem(task('击败 3 次深海龙王', 1, 3, 2, 2));
    newer[1].initTaskItem(task('今日登录游戏', 1, 1, 3, 1));
    root.get('tagList', TagList).setTag(1);
    // `slice(2)` leaves the first two state buttons found as they are. `entries()` counts anew
    // from 0, so the first of the rest gets state 0.
    for (const [state, button] of root.getComponentsInChildren(TaskStateButton).slice(2).entries())
      button.setTaskState(state);
  },
  true,
);

const ranks = sheet(
  '排行榜',
  <layout type="column" gap={3} at={[0, -18]}>
    {[1, 2, 3, 4].map(() => (
      <RankRow width={850} awards={3} />
    ))}
    <RankRow width={850} awards={3} own />
    <RankRow width={850} awards={3} own />
  </layout>,
  root => {
    const nicks = ['深海猎手', '浪里白条小郎君', 'Captain鲨', '珊瑚姑娘', '我', '我'];
    // Set ahead of the loop, because the rows are given noble levels there. It is global and stays
    // on after this screen.
    HonourNobleUtil.NobleEntranceState = true;
    root.getComponentsInChildren(newRankItem).forEach((row, index) => {
      // Four leading ranks, one far down the list, and -1 for a player without a rank. The last
      // two belong to the `own` rows.
      const rank = [1, 2, 3, 4, 128, -1][index];
      // `index >> 1` halves and rounds down, so the six rows get 3, 3, 2, 2, 1 and 1 awards. The
      // lower bound of 0 matters from the ninth row on, where the count would be negative and
      // `slice` would count from the end.
      const awards = AWARDS.slice(0, Math.max(0, 3 - (index >> 1)));
      // Dividing by the cube spreads the scores from nine digits down to three: rank 1 keeps
      // 987654321, rank 3 gets 36579790, rank 128 gets 471. The test on `rank` comes first so that
      // -1 gives 0 and not a negative score.
      const score = rank < 0 ? 0 : Math.round(987_654_321 / rank ** 3);
      // Noble levels run down from 6 to 1, one for each row.
      row.initRankInfo({ rank, nick: nicks[index], score, awards, nobleLv: 6 - index }, index > 3);
    });
  },
);

/**
 * Widgets of one kind are spread by state: the passes at x = 150, 260 and 370, the stage boxes at
 * -260, -100 and 60. `TurningLight` comes before the prize at the same spot, and so lies earlier
 * in the node order.
 */
const awards = sheet(
  '奖励',
  [
    <AwardRow count={5} side={84} anchor={LEFT} at={[-410, 150]} />,
    STATES.map(state => <PassAward at={[40 + state * 110, 150]} />),
    <GlidingBar size={[480, 22]} at={[-160, -25]} tone="gold" />,
    STATES.map(state => <StageBox at={[-420 + state * 160, 25]} />),
    <AwardPopOver at={[285, 10]} />,
    <PrizePool digits={9} at={[-180, -150]} height={64} />,
    <TurningLight at={[285, -150]} color="#ffb400" />,
    <AwardCell name="prize" side={96} dark at={[285, -150]} />,
  ],
  root => {
    const pool = root.get('pool', AwardPool);
    // Kept outside the scheduled function, so that each tick adds to the last score.
    let score = 12_345_670;
    GameUtil.setAwardIconComponent(root.get('awards').children, AWARDS);
    root.get('prize', AwardIconComponent).setIconCustomCountPrefix(PropId.NUCLEAR_MISSILE, 2, { prefix: 'x' });
    // Three cells, the first three awards and three states, matched by index.
    root.getComponentsInChildren(LockAward).forEach((cell, index) => cell.initLockAward(AWARDS[index], STATES[index]));
    // States 3, 1, 2 go with scores 100, 200, 300.
    root
      .getComponentsInChildren(ShowAwardBox)
      .forEach((box, index) => box.setStatus({ state: [3, 1, 2][index], score: 100 * (index + 1) }));
    root.get('progressBar', AnimationProgressBar).setProgress(230, 300);
    // The panel is given the last three awards before it is opened.
    root.get('awardPanel', ShowAwardPanel).setData(AWARDS.slice(1));
    root.get('awardPanel', ShowAwardPanel).onClickShow();
    pool.setPoolScore(MathUtil.getNumberStrByLength(score, 9), false);
    // `score += 1357` both stores and passes on the sum, so the pool reads 12347027, then
    // 12348384. The length must stay equal to the nine `digits` of the pool. The first call above
    // differs from these by its `false`.
    pool.schedule(() => pool.setPoolScore(MathUtil.getNumberStrByLength((score += 1357), 9)), 2);
  },
);

/**
 * The buttons are named because the fill function finds them by path, as in `buttons/open`.
 * `cheap` and `dear` are not touched there and show what the layout gives them.
 */
const prices = sheet(
  '礼包',
  [
    [-320, -105].map(x => <GiftOffer title="超值礼包" at={[x, -18]} />),
    <layout name="buttons" type="grid" size={[400, 0]} gap={[16, 22]} justify="center" at={[220, -18]}>
      <BuyButton name="open" icon="theme/ticket" size={[178, 60]} />
      <BuyButton name="bought" size={[178, 60]} />
      <TicketButton name="coupons" />
      <TicketButton name="money" tone="go" />
      <CostButton name="cheap" text="20" icon="theme/gem" tone="blue" />
      <CostButton name="dear" text="1288888解锁" />
      <CostButton name="out" text="600" />
      <StateButton />
    </layout>,
  ],
  root => {
    // Depends on the order of the table's keys: money goods first, coupon goods second, gifts
    // after them. The two offers need two more keys.
    const [money, coupons, ...others] = GameUtil.globalDataInfo.chagreConfigInfo.keys();
    // Adds to the table's own array, so the gift with that ID has these awards before
    // `setGiftItem` is called. If the key is not in the table, `?.` skips the step.
    GameUtil.globalDataInfo.chagreConfigInfo.get(others[0])?.awards.push(...AWARDS.slice(1));
    // Shows both ends of an offer: index 0 has three purchases left and an active button, index 1
    // has none left and an inactive one.
    root.getComponentsInChildren(CustomGiftItem).forEach((gift, index) => {
      gift.setGiftItem({
        giftID: others[index],
        giftLeftTimes: 3 - 3 * index,
        cost: { id: PropId.TICKET, count: 300 },
      });
      gift.BuyBtn.interactable = index === 0;
    });
    // One purchase allowed and none made; the button below has used its one purchase.
    root.get('buttons/open', BuyBtn).setDataB({ dj: coupons, currentBuyCnt: 0, maxBuyCnt: 1 });
    root.get('buttons/bought', BuyBtn).setDataB({ dj: coupons, currentBuyCnt: 1, maxBuyCnt: 1 });
    GameUtil.setTicketBtnInfo(root.get('buttons/coupons'), coupons);
    GameUtil.setTicketBtnInfo(root.get('buttons/money'), money, '购买');
    root.get('buttons/out', BuyBtnPlus).setBtnInteractable(false);
    const state = root.get('buttons/stateBtn', StateBtn);
    // Only state 1 is described, and it is the state chosen next. Another number there would need
    // its own entry here.
    state.StateData = new Map([[1, { btnBg: 'theme/button-purple', icon: 'theme/lock', content: '解锁' }]]);
    state.setBtnCurrentState(1);
  },
);

/**
 * Feeds the nested lists. `start` sets the number of shelves, each shelf sets the number of its
 * cells, and each cell picks its award. The layout binds the two render methods by name, so
 * renaming one means changing its `call` too.
 */
class Shelves extends Component {
  override start(): void {
    this.node.get('list', List).numItems = 20;
  }

  /**
   * Writes both the title and the cell count from the index alone, so a row can be rendered again
   * for another day.
   */
  renderShelf(row: Node, index: number): void {
    row.get('title', Label).string = `第${index + 1}天`;
    row.get('innerList', List).numItems = 12;
  }

  /**
   * Twelve cells go three times round the four awards: cells 0, 4 and 8 show the same one.
   */
  renderCell(cell: Node, index: number): void {
    GameUtil.setAwardIconComponent([cell], [AWARDS[index % AWARDS.length]]);
  }
}

const choices = sheet(
  '选择',
  [
    <DropDownMenu
      at={firstTabOf(panelSizes.large)}
      entries={[
        { text: '鱼类', items: [{ text: '普通鱼' }, { text: '黄金鱼' }] },
        { text: '首领', items: [{ text: '龙王' }] },
      ]}
    />,
    <FoldOutTab text="贵族" at={[-365, -50]} />,
    <RadioGroup texts={['全部', '今日', '本周', '本月']} chosen={1} at={[82, 175]} />,
    <ChoiceList texts={['十局', '二十局', '不限']} at={[82, 110]} />,
    <ChoiceList texts={['房主付', '均摊', '赢家付']} disabled at={[82, 60]} />,
    <CountSlider max={20} at={[82, -25]} />,
    <node at={[82, -160]}>
      <Shelves />
      <OuterList
        size={[682, 170]}
        gap={6}
        render={call(Shelves, 'renderShelf')}
        row={
          <Row>
            <Text name="title" at={[-285, 0]} />
            <InnerList size={[550, 72]} at={[50, 0]} gap={8} row={<AwardCell />} render={call(Shelves, 'renderCell')} />
          </Row>
        }
      />
    </node>,
  ],
  root => {
    const foldOut = root.get('foldOut', MultFuncBtn);
    // `customData` holds the entry's index, 0 or 1. The array comes before the callback that
    // unfolds it.
    foldOut.SubTagArray = ['炮台', '翅膀'].map((title, index) => ({ title, icon: SYMBOLS[index], customData: index }));
    foldOut.clickMainTagCb();
    root.get('menu', DownMenu).switchMenu(0);
    // The value lies within the slider's `max` of 20.
    root.get('countSlider', SlidePlus).SlideProgressValue(12);
  },
  true,
);

/**
 * Lists the edge of a 3 by 3 grid as one closed walk, so that neighbours in the array are
 * neighbours on screen. Place 0 gives [-92, 92] and place 7 gives [(1 - 1) * 92, (1 - 2) * 92] =
 * [0, -92].
 */
const RING = [0, 1, 2, 5, 8, 7, 6, 3].map(place => [((place % 3) - 1) * 92, (1 - Math.floor(place / 3)) * 92] as const);

/**
 * The ring has eight slots and there are six symbols, so the last two slots show the first two
 * symbols again.
 */
const motion = sheet(
  '抽奖',
  [
    [-340, -222, -104].map(x => <Reel pictures={SYMBOLS} rows={3} at={[x, 30]} />),
    <node name="ring" at={[220, 30]}>
      {RING.map((at, index) => (
        <Cell name="slot" side={84} icon={SYMBOLS[index % SYMBOLS.length]} at={at} />
      ))}
      {[0, 1, 2].map(() => (
        <Highlight name="runner" side={84} />
      ))}
      <Title name="timer" fontSize={44}>
        <TimerUtile />
      </Title>
    </node>,
    <Title name="rolling" fontSize={48} at={[-222, -195]} />,
    <Title name="revealed" fontSize={48} at={[220, -195]} />,
  ],
  root => {
    const animations = AnimationUtil.instance;
    const named = (name: string) => root.get('ring').children.filter(node => node.name === name);
    const timer = root.get('ring/timer', TimerUtile);
    // One round of everything. It serves as the first start and as the timer's end callback, so
    // each round of 6 leads to the next.
    const play = () => {
      root.getComponentsInChildren(rolling_lottery).forEach((reel, index) => {
        reel.turn_lap_n = 3 + index;
        reel.scroll(1);
      });
      void animations.playCircleAnim([{ index: 3 }], named('slot'), named('runner'), 0.1);
      animations.playLabelRollingComplement(root.get('rolling', Label), 0, 1_288_800, { isSplit: true });
      animations.playScoreRandomAnim(root.get('revealed', Label), 520_000, { isSplit: true, animTime: 0.5 });
      timer.startTimerAndRunCall(6);
    };
    // Assigned before `play()` runs, since that call starts the timer. The label is looked up on
    // the timer's own node, because `TimerUtile` sits inside the title.
    timer.secondCallBack = left => (timer.node.get('.', Label).string = String(left));
    timer.timeOverCallBack = play;
    play();
  },
);

export const samples: Samples = {
  taskRows: tasks,
  rankRows: ranks,
  awardWidgets: awards,
  buyWidgets: prices,
  choiceWidgets: choices,
  motionWidgets: motion,
};
