/*
 * Lays out the dialog that takes a code sent by text message to lock or unlock the device. The
 * script reads the code field and switches the button, the countdown and the error line, all found
 * by node name.
 */
import { Digits, LEFT, Panel, Text, TextButton, TextField, colors, panelSizes } from '@game/assets/theme';
import { ServiceLockLayerScript } from '@game/client/handle/layerScript/service/ServiceLockLayerScript';
import { call } from '@game/engine';

/**
 * "getCode" and "timer" share one position, and the timer starts inactive: it is meant to take the
 * button's place while the seconds run. The field ends at 38 and the button begins at 52, so
 * neither may grow by more than 14 towards the other.
 */
export default (
  <node name="customServiceLock">
    <ServiceLockLayerScript
      phoneTipLab="phoneTip"
      codeEdit="code"
      getCodeNode="getCode"
      leftTimeNode="timer"
      leftTimeLab="seconds"
      errorTipLab="error"
    />
    <Panel title="本机锁" size={panelSizes.small} onClose={call(ServiceLockLayerScript, 'onClickClose')} />
    <Text name="phoneTip" fontSize={24} at={[0, 88]} />
    <TextField name="code" placeholder="短信验证码" inputMode="numeric" maxLength={6} size={[260, 54]} at={[-92, 14]} />
    <TextButton
      name="getCode"
      text="获取验证码"
      tone="blue"
      size={[168, 52]}
      at={[136, 14]}
      onClick={call(ServiceLockLayerScript, 'onClickGetCode')}
    />
    <sprite name="timer" spriteFrame="theme/button-grey" size={[176, 60]} at={[136, 14]} active={false}>
      <Digits name="seconds" fontSize={26} at={[0, 3]} />
    </sprite>
    <Text
      name="error"
      text="*验证码不能为空"
      fontSize={20}
      color={colors.bad}
      anchor={LEFT}
      at={[-216, -36]}
      active={false}
    />
    <TextButton name="sure" text="确定" at={[0, -112]} onClick={call(ServiceLockLayerScript, 'onClickCommit')} />
  </node>
);
