/*
 * Assembles the joker activity's hub. Four pages come from other modules and three short ones are
 * built here from shared kit parts. Activity416MainView gets the pages as prefabs, and HubFrame
 * draws the tabs around them.
 */
import { Text } from '@game/assets/theme';
import { Activity416Config, Activity416RedType } from '@game/client/handle/layerScript/Activity/416/Activity416Data';
import { Activity416Gift } from '@game/client/handle/layerScript/Activity/416/Activity416Gift';
import { Activity416MainView } from '@game/client/handle/layerScript/Activity/416/Activity416MainView';
import { Activity416Rank } from '@game/client/handle/layerScript/Activity/416/Activity416Rank';
import { Activity416Task } from '@game/client/handle/layerScript/Activity/416/Activity416Task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { TaskList } from '../kit/parts/tasks';
import { evilPage, magicPage } from './parts/drawPages';
import { guessPage } from './parts/guessPage';
import { look } from './parts/look';
import { signPage } from './parts/signPage';

/**
 * `p_list` names the list node the controller works on, which TaskList supplies.
 */
const taskPage = (
  <node name="tasks">
    <Activity416Task p_list="list" />
    <PageHead look={look} text="完成任务，获取魔术牌和小丑行头" />
    <TaskList />
  </node>
);

/**
 * Differs from the task page in its controller and in PackSlots, whose caption tells what is left
 * today.
 */
const packPage = (
  <node name="packs">
    <Activity416Gift giftList="gifts" />
    <PageHead look={look} text="嘉年华礼包，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余" />
  </node>
);

/**
 * The two backgrounds are a picture from RANK_GROUNDS and the plain theme row.
 */
const rankPage = (
  <node name="rank">
    <Activity416Rank p_list="list" bgSps={[RANK_GROUNDS[0], 'theme/row']} />
    <PageHead look={look} text="嘉年华榜：按积分排名" />
    <RankBoard />
  </node>
);

/**
 * The tabs and `subContentPrefabs` run in the same order, so tab 2, 合成小丑, goes with guessPage.
 * Titles are built in the unselected colour, whichever tab is open.
 */
export default (
  <node name="JokerMainView">
    <Activity416MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, taskPage, guessPage, magicPage, evilPage, packPage, rankPage]}
    />
    <HubFrame
      look={look}
      countsDown
      tabs={['每日签到', '嘉年华任务', '合成小丑', '魔术抽奖', '恶作剧机', '嘉年华礼包', '积分排行']}
      inTab={text => (
        <Text name="title" text={text} fontSize={25} size={[136, 40]} color={Activity416Config.UNSELECT_COLOR} />
      )}
      dotKeys={Activity416RedType}
      onRule={call(Activity416MainView, 'clickRule')}
    />
  </node>
);
