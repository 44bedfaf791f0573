/*
 * Composes a full page from fixed data, with no script of its own. The page node takes its place
 * and size from `paperOf` with the same large size that `Panel` has by default, so what lies in it
 * is placed from the paper's centre. Another panel size has to be changed in `paperOf` and
 * `firstTabOf` too.
 */
import { PropId } from '@game/common/data/props';
import { Bar, buttonSizes, Cell, colors, Dim, firstTabOf, Icon, LEFT, Panel, panelSizes, paperOf, RedDot } from '.';
import { CloseButton, Rich, RIGHT, Row, Sea, Tabs, Text, TextButton } from '.';

const iconOf = (prop: number) => `fish/bag/icon/${prop}`;

const TASKS = [
  { text: '捕获 50 条热带鱼', done: 50, need: 50, prop: PropId.SCORE, count: '2万', action: '领取' },
  { text: '在千炮房开炮 300 次', done: 124, need: 300, prop: PropId.DIAMOND, count: 'x5', action: '前往' },
  { text: '击败 1 次深海龙王', done: 0, need: 1, prop: PropId.GOLD_MISSILE, count: 'x1', action: '前往' },
  { text: '今日登录游戏', done: 1, need: 1, prop: PropId.SCORE, count: '5千' },
];

/**
 * Rows are 96 high and 106 apart: the four lie at 138, 32, -74 and -180. A task without `action`
 * shows a faded text in the button's place; otherwise the tone follows progress, so 124 of 300 is
 * gold and 50 of 50 is green.
 */
const TaskRow = ({ text, done, need, prop, count, action }: (typeof TASKS)[number], index: number) => (
  <Row at={[0, 138 - index * 106]}>
    <Text text={text} anchor={LEFT} at={[-322, 14]} />
    <Bar progress={done / need} text={`${done}/${need}`} at={[-207, -18]} />
    <Cell icon={iconOf(prop)} text={count} at={[72, 0]} />
    <Cell icon={iconOf(PropId.SPAR)} text="x20" at={[150, 0]} />
    {action ? (
      <TextButton text={action} tone={done < need ? 'gold' : 'go'} size={buttonSizes.small} at={[260, 0]} />
    ) : (
      <Text text="已领取" fontSize={24} color={colors.faded} at={[260, 0]} />
    )}
  </Row>
);

/** A page of tasks made of nothing but the theme's pieces. */
export default (
  <node name="showcase">
    <Sea />
    <Dim />
    <Panel title="海神试炼" tabs />
    <CloseButton at={[448, 266]} />
    <Tabs texts={['签到', '任务', '宝藏', '兑换', '礼包', '排行']} chosen={1} at={firstTabOf(panelSizes.large)} />
    <RedDot at={[-300, 214]} />
    <node name="page" {...paperOf(panelSizes.large, true)}>
      <Rich
        text={`剩余时间：<color=${colors.good}>6天12时08分</color>`}
        font="font/display"
        anchor={LEFT}
        at={[-336, 212]}
      />
      <Icon picture={iconOf(PropId.SPAR)} side={34} at={[258, 212]} />
      <Text text="1,260" anchor={RIGHT} at={[336, 212]} />
      {TASKS.map(TaskRow)}
    </node>
  </node>
);
