import { SquareButton } from '@game/assets/theme';
import { Layout, type Pair } from '@game/engine';
import { click, FeatureButton, pictureOf, Slots } from './buttons';

const COLUMNS = 3;
const CELL = 88;
const PADDING = 8;
const [WIDTH, HEIGHT] = [COLUMNS * CELL + 2 * PADDING, 2 * CELL + 2 * PADDING];

export const MENU_SLOTS = [0, 1, 2, 3, 4, 5].map((slot): Pair => [
  ((slot % COLUMNS) - 1) * CELL,
  -PADDING - (Math.floor(slot / COLUMNS) + 0.5) * CELL,
]);

const Item = (props: Parameters<typeof FeatureButton>[0]) => <FeatureButton size={[CELL, CELL]} {...props} />;

/** The button in the top right corner, and the menu that slides down from it. */
export const CornerMenu = () => (
  <node name="rigthTopNode" at={[532, 289]}>
    <layout name="rightTopBtnLayout" type="row">
      <SquareButton name="more" icon={pictureOf('more')} onClick={click('onClickTopRightPanelBtnClick')} />
    </layout>
    <mask name="menuWindow" size={[WIDTH, HEIGHT + 3]} anchor={[0.5, 0]} at={[30 - WIDTH / 2, -38 - HEIGHT]}>
      <node name="menu" size={[WIDTH, HEIGHT]} anchor={[0.5, 0]} at={[0, HEIGHT + 3]}>
        <Slots row="menu" places={MENU_SLOTS} />
        <blocker name="items" spriteFrame="theme/row-dark" size={[WIDTH, HEIGHT]} anchor={[0.5, 1]} at={[0, HEIGHT]}>
          <Layout type="grid" padding={PADDING} autoHeight />
          <Item name="bank" text="银行" onClick={click('onClickBank')} />
          <Item name="fishTest" text="捕鱼试炼" onClick={click('onClickFishTest')} />
          <Item name="chengjiu" text="成就" onClick={click('onClickChengJiu')} />
          <Item name="shenqi" text="神器" onClick={click('onClickShenQi')} />
          <Item name="giftShop" icon="crystal" text="水晶商店" onClick={click('onClickCystal')} />
          <Item name="logOut" text="切换账号" onClick={click('onBackLoginScene')} />
        </blocker>
      </node>
    </mask>
  </node>
);
