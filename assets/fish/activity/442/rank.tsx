/*
 * Shows the damage ranking in a panel whose closing goes to Activity442Rank; the component looks
 * for "list" and "myRank", names that RankBoard must supply, as none are passed to it here.
 */
import { Activity442Rank } from '@game/client/handle/layerScript/Activity/442/Activity442Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="442Rank">
    <Activity442Rank p_list="list" p_myItem="myRank" />
    <EventPanel look={look} title="试炼排行" onClose={call(Activity442Rank, 'onClose')}>
      <PageHead look={look} text="按对首领的总伤害排名，活动结束后通过邮件发奖" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
