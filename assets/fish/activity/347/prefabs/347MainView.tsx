/*
 * Lays out the lucky bag offer: the dog at the left and a sideways list of bag cards at the right.
 * Activity347Main finds the list by name, and its listCall is the render handler for each card. A
 * card carries its locked, bought and buyable parts together, and the first two start hidden.
 */
import { Icon, Outlined, Row } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity347Main } from '@game/client/handle/layerScript/Activity/347/Activity347Main';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type NodeProps, type Pair } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { OfferWindow } from '../../kit/parts/offer';
import { look } from '../parts/look';

const SIZE: Pair = [1010, 530];
/**
 * Four cards with gaps of 8 need 808, more than the list's 780, so the fourth is cut off slightly
 * and the list has to scroll.
 */
const CARD: Pair = [196, 398];
/**
 * Shared by the buy button and the mark for a bought bag, so that one can stand in for the other.
 */
const BUTTON_Y = -160;

/** Dims what has been bought. */
const Veil = (props: NodeProps) => (
  <node active={false} {...props}>
    <sprite spriteFrame="theme/round" color="#3a1040" opacity={120} size={[CARD[0] - 8, 190]} at={[0, 96]} />
    <Icon picture="theme/tick" side={64} at={[0, 92]} />
  </node>
);

/**
 * The sprites "name" and "fanli" have no frame here, so they stay empty until one is set. The
 * lock, the veil and the bought mark start inactive. Veil spreads its props after its own
 * active={false}, so a caller could override that.
 */
const Bag = () => (
  <Row name="bag" size={CARD}>
    <sprite spriteFrame={`${look}/look/band`} size={[CARD[0] - 10, 46]} at={[0, 172]} />
    <sprite name="name" at={[0, 174]} />
    <Icon name="libaoIcon" side={136} at={[0, 76]} />
    <sprite name="fanli" at={[66, 122]}>
      <Outlined name="fanliLb" fontSize={22} />
    </sprite>
    <sprite name="zhezhao" spriteFrame="theme/pill" size={[140, 30]} at={[0, -8]}>
      <Outlined name="weekLb" fontSize={19} />
    </sprite>
    <AwardRow name="awardLy" count={3} side={56} gap={4} at={[0, -70]} />
    <Icon name="wjsMask" picture="theme/lock" side={44} at={[-62, 42]} active={false} />
    <Veil name="ygmMask" />
    <BuyButton icon="theme/ticket" size={[160, 58]} at={[0, BUTTON_Y]} />
    <DoneMark name="ygm" text="已购买" at={[0, BUTTON_Y]} active={false} />
  </Row>
);

/**
 * The list is exactly as tall as a card, so changing CARD changes both.
 */
export default (
  <node name="act347">
    <DestroyUnLockPopViewList />
    <Activity347Main p_list="list" />
    <OfferWindow look={look} size={SIZE} titleAt={[-220, 222]} onClose={call(Activity347Main, 'onClickClose')}>
      <Figure look={look} at={[-394, -70]} scale={0.72} />
      <list
        name="list"
        direction="horizontal"
        size={[780, CARD[1]]}
        at={[102, -44]}
        gap={8}
        row={<Bag />}
        render={call(Activity347Main, 'listCall')}
      />
    </OfferWindow>
  </node>
);
