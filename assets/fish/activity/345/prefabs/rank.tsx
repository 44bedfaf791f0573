/*
 * Lays out the ranking panel of activity 345. Activity345Rank gets the names of its nodes and the
 * row backgrounds as props, the panel's close action calls its onClose, and RankBoard in its
 * classic form makes up the body.
 */
import { Activity345Rank } from '@game/client/handle/layerScript/Activity/345/Activity345Rank';
import { call } from '@game/engine';
import { EventPanel, PageHead } from '../../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { look } from '../parts/look';

export default (
  <node name="rank">
    <Activity345Rank p_list="list" p_myItem="myRank" bgSps={RANK_GROUNDS} />
    <EventPanel look={look} title="探险排行" onClose={call(Activity345Rank, 'onClose')}>
      <PageHead look={look} text="按累计远航功勋排名，活动结束后通过邮件发奖" />
      <RankBoard classic />
    </EventPanel>
  </node>
);
