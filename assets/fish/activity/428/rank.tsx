/*
 * Shows the ranking by number of forgings in the event's shared panel. Activity428Rank is given
 * the node names list and myRank and handles the close button.
 */
import { Activity428Rank } from '@game/client/handle/layerScript/Activity/428/Activity428Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="428Rank">
    <Activity428Rank p_list="list" p_myItem="myRank" />
    <EventPanel look={look} title="锻造排行" onClose={call(Activity428Rank, 'onClose')}>
      <PageHead look={look} text="按锻造次数排名，活动结束后通过邮件发奖" />
      <RankBoard tiers />
    </EventPanel>
  </node>
);
