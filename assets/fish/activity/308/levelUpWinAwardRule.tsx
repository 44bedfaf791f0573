import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { LevelUpWinAwardRuleLayer } from '@game/client/handle/layerScript/Activity/308/LevelUpWinAwardRuleLayer';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

export default (
  <node name="levelUpWinAwardRule">
    <LevelUpWinAwardRuleLayer p_lb="text" />
    <EventPanel
      look={look}
      title="活动规则"
      size={panelSizes.medium}
      onClose={call(LevelUpWinAwardRuleLayer, 'click')}
    />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
