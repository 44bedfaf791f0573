/*
 * Puts the rule component into the kit's shared rule view, where it looks for a node named text.
 */
import { BingXueRuleLayer } from '@game/client/handle/layerScript/Activity/334/BingXueRuleLayer';
import { MessageRuleView } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default (
  <MessageRuleView look={look}>
    <BingXueRuleLayer ruleRich="text" />
  </MessageRuleView>
);
