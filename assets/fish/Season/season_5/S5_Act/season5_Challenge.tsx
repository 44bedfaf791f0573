import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import page from '@game/assets/fish/Season/season_1/pages/SEASON_CHALLENGE';
import { SeasonChallenge } from '@game/client/handle/Season/season_1/SeasonChallenge';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { seasonLook } from '@game/common/data/seasons';
import { call } from '@game/engine';

export default (
  <node name="season5_Challenge">
    <SeasonDress />
    <EventPanel look={seasonLook(5)} title="赛季挑战" onClose={call(SeasonChallenge, 'clickCloseCb')}>
      {page}
    </EventPanel>
  </node>
);
