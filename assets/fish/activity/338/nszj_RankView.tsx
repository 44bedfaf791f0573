/*
 * Lays out the damage ranking from the kit's panel, heading and board. RankView gets the names of
 * the list and of the player's own row, and the row backgrounds from the same kit module as the
 * board.
 */
import { Activity_338_rank as RankView } from '@game/client/handle/layerScript/Activity/338/Activity_338_rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { look } from './parts/look';

export default (
  <node name="nszj_RankView">
    <RankView p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <EventPanel look={look} title="伤害排行" onClose={call(RankView, 'onClose')}>
      <PageHead look={look} text="累计伤害榜，奖励在活动结束后发放" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
