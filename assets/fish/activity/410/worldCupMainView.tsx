/*
 * Joins the activity's eight pages into one window with tabs. The pages for packs and ranking are
 * small enough to be built here, and the others are imported. HubFrame draws the frame and the
 * tabs, while Activity410MainView receives the pages and the frame's nodes through HUB_NODES.
 */
import { Activity410RedType } from '@game/client/handle/layerScript/Activity/410/Activity410data';
import { Activity410MainView } from '@game/client/handle/layerScript/Activity/410/Activity410MainView';
import { Activity410Rank } from '@game/client/handle/layerScript/Activity/410/Activity410Rank';
import { Activity410ScoutGift } from '@game/client/handle/layerScript/Activity/410/Activity410ScoutGift';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { descPage } from './parts/descPage';
import { drawPage } from './parts/drawPage';
import { look } from './parts/look';
import { matchPage } from './parts/matchPage';
import { penaltyPage } from './parts/penaltyPage';
import { taskPage } from './parts/taskPage';
import { teamPage } from './parts/teamPage';

const packPage = (
  <node name="packs">
    <Activity410ScoutGift />
    <PageHead look={look} text="球探礼包，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余" />
  </node>
);

/**
 * The p_list value is the name of a node, so it has to match the list within RankBoard.
 */
const rankPage = (
  <node name="rank">
    <Activity410Rank p_list="list" bgSps={[RANK_GROUNDS[0], 'theme/row']} />
    <PageHead look={look} text="球队榜：按球队评分排名" />
    <RankBoard />
  </node>
);

/**
 * The pages and the tab captions are two separate lists matched by position: teamPage goes with
 * 我的球队, rankPage with 球队排行. Adding or moving a page means doing the same in both, or a tab opens
 * the wrong page.
 */
export default (
  <node name="worldCupMainView">
    <Activity410MainView
      {...HUB_NODES}
      subContentPrefabs={[teamPage, penaltyPage, taskPage, drawPage, packPage, matchPage, descPage, rankPage]}
      selectSps={[`${look}/look/tab`, 'theme/tab-side-chosen']}
    />
    <HubFrame
      look={look}
      tabs={['我的球队', '点球大战', '球队任务', '招募球员', '球探礼包', '球队切磋', '活动说明', '球队排行']}
      dotKeys={Activity410RedType}
      onRule={call(Activity410MainView, 'clickRuleCb')}
    />
  </node>
);
