/*
 * Joins the shared ranking list to the visits event's Rank component, which receives the rows
 * through listCall and the closing click through clickCloseCb.
 */
import { PLAY_RANK_NODES, PlayRank } from '@game/assets/fish/Season/public/parts/PlayRank';
import { season3SgmlRank as Rank } from '@game/client/handle/Season/season_3/season3SgmlRank';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="visitsRank">
    <Rank {...PLAY_RANK_NODES} />
    <PlayRank look={look} title="求贤排行" onRow={call(Rank, 'listCall')} onClose={call(Rank, 'clickCloseCb')} />
  </node>
);
