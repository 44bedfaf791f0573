/*
 * Builds the gift page, where Choice is the button that opens the pick of a material. Its `custom`
 * node starts inactive, so the plus shows until something is chosen.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { Activity412Gift } from '@game/client/handle/layerScript/Activity/412/Activity412Gift';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { PackSlots } from '../../kit/parts/packs';
import { look } from './look';

/** Where the buyer picks a material: a plus, and then what was chosen. */
const Choice = () => (
  <button name="add" size={[76, 76]} at={[76, 64]} onClick={call(Activity412Gift, 'clickSelectRes')}>
    <sprite spriteFrame="theme/cell" size={[76, 76]} />
    <Icon name="add" picture="theme/plus" side={40} />
    <node name="custom" active={false}>
      <Icon name="icon" side={62} at={[0, 4]} />
      <Outlined name="cnt" fontSize={18} at={[0, -26]} />
    </node>
  </button>
);

/**
 * `inSlot` takes a function, not a finished element, so that PackSlots can make a Choice for a
 * slot when it builds one.
 */
export const giftPage = (
  <node name="gift">
    <Activity412Gift />
    <PageHead look={look} text="每份礼包可自选一种食材" />
    <PackSlots inCoupons look={look} awards={3} limitCaption="剩余" chests={[2, 0, 1]} inSlot={() => <Choice />} />
  </node>
);
