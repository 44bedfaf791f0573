/*
 * Assembles the six pages of the event into one table. Each entry pairs a script with its content
 * and yields a title, a bare tab and a standalone view that wraps the same content in a panel with
 * a close button. The script sits beside the content under a common root in both forms, so it
 * finds the same node names in either. A change to a page therefore shows up in the hub and in its
 * own view alike.
 */
import { Outlined, RIGHT, SignButton } from '@game/assets/theme';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity429BattlePass } from '@game/client/handle/layerScript/Activity/429/Activity429BattlePass';
import { Activity429Gift } from '@game/client/handle/layerScript/Activity/429/Activity429Gift';
import { Activity429Rank } from '@game/client/handle/layerScript/Activity/429/Activity429Rank';
import { Activity429Task } from '@game/client/handle/layerScript/Activity/429/Activity429Task';
import { EventPage } from '@game/client/handle/layerScript/Activity/kit/EventPage';
import { call, type Children, type Element } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { PricedPackSlots, pricedSlotNames } from '../../kit/parts/packs';
import { columnsOfTwo, ONE_LINE_PASS_NODES, PassHead, PassTrack } from '../../kit/parts/pass';
import { RankBoard } from '../../kit/parts/rank';
import { GoFishing, TaskList } from '../../kit/parts/tasks';
import { huntPage, huntScript } from './huntPage';
import { look } from './look';
import { meetingPage, meetingScript } from './meetingPage';

/** A page as a tab of the hub, and as a view of its own. */
const pageOf = (name: string, title: string, script: Element, content: Children) => ({
  title,
  tab: (
    <node name={name}>
      {script}
      {content}
    </node>
  ),
  view: (
    <node name={`429${name}`}>
      {script}
      <EventPanel look={look} title={title} onClose={call(EventPage<unknown>, 'onClose')}>
        {content}
      </EventPanel>
    </node>
  ),
});

/**
 * These words are both the names of the nodes on the task page and the list handed to its script,
 * so the two cannot drift apart. The order counts too: the first figure stands at y 66, the second
 * 196 lower at -130.
 */
const FIGURES = ['cowherd', 'weaver'];

/**
 * The time label belongs to the head, but the task script reaches it by name through p_timeLb. The
 * figure nodes are empty and give just a place and a scale of 0.62.
 */
const taskPage = (
  <>
    <PageHead look={look} text="完成任务，收集相会信物">
      <Outlined name="time" fontSize={18} anchor={RIGHT} at={[224, 2]} />
      <GoFishing />
    </PageHead>
    {FIGURES.map((name, index) => (
      <node name={name} scale={0.62} at={[290, 66 - index * 196]} />
    ))}
    <TaskList classic width={566} at={[-86, -35]} />
  </>
);

/**
 * Leaves out the lock node by taking it aside and keeping the rest. The shared constant is not
 * altered, so other passes that use it still get their lock.
 */
const { p_lockNode: _lock, ...passNodes } = ONE_LINE_PASS_NODES;

/**
 * The plus button is passed into the shared head as a child and calls this event's own pass
 * script. The track gets its two rows as label and number pairs, the free one first.
 */
const passPage = (
  <>
    <PassHead look={look}>
      <SignButton sign="plus" side={48} at={[120, 1]} onClick={call(Activity429BattlePass, 'onAdd')} />
    </PassHead>
    <PassTrack
      look={look}
      lines={[
        ['免费', 1],
        ['进阶', 2],
      ]}
      foot={70}
      widens={columnsOfTwo(714, 683)}
    />
    <BuyButton icon="theme/ticket" at={[0, -204]} />
  </>
);

/** By the keys of the event's views. */
export const pages = {
  QUEQIAO: pageOf('Meeting', '鹊桥相会', meetingScript, meetingPage),
  LOTTERY: pageOf('Hunt', '喜鹊寻宝', huntScript, huntPage),
  TASK: pageOf('Task', '每日任务', <Activity429Task p_list="list" p_timeLb="time" p_fishNode={FIGURES} />, taskPage),
  BATTLEPASS: pageOf('Pass', '七夕通行证', <Activity429BattlePass {...passNodes} />, passPage),
  GIFT: pageOf(
    'Gift',
    '七夕礼包',
    <Activity429Gift p_nodeAry={pricedSlotNames()} />,
    <>
      <PageHead look={look} text="相会信物，每日限购" />
      <PricedPackSlots look={look} awards={4} />
    </>,
  ),
  RANK: pageOf(
    'Rank',
    '良缘排行',
    <Activity429Rank p_list="list" p_myItem="myRank" />,
    <>
      <PageHead look={look} text="按消耗的同心结与灵犀锁总数排名" />
      <RankBoard classic />
    </>,
  ),
};
