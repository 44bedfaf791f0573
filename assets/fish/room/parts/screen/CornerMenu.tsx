/*
 * Lays out the mail button, the button beside it and the window that its menu drops into. The
 * menu's box stands on the upper edge of a mask, so its items are out of sight until the menu is
 * moved down by its height. The slot nodes hang below the menu's origin and so lie within the
 * window from the start. LobbyScreen hands the names of items and slots to HallPrefabHandle, so
 * both lists must change together.
 */
import { RedDot } from '@game/assets/theme';
import { RedPointRootScript } from '@game/client/util/redpoint/RedPointRootScript';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { Layout, type Pair } from '@game/engine';
import { click, FeatureButton, Slots, TOP_BUTTON, TOP_Y, TopButton } from './buttons';

const COLUMNS = 3;
const CELL = 88;
const PADDING = 8;
/**
 * 280 by 192: three cells across and two down, with the padding on both sides.
 */
const [WIDTH, HEIGHT] = [COLUMNS * CELL + 2 * PADDING, 2 * CELL + 2 * PADDING];

/**
 * Centres of the cells, measured down from the menu's origin: slot 0 is at [-88, -52], slot 4 at
 * [0, -140].
 */
export const MENU_SLOTS = [0, 1, 2, 3, 4, 5].map((slot): Pair => [
  ((slot % COLUMNS) - 1) * CELL,
  -PADDING - (Math.floor(slot / COLUMNS) + 0.5) * CELL,
]);

/**
 * Fills a whole cell, so that three fit exactly between the paddings: 280 - 16 = 3 * 88.
 */
const Item = (props: Parameters<typeof FeatureButton>[0]) => <FeatureButton size={[CELL, CELL]} {...props} />;

/** The mail and the menu in the top right corner. Hosts that claim the corner push them to the left. */
export const CornerMenu = () => (
  <node name="rightLay" at={[534, TOP_Y]}>
    <TopButton name="mail" at={[-TOP_BUTTON.side - TOP_BUTTON.gap, 0]} onClick={click('onClickMail')}>
      <RedDot name="RD_ROOM_Mail" at={[20, 19]}>
        <RedPointScript />
      </RedDot>
    </TopButton>
    <layout name="rightTopBtnLayout" type="row">
      <TopButton name="more" onClick={click('onClickTopRightPanelBtnClick')}>
        <RedDot name="ChengJiu" at={[20, 19]}>
          <RedPointRootScript p_childerNode="../../../menuWindow" />
        </RedDot>
      </TopButton>
    </layout>
    <mask name="menuWindow" size={[WIDTH, HEIGHT + 3]} anchor={[0.5, 0]} at={[30 - WIDTH / 2, -38 - HEIGHT]}>
      <node name="menu" size={[WIDTH, HEIGHT]} anchor={[0.5, 0]} at={[0, HEIGHT + 3]}>
        <Slots row="menu" places={MENU_SLOTS} />
        <blocker name="items" spriteFrame="theme/row-dark" size={[WIDTH, HEIGHT]} anchor={[0.5, 1]} at={[0, HEIGHT]}>
          <Layout type="grid" padding={PADDING} autoHeight />
          <Item name="bank" text="银行" onClick={click('onClickBank')} />
          <Item name="fishTest" text="捕鱼试炼" onClick={click('onClickFishTest')} />
          <Item name="chengjiu" text="成就" onClick={click('onClickChengJiu')}>
            <RedDot name="ChengJiu" at={[24, 30]}>
              <RedPointScript />
            </RedDot>
          </Item>
          <Item name="shenqi" text="神器" onClick={click('onClickShenQi')} />
          <Item name="giftShop" icon="crystal" text="晶石商城" onClick={click('onClickCystal')} />
          <Item name="logOut" text="切换账号" onClick={click('onBackLoginScene')} />
        </blocker>
      </node>
    </mask>
  </node>
);
