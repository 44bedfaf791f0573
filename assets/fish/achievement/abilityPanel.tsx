/*
 * A small panel with two columns, the current ability and the privilege, whose values and awards
 * are filled in by the script.
 */
import { colors, Panel, panelSizes, Rich, Row, Text } from '@game/assets/theme';
import { ChengJiuNengLi } from '@game/client/handle/layerScript/achievement/ChengJiuNengLi';

/**
 * Only `heading` is text to show; `value` and `award` are node names, and must equal those given
 * to the script below.
 */
const Column = ({ heading, value, award, x }: Record<'heading' | 'value' | 'award', string> & { x: number }) => (
  <Row size={[256, 270]} at={[x, -18]}>
    <Text text={heading} fontSize={26} at={[0, 96]} />
    <Text name={value} fontSize={40} color={colors.bad} at={[0, 40]} />
    <Rich name={award} fontSize={22} lineHeight={38} at={[0, -56]} />
  </Row>
);

export default (
  <node name="abilityPanel">
    <ChengJiuNengLi p_currentNlLb="ability" p_tQValLb="privilege" p_lAwardLb="left" p_rAwardLb="right" />
    <Panel title="能力" size={panelSizes.small} />
    <Column heading="当前能力" value="ability" award="left" x={-134} />
    <Column heading="特权" value="privilege" award="right" x={134} />
  </node>
);
