/*
 * Assembles the activity's main window from six pages, three imported and three built here. Each
 * page pairs a layer component with the nodes it drives, and the main layer receives the finished
 * pages as its sub-contents. The hub frame adds the tabs, their dot keys and the rule button
 * around them.
 */
import { TextButton } from '@game/assets/theme';
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { BingXueDaLiBaoLayer } from '@game/client/handle/layerScript/Activity/334/BingXueDaLiBaoLayer';
import { BingXueDongJiRenWuLayer } from '@game/client/handle/layerScript/Activity/334/BingXueDongJiRenWuLayer';
import { BingXueMainLayer } from '@game/client/handle/layerScript/Activity/334/BingXueMainLayer';
import { Activity334RedType } from '@game/client/handle/layerScript/Activity/334/BingXuePages';
import { BingXueRankLayer } from '@game/client/handle/layerScript/Activity/334/BingXueRankLayer';
import { call } from '@game/engine';
import { BELOW_HEAD, HUB_NODES, HubFrame, PageHead } from '../../kit/parts/frames';
import { PackSlots } from '../../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { TaskList } from '../../kit/parts/tasks';
import { battlePage } from '../parts/battlePage';
import { elkPage } from '../parts/elkPage';
import { look } from '../parts/look';
import { wantedPage } from '../parts/wantedPage';

/**
 * The row is 6 units narrower than the list area below the head, so a centred row leaves 3 free on
 * each side. The claim-all button goes straight to the page's layer, not through the rows.
 */
const taskPage = (
  <node name="task">
    <BingXueDongJiRenWuLayer p_list="list" />
    <PageHead look={look} text="完成任务，赢雪球、钥匙与悬赏积分">
      <TextButton
        name="claimAll"
        text="一键领取"
        size={[146, 46]}
        at={[288, 1]}
        onClick={call(BingXueDongJiRenWuLayer, 'onClickGetAll')}
      />
    </PageHead>
    <TaskList row={<TaskRow captioned awards={3} width={BELOW_HEAD.size[0] - 6} />} />
  </node>
);

const giftPage = (
  <node name="gift">
    <BingXueDaLiBaoLayer />
    <PageHead look={look} text="冰雪礼包，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余" />
  </node>
);

/**
 * RANK_GROUNDS comes from the same kit module as RankBoard, so the backgrounds the layer works
 * with belong to the board it is paired with.
 */
const rankPage = (
  <node name="rank">
    <BingXueRankLayer p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <PageHead look={look} text="雪人等级榜，奖励在活动结束后发放" />
    <RankBoard classic />
  </node>
);

/**
 * The order of subContentPrefabs must match the order of tabs: wantedPage is first and belongs to
 * 冰雪悬赏, elkPage is fifth and belongs to 麋鹿寻宝. Moving an entry in one list alone would put a page
 * under the wrong caption.
 */
export default (
  <node name="bingxueMain">
    <BingXueMainLayer
      {...HUB_NODES}
      subContentPrefabs={[wantedPage, battlePage, taskPage, giftPage, elkPage, rankPage]}
      timeLab="actTime"
    />
    <HubFrame
      look={look}
      tabs={['冰雪悬赏', '雪人作战', '冬季任务', '冰雪礼包', '麋鹿寻宝', '雪人排行']}
      dotKeys={Activity334RedType}
      onRule={call(BingXueMainLayer, 'onRuleClick')}
    />
  </node>
);
