/*
 * Gives the first season's 三国奇遇 page a pop-up frame of the fifth season, with SeasonSanGuoQiYu
 * handling the close button.
 */
import page from '@game/assets/fish/Season/season_1/pages/SEASON_SGQY';
import { SeasonSanGuoQiYu } from '@game/client/handle/Season/season_1/SeasonSanGuoQiYu';
import { call } from '@game/engine';
import { PagePopUp } from '../parts/PagePopUp';

export default (
  <PagePopUp name="season5_SanguoQiYu" title="三国奇遇" page={page} onClose={call(SeasonSanGuoQiYu, 'clickCloseCb')} />
);
