/*
 * Puts the event's main window together from six pages, a shared frame with tabs, and a mask.
 * YouMingMain receives the pages as a list and the frame receives the tab labels as another, so
 * the two are tied by position alone. The task and rank pages are small enough to be built here.
 */
import { LEFT, Outlined } from '@game/assets/theme';
import { YouMingMain } from '@game/client/handle/layerScript/Activity/336/YouMingMain';
import { YouMingRank } from '@game/client/handle/layerScript/Activity/336/YouMingRank';
import { Activity336RedType } from '@game/client/handle/layerScript/Activity/336/YouMingShengDiConstanVals';
import { YouMingTask } from '@game/client/handle/layerScript/Activity/336/YouMingTask';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, HubMask } from '../../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { TaskList } from '../../kit/parts/tasks';
import { collectPage } from '../parts/collectPage';
import { giftPage } from '../parts/giftPage';
import { Halves } from '../parts/halves';
import { look } from '../parts/look';
import { lotteryPage } from '../parts/lotteryPage';
import { wingPage } from '../parts/wingPage';

const taskPage = (
  <node name="task">
    <YouMingTask p_list="list" />
    <Halves texts={['每日任务', '累计任务']} />
    <TaskList classic awards={3} />
  </node>
);

/**
 * Each number is the left edge of a heading, because the labels are anchored LEFT. The band is 744
 * wide, so its own left edge lies at -372.
 */
const COLUMNS = [
  ['名次', -344],
  ['昵称', -264],
  ['积分', 82],
  ['奖励', 284],
] as const;

/**
 * The list and myRank nodes are not named here, so the script's paths rely on RankBoard for them.
 */
const rankPage = (
  <node name="rank">
    <YouMingRank p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <sprite spriteFrame={`${look}/look/band`} size={[744, 52]} at={[0, 202]}>
      {COLUMNS.map(([text, x]) => (
        <Outlined text={text} fontSize={24} anchor={LEFT} at={[x, 2]} />
      ))}
    </sprite>
    <RankBoard classic noAward="无" />
  </node>
);

/**
 * Pages and tabs must keep the same order: the third page, lotteryPage, belongs to the third
 * label, 幽冥探宝. A page added to one list needs a label at the same place in the other.
 */
export default (
  <node name="336MainView">
    <YouMingMain
      {...HUB_NODES}
      subContentPrefabs={[collectPage, taskPage, lotteryPage, wingPage, giftPage, rankPage]}
      p_timeLab="actTime"
      maskNode="mask"
    />
    <HubFrame
      look={look}
      rises
      tabs={['怪物图鉴', '幽冥任务', '幽冥探宝', '幽翼兑换', '圣耀补给', '积分排行']}
      dotKeys={Activity336RedType}
      ownInk
      labelScale={0.5}
      onRule={call(YouMingMain, 'onRuleClick')}
    />
    <HubMask coversPage />
  </node>
);
