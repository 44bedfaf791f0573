/*
 * Builds the login's account forms, which are made of fields, complaints and buttons around one
 * view component. Form gives LoginNewView the names of the nodes it works on, and the buttons call
 * back into that view by method name through "on". A change to a node's name therefore has to be
 * made in the view's props as well. FastLogin has no fields and talks to FastLoginItemView
 * instead; it stands alone or takes the main button's place in a form. The finished elements are
 * exported in a table keyed by form name.
 */
import { colors, LEFT, Outlined, TextButton, typeSizes } from '@game/assets/theme';
import { FastLoginItemView } from '@game/client/handle/login/forms/FastLoginItemView';
import { LoginNewView } from '@game/client/handle/login/forms/LoginNewView';
import { call, type Children, type MethodName } from '@game/engine';
import { Board } from './branding';
import {
  BackButton,
  Field,
  FIELD_Y,
  LEFT_OF_START,
  RIGHT_OF_START,
  StartButton,
  WayButton,
  WeChatButton,
} from './controls';

type Method = MethodName<LoginNewView>;

const on = (method: Method, data?: string) => call(LoginNewView, method, data);

/**
 * Sits inside a field, so its place counts from the field's centre and falls below the text. It
 * starts hidden and empty; LoginNewView gets it by name.
 */
const Complaint = ({ name }: { name: string }) => (
  <Outlined
    name={name}
    fontSize={typeSizes.small}
    font="font/body"
    color={colors.gold}
    anchor={LEFT}
    at={[-110, -40]}
    active={false}
  />
);

/**
 * The name also picks the picture. "leadsTo" is the state a touch asks for, not the present one:
 * the closed eye leads to "open" and starts visible, while the open eye in the same place starts
 * hidden.
 */
const Eye = ({ name, leadsTo }: { name: string; leadsTo: 'open' | 'close' }) => (
  <button
    name={name}
    spriteFrame={`fish/new_login/${name}`}
    at={[88, 0]}
    active={leadsTo === 'open'}
    onClick={on('eyesClick', leadsTo)}
  />
);

const SignUpButton = () => (
  <WayButton
    name="regBtn"
    icon="signUp"
    tone="teal"
    text="手机注册"
    at={RIGHT_OF_START}
    onClick={on('regPhoneClick')}
  />
);

interface FormProps {
  back: Method;
  /**
   * Run by the login button and also by the return key in the password field, so both do the same.
   */
  login?: Method;
  /** A way in without an account. It gets the main button's place, and the login a small one beside the fields. */
  quickStart?: Children;
  /**
   * Puts the WeChat button where phone sign-up would be and hands its name to the view; without it
   * the view gets no p_wxBtn at all.
   */
  offersWeChat?: boolean;
}

function Form({ back, login = 'loginClick', quickStart, offersWeChat }: FormProps) {
  // With no small login button beside them, the fields move right and the board narrows: at 68
  // they stand at -127 and 188 on a board 664 wide. At 0 they stand at -195 and 120 on 800, which
  // leaves room for the button at 316.
  const shift = quickStart ? 0 : 68;
  return (
    <node name="accountForm">
      <LoginNewView
        p_lbAccount="accountTip"
        p_lbPswd="passwordTip"
        p_edAccount="accountEdit"
        p_edPswd="passwdEdit"
        p_eyesOpen="eyeOpen"
        p_eyesClose="eyeClosed"
        p_btnBack="backBtn"
        p_btnLogin="loginBtn"
        {...(offersWeChat && { p_wxBtn: 'wxBtn' })}
      />
      <Board size={[800 - 2 * shift, 100]} at={[0, FIELD_Y - 6]} />
      <Field name="accountEdit" caption="账号：" placeholder="请输入手机号" at={[shift - 195, FIELD_Y]}>
        <Complaint name="accountTip" />
      </Field>
      <Field
        name="passwdEdit"
        caption="密码："
        placeholder="请输入密码"
        password
        at={[shift + 120, FIELD_Y]}
        onReturn={on(login)}
      >
        <Complaint name="passwordTip" />
        <Eye name="eyeClosed" leadsTo="open" />
        <Eye name="eyeOpen" leadsTo="close" />
      </Field>
      {quickStart ? (
        <TextButton name="loginBtn" tone="blue" text="登录" size={[126, 54]} at={[316, FIELD_Y]} onClick={on(login)} />
      ) : (
        <StartButton name="loginBtn" text="登录" onClick={on(login)} />
      )}
      {quickStart}
      <BackButton at={[LEFT_OF_START[0] - 110, LEFT_OF_START[1]]} onClick={on(back)} />
      <WayButton name="forgot" icon="key" text="忘记密码" at={LEFT_OF_START} onClick={on('getBackPswd')} />
      {offersWeChat ? <WeChatButton onClick={on('wxLogin')} /> : <SignUpButton />}
    </node>
  );
}

/**
 * The button's name must equal the view's "btn".
 */
const FastLogin = ({ autoLogin }: { autoLogin: boolean }) => (
  <node name="fastLogin">
    <FastLoginItemView btn="fastBtn" autoLogin={autoLogin} />
    <StartButton name="fastBtn" text="快速开始" onClick={call(FastLoginItemView, 'fastGameBtnEvent')} />
  </node>
);

/**
 * Calls LoginNewView, so it belongs inside a Form, which brings that view along.
 */
const guestStart = <StartButton name="fastBtn" text="快速开始" onClick={on('wxFastStart')} />;

export const accountForms = {
  login: <Form back="backClick" />,
  dontRegLogin: <Form back="dontRegBack" quickStart={guestStart} offersWeChat />,
  'new-login-wx': <Form back="wxBack" login="wxGoClick" quickStart={guestStart} offersWeChat />,
  'kl-login': <Form back="backClick" quickStart={<FastLogin autoLogin={false} />} />,
  fastLogin: <FastLogin autoLogin />,
};
