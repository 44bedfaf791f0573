/*
 * Shows the rules of a match in a scrolling panel. The paragraph has no text here and is handed to
 * MatchRuleView by name. Its width of 640 equals that of the scroll view, so change the two
 * together.
 */
import { colors, Paragraph, Snug } from '@game/assets/theme';
import { MatchRuleView } from '@game/client/handle/layerScript/match/MatchRuleView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

export default (
  <node name="matchInfoRuleView">
    <MatchRuleView p_label="text" />
    <MatchPanel title="比赛规则" size={[720, 420]} onClose={call(MatchRuleView, 'closeClick')}>
      <scrollView size={[640, 320]}>
        <Snug pages={['.']} />
        <layout name="content" type="column" padding={[0, 10]}>
          <Paragraph name="text" color={colors.white} fontSize={23} lineHeight={42} align="left" size={[640, 0]} />
        </layout>
      </scrollView>
    </MatchPanel>
  </node>
);
