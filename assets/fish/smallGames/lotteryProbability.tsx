/*
 * Shows the probability disclosure in a large panel: the script gets the section and row
 * templates, and its layNode names the scrolling column's content layout.
 */
import { Panel, panelSizes, paperOf } from '@game/assets/theme';
import { LotteryProbability } from '@game/client/handle/layerScript/smallGames/LotteryProbability';
import { call } from '@game/engine';
import { Column, PROBABILITY_TEMPLATES } from './parts/probabilities';

export default (
  <node name="lotteryProbability">
    <LotteryProbability layNode="content" {...PROBABILITY_TEMPLATES} />
    <Panel title="概率公示" onClose={call(LotteryProbability, 'onClickClose')} />
    <Column at={paperOf(panelSizes.large).at} />
  </node>
);
