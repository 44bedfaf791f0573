/*
 * Shows the first season's challenge page as a pop-up in the fifth season's look, closed through
 * SeasonChallenge.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_CHALLENGE';
import { SeasonChallenge } from '@game/client/handle/Season/season_1/SeasonChallenge';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_Challenge" title="赛季挑战" page={page} onClose={call(SeasonChallenge, 'clickCloseCb')} />
);
