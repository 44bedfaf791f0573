import { Panel, panelSizes } from '@game/assets/theme';
import { AgreeChoiceTipView } from '@game/client/handle/login/gates/AgreeChoiceTipView';
import { call, type MethodName } from '@game/engine';
import { Consent } from './parts/Consent';

const on = (method: MethodName<AgreeChoiceTipView>) => call(AgreeChoiceTipView, method);

export default (
  <node name="agreeChoiceTipView">
    <AgreeChoiceTipView />
    <Panel title="欢迎来到深海" size={panelSizes.small} />
    <Consent
      onPrivacy={on('showUserAgree')}
      onTerms={on('hideUserAgree')}
      no={{ name: 'cancel', text: '不同意', onClick: on('cancleBtn') }}
      yes={{ name: 'ok', text: '同意', onClick: on('sureBtn') }}
    />
  </node>
);
