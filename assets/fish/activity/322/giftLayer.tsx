/*
 * Lays out the gift window, with one featured offer on a card at the left and a list of further
 * packs at the right. RabbitGiftLayer sits on the root node and is told by name which nodes to
 * work with, so each p_ string has to equal the name of a node further down. The list takes one
 * row template and uses listCall as its renderer.
 */
import { Card, colors, Outlined, Rays, RIGHT, LEFT, Row, Text, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, Strike } from '@game/assets/widgets/parts/buy';
import { RabbitGiftLayer } from '@game/client/handle/layerScript/Activity/322/side/RabbitGiftLayer';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look, pictureOf } from './parts/look';

/**
 * Template for a single pack in the list. The count beside the fixed caption has no text here, and
 * the buy button has no handler here, so both depend on code that finds them by name.
 */
const pack = (
  <Row size={[440, 150]}>
    <AwardRow name="ly" count={3} side={80} anchor={LEFT} at={[-206, 0]} />
    <Text text="今日剩余" fontSize={20} color={colors.faded} anchor={RIGHT} at={[156, 40]} />
    <Text name="leftLb" color={colors.good} anchor={LEFT} at={[160, 40]} />
    <BuyButton name="buyBtnB" icon="theme/ticket" size={[144, 58]} at={[136, -16]} />
  </Row>
);

export default (
  <node name="giftLayer">
    <RabbitGiftLayer
      p_list="list"
      p_awardNode="featured"
      p_leftCntLb="left"
      p_oldPriceLb="oldPrice"
      p_buyBtn="buyFeatured"
    />
    <EventPanel look={look} title="玉兔礼包" onClose={call(RabbitGiftLayer, 'onClickClose')}>
      <Card tone="purple" size={[296, 470]} at={[-224, 0]}>
        <Rays size={[260, 260]} at={[0, 96]} />
        <sprite spriteFrame={pictureOf('yuetu')} at={[0, 96]} />
        <Title text="超值特惠" fontSize={34} at={[0, 196]} />
        <AwardRow name="featured" count={3} side={78} at={[0, -26]} />
        <Outlined text="今日剩余次数:" fontSize={20} anchor={RIGHT} at={[50, -90]} />
        <Title name="left" fontSize={24} anchor={LEFT} at={[56, -90]} />
        <Outlined name="oldPrice" fontSize={20} at={[0, -122]}>
          <Strike />
        </Outlined>
        <BuyButton name="buyFeatured" dark icon="theme/ticket" size={[200, 64]} at={[0, -176]} />
      </Card>
      <list name="list" size={[444, 462]} at={[150, 0]} gap={6} row={pack} render={call(RabbitGiftLayer, 'listCall')} />
    </EventPanel>
  </node>
);
