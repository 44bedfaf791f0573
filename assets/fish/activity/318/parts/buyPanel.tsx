/*
 * Builds the window for buying token packs: three slots for a pack's contents, a count with minus
 * and plus buttons, and a buy button with the price. It is exported as a ready element, which the
 * lottery's main screen passes to its script as a prefab. Paths such as `slot0/icon` reach into
 * children, so they depend on the nesting as well as on the names.
 */
import { Cell, Outlined, PriceButton, SignButton, Text, Well } from '@game/assets/theme';
import { BigAwardLotteryBuyProp } from '@game/client/handle/layerScript/bigAwardLottery/BigAwardLotteryBuyProp';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from './look';

/**
 * `as const` keeps this a pair of numbers rather than an array of unknown length.
 */
const SIZE = [620, 430] as const;
/**
 * Builds both the slot buttons and the paths given to the script, so the two agree.
 */
const SLOTS = [0, 1, 2];
/**
 * With gaps of 54 the slots repeat every 150, which leaves 4 between names 146 wide.
 */
const SIDE = 96;
/**
 * Both titles are placed at [0, 192], one for each pack, so only one can be read at a time.
 */
const TITLES = ['海神礼包', '海神豪华礼包'];

/**
 * The slots share one handler and pass it no slot number, unlike the prizes on the lottery page.
 */
export const buyPanel = (
  <node name="buyProp">
    <BigAwardLotteryBuyProp
      p_iconAry={SLOTS.map(slot => `slot${slot}/icon`)}
      p_nameAry={SLOTS.map(slot => `slot${slot}/name`)}
      p_buyCount="count"
      p_price="buy/price"
      ticketSign="buy/icon"
      p_titileNodeAry={['title0', 'title1']}
    />
    <EventPanel look={look} size={SIZE} onClose={call(BigAwardLotteryBuyProp, 'onClickClose')}>
      {TITLES.map((text, index) => (
        <Outlined name={`title${index}`} text={text} fontSize={36} color="#ffe680" at={[0, 192]} />
      ))}
      <Text text="海神令不足，购买礼包即可继续抽奖" fontSize={22} at={[0, 130]} />
      <layout gap={54} at={[0, 52]}>
        {SLOTS.map(slot => (
          <button name={`slot${slot}`} size={[SIDE, SIDE]} onClick={call(BigAwardLotteryBuyProp, 'onClickProp')}>
            <Cell name="ground" side={SIDE} />
            <sprite name="icon" size={[76, 76]} />
            <Text name="name" fontSize={20} size={[146, 26]} at={[0, -66]} />
          </button>
        ))}
      </layout>
      <SignButton sign="minus" at={[-96, -70]} onClick={call(BigAwardLotteryBuyProp, 'onClickReduce')} />
      <Well size={[120, 46]} at={[0, -70]}>
        <Outlined name="count" fontSize={28} />
      </Well>
      <SignButton sign="plus" at={[96, -70]} onClick={call(BigAwardLotteryBuyProp, 'onClickAdd')} />
      <PriceButton name="buy" icon="theme/ticket" at={[0, -138]} onClick={call(BigAwardLotteryBuyProp, 'onClickBuy')} />
    </EventPanel>
  </node>
);
