/*
 * Fills the shared event advert with this event's look and three lines.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_431"
    lines={['捕捉二十二种名虫', '登塔试炼，步步高升', '促织大赛，十六强争冠']}
  />
);
