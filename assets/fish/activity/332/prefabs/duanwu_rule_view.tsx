/*
 * Mounts the rule script inside the shared message frame, where it finds its rich text by the node
 * name text.
 */
import { VoyageTimesDWRuleLayer } from '@game/client/handle/layerScript/Activity/332/VoyageTimesDWRuleLayer';
import { MessageRuleView } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default (
  <MessageRuleView look={look}>
    <VoyageTimesDWRuleLayer ruleRich="text" />
  </MessageRuleView>
);
