import { RechargeGiftItem } from '@game/client/handle/layerScript/Activity/314/RechargeGiftItem';
import { RechargeGiftLayer } from '@game/client/handle/layerScript/Activity/314/RechargeGiftLayer';
import { look } from '../parts/look';
import { StepsPage } from '../parts/pages';

/** A page that the festival's hub has no tab for. */
export default (
  <StepsPage
    look={look}
    script={nodes => <RechargeGiftLayer {...nodes} />}
    hint="累计充值，领取节日豪礼"
    row={nodes => <RechargeGiftItem {...nodes} />}
  />
);
