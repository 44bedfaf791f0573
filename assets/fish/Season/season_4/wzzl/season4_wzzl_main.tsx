/*
 * Builds the event's main view from shared parts: Main gets the hub's node names and the page
 * prefabs, while WideHub draws the tabs and sends the rule button back to Main.
 */
import { HUB_NODES } from '@game/assets/fish/activity/kit/parts/frames';
import { Season4WzzlMainView as Main } from '@game/client/handle/Season/season_4/Season4WzzlMainView';
import { call } from '@game/engine';
import { WideHub } from '../../public/parts/WideHub';
import { look } from '../parts/look';
import { DrawPage } from './parts/DrawPage';
import { RankPage } from './parts/RankPage';
import { RoadPage } from './parts/RoadPage';

/**
 * The prefabs stand in the order of the tabs: 征途 goes with RoadPage, 招贤 with DrawPage and 排行 with
 * RankPage.
 */
export default (
  <node name="kingRoad">
    <Main {...HUB_NODES} subContentPrefabs={[<RoadPage />, <DrawPage />, <RankPage />]} />
    <WideHub look={look} tabs={['征途', '招贤', '排行']} onRule={call(Main, 'clickRuleCb')} />
  </node>
);
