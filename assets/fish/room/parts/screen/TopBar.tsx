import { Bar, colors, Icon, LEFT, Outlined, Pill, RedDot, SquareButton } from '@game/assets/theme';
import { HallPrefabButtons } from '@game/client/handle/hall/screen/HallPrefabButtons';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type NodeProps } from '@game/engine';
import { click, pictureOf } from './buttons';

const SMALL_BUTTONS = [
  ['service', 'onClickService'],
  ['notice', 'onClickNotice'],
  ['set', 'onClickSet'],
] as const;

const mallPage = (page: MALLVIEWNAME) => call(HallPrefabButtons, 'onClickMall', `${page}`);

const PlayerCard = (props: NodeProps) => (
  <node name="playerCard" {...props}>
    <button name="photoBtn" size={[84, 84]} at={[0, -10]} onClick={click('onClickHead')}>
      <sprite spriteFrame="fish/room/res/headGround" size={[70, 70]} />
      <Icon name="userFace" side={92} />
      <sprite name="headBorder" size={[132, 132]} />
      <RedDot name="RD_ROOM_UserCenter" at={[30, 28]}>
        <RedPointScript />
      </RedDot>
    </button>
    <Outlined name="nickName" fontSize={20} size={[124, 26]} anchor={LEFT} at={[48, 17]} />
    <Bar name="lvPro" dark size={[164, 20]} at={[130, -11]} />
    <Outlined name="level" fontSize={18} at={[130, -11]} />
    <button
      name="vipLevel"
      size={[44, 44]}
      sizeMode="contain"
      at={[196, 17]}
      spriteFrame="fish/common2/vip_new/0"
      active={false}
      onClick={mallPage(MALLVIEWNAME.Vip)}
    />
    <button name="copyId" size={[130, 24]} at={[112, -46]} onClick={click('onClickCopyEvent')}>
      <Outlined text="ID" fontSize={18} color={colors.gold} anchor={LEFT} at={[-64, 0]} />
      <Outlined name="userID" fontSize={18} anchor={LEFT} at={[-40, 0]} />
    </button>
  </node>
);

const SmallButtons = ({ side, ...props }: NodeProps & { side: number }) => (
  <layout type="row" gap={6} anchor={[1, 0.5]} {...props}>
    {SMALL_BUTTONS.map(([name, method]) => (
      <SquareButton name={name} icon={pictureOf(name)} side={side} onClick={click(method)} />
    ))}
  </layout>
);

/** The player, what he has, and the small buttons. Hosts that claim the corner count from this node's odd origin. */
export const TopBar = () => (
  <node name="top_bg" at={[-200, 288]}>
    <sprite name="bar" spriteFrame="fish/room/res/topBar" at={[200, 0]} />
    <PlayerCard at={[-320, 0]} />
    <layout name="New Layout" type="row" gap={22} anchor={LEFT} at={[-84, 1]}>
      <Pill name="score" width={204} onAdd={mallPage(MALLVIEWNAME.Score)} />
      <Pill name="zuanshi_lan" icon="theme/gem" width={150} onAdd={mallPage(MALLVIEWNAME.Prop)} />
      <Pill name="crystal" icon={pictureOf('crystal')} width={128} onAdd={click('onClickCystal')} active={false} />
    </layout>
    <SquareButton name="mail" icon={pictureOf('mail')} at={[492, 1]} onClick={click('onClickMail')}>
      <RedDot name="RD_ROOM_Mail" at={[22, 21]}>
        <RedPointScript />
      </RedDot>
    </SquareButton>
    <SmallButtons name="noticeLayout_Big" side={54} at={[699, 1]} />
    <SmallButtons name="noticeLayout_Sml" side={44} at={[672, 1]} active={false} />
  </node>
);
