/*
 * Lays out the page where balls are made, one card for each of five kinds, with a band below that
 * leads to the gift box. Yxxlh_gift gets the cards through "pies" and their name pictures through
 * PIE_NAMES. The help and gift buttons are bound to clickBtnCb here, while the make buttons on the
 * cards carry no click in the markup.
 */
import { buttonSizes, Icon, LEFT, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { GiftButton, Yxxlh_gift } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_gift';
import { call, type Pair } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { look } from './look';
import { NamedCell, PIE_NAMES } from './pieces';

/**
 * With the gap of 7 the cards step by 149, so the outer edges fall at 298 + 71 = 369, flush with
 * the 738 wide band below.
 */
const CARD: Pair = [142, 286];

/**
 * The count is anchored at its left, so it grows away from its label as digits are added.
 */
const pie = (index: number) => (
  <Row name={`pie${index}`} size={CARD} at={[(index - 2) * (CARD[0] + 7), 22]}>
    <sprite name="name" at={[0, 118]} />
    <NamedCell side={92} width={132} at={[0, 46]} />
    <Text text="拥有" fontSize={20} at={[-20, -46]} />
    <Text name="count" fontSize={24} color="#d2521b" anchor={LEFT} at={[6, -46]} />
    <Text name="score" fontSize={20} at={[0, -74]} />
    <TextButton name="make_btn" text="制作" size={[112, 48]} at={[0, -110]} />
  </Row>
);

export const giftPage = (
  <node name="gift">
    <Yxxlh_gift giftLayout="pies" piesArray={PIE_NAMES} />
    <PageHead look={look} text="一份食材做一个汤圆，集齐五种装礼盒">
      <SignButton sign="help" side={50} at={[336, 1]} onClick={call(Yxxlh_gift, 'clickBtnCb', GiftButton.RULE)} />
    </PageHead>
    <node name="pies">{PIE_NAMES.map((_, index) => pie(index))}</node>
    <sprite name="box" spriteFrame={`${look}/look/band`} size={[738, 96]} at={[0, -182]}>
      <Icon picture={`${look}/gift`} side={112} at={[-290, 12]} />
      <Outlined text="元宵礼盒：五种汤圆各一个，积分更多" fontSize={24} at={[-26, 2]} />
      <TextButton
        name="makeGift"
        tone="gold"
        text="去制作"
        size={buttonSizes.medium}
        at={[270, 0]}
        onClick={call(Yxxlh_gift, 'clickBtnCb', GiftButton.MAKE_GIFT)}
      />
    </sprite>
  </node>
);
