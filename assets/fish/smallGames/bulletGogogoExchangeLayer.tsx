/*
 * A purchase dialog for two kinds of goods, tickets and treasure cards, each with its own group of
 * controls. The price, the remaining amount and the buttons for the maximum and for confirming are
 * shared. Every input goes to the Exchange script, which finds the nodes by the names in its
 * props.
 */
import { Icon, Panel, panelSizes, SignButton, SliderBar, Text, TextButton, TextField } from '@game/assets/theme';
import { ExchangeFrameScript as Exchange } from '@game/client/handle/layerScript/DragonTreasure/ExchangeFrameScript';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/bulletGo';
import { call } from '@game/engine';

/**
 * Seven digits allow at most 9,999,999. The ticket field sets its narrower size after spreading
 * this, since the later prop wins.
 */
const FIELD = { size: [170, 56], align: 'center', fontSize: 28, inputMode: 'numeric', maxLength: 7 } as const;

/**
 * The caption says that the named goods are bought with lucky beans.
 */
const Goods = ({ id, name }: { id: number; name: string }) => (
  <>
    <Icon picture={`fish/bag/icon/${id}`} side={84} at={[-190, 76]} />
    <Text text={`用幸运豆购买${name}`} fontSize={30} at={[30, 94]} />
  </>
);

/**
 * The two groups cover the same area, so only one may be active at a time; the tickets start out
 * shown. The card controls share one handler and tell it by 'reduce', 'end' or 'add' what
 * happened.
 */
export default (
  <node name="bulletGogogoExchangeLayer">
    <Exchange
      bulletGoNode="tickets"
      progressBarBG="slider"
      cntEditLab="ticketCount"
      duobaoNode="cards"
      duobaoEdit="cardCount"
      reduceBtn="minus"
      addBtn="plus"
      priceLab="price"
      leftLab="left"
    />
    <Panel title="购买" size={panelSizes.small} onClose={call(Exchange, 'onClickClose')} />
    <node name="tickets">
      <Goods id={props.TICKET.id} name="奖券" />
      <SliderBar tone="gold" size={[210, 20]} at={[-140, -20]} onSlide={call(Exchange, 'onSlide')} />
      <TextField
        name="ticketCount"
        {...FIELD}
        size={[130, 56]}
        at={[62, -20]}
        onEnd={call(Exchange, 'onTicketsTyped')}
      />
    </node>
    <node name="cards" active={false}>
      <Goods id={PropId.TREASURE_CARD} name="夺宝卡" />
      <SignButton sign="minus" side={60} at={[-200, -20]} onClick={call(Exchange, 'onCardsChanged', 'reduce')} />
      <TextField name="cardCount" {...FIELD} at={[-66, -20]} onEnd={call(Exchange, 'onCardsChanged', 'end')} />
      <SignButton sign="plus" side={60} at={[68, -20]} onClick={call(Exchange, 'onCardsChanged', 'add')} />
    </node>
    <Text name="price" fontSize={24} at={[30, 54]} />
    <Text name="left" fontSize={20} at={[0, -71]} />
    <TextButton
      name="max"
      tone="gold"
      text="最大"
      size={[110, 54]}
      at={[200, -20]}
      onClick={call(Exchange, 'onClickMax')}
    />
    <TextButton name="sure" text="确定" at={[0, -130]} onClick={call(Exchange, 'onClickSure')} />
  </node>
);
