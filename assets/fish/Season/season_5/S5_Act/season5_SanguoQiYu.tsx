import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_SGQY';
import { SeasonSanGuoQiYu } from '@game/client/handle/Season/season_1/SeasonSanGuoQiYu';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_SanguoQiYu">
    <EventPanel look={seasonLook(5)} title="三国奇遇" onClose={call(SeasonSanGuoQiYu, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
