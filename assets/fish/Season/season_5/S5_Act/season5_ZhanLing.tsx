import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_ZHANLIN';
import { SeasonZhanLing } from '@game/client/handle/Season/season_1/SeasonZhanLing';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_ZhanLing">
    <SeasonDress />
    <EventPanel look={seasonLook(5)} title="赛季战令" onClose={call(SeasonZhanLing, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
