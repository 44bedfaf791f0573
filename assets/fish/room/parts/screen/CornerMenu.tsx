import { SquareButton } from '@game/assets/theme';
import type { Pair } from '@game/engine';
import { click, FeatureButton, pictureOf, Slots } from './buttons';

const COLUMNS = 3;
const CELL = 88;
const SIZE: Pair = [COLUMNS * CELL + 16, 2 * CELL + 16];

const cellAt = (index: number): Pair => [
  ((index % COLUMNS) - 1) * CELL,
  SIZE[1] - 52 - Math.floor(index / COLUMNS) * CELL,
];

/** The last cell is the way back to the login. */
export const MENU_SLOTS = [0, 1, 2, 3, 4].map(cellAt);

/** The button in the top right corner, and the menu that slides down from it. */
export const CornerMenu = () => (
  <node name="rigthTopNode" at={[532, 289]}>
    <layout name="rightTopBtnLayout" type="row">
      <SquareButton name="more" icon={pictureOf('more')} onClick={click('onClickTopRightPanelBtnClick')} />
    </layout>
    <mask name="menuWindow" size={[SIZE[0], SIZE[1] + 3]} anchor={[0.5, 0]} at={[30 - SIZE[0] / 2, -38 - SIZE[1]]}>
      <blocker name="menu" spriteFrame="theme/row-dark" size={SIZE} anchor={[0.5, 0]} at={[0, SIZE[1] + 3]}>
        <Slots row="menu" places={MENU_SLOTS} />
        <FeatureButton name="bank" text="银行" onClick={click('onClickBank')} />
        <FeatureButton name="fishTest" text="捕鱼试炼" onClick={click('onClickFishTest')} />
        <FeatureButton name="chengjiu" text="成就" onClick={click('onClickChengJiu')} />
        <FeatureButton name="shenqi" text="神器" onClick={click('onClickShenQi')} />
        <FeatureButton name="giftShop" icon="crystal" text="水晶商店" onClick={click('onClickCystal')} />
        <FeatureButton
          name="logOut"
          text="切换账号"
          at={cellAt(MENU_SLOTS.length)}
          onClick={click('onBackLoginScene')}
        />
      </blocker>
    </mask>
  </node>
);
