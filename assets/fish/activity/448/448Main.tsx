/*
 * Builds the main window of activity 448 as a hub with seven tabs and one page for each. The sign,
 * tower, garden and pass pages are imported, while the simple task, gift and rank pages are put
 * together here. Each page carries its own script component, which finds its nodes by the names
 * given in its props. The hub script receives the pages as a list, in the order of the tabs.
 */
import { LEFT, Outlined } from '@game/assets/theme';
import { Activity448Gift } from '@game/client/handle/layerScript/Activity/448/Activity448Gift';
import { Activity448MainView } from '@game/client/handle/layerScript/Activity/448/Activity448MainView';
import { Activity448Rank } from '@game/client/handle/layerScript/Activity/448/Activity448Rank';
import { Activity448Task } from '@game/client/handle/layerScript/Activity/448/Activity448Task';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RankBoard } from '../kit/parts/rank';
import { GoFishing, TaskList } from '../kit/parts/tasks';
import { gardenPage } from './parts/gardenPage';
import { look } from './parts/look';
import { passPage } from './parts/passPage';
import { signPage } from './parts/signPage';
import { towerPage } from './parts/towerPage';

/**
 * The order must match subContentPrefabs below: index 1 is the tower in both lists. A new tab
 * needs its page at the same index.
 */
const TABS = ['花朝签到', '掷花登楼', '百花结缘', '花朝战令', '每日任务', '花朝礼包', '登楼排行'];

/**
 * The names "reset" and "goddess" are repeated in the script's props, so rename them in both
 * places.
 */
const taskPage = (
  <node name="task">
    <Activity448Task p_list="list" p_mutipleLb="reset" p_fishNode="goddess" />
    <PageHead look={look}>
      <Outlined name="reset" fontSize={22} anchor={LEFT} at={[-306, 2]} />
      <GoFishing />
    </PageHead>
    <node name="goddess" at={[296, -50]} scale={0.62}>
      <FigureRole />
    </node>
    <TaskList classic awards={1} exp={`${look}/exp`} width={596} at={[-72, -35]} />
  </node>
);

const giftPage = (
  <node name="gift">
    <Activity448Gift p_node={['gift0', 'gift1', 'gift2']} />
    <PageHead look={look} text="花朝好礼，每日限购" />
    <PackSlots look={look} marksSoldOut />
  </node>
);

const rankPage = (
  <node name="rank">
    <Activity448Rank p_list="list" />
    <PageHead look={look} text="登楼榜：登得越高，奖励越丰厚" />
    <RankBoard classic />
  </node>
);

/**
 * The red dots are named from the tab index, dot0 to dot6, so their number follows TABS.
 */
export default (
  <node name="448Main">
    <Activity448MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, towerPage, gardenPage, passPage, taskPage, giftPage, rankPage]}
      rps={TABS.map((_, tab) => `dot${tab}`)}
    />
    <HubFrame look={look} tabs={TABS} onRule={call(Activity448MainView, 'clickRuleCb')} />
  </node>
);
