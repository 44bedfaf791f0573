import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { MessageRule } from '@game/client/handle/layerScript/Activity/kit/MessageRule';
import { newRulePlus as NewRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { call, type Children } from '@game/engine';
import { EventPanel, type Looks } from './frames';

/** A whole rule view in the event's look, whose data is the text. */
export const EventRule = ({ look, title = '活动规则' }: Looks & { title?: string }) => (
  <node name="ruleView">
    <NewRulePlus text="text" />
    <EventPanel look={look} title={title} size={panelSizes.medium} onClose={call(NewRulePlus, 'clickCloseCb')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);

/** The same for a `MessageRule`, which is its child. */
export const MessageRuleView = ({ look, children }: Looks & { children: Children }) => (
  <node name="ruleView">
    {children}
    <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(MessageRule, 'onClickClose')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
