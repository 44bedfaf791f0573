/*
 * Assembles the event's hub screen from six pages and a shared frame. Three pages are built here
 * from a script, a heading and a kit part, and the other three are imported. The hub script
 * receives the pages as a list, while the frame draws the tabs that lead to them.
 */
import { Activity_341_Gift as GiftPage } from '@game/client/handle/layerScript/Activity/341/Activity_341_Gift';
import { Activity_341_main as Hub } from '@game/client/handle/layerScript/Activity/341/Activity_341_main';
import { Activity_341_Rank as RankPage } from '@game/client/handle/layerScript/Activity/341/Activity_341_Rank';
import { Activity341RedType } from '@game/client/handle/layerScript/Activity/341/Activity_341_data';
import { bzqxc_task as TaskPage } from '@game/client/handle/layerScript/Activity/341/bzqxc_task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { TaskList } from '../kit/parts/tasks';
import { hopePage } from './parts/hopePage';
import { loginPage } from './parts/loginPage';
import { look } from './parts/look';
import { wishPage } from './parts/wishPage';

/**
 * The caption promises a reset at midnight each day, so it has to change if that rule does.
 */
const taskPage = (
  <node name="task">
    <TaskPage p_list="list" />
    <PageHead look={look} text="完成任务收集爆竹与烟花，每日0点重置" />
    <TaskList />
  </node>
);

/**
 * The slots show three awards to a pack, and their caption counts what is left for today.
 */
const giftPage = (
  <node name="gift">
    <GiftPage />
    <PageHead look={look} text="新春好礼，每日限购" />
    <PackSlots look={look} awards={3} limitCaption="今日剩余次数" />
  </node>
);

const rankPage = (
  <node name="rank">
    <RankPage p_list="list" bgSps={RANK_GROUNDS} />
    <PageHead look={look} text="新春榜：祈愿、燃放烟花可得新春值" />
    <RankBoard />
  </node>
);

/**
 * Pages and tabs are two separate lists in one order, and both have six entries: the third is the
 * tasks, the fourth the firework wish. Adding or moving a page means changing both, and the red
 * dot keys of Activity341RedType with them.
 */
export default (
  <node name="bzqxc_MainView">
    <Hub {...HUB_NODES} subContentPrefabs={[hopePage, loginPage, taskPage, wishPage, giftPage, rankPage]} />
    <HubFrame
      look={look}
      tabs={['爆竹祈愿', '登录好礼', '新春任务', '烟花许愿', '新春礼包', '新春排行']}
      dotKeys={Activity341RedType}
      ownInk
      labelScale={0.42}
      onRule={call(Hub, 'clickRuleCb')}
    />
  </node>
);
