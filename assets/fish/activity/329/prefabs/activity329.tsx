/*
 * Joins the event's four pages into one hub with tabs. Activity329Main gets the pages and the
 * hub's node names, while HubFrame gets the tab titles and the keys for their dots. The rebate
 * page is made here and renders its rows through listCall.
 */
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity329RedType } from '@game/client/handle/layerScript/Activity/329/Activity329ConstanVals';
import { Activity329Main } from '@game/client/handle/layerScript/Activity/329/Activity329Main';
import { Activity329Rebate } from '@game/client/handle/layerScript/Activity/329/Activity329Rebate';
import { call } from '@game/engine';
import { BELOW_HEAD, HUB_NODES, HubFrame, PageHead } from '../../kit/parts/frames';
import { giftPage } from '../parts/giftPage';
import { loginPage } from '../parts/loginPage';
import { look } from '../parts/look';
import { taskPage } from '../parts/taskPage';

const rebatePage = (
  <node name="rebate">
    <Activity329Rebate p_list="list" hint="head/hint" />
    <PageHead look={look} text="活动期间累计消耗点券，即可领取返利" />
    <list
      name="list"
      {...BELOW_HEAD}
      gap={6}
      row={<TaskRow width={738} awards={3} leadsNowhere />}
      render={call(Activity329Rebate, 'listCall')}
    />
  </node>
);

/**
 * Pages and tab titles are matched by position, so a page moved in subContentPrefabs needs its
 * title moved in tabs. dotKeys takes the values of Activity329RedType as they come, so a change
 * there reaches HubFrame too.
 */
export default (
  <node name="activity329">
    <Activity329Main
      {...HUB_NODES}
      subContentPrefabs={[loginPage, taskPage, rebatePage, giftPage]}
      p_timeLb="actTime"
    />
    <HubFrame
      look={look}
      tabs={['登录豪礼', '福利任务', '消费返利', '超值礼包']}
      dotKeys={Object.values(Activity329RedType)}
    />
  </node>
);
