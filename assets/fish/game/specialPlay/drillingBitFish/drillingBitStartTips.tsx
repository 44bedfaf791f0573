/*
 * Shows the sign that tells the player to click the sea to fire the drill, with a number beside it
 * that the script fills with the time.
 */
import { Digits, Outlined } from '@game/assets/theme';
import { drillingBitFishStartTips as StartTips } from '@game/client/handle/Game/miniGames/drillingBit/drillingBitFishStartTips';
import { Popping, TIME_FONT } from '../parts/pieces';
import { ART } from './parts/places';

export default (
  <sprite name="drillTips" spriteFrame={`${ART}sign`} size={[440, 72]} at={[0, -110]}>
    <StartTips p_timeLb="time" />
    <Popping />
    <Outlined text="点击海面，发射钻头！" fontSize={30} at={[-46, 2]} />
    <Digits name="time" font={TIME_FONT} fontSize={40} at={[156, 2]} />
  </sprite>
);
