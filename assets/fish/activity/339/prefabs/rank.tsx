/*
 * Frames the ranking board in the shared event panel. Activity_339Rank finds the list and the
 * player's own row by the names list and myRank, and closes the panel.
 */
import { Activity_339Rank } from '@game/client/handle/layerScript/Activity/339/Activity_339Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { RankBoard } from '../../kit/parts/rank';
import { look } from '../parts/look';

export default (
  <node name="rankView">
    <Activity_339Rank p_list="list" p_myItem="myRank" />
    <EventPanel look={look} title="年味榜" onClose={call(Activity_339Rank, 'onClose')}>
      <PageHead look={look} text="置办年货可获得积分，奖励在活动结束后通过邮件发放" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
