/*
 * Shows the arena rules in two scrolling columns. ArenaRuleView receives the content layout of
 * both, plus two templates to fill them with: a strip for a heading and a rich text for a rule.
 * The left scroll view is also handed over as a whole.
 */
import { Rich, Snug } from '@game/assets/theme';
import { ArenaRuleBigItemView } from '@game/client/handle/layerScript/arena/ArenaRuleBigItemView';
import { ArenaRuleSmalItemView } from '@game/client/handle/layerScript/arena/ArenaRuleSmalItemView';
import { ArenaRuleView } from '@game/client/handle/layerScript/arena/ArenaRuleView';
import { call } from '@game/engine';
import { ArenaPanel, Strip, Gold } from './parts/pieces';

/**
 * Shared by the columns and both templates, so that they change together. With centres at 216 on
 * either side, a column runs from 11 to 421, which leaves a gap of 22 in the middle.
 */
const WIDTH = 410;

const Column = ({ name, x }: { name: string; x: number }) => (
  <scrollView name={name} size={[WIDTH, 456]} at={[x, 0]}>
    <layout name="content" type="column" gap={8} />
  </scrollView>
);

/**
 * The path "." stands for the node that holds the component, here the rich text itself. That text
 * is 10 narrower than its column.
 */
export default (
  <node name="arenaRuleView">
    <ArenaRuleView
      p_leftScrollView="leftScrollView/view/content"
      p_rightScrollView="rightScrollView/view/content"
      p_leftScrollViewV="leftScrollView"
      p_bigPrefab={
        <Strip size={[WIDTH, 44]}>
          <ArenaRuleBigItemView p_title="title" />
          <Gold name="title" fontSize={26} />
        </Strip>
      }
      p_smallPrefab={
        <Rich name="rule" fontSize={22} lineHeight={33} align="left" size={[WIDTH - 10, 0]}>
          <ArenaRuleSmalItemView p_content="." />
        </Rich>
      }
    />
    <Snug pages={['leftScrollView', 'rightScrollView']} />
    <ArenaPanel title="竞技场规则" size={[920, 560]} onClose={call(ArenaRuleView, 'backClick')}>
      <Column name="leftScrollView" x={-216} />
      <Column name="rightScrollView" x={216} />
    </ArenaPanel>
  </node>
);
