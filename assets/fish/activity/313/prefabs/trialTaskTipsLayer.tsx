/*
 * Asks for a yes or a no: cancel and the notice's own close both run `onCloseClick`, and only the
 * confirm button runs `onOkClick`.
 */
import { Rich, TextButton } from '@game/assets/theme';
import { ShanHaiTrialTaskPopUp } from '@game/client/handle/layerScript/ShanHaiChuMo/ShanHaiTrialTaskPopUp';
import { call } from '@game/engine';
import { Golden } from '../parts/pieces';
import { Notice } from '../parts/popUps';

const close = call(ShanHaiTrialTaskPopUp, 'onCloseClick');

/**
 * The word 购买 comes after the notice so that it is drawn on top of it, and its name lets the
 * script reach it.
 */
export default (
  <node name="trialTaskTipsLayer">
    <ShanHaiTrialTaskPopUp p_richText="tips" p_goumaiLb="purchase" />
    <Notice title={undefined} onClose={close}>
      <Rich name="tips" fontSize={26} lineHeight={42} size={[520, 0]} at={[0, 36]} />
      <TextButton text="取消" tone="blue" at={[-110, -108]} onClick={close} />
      <TextButton text="确定" at={[110, -108]} onClick={call(ShanHaiTrialTaskPopUp, 'onOkClick')} />
    </Notice>
    <Golden name="purchase" text="购买" fontSize={36} at={[0, 171]} />
  </node>
);
