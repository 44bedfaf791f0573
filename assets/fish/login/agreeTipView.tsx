import { Panel, panelSizes } from '@game/assets/theme';
import { AgreeTipView } from '@game/client/handle/login/gates/AgreeTipView';
import { call, type MethodName } from '@game/engine';
import { Consent } from './parts/Consent';

const on = (method: MethodName<AgreeTipView>, data?: string) => call(AgreeTipView, method, data);

export default (
  <node name="agreeTipView">
    <AgreeTipView />
    <Panel title="温馨提示" size={panelSizes.small} onClose={on('onClickBtnClose')} />
    <Consent
      onPrivacy={on('onClickBtnRead', 'ys')}
      onTerms={on('onClickBtnRead', 'yh')}
      no={{ name: 'btn_ok', text: '再想想', onClick: on('onClickBtnOk') }}
      yes={{ name: 'btn_agree', text: '同意并继续', onClick: on('onClickBtnAgree') }}
    />
  </node>
);
