/*
 * Puts together the bars, columns and corner menu around the hall's middle, and ties them to the
 * scripts that run them. The scripts sit on the outer node, while what is seen hangs under
 * "Node_5". The link between the two is by node name, so a node renamed in Dock, TopBar,
 * CornerMenu or Sides must be renamed here too. The order under "Node_5" matters: the corner menu
 * comes last because its open window reaches over the upper end of the right column, which would
 * otherwise be drawn on top of it.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { HallPrefabHandle } from '@game/client/handle/hall/HallPrefabHandle';
import { HallActControl } from '@game/client/handle/hall/icons/HallActControl';
import { HallActIconGroup } from '@game/client/handle/hall/icons/HallActIconGroup';
import { MarqueeBar } from '../MarqueeBar';
import { click, pictureOf, slotsOf } from './buttons';
import { CornerMenu, MENU_SLOTS } from './CornerMenu';
import { Dock, LEFT_SLOTS, RIGHT_SLOTS } from './Dock';
import { Columns, LeftOffers, RightOffers } from './Sides';
import { TopBar } from './TopBar';

/**
 * A name may be a path that starts at a node deep in the tree. The small buttons need one, since
 * "notice", "service" and "set" exist in both noticeLayout_Big and noticeLayout_Sml. Each list of
 * buttons is as long as its list of slots: six for the menu, four for either side of the dock.
 * `slotsOf` makes the same names here as in `Slots`, such as "leftSlot0", so they can't drift
 * apart. The two new year lists are filled or empty together, which keeps node and picture paired.
 */
const Script = ({ isNewYear }: { isNewYear: boolean }) => (
  <HallPrefabHandle
    p_allNode="Node_5"
    userScore="score/value"
    addScoreBtn="score/plus"
    userGreenDia="diamonds/value"
    addGreenDiaBtn="diamonds/plus"
    p_greenDiamonIcon="diamonds/icon"
    p_giftIconSpriteFrame="theme/ticket"
    p_aryGreenDiaNode={['diamonds/plus']}
    p_crystalShowNode="crystal"
    crystalLb="crystal/value"
    setBigNode="noticeLayout_Big"
    noticeBtn="noticeLayout_Big/notice"
    serviceBtn="noticeLayout_Big/service"
    setBtn="noticeLayout_Big/set"
    setSmlNode="noticeLayout_Sml"
    sml_noticeBtn="noticeLayout_Sml/notice"
    sml_serviceBtn="noticeLayout_Sml/service"
    sml_setBtn="noticeLayout_Sml/set"
    mailBtn="mail"
    mailRedPointSp="RD_ROOM_Mail"
    backLoginBtn="logOut"
    backMainBtn="backMain"
    realNameBtn="realName"
    maBtn="giftCode"
    nobleNode="noble"
    p_season="season"
    p_freeIconNode="free"
    p_freePanelNode="freePanel"
    p_freePanelLyNode="freePanel"
    freeBtn="invite"
    redPackYardBtn="redPack"
    p_rightTopLyNode="menu"
    bankBtn="bank"
    p_chengjiuNode="chengjiu"
    p_shenqiNode="shenqi"
    p_btnGiftShop="giftShop"
    topRightBtnArr={['bank', 'fishTest', 'chengjiu', 'shenqi', 'giftShop', 'logOut']}
    topRightBtnNodeArr={slotsOf('menu', MENU_SLOTS)}
    p_bottomBtnLy="rows"
    bagBtn="bag"
    taskBtn="task"
    signBtn="sign"
    rankBtn="rank"
    botLeftBtnArr={['bag', 'task', 'sign', 'rank']}
    botLeftBtnNodeArr={slotsOf('left', LEFT_SLOTS)}
    leftBotSp="leftBar"
    activityBtn="activity"
    actRedPointNode="actRedPoint"
    giftBtn="gift"
    clubBtnNode="club"
    botRightBtnArr={['activity', 'gift', 'club', 'smallGame']}
    botRightBtnNodeArr={slotsOf('right', RIGHT_SLOTS)}
    rightBotSp="rightBar"
    mallBtn="mall"
    newYearRDNode="newYearRD"
    newYearSkinSpArr={isNewYear ? ['mallSp'] : []}
    newYearSkinSpfArr={isNewYear ? [pictureOf('mallNewYear')] : []}
    p_mainBottomHideNodeAry={['leftOffers', 'rigthTopNode', 'leftPanels', 'menuWindow']}
    leftActNode="leftColumn"
    leftActListLay="leftColumn/view/content"
    rightActNode="rightColumn"
    rightActListLay="rightColumn/view/content"
    p_specialActivityNode="entrances/view/content"
    actIconPre="fish/room/act_iconNode"
    sysMsgPre={<MarqueeBar />}
  />
);

/** All that surrounds the hall's middle. */
export const LobbyScreen = ({ name, isNewYear = false }: { name: string; isNewYear?: boolean }) => (
  <node name={name}>
    <HallActIconGroup p_leftGiftExpandNode="giftPanel" p_freeIconExpandNode="freeCoinPanel" />
    <Script isNewYear={isNewYear} />
    <HallActControl
      topLayout="top_bg"
      leftLayout="leftColumn/view"
      rightLayout="rightColumn/view"
      buttomLayout="bottom"
      shopNode="mall"
      specialLayout="entrances/view"
      rightTopLayout="rightLay"
    />
    <node name="Node_5">
      <Dock />
      <node name="sysMsgNode" at={[10, 216]} />
      <LeftOffers />
      <RightOffers />
      <Columns />
      <TopBar />
      <button name="backMain" size={[110, 64]} at={[-496, 182]} active={false} onClick={click('onClickBackMain')}>
        <Icon picture="theme/left" side={50} at={[-26, 0]} />
        <Outlined text="返回" fontSize={22} at={[24, 4]} />
      </button>
      <CornerMenu />
    </node>
  </node>
);
