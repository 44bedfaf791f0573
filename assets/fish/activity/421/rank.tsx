/*
 * Builds the ranking window: the script on the root is given the list and the player's own row by
 * node name, and its onClose serves the panel's close button.
 */
import { Activity421Rank } from '@game/client/handle/layerScript/Activity/421/Activity421Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="rank">
    <Activity421Rank p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <EventPanel look={look} title="地宫排行" onClose={call(Activity421Rank, 'onClose')}>
      <PageHead look={look} text="累计伤害越高，排名越靠前" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
