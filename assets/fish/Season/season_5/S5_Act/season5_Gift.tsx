/*
 * Wraps the first season's gift page in the fifth season's pop-up and leaves closing to
 * SeasonGift.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_GIFT';
import { SeasonGift } from '@game/client/handle/Season/season_1/SeasonGift';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_Gift" title="赛季礼包" page={page} onClose={call(SeasonGift, 'clickCloseCb')} />
);
