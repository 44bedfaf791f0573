import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_RANK';
import { SeasonRank } from '@game/client/handle/Season/season_1/SeasonRank';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_Rank">
    <EventPanel look={seasonLook(5)} title="赛季排行" onClose={call(SeasonRank, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
