/*
 * Puts the six pages of activity 342 into the shared hub frame. The Hub script receives the pages
 * as ready trees and HUB_NODES as its props, while HubFrame draws the tabs.
 */
import { Activity342RedType } from '@game/client/handle/layerScript/Activity/342/Activity_342_data';
import { Activity_342_main as Hub, HubButton } from '@game/client/handle/layerScript/Activity/342/Activity_342_main';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame } from '../kit/parts/frames';
import { coinPage } from './parts/coinPage';
import { feedbackPage } from './parts/feedbackPage';
import { giftPage } from './parts/giftPage';
import { look } from './parts/look';
import { rankPage } from './parts/rankPage';
import { reddlePage } from './parts/reddlePage';
import { signPage } from './parts/signPage';

/**
 * Pages and tab titles are matched by position, so adding or moving one means changing both lists
 * alike.
 */
export default (
  <node name="yxxlh_MainView">
    <Hub {...HUB_NODES} subContentPrefabs={[signPage, reddlePage, giftPage, coinPage, feedbackPage, rankPage]} />
    <HubFrame
      look={look}
      rises
      tabs={['元宵宝箱', '猜灯谜', '做汤圆', '暴击福罐', '元宵回馈', '积分排行']}
      dotKeys={Activity342RedType}
      ownInk
      onRule={call(Hub, 'clickBtnCb', HubButton.RULE)}
    />
  </node>
);
