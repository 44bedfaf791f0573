/*
 * Lays out the voyage ranking: a shared event panel with a heading and rank board. The controller
 * receives its list and own-rank row by node name, plus two row backgrounds, and handles closing.
 */
import { Activity_408_rank } from '@game/client/handle/layerScript/Activity/408/Activity_408_rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="rankView">
    <Activity_408_rank p_list="list" myRankNode="myRank" bgSps={[RANK_GROUNDS[0], 'theme/row']} />
    <EventPanel look={look} title="航海排行" onClose={call(Activity_408_rank, 'onClose')}>
      <PageHead look={look} text="航海排行根据航海总时间排行,使用时光沙漏不影响航海时间" />
      <RankBoard />
    </EventPanel>
  </node>
);
