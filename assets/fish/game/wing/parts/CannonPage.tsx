/*
 * Builds the cannon page of the shop: a list of cannon cards and a plate with the chosen cannon's
 * preview, texts and actions. The frame comes from GearShelves, which takes the card as row
 * template and the plate's contents as children. GearButtons handles use and buy, while
 * WingCannonView handles what is particular to cannons. Both find their nodes by path, so names in
 * the tree and in the properties have to match.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { Icon, TextButton } from '@game/assets/theme';
import { GearButtons } from '@game/client/handle/Game/wing/shop/GearButtons';
import { WingCannonItem } from '@game/client/handle/Game/wing/shop/WingCannonItem';
import { WingCannonView } from '@game/client/handle/Game/wing/shop/WingCannonView';
import { WingMainView } from '@game/client/handle/Game/wing/shop/WingMainView';
import { call } from '@game/engine';
import { ACTION_Y, GEAR_ITEM_NODES, GEAR_PAGE_NODES, GearCard, GearShelves, rowButton } from './gear';
import { ButtonLook, Captioned, DeadButton, Pedestal, Price, SHOP, StarCount } from './pieces';

/**
 * With the default card height of 226 the button's centre lies at 33 - 113 = -80.
 */
const BUTTON = rowButton();
const { size } = BUTTON;
/**
 * Two of these take 304 and fit side by side on the plate, which is 330 wide.
 */
const ACTION = { size: [152, 54], fontSize: 24 } as const;
/**
 * Made for the longer captions. Beside a button of 152 it would take 372, more than the plate's
 * width.
 */
const WIDE_ACTION = { size: [220, 54], fontSize: 24 } as const;

/**
 * A card has a single button, state, and its four looks are stacked at the same size, so switching
 * looks changes the caption without moving the clickable area. The paths ly/icon and ly/lb lead
 * into the price inside the buy look.
 */
const card = (
  <GearCard>
    <WingCannonItem
      {...GEAR_ITEM_NODES}
      p_cannonIcon="cannonIcon"
      p_buyBtnIcon="ly/icon"
      p_customDesc="btn_custom/label"
      stateNode="state"
    />
    <Icon name="cannonIcon" side={130} at={[0, 12]} />
    <StarCount at={[66, 54]} />
    <button name="state" {...BUTTON}>
      <ButtonLook name="btn_custom" tone="blue" text="" size={size} />
      <ButtonLook name="btn_inUse" tone="grey" text="使用中" size={size} />
      <ButtonLook name="btn_use" tone="go" text="使用" size={size} />
      <ButtonLook name="btn_buy" tone="gold" size={size}>
        <Price height={size[1]} hasTerm />
      </ButtonLook>
    </button>
  </GearCard>
);

/**
 * Unlike a card, the plate has a separate button for each action, each with its own handler,
 * gathered in a layout that places them in a row. Names such as btn_buy also occur in the cards,
 * so the page's script is given paths that start at actions. The skin list is opened through
 * WingMainView, a script that this page does not mount itself.
 */
export const CannonPage = () => (
  <node name="cannonPage">
    <GearButtons days={1} />
    <WingCannonView
      {...GEAR_PAGE_NODES}
      p_skillDescLb="skillDesc"
      p_fettersLb="fetters"
      cannonStateNode="actions"
      p_priceLb="actions/btn_buy/ly/lb"
      p_termLb="actions/btn_buy/ly/term"
      p_btnBuySp="actions/btn_buy/ly/icon"
      p_custom="actions/btn_custom/label"
      p_upLvBtn="upgrade"
      skinRowBtn="allSkins"
    />
    <GearShelves card={card} nameY={12} stageY={140}>
      <Pedestal at={[0, 62]} scale={0.9} />
      <Preview at={[0, 106]} scale={0.76} />
      <button
        name="upgrade"
        spriteFrame={`${SHOP}upgrade`}
        at={[120, 226]}
        onClick={call(WingCannonView, 'showCannonUpLvView')}
      />
      <TextButton
        name="allSkins"
        text="快速换炮"
        tone="purple"
        size={[100, 40]}
        fontSize={18}
        at={[-106, 242]}
        onClick={call(WingMainView, 'onClickSkinList')}
      />
      <Captioned caption="技能" label="skillDesc" box={[252, 70]} at={[-150, -16]} />
      <Captioned caption="羁绊" label="fetters" box={[252, 48]} at={[-150, -90]} />
      <layout name="actions" gap={0} at={[0, ACTION_Y]}>
        <TextButton name="btn_custom" tone="blue" text="" {...ACTION} onClick={call(WingCannonView, 'onClickSource')} />
        <DeadButton name="btn_inUse" text="使用中" {...ACTION} />
        <TextButton name="btn_use" text="使用" {...ACTION} onClick={call(GearButtons, 'onClickUse')} />
        <TextButton name="btn_buy" tone="gold" {...ACTION} onClick={call(GearButtons, 'onClickBuy')}>
          <Price height={54} hasTerm />
        </TextButton>
        <TextButton
          name="btn_getAdvanced"
          tone="purple"
          text="获取进阶"
          {...ACTION}
          onClick={call(WingCannonView, 'onClickGetAdvance')}
        />
        <TextButton
          name="btn_useAdvanced"
          tone="purple"
          text="使用进阶形态"
          {...WIDE_ACTION}
          onClick={call(WingCannonView, 'onClickUseAdvance')}
        />
        <TextButton
          name="btn_useAdvancedNormal"
          text="使用普通形态"
          {...WIDE_ACTION}
          onClick={call(WingCannonView, 'onClickUseAdvanceNormal')}
        />
      </layout>
    </GearShelves>
  </node>
);
