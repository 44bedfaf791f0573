import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { MessageRule } from '@game/client/handle/layerScript/Activity/kit/MessageRule';
import { newRulePlus as NewRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { call, type Children, type HandlerCall } from '@game/engine';
import { EventPanel, type Looks } from './frames';

interface EventRuleProps extends Looks {
  title?: string;
  /** In the place of the usual script: one that fills "text", and what closes it. */
  script?: Children;
  onClose?: HandlerCall;
}

/** A whole rule view in the event's look, whose data is the text. */
export const EventRule = ({
  look,
  title = '活动规则',
  script = <NewRulePlus text="text" />,
  onClose = call(NewRulePlus, 'clickCloseCb'),
}: EventRuleProps) => (
  <node name="ruleView">
    {script}
    <EventPanel look={look} title={title} size={panelSizes.medium} onClose={onClose} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);

/** The same for a `MessageRule`, which is its child. */
export const MessageRuleView = ({ look, children }: Looks & { children: Children }) => (
  <EventRule look={look} script={children} onClose={call(MessageRule, 'onClickClose')} />
);
