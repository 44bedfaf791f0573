/*
 * Opens the first season's 战令 page in the fifth season's pop-up frame, with SeasonZhanLing
 * handling the close button.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_ZHANLIN';
import { SeasonZhanLing } from '@game/client/handle/Season/season_1/SeasonZhanLing';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_ZhanLing" title="赛季战令" page={page} onClose={call(SeasonZhanLing, 'clickCloseCb')} />
);
