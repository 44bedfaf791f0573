/*
 * Fills the kit's advert with this event's look and lines.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_447"
    lines={['喂养神龙，米米有礼', '游园七戏，日日开新', '一句祝福，一份好礼']}
  />
);
