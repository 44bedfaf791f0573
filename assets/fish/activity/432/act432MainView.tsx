/*
 * Assembles the event's hub: a frame with six tabs, and a page of content for each of them. Three
 * pages are built here and three come from the parts folder. Each page built here carries its own
 * script beside its visible nodes, and the pages are handed to the main script as prefabs instead
 * of being placed in the tree.
 */
import { Outlined, Text } from '@game/assets/theme';
import { Activity432Gift } from '@game/client/handle/layerScript/Activity/432/Activity432Gift';
import { Activity432MainView } from '@game/client/handle/layerScript/Activity/432/Activity432MainView';
import { Activity432Rank } from '@game/client/handle/layerScript/Activity/432/Activity432Rank';
import { Activity432Task } from '@game/client/handle/layerScript/Activity/432/Activity432Task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { GoFishing, TaskList } from '../kit/parts/tasks';
import { drawPage } from './parts/drawPage';
import { look } from './parts/look';
import { signPage } from './parts/signPage';
import { tourPage } from './parts/tourPage';

const taskPage = (
  <node name="task">
    <Activity432Task p_list="list" />
    <PageHead look={look} text="完成活跃任务，领取旅行券">
      <GoFishing />
    </PageHead>
    <TaskList />
  </node>
);

/** The first two packs tell how many beans they bring. */
const beans = (
  <node name="send" at={[0, 12]}>
    <layout name="layout" gap={4}>
      <Outlined text="内含" fontSize={20} />
      <Outlined name="count" fontSize={20} color="#ffe680" />
    </layout>
  </node>
);

/**
 * Four slots of three awards each. Slots 0 and 1 also get the bean label; for 2 and 3 inSlot gives
 * false, which draws nothing.
 */
const giftPage = (
  <node name="gift">
    <Activity432Gift />
    <PageHead look={look} text="旅行礼包，每日限购" />
    <PackSlots look={look} count={4} awards={3} inSlot={index => index < 2 && beans} />
  </node>
);

const rankPage = (
  <node name="rank">
    <Activity432Rank p_list="list" bgSps={RANK_GROUNDS} />
    <PageHead look={look} text="旅行值排行：到达新地点、抽奖均可获得" />
    <RankBoard />
  </node>
);

/**
 * Tabs and prefabs pair up by position, so both lists must keep the same order: index 2 is the
 * draw page under the third title.
 */
export default (
  <node name="act432MainView">
    <Activity432MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, tourPage, drawPage, taskPage, giftPage, rankPage]}
    />
    <HubFrame
      look={look}
      tabs={['每日签到', '环游神州', '沿途好礼', '活跃任务', '旅行礼包', '旅行排行']}
      inTab={text => <Text name="title" text={text} fontSize={26} />}
      onRule={call(Activity432MainView, 'clickRuleCb')}
    />
  </node>
);
