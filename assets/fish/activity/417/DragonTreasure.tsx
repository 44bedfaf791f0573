/*
 * Lays out a gift offer window: the figure and discount at the left, two shelves of awards and the
 * buy button at the right, and the time below. The component is told the `time` node by name, and
 * its methods take the buy and close clicks. The discount figure, the awards and the time have no
 * values here.
 */
import { Outlined, Toast } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Activity417MainView } from '@game/client/handle/layerScript/Activity/417/Activity417MainView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { OfferWindow } from '../kit/parts/offer';
import { look } from './parts/look';

const SIZE: Pair = [880, 500];
/**
 * Wide enough for four cells of 84 with gaps of 14: 4 * 84 + 3 * 14 = 378.
 */
const SHELF: Pair = [452, 116];

/**
 * `name` goes to the AwardRow, not to the outer node, which stays nameless. The ribbon rises to 76
 * above the shelf's middle; with the shelves at 74 and -70 that leaves 10 between the lower ribbon
 * and the upper shelf.
 */
const Shelf = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <node at={[168, y]}>
    <sprite spriteFrame={`${look}/look/paper`} size={SHELF} />
    <sprite spriteFrame={`${look}/look/band`} size={[128, 36]} at={[-150, 58]}>
      <Outlined text={text} fontSize={21} at={[0, 1]} />
    </sprite>
    <AwardRow name={name} count={4} side={84} gap={14} at={[0, -6]} />
  </node>
);

export default (
  <node name="DragonTreasure">
    <DestroyUnLockPopViewList />
    <Activity417MainView actTime="time" />
    <OfferWindow look={look} size={SIZE} titleAt={[150, 196]} onClose={call(Activity417MainView, 'clickCloseCb')}>
      <Figure look={look} at={[-262, -34]} />
      <node name="discount" at={[-372, 168]}>
        <sprite spriteFrame={`${look}/burst`} />
        <Outlined name="zhe" fontSize={58} color="#ffe680" at={[-16, 2]} />
        <Outlined text="折" fontSize={32} at={[26, -6]} />
      </node>
      <Shelf name="awards" text="礼包内容" y={74} />
      <Shelf name="sendAwards" text="额外赠送" y={-70} />
      <CostButton
        name="buyBtn"
        tone="go"
        icon="theme/ticket"
        inCoupons
        size={[220, 66]}
        at={[168, -171]}
        onClick={call(Activity417MainView, 'clickBuyCb')}
      />
      <Toast size={[320, 34]} at={[168, -233]}>
        <Outlined name="time" fontSize={20} size={[300, 28]} />
      </Toast>
    </OfferWindow>
  </node>
);
