import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { takeGain } from '../../effect/coin/pendingGains';
import type { SeatBase } from '../SeatBase';

/** The coins of a catch have landed. Its result has booked the gain already, so the seat only shows it, once. */
export function playScoreGain({ chairId, panel }: SeatBase, animationId: number): void {
  const gain = takeGain(animationId, chairId);
  if (!gain) return;
  panel.runScoreScaleAnim();
  panel.countUp(gain);
  void GameLayerManger.getLayerScriptForName('COINLAYER', 'CoinLayerSprite')?.addCaoonScoreLabel(String(gain));
}
