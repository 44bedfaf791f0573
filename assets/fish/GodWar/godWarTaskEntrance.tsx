/*
 * Draws the button that leads to the god war task, with a countdown-style digit line and a red
 * dot. The script's props name nodes, so "time" must stay the name of the digits.
 */
import { Digits, Icon, RedDot } from '@game/assets/theme';
import { GodWarTaskEntrance } from '@game/client/handle/layerScript/GodWar/GodWarTaskEntrance';
import { call } from '@game/engine';
import { ART } from './parts/look';

export default (
  <button name="godWarTaskEntrance" size={[100, 96]} onClick={call(GodWarTaskEntrance, 'clickBtnCb')}>
    <GodWarTaskEntrance actTime="time" rpNode="redDot" />
    <Icon picture={`${ART}/trial`} side={72} at={[0, 10]} />
    <Digits name="time" tone="gold" fontSize={22} at={[0, -32]} />
    <RedDot at={[30, 36]} active={false} />
  </button>
);
