import { colors, Paragraph } from '@game/assets/theme';
import { MatchRuleView } from '@game/client/handle/layerScript/match/MatchRuleView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

export default (
  <node name="matchInfoRuleView">
    <MatchRuleView p_label="text" />
    <MatchPanel title="比赛规则" size={[720, 420]} onClose={call(MatchRuleView, 'closeClick')}>
      <Paragraph
        name="text"
        color={colors.white}
        fontSize={23}
        lineHeight={50}
        align="left"
        verticalAlign="top"
        size={[630, 310]}
      />
    </MatchPanel>
  </node>
);
