import { panelSizes } from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { newRulePlus as NewRulePlus } from '@game/client/util/Components/rules/newRulePlus';
import { call } from '@game/engine';
import { EventPanel, type Looks } from './frames';

/** A whole rule view in the event's look, whose data is the text. */
export const EventRule = ({ look, title = '活动规则' }: Looks & { title?: string }) => (
  <node name="ruleView">
    <NewRulePlus text="text" />
    <EventPanel look={look} title={title} size={panelSizes.medium} onClose={call(NewRulePlus, 'clickCloseCb')} />
    <RuleText panelSize={panelSizes.medium} />
  </node>
);
