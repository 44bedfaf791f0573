/*
 * Builds the ranking window from the kit's panel, head and rank board. The layer gets the list and
 * the player's own row by name, along with the backgrounds from the board's own module.
 */
import { Activity335Rank } from '@game/client/handle/layerScript/Activity/335/Activity335Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { look } from '../parts/look';

export default (
  <node name="NeZhaRank">
    <Activity335Rank p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <EventPanel look={look} title="哪吒排行" onClose={call(Activity335Rank, 'onClose')}>
      <PageHead look={look} text="击中哪吒得积分，奖励在活动结束后发放" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
