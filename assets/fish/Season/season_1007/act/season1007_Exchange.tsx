/*
 * Lays out the exchange shop: a grid of offers, with a purse above it whose plus button calls
 * clickAddCb. Season1007Exchange receives the grid and the purse by name, renders each offer
 * through listCall and handles a press on its state button.
 */
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, Row, SignButton, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { Season1007Exchange } from '@game/client/handle/Season/season_1007/Season1007Exchange';
import { call, type Pair } from '@game/engine';
import { SkyPanel } from '../parts/SkyPanel';

/**
 * Three columns with gaps of 8 take 808 of the list's 820 width, and two rows take 412 of its 424
 * height. A wider offer would no longer fit three across.
 */
const OFFER: Pair = [264, 202];
const STATE: Pair = [200, 54];

/**
 * The button holds three faces in one spot: the price, a mark for an offer used up today, and a
 * lock with its condition. None starts hidden here, so showing one means turning the other two
 * off. The price is a layout, which keeps icon and count together whatever the number's length.
 */
const Offer = () => (
  <Row name="offer" size={OFFER}>
    <AwardCell side={84} at={[-74, 26]} />
    <Text name="name" fontSize={22} size={[142, 60]} wrap at={[52, 42]} />
    <Text name="limit" fontSize={20} color={colors.faded} at={[52, -4]} size={[142, 26]} />
    <button name="state" size={STATE} at={[0, -62]} onClick={call(Season1007Exchange, 'clickExCb')}>
      <node name="buy">
        <sprite spriteFrame="theme/button-gold" size={STATE} />
        <layout name="cost" gap={6} at={[0, 3]}>
          <AwardIconComponent AwardBreak isPrice />
          <Icon side={36} />
          <Text name="cnt" fontSize={26} color="#7a3b00" />
        </layout>
      </node>
      <DoneMark name="finish" text="今日已兑完" />
      <node name="limit_lv">
        <Icon picture="theme/lock" side={30} at={[-106, 0]} />
        <Text name="desc" fontSize={20} color={colors.bad} size={[196, 28]} at={[12, 0]} />
      </node>
    </button>
  </Row>
);

/**
 * The names offers and purse are what the controller is given; the purse's name comes from the
 * Purse widget and not from this tree.
 */
export default (
  <node name="season1007_Exchange">
    <Season1007Exchange exList="offers" costNode="purse" />
    <SkyPanel
      title="珍宝阁"
      onClose={call(Season1007Exchange, 'clickCloseCb')}
      onRule={call(Season1007Exchange, 'clickRule')}
    >
      <list
        name="offers"
        size={[820, 424]}
        columns={3}
        gap={8}
        row={<Offer />}
        render={call(Season1007Exchange, 'listCall')}
      />
      <Purse width={180} at={[300, 254]}>
        <SignButton sign="plus" side={46} at={[86, 0]} onClick={call(Season1007Exchange, 'clickAddCb')} />
      </Purse>
    </SkyPanel>
  </node>
);
