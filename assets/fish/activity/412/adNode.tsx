/*
 * Advertises activity 412 with three lines of text in the shared EventAdvert.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_412"
    lines={['收集食材，亲手制作元宵', '燃放烟花，次次有奖', '先购礼包再签到，奖励翻倍']}
  />
);
