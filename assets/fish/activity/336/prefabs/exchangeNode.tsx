/*
 * Draws the trade window as a list of offers, each with up to three items to give, an arrow, up to
 * two prizes and a button. YouMingExchangeNode fills the rows through listCall and takes the taps.
 */
import { Row, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { YouMingExchangeNode } from '@game/client/handle/layerScript/Activity/336/YouMingExchangeNode';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

const WIDTH = 736;
/**
 * The items start 62 from the row's left edge and step by 98, so their centres lie at -306, -208
 * and -110.
 */
const SIDE = 88;
/** Below each prize stands its name. */
const [PRIZE_SIDE, PRIZE_WIDTH] = [72, 112];

/**
 * The gap of 40 makes the prizes repeat every 112, which leaves room for names 108 wide. Both
 * prizes take 184, from x 20 to 204, and stay clear of the button, which starts at 227.
 */
const offer = (
  <Row name="offer" size={[WIDTH, 106]}>
    {[0, 1, 2].map(slot => (
      <AwardCell name={`award${slot}`} side={SIDE} at={[62 - WIDTH / 2 + slot * (SIDE + 10), 0]} />
    ))}
    <sprite spriteFrame="widgets/arrow" angle={90} scale={2} at={[-18, 0]} />
    <layout name="ly" gap={PRIZE_WIDTH - PRIZE_SIDE} at={[112, 11]}>
      {[0, 1].map(prize => (
        <AwardCell name={`prize${prize}`} side={PRIZE_SIDE}>
          <Text name="title" fontSize={20} size={[PRIZE_WIDTH - 4, 24]} at={[0, -PRIZE_SIDE / 2 - 13]} />
        </AwardCell>
      ))}
    </layout>
    <TextButton
      name="btn"
      text="兑换"
      size={[126, 60]}
      at={[WIDTH / 2 - 78, 0]}
      onClick={call(YouMingExchangeNode, 'onGetClick')}
    />
  </Row>
);

export default (
  <node name="exchangeNode">
    <YouMingExchangeNode p_list="list" />
    <EventPanel look={look} title="兑换好礼" onClose={call(YouMingExchangeNode, 'onClickClose')}>
      <list name="list" size={[WIDTH + 6, 448]} gap={6} row={offer} render={call(YouMingExchangeNode, 'listCall')} />
    </EventPanel>
  </node>
);
