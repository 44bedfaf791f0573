/*
 * Offers three gift packs side by side, each with its awards, a buy button and a line for the
 * purchases left. The packs start inactive and reach the script as an array of node names. The
 * children have the same names in every pack, so they must be looked up within a pack.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Icon, Rich, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { ShenQiGiftView as View } from '@game/client/handle/layerScript/shenQi/ShenQiGiftView';
import { call } from '@game/engine';
import { look, RES } from '../parts/look';

/**
 * The index gives a pack its node name, its column and the size of its icon: x = -276, 0 and 276,
 * with sides of 70, 84 and 98. Columns 266 wide thus stand 10 apart.
 */
const PACKS = ['灵气礼包', '仙缘礼包', '神恩礼包'];

export default (
  <node name="ShenQiGiftView">
    <View p_giftNodeAry={PACKS.map((_, index) => `pack${index}`)} />
    <EventPanel look={look} title="神器礼包" size={[900, 560]} onClose={call(View, 'onClickClose')}>
      {PACKS.map((title, index) => (
        <Row name={`pack${index}`} size={[266, 450]} at={[276 * (index - 1), 0]} active={false}>
          <Text text={title} fontSize={30} at={[0, 192]} />
          <Icon picture={`${RES}libao`} side={70 + 14 * index} at={[0, 124]} />
          <node name="ly">
            <AwardRow name="topLy" count={3} side={74} at={[0, 36]} />
            <AwardRow name="bottomLy" count={3} side={74} at={[0, -44]} />
          </node>
          <Text name="label" fontSize={20} color={colors.faded} at={[0, -102]} />
          <BuyButton name="buyBtnB" icon="theme/ticket" at={[0, -150]} />
          <Rich name="leftTimes" wrap={false} at={[0, -202]} />
        </Row>
      ))}
    </EventPanel>
  </node>
);
