/*
 * Provides the common frame of the gear pages: a card for the list, and the list with a details
 * plate beside it. Pages put their own script and pictures in as children and spread the node
 * tables below into their scripts' properties. Those tables hold names used in the two components,
 * so a node renamed here has to be renamed in its table too.
 */
import { colors, Glow, Icon, Outlined, Rays, Well } from '@game/assets/theme';
import { GearButtons } from '@game/client/handle/Game/wing/shop/GearButtons';
import { GearItem } from '@game/client/handle/Game/wing/shop/GearItem';
import { GearPage } from '@game/client/handle/Game/wing/shop/GearPage';
import { call, type Children, type Element, type Pair } from '@game/engine';
import { CardGround, PAGE, SHOP, Vault } from './pieces';

/**
 * Three cards and two gaps of 6 take 600 of the list's 604, so a wider card would break the three
 * columns.
 */
const CARD: Pair = [196, 226];
/** As high as the page, for a list of few. */
export const SHOWCASE_HEIGHT = PAGE.size[1];
/**
 * Measured from the card's lower edge: the button is 46 high, so its bottom stays 10 above that
 * edge at any height. For 226 it spans -103 to -57.
 */
export const rowButton = (height = CARD[1]) => ({ size: [156, 46], at: [0, 33 - height / 2] }) as const;
export const ACTION_Y = -232;

/**
 * The dot points at the card's own root, where GearCard mounts GearButtons. The flag pictures are
 * listed from flag1 to flag3, so index 0 gives flag1. The ly paths belong to the price, which the
 * page supplies with its buttons.
 */
export const GEAR_ITEM_NODES = {
  buttons: '.',
  p_name: 'gearName',
  p_flagIcon: 'flag',
  p_flagSFAry: [1, 2, 3].map(flag => `${SHOP}flag${flag}`),
  p_btnPrice: 'ly/lb',
  p_btnTerm: 'ly/term',
  p_selectNode: 'select',
  timeNode: 'time',
  leftTime: 'leftTime',
};

/** A card of a list: its script, its picture and its buttons are the children. */
export const GearCard = ({ height = CARD[1], children }: { height?: number; children?: Children }) => (
  <node name="gear" size={[CARD[0], height]}>
    <GearButtons />
    <button name="card" size={[CARD[0], height]} dips={false} onClick={call(GearItem, 'onClick')}>
      <CardGround size={[CARD[0], height]} chosen="select" />
    </button>
    <Glow color="#b8a0ff" size={[190, height * 0.66]} at={[0, 10]} opacity={150} />
    {children}
    <Icon name="gearName" size={[120, 34]} at={[0, height / 2 - 23]} />
    <sprite name="flag" at={[-68, height / 2 - 57]} scale={0.85} angle={12} />
    <Well name="time" size={[184, 26]} at={[0, 73 - height / 2]}>
      <Outlined name="leftTime" color="#9aff8a" fontSize={20} size={[176, 24]} />
    </Well>
  </node>
);

/**
 * The dot again means the node that holds the script, so a page using this table mounts
 * GearButtons on its own root.
 */
export const GEAR_PAGE_NODES = { buttons: '.', p_list: 'list', p_rightNode: 'details', p_nameSprite: 'shownName' };

/** The list, and the details on their plate. The children stand on that plate. */
export const GearShelves = ({
  card,
  nameY,
  stageY,
  children,
}: {
  /**
   * Row template that the list repeats for its entries.
   */
  card: Element;
  nameY: number;
  /**
   * Height of the turning rays' centre, so the page should place its preview around it.
   */
  stageY: number;
  /**
   * Drawn over the rays but under the shown name, which comes after them.
   */
  children?: Children;
}) => (
  <>
    <list
      name="list"
      size={[604, PAGE.size[1]]}
      at={[-88, PAGE.at[1]]}
      columns={3}
      gap={6}
      row={card}
      render={call(GearPage, 'listCall')}
    />
    <Vault name="details" size={[330, PAGE.size[1]]} at={[390, PAGE.at[1]]}>
      <Rays size={[240, 240]} color="#9a8af0" opacity={110} at={[0, stageY]} degreesPerSecond={10} />
      {children}
      <Icon name="shownName" size={[170, 44]} at={[0, nameY]} color={colors.gold} />
    </Vault>
  </>
);
