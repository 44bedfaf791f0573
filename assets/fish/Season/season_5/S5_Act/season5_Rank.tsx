/*
 * Reuses the first season's ranking page in a pop-up of the fifth season, closed through
 * SeasonRank.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_RANK';
import { SeasonRank } from '@game/client/handle/Season/season_1/SeasonRank';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_Rank" title="赛季排行" page={page} onClose={call(SeasonRank, 'clickCloseCb')} />
);
