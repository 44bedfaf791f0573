/*
 * Assembles the main screen of activity 418 from four pages, a shared hub frame and a separate
 * gold button for the gift packs. Activity418MainView receives the pages as a list, while HubFrame
 * receives the tab captions and red-dot keys. The rule button and the gift button both go through
 * clickBtnCb and differ in the HubButton value they pass.
 */
import { Icon, TextButton } from '@game/assets/theme';
import { Activity418RedType } from '@game/client/handle/layerScript/Activity/418/Act418Data';
import { Activity418MainView, HubButton } from '@game/client/handle/layerScript/Activity/418/Activity418MainView';
import { Activity418Rank } from '@game/client/handle/layerScript/Activity/418/Activity418Rank';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { GiftPage } from './parts/GiftPage';
import { look } from './parts/look';
import { roadPage } from './parts/roadPage';
import { taskPage } from './parts/taskPage';

/**
 * The script refers to its list by the name list, so that name has to match a node inside
 * RankBoard.
 */
const rankPage = (
  <node name="rank">
    <Activity418Rank p_list="list" bgSps={[RANK_GROUNDS[0], 'theme/row']} />
    <PageHead look={look} text="寻宝榜：前进的步数越多，名次越高" />
    <RankBoard />
  </node>
);

/**
 * Pages and tab captions are matched by position: road, task, rank, gift. Reorder both arrays
 * together, or a tab will open the wrong page.
 */
export default (
  <node name="BigRicherMainView">
    <Activity418MainView {...HUB_NODES} subContentPrefabs={[roadPage, taskPage, rankPage, <GiftPage />]} />
    <HubFrame
      look={look}
      countsDown
      tabs={['环岛寻宝', '寻宝任务', '寻宝排行', '寻宝礼包']}
      dotKeys={Activity418RedType}
      inTab={<Icon name="mask" picture={`${look}/look/token`} side={30} at={[-66, -20]} active={false} />}
      onRule={call(Activity418MainView, 'clickBtnCb', HubButton.RULE)}
    />
    <TextButton
      name="packs"
      tone="gold"
      text="特惠礼包"
      size={[160, 56]}
      at={[476, 104]}
      onClick={call(Activity418MainView, 'clickBtnCb', HubButton.GIFT)}
    />
  </node>
);
