/*
 * Shows the phone number already bound. The number's text is left blank here and its name is given
 * to the script. The panel gets no close handler, so the back button is the way out laid down
 * here.
 */
import { Icon, Panel, Text, TextButton, colors, panelSizes } from '@game/assets/theme';
import { BindingPhoneSuccScript } from '@game/client/handle/layerScript/userCenter/BindingPhoneSuccScript';
import { call } from '@game/engine';

export default (
  <node name="bindingPhoneSuccess">
    <BindingPhoneSuccScript phoneLab="number" />
    <Panel title="绑定手机" size={panelSizes.small} />
    <Icon picture="fish/userCenter/phone" side={140} at={[-160, 30]} />
    <Text text="已绑定的手机号" color={colors.faded} at={[70, 64]} />
    <Text name="number" fontSize={42} at={[70, 10]} />
    <TextButton name="back" text="返回" at={[0, -112]} onClick={call(BindingPhoneSuccScript, 'onClickBackBtn')} />
  </node>
);
