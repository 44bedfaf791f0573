/*
 * Wraps the kit's ranking board in the event's panel and ties it to `RankView`. The component is
 * given its nodes as plain names, so `list` and `myRank` must match the names inside the board.
 */
import { CarpJumpDoorRankView as RankView } from '@game/client/handle/layerScript/Activity/343/CarpJumpDoorRankView';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { look } from '../parts/look';

export default (
  <node name="CarpJumpDoorRankView">
    <RankView p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <EventPanel look={look} title="助力排行" onClose={call(RankView, 'onClose')}>
      <PageHead look={look} text="助力次数榜，奖励在活动结束后发放" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
