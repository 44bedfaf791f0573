import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_EXCHANGE';
import { SeasonExchange } from '@game/client/handle/Season/season_1/SeasonExchange';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_Exchange">
    <EventPanel look={seasonLook(5)} title="赛季兑换" onClose={call(SeasonExchange, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
