/*
 * Puts the first season's exchange page into a fifth-season pop-up, whose close button calls the
 * page's own handler.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_EXCHANGE';
import { SeasonExchange } from '@game/client/handle/Season/season_1/SeasonExchange';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_Exchange" title="赛季兑换" page={page} onClose={call(SeasonExchange, 'clickCloseCb')} />
);
