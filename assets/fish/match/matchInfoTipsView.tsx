/*
 * Shows a hint with a button leading to the mall. The text is left to MatchTipsView; its box ends
 * at y -35, which keeps it clear of the button at -96.
 */
import { colors, Paragraph, TextButton } from '@game/assets/theme';
import { MatchTipsView } from '@game/client/handle/layerScript/match/MatchTipsView';
import { call } from '@game/engine';
import { MatchPanel } from './parts/pieces';

export default (
  <node name="matchInfoTipsView">
    <MatchTipsView p_content="text" />
    <MatchPanel title="温馨提示" size={[720, 400]} onClose={call(MatchTipsView, 'closeClick')}>
      <Paragraph name="text" color={colors.white} fontSize={22} lineHeight={44} size={[640, 170]} at={[0, 50]} />
      <TextButton name="pay" tone="gold" text="去商城" at={[0, -96]} onClick={call(MatchTipsView, 'payClick')} />
    </MatchPanel>
  </node>
);
