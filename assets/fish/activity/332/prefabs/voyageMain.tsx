/*
 * Assembles the main window of event 332: a main script, a shared frame with tabs, and six pages.
 * The pages are built from shared layouts that take the event's look and a function; the layout
 * calls it with the node references the page's script needs. The main script receives the finished
 * pages as a list.
 */
import { VoyageTimesBoartRaceLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesBoartRaceLayer';
import { VoyageTimesDailyTaskItem } from '@game/client/handle/layerScript/Activity/332/VoyageTimesDailyTaskItem';
import { VoyageTimesDailyTaskLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesDailyTaskLayer';
import { VoyageTimesDWRankLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesDWRankLayer';
import { VoyageTimesFestivalMainLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesFestivalMainLayer';
import { VoyageTimesGiftBagLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesGiftBagLayer';
import { VoyageTimesRechargeGiftItem } from '@game/client/handle/layerScript/Activity/332/VoyageTimesRechargeGiftItem';
import { VoyageTimesRechargeGiftLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesRechargeGiftLayer';
import { VoyageTimesZongQingLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesZongQingLayer';
import { props } from '@game/common/props/activity332';
import { type Clip, ease } from '@game/engine';
import { FestivalFrame, festivalNodes } from '../../314/parts/hub';
import { RankingPage, StallPage, StepsPage, TasksPage, TreatsPage } from '../../314/parts/pages';
import { RacePage } from '../../314/parts/race';
import { look } from '../parts/look';

/**
 * The pages in subContentPrefabs follow this order, so a tab and its page have to move together.
 */
const TABS = ['海上寻宝', '每日任务', '扬帆远航', '累计消耗', '航海礼包', '航海排行'];

/**
 * First and last values are equal, so the loop has no jump.
 */
const IDLE: Clip = {
  name: 'idle',
  seconds: 3.4,
  loop: true,
  easing: ease.sineInOut,
  nodes: { body: { y: [0, 4, 0], angle: [-1, 1, -1] } },
};

/** She pitches as she cuts the waves. */
const MOVE: Clip = {
  name: 'move',
  seconds: 1,
  loop: true,
  easing: ease.sineInOut,
  events: [[0.1, 'playEffect', `${look}/gust`]],
  nodes: { body: { x: [0, 12, 0], y: [0, 9, -3, 0], angle: [-2, 4, -3, -2] } },
};

/**
 * Both clips move the node called body, so that name must stay. The boat is a child of it because
 * the clips set y on body; the sprite's own offset of 16 and its scale are left alone.
 */
const racePage = (
  <RacePage look={look} script={nodes => <VoyageTimesBoartRaceLayer {...nodes} />} clips={[IDLE, MOVE]} verb="启航">
    <node name="body">
      <sprite spriteFrame={`${look}/boat`} scale={0.82} at={[0, 16]} />
    </node>
  </RacePage>
);

/**
 * Names run in the order of the pictures treat0 to treat2: shovel, bell, map.
 */
const treatsPage = (
  <TreatsPage
    look={look}
    script={nodes => <VoyageTimesZongQingLayer {...nodes} />}
    hint="捕鱼掉落寻宝道具，使用必得宝藏"
    verb="寻宝"
    names={[props.SHOVEL, props.BELL, props.MAP].map(({ fullname }) => fullname)}
  />
);

/**
 * The row is a function for the same reason as the script: the layout supplies the item's node
 * references.
 */
const tasksPage = (
  <TasksPage
    look={look}
    script={nodes => <VoyageTimesDailyTaskLayer {...nodes} />}
    hint="完成任务，赢取船桨与寻宝道具"
    row={nodes => <VoyageTimesDailyTaskItem {...nodes} />}
  />
);

const stepsPage = (
  <StepsPage
    look={look}
    script={nodes => <VoyageTimesRechargeGiftLayer {...nodes} />}
    hint="活动期间消耗点券，即可领取奖励"
    row={nodes => <VoyageTimesRechargeGiftItem {...nodes} />}
  />
);

/**
 * The ranking tab is last and is left out of festivalNodes, which gets five titles, while the
 * frame draws six.
 */
export default (
  <node name="voyageMain">
    <VoyageTimesFestivalMainLayer
      {...festivalNodes(TABS.slice(0, -1))}
      subContentPrefabs={[
        treatsPage,
        tasksPage,
        racePage,
        stepsPage,
        <StallPage
          look={look}
          script={nodes => <VoyageTimesGiftBagLayer {...nodes} />}
          picture="fish/common3/mall/chuan"
        />,
        <RankingPage look={look} script={nodes => <VoyageTimesDWRankLayer {...nodes} />} />,
      ]}
    />
    <FestivalFrame look={look} tabs={TABS} plate="theme/toast" motto="<color=#ffff00>扬帆出海，寻宝四方</c>" />
  </node>
);
