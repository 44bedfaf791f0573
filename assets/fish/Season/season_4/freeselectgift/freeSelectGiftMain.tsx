/*
 * Lays out the page where gifts are picked from a list into two carts, each bought as a whole. The
 * tree holds only nodes and their first state; Main gets the paths of the nodes it works on as p_
 * props, and slot clicks, list rows and the close button call its methods by name. Renaming a node
 * therefore means changing its path too. Much starts inactive, such as marks, lights and slot
 * icons.
 */
import { WIDE_PAGE } from '@game/assets/fish/Season/public/parts/WideHub';
import { BACKDROP_SIZE, Cell, CloseButton, colors, grown, Icon, Outlined, Row, Text, Toast } from '@game/assets/theme';
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { selectFreeGiftMain as Main } from '@game/client/handle/Season/season_4/selectFreeGiftMain';
import { Animation, call, type Clip, type HandlerCall, type Pair } from '@game/engine';
import { look, type Stall, STALLS } from './parts/look';

/**
 * Frame, paper and contents share this centre, so they move together.
 */
const PAGE_AT: Pair = [74, -42];
const SLOT = 92;
/**
 * Six columns of 148 with five gaps of 6 take 918 of the list's 930, and two rows with one gap
 * take 230 of its 236. A larger item would no longer fit.
 */
const ITEM: Pair = [148, 112];

/**
 * The opacity ends at the 255 where it began, so the loop has no jump.
 */
const PICKED: Clip = { name: 'picked', seconds: 0.9, loop: true, nodes: { '.': { opacity: [255, 150, 255] } } };

const Slot = ({ index, onClick }: { index: number; onClick: HandlerCall }) => (
  <button name={`slot${index}`} spriteFrame={`${look}/place`} size={[SLOT, SLOT]} onClick={onClick}>
    {/* What lies there covers the empty place. */}
    <Cell name="delete" side={SLOT} active={false}>
      <Icon picture="theme/close" side={32} at={[38, 38]} />
    </Cell>
    <Icon name="sp" side={70} at={[0, 8]} active={false} />
    <Outlined name="count" fontSize={20} size={[84, 26]} at={[0, -32]} />
  </button>
);

interface CartProps {
  name: Stall;
  /**
   * The method of Main that a click on a slot calls. It gets the slot's number as a string: the
   * third slot on the right is slot2 and calls onClickRightAdd with '2'.
   */
  onSlot: 'onClickLeftAdd' | 'onClickRightAdd';
}

const Cart = ({ name, onSlot }: CartProps) => {
  const { title, slots, width, x } = STALLS[name];
  // The row is 14 narrower than the stall, so the awning hangs over it on both sides.
  const size: Pair = [width - 14, 236];
  return (
    <node name={name} at={[x, 134]}>
      <Row size={size} />
      <sprite name="light" spriteFrame="theme/row-chosen" size={size} active={false} />
      <sprite name="awning" spriteFrame={`${look}/awning${name === 'left' ? 'Left' : 'Right'}`} at={[0, 98]} />
      <sprite name="sign" spriteFrame="theme/button-gold" size={[146, 46]} at={[0, 104]}>
        <Text text={title} fontSize={24} at={[0, 3]} />
      </sprite>
      <layout name="slots" gap={10} at={[0, 16]}>
        {Array.from({ length: slots }, (_, index) => (
          <Slot index={index} onClick={call(Main, onSlot, String(index))} />
        ))}
      </layout>
      <BuyButton icon="theme/ticket" inCoupons size={[180, 58]} at={[0, -74]}>
        {name === 'right' && (
          <sprite name="biaoqian" spriteFrame="theme/button-red" size={[72, 42]} at={[96, 28]} angle={8} active={false}>
            <Outlined name="label" fontSize={24} at={[0, 3]} />
          </sprite>
        )}
      </BuyButton>
    </node>
  );
};

/** Lies on the sign of the button. */
const Mark = ({ name, text, color }: { name: string; text: string; color: string }) => (
  <sprite name={name} spriteFrame="theme/pill" size={[76, 36]} at={[32, 10]} active={false}>
    <Outlined text={text} fontSize={20} color={color} />
  </sprite>
);

/**
 * One row of the list. The highlight comes first and so lies under the icon and count, while the
 * two marks come last and cover them.
 */
const Item = () => (
  <Row name="item" size={ITEM}>
    <sprite name="selectBg" spriteFrame="theme/row-chosen" size={ITEM} active={false}>
      <Animation clips={[PICKED]} />
    </sprite>
    <button name="btn" size={ITEM}>
      <Icon picture="theme/plus" side={38} at={[42, 10]} />
    </button>
    <Icon side={66} at={[-34, 12]} />
    <Text name="count" fontSize={22} at={[0, -38]} />
    <Mark name="ygm" text="已购买" color="#ffe680" />
    <Mark name="ytj" text="已添加" color="#c8ff9a" />
  </Row>
);

/**
 * Gives paths such as left/slots/slot0 and left/slots/slot1. The counts 2 and 4 passed below
 * repeat the slots of STALLS and have to change with them.
 */
const slotsOf = (cart: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${cart}/slots/slot${index}`);

export default (
  <blocker name="freePick" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Main
      p_selectShopCarLigthBg={['left/light', 'right/light']}
      p_leftShopCarContentAry={slotsOf('left', 2)}
      p_rightShopCarContentAry={slotsOf('right', 4)}
      p_leftRefrshTime="refresh"
      p_list="list"
      p_leftBuyBtn="left/buyBtn"
      p_rightBuyBtn="right/buyBtn"
    />
    <Figure look={look} at={[-490, -80]} scale={0.72} />
    <Icon name="title" picture={`${look}/look/title`} size={[400, 84]} at={[-320, 276]} />
    <Toast size={[280, 40]} at={[80, 276]}>
      <Outlined name="refresh" fontSize={22} size={[260, 32]} />
    </Toast>
    <sprite spriteFrame={`${look}/look/frame`} size={grown(WIDE_PAGE, 30)} at={PAGE_AT} />
    <sprite spriteFrame={`${look}/look/paper`} size={WIDE_PAGE} at={PAGE_AT} />
    <node at={PAGE_AT}>
      <Cart name="left" onSlot="onClickLeftAdd" />
      <Cart name="right" onSlot="onClickRightAdd" />
      <Text text="点击加号放入礼包，点击格子可取出" fontSize={20} color={colors.faded} at={[0, -4]} />
      <list
        name="list"
        size={[930, 236]}
        at={[0, -140]}
        columns={6}
        gap={6}
        row={<Item />}
        render={call(Main, 'listCall')}
      />
    </node>
    <CloseButton at={[514, 276]} onClick={call(Main, 'onClickClose')} />
  </blocker>
);
