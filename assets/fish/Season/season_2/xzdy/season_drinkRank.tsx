/*
 * Joins the shared ranking list to the drinking event's Rank component, which receives the rows
 * through listCall and the closing click through clickCloseCb.
 */
import { PLAY_RANK_NODES, PlayRank } from '@game/assets/fish/Season/public/parts/PlayRank';
import { season2DrinkRank as Rank } from '@game/client/handle/Season/season_2/season2DrinkRank';
import { call } from '@game/engine';
import { look } from './parts/look';

export default (
  <node name="drinkRank">
    <Rank {...PLAY_RANK_NODES} />
    <PlayRank look={look} title="海量排行" onRow={call(Rank, 'listCall')} onClose={call(Rank, 'clickCloseCb')} />
  </node>
);
