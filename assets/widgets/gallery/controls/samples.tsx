/*
 * Builds two sample screens: menus, choices and nested lists on one, reels, a ring of slots and
 * counting labels on the other. `sheet` lays out the widgets of each and then hands the live root
 * to a fill function, which looks components up by node name. The nested lists get their content
 * from `Shelves`, whose methods are bound to them by name. The motion screen keeps itself going,
 * because the end of its timer starts the next round.
 */
import type { Samples } from '@game/assets/Sample';
import { Cell, firstTabOf, panelSizes, Row, Text, Title } from '@game/assets/theme';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { DownMenu } from '@game/client/util/Components/choice/DownMenu';
import { rolling_lottery } from '@game/client/util/Components/reel/rolling_lottery';
import { MultFuncBtn } from '@game/client/util/Components/tabs/MultFuncBtn';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { GameUtil } from '@game/client/util/GameUtil';
import { call, Component, Label, List, type Node } from '@game/engine';
import { AwardCell } from '../../parts/awards';
import { ChoiceList, CountSlider, RadioGroup } from '../../parts/choices';
import { Highlight, Reel } from '../../parts/motion';
import { InnerList, OuterList } from '../../parts/scrolling';
import { DropDownMenu, FoldOutTab } from '../../parts/tabs';
import { AWARDS, sheet, SYMBOLS } from '../parts/sheet';

/**
 * Must sit on the node that also holds the outer list, because `start` looks for `list` from its
 * own node.
 */
class Shelves extends Component {
  override start(): void {
    this.node.get('list', List).numItems = 20;
  }

  /**
   * The index counts from 0, so the first row reads 第1天. The twelve inner cells are then drawn
   * through `renderCell`.
   */
  renderShelf(row: Node, index: number): void {
    row.get('title', Label).string = `第${index + 1}天`;
    row.get('innerList', List).numItems = 12;
  }

  /**
   * The remainder goes round the four awards: cell 5 shows entry 5 % 4 = 1. The index is the
   * cell's place in its own shelf, so the shelves all show the same run.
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
    // The entries are set before the click callback runs, so that there is something to fold out.
    foldOut.SubTagArray = ['炮台', '翅膀'].map((title, index) => ({ title, icon: SYMBOLS[index], customData: index }));
    foldOut.clickMainTagCb();
    root.get('menu', DownMenu).switchMenu(0);
    root.get('countSlider', SlidePlus).SlideProgressValue(12);
  },
  true,
);

/**
 * Places of a 3 by 3 grid in ring order, without 4, the middle, where the timer stands. Place 5 is
 * column 2, row 1, which gives [(2 - 1) * 92, (1 - 1) * 92] = [92, 0]. Slots are 84 wide, so
 * neighbours stand 8 apart.
 */
const RING = [0, 1, 2, 5, 8, 7, 6, 3].map(place => [((place % 3) - 1) * 92, (1 - Math.floor(place / 3)) * 92] as const);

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
    // Slots share one name and runners another, so they are gathered by filtering. The slots keep
    // the order of `RING`, which the circling animation is given.
    const named = (name: string) => root.get('ring').children.filter(node => node.name === name);
    const timer = root.get('ring/timer', TimerUtile);
    const play = () => {
      root.getComponentsInChildren(rolling_lottery).forEach((reel, index) => {
        // The reels get 3, 4 and 5 in turn, each set before its `scroll`.
        reel.turn_lap_n = 3 + index;
        reel.scroll(1);
      });
      // `void` drops the result, so the labels and the timer start without waiting for the
      // circling.
      void animations.playCircleAnim([{ index: 3 }], named('slot'), named('runner'), 0.1);
      animations.playLabelRollingComplement(root.get('rolling', Label), 0, 1_288_800, { isSplit: true });
      animations.playScoreRandomAnim(root.get('revealed', Label), 520_000, { isSplit: true, animTime: 0.5 });
      timer.startTimerAndRunCall(6);
    };
    // Both callbacks are in place before the first `play()`, which starts the timer.
    timer.secondCallBack = left => (timer.node.component(Label).string = String(left));
    timer.timeOverCallBack = play;
    play();
  },
);

export const samples: Samples = { choiceWidgets: choices, motionWidgets: motion };
