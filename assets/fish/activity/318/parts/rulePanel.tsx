/*
 * Builds the window with the lottery's rules, which the main screen hands to its script as a
 * prefab.
 */
import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { BigAwardLotteryRule } from '@game/client/handle/layerScript/bigAwardLottery/BigAwardLotteryRule';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Given to both the panel and the text, so that the text is laid out for the panel it is in.
 */
const SIZE = panelSizes.medium;

export const rulePanel = (
  <node name="lotteryRule">
    <BigAwardLotteryRule p_rule="text" />
    <EventPanel look={look} title="活动规则" size={SIZE} onClose={call(BigAwardLotteryRule, 'onClickClose')}>
      <RuleText panelSize={SIZE} at={[0, 0]} />
    </EventPanel>
  </node>
);
