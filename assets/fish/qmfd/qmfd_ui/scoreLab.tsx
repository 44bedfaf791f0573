/*
 * Shows a score in gold digits; "." points the script at its own node.
 */
import { Digits } from '@game/assets/theme';
import { Activity102ScoreLabScript } from '@game/client/handle/Game/miniGames/luckyBag/Activity102ScoreLabScript';

export default (
  <Digits name="scoreLab" tone="gold" fontSize={36}>
    <Activity102ScoreLabScript scoreLab="." />
  </Digits>
);
