/*
 * Draws the button that leads to the token window, with a small level bar and a red dot. The bar
 * has no name of its own here, and the script looks for it as "progressBar".
 */
import { Bar, Icon, RedDot } from '@game/assets/theme';
import { GodWarTokenEntrance } from '@game/client/handle/layerScript/GodWar/GodWarTokenEntrance';
import { call } from '@game/engine';
import { ART } from './parts/look';

export default (
  <button name="godWarTokenEntrance" size={[100, 96]} onClick={call(GodWarTokenEntrance, 'clickBtnCb')}>
    <GodWarTokenEntrance rpNode="redDot" lvPro="progressBar" />
    <Icon picture={`${ART}/token`} side={78} at={[0, 10]} />
    <Bar dark tone="gold" size={[84, 18]} progress={0} at={[0, -34]} />
    <RedDot at={[30, 36]} active={false} />
  </button>
);
