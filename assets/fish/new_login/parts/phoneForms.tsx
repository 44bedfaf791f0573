/*
 * Builds the three forms that deal with a phone number or a new password: registering, getting an
 * account back and setting the password anew. They share two building blocks, a line with phone
 * and code and a line with the password typed twice. Each block has a matching table that tells
 * the form's view which node plays which part. A form spreads the table into its view and places
 * the block beside it.
 */
import { colors, LEFT, Outlined, TextButton, typeSizes } from '@game/assets/theme';
import { GetBackPswdView } from '@game/client/handle/login/account/phone/GetBackPswdView';
import { RegisterPhoneView } from '@game/client/handle/login/account/phone/RegisterPhoneView';
import { ResetPswdView } from '@game/client/handle/login/account/phone/ResetPswdView';
import { call, type HandlerCall, type Pair } from '@game/engine';
import { Board } from './branding';
import { BackButton, Field, FIELD_Y, RIGHT_OF_START, StartButton, WayButton } from './controls';

/** The two columns of fields, and the two lines of a form that needs both. */
const [FIRST, SECOND] = [-215, 165];
const [UPPER, LOWER] = [23, -50];
/**
 * Wide enough for a code line: its button, centred at 365 and 140 wide, ends at 435, inside the
 * board's edge at 470.
 */
const BOARD_WIDTH = 940;

/**
 * The name is required here because the complaint's name is made from it. Without a complaint text
 * the label still exists, but has no words of its own.
 */
type EntryProps = Parameters<typeof Field>[0] & { name: string; complaint?: string };

/** A field with its complaint, named after it with "Tip", below. */
const Entry = ({ name, complaint, ...props }: EntryProps) => (
  <Field name={name} {...props}>
    <Outlined
      name={`${name}Tip`}
      text={complaint}
      font="font/body"
      fontSize={typeSizes.small}
      color={colors.gold}
      anchor={LEFT}
      size={[290, 26]}
      at={[-106, -37]}
      active={false}
    />
  </Field>
);

/**
 * Keys are the view's props, values the node names in CodeLine. "phoneTip" and "codeTip" are made
 * by Entry, so renaming a field changes them too. "getCode" serves twice because the button and
 * its picture are one node.
 */
const CODE_FIELDS = {
  p_edPhone: 'phone',
  p_lbPhone: 'phoneTip',
  p_edVerify: 'code',
  p_lbVerify: 'codeTip',
  p_btnGetVerify: 'getCode',
  p_spGetVerify: 'getCode',
  p_btnCdVerify: 'countDown',
  p_lbVerifyTime: 'seconds',
};

/**
 * The asking button and the count-down share one place, and only the first starts visible. The
 * count-down has no click handler.
 */
function CodeLine({ y, onAsk }: { y: number; onAsk: HandlerCall }) {
  const buttonPlace: Pair = [SECOND + 200, y];
  return (
    <>
      <Entry
        name="phone"
        caption="手机号："
        placeholder="请输入手机号"
        complaint="*请输入正确的手机号"
        inputMode="tel"
        at={[FIRST, y]}
      />
      <Entry name="code" caption="验证码：" placeholder="请输入验证码" at={[SECOND, y]} />
      <button name="getCode" spriteFrame="fish/new_login/huoqu" at={buttonPlace} onClick={onAsk} />
      <TextButton name="countDown" tone="grey" size={[140, 52]} at={buttonPlace} dips={false} silent active={false}>
        <Outlined name="seconds" fontSize={24} at={[-42, 2]} />
        <Outlined text="秒后重发" fontSize={20} at={[16, 2]} />
      </TextButton>
    </>
  );
}

/**
 * The counterpart for PasswordLine, with the tips again named by Entry.
 */
const PASSWORD_FIELDS = {
  p_edPswd: 'password',
  p_lbPswd: 'passwordTip',
  p_edRePswd: 'repeat',
  p_lbRePswd: 'repeatTip',
};

/**
 * The shift moves both fields together: 70 puts them at -145 and 235.
 */
const PasswordLine = ({ y, caption, shift = 0 }: { y: number; caption: string; shift?: number }) => (
  <>
    <Entry name="password" caption={caption} placeholder="请输入密码" password at={[FIRST + shift, y]} />
    <Entry name="repeat" caption="确认密码：" placeholder="请再次输入密码" password at={[SECOND + shift, y]} />
  </>
);

/**
 * Two lines need a taller board, which reaches down to -105. The start button is therefore lowered
 * to -152 and scaled to 0.9, which puts its top at about -109; in its usual place it would reach
 * up to -80 and overlap the board.
 */
const regPhone = (
  <node name="regPhone">
    <RegisterPhoneView {...CODE_FIELDS} {...PASSWORD_FIELDS} p_btnReg="startBtn" />
    <Board size={[BOARD_WIDTH, 164]} at={[0, -23]} />
    <CodeLine y={UPPER} onAsk={call(RegisterPhoneView, 'getVerifyCodeClick')} />
    <PasswordLine y={LOWER} caption="密码：" />
    <StartButton text="注册并登录" at={[0, -152]} scale={0.9} onClick={call(RegisterPhoneView, 'regAndLoginClick')} />
    <BackButton at={[-260, -140]} onClick={call(RegisterPhoneView, 'backClick')} />
  </node>
);

/**
 * A single line fits the common field height, so the start and back buttons keep their default
 * places.
 */
const getBackAccount = (
  <node name="getBackAccount">
    <GetBackPswdView {...CODE_FIELDS} />
    <Board size={[BOARD_WIDTH, 100]} at={[0, FIELD_Y - 6]} />
    <CodeLine y={FIELD_Y} onAsk={call(GetBackPswdView, 'getVerifyClick')} />
    <StartButton text="下一步" onClick={call(GetBackPswdView, 'nextClick')} />
    <BackButton onClick={call(GetBackPswdView, 'backClick')} />
    <WayButton
      name="help"
      icon="service"
      text="收不到验证码"
      at={RIGHT_OF_START}
      onClick={call(GetBackPswdView, 'dontGetVerifyClick')}
    />
  </node>
);

/**
 * "startBtn" is StartButton's default name, so giving the button another name here would break
 * p_btnSend.
 */
const resetPswd = (
  <node name="resetPswd">
    <ResetPswdView {...PASSWORD_FIELDS} p_btnSend="startBtn" />
    <Board size={[780, 100]} at={[0, FIELD_Y - 6]} />
    <PasswordLine y={FIELD_Y} caption="新密码：" shift={70} />
    <StartButton text="确定并登录" onClick={call(ResetPswdView, 'okAndLoginClick')} />
    <BackButton onClick={call(ResetPswdView, 'backClick')} />
  </node>
);

export const phoneForms = { regPhone, getBackAccount, resetPswd };
