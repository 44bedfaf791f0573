/*
 * Shows the money tree's rules as a single picture with the text already drawn into it, so new
 * wording must be made in the art, not here.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Icon } from '@game/assets/theme';
import { MoneyTreeRuleLayerScript as Rule } from '@game/client/handle/layerScript/moneyTree/MoneyTreeRuleLayerScript';
import { call } from '@game/engine';
import { look } from './parts/moneyTree';

export default (
  <node name="moneyTreeRule">
    <Rule ruleSp="rules" />
    <EventPanel look={look} title="活动规则" size={[740, 460]} onClose={call(Rule, 'onClickClose')}>
      <Icon name="rules" picture={`${look}/rules`} size={[660, 350]} />
    </EventPanel>
  </node>
);
