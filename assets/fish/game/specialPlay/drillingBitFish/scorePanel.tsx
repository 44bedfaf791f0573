import { Digits, Icon } from '@game/assets/theme';
import { drillingBitFishScorePanel as ScorePanel } from '@game/client/handle/Game/miniGames/drillingBit/drillingBitFishScorePanel';
import { Popping } from '../parts/pieces';
import { ART } from './parts/places';

// Hidden until the drill is fired.
export default (
  <sprite name="drillScore" spriteFrame={`${ART}sign`} size={[260, 70]} at={[0, -190]} active={false}>
    <ScorePanel p_scoreLb="score" />
    <Popping />
    <Icon picture={`${ART}drill`} side={84} at={[-108, 6]} angle={-25} />
    <Digits name="score" tone="gold" fontSize={42} size={[180, 50]} at={[20, 2]} />
  </sprite>
);
