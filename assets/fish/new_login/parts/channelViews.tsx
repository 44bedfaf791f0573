/*
 * Builds the login views of channels that bring their own ways to log in. Channel turns a list of
 * Way records into a row of plates above a quick start button, and the touches go to
 * ThirdLoginView unless a variant says otherwise. The custom layer works differently: it gets a
 * button template and an empty row layout.
 */
import { Caption, Icon, TextButton, type ToneName } from '@game/assets/theme';
import { loginCustomButton as HostButton } from '@game/client/handle/login/forms/loginCustomButton';
import { LoginCustomLayer } from '@game/client/handle/login/forms/LoginCustomLayer';
import { LoginPrefabHandle } from '@game/client/handle/login/forms/LoginPrefabHandle';
import { ThirdLoginView } from '@game/client/handle/login/forms/ThirdLoginView';
import { call, type Children, type HandlerCall, type MethodName, type Pair } from '@game/engine';
import { StartButton } from './controls';
import { iconOf } from './frame';

interface Way {
  /**
   * Names the plate's node; the first way's name also goes to ThirdLoginView as p_btnSp.
   */
  name: string;
  text: string;
  icon: string;
  tone: ToneName;
  handler: MethodName<ThirdLoginView>;
}

const QQ: Way = { name: 'qq', text: 'QQ登录', icon: 'penguin', tone: 'blue', handler: 'qqBtnEvent' };
const WECHAT: Way = { name: 'wx', text: '微信登录', icon: 'chat', tone: 'go', handler: 'wxBtnEvent' };
const BAIDU: Way = { name: 'bd', text: '百度登录', icon: 'paw', tone: 'blue', handler: 'bdBtnEvent' };
const VIVO: Way = { name: 'vivo', text: 'vivo登录', icon: 'phone', tone: 'blue', handler: 'vivoBtnEvent' };
const SAMSUNG: Way = { name: 'samsung', text: '三星登录', icon: 'phone', tone: 'blue', handler: 'samsungBtnEvent' };

const WAY_SIZE: Pair = [270, 76];
/**
 * Measured from centre to centre, so plates 270 wide stand 30 apart.
 */
const WAY_STRIDE = 300;

const WayPlate = ({ way: { name, text, icon, tone, handler }, x }: { way: Way; x: number }) => (
  <TextButton name={name} tone={tone} size={WAY_SIZE} at={[x, -12]} onClick={call(ThirdLoginView, handler)}>
    <Icon picture={iconOf(icon)} at={[-88, 3]} />
    <Caption tone={tone} text={text} fontSize={34} at={[28, 3]} />
  </TextButton>
);

interface ChannelProps {
  /**
   * Needs at least one entry, because Channel reads the name of the first. The row is centred: one
   * way stands at 0, two stand at -150 and 150.
   */
  ways: Way[];
  /**
   * Falls back to fastGameBtnEvent of ThirdLoginView.
   */
  onQuickStart?: HandlerCall;
  children?: Children;
}

/** The channel's ways side by side; the host may give the first a picture of its own. */
const Channel = ({ ways, onQuickStart, children }: ChannelProps) => (
  <node name="channelLogin">
    <ThirdLoginView p_btnSp={ways[0].name} />
    {children}
    {ways.map((way, index) => (
      <WayPlate way={way} x={(index - (ways.length - 1) / 2) * WAY_STRIDE} />
    ))}
    <StartButton name="fastBtn" text="快速开始" onClick={onQuickStart ?? call(ThirdLoginView, 'fastGameBtnEvent')} />
  </node>
);

/**
 * A template for LoginCustomLayer. It carries its own script, which gets the sprite "picture" by
 * name and takes the touch.
 */
const hostButton = (
  <button name="hostButton" size={WAY_SIZE} onClick={call(HostButton, 'click')}>
    <HostButton p_sp="picture" />
    <sprite name="picture" spriteFrame="theme/button-blue" size={WAY_SIZE} sizeMode="contain" />
  </button>
);

/**
 * wxAndFastLogin copies WECHAT with another handler, so yybLogin keeps the usual one. It also
 * brings LoginPrefabHandle as a child, since its quick start calls guestLogin there.
 */
export const channelViews = {
  yybLogin: <Channel ways={[QQ, WECHAT]} />,
  bdLogin: <Channel ways={[BAIDU]} />,
  vivoLogin: <Channel ways={[VIVO]} />,
  samsungLogin: <Channel ways={[SAMSUNG]} />,
  wxAndFastLogin: (
    <Channel ways={[{ ...WECHAT, handler: 'wxbBtnEvent' }]} onQuickStart={call(LoginPrefabHandle, 'guestLogin')}>
      <LoginPrefabHandle />
    </Channel>
  ),
  loginCustomLayer: (
    <node name="loginCustomLayer">
      <LoginCustomLayer loginBtnLayout="buttons" p_btn={hostButton} />
      <layout name="buttons" type="row" />
    </node>
  ),
};
