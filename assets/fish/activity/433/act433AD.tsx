/*
 * Fills the shared advert with the look, target view and three slogans of activity 433.
 */
import { EventAdvert } from '../kit/parts/advert';
import { look } from './parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_433"
    lines={['八爪大厨，现炒现送', '签到做任务，攒配餐券', '点餐抽好礼，次次不落空']}
  />
);
