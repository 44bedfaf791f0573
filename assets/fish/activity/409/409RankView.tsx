/*
 * Lays out the harvest ranking with the classic rank board and its percentage option. The
 * controller is given the list and the player's own row by name, and closes the panel.
 */
import { Activity409RankView } from '@game/client/handle/layerScript/Activity/409/Activity409RankView';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="409RankView">
    <Activity409RankView p_list="list" p_myItem="myRank" />
    <EventPanel look={look} title="丰收榜" onClose={call(Activity409RankView, 'onClose')}>
      <PageHead look={look} text="按敲树次数排名，活动结束时瓜分丰收奖池" />
      <RankBoard classic percentage />
    </EventPanel>
  </node>
);
