import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_GIFT';
import { SeasonGift } from '@game/client/handle/Season/season_1/SeasonGift';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_Gift">
    <EventPanel look={seasonLook(5)} title="赛季礼包" onClose={call(SeasonGift, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
