/*
 * Configures the shared advert for activity 323, sized to the centre's page.
 */
import { PAGE_SIZE } from '../centre/measures';
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    size={PAGE_SIZE}
    view="ACTIVITY_323"
    lines={['祝福五大地区，瓜分奖池', '燃放礼花，勋章夺宝']}
    inCentre
  />
);
