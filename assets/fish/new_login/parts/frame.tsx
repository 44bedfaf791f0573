/*
 * Supplies what frames the login scene: the top buttons, the build labels and the consent line,
 * along with the path helper for the login icons. The top bar and the consent line each carry the
 * script that their touches are sent to, so they can be placed without further wiring.
 */
import { CheckBox, colors, IconButton, LEFT, Outlined, RIGHT, type SpriteProps, typeSizes } from '@game/assets/theme';
import { AgreeNodeScript } from '@game/client/handle/login/gates/AgreeNodeScript';
import { LoginTopLayerView } from '@game/client/handle/login/scene/LoginTopLayerView';
import { call, type NodeProps } from '@game/engine';

export const iconOf = (name: string) => `fish/new_login/icon-${name}`;

/**
 * In order: node name, icon, caption, method. "as const" keeps the literal types, so the method
 * names can be checked against LoginTopLayerView. "kefu" is also passed as serviceBtn and must
 * change in both places.
 */
const TOP_BUTTONS = [
  ['gonggao', 'notice', '公告', 'noticeClick'],
  ['kefu', 'service', '客服', 'customServiceClick'],
  ['shezhi', 'settings', '设置', 'settingClick'],
] as const;

/** The three buttons in the top right corner. Its place is its left end. */
export const TopBar = (props: NodeProps) => (
  <layout name="topLayer" type="row" gap={8} anchor={[0, 0.5]} {...props}>
    <LoginTopLayerView serviceBtn="kefu" />
    {TOP_BUTTONS.map(([name, icon, text, method]) => (
      <IconButton name={name} icon={iconOf(icon)} text={text} side={52} onClick={call(LoginTopLayerView, method)} />
    ))}
  </layout>
);

/**
 * The caption ends at the line's origin and the value starts 2 to the right of it, so texts of
 * different lengths stay aligned.
 */
const BuildLine = ({ name, caption, y }: { name: string; caption: string; y: number }) => (
  <node name="line" at={[-50, y]}>
    <Outlined text={caption} fontSize={typeSizes.tiny} anchor={RIGHT} />
    <Outlined name={name} fontSize={typeSizes.tiny} anchor={LEFT} size={[56, 22]} at={[2, 0]} />
  </node>
);

/** "versionLabel" and "channelLabel", in the bottom right corner. */
export const BuildLabels = () => (
  <node name="build" at={[556, -304]} opacity={190}>
    <BuildLine name="versionLabel" caption="版本" y={0} />
    <BuildLine name="channelLabel" caption="渠道" y={20} />
  </node>
);

/**
 * Ticking the box and opening the agreement are separate touches with separate methods.
 */
export const AgreeNode = (props: SpriteProps) => (
  <sprite name="agree_node" spriteFrame="fish/new_login/board" size={[560, 52]} {...props}>
    <AgreeNodeScript />
    <CheckBox
      name="check_box"
      dark
      text="我已详细阅读并同意"
      at={[-240, 0]}
      onToggle={call(AgreeNodeScript, 'onAgreeReadEnd')}
    />
    <button name="btn_read_agree" size={[260, 48]} at={[124, 0]} onClick={call(AgreeNodeScript, 'onClickBtnReadAgree')}>
      <Outlined text="《用户协议与隐私政策》" color={colors.gold} />
    </button>
  </sprite>
);
