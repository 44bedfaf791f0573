/*
 * Fills the shared event advert with this event's pictures, view name and three lines of text.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_342"
    lines={['灯谜盏盏亮，答对有好礼', '五种汤圆，装满元宵礼盒', '暴击福罐，福豆翻倍']}
  />
);
