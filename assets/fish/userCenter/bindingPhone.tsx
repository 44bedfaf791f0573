/*
 * Lays out the form that binds a phone number, with the reward on a card at the left. The rows
 * come from one table, and `rowY` keeps fields, fault lines and the code button level with each
 * other. The script is given node names as strings, so renaming a node means changing its field on
 * the script too.
 */
import {
  Card,
  Digits,
  Icon,
  LEFT,
  Outlined,
  Panel,
  RIGHT,
  Text,
  TextButton,
  TextField,
  Title,
  colors,
} from '@game/assets/theme';
import { BindPhoneLayerScript } from '@game/client/handle/layerScript/userCenter/BindPhoneLayerScript';
import { call } from '@game/engine';
import { AgreeNode } from '../new_login/parts/frame';

/**
 * `heading` becomes the text at the left; the rest is passed to the field as it stands, `name`
 * included.
 */
const FIELDS = [
  { name: 'phoneNumber', heading: '手机号', placeholder: '请输入手机号', maxLength: 11, inputMode: 'numeric' },
  { name: 'password', heading: '密码', placeholder: '6-32位密码', password: true },
  { name: 'again', heading: '确认密码', placeholder: '请再次输入密码', password: true },
  { name: 'code', heading: '验证码', placeholder: '短信验证码', maxLength: 6, inputMode: 'numeric' },
] as const;
/**
 * Rows 0 to 3 lie at 160, 84, 8 and -68.
 */
const rowY = (row: number) => 160 - row * 76;

/**
 * Lies halfway to the next row, in the 24 units left between fields 52 high and 76 apart.
 */
const Fault = ({ name, row }: { name: string; row: number }) => (
  <Text name={name} fontSize={20} color={colors.bad} anchor={LEFT} at={[-24, rowY(row) - 38]} />
);

/**
 * The grey timer lies on the same spot as the code button, is drawn after it and is slightly
 * larger, so it covers the button while it shows.
 */
export default (
  <node name="bindingPhone">
    <BindPhoneLayerScript
      phoneEdit="phoneNumber"
      pwdEdit="password"
      pwd2Edit="again"
      verCodeEdit="code"
      timeLab="seconds"
      getVerSpr="timer"
      getVerCodeBtn="getCode"
      p_awardLabel="beans"
    />
    <Panel title="绑定手机" onClose={call(BindPhoneLayerScript, 'onClickBack')} />
    <Card tone="orange" size={[240, 450]} at={[-304, -18]}>
      <sprite spriteFrame="theme/rays" size={[230, 230]} at={[0, 80]} />
      <Icon picture="fish/userCenter/phone" side={150} at={[0, 80]} />
      <Icon picture="theme/coin" side={64} at={[48, 24]} />
      <Outlined text="绑定即送" fontSize={30} at={[0, -70]} />
      <Title name="beans" size={[210, 44]} at={[0, -120]} />
    </Card>
    {FIELDS.map(({ heading, ...field }, row) => {
      // The short code field ends at 220, leaving room for the button that starts at 232. The
      // others end at 400, level with that button's right edge.
      const width = field.name === 'code' ? 250 : 430;
      // Half the width minus 30 keeps the left edge at -30 for both widths: centres at 95 for 250
      // and 185 for 430.
      return [
        <Text text={heading} fontSize={26} anchor={RIGHT} at={[-46, rowY(row)]} />,
        <TextField {...field} size={[width, 52]} at={[width / 2 - 30, rowY(row)]} />,
      ];
    })}
    <Fault name="phoneTip" row={0} />
    <Fault name="pwdTip" row={1} />
    <Fault name="verTip" row={3} />
    <TextButton
      name="getCode"
      text="获取验证码"
      tone="blue"
      size={[168, 52]}
      at={[316, rowY(3)]}
      onClick={call(BindPhoneLayerScript, 'onClickGetVerCodeBtn')}
    />
    <sprite name="timer" spriteFrame="theme/button-grey" size={[176, 60]} at={[316, rowY(3)]}>
      <Digits name="seconds" fontSize={26} at={[0, 3]} />
    </sprite>
    <AgreeNode at={[130, -146]} />
    <TextButton name="sure" text="确认绑定" at={[130, -214]} onClick={call(BindPhoneLayerScript, 'onClickSureBtn')} />
  </node>
);
