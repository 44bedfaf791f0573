/*
 * Builds the club income page: the player's ticket balance, the three most active members and a
 * sideways list of gifts to exchange for tickets. ClubIncomeMain drives the page and fills the
 * gift rows through listCall; a tap on a gift's button goes to it as well. Choosing an amount
 * happens in a separate overlay with its own script, which the main script knows by the node name
 * "exchangePanel".
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  buttonSizes,
  colors,
  Icon,
  LEFT,
  Outlined,
  Pill,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  TextField,
  Title,
} from '@game/assets/theme';
import { ClubIncomeExchange, Step } from '@game/client/handle/layerScript/club/shops/ClubIncomeExchange';
import { ClubIncomeMain } from '@game/client/handle/layerScript/club/shops/ClubIncomeMain';
import { call } from '@game/engine';
import { Board, ClubPanel, Overlay, RES } from './parts/pieces';

const TICKET = `${RES}ticket`;
/**
 * One entry for each star shown. The number is used for the node name, the position and the rank
 * picture.
 */
const SLOTS = [0, 1, 2];
/**
 * Builds one path per slot, so inSlots("head") gives star0/head, star1/head and star2/head. The
 * prefix is needed because the same child names repeat in every slot.
 */
const inSlots = (name: string) => SLOTS.map(slot => `star${slot}/${name}`);

/**
 * Row template without a script of its own, so its button calls the page script. Five gifts fill
 * the list exactly: 5 * 164 + 4 * 9 = 856.
 */
const Gift = () => (
  <Row name="gift" size={[164, 216]}>
    <PropFrame at={[0, 50]} />
    <Icon name="ticket" picture={TICKET} side={46} at={[-30, -20]} />
    <Text name="price" fontSize={26} anchor={LEFT} at={[0, -20]} />
    <TextButton
      name="exchangeBtn"
      text="兑换"
      size={buttonSizes.small}
      at={[0, -70]}
      onClick={call(ClubIncomeMain, 'onShopExchangeClick')}
    />
  </Row>
);

/**
 * A plain function called by SLOTS.map with the slot number, not a component that takes props.
 * Slots sit at -250, -74 and 102, which leaves room for the "more" button at 316. Slot numbers
 * count from 0 and rank pictures from 1, hence slot + 1. The name text says the place is vacant
 * until a member's name is written over it.
 */
const Star = (slot: number) => (
  <node name={`star${slot}`} at={[slot * 176 - 250, 0]}>
    <Icon name="head" side={72} at={[0, 30]} />
    <Icon picture={`theme/rank-${slot + 1}`} side={40} at={[-38, 50]} />
    <Outlined name="name" text="虚位以待" font="font/body" fontSize={20} size={[166, 28]} at={[0, -24]} />
    <Outlined name="activity" fontSize={20} color={colors.gold} size={[166, 26]} at={[0, -52]} />
  </node>
);

/**
 * Pairs a direction with a step. The minus button sends onClickReduce with Step.one and the
 * minimum button sends the same method with Step.end, so two methods serve four buttons.
 */
const on = (method: 'onClickAdd' | 'onClickReduce', step: string) => call(ClubIncomeExchange, method, step);

/**
 * The input field and the "count" text share the position [0, 44], and the script holds both. It
 * is told when editing begins, changes and ends, which lets it keep the typed value and the drawn
 * number from showing over each other. The length limit of 6 caps typing at 999999, but it does
 * not bind amounts set through the buttons.
 */
const ExchangePanel = () => (
  <Overlay name="exchangePanel">
    <ClubIncomeExchange p_editBox="field" exChangeNode="count" />
    <ClubPanel title="兑换数量" size={[640, 320]} onClose={call(ClubIncomeExchange, 'onClickClose')}>
      <TextButton text="最少" tone="blue" size={[96, 52]} at={[-232, 44]} onClick={on('onClickReduce', Step.end)} />
      <SignButton sign="minus" at={[-138, 44]} onClick={on('onClickReduce', Step.one)} />
      <TextField
        inputMode="numeric"
        maxLength={6}
        align="center"
        size={[190, 56]}
        at={[0, 44]}
        onBegin={call(ClubIncomeExchange, 'onEditDidBegan')}
        onChange={call(ClubIncomeExchange, 'editBoxCallBack')}
        onEnd={call(ClubIncomeExchange, 'onEditDidEnd')}
      />
      <Text name="count" text="0" fontSize={30} at={[0, 44]} />
      <SignButton sign="plus" at={[138, 44]} onClick={on('onClickAdd', Step.one)} />
      <TextButton text="最多" tone="blue" size={[96, 52]} at={[232, 44]} onClick={on('onClickAdd', Step.end)} />
      <TextButton
        text="确认兑换"
        size={buttonSizes.large}
        at={[0, -60]}
        onClick={call(ClubIncomeExchange, 'onExchangeClick')}
      />
    </ClubPanel>
  </Overlay>
);

/**
 * "quota" and "more" start hidden and are handed over together as p_masterNodeAry, so they can be
 * shown as a pair. The quota's pill has its own name because a second Pill, "balance", is on the
 * same page, and each path must lead to one value text. ExchangePanel comes after the main panel
 * so that it opens on top of it.
 */
export default (
  <node name="clubIncomeMainView">
    <ClubIncomeMain
      p_currentTicket="balance/value"
      p_weektTicket="quotaPill/value"
      p_headAry={inSlots('head')}
      p_nameAry={inSlots('name')}
      p_vitalityAry={inSlots('activity')}
      p_list="gifts"
      p_masterNodeAry={['quota', 'more']}
      p_exchangeNode="exchangePanel"
    />
    <ClubPanel title="俱乐部收益" size={[920, 560]} onClose={call(ClubIncomeMain, 'onCloseClick')}>
      <Text text="我的贡献券" anchor={LEFT} at={[-420, 204]} />
      <Pill name="balance" icon={TICKET} width={150} at={[-222, 204]} />
      <SignButton
        name="playRule"
        sign="help"
        side={52}
        at={[-114, 204]}
        onClick={call(ClubIncomeMain, 'onPlayerRuleClick')}
      />
      <node name="quota" at={[0, 204]} active={false}>
        <Text text="本周可打赏" anchor={RIGHT} at={[206, 0]} />
        <Pill name="quotaPill" icon={TICKET} width={150} at={[292, 0]} />
        <SignButton
          name="weekRule"
          sign="help"
          side={52}
          at={[400, 0]}
          onClick={call(ClubIncomeMain, 'onWeekRuleClick')}
        />
      </node>
      <Board size={[856, 164]} at={[0, 88]}>
        <Title text={'活跃\n之星'} lineHeight={38} at={[-372, 0]} />
        {SLOTS.map(Star)}
        <TextButton
          name="more"
          text="更多成员"
          tone="gold"
          at={[316, 0]}
          active={false}
          onClick={call(ClubIncomeMain, 'onMorePlayerClick')}
        />
      </Board>
      <list
        name="gifts"
        direction="horizontal"
        size={[856, 216]}
        gap={9}
        at={[0, -116]}
        row={<Gift />}
        render={call(ClubIncomeMain, 'listCall')}
      />
    </ClubPanel>
    <ExchangePanel />
  </node>
);
