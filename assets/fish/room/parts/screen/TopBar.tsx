/*
 * Lays out the bar along the screen's upper edge: the player's card, the balances and two versions
 * of the small buttons, of which the smaller starts hidden. Positions count from an origin left of
 * the middle, and the anchor is shifted by the same share of the width, so the box still spans the
 * design's width. The large row ends at 795 - 344 = 451, which leaves the usual gap of 4 before
 * the mail button, whose left edge is at 455.
 */
import { Bar, colors, Icon, LEFT, Outlined, Pill, RedDot, RIGHT } from '@game/assets/theme';
import { HallPrefabButtons } from '@game/client/handle/hall/screen/HallPrefabButtons';
import { MALLVIEWNAME } from '@game/client/util/ConstantVals';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, DESIGN, type NodeProps, Widget } from '@game/engine';
import { click, pictureOf, ShadeBeyond, TOP_BUTTON, TOP_Y, TopButton } from './buttons';

/** Hosts that claim the corner put the small buttons at x 595. From this origin, that is just left of their buttons. */
const ORIGIN_X = -344;
/**
 * The shade above starts at half of this, at the upper edge of the box.
 */
const HEIGHT = 66;

/**
 * The name is also the picture's file name and what LobbyScreen looks up; `as const` keeps the
 * methods literal, so that `click` can check them.
 */
const SMALL_BUTTONS = [
  ['service', 'onClickService'],
  ['notice', 'onClickNotice'],
  ['set', 'onClickSet'],
] as const;

/**
 * Opens the mall at a page; the template turns the page into text.
 */
const mallPage = (page: MALLVIEWNAME) => call(HallPrefabButtons, 'onClickMall', `${page}`);

/**
 * The parts of a line just miss each other: the name's box ends at 172 and the VIP badge starts at
 * 174; the level ends at 100 and its bar starts at 104. Widening one means moving its neighbour.
 */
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
    <Bar name="lvPro" dark size={[112, 18]} at={[160, -12]} />
    <Outlined name="level" fontSize={20} color={colors.gold} size={[52, 26]} anchor={LEFT} at={[48, -11]} />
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

/**
 * Anchored at its right end, so the row grows to the left. `side` replaces the default of
 * TopButton: three of 44 with two gaps take 140.
 */
const SmallButtons = ({ side, children, ...props }: NodeProps & { side: number }) => (
  <layout type="row" gap={TOP_BUTTON.gap} anchor={RIGHT} {...props}>
    {SMALL_BUTTONS.map(([name, method]) => (
      <TopButton name={name} side={side} onClick={click(method)} />
    ))}
    {children}
  </layout>
);

/** The player, what he has, and the small buttons. It spans the screen, since one host sets a margin within it. */
export const TopBar = () => (
  <node
    name="top_bg"
    size={[DESIGN.width, HEIGHT]}
    anchor={[0.5 + ORIGIN_X / DESIGN.width, 0.5]}
    at={[ORIGIN_X, TOP_Y]}
  >
    <sprite name="bar" spriteFrame="fish/room/res/topBar" at={[-ORIGIN_X, 0]} />
    <ShadeBeyond color="#062a5c" opacity={230} anchor={[0.5, 0]} at={[-ORIGIN_X, HEIGHT / 2]} />
    <PlayerCard at={[-176, 0]} />
    <layout name="New Layout" type="row" gap={18} anchor={LEFT} at={[56, 1]}>
      <Pill name="score" width={190} onAdd={mallPage(MALLVIEWNAME.Score)} />
      {/* Hosts hide the holder, so that a refresh of the balances doesn't bring the pill back. */}
      <node name="zuanshi_lan" size={[150, 36]}>
        <Pill name="diamonds" icon="theme/gem" width={150} onAdd={mallPage(MALLVIEWNAME.Prop)} />
      </node>
      <Pill name="crystal" icon={pictureOf('crystal')} width={120} onAdd={click('onClickCystal')} active={false} />
    </layout>
    <SmallButtons name="noticeLayout_Big" side={TOP_BUTTON.side} at={[795, 0]}>
      <Widget />
    </SmallButtons>
    <SmallButtons name="noticeLayout_Sml" side={44} at={[595, 0]} active={false} />
  </node>
);
