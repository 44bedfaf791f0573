/*
 * Fills the shared advert with this event's look, view and lines.
 */
import { EventAdvert } from '../../kit/parts/advert';
import { look } from '../parts/look';

export default (
  <EventAdvert
    look={look}
    view="ACTIVITY_345"
    lines={['完成黑市订单，赚取远航功勋', '掷出鱼叉，击退海怪赢宝物', '功勋兑换猛虎之翼']}
  />
);
