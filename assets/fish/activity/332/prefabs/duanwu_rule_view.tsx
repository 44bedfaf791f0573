import { DWRuleLayer } from '@game/client/handle/layerScript/Activity/314/DWRuleLayer';
import { MessageRuleView } from '../../kit/parts/rule';
import { look } from '../parts/look';

export default (
  <MessageRuleView look={look}>
    <DWRuleLayer ruleRich="text" />
  </MessageRuleView>
);
