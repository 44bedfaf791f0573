/*
 * Builds the achievement window, which switches between a titles page and a tasks page through a
 * drop-down menu. The scripts receive node names and relative paths as strings, so the names in
 * this tree act as a contract with them. Clicks travel the other way: menu entries, buttons and
 * list rows call script methods, menu entries with their position as a string. The window's own
 * script knows both pages, while each page's script sits on that page and handles its list and
 * buttons.
 */
import {
  Card,
  colors,
  firstTabOf,
  Glow,
  Icon,
  Outlined,
  Panel,
  panelSizes,
  RedDot,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { DropDownMenu } from '@game/assets/widgets/parts/tabs';
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { ChengJiuChengHao } from '@game/client/handle/layerScript/achievement/ChengJiuChengHao';
import { ChengJiuConstanVals } from '@game/client/handle/layerScript/achievement/ChengJiuConstantVals';
import { ChengJiuMainView } from '@game/client/handle/layerScript/achievement/ChengJiuMainView';
import { ChengJiuTask } from '@game/client/handle/layerScript/achievement/ChengJiuTask';
import { call } from '@game/engine';

/**
 * The argument is the position in the array, sent as a string: the titles submenu sends '0' for
 * its first item and '1' for its second. Reordering the texts therefore changes what a click asks
 * for.
 */
const itemsOf = (texts: string[], method: 'childListOnClick' | 'taskListOnClick') =>
  texts.map((text, index) => ({ text, onClick: call(ChengJiuMainView, method, `${index}`) }));

/**
 * The tasks entry stands second, which is why the red dot paths on the tasks page go through
 * `entry1`. Its items name their dots `dot0` to `dot2` by position, and those paths repeat the
 * same numbers. The dots start hidden, so they appear only once switched on.
 */
const MENU = [
  {
    text: '称号',
    onClick: call(ChengJiuMainView, 'listOnClick', '0'),
    items: itemsOf(['全部称号', '我的称号'], 'childListOnClick'),
  },
  {
    text: '成就',
    onClick: call(ChengJiuMainView, 'listOnClick', '1'),
    mark: <RedDot name="taskDot" at={[-64, 22]} active={false} />,
    items: itemsOf(['生涯', '捕鱼', '活动'], 'taskListOnClick').map((item, tab) => ({
      ...item,
      mark: <RedDot name={`dot${tab}`} at={[-56, 16]} active={false} />,
    })),
  },
];

/**
 * Two cells of 220, the gap of 6 and a padding of 3 on both sides add up to 452, the width of the
 * list. Change one and the others have to follow.
 */
const titleCell = (
  <button
    name="btn"
    spriteFrame="theme/row"
    size={[220, 148]}
    dips={false}
    onClick={call(ChengJiuChengHao, 'onClickItem')}
  >
    <Row name="select" look="chosen" size={[220, 148]} />
    <sprite name="titleIcon" scale={0.92} at={[0, 20]} />
    <Text name="label" at={[0, -42]} />
  </button>
);

/**
 * The names `details` and `none` start hidden and wait for the script. The nodes `wear`, `takeOff`
 * and `lacking` lie on the same spot, so they overlap if more than one is active. Dot paths start
 * with `../` because the task script sits on `tasks`, a sibling of the menu. The `pinned` row
 * comes after the list so that it is painted over the scrolling rows.
 */
export default (
  <node name="ChengJiuMainView">
    <ChengJiuMainView
      p_contetnNode={['titles', 'tasks']}
      p_chengHaoCompeont="titles"
      p_chengjiuTask="tasks"
      p_downMenu="menu"
      p_chengjiuRp="taskDot"
    />
    <Panel title="成就" tabs onClose={call(ChengJiuMainView, 'onClickClose')} />
    <DropDownMenu entries={MENU} at={firstTabOf(panelSizes.large)} />
    <node name="titles" at={[82, -18]}>
      <ChengJiuChengHao
        p_list="list"
        p_rightNode="details"
        p_iconSp="picture"
        p_rightNlZLb="power"
        p_depleteGiftLb="about"
        p_unLockLb="progress"
        p_btn="wear"
        p_cancelBtn="takeOff"
        p_wsjBtn="lacking"
        p_wuNode="none"
      />
      <list
        name="list"
        size={[452, 464]}
        at={[-122, 0]}
        columns={2}
        gap={6}
        padding={3}
        row={titleCell}
        render={call(ChengJiuChengHao, 'listCall')}
      />
      <Text name="none" text="还没有获得称号" fontSize={28} color={colors.faded} active={false} />
      <Card name="details" tone="blue" size={[236, 460]} at={[228, 0]} active={false}>
        <Glow size={[236, 170]} at={[0, 150]} />
        <sprite name="picture" at={[0, 150]} />
        <layout gap={6} at={[0, 66]}>
          <Icon picture={ChengJiuConstanVals.zhanliIcon} side={44} />
          <Outlined name="power" fontSize={34} color={colors.gold} />
        </layout>
        <Outlined name="about" fontSize={22} align="center" size={[200, 0]} at={[0, -14]} />
        <Outlined name="progress" fontSize={26} color={colors.gold} at={[0, -84]} />
        <TextButton name="wear" text="佩戴" at={[0, -172]} onClick={call(ChengJiuChengHao, 'onClickUse')} />
        <TextButton
          name="takeOff"
          tone="gold"
          text="卸下"
          at={[0, -172]}
          onClick={call(ChengJiuChengHao, 'onClickCancleUse')}
        />
        <Outlined name="lacking" text="未收集" fontSize={26} at={[0, -172]} />
      </Card>
    </node>
    <node name="tasks" at={[82, -18]}>
      <ChengJiuTask
        p_list="verticalScroll"
        p_topItem="pinned"
        p_redPointAry={[0, 1, 2].map(tab => `../menu/entry1/childeMask/childNode/item${tab}/dot${tab}`)}
      />
      <list
        name="verticalScroll"
        size={[696, 468]}
        gap={4}
        row={<TaskRow width={690} />}
        render={call(ChengJiuTask, 'listCall')}
      />
      <TaskRow name="pinned" width={690} spriteFrame="theme/row-chosen" at={[0, 186]} active={false} />
    </node>
  </node>
);
